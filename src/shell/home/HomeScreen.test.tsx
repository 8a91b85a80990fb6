import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { container } from '@/core/navigation/navigation';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { setContract } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';
import { pause } from '@/test/customer';
import { openApp, sentTo } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const alerts = { enable_alert_v2: true };
const addons = { enable_purchase_addon_sva: true, enable_purchase_addon_billet_dacc: true };
/** The screen on display with its parameters, or the stack that is to show it. */
const place = () => JSON.stringify(container.getCurrentRoute());
const offer = 'Assine plataformas de streaming, canais online e serviços adicionais';

test.each([
  ['nina', {}, ['Zelto, Nina!', 'Seu plano', 'Zelto Fibra 500 Mega', 'Aumentar'], [offer]],
  ['nina', addons, [offer], []],
  ['padaria', {}, ['Zelto, Padaria Sol Ltda!'], []],
  ['vazio', alerts, ['Zelto, Vera!'], ['Seu plano', 'Mudar o endereço', 'Aumentar']],
  [
    'bruno',
    addons,
    ['Falta pouco pra você ter toda a velocidade da Zelto Fibra'],
    [offer, 'Aumentar'],
  ],
  ['maria', {}, ['Zelto, Maria!'], ['Sua conta venceu']],
  ['maria', alerts, ['Sua conta venceu', 'Ver conta'], []],
  ['ana', alerts, ['Você possui 2 alertas', 'Lidora já é seu', 'Sua conta vence hoje'], []],
  // The alert that comes first in the list is hidden.
  ['joao', alerts, ['Seu e-mail precisa de atenção'], ['Aviso já lido']],
] as const)('%s with %j reads %j', async (customer, switches, texts, others) => {
  await openApp({ customer, switches });
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
  for (const text of others) expect(screen.queryByText(text)).toBeNull();
});

test('alerts that do not come are asked for three times, and anew at each return', async () => {
  const world = await openApp({
    customer: 'maria',
    switches: alerts,
    before: ({ scripted }) =>
      scripted.add([{ method: 'GET', path: '/userInfo/alerts', status: 500, times: 4 }]),
  });
  const count = () => world.received.filter(({ path }) => path.endsWith('/alerts')).length;
  await waitFor(() => expect(count()).toBe(3));
  expect(screen.getByText('Zelto, Maria!')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('Pagamentos'));
  await userEvent.press(screen.getByText('Início'));
  expect(await screen.findByText('Sua conta venceu')).toBeOnTheScreen();
  expect(count()).toBe(5);
});

/** The customer leaves the app, and comes back after so many days. */
function playAbsences() {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) } as never;
  });
  const tell = (state: AppStateStatus) =>
    act(async () => listeners.forEach((listener) => listener(state)));
  return async (days: number) => {
    await tell('background');
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + days * 86_400_000);
    await tell('active');
    clock.mockRestore();
  };
}

