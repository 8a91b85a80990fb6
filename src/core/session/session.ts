import { tagLoginError, tagLoginSuccess, tagLogout } from '../analytics/events';
import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { deviceInfo } from '../platform/deviceInfo';
import {
  type ActionOf,
  type ActionType,
  type AuthenticationAction,
  type AuthenticationState,
  initialAuthenticationState,
  reduceAuthentication,
} from './authenticationState';
import { forgetRedirect } from './legacyRedirect';

type AuthType = 'LOGIN' | 'REFRESH_TOKEN';

export const sendAuthenticationMetrics = (authType: AuthType) =>
  post(ENV_CONSTANTS.URL.AUTHENTICATION_METRICS, { body: { authType } });

const measure = (isEnabled: boolean, authType: AuthType) => {
  if (isEnabled) sendAuthenticationMetrics(authType).catch(() => {});
};

/** What an action sets going beside the new state. Nobody waits for it, and its failure changes nothing. */
const effects: { [Type in ActionType]?: (action: ActionOf<Type>) => void } = {
  SIGN_IN: ({ isEnableAuthenticationMetrics }) => {
    measure(isEnableAuthenticationMetrics, 'LOGIN');
    tagLoginSuccess();
  },
  RESTORE_TOKEN: ({ isEnableAuthenticationMetrics }) =>
    measure(isEnableAuthenticationMetrics, 'REFRESH_TOKEN'),
  SIGN_OUT: tagLogout,
  ERROR_SIGN_IN: tagLoginError,
  RESET_LEGACY: () => void forgetRedirect().catch(() => {}),
};

/** The remote settings that the session heeds. */
export type SessionSettings = {
  /** False while the remote configuration is still being fetched. */
  isLoaded: boolean;
  hasSocialLogin: boolean;
  /** So many failures in a row end the session. */
  maxRetries: number;
  isEnableAuthenticationMetrics: boolean;
};

/** The one holder of the authentication state. */
export type Session = {
  settings: SessionSettings;
  /** Settles once it is known which screen follows the splash. */
  isDecided?: Promise<void>;
  /** The end of a session that is under way. */
  ending?: Promise<void>;
  getState: () => AuthenticationState;
  dispatch: (action: AuthenticationAction) => void;
  configure: (settings: SessionSettings) => void;
  /** The listener is called after every action and every change of a setting. */
  subscribe: (listener: () => void) => () => void;
};

export function createSession(): Session {
  let state = initialAuthenticationState(deviceInfo.platform);
  const listeners = new Set<() => void>();
  const publish = () => listeners.forEach((listener) => listener());

  const session: Session = {
    settings: {
      isLoaded: false,
      hasSocialLogin: true,
      maxRetries: 3,
      isEnableAuthenticationMetrics: false,
    },
    getState: () => state,
    dispatch: (action) => {
      state = reduceAuthentication(state, action, deviceInfo.platform);
      (effects[action.type] as ((done: AuthenticationAction) => void) | undefined)?.(action);
      publish();
    },
    configure: (settings) => {
      session.settings = settings;
      publish();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  return session;
}
