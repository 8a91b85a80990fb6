import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { isDev } from '../http/scramble';
import { getDeviceInfos } from '../platform/device';
import { deviceInfo } from '../platform/deviceInfo';
import { authorize } from '../platform/oauth';
import { uuid } from '../platform/random';
import { setContextLogin, setSessionIdAsyncStorage } from '../storage/storedKeys';
import { resetRedux } from '../store/contractActions';
import type { InitialInfo, ProductInventory, Segment } from '../store/records';
import { store } from '../store/store';
import { hasInitialInfoError } from './authenticationState';
import { handleLoginError } from './endSession';
import { setInitialInfo } from './initialInfo';
import { endOtherRedirects, handleRedirectLogin } from './legacyRedirect';
import type { Session } from './session';
import { currentSession, type OAuthTokenResult, resetToken, saveToken } from './tokenRecord';

const { URL, AUTH } = ENV_CONSTANTS;

type Parameters = Record<string, string>;

/** The backend's record of an authorisation. `response` never holds the code or its verifier. */
type AuthLoggerRequestContract = {
  body: { statusCode: 200 | 401; config: object; error?: object; response: object };
};

const AuthLoggerModel = {
  getInstanceForSuccess: (config: object, response: object): AuthLoggerRequestContract => ({
    body: { statusCode: 200, config, response },
  }),
  getInstanceForError: (
    config: object,
    error: object,
    response: object,
  ): AuthLoggerRequestContract => ({ body: { statusCode: 401, config, error, response } }),
};

const sendAuthLogger = ({ body }: AuthLoggerRequestContract) => post(URL.AUTH_LOGGER, { body });

/** The identity provider's page for each kind of customer; only Android offers the social logins. */
function loginMethod(segment: Segment, hasSocialLogin: boolean) {
  if (segment === 'pme') return '/secure/zeltofibra/loginemp/form/uri';
  return deviceInfo.platform !== 'ios' && hasSocialLogin
    ? '/secure/social/auth/zeltofibra/uri'
    : '/secure/name/password/zeltofibra/uri';
}

function deviceQuery() {
  const { brand, device, tablet, appVersion } = getDeviceInfos();
  const values = {
    platform: deviceInfo.platform,
    version: deviceInfo.osVersion,
    brand,
    device,
    tablet,
    appversion: appVersion,
  };
  const pairs = Object.entries(values).map(([name, value]) => `${name}=${value ?? ''}`);
  return `?${pairs.join('&')}`;
}

type TokenAnswer = {
  access_token: string;
  refresh_token: string;
  token_type: string;
  expires_in: number;
  scope?: string;
  errorProtocol?: InitialInfo['errorProtocol'];
  initialInfo: InitialInfo;
  productInventory: ProductInventory;
  protocolNumber: string;
};

function convertResult(answer: TokenAnswer): OAuthTokenResult {
  // A page in the way, such as the login of a public network, answers with status 200 too.
  if (!answer?.access_token) throw new Error('The answer holds no access token');
  const { errorProtocol, initialInfo, productInventory, protocolNumber } = answer;
  return {
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    tokenType: answer.token_type,
    accessTokenExpirationDate: new Date(Date.now() + answer.expires_in * 1000),
    authorizeAdditionalParameters: {},
    scopes: answer.scope?.split(' ') ?? [],
    tokenAdditionalParameters: { errorProtocol, initialInfo, productInventory, protocolNumber },
  };
}

/** The backend exchanges the code, and sends the customer's initial info in the same answer. */
async function getOAuthAccessToken(query: string, params: Parameters) {
  const answer = await post<TokenAnswer>(URL.TOKEN_ENDPOINT + query, {
    headers: { 'Initial-Info-Version': 'V2' },
    body: {
      client_id: AUTH.AUTH_CLIENT_ID,
      redirect_uri: AUTH.AUTH_REDIRECT_URL,
      grant_type: 'authorization_code',
      ...params,
    },
  });
  return convertResult(answer);
}

/** Lets the customer sign in on the identity provider's page; an attempt that has been left goes no further. */
async function authenticate(extra: Parameters, hasSocialLogin: boolean, segment: Segment) {
  const attempt = currentSession();
  const goOn = () => {
    if (attempt !== currentSession()) throw new Error('The sign-in has been left');
  };
  const sessionId = uuid();
  const query = deviceQuery();
  const config = {
    clientId: AUTH.AUTH_CLIENT_ID,
    redirectUrl: AUTH.AUTH_REDIRECT_URL,
    scopes: ['zeltovireo'],
    serviceConfiguration: {
      authorizationEndpoint: AUTH.AUTH_ENDPOINT,
      tokenEndpoint: URL.TOKEN_ENDPOINT + query,
    },
    additionalParameters: {
      ...extra,
      acr_values: loginMethod(segment, hasSocialLogin),
      sessionId,
    },
    skipCodeExchange: true,
    dangerouslyAllowInsecureHttpRequests: isDev(),
  };

  const { authorizationCode, codeVerifier, ...response } = await authorize({
    ...config,
    authorizationEndpoint: AUTH.AUTH_ENDPOINT,
  }).catch(async (failure) => {
    const { code, message } = failure;
    const entry = AuthLoggerModel.getInstanceForError(config, { code, message }, {});
    await sendAuthLogger(entry).catch(() => {});
    goOn();
    await setSessionIdAsyncStorage(sessionId).catch(() => {});
    throw failure;
  });

  goOn();
  setSessionIdAsyncStorage(sessionId).catch(() => {});
  await sendAuthLogger(AuthLoggerModel.getInstanceForSuccess(config, response));
  goOn();
  return getOAuthAccessToken(query, {
    code: authorizationCode,
    code_verifier: codeVerifier,
    ...extra,
  });
}

/** The whole road from the choice of a segment to the signed-in state, which alone tells how it ended. */
export async function signIn(session: Session, extra: Parameters, segment: Segment) {
  await session.ending; // else it would clear what this sign-in stores
  void resetToken().catch(() => {}); // also what a sign-in that failed half-way has left
  let attempt = currentSession();
  const isLeft = () => attempt !== currentSession() || session.ending !== undefined;
  const { dispatch, settings } = session;
  const { isEnableAuthenticationMetrics } = settings;
  // The app is drawn while the sign-in runs, and is to show nothing of the last customer.
  endOtherRedirects(session);
  store.dispatch(resetRedux());
  dispatch({ type: 'START', contextLogin: segment });
  await setContextLogin(segment).catch(() => {}); // the requests name it; the last session took it along
  try {
    const token = await authenticate(extra, settings.hasSocialLogin, segment);
    if (isLeft()) return;
    store.dispatch(resetRedux());
    const saving = saveToken(token);
    attempt = currentSession(); // the token has made a session of the attempt
    await saving;
    if (isLeft()) return;
    if (hasInitialInfoError(token)) throw new Error('The initial info is incomplete');

    const { initialInfo, productInventory } = token.tokenAdditionalParameters;
    const isRedirected = handleRedirectLogin(session, token, isEnableAuthenticationMetrics);
    // The first requests of the main app name the selected contract.
    await setInitialInfo(initialInfo, productInventory).catch(() => {});
    if (isRedirected || isLeft()) return;
    dispatch({ type: 'SIGN_IN', token, isRedirectFlowLogin: false, isEnableAuthenticationMetrics });
  } catch (failure) {
    if (!isLeft()) await handleLoginError(session, failure);
  }
}
