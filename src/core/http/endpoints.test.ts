import type { EnvironmentName } from '../config/environment';

const { env } = process;
afterEach(() => void (process.env = env));

/** The addresses of a build for this environment. */
function addressesOf(name: EnvironmentName): typeof import('./endpoints').ENV_CONSTANTS {
  process.env = { ...env, EXPO_PUBLIC_ENV: name };
  jest.resetModules();
  return require('./endpoints').ENV_CONSTANTS;
}

test('a local build asks a port of the machine for each service group', () => {
  const { URL, AUTH } = addressesOf('dev');
  expect(URL.START_DIAGNOSTIC).toBe('http://localhost:3000/customer-care/fixora/netdiagnosis');
  expect(URL.TOKEN_ENDPOINT).toBe('http://localhost:4000/up-cross-down/login/token');
  expect(URL.CHANGE_PASSWORD).toBe('http://localhost:3500/changepassword/');
  expect(AUTH.AUTH_ENDPOINT).toBe('http://localhost:3500/login');
});

test('every other build asks one address, which for customers is encrypted', () => {
  const { URL, AUTH } = addressesOf('prod');
  expect(URL.PAYMENT_MANAGEMENT).toMatch(/^https:\/\/[^/]+\/up-cross-down\/login\/paymentInfo$/);
  expect(URL.FEEDBACK_SEND).toMatch(/^https:\/\/[^/]+\/customer-care\/feedback\/sendFeedback$/);
  expect(AUTH.AUTH_ENDPOINT).toMatch(/^https:\/\/[^/]+\/nidp\/oauth\/nam\/authz$/);
});

test.each<[EnvironmentName, EnvironmentName]>([
  ['ti2', 'ti'],
  ['hotfix', 'qa'],
  ['e2e', 'dev'],
])('"%s" uses the installation of "%s"', (one, other) => {
  expect(addressesOf(one)).toEqual(addressesOf(other));
});
