import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { get } from './core/http/client';
import { ENV_CONSTANTS } from './core/http/endpoints';
import { container } from './core/navigation/navigation';
import * as browser from './core/platform/browser';
import { deviceInfo } from './core/platform/deviceInfo';
import { keyValueStore } from './core/platform/keyValueStore';
import { secureStore } from './core/platform/secureStore';
import { analytics, crashReporter } from './core/platform/telemetry';
import { push } from './core/platform/vendor';
import { signOut } from './core/session/endSession';
import { updateUserFirebaseId } from './core/session/push';
import * as sessions from './core/session/session';
import { getTokens } from './core/session/tokenRecord';
import { storage } from './core/storage/storage';
import { store } from './core/store/store';
import { pause } from './test/customer';
import { openApp } from './test/openApp';

afterEach(() => jest.restoreAllMocks());

type World = Awaited<ReturnType<typeof openApp>>;
const pathsOf = (world: World) =>
  world.received.map(({ path }) => path.replace('/up-cross-down', ''));
const countOf = (world: World, end: string) => pathsOf(world).filter((path) => path === end).length;

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const askBackend = () => get(ENV_CONSTANTS.URL.PAYMENT_MANAGEMENT).catch(() => {});

/** The pages of the identity provider end as the test says. */
const closeEveryPage = () =>
  jest.spyOn(browser, 'openAuthSession').mockResolvedValue({ type: 'cancel' });

test('a stored session opens the main app without a sign-in', async () => {
  const world = await openApp();
  expect(screen.getByText('Zelto, Ana!')).toBeOnTheScreen();
  expect(pathsOf(world)).toEqual(['/simulator/config', '/login/initialInfo']);
  expect(store.getState().contract.contract?.title).toBe('Casa');
});

test.each([
  ['ios', 'Pra você', '/secure/name/password/zeltofibra/uri'],
  ['android', 'Pra você', '/secure/social/auth/zeltofibra/uri'],
  ['android', 'Pro seu negócio', '/secure/zeltofibra/loginemp/form/uri'],
] as const)('on %s "%s" leads to the login page %s', async (platform, profile, method) => {
  const world = await openApp({ isSignedIn: false });
  jest.replaceProperty(deviceInfo, 'platform', platform);
  await press(profile);
  await screen.findByText('Zelto, Ana!');
  const page = world.received.find(({ path }) => path === '/login');
  expect(page?.query.acr_values).toBe(method);
});

test('the contracts are there before the first screen of the main app asks for them', async () => {
  const world = await openApp({ isSignedIn: false });
  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  await askBackend();
  expect(world.received.at(-1)?.headers.contract).toBe(store.getState().contract.contract?.gpon);
});

test('whoever closes the login page is back at the choice of a profile', async () => {
  const world = await openApp({ isSignedIn: false });
  closeEveryPage();
  await press('Pra você');
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();
  const log = world.received.find(({ path }) => path.endsWith('/login/authLogger'));
  expect(log?.body).toMatchObject({ statusCode: 401, error: { code: 'authentication_failed' } });
  expect(countOf(world, '/login/token')).toBe(0);
});

test('the fourth failed sign-in in a row ends the session', async () => {
  const world = await openApp({ isSignedIn: false });
  const incomplete = { initialInfo: { errorContracts: true } };
  world.scripted.add([{ method: 'POST', path: '/login/token', times: 0, merge: incomplete }]);
  await press('Pra você');
  for (const failures of [1, 2, 3]) {
    await screen.findByText('Algo não deu certo');
    expect(countOf(world, '/login/token')).toBe(failures);
    await press('Tentar novamente');
  }
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();
  expect(pathsOf(world).slice(-2)).toEqual(['/login/revoke', '/logout']);
  expect(await getTokens()).toBeNull();
});

test('a sign-in that failed half-way and is given up leaves nothing for the next start', async () => {
  const incomplete = { initialInfo: { errorContracts: true } };
  await openApp({
    isSignedIn: false,
    before: ({ scripted }) =>
      scripted.add([{ method: 'POST', path: '/login/token', merge: incomplete }]),
  });
  await press('Pra você');
  await screen.findByText('Algo não deu certo');
  closeEveryPage();
  await press('Tentar novamente');
  await screen.findByText('Pra você');
  expect(await getTokens()).toBeNull();
});

