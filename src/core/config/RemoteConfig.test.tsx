/*
 * Runs the provider against a mocked `fetch` and reads its values through the hook, as a component
 * would. Covered are the time before an answer, a good answer and its reuse at the next start, and
 * three kinds of failure. The last test compares the app ids in the configuration with the
 * manifest.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { storage } from '../storage/storage';
import { company } from './company';
import { configNames } from './configNames';
import { environment } from './environment';
import { RemoteConfig, useRemoteConfig } from './RemoteConfig';

const { API_TIMEOUT, COPY_PIX, ENABLE_AUTHENTICATION_METRICS, ENABLE_PME_LOGIN } = configNames;
const retries = configNames.FORCE_RESIGNIN_MAX_RETRIES;

const fetched = jest.spyOn(globalThis, 'fetch');
beforeEach(async () => {
  environment.remoteConfig = 'http://localhost/config';
  fetched.mockReset();
  // Values kept by one test would otherwise answer the next one in place of its own mock.
  await storage.clearAll();
});

/** A start of the app, after which the values are there. */
async function start() {
  // Each call mounts a new provider, whose effect asks for the values again.
  const { result } = await renderHook(useRemoteConfig, { wrapper: RemoteConfig });
  await waitFor(() => expect(result.current.loadingRemoteConfig).toBe(false));
  return result.current;
}

test('the built-in values hold until the remote ones have come, which are kept for the next start', async () => {
  // Held open so that the state before the answer can be examined.
  const answer = Promise.withResolvers<Response>();
  fetched.mockReturnValue(answer.promise);
  const { result } = await renderHook(useRemoteConfig, { wrapper: RemoteConfig });
  expect(result.current.loadingRemoteConfig).toBe(true);
  expect(result.current.getConfigAsBoolean(ENABLE_PME_LOGIN)).toBe(true);
  // Built-in values are handed out as they are, here a number; once the fetch has succeeded, each
  // value is text, hence '30000' below.
  expect(result.current.getConfigAsString(API_TIMEOUT)).toBe(30_000);

  // 'True' fails the exact comparison with "true", and '2,5 vezes' becomes '2.5 vezes', from which
  // `parseFloat` reads 2.5.
  const values = { [ENABLE_PME_LOGIN]: 'True', [COPY_PIX]: 'true', [retries]: '2,5 vezes' };
  await act(async () => answer.resolve(Response.json(values)));
  await waitFor(() => expect(result.current.loadingRemoteConfig).toBe(false));
  expect(result.current.getConfigAsBoolean(ENABLE_PME_LOGIN)).toBe(false); // only "true" is on
  expect(result.current.getConfigAsBoolean(COPY_PIX)).toBe(true);
  expect(result.current.getConfigAsNumber(retries)).toBe(2.5);
  expect(result.current.getConfigAsString(API_TIMEOUT)).toBe('30000');

  const next = await start();
  expect(next.getConfigAsBoolean(COPY_PIX)).toBe(true);
  // The second start took its values from what the first had kept, without another request.
  expect(fetched).toHaveBeenCalledTimes(1);
});

test.each([
  ['without a connection', () => Promise.reject(new TypeError('fetch failed'))],
  ["behind a public network's page", async () => new Response('<html>')],
  ['when the service refuses', async () => new Response('{}', { status: 500 })],
])('%s the built-in values hold', async (_, answer) => {
  fetched.mockImplementation(answer);
  const config = await start();
  expect(config.getConfigAsBoolean(ENABLE_PME_LOGIN)).toBe(true);
  expect(config.getConfigAsNumber(retries)).toBe(3);
  expect(config.getConfigAsBoolean(ENABLE_AUTHENTICATION_METRICS)).toBe(false);
  // A missing value reads as 0; text such as "false" would give NaN.
  expect(config.getConfigAsNumber(ENABLE_AUTHENTICATION_METRICS)).toBe(0);
});

test('the app is allowed to see every app that it may open', () => {
  const { tessivo, fixora, empresas, testerApp, banks } = company.apps;
  const manifest = JSON.stringify(require('../../../app.json'));
  for (const id of [tessivo, fixora, empresas, testerApp, ...Object.keys(banks)]) {
    // The quotes make the match exact: "com.itau" is not satisfied by "com.itau.light".
    expect(manifest).toContain(`"${id}"`);
  }
});
