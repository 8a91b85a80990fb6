import { secureStore } from '../platform/secureStore';
import { getAccessToken, getTokens } from './tokenRecord';

test('a record that cannot be read is removed, so that the customer can sign in again', async () => {
  await secureStore.set('user_tokens', '{"accessToken":');
  await expect(getTokens()).resolves.toBeNull();
  await expect(secureStore.get('user_tokens')).resolves.toBeNull();
  await expect(getAccessToken()).resolves.toBeUndefined();
});
