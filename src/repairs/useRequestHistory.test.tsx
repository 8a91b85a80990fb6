import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const path = '/customerRequests/history';

async function openHistory(customer: 'tiago' | 'vazio', merge = {}) {
  await openApp({
    customer,
    before: ({ scripted }) => scripted.add([{ method: 'POST', path, merge }]),
  });
  await act(() => container.navigate('CallSpecialist'));
  await userEvent.press(await screen.findByText('Acompanhe suas solicitações'));
}

test.each([
  ['tiago', {}, 'RequestList'],
  ['tiago', { customerRequests: null }, 'RequestEmpty'],
  // Without a contract there is nothing to ask the backend for.
  ['vazio', { crStatus: '0001' }, 'RequestEmpty'],
] as const)('the history of %s with %j opens %s', async (customer, answer, target) => {
  await openHistory(customer, answer);
  await waitFor(() => expect(JSON.stringify(container.getCurrentRoute())).toContain(target));
});

test('an answer that reports a failure shows no requests, although it has some', async () => {
  await openHistory('tiago', { crStatus: '0001' });
  expect(await screen.findByText('Tentar novamente')).toBeOnTheScreen();
  expect(container.getCurrentRoute()?.name).toBe('CallSpecialist');
});
