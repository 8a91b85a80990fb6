import { happen } from './events.ts';
import { signIn } from './testClient.ts';
import { World, type WorldOptions } from './world.ts';

async function diagnose(customer: WorldOptions['customer']) {
  const world = new World({ customer });
  const { ask, answer } = await signIn(world);
  const cdContrato = answer.initialInfo.contracts[0].gpon;
  const post = async (path: string, more = {}) =>
    (await ask(`POST /customer-care/fixora/${path}`, { body: { cdContrato, ...more } })).body;
  return { world, post };
}

test.each([
  ['ana', '', false],
  ['maria', 'slip', false],
  ['helena', 'card', false],
  ['lucas', 'dacc', false],
  ['tiago', '', true],
] as const)('what stands in the way of %s', async (customer, financialBlock, openOs) => {
  const { post } = await diagnose(customer);
  expect(await post('hasopenserviceorder')).toMatchObject({ financialBlock, openOs });
});

test('an unlock on trust lifts the block while it holds', async () => {
  const { world, post } = await diagnose('lucas');
  world.accounts()[0]!.unlockedAt = world.now();
  expect((await post('hasopenserviceorder')).financialBlock).toBe('');
  world.accounts()[0]!.unlockedAt = new Date(world.now().getTime() - 5 * 86_400_000);
  expect((await post('hasopenserviceorder')).financialBlock).toBe('dacc');
});

test('polls report the action that was started, from its beginning', async () => {
  const { world, post } = await diagnose('ana');
  happen(world, 'optimisationCuresTheLine');
  const body = { stepName: 'OtimizarSinal', checkNetworkProtocol: false, context: '' };
  const poll = async () => (await post('fixorastatus', body)).vt_status;
  expect(await poll()).toBe('9999');
  for (const origin of ['slowNetwork', 'noNetwork']) {
    await post('wifiOptimization', { origin });
    expect([await poll(), await poll(), await poll()]).toEqual(['1000', '0000', '0000']);
  }
});
