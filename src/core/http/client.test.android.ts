import { crashReporter } from '../platform/telemetry';
import { client, get } from './client';

test('on Android a request without an answer is called off, and the report says which', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const logged = jest.spyOn(crashReporter, 'log');
  client.defaults.adapter = 'fetch';
  client.defaults.env = {
    fetch: async (input: RequestInfo | URL, init?: RequestInit) => {
      const { signal } = new Request(input, init);
      return new Promise((_, reject) => signal.addEventListener('abort', reject));
    },
  };
  const failed = jest.fn();
  get('http://localhost/slow', { timeout: 5000 }).catch(failed);
  await jest.advanceTimersByTimeAsync(5000);
  const message = 'GET in endpoint http://localhost/slow took more than 5000ms to respond';
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ message }));
  expect(logged.mock.calls).toEqual([[message]]);
});
