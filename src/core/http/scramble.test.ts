import { environment } from '../config/environment';
import { decrypt, encrypt, encryptToken } from './scramble';

const key = environment.scrambleKey;

test('the scrambled text is base64 of the text under the repeated key', () => {
  expect(encrypt('abc', 'abcd')).toBe('AAAABQ==');
  expect(encrypt(key, 'abc')).toHaveLength(4);
  const token = 'eyJhbGciOi.J9_-ÿ and longer than the key';
  expect(decrypt(key, encrypt(key, token))).toBe(token);
});

describe('the access token', () => {
  const { name } = environment;
  afterEach(() => void (environment.name = name));

  test('travels in another form each time, at whose beginning the backend finds it', async () => {
    environment.name = 'prod';
    const [one, other] = [await encryptToken('token'), await encryptToken('token')];
    expect(one).not.toBe(other);
    expect(decrypt(key, one!)).toMatch(/^token[\da-f]{256}$/);
    await expect(encryptToken(undefined)).resolves.toBeUndefined();
  });

  test('travels as it is to a local backend', async () => {
    environment.name = 'e2e';
    await expect(encryptToken('token')).resolves.toBe('token');
  });
});
