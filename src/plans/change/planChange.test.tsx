/*
 * Runs the whole app against a simulated company and checks plan changes and cancellations from
 * the outside: by the texts on screen, the current route, the requests received and the events
 * logged. Most tests open the app, jump straight to a screen with prepared params, press buttons
 * by their text and then wait for the result. Scripted answers stand in where a service has to
 * fail or return something unusual. The helpers at the top share the global navigation container
 * and the world that openApp returns.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container, type Inside, navigateAndClearStack } from '@/core/navigation/navigation';
import * as network from '@/core/platform/network';
import { analytics } from '@/core/platform/telemetry';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

import { offerResourceOf } from '../../../simulator/company/plans.ts';
import { everythingOpen } from '../../../simulator/switches.ts';
import type { World } from '../../../simulator/world.ts';

// The spies sit on shared objects, so they must be undone, or calls from one test would show up in
// the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Clearing the stack makes the given screen the start of its stack, and act lets the effects of
 * the navigation run before the test goes on.
 */
const open = (inside: Inside) =>
  act(async () =>
    navigateAndClearStack(container, 'AppStack', { screen: 'UpDownSellingStack', params: inside }),
  );
/**
 * This waits until the text appears and fails if it never does. The same text may stand in several
 * places, and the first one is pressed.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]!);
const offersIn = (world: World) => offerResourceOf(world.accounts()[0]!);
/**
 * All matching requests are kept, so a test can also prove that an order was not sent twice.
 */
const orders = (world: World) =>
  world.received.filter(({ path }) => path.endsWith('/upDownSellingConfirmation'));

/** The events of the analytics state from now on, as "screen, flow, value, payment". */
function watchEvents() {
  // The spy starts now and the returned function reads it later, so each call gives the events up
  // to that moment. Values must begin with clicou_, visualizou_ or screen_, and empty fields are
  // dropped: an event without a payment becomes name, flow and value.
  const log = jest.spyOn(analytics, 'logEvent');
  return () =>
    log.mock.calls
      .filter(([, fields]) => /^(clicou|visualizou|screen)_/.test(String(fields?.value)))
      .map(([name, { flow, value, payment } = {}]) =>
        [name, flow, value, payment].filter(Boolean).join(' '),
      );
}

test('each step is reported under its own screen, with the kind of payment', async () => {
  const world = await openApp();
  const events = watchEvents();
  const params = { infoData: offersIn(world), tagFlow: 'alterar_plano_upgrade' };
  await open({ screen: 'UpDownSelling', params });
  // The log is read anew at each attempt, so an event that arrives late is still found.
  const seen = (event: string) => waitFor(() => expect(events()).toContain(event));
  await seen(
    'seu_plano_atual alterar_plano_upgrade visualizou_produto_zelto_fibra_500_mega_valor_99 cartao_de_credito',
  );
  await press('Aumentar velocidade');
  await seen(
    'seu_plano_atual alterar_plano_upgrade clicou_btn_aumentar_velocidade cartao_de_credito',
  );
  await seen(
    'seu_novo_plano alterar_plano_upgrade visualizou_alerta_valor_alterado_proxima_fatura cartao_de_credito',
  );
  await press('Confirmar');
  await seen('seu_novo_plano alterar_plano_upgrade visualizou_velocidade_700_mega');
  await seen(
    'pedido_feito_upgrade_sucesso alterar_plano_upgrade screen_view_pedido_feito_upgrade_sucesso creditcard',
  );
});

test('the account of a customer who must pay first is not reported', async () => {
  const world = await openApp({ customer: 'joao' });
  const { paymentInfo } = offersIn(world);
  const type = 'REQUEST_UPGRADE_POSTPAID_NO_COMPLIANCE';
  await open({ screen: 'UpDownSellingFeedback', params: { type, paymentInfo } });
  // The spy is set after the screen has opened, so only what the press causes is searched.
  const log = jest.spyOn(analytics, 'logEvent');
  await press('Ir pra área de pagamentos');
  // If the event is missing, the fields become an empty object and the payment check below fails,
  // instead of the destructuring.
  const [, fields = {}] = log.mock.calls.find(([, sent]) => sent?.value === 'clicou_sair') ?? [];
  expect(fields.payment).toBe('dacc');
  // Searching the serialised fields also finds account data that is nested inside another value.
  expect(JSON.stringify(fields)).not.toMatch(/56789|daccDetails/);
});

test('the plan for a new address is ordered once, with the address, also after second thoughts', async () => {
  const world = await openApp();
  const move = { fromChangeAddress: true, addressId: 'ADDR-NEW', complements: [] };
  const params = { infoData: offersIn(world), ...move };
  await act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'ChangeAddressStack',
      params: { screen: 'UpDownSelling', params },
    }),
  );
  // The first choice is withdrawn and a slower plan taken, so the address has to survive the way
  // back to the offers and a second request.
  await press('Manter velocidade');
  await press('Alterar pedido');
  await press('Diminuir velocidade');

  // The second round goes back from the result and confirms again. It must reach the same page,
  // though only one order may arrive.
  for (let time = 0; time < 2; time++) {
    await press('Confirmar');
    await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('ChangeAddressAvailable'));
    expect(container.getCurrentRoute()?.params).toMatchObject({
      ...move,
      protocolNumber: { number: expect.stringMatching(/^\d{14}$/) },
      selectedOffer: { code: 'FIBRA_200', type: 'downSelling' },
    });
    await act(async () => container.goBack());
  }
  // Comparing the whole list makes a second order fail the test, not just a wrong first one.
  expect(orders(world).map(({ body }) => body)).toEqual([
    {
      addressId: 'ADDR-NEW',
      offerCode: 'FIBRA_200',
      offerFilter: 'downSelling',
      blockType: '',
      isMudend: true,
    },
  ]);
});

