import * as http from '../http/client';
import { push } from '../platform/vendor';
import { storage } from '../storage/storage';
import { updateUserFirebaseId } from './push';
import { resetToken } from './tokenRecord';

test('the next customer is registered too, though the last answer comes after the sign-out', async () => {
  jest.spyOn(push, 'getToken').mockResolvedValue('phone');
  const answer = Promise.withResolvers<unknown>();
  const post = jest.spyOn(http, 'post').mockReturnValueOnce(answer.promise).mockResolvedValue({});
  void updateUserFirebaseId();
  await new Promise(setImmediate);
  await storage.clearAll();
  await resetToken();
  answer.resolve({});

  await updateUserFirebaseId();
  await updateUserFirebaseId(); // by now it is known
  expect(post).toHaveBeenCalledTimes(2);
});
