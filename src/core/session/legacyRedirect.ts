import { storage } from '../storage/storage';
import type { InventoryProduct, ProductInventory } from '../store/records';
import type { ActionOf, SessionToken } from './authenticationState';
import type { Session } from './session';

type RedirectType = 'ONLY_LEGACY' | 'ONLY_UNKNOWN_STATUS' | 'MULTI_STATUS_PRODUCTS';
type Redirect = { [Type in RedirectType]: ActionOf<Type> }[RedirectType];

/** The flag of the state and the stored one, by which the next start shows the same screen at once. */
const flags = {
  ONLY_LEGACY: ['showOnlyLegacy', 'onlyLegacyFlag'],
  ONLY_UNKNOWN_STATUS: ['showOnlyUnknownStatus', 'onlyUnknownStatusFlag'],
  MULTI_STATUS_PRODUCTS: ['showMultiStatusProducts', 'multiStatusProductsFlag'],
} as const;
const redirectTypes = Object.keys(flags) as RedirectType[];
const PRODUCTS = 'legacyAndVireoProducts';
const HAS_LEGACY = 'hasLegacyFlag';

/** Customers with products that this app does not manage, or not yet, see screens of their own. */
export function redirectOf(inventory?: ProductInventory): Redirect | undefined {
  if (!inventory) throw new Error('The answer has no product inventory');
  const { fibraPORTAVO, hasOnlyUnknownStatus, hasLegacy, hasUnknownStatus, products } = inventory;
  if (!fibraPORTAVO) return { type: 'ONLY_LEGACY' };
  if (hasOnlyUnknownStatus && products.length === 1) {
    return { type: 'ONLY_UNKNOWN_STATUS', products };
  }
  if ((hasLegacy && products.length > 0) || (hasUnknownStatus && products.length > 1)) {
    return { type: 'MULTI_STATUS_PRODUCTS', products, hasLegacy };
  }
  return undefined;
}

async function rememberRedirect(redirect: Redirect) {
  const isChoice = redirect.type === 'MULTI_STATUS_PRODUCTS';
  await Promise.all([
    storage.setBoolean(flags[redirect.type][1], true),
    isChoice && storage.setObject(PRODUCTS, redirect.products),
    isChoice && storage.setBoolean(HAS_LEGACY, redirect.hasLegacy),
  ]);
}

export async function forgetRedirect() {
  await Promise.all([
    ...redirectTypes.map((type) => storage.setBoolean(flags[type][1], false)),
    storage.setObject(PRODUCTS, {}),
  ]);
}

/** The redirect of the last run. */
export async function getStoredRedirect(): Promise<Redirect | undefined> {
  const stored = await Promise.all(redirectTypes.map((type) => storage.getBoolean(flags[type][1])));
  const type = redirectTypes[stored.indexOf(true)];
  if (type === undefined || type === 'ONLY_LEGACY') return type && { type };
  const kept = await storage.getObject<InventoryProduct[]>(PRODUCTS);
  const products = Array.isArray(kept) ? kept : undefined;
  return { type, products, hasLegacy: await storage.getBoolean(HAS_LEGACY) };
}

export const isRedirected = ({ getState }: Session) =>
  redirectTypes.some((type) => getState()[flags[type][0]]);

/** The redirect of an earlier customer ends here: a forced end of the session leaves it standing. */
export function endOtherRedirects({ getState, dispatch }: Session, wanted?: RedirectType) {
  const state = getState();
  if (redirectTypes.some((type) => type !== wanted && state[flags[type][0]])) {
    dispatch({ type: 'RESET_LEGACY' });
  }
}

/** Signs the customer in on the screens for his products, when they are not those of the main app. */
export function handleRedirectLogin(
  session: Session,
  token: SessionToken,
  isEnableAuthenticationMetrics: boolean,
) {
  const redirect = redirectOf(token.tokenAdditionalParameters?.productInventory);
  if (!redirect) return false;
  endOtherRedirects(session, redirect.type);
  session.dispatch({
    type: 'SIGN_IN',
    token,
    isRedirectFlowLogin: true,
    isEnableAuthenticationMetrics,
  });
  session.dispatch(redirect);
  rememberRedirect(redirect).catch(() => {});
  return true;
}
