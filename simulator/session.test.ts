import { ask, authorise, exchange, signIn } from './testClient.ts';
import { World } from './world.ts';

const initialInfo = 'GET /up-cross-down/login/initialInfo';

test('a code works once, and only with the verifier of its challenge', async () => {
  const world = new World();
  const stolen = await authorise(world);
  expect(await exchange(world, { ...stolen, code_verifier: 'guessed' })).toMatchObject({
    status: 400,
    body: { error: expect.stringContaining('code_verifier') },
  });

  const own = await authorise(world);
  expect(await exchange(world, own)).toMatchObject({ status: 200 });
  expect(await exchange(world, own)).toMatchObject({ status: 400 });
});
