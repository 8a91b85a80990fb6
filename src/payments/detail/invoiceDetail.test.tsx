import { act, screen } from '@testing-library/react-native';

import * as events from '@/core/analytics/events';
import { container } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';
import { store } from '@/core/store/store';
import { press } from '@/test/customer';
import { openApp } from '@/test/openApp';

import { addDays, fullDate } from '../../../simulator/company/dates';

/** Opens the newest bill of a contract, changed by the facts, as a list or an alert does. */
async function openBill(
  name: 'InvoiceDetail' | 'InvoiceDetailV2',
  facts: Partial<Invoice> = {},
  place = 0,
) {
  const [newest] = store.getState().contract.contracts[place]?.paymentInfo ?? [];
  const invoiceDetail = { ...newest, ...facts } as Invoice;
  const params = { invoiceDetail, payedBill: invoiceDetail.paymentStatus === 'paid' };
  await act(async () =>
    container.navigate('AppStack', {
      screen: 'TabNavigationStack',
      params: { screen: 'PaymentStack', params: { screen: name, params } },
    }),
  );
}
const yesterday = fullDate(addDays(new Date(), -1));

test.each<
  [
    detail: 'InvoiceDetail' | 'InvoiceDetailV2',
    bill: string,
    facts: Partial<Invoice>,
    shown: string[],
    hidden: string[],
  ]
>([
  [
    'InvoiceDetail',
    'a billet',
    {},
    ['Como deseja pagar?', 'Pagar com código de barras', 'Baixar boleto'],
    ['Solicitar boleto'],
  ],
  [
    'InvoiceDetail',
    'a billet of which nobody says that it is valid',
    { isBilletValid: undefined },
    ['Pagar com código de barras', 'Baixar boleto'],
    ['Solicitar boleto'],
  ],
  [
    'InvoiceDetail',
    'a charge that failed for good',
    { paymentMethod: 'creditcard', isDaccOrCreditCardAndNonRecoverableError: true },
    ['Como deseja pagar?', 'Enviar boleto por e-mail', 'Baixar boleto'],
    ['Solicitar boleto', 'Cartão de crédito'],
  ],
  [
    'InvoiceDetailV2',
    'a billet',
    { bankSlipDue: fullDate(new Date()) },
    ['Aguardando pagamento', 'Copiar código Pix', 'Sua fatura', 'Alterar meio de pagamento'],
    ['Solicitar boleto'],
  ],
  [
    'InvoiceDetailV2',
    'a billet that banks no longer take',
    { bankSlipDue: yesterday, delayedDays: 1 },
    ['Vencido há 01 dia', 'Solicitar boleto'],
    ['Copiar código Pix', 'Mais opções'],
  ],
  [
    'InvoiceDetailV2',
    'a paid bill',
    { paymentStatus: 'paid', formatedPaymentDate: '08/12/2026', bankSlipDue: yesterday },
    ['Esta fatura foi paga com:', 'Pago em 08/12/2026', 'Sua fatura'],
    ['Copiar código Pix', 'Alterar meio de pagamento', 'Solicitar boleto'],
  ],
  [
    'InvoiceDetailV2',
    'a charge that failed for good',
    { paymentMethod: 'dacc', isDaccOrCreditCardAndNonRecoverableError: true, delayedDays: 12.5 },
    ['Seu banco não autorizou o débito automático!', 'Vencido há 12 dias', 'Solicitar boleto'],
    ['Mais opções'],
  ],
  [
    'InvoiceDetailV2',
    'a charge to come',
    { paymentMethod: 'creditcard' },
    ['Aguardando pagamento', 'Alterar cartão de crédito', 'Alterar meio de pagamento'],
    ['Sua fatura', 'Copiar código Pix', 'Solicitar boleto'],
  ],
])('%s offers what helps with %s', async (name, _, facts, shown, hidden) => {
  await openApp({ customer: 'padaria' });
  await openBill(name, facts);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  ['08/12/2026', '08/12/2026'],
  [undefined, '10/12/2026'],
])('the first detail of a bill paid on %s shows %s', async (formatedPaymentDate, date) => {
  await openApp({ customer: 'maria' });
  await openBill('InvoiceDetail', {
    paymentStatus: 'paid',
    formatedDate: '10/12/2026',
    formatedPaymentDate,
  });
  expect(screen.getByText(date)).toBeOnTheScreen();
  expect(screen.queryByText('Como deseja pagar?')).toBeNull();
});

test('the contract of a bill becomes the selected one, and requests are for it', async () => {
  const world = await openApp({ customer: 'ana' });
  await openBill('InvoiceDetailV2', {}, 1);
  expect(screen.getByText('Praia')).toBeOnTheScreen();
  await press(/Sua fatura/);
  await press(/Enviar fatura por email/);
  expect(await screen.findByText(/Enviar boleto/)).toBeOnTheScreen();
  const sent = world.received.find(({ path }) => path.includes('/invoice/validate/'));
  expect(sent?.headers.contract).toBe('GP0000000002');
});

test('a change of payment mean begins with that of the contract, whatever the bill is paid with', async () => {
  await openApp({ customer: 'joao' });
  await openBill('InvoiceDetailV2', { paymentMethod: 'billet', isBilletValid: true });
  await press(/Alterar meio de pagamento/);
  await screen.findByText(/quer pagar/);
  expect(container.getCurrentRoute()?.params).toMatchObject({ paymentMean: 'dacc' });
});

test('the first detail reports what a company pays with', async () => {
  await openApp({ customer: 'padaria' });
  const report = jest.spyOn(events, 'genericClick').mockImplementation();
  await openBill('InvoiceDetail', { month: 'Maio' });
  await press(/Pagar com código de barras/);
  await press('Copiar código de barras');
  expect(await screen.findByText('Código de barras copiado!')).toBeOnTheScreen();
  const place = 'app_ptv_pme_informacoes_de_pagamento';
  expect(report.mock.calls.map(([, ...call]) => call)).toEqual([
    ['modal_pagar_com_codigo_de_barras', `${place}_a_pagar_Maio`, 'visualizou'],
    ['btn_fechar', `${place}_Maio`, 'clicou'],
    ['btn_copiar_com_codigo_de_barras', `${place}_a_pagar_Maio`, 'clicou'],
    ['alerta_codigo_de_barras_copiado', `${place}_a_pagar_Maio`, 'visualizou'],
  ]);
});

test('a billet that is still being made is not sent, and the customer learns why', async () => {
  const world = await openApp({ customer: 'padaria' });
  await openBill('InvoiceDetail');
  await press(/Baixar boleto/);
  expect(await screen.findByText('Tudo certo!')).toBeOnTheScreen();
  expect(screen.getByText(/em até 4h em seu e-mail/)).toBeOnTheScreen();
  expect(world.received.filter(({ path }) => path.endsWith('/invoice/file'))).toEqual([]);
});
