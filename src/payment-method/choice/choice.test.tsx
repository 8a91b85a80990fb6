import { act, screen, waitFor } from '@testing-library/react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import { playCardPage } from '@/test/cardPage';
import { press } from '@/test/customer';
import { openApp } from '@/test/openApp';

import type { World } from '../../../simulator/world';
import { openChangeOrder } from '../orders/paymentMethodServices';

type Options = Parameters<typeof openApp>[0] & {
  customerPaymentStatus?: { type: 'POS_PAGO_ADIMPLENTE' | 'POS_PAGO_INADIMPLENTE' };
};

/** Opens a change order and begins where the payments lead with it. */
async function chooseMean({ customerPaymentStatus, ...options }: Options = {}) {
  const world = await openApp({ customer: 'maria', ...options });
  const order = await openChangeOrder();
  await act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'ChangePaymentMethodStack',
      params: {
        screen: 'ChangePaymentMethodV2',
        params: {
          paymentMean: store.getState().contract.contract?.paymentMean,
          orderNumber: order?.orderNumber,
          customerPaymentStatus,
        },
      },
    }),
  );
  return world;
}

const sent = (world: World, path: RegExp) =>
  world.received.filter((request) => path.test(request.path)).map(({ body }) => body);
const answers = (path: string, answer: object) => ({
  before: ({ scripted }: World) => scripted.add([{ method: 'POST', path, ...answer }]),
});

const card = 'eyJwYXltZW50VHlwZSI6ImNyZWRpdGNhcmQiLCJjcmVkaXRjYXJkIjoiNDMyMSJ9';

test('a discount is announced before the way into bank debit', async () => {
  const world = await chooseMean();
  await press('Débito automático');
  await press('Débito automático'); // before the dialog is there
  expect(await screen.findByText(/você está prestes a ganhar desconto/i)).toBeOnTheScreen();
  expect(screen.getByText(/de R\$ 119,90 \/mês pra R\$ 99,90 mês/)).toBeOnTheScreen();
  await press('Continuar com a alteração');
  expect(await screen.findByText(/Como funciona o cadastramento/)).toBeOnTheScreen();
  expect(sent(world, /getPaymentMethodPrice/)).toEqual([
    {
      orderNumber: expect.any(String),
      oldMethod: '2',
      oldPrice: 119.9,
      payMethod: { tpMethod: '3' },
    },
  ]);
});

test.each([
  ['"99,90"', '99,90', /ganhar desconto/],
  ['"1.199,90"', '1.199,90', /perder seu desconto/],
  ['the same', 119.9, /perder seu desconto/],
  ['nothing', undefined, /Algo não deu certo/],
])('a new price of %s is understood', async (_, newPrice, title) => {
  const body = { code: '0000', isSamePrice: false, newPrice };
  await chooseMean(answers('/getPaymentMethodPrice', { body }));
  await press('Débito automático');
  expect(await screen.findByText(title)).toBeOnTheScreen();
});

test.each([
  ['the mean is refused', '/paymentMethod/eligibility', { body: { eligible: false } }],
  ['nobody knows whether it is allowed', '/paymentMethod/eligibility', { status: 500 }],
  ['there is no price', '/getPaymentMethodPrice', { body: { code: '9999' } }],
])('when %s the customer stays and may choose again', async (_, path, answer) => {
  await chooseMean(answers(path, answer));
  await press('Cartão de crédito');
  expect(await screen.findByText('Algo não deu certo')).toBeOnTheScreen();
  expect(screen.getByText(/pra cartão de crédito está/)).toBeOnTheScreen();
  await press('Ok, entendi');
  await press('Débito automático');
  expect(await screen.findByText(/ganhar desconto/)).toBeOnTheScreen();
});

test('a card takes over after the unpaid bill of a post-paid customer', async () => {
  await chooseMean({
    customer: 'joao',
    customerPaymentStatus: { type: 'POS_PAGO_ADIMPLENTE' },
    now: '2026-12-26T12:00:00Z',
  });
  await press('Cartão de crédito');
  expect(await screen.findByText(/só poderá pagar a Zelto Fibra com cartão/)).toBeOnTheScreen();
  expect(screen.getByText(/cobrança será feita no dia 26\/01\/2027\./)).toBeOnTheScreen();
});

test('the day of the first charge is told only if the company names it', async () => {
  await chooseMean({
    customer: 'joao',
    customerPaymentStatus: { type: 'POS_PAGO_ADIMPLENTE' },
    ...answers('/paymentMethod/eligibility', { body: { eligible: true } }),
  });
  await press('Cartão de crédito');
  expect(await screen.findByText(/só poderá pagar a Zelto Fibra com cartão/)).toBeOnTheScreen();
  expect(screen.queryByText(/cobrança será feita/)).toBeNull();
});

test('who owes a bill under post-paid rules is led to it before a card', async () => {
  await chooseMean({
    customer: 'paulo',
    customerPaymentStatus: { type: 'POS_PAGO_INADIMPLENTE' },
  });
  expect(screen.getByRole('button', { name: /Cartão de crédito/ })).toBeDisabled();
  expect(screen.getByText('Pagar conta')).toBeOnTheScreen();
});

test.each([true, false])('a company pays by card: %s', async (isAllowed) => {
  await chooseMean({
    customer: 'padaria',
    switches: { enable_company_credit_card: isAllowed },
  });
  await screen.findByText('Como você quer pagar ?');
  expect(screen.queryAllByRole('button', { name: 'Cartão de crédito' })).toHaveLength(
    isAllowed ? 1 : 0,
  );
});

test('who gives up leaves no order behind', async () => {
  const world = await chooseMean();
  await press('Cancelar');
  await waitFor(() =>
    expect(sent(world, /cancelChangeOrder/)).toEqual([{ orderNumber: expect.any(String) }]),
  );
  expect(container.getCurrentRoute()?.name).toMatch(/^Payment(Stack|Screen)$/);
});

test.each([
  ['0000', /próximas contas/],
  ['0007', /próximas contas/],
  ['9999', /Não foi possível cadastrar/],
])('a card confirmed with the code %s', async (code, result) => {
  const page = playCardPage();
  const world = await chooseMean(answers('/changePaymentMean', { merge: { code } }));
  await press('Cartão de crédito');
  await press('Continuar com a alteração');
  await waitFor(() => expect(page.pages).toHaveLength(1));
  await page.send(`creditcard/success/${card}`);
  await page.send(`creditcard/success/${card}`);
  expect(await screen.findByText(result)).toBeOnTheScreen();
  expect(sent(world, /changePaymentMean/)).toEqual([
    { orderNumber: expect.any(String), payMethod: { tpMethod: '1', cardInfo: card } },
  ]);
  expect(sent(world, /\/track$/)).toHaveLength(1);
});

test.each([
  ['has made the change all the same', [], 'Você já pediu alteração de meio de pagamento'],
  [
    'says nothing either',
    [{ method: 'POST', path: '/openChangeOrder', drop: true }],
    'Não foi possível\nresolver por aqui :(',
  ],
] as const)(
  'a change whose answer is lost is not called refused: the company %s',
  async (_, more, title) => {
    const lost = { method: 'POST', path: '/changePaymentMean', drop: 'answer' } as const;
    const world = await chooseMean({ customer: 'lucas' });
    world.scripted.add([lost, ...more]);
    await press('Boleto');
    await press('Confirmar alteração');
    expect(await screen.findByText(title)).toBeOnTheScreen();
  },
);
