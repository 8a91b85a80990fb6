import { get } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { getContextLogin, getContractAsyncStorage } from '../storage/storedKeys';
import { setInitialInfoRedux } from '../store/contractActions';
import { isSameGpon } from '../store/contractSlice';
import type { Contract, InitialInfo, ProductInventory, Segment } from '../store/records';
import { selectedGpon, store } from '../store/store';
import { hasInitialInfoError } from './authenticationState';
import { failOrEnd } from './endSession';
import { endOtherRedirects, handleRedirectLogin, isRedirected } from './legacyRedirect';
import type { Session } from './session';
import { currentSession, type UserTokens } from './tokenRecord';

const fetchInitialInfo = (contextLogin?: Segment | null) =>
  get<InitialInfo>(ENV_CONSTANTS.URL.INITIAL_INFO, {
    headers: contextLogin ? { 'X-USER-ORIGIN': contextLogin } : {},
  });

/** The customer's data as the backend has them now. */
export const fetchUserInfo = async () => (await fetchInitialInfo(await getContextLogin())).userInfo;

/** The billing type of the inventory counts, then that of the contract's own bill. */
function withBillingType(contract: Contract, inventory?: ProductInventory): Contract {
  const records = [...(inventory?.products ?? []), ...(contract.paymentInfo ?? [])];
  const record = records.find(
    ({ gpon, billingType }) => billingType && isSameGpon(gpon, contract.gpon),
  );
  return record ? { ...contract, billingType: record.billingType } : contract;
}

/** Fills the contracts of the store and selects the contract that the customer worked on last. */
export async function setInitialInfo(
  initialInfo: InitialInfo,
  productInventory = initialInfo.productInventory,
  /** The record that stays selected, in place of the one that the answer brings. */
  kept?: Contract,
) {
  const selected = selectedGpon() || (await getContractAsyncStorage());
  const contracts = (initialInfo.contracts ?? []).map((contract) =>
    withBillingType(contract, productInventory),
  );
  if (contracts.length === 0) return;
  store.dispatch(
    setInitialInfoRedux(
      { ...initialInfo, contracts },
      kept ?? contracts.find(({ gpon }) => isSameGpon(gpon, selected ?? '')),
    ),
  );
}

/** Reads the contracts again after an order, which stands however that ends: a failure changes nothing. */
export async function refreshContracts({ keepsSelected = false } = {}) {
  const visit = currentSession();
  try {
    const initialInfo = await fetchInitialInfo(await getContextLogin());
    if (visit !== currentSession() || initialInfo.errorContracts) return;
    const kept = keepsSelected ? store.getState().contract.contract : undefined;
    await setInitialInfo(initialInfo, initialInfo.productInventory, kept);
  } catch {
    // The next start brings them.
  }
}

/** The initial info in the shape of a token record. */
const formatInitialInfo = ({ userInfo, provisioning, productInventory }: InitialInfo) => ({
  initialInfo: { userInfo, provisioning },
  productInventory,
});

type LoadOptions = { isSilent?: boolean; isEnableAuthenticationMetrics?: boolean };

/** Loads the customer's data for a session that is already there; the state alone tells how it ended. */
export async function fetchCurrentUserInitialinfo(
  session: Session,
  stored: UserTokens | null | undefined,
  { isSilent = false, isEnableAuthenticationMetrics = false }: LoadOptions = {},
) {
  const { dispatch, getState } = session;
  const visit = currentSession();
  const hasLeft = () => session.ending !== undefined || currentSession() !== visit;
  // Whoever has already come to the main app, by choosing a product for one, stays there while he has fibre.
  const isInMainApp = getState().isSignedIn && !isRedirected(session);
  dispatch({ type: isSilent ? 'ENSURE_STILL_SIGNED_IN' : 'START' });
  try {
    const initialInfo = await fetchInitialInfo(await getContextLogin());
    const { errorProtocol } = initialInfo;
    if (hasInitialInfoError({ tokenAdditionalParameters: { initialInfo, errorProtocol } })) {
      throw new Error('The initial info is incomplete');
    }

    if (hasLeft()) return;

    const formatted = formatInitialInfo(initialInfo);
    const { productInventory } = initialInfo;
    const hasLostFibre = productInventory !== undefined && !productInventory.fibraPORTAVO;
    const isLegacy =
      (!isInMainApp || hasLostFibre) &&
      handleRedirectLogin(
        session,
        { tokenAdditionalParameters: formatted },
        isEnableAuthenticationMetrics,
      );
    await setInitialInfo(initialInfo);
    const kept = stored?.tokenAdditionalParameters;
    if (isLegacy) {
      dispatch({
        type: 'RESTORE_TOKEN',
        token: { tokenAdditionalParameters: { ...kept, initialInfo, errorProtocol } },
        isEnableAuthenticationMetrics,
      });
      return;
    }
    endOtherRedirects(session);
    const { protocolNumber } = kept ?? {};
    dispatch({
      type: 'SIGN_IN',
      token: { tokenAdditionalParameters: { ...formatted, protocolNumber } },
      isRedirectFlowLogin: false,
      isEnableAuthenticationMetrics,
    });
  } catch (failure: any) {
    // After a lost session or during maintenance an event follows, and decides.
    if (failure?.refresh || failure?.maintenance || hasLeft()) return;
    await failOrEnd(session, 'ERROR_FETCHING_INITIAL_INFO');
  }
}
