/*
 * Speaks to a simulated world as the app would, without a network. `authorise` gets a code,
 * `exchange` turns it into tokens, and `signIn` does both and returns an `ask` that carries the
 * session's headers. The plain `ask` underneath builds the request and unpacks the response.
 */
import { createHash, randomUUID } from 'node:crypto';

import type { World } from './world.ts';

/**
 * `SessionId` is drawn once when the module loads. The authorisation page is given the same one,
 * and a signed-in request with another is refused.
 */
export const device = {
  'User-Agent-Platform': 'android',
  'User-Agent-Version': '34',
  'User-Agent-Tablet': 'false',
  'User-Agent-App-Version': '1.13.20.1013020',
  'X-USER-ORIGIN': 'varejo',
  SessionId: randomUUID(),
};
const query =
  'platform=android&version=34&brand=samsung&device=a54&tablet=false&appversion=1.13.20.1';
const base = 'http://localhost:4000';
const redirect_uri = 'portavo://oauthredirect';

type Options = { body?: unknown; headers?: Record<string, string> };

/** Asks as the app does. */
export async function ask(world: World, key: string, { body, headers }: Options = {}) {
  // The key is a method and a path with one space between them, such as "GET /path".
  const [method, path] = key.split(' ');
  // Later headers win, so a caller can replace those of the device. A body left out sends neither
  // body nor content type, whereas an empty object is sent as JSON.
  const response = await world.handle(
    new Request(base + path, {
      method,
      headers: {
        ...device,
        ...(body !== undefined && { 'Content-Type': 'application/json' }),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    }),
  );
  // Read as text first, because an answer may be a page or a scripted text that is not JSON.
  const text = await response.text();
  const isJson = response.headers.get('Content-Type')?.startsWith('application/json');
  return { status: response.status, body: isJson ? JSON.parse(text) : text };
}

/** Opens the authorisation page and takes the code out of the link with which it answers. */
export async function authorise(world: World, verifier = randomUUID()) {
  // Only the hash of the verifier goes out here; the verifier follows with the code in `exchange`,
  // where the two must match.
  const page = new URLSearchParams({
    client_id: 'test',
    redirect_uri,
    scope: 'zeltovireo',
    acr_values: '/secure/name/password/zeltofibra/uri',
    sessionId: device.SessionId,
    response_type: 'code',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    state: 'state',
  });
  const answer = await world.handle(new Request(`${base}/login?${page}`));
  const code = new URL(answer.headers.get('Location') ?? '').searchParams.get('code');
  return {
    client_id: 'test',
    redirect_uri,
    grant_type: 'authorization_code',
    code,
    code_verifier: verifier,
  };
}

export const exchange = (world: World, body: unknown) =>
  ask(world, `POST /up-cross-down/login/token?${query}`, {
    body,
    headers: { 'Initial-Info-Version': 'V2' },
  });

/** Signs in and asks on, for the first contract unless told otherwise. */
export async function signIn(world: World) {
  const { body } = await exchange(world, await authorise(world));
  const [contract] = body.initialInfo.contracts;
  // A customer without contracts gets no Contract header.
  const headers = {
    Authorization: body.access_token,
    ...(contract && { Contract: contract.gpon }),
  };
  return {
    answer: body,
    // The caller's headers come last, so a test can put another token or contract in place of
    // those from the sign-in.
    ask: (key: string, options: Options = {}) =>
      ask(world, key, { ...options, headers: { ...headers, ...options.headers } }),
  };
}
