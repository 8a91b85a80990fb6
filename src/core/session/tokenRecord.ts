import { encryptToken } from '../http/scramble';
import { createQueue } from '../platform/inOrder';
import { secureStore } from '../platform/secureStore';
import { startTrace } from '../platform/telemetry';
import type { InitialInfo, ProductInventory } from '../store/records';

const KEY = 'user_tokens'; // the only one in the encrypted store

/** What the exchange of the authorisation code gives. */
export type OAuthTokenResult = {
  accessToken: string;
  refreshToken: string;
  tokenType: string;
  accessTokenExpirationDate: Date;
  authorizeAdditionalParameters: object;
  scopes: string[];
  tokenAdditionalParameters: {
    errorProtocol?: InitialInfo['errorProtocol'];
    initialInfo: InitialInfo;
    productInventory?: ProductInventory;
    protocolNumber: string;
  };
};

/** What the phone keeps of it. */
export type UserTokens = {
  refreshToken: string;
  accessToken: string;
  accessTokenExpirationDate: string;
  tokenAdditionalParameters: {
    protocolNumber: string;
    initialInfo: { userInfo: { sub: string } };
  };
};

/** A change of the record takes a reading and a writing: no other may come between them. */
const inOrder = createQueue();

let sessions = 0;
/** Another number for each sign-in and sign-out of this run: tells whether an answer still matters. */
export const currentSession = () => sessions;
/** Awaits a request that another one follows. Throws once its session is over: the next would go out as somebody else. */
export async function withinSession<Answer>(request: Promise<Answer>) {
  const session = currentSession();
  const answer = await request;
  if (session !== currentSession()) throw new Error('The session has ended meanwhile');
  return answer;
}

export async function getTokens(): Promise<UserTokens | null> {
  const trace = startTrace('keychain');
  const text = await secureStore.get(KEY).finally(trace.stop);
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    await secureStore.remove(KEY);
    return null;
  }
}

/** The value of the "Authorization" header. */
export const getAccessToken = async () => encryptToken((await getTokens())?.accessToken);

export const getRefreshToken = async () => (await getTokens())?.refreshToken;

export function saveToken(token: OAuthTokenResult) {
  const { refreshToken, accessToken, accessTokenExpirationDate } = token;
  const { protocolNumber, initialInfo } = token.tokenAdditionalParameters;
  const record = {
    refreshToken,
    accessToken,
    accessTokenExpirationDate,
    tokenAdditionalParameters: {
      protocolNumber,
      initialInfo: { userInfo: { sub: initialInfo?.userInfo?.sub } },
    },
  };
  sessions += 1;
  return inOrder(() => secureStore.set(KEY, JSON.stringify(record)));
}

/** Stores a new access token; not for a session that has ended while the token was being fetched. */
export const updateToken = (
  { accessToken }: Pick<UserTokens, 'accessToken'>,
  sentRefreshToken?: string,
) =>
  inOrder(async () => {
    const stored = await getTokens();
    if (sentRefreshToken !== undefined && stored?.refreshToken !== sentRefreshToken) {
      throw new Error('The session has ended');
    }
    await secureStore.set(KEY, JSON.stringify({ ...stored, accessToken }));
  });

export function resetToken() {
  sessions += 1;
  return inOrder(() => secureStore.remove(KEY));
}
