import { setDefaultParams } from '../analytics/events';
import { MAINTENANCE_EVENT, RESIGNIN_EVENT } from '../http/sessionEvents';
import { eventBus } from '../platform/eventBus';
import { hideSplash } from '../platform/splash';
import { storage } from '../storage/storage';
import {
  getContextLogin,
  getPermissionWarningAlreadyViewed,
  setContextLogin,
} from '../storage/storedKeys';
import type { AuthenticationState } from './authenticationState';
import { reSignin, signOut } from './endSession';
import { fetchCurrentUserInitialinfo } from './initialInfo';
import { getStoredRedirect } from './legacyRedirect';
import type { Session } from './session';
import { getTokens, resetToken, type UserTokens } from './tokenRecord';

export const ONBOARDING_FLAG = 'hasAlreadyOnboarding';

/** A phone whose store fails must not leave the customer waiting: what cannot be read counts as absent. */
const read = <Value>(reading: Promise<Value>) => reading.catch(() => undefined);

async function readStartFlags({ dispatch }: Session) {
  const [hasOnboarded, hasSeenWarning] = await Promise.all([
    read(storage.getBoolean(ONBOARDING_FLAG)),
    read(getPermissionWarningAlreadyViewed()),
  ]);
  dispatch({ type: 'HAS_ALREADY_ONBOARD', hasAlreadyOnboard: hasOnboarded === true });
  dispatch({
    type: 'HAS_PERMISSIONS_WARNING_ALREADY_VIEWED',
    hasPermissonWarningAlreadyViewed: hasSeenWarning === true,
  });
}

async function readTokens() {
  // A keychain outlives the app: on a fresh installation the record belongs to an earlier one.
  const hasOnboarded = await read(storage.getBoolean(ONBOARDING_FLAG));
  if (hasOnboarded === false) await read(resetToken());
  return read(getTokens());
}

/** "pme" and "varejo"; nothing when the record does not say. */
const getContextLoginByCompany = (isCompany?: boolean | null) => {
  if (isCompany === undefined || isCompany === null) return undefined;
  return isCompany ? 'pme' : 'varejo';
};

/** Every request names the segment that is stored here. */
async function storeSegment({ contextLogin, userInfo }: AuthenticationState) {
  const stored = await getContextLogin();
  const ofUser = userInfo ? getContextLoginByCompany(userInfo.isCompany) : stored;
  const segment = contextLogin || ofUser;
  if (segment && segment !== stored) await setContextLogin(segment);
}

type ResigninPayload = { refreshTokenExpired: boolean; signoutBySingleLogin: boolean };

/** Reads what the last run left, decides how this one begins, and then stands by for what the backend reports. */
export function startUp(session: Session) {
  const { getState, dispatch } = session;
  let tokens: UserTokens | null | undefined;
  let isReadingTokens = true;
  let hasBegun = false;
  let resignin: ResigninPayload | undefined;
  let knownUser = getState().userInfo;

  let decide = () => {};
  session.isDecided = new Promise((resolve) => {
    decide = resolve;
  });
  /** Who has seen the introduction goes on to the sign-in or to his data, as soon as it is known to which. */
  function isReady() {
    const { hasAlreadyOnboard } = getState();
    const isKnown = !isReadingTokens && session.settings.isLoaded;
    if (hasAlreadyOnboard === false || (hasAlreadyOnboard && isKnown)) decide();
    return hasAlreadyOnboard === true && isKnown;
  }

  /** With a stored session the app loads its data, else it waits for the splash and offers the sign-in. */
  function begin() {
    if (!isReady() || hasBegun || (!tokens && !getState().isSplashFinished)) return;
    hasBegun = true;
    if (!tokens) return dispatch({ type: 'ENABLE_START_LOGIN' });
    const { isEnableAuthenticationMetrics } = session.settings;
    void fetchCurrentUserInitialinfo(session, tokens, { isEnableAuthenticationMetrics });
  }

  /** A lost session waits until the start screens are over; without one to lose there is nothing to do. */
  function endLostSession() {
    const { hasPermissonWarningAlreadyViewed, showOnboard, isSplashFinished } = getState();
    if (!resignin || !hasPermissonWarningAlreadyViewed || showOnboard || !isSplashFinished) return;
    const { signoutBySingleLogin } = resignin;
    resignin = undefined;
    // Whoever waits for the installation has no stored session any more, and needs none to read about it.
    if (getState().showOnlyUnknownStatus) return;
    if (session.ending || getState().isEnabledToStartLogin) return;
    void (signoutBySingleLogin && getState().isSignedIn ? signOut(session) : reSignin(session));
  }

  function followUser() {
    const state = getState();
    if (state.userInfo === knownUser) return;
    knownUser = state.userInfo;
    storeSegment(state).catch(() => {});
    if (knownUser) setDefaultParams({ id_zelto: null });
  }

  const stopping = [
    session.subscribe(() => {
      followUser();
      begin();
      endLostSession();
    }),
    eventBus.on(RESIGNIN_EVENT, (payload: ResigninPayload) => {
      resignin = payload;
      endLostSession();
    }),
    eventBus.on(MAINTENANCE_EVENT, () => dispatch({ type: 'IS_MAINTENANCE_ACTIVE' })),
  ];

  void readStartFlags(session).then(() => {
    const timer = setTimeout(hideSplash, 500); // the app's own splash screen is drawn under it by then
    stopping.push(() => clearTimeout(timer));
  });
  void read(getStoredRedirect()).then((redirect) => redirect && dispatch(redirect));
  void readTokens().then((stored) => {
    tokens = stored;
    isReadingTokens = false;
    begin();
  });
  return () => stopping.forEach((stop) => stop());
}
