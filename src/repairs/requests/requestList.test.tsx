/*
 * Runs the request list inside the whole app, with the store filled directly and the server's
 * answers scripted. The tests check where a press on a request leads, that a request named by its
 * protocol opens by itself just once, and which tags go out, in order, while filtering and
 * opening.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import type { CustomerRequest } from '@/core/store/records';
import { requestFetchSuccess, setRequestStatusFilter } from '@/core/store/requestSlice';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';
import { watchTags } from '@/test/watchTags';

afterEach(() => jest.restoreAllMocks());

/**
 * Every request gets protocol `1`, because without a number the list would open the detail and
 * fetch no timeline.
 */
const request = (requestTheme: string, reason: string, status: string) =>
  ({ requestTheme, reason, status, protocolNumber: '1' }) as CustomerRequest;
const route = () => container.getCurrentRoute()?.name;
const move = 'Mudança de Endereço';

/**
 * Fills the store before it navigates. The list looks for the wanted protocol when it mounts, so
 * the other order would find no request to open.
 */
const list = (requests: CustomerRequest[], protocol?: unknown) =>
  act(async () => {
    store.dispatch(requestFetchSuccess(requests));
    navigateAndClearStack(container, 'AppStack', {
      screen: 'RequestStack',
      params: { screen: 'RequestList', params: { protocol } },
    });
  });

// The last column is the timeline fetched by the press, or else the history button that the detail
// offers, or undefined for neither. The third case has the right reason but not the right theme,
// so its timeline is only offered. The last two show that switches turned off leave just the
// detail.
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
  // Both timelines fail on purpose: the press then ends in the retry dialog, and the request
  // received is proof enough of which one was chosen.
  scripted.add([
    { method: 'POST', path: '/repairHistory', status: 500 },
    { method: 'GET', path: '/addressChangeHistory', status: 500 },
  ]);
  await list([pressed]);
  await fireEvent.press(await screen.findByTestId('requestItem'));
  // Waits for the detail or the retry dialog, whichever comes, so that what was received is read
  // only after the press has had its effect.
  await screen.findByText(/^(Detalhamento do pedido|Tentar novamente)$/);
  // Keeps only the last part of the path, whatever comes before it.
  const timeline = received
    .find(({ path }) => path.endsWith('History'))
    ?.path.split('/')
    .at(-1);
  expect(timeline ?? screen.queryByText(/^Ver histórico/)?.children[0]).toBe(expected);
});

test('the request that a result names opens at once, and only once', async () => {
  await openApp();
  // Differs from its neighbour in the protocol number alone, so nothing else can have picked it.
  const wanted = { ...request('Reparo', 'Reparo', 'Aberto'), protocolNumber: '2' };
  await list(
    [request('Reparo', 'Reparo', 'Aberto'), wanted],
    [{ keyName: 'Protocolo', value: '2' }],
  );
  await waitFor(() => expect(container.getCurrentRoute()?.params).toEqual({ request: wanted }));
  await act(async () => container.goBack());
  // Gives the list a new set of requests after the return. If opening depended on them, the detail
  // would appear again here.
  await act(async () => void store.dispatch(setRequestStatusFilter(['Aberto'])));
  expect(route()).toBe('RequestList');
});

test('filtering and opening a request are reported; only some tags know a business', async () => {
  await openApp({ customer: 'padaria' });
  await list([{ ...request('Reparo', 'Reparo Automático', 'Concluído'), subReason: 'Sem sinal' }]);
  await screen.findByTestId('requestItem');
  // Starts after the list is on screen, so the tag for the list's own view is not among the
  // expected ones.
  const sent = watchTags();
  const press = async (role: string, name: string | RegExp) =>
    fireEvent.press(await screen.findByRole(role, { name }));
  await press('button', 'Status');
  // `Abertos` is ticked and unticked again, which leaves `Concluídos` and thus 1 result. Unticking
  // sends no tag, so three presses give two clicks.
  for (const name of ['Abertos', 'Concluídos', 'Abertos']) await press('checkbox', name);
  await press('button', 'Fechar');
  await press('button', /^Reparo Automático/);
  await screen.findByText('Detalhamento do pedido');
  const event = 'ev_ptv_historico_solicitacoes';
  // The same screen name for a business and without the segment. The closing tags and the press on
  // a request use the second, even though this customer is a business.
  const [business, anybody] = [
    'app_ptv_pme_historico_solicitacoes',
    'app_ptv_historico_solicitacoes',
  ];
  expect(sent()).toEqual([
    `${event} ${business} clicou btn_select_status`,
    `${business}_filtro_status`,
    `${event} ${business}_filtro_status clicou btn_abertos`,
    `${event} ${business}_filtro_status clicou btn_concluidos`,
    `sv_ptv_historico_solicitacoes ${anybody}_filtro_status clicou btn_sair_filtro_sem_resultado`,
    `${event} ${anybody}_filtro_status clicou btn_sair_filtro_1`,
    `${event} ${anybody} clicou btn_solicitacao_sem_sinal`,
    `${business}_encerrada`,
    `${anybody}_status_reparo_automatico_concluido`,
  ]);
});
