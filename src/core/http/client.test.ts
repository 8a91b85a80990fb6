import { configNames } from '../config/configNames';
import { eventBus } from '../platform/eventBus';
import { remoteConfig } from '../platform/remoteConfig';
import { analytics } from '../platform/telemetry';
import { getTokens, resetToken, saveToken } from '../session/tokenRecord';
import { storage } from '../storage/storage';
import { setContextLogin, setContractAsyncStorage } from '../storage/storedKeys';
import { client, get, post } from './client';
import { ENV_CONSTANTS } from './endpoints';
import { MAINTENANCE_EVENT, RESIGNIN_EVENT } from './sessionEvents';

const { INITIAL_INFO, INVOICE_EMAIL, REFRESH_TOKEN_PATH, START_DIAGNOSTIC } = ENV_CONSTANTS.URL;

type Answer = (request: Request) => Response | Promise<Response>;
const status = (code: number, body: object = {}) => Response.json(body, { status: code });
const silence: Answer = ({ signal }) =>
  new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

let received: Request[];
const paths = () => received.map(({ url }) => new URL(url).pathname.split('/').at(-1));
const events = jest.fn();

/** The backend of a test: answers what is not named with an empty record. */
function backend(answers: Record<string, Answer>) {
  client.defaults.env = {
    fetch: async (input: RequestInfo | URL, init?: RequestInit) => {
      const request = new Request(input, init);
      received.push(request.clone());
      return (answers[request.url] ?? (() => status(200)))(request);
    },
  };
}

/** Accepts one access token, and gives it to whoever asks for a new one. */
const withValidToken = (valid: string): Record<string, Answer> => ({
  [INITIAL_INFO]: ({ headers }) => status(headers.get('Authorization') === valid ? 200 : 401),
  [REFRESH_TOKEN_PATH]: () => status(200, { access_token: valid, refresh_token: 'another' }),
});

const signIn = (accessToken: string, refreshToken = 'refresh-1') =>
  saveToken({
    accessToken,
    refreshToken,
    accessTokenExpirationDate: new Date(0),
    tokenAdditionalParameters: {
      protocolNumber: '1',
      initialInfo: { userInfo: { sub: 'u-1', cpf: '52998224725' } },
    },
  } as never);

beforeAll(() => {
  client.defaults.adapter = 'fetch';
  eventBus.on(RESIGNIN_EVENT, (payload) => events(RESIGNIN_EVENT, payload));
  eventBus.on(MAINTENANCE_EVENT, () => events(MAINTENANCE_EVENT));
});

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  received = [];
  events.mockClear();
  await storage.clearAll();
  await resetToken();
});
afterEach(() => jest.useRealTimers());

const lost = (isElsewhere: boolean) => [
  RESIGNIN_EVENT,
  { refreshTokenExpired: !isElsewhere, signoutBySingleLogin: isElsewhere },
];

test.each<[string, Answer, object, unknown[][]]>([
  ['a refusal', () => status(500, { code: '42' }), { response: { data: { code: '42' } } }, []],
  [
    'a refusal with a page',
    () => new Response('<p>Bad gateway', { status: 502 }),
    { response: { status: 502 } },
    [],
  ],
  [
    'a dropped connection',
    () => Promise.reject(new TypeError('fetch failed')),
    { code: 'ERR_NETWORK' },
    [],
  ],
  [
    "a public network's page",
    () => new Response('<html>Entrar</html>'),
    { code: 'ERR_BAD_RESPONSE' },
    [],
  ],
  ['half an answer', () => new Response('{"contracts": ['), { code: 'ERR_BAD_RESPONSE' }, []],
  ['a sign-in elsewhere', () => status(460), { refresh: true }, [lost(true)]],
  ['maintenance', () => status(530), { maintenance: true }, [[MAINTENANCE_EVENT]]],
])('%s reaches the caller as a failure', async (_, answer, failure, announced) => {
  await signIn('valid');
  backend({ [INITIAL_INFO]: answer });
  await expect(get(INITIAL_INFO)).rejects.toMatchObject(failure);
  expect(received).toHaveLength(1);

  expect(events).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(700);
  expect(events.mock.calls).toEqual(announced);
});

test('a bare word and an empty body are answers like any other', async () => {
  backend({ [INVOICE_EMAIL]: () => new Response('OK') });
  await expect(post(INVOICE_EMAIL)).resolves.toBe('OK');
  backend({ [INVOICE_EMAIL]: () => new Response(null, { status: 204 }) });
  await expect(post(INVOICE_EMAIL)).resolves.toBe('');
});