test('a sign-in elsewhere signs out once, however many requests notice it', async () => {
  const world = await openApp();
  world.sessions.open('ana', world.now());
  await act(() => Promise.all([askBackend(), askBackend(), askBackend()]));
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();
  expect(countOf(world, '/logout')).toBe(1);

  // Nothing of the lost session disturbs the next one.
  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  await pause(900);
  expect(screen.getByText('Zelto, Ana!')).toBeOnTheScreen();
});

test('a refusal of one sign-in does not break off the next', async () => {
  const world = await openApp({ isSignedIn: false });
  const token = { method: 'POST', path: '/login/token' } as const;
  world.scripted.add([
    { ...token, status: 401 },
    { ...token, delayMs: 900 },
  ]);
  await press('Pra você');
  await screen.findByText('Algo não deu certo');
  await press('Tentar novamente');
  expect(await screen.findByText('Zelto, Ana!', {}, { timeout: 3000 })).toBeOnTheScreen();
  expect(countOf(world, '/logout')).toBe(0);
});

test('an expired session leads to the sign-in, also in the run that showed the introduction', async () => {
  const world = await openApp({ isSignedIn: false, before: () => storage.clearAll() });
  await press('Pular');
  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  world.sessions.expire(true);
  await act(askBackend);
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();

  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  expect(world.received.filter(({ refused }) => refused)).toEqual([]);
  const token = world.received.findLast(({ path }) => path.endsWith('/login/token'));
  expect(token?.headers['x-user-origin']).toBe('varejo');
});

test('maintenance shows over everything else', async () => {
  const world = await openApp();
  world.scripted.add([{ method: 'GET', path: '/login/paymentInfo', status: 530 }]);
  await act(askBackend);
  expect(await screen.findByText('Nosso aplicativo está em manutenção')).toBeOnTheScreen();
});

test('a sign-out reaches its end although the phone fails at every step', async () => {
  const world = await openApp();
  jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('locked'));
  jest.spyOn(keyValueStore, 'keys').mockRejectedValue(new Error('full'));
  jest.spyOn(browser, 'openAuthSession').mockRejectedValue(new Error('no browser'));
  await userEvent.press(screen.getByText('Mais'));
  await userEvent.press(await screen.findByRole('link', { name: 'Sair' }));
  await press('Sair');
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();
  expect(countOf(world, '/login/revoke')).toBe(0);
});

test('an answer that comes after the sign-out signs nobody in', async () => {
  const late = { method: 'GET', path: '/login/initialInfo', delayMs: 3000 } as const;
  const world = await openApp({ before: ({ scripted }) => scripted.add([late]) });
  // The menu offers no sign-out during the load: a sign-in on another phone brings it about.
  world.scripted.add([
    { method: 'GET', path: new URL(ENV_CONSTANTS.URL.PAYMENT_MANAGEMENT).pathname, status: 460 },
  ]);
  await askBackend();
  await screen.findByText('Pra você', {}, { timeout: 2000 });
  const load = world.received.find(({ path }) => path.endsWith(late.path));
  expect(load?.status).toBe(0);
  await waitFor(() => expect(load?.status).toBe(200), { timeout: 3000 });
  await pause(100);
  expect(screen.getByText('Pra você')).toBeOnTheScreen();
});

test('a sign-in that was left or overtaken does nothing any more', async () => {
  const created = jest.spyOn(sessions, 'createSession');
  const world = await openApp({ isSignedIn: false });
  async function leaveAt(path: string) {
    await waitFor(() => expect(countOf(world, path)).toBe(1));
    await act(() => signOut(created.mock.results[0]!.value));
  }
  world.scripted.add([{ method: 'POST', path: '/login/authLogger', delayMs: 2500 }]);
  await press('Pra você');
  await leaveAt('/login/authLogger');
  await screen.findByText('Pra você');
  await pause(2600);
  expect(screen.getByText('Pra você')).toBeOnTheScreen();
  expect(countOf(world, '/login/token')).toBe(0);

  world.scripted.add([{ method: 'POST', path: '/login/token', delayMs: 2500, status: 500 }]);
  await press('Pra você');
  await leaveAt('/login/token');
  await screen.findByText('Pra você');
  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  await pause(2600);
  expect(screen.getByText('Zelto, Ana!')).toBeOnTheScreen();
});

