import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { container } from './core/navigation/navigation';
import { openApp } from './test/openApp';

afterEach(() => jest.restoreAllMocks());

/** Opens the app at a company that sends these fields as null wherever they stand. */
const openWithNull = (fields: string[]) =>
  openApp({
    customer: 'ana',
    before(world) {
      const { handle } = world;
      world.handle = async (request) => {
        const answer = await handle(request);
        if (!/login\/(initialInfo|paymentInfo)/.test(request.url)) return answer;
        const { productInventory, ...body } = await answer.json();
        const text = JSON.stringify(body, (key, value) => (fields.includes(key) ? null : value));
        return Response.json({ ...JSON.parse(text), productInventory });
      };
    },
  });

const garbage = /null|undefined|NaN|Algo não deu certo/;

test.each([[['products']], [['paymentInfo']], [['firstName']], [['type']], [['month', 'price']]])(
  'home and payments do without %s',
  async (fields) => {
    await openWithNull(fields);
    expect(screen.queryAllByText(garbage)).toEqual([]);
    await userEvent.press(screen.getByText('Pagamentos'));
    await screen.findByText('Dados de pagamento');
    expect(screen.queryAllByText(garbage)).toEqual([]);
  },
);

test('a bill without month and price opens, and spoils no success', async () => {
  await openWithNull(['month', 'price']);
  await userEvent.press(screen.getByText('Pagamentos'));
  await userEvent.press((await screen.findAllByText('Detalhes'))[0]!);
  await screen.findByText('Conta paga!');
  expect(screen.queryAllByText(garbage)).toEqual([]);

  const success = { screen: 'CCSuccessWValidDacc' };
  await act(async () => container.navigate('ChangePaymentMethodStack', success as never));
  await screen.findByText('Ok, entendi');
  expect(screen.queryAllByText(garbage)).toEqual([]);
});

test('a new billet without a PIX code of its own keeps that of its bill', async () => {
  const world = await openApp({ customer: 'maria' });
  world.scripted.add([{ method: 'POST', path: '/invoice/generate', merge: { pixCode: null } }]);
  const block = { screen: 'FixoraHomeSub', params: { screen: 'FinancialBlockSlipFbScreen' } };
  await act(async () => container.navigate('FixoraOptions', block as never));
  await userEvent.press(await screen.findByText('Gerar boleto'));
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('InvoiceDetailFeedback'));
  expect(container.getCurrentRoute()!.params).toMatchObject({
    extraObject: { invoiceDetail: { pix: expect.any(String) } },
  });
});