test('what is sent as null is absent, and the key of a contract is a text', async () => {
  const contracts = [{ gpon: 7, bills: [null, { price: null, month: '' }, 0, null] }];
  backend({ [INITIAL_INFO]: () => status(200, { userInfo: null, contracts }) });
  await expect(get(INITIAL_INFO)).resolves.toStrictEqual({
    contracts: [{ gpon: '7', bills: [{ month: '' }, 0] }],
  });
});

test('a request of an ended session is not repeated as the next customer', async () => {
  await signIn('of the first');
  backend({
    ...withValidToken('of the next'),
    [INVOICE_EMAIL]: async () => {
      await signIn('of the next', 'refresh-2');
      return status(401);
    },
  });
  await expect(post(INVOICE_EMAIL)).rejects.toEqual({ refresh: true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(paths()).toEqual(['email']);
  expect(events).not.toHaveBeenCalled();
});

describe('an expired access token', () => {
  test('is renewed without the callers of several requests noticing', async () => {
    await signIn('expired');
    backend(withValidToken('renewed'));
    await expect(Promise.all([1, 2, 3].map(() => get(INITIAL_INFO)))).resolves.toHaveLength(3);

    const refresh = received.find(({ url }) => url === REFRESH_TOKEN_PATH)!;
    await expect(refresh.text()).resolves.toBe('refresh_token=refresh-1');
    expect(refresh.headers.get('Authorization')).toBeNull();
    await expect(getTokens()).resolves.toMatchObject({
      accessToken: 'renewed',
      refreshToken: 'refresh-1',
      tokenAdditionalParameters: { initialInfo: { userInfo: { sub: 'u-1' } } },
    });
    await jest.advanceTimersByTimeAsync(700);
    expect(events).not.toHaveBeenCalled();
  });

  test('is renewed for the contract of the first attempt, whichever is selected by then', async () => {
    await signIn('expired');
    await setContractAsyncStorage('GP1');
    backend({
      ...withValidToken('renewed'),
      [REFRESH_TOKEN_PATH]: async () => {
        await setContractAsyncStorage('GP2');
        return status(200, { access_token: 'renewed' });
      },
    });
    await get(INITIAL_INFO);
    const attempts = received.filter(({ url }) => url === INITIAL_INFO);
    expect(
      attempts.map(({ headers }) => [headers.get('Contract'), headers.get('Authorization')]),
    ).toEqual([
      ['GP1', 'expired'],
      ['GP1', 'renewed'],
    ]);
  });

  test.each<[string, Record<string, Answer>, string[]]>([
    ['the renewed one is refused too', { [INITIAL_INFO]: () => status(401) }, ['initialInfo']],
    ['the refresh is refused', { [REFRESH_TOKEN_PATH]: () => status(400) }, []],
  ])('ends the session when %s', async (_, answers, repeated) => {
    const logged = jest.spyOn(analytics, 'logEvent');
    await signIn('expired');
    backend({ ...withValidToken('renewed'), ...answers });
    await expect(get(INITIAL_INFO)).rejects.toEqual({ refresh: true });
    expect(paths()).toEqual(['initialInfo', 'refresh', ...repeated]);
    expect(logged).toHaveBeenCalledWith('refreshToken', { success: repeated.length > 0 });
    await jest.advanceTimersByTimeAsync(700);
    expect(events.mock.calls).toEqual([lost(false)]);
  });

  test.each<[string, Answer, object, unknown[][]]>([
    ['that breaks down', () => status(503), { response: { status: 503 } }, []],
    ['of too many at once', () => status(429), { response: { status: 429 } }, []],
    ['that brings a page', () => new Response('<html>'), { code: 'ERR_BAD_RESPONSE' }, []],
    ['during maintenance', () => status(530), { maintenance: true }, [[MAINTENANCE_EVENT]]],
  ])('outlives a refresh %s', async (_, answer, failure, announced) => {
    await signIn('expired');
    backend({ ...withValidToken('renewed'), [REFRESH_TOKEN_PATH]: answer });
    await expect(get(INITIAL_INFO)).rejects.toMatchObject(failure);
    await jest.advanceTimersByTimeAsync(700);
    expect(events.mock.calls).toEqual(announced);
    backend(withValidToken('renewed'));
    await expect(get(INITIAL_INFO)).resolves.toEqual({});
  });

  test('a customer who has signed out meanwhile stays signed out, and is not told of a lost session', async () => {
    await signIn('expired');
    backend({
      ...withValidToken('renewed'),
      [REFRESH_TOKEN_PATH]: async () => {
        await resetToken();
        return status(200, { access_token: 'renewed' });
      },
    });
    await expect(get(INITIAL_INFO)).rejects.toEqual({ refresh: true });
    await expect(getTokens()).resolves.toBeNull();
    await jest.advanceTimersByTimeAsync(700);
    expect(events).not.toHaveBeenCalled();
  });

  test('a refresh for an earlier customer leaves the tokens of the next one alone', async () => {
    await signIn('expired');
    backend({
      ...withValidToken('renewed'),
      [REFRESH_TOKEN_PATH]: async () => {
        await signIn('of the next', 'refresh-2');
        return status(200, { access_token: 'renewed' });
      },
    });
    await expect(get(INITIAL_INFO)).rejects.toEqual({ refresh: true });
    await expect(getTokens()).resolves.toMatchObject({ accessToken: 'of the next' });
  });
});

test.each([
  ['the common time-out', 30_000, 0, undefined],
  ['the one of the remote configuration', 12_000, 12_000, undefined],
  ["the caller's own", 5000, 12_000, 5000],
])('without an answer a request fails after %s', async (_, after, remote, timeout) => {
  remoteConfig.setDefaults({ [configNames.API_TIMEOUT]: remote });
  backend({ [INITIAL_INFO]: silence });
  const failed = jest.fn();
  get(INITIAL_INFO, { timeout }).catch(failed);
  await jest.advanceTimersByTimeAsync(after - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ code: 'ETIMEDOUT' }));
  expect(failed.mock.calls[0][0].response).toBeUndefined();
});

