/*
 * Follows a session from the authorisation code through access and refresh tokens to its end. The
 * tests use the real sign-in of the test client and then ask one harmless endpoint, whose status
 * tells whether a token still counts. Expiry comes from events on the world, so no test has to
 * wait.
 */
import { company } from '../src/core/config/company.ts';
import { happen } from './events.ts';
import { authorise, device, exchange, signIn } from './testClient.ts';
import { World } from './world.ts';

const initialInfo = 'GET /up-cross-down/login/initialInfo';
/**
 * Sends a form instead of JSON, which `ask` cannot do, and returns the raw response for the caller
 * to read.
 */
const refresh = (world: World, token: string) =>
  world.handle(
    new Request('http://localhost:4000/up-cross-down/login/refresh', {
      method: 'POST',
      headers: {
        ...device,
        'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8',
      },
      body: `refresh_token=${token}`,
    }),
  );

beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());

test('a code works once, and only with the verifier of its challenge', async () => {
  const world = new World();
  const stolen = await authorise(world);
  // The code itself is good; only the verifier fails to match the challenge that was sent with the
  // authorisation page.
  expect(await exchange(world, { ...stolen, code_verifier: 'guessed' })).toMatchObject({
    status: 400,
    body: { error: expect.stringContaining('code_verifier') },
  });

  const own = await authorise(world);
  expect(await exchange(world, own)).toMatchObject({ status: 200 });
  expect(await exchange(world, own)).toMatchObject({ status: 400 });
});

test('an access token expires, each refresh gives a new one, and the first refresh token lasts', async () => {
  const world = new World();
  const ana = await signIn(world);
  expect(await ana.ask(initialInfo)).toMatchObject({ status: 200 });

  happen(world, 'accessTokensExpire');
  expect(await ana.ask(initialInfo)).toMatchObject({ status: 401 });
  // Both refreshes use the same refresh token, and both new access tokens must work: a session
  // adds tokens to its map and does not replace the earlier ones.
  const answers = await Promise.all([1, 2].map(() => refresh(world, ana.answer.refresh_token)));
  for (const answer of answers) {
    const { access_token } = (await answer.json()) as { access_token: string };
    const headers = { Authorization: access_token };
    expect(await ana.ask(initialInfo, { headers })).toMatchObject({ status: 200 });
  }

  // This gives the session another refresh token, so the one that the app holds no longer finds
  // it.
  happen(world, 'sessionsExpire');
  expect(await refresh(world, ana.answer.refresh_token)).toMatchObject({ status: 401 });
});

test('a second sign-in of the same customer puts an end to the first', async () => {
  const world = new World();
  const first = await signIn(world);
  const second = await signIn(world);
  // The first token is still known, but its session is marked as replaced, which gives 460 and not
  // the 401 of an unknown or expired token.
  expect(await first.ask(initialInfo)).toMatchObject({ status: 460 });
  expect(await second.ask(initialInfo)).toMatchObject({ status: 200 });
});

test('the token is understood scrambled as well', async () => {
  const world = new World();
  const ana = await signIn(world);
  // The end has to be cut off again: the reader keeps only the first 36 characters, the length of
  // a token.
  const text = `${ana.answer.access_token}and a random end`;
  const key = company.scrambleKey;
  // The key starts over at index 15. The reader repeats it by its own length, so both agree as
  // long as the key has 15 characters.
  const scrambled = Array.from(text, (character, index) =>
    String.fromCharCode(character.charCodeAt(0) ^ key.charCodeAt(index % 15)),
  );
  const headers = { Authorization: btoa(scrambled.join('')) };
  expect(await ana.ask(initialInfo, { headers })).toMatchObject({ status: 200 });
});