test('while the next customer signs in, nothing of the last one shows', async () => {
  const world = await openApp({ customer: 'sofia' });
  const question = 'Você quer gerenciar que produto?';
  expect(screen.getByText(question)).toBeOnTheScreen();
  world.sessions.expire(true);
  await act(askBackend);
  await screen.findByText('Pra você');
  world.scripted.add([{ method: 'POST', path: '/login/token', delayMs: 1000 }]);
  await press('Pra você');
  await waitFor(() => expect(countOf(world, '/login/token')).toBe(1));
  expect(screen.queryByText(question)).toBeNull();
  expect(screen.queryByText(/Sofia/)).toBeNull();
  expect(await screen.findByText(question, {}, { timeout: 3000 })).toBeOnTheScreen();
});

test('a load that gets no answer counts towards the end of the session', async () => {
  const dropped = { method: 'GET', path: '/login/initialInfo', times: 0, drop: true } as const;
  await openApp({ before: ({ scripted }) => scripted.add([dropped]) });
  for (let failures = 1; failures <= 3; failures++) {
    await screen.findByText('Algo não deu certo');
    await press('Tentar novamente');
  }
  expect(await screen.findByText('Pra você')).toBeOnTheScreen();
});

test('a phone whose stores cannot be read still gets to the start of the app', async () => {
  const fail = () => Promise.reject(new Error('no space'));
  await openApp({
    isSignedIn: false,
    before: async () => {
      await storage.clearAll();
      jest.spyOn(keyValueStore, 'get').mockImplementation(fail);
      jest.spyOn(secureStore, 'get').mockImplementation(fail);
    },
  });
  await press('Pular');
  expect(screen.getByText('Pra você')).toBeOnTheScreen();
});

test.each([
  ['rita', 'O que você quer fazer?'],
  ['davi', 'Vamos conversar?'],
  ['sofia', 'Você quer gerenciar que produto?'],
] as const)('%s is led to "%s"', async (customer, title) => {
  await openApp({ customer });
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test("the screens for another customer's products do not outlive his session", async () => {
  await openApp({ before: () => storage.setBoolean('onlyLegacyFlag', true) });
  expect(screen.getByText('Zelto, Ana!')).toBeOnTheScreen();
  expect(await storage.getBoolean('onlyLegacyFlag')).toBe(false);
});

test('a screen that cannot be drawn is reported, and the app begins anew', async () => {
  await openApp();
  const recordError = jest.spyOn(crashReporter, 'recordError');
  jest.spyOn(console, 'error').mockReturnValue(); // React tells of it, too
  await act(() => container.navigate('DaccRequestHistoryDetails', undefined as never));
  expect(recordError).toHaveBeenCalledWith(expect.any(TypeError));
  await press('Tentar novamente');
  expect(await screen.findByText('Zelto, Ana!')).toBeOnTheScreen();
});

test('a visit is reported under the name and flow of its route, or those it was opened with', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await openApp({ isSignedIn: false });
  await press('Pra você');
  await screen.findByText('Zelto, Ana!');
  await userEvent.press(screen.getByText('Pagamentos'));
  await act(() => container.navigate('PaymentScreen', { scrollToBillingList: true }));
  const identity = { screen: 'ConfirmIdentityCpf', params: { tagName: 'outro nome' } } as const;
  await act(() => container.navigate('ConfirmIdentityStack', identity));

  const views = logEvent.mock.calls.filter(([, params]) =>
    String(params?.value).startsWith('screen'),
  );
  expect(views.map(([name, params]) => [name, params?.flow])).toEqual([
    ['qual_perfil_voce_quer_logar', 'identifique_se'],
    ['home_pagamentos', 'tela_inicial'],
    ['outro_nome', 'biometria'],
  ]);
});

test("the phone's address for push messages is sent once, and again after a failure", async () => {
  const key = jest.spyOn(push, 'setContactKey');
  jest.spyOn(push, 'isEnabled').mockResolvedValue(false);
  jest.spyOn(push, 'getToken').mockResolvedValue('push-token-1');
  const world = await openApp({
    before: ({ scripted }) =>
      scripted.add([{ method: 'POST', path: '/notification', status: 500 }]),
  });
  expect(countOf(world, '/notification')).toBe(1);
  expect(key.mock.calls).toEqual([['52998224725']]);

  await act(updateUserFirebaseId);
  await act(updateUserFirebaseId);
  expect(countOf(world, '/notification')).toBe(2);
});
