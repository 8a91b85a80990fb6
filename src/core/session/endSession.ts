import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { openAuthSession } from '../platform/browser';
import { deviceInfo } from '../platform/deviceInfo';
import { APP_SCHEME } from '../platform/links';
import { crashReporter } from '../platform/telemetry';
import { storage } from '../storage/storage';
import { resetRedux } from '../store/contractActions';
import { store } from '../store/store';
import { disableMkCloudPush, getFirebaseId } from './push';
import type { Session } from './session';
import { getRefreshToken, resetToken } from './tokenRecord';

/** The identity provider forgets the customer; the page leads back to the bare scheme, which closes it. */
const logoutPage = () => openAuthSession(ENV_CONSTANTS.AUTH.LOGOUT_PAGE, `${APP_SCHEME}:/`);

async function revokeToken(refresh_token: string | undefined) {
  const firebaseId = await getFirebaseId();
  return post(ENV_CONSTANTS.URL.LOGOUT_URL, { body: { refresh_token, firebaseId } });
}

/** A step that fails must not keep the customer from the next ones. */
async function attempt(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (failure) {
    crashReporter.recordError(failure);
  }
}

async function clearStores() {
  void disableMkCloudPush();
  await attempt(resetToken);
  await attempt(() => storage.logoutClearAll());
}

/** One ending at a time: several requests may report the loss of one session. */
function end(session: Session, steps: () => Promise<void>) {
  if (session.ending) return session.ending;
  session.ending = steps().finally(() => {
    session.ending = undefined;
  });
  return session.ending;
}

/** Ends the session without having been asked to by the customer. */
const endSession = (session: Session, revoke = true, withLogoutPage = true) =>
  end(session, async () => {
    if (revoke) {
      await getRefreshToken()
        .then(revokeToken)
        .catch(() => {});
    }
    await clearStores();
    if (withLogoutPage) {
      await attempt(logoutPage);
      store.dispatch(resetRedux());
    }
    session.dispatch({ type: 'ENABLE_START_LOGIN' });
  });

/** The customer leaves. */
export const signOut = (session: Session, isRedirectFlowLogout = false) =>
  end(session, async () => {
    if (isRedirectFlowLogout) session.dispatch({ type: 'RESET_LEGACY', isRedirectFlowLogout });
    session.dispatch({ type: 'START', resetStack: true });
    await clearStores();
    await attempt(logoutPage);
    session.dispatch({ type: 'SIGN_OUT' });
  });

const hasReachedLimit = ({ getState, settings }: Session) =>
  getState().fetchErrorCount >= settings.maxRetries;

/** The session is lost: the customer can sign in again at once, while the rest of it is cleared. */
export function reSignin(session: Session) {
  const isAtLimit = hasReachedLimit(session);
  session.dispatch({ type: 'ENABLE_START_LOGIN' });
  return endSession(session, isAtLimit, !isAtLimit);
}

/** Counts a failure; too many in a row end the session. */
export async function failOrEnd(
  session: Session,
  type: 'ERROR_SIGN_IN' | 'ERROR_FETCHING_INITIAL_INFO',
) {
  if (hasReachedLimit(session)) await endSession(session);
  else session.dispatch({ type });
}

const cancelled = {
  android: { code: 'authentication_error', message: /user cancelled flow/i },
  ios: { code: 'authentication_failed', message: /erro(r)? -3/i },
};

/** The customer closed the authorisation page. */
function isFlowCancelled(failure?: { code?: string; message?: string }) {
  const { code, message } = cancelled[deviceInfo.platform === 'ios' ? 'ios' : 'android'];
  return failure?.code === code && message.test(failure.message ?? '');
}

export async function handleLoginError(session: Session, failure: any) {
  if (failure?.maintenance) return; // its event follows
  if (isFlowCancelled(failure)) session.dispatch({ type: 'CANCEL' });
  else await failOrEnd(session, 'ERROR_SIGN_IN');
}