test.each<[string, Answer, string]>([
  ['a dropped connection', () => Promise.reject(new TypeError('fetch failed')), 'ERR_NETWORK'],
  ['silence', silence, 'ETIMEDOUT'],
])('%s while the token is renewed keeps the session', async (_, answer, code) => {
  remoteConfig.setDefaults({});
  await signIn('expired');
  backend({ ...withValidToken('renewed'), [REFRESH_TOKEN_PATH]: answer });
  const failed = jest.fn();
  get(INITIAL_INFO).catch(failed);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ code }));
  expect(events).not.toHaveBeenCalled();

  backend(withValidToken('renewed'));
  await expect(get(INITIAL_INFO)).resolves.toEqual({});
});

describe('the headers', () => {
  const sent = async (url: string, options = {}) => {
    await post(url, options);
    return received.at(-1)!.headers;
  };
  beforeEach(() => backend({}));

  test('name the customer, the contract and the phone; what is not stored is left out', async () => {
    const early = await sent(INVOICE_EMAIL, { body: {} });
    expect(early.get('User-Agent-Platform')).toBe('ios');
    expect(early.get('Content-Type')).toBe('application/json');
    for (const name of [
      'Authorization',
      'Contract',
      'SessionId',
      'X-USER-ORIGIN',
      'fixoraOrigin',
    ]) {
      expect(early.has(name)).toBe(false);
    }

    await signIn('token');
    void setContractAsyncStorage('GP1');
    void setContextLogin('pme');
    const headers = await sent(INVOICE_EMAIL);
    expect(headers.get('Authorization')).toBe('token');
    expect(headers.get('Contract')).toBe('GP1');
    expect(headers.get('X-USER-ORIGIN')).toBe('pme');
    expect((await sent(INVOICE_EMAIL, { setToken: false })).has('Authorization')).toBe(false);
  });

  test("of the caller replace the common ones in any case, but not the session's token", async () => {
    await signIn('token');
    void setContractAsyncStorage('GP1');
    const headers = await sent(INVOICE_EMAIL, {
      headers: { contract: 'GP2', authorization: 'own', 'content-type': 'text/plain' },
      body: 'text',
    });
    expect(headers.get('Contract')).toBe('GP2');
    expect(headers.get('Authorization')).toBe('token');
    expect(headers.get('Content-Type')).toBe('text/plain');
  });

  test('of a diagnosis carry its trace', async () => {
    await storage.set('fixora_trace_id', 'trace');
    await storage.set('fixora_last_step', 'RebootManual');
    const headers = await sent(START_DIAGNOSTIC);
    expect(headers.get('FixoraTraceId')).toBe('trace');
    expect(headers.get('fixoraLastStep')).toBe('RebootManual');
    expect(headers.has('fixoraOrigin')).toBe(false);
    expect((await sent(INVOICE_EMAIL)).has('FixoraTraceId')).toBe(false);
  });
});
