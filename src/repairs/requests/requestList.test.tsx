import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import type { CustomerRequest } from '@/core/store/records';
import { requestFetchSuccess, setRequestStatusFilter } from '@/core/store/requestSlice';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const request = (requestTheme: string, reason: string, status: string) =>
  ({ requestTheme, reason, status, protocolNumber: '1' }) as CustomerRequest;
const route = () => container.getCurrentRoute()?.name;
const move = 'Mudança de Endereço';

const list = (requests: CustomerRequest[], protocol?: unknown) =>
  act(async () => {
    store.dispatch(requestFetchSuccess(requests));
    navigateAndClearStack(container, 'AppStack', {
      screen: 'RequestStack',
      params: { screen: 'RequestList', params: { protocol } },
    });
  });

test.each([
  [true, request('Reclamação', 'Reparo Automático', 'Em andamento'), 'repairHistory'],
  [true, request('Solicitação', move, 'Em andamento'), 'addressChangeHistory'],
  [true, request('Solicitação', 'Reparo', 'Em andamento'), 'Ver histórico do reparo'],
  [true, request(move, move, 'Concluído'), 'Ver histórico'],
  [true, request('Reparo', 'Reparo', 'Aberto'), undefined],
  [false, request('Reparo', 'Reparo', 'Em andamento'), undefined],
  [false, request('Solicitação', move, 'Em andamento'), undefined],
])('with the timelines on: %s, %j leads to %s', async (isOn, pressed, expected) => {
  const { received, scripted } = await openApp({
    switches: { enable_repair_history: isOn, enable_change_address_history: isOn },
  });
  scripted.add([
    { method: 'POST', path: '/repairHistory', status: 500 },
    { method: 'GET', path: '/addressChangeHistory', status: 500 },
  ]);
  await list([pressed]);
  await fireEvent.press(await screen.findByTestId('requestItem'));
  await screen.findByText(/^(Detalhamento do pedido|Tentar novamente)$/);
  const timeline = received
    .find(({ path }) => path.endsWith('History'))
    ?.path.split('/')
    .at(-1);
  expect(timeline ?? screen.queryByText(/^Ver histórico/)?.children[0]).toBe(expected);
});

test('the request that a result names opens at once, and only once', async () => {
  await openApp();
  const wanted = { ...request('Reparo', 'Reparo', 'Aberto'), protocolNumber: '2' };
  await list(
    [request('Reparo', 'Reparo', 'Aberto'), wanted],
    [{ keyName: 'Protocolo', value: '2' }],
  );
  await waitFor(() => expect(container.getCurrentRoute()?.params).toEqual({ request: wanted }));
  await act(async () => container.goBack());
  await act(async () => void store.dispatch(setRequestStatusFilter(['Aberto'])));
  expect(route()).toBe('RequestList');
});
