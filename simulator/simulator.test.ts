/*
 * Checks the rules that hold for the simulator as a whole: refusal of requests that break the
 * contract, scripted answers, and worlds kept apart by name. Most tests hand requests directly to
 * a `World`; the one about resets goes through `simulate`, which picks the world by a header. No
 * server has to run for either.
 */
import { randomUUID } from 'node:crypto';

import { Dropped } from './handle.ts';
import { simulate } from './simulator.ts';
import { ask, signIn } from './testClient.ts';
import { World } from './world.ts';

const up = '/up-cross-down';

beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());

describe('a request that breaks the contract is refused with the reason', () => {
  // Each row holds its title, the request, what is laid over a correct one, and a piece of the
  // expected reason. The sign-in is valid in every row, so the refusal comes from the flaw in the
  // row alone.
  test.each([
    [
      'a foreign contract',
      `GET ${up}/paymentMethod/eligibility`,
      { headers: { Contract: 'GP0000000099' } },
      'GP0000000099',
    ],
    ['a header missing', `GET ${up}/incompatibleOrders/validate`, {}, 'ordertype'],
    [
      'a wrong value',
      `POST ${up}/paymentMethod/eligibility`,
      { body: { tpMethod: 1 } },
      'tpMethod',
    ],
    ['a field too many', `POST ${up}/notification`, { body: { firebaseId: 'a', id: 1 } }, '"id"'],
    ['a body too many', `POST ${up}/paymentMethod/openChangeOrder`, { body: {} }, 'body'],
    [
      'an unknown phone',
      `GET ${up}/userInfo/alerts`,
      { headers: { 'User-Agent-Platform': 'web' } },
      'user-agent-platform',
    ],
    [
      'another sign-in',
      `GET ${up}/login/paymentInfo`,
      { headers: { SessionId: randomUUID() } },
      'sessionid',
    ],
    ['what is switched off', `GET ${up}/userInfo/alerts`, {}, 'enable_alert_v2'],
    ['an unknown bill', `POST ${up}/invoice/validate/undefined`, {}, 'undefined'],
    ['no such endpoint', `GET ${up}/userInfo`, {}, 'no such endpoint'],
  ])('%s', async (_, key, options, reason) => {
    const world = new World();
    const answer = await (await signIn(world)).ask(key, options);
    // The reason also picks the status: 404 for the missing endpoint, 400 for all other rows.
    expect(answer.status).toBe(reason === 'no such endpoint' ? 404 : 400);
    expect(answer.body.error).toContain(reason);
    // The world must record the same reason that the app was given, so that a tester can look it
    // up afterwards.
    expect(world.received.at(-1)).toMatchObject({ refused: answer.body.error });
  });
});

test('a conversation with those who keep customers goes on with another agent like any other', async () => {
  const ana = await signIn(new World());
  const body = { userFlow: 'Operador_de_Call_Center_Retencao', existingProtocol: '42' };
  for (const name of ['generateCancellingSession', 'generateSession']) {
    const { status } = await ana.ask(`POST /customer-care/chat/${name}`, { body });
    // The name is compared along with the status so that a failure shows which of the two requests
    // broke.
    expect([name, status]).toEqual([name, 200]);
  }
});

test('scripted answers come first, counted ones before lasting ones', async () => {
  const world = new World();
  const ana = await signIn(world);
  const method = 'GET';
  // The lasting answer (`times: 0`) is added first and still comes last. The other three count
  // once each by default and are used up in the order in which they were added.
  world.scripted.add([
    { method, path: '/login/paymentInfo', status: 500, times: 0 },
    { method, path: '/login/paymentInfo', body: '<html>' },
    { method, path: '/login/paymentInfo', merge: { versionInfo: { needUpgrade: true } } },
    { method, path: '/login/paymentInfo', drop: true },
  ]);
  const read = () => ana.ask(`GET ${up}/login/paymentInfo`);
  // A text goes out as it stands and not as JSON, so the client returns it unparsed; the status
  // stays 200 as none was set.
  expect(await read()).toEqual({ status: 200, body: '<html>' });
  // The change is laid over the normal answer, so the contracts are still there. The empty object
  // stands for a second contract with any content.
  expect(await read()).toMatchObject({
    body: { versionInfo: { needUpgrade: true }, contracts: [{ title: 'Casa' }, {}] },
  });
  // No response comes back at all: the world throws, and the client passes that on.
  await expect(read()).rejects.toThrow(Dropped);
  expect(await read()).toMatchObject({ status: 500 });
  // Read a second time to show that the lasting answer is not used up.
  expect(await read()).toMatchObject({ status: 500 });
});

test('worlds share nothing, and a reset begins anew', async () => {
  // A body makes it a POST, even an empty object, which is how a reset without any settings is
  // sent.
  const control = async (world: string, path: string, body?: object) => {
    const answer = await simulate(
      new Request(`http://localhost:4000/simulator/${path}`, {
        method: body ? 'POST' : 'GET',
        headers: { 'X-Simulator-World': world },
        body: body && JSON.stringify(body),
      }),
    );
    return answer.json();
  };
  await control('one', 'reset', { switches: { enable_chat: true } });
  // A reset sets exactly the switches that it names, and the app gets them as text.
  expect(await control('one', 'config')).toEqual({ enable_chat: 'true' });
  // A world that was never reset starts with the features open, except for switches that close a
  // way when they are on.
  const unprepared = await control('two', 'config');
  expect(unprepared).toMatchObject({ enable_alert_v2: 'true', copy_pix: 'true' });
  expect(unprepared).not.toHaveProperty('enable_change_address_F35239');
  await control('two', 'reset', {});
  // A reset without switches leaves none set, unlike the untouched world before it.
  expect(await control('two', 'config')).toEqual({});
  // Only the request for the config is listed; the reset and the reading of the list itself do not
  // count.
  expect(await control('one', 'requests')).toMatchObject([
    { path: '/simulator/config', status: 200 },
  ]);
  await control('one', 'reset', {});
  expect(await control('one', 'requests')).toEqual([]);
  // A misspelt customer is refused with the name of the field, so a typing error cannot pass
  // unnoticed as some other customer.
  expect(await control('one', 'reset', { customer: 'anna' })).toMatchObject({
    error: expect.stringContaining('customer'),
  });
});

test('nobody without a session gets an answer about a customer', async () => {
  // Uses the bare `ask`, which sends the device's headers but no Authorization.
  expect(await ask(new World(), `GET ${up}/login/paymentInfo`)).toMatchObject({ status: 401 });
});