test.each([
  ['Início', '/userInfo/alerts', 'Sua conta venceu'],
  ['Pagamentos', '/login/paymentInfo', 'Contas em aberto'],
])('whoever comes back after days finds "%s" as it is by then', async (tab, path, text) => {
  const beAway = playAbsences();
  const world = await openApp({ customer: 'maria', switches: alerts });
  await userEvent.press(screen.getByText(tab));
  const expectLoads = (count: number) =>
    waitFor(() =>
      expect(sentTo(world, path).filter(({ status }) => status === 200)).toHaveLength(count),
    );
  await expectLoads(1);
  await beAway(0);
  await expectLoads(1);
  await beAway(3);
  await expectLoads(2);

  // The network may take a moment longer than the customer.
  world.scripted.add([{ method: 'GET', path, status: 500, times: 3 }]);
  await beAway(3);
  await waitFor(() => expect(sentTo(world, path).at(-1)?.status).toBe(500));
  await pause(300);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([null, { blockMessages: null }])('an alert goes with the answer %j', async (body) => {
  const beAway = playAbsences();
  const world = await openApp({ customer: 'maria', switches: alerts });
  await screen.findByText('Sua conta venceu');
  world.scripted.add([{ method: 'GET', path: '/userInfo/alerts', body }]);
  await beAway(3);
  await waitFor(() => expect(screen.queryByText('Sua conta venceu')).toBeNull());
});

test('five products show at first, the others on request, and each opens its own detail', async () => {
  await openApp();
  const press = (text: string) => userEvent.press(screen.getByText(text));
  expect(screen.queryByText('Pelmar')).toBeNull();
  expect(screen.getByText('R$ 59,70/mês')).toBeOnTheScreen(); // three insured lives
  await press('Exibir mais\nprodutos');
  expect(screen.getByText('Pelmar')).toBeOnTheScreen();
  expect(screen.queryByText('Exibir mais\nprodutos')).toBeNull();

  await press('Pelmar'); // inactive
  expect(place()).toContain('HomeScreen');
  await press('SulAmérica Telemedicina');
  expect(place()).toMatch(/SulAmericaDetail.*SulAmérica Telemedicina/);
});

describe('who may buy add-ons', () => {
  const isOffered = () => screen.queryByText(offer) !== null;

  test.each<[string, Partial<Contract>, boolean]>([
    ['a contract without a fault', {}, true],
    ['one that is not active', { status: 'suspended' }, false],
    ['one with overdue bills', { compliantPayment: false }, false],
    ['a blocked one', { blockType: 'PARTIAL_BLOCK' }, false],
    [
      'one paid by card, for which sales are off',
      { paymentMethod: { paymentType: 'creditcard' } },
      false,
    ],
    ['one whose payment method is not known', { paymentMethod: undefined }, false],
  ])('%s', async (_, changes, expected) => {
    await openApp({ customer: 'nina', switches: addons });
    const { contract } = store.getState().contract;
    await act(() => store.dispatch(setContract({ ...contract!, ...changes })));
    expect(isOffered()).toBe(expected);
  });

  test.each([
    ['padaria', { ...addons }, false],
    ['padaria', { ...addons, enable_addon_showcase_pme_F32315: true }, true],
    ['nina', { enable_purchase_addon_billet_dacc: true }, false],
  ] as const)('%s with %j: %s', async (customer, switches, expected) => {
    await openApp({ customer, switches });
    expect(isOffered()).toBe(expected);
  });
});

test.each([
  ['nina', {}, 'AddonsShowcaseScreen'],
  [
    'nina',
    { path: '/getAddons', body: { isOffersEmpty: true } },
    'AddonsFeedbackNoAddonsAvailable',
  ],
  ['nina', { path: '/fiberCancel/status', body: { isCancelling: true } }, 'AddonsFeedbackCanceled'],
  [
    'nina',
    { path: '/incompatibleOrders/validate', body: { blocked: true } },
    'ChangeAddressFeedback',
  ],
] as const)(
  'for %s the way to the add-ons with %j ends at %s',
  async (customer, answer, target) => {
    const scripted = 'path' in answer ? [{ method: 'GET' as const, ...answer }] : [];
    await openApp({ customer, switches: addons, before: (world) => world.scripted.add(scripted) });
    jest.replaceProperty(deviceInfo, 'platform', 'android');
    await userEvent.press(screen.getByText('Eu quero'));
    await waitFor(() => expect(place()).toContain(target));
  },
);

test('on iOS the way to the add-ons is a notice, and no request', async () => {
  const world = await openApp({ customer: 'nina', switches: addons });
  const before = world.received.length;
  await userEvent.press(screen.getByText('Eu quero'));
  expect(screen.getByText('Quer assinar canais ao\nvivo e conteúdos?')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(screen.queryByText('Quer assinar canais ao\nvivo e conteúdos?')).toBeNull();
  expect(world.received).toHaveLength(before);
});