test('an offer of which little is known is shown and ordered without gaps', async () => {
  const world = await openApp();
  // The offer has no price and no speed, and there is no current plan to compare with, so the
  // group of the page has to decide the direction.
  const offers = [{ type: 'upSelling', offers: [{ code: 'FIBRA_700', name: 'Zelto Fibra' }] }];
  const infoData = { offers, paymentInfo: { paymentMean: 'dacc' } } as never;
  await open({ screen: 'UpDownSelling', params: { infoData } });
  for (const button of ['Aumentar velocidade', 'Confirmar', 'Ir pra tela inicial']) {
    await screen.findAllByText(button);
    // The pattern catches missing values, an opening brace left from an unfilled placeholder, and
    // a label that ends after its colon with nothing behind it.
    expect(screen.queryAllByText(/undefined|NaN|\{|: $/)).toEqual([]);
    await press(button);
  }
  expect(orders(world)).toMatchObject([{ status: 200 }]);
});

test('the success stands for the same contract, whatever the contracts read afterwards say', async () => {
  const world = await openApp();
  const selected = store.getState().contract.contract;
  await open({ screen: 'UpDownSelling', params: { infoData: offersIn(world) } });
  await press('Aumentar velocidade');
  // The different contract is scripted after the offers are open, so it is met only by a read that
  // follows the confirmation.
  const contracts = [{ gpon: 'ANOTHER' }];
  world.scripted.add([{ method: 'GET', path: '/initialInfo', body: { contracts } }]);
  await press('Confirmar');
  await screen.findByText('Pedido feito com sucesso');
  // The list must hold the new contract while the selected one stays as it was, which shows that
  // the read took place without changing the selection.
  expect(store.getState().contract).toMatchObject({ contract: selected, contracts });
});

test('whoever swipes back to the waiting page is led on to the tab', async () => {
  await openApp();
  await open({
    screen: 'UpDownSellingLoading',
    params: { isUpgrade: true, prevScreen: 'HomeStack' },
  });
  // The waiting page must have lost focus before the test goes back, otherwise the return would
  // not count as one.
  await screen.findByText('SEU PLANO ATUAL');
  await act(async () => container.goBack());
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('HomeScreen'));
});

// Each row gives a customer, the place of the product in the first account and the params the
// confirmation must receive. One customer comes twice, because the expected type changes with the
// product.
test.each([
  ['ana', 0, { type: 'COMPLIANT_GRACE_CUSTOMER', penaltyValue: 'R$ 120,00' }],
  ['maria', 0, { type: 'NO_COMPLIANT_GRACE_CUSTOMER', isListReasons: undefined }],
  ['paulo', 0, { type: 'POST_PAID_NO_COMPLIANT_GRACE_CUSTOMER' }],
  ['joao', 0, { type: 'POST_PAID_COMPLIANT_UNGRACE_CUSTOMER' }],
  ['nina', 0, { type: 'CANCEL_IN_SEVEN_DAYS' }],
  ['maria', 1, { type: 'svod', penaltyValue: '0', isListReasons: expect.any(Array) }],
] as const)(
  '%s can ask to cancel product %i although the offers have failed',
  async (customer, place, expected) => {
    // With this switch on, post-paid customers reach the cancellation too, instead of the feedback
    // screen.
    const switches = { enable_new_cancellation_flow_for_new_prepaid_customers_F36058: true };
    const world = await openApp({ customer, switches });
    jest.spyOn(network, 'ipAddress').mockResolvedValue('10.0.0.2');
    // The failing offers leave the menu without speed options, so the cancellation must work from
    // the product alone.
    world.scripted.add([{ method: 'GET', path: '/getAllOffers', status: 500 }]);
    const productDetail = world.accounts()[0]!.products[place];
    const params = { isUpgrade: false, isCancelationEnabled: true, productDetail };
    await open({ screen: 'UpDownSellingLoading', params });
    await press('Solicitar cancelamento');

    // The state is read from the root because the expected params are those of the CancelProduct
    // route, which names the inner screen, and not those of the innermost route.
    const opened = () => container.getRootState()?.routes[0]?.state?.routes.at(-1);
    await waitFor(() => expect(opened()?.name).toBe('CancelProduct'));
    expect(opened()?.params).toMatchObject({
      screen: 'CancelProductConfirmation',
      params: { ...expected, productDetail, dueDateInfo: { dueDate: expect.any(String) } },
    });
  },
);

// Declining the feedback's way home first brings up the add-ons; only the second press reaches the
// home screen.
test('add-ons are offered after a success, and whoever declines comes home', async () => {
  await openApp({ switches: everythingOpen });
  await open({ screen: 'UpDownSellingFeedback', params: { type: 'RETENTION_SUCCESS' } });
  await screen.findByText(/começa a valer em breve e/);
  await press('Ir pra tela inicial');
  await press('Não dessa vez');
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('HomeScreen'));
});
