/*
 * Checks the bill list through what the customer sees: the line and the button of a single bill,
 * then which of many bills are in sight. `bill` makes the records and `renderList` draws them
 * under a contract titled "Casa".
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import type { Invoice } from '@/core/store/records';
import { renderScreen } from '@/test/renderScreen';

import { BillingListOrganism } from './BillingListOrganism';

/**
 * A paid billet unless `facts` say otherwise; they are spread last and so win. `period` repeats
 * the month and serves as the row's key, so bills in one list need different months.
 */
const bill = (month: string, facts: Partial<Invoice> = {}): Invoice => ({
  gpon: 'GP1',
  period: month,
  month,
  price: '99,90',
  paymentStatus: 'paid',
  paymentMethod: 'billet',
  formatedDate: '10/12/2026',
  ...facts,
});

const renderList = (...invoicesInfo: Invoice[]) =>
  renderScreen(
    <BillingListOrganism
      contract={{ title: 'Casa' }}
      invoicesInfo={invoicesInfo}
      onPress={() => {}}
      loadingElegibility={false}
      onChangePaymentData={() => {}}
    />,
  );

// The paid case carries late days to show that being paid counts first. Both debits cannot be
// opened, whether still to come or overdue.
test.each<[string, Partial<Invoice>, line: string, canOpen: boolean]>([
  ['paid', { delayedDays: 3 }, 'Pago', true],
  ['a billet to come', { paymentStatus: 'open' }, 'Vence em 10/12/2026', true],
  [
    'a debit to come',
    { paymentStatus: 'open', paymentMethod: 'dacc' },
    'Será debitado em 10/12/2026',
    false,
  ],
  [
    'an overdue debit',
    { paymentStatus: 'delayed', paymentMethod: 'dacc', delayedDays: 1 },
    'Venceu em 10/12/2026',
    false,
  ],
  [
    'a refused charge',
    { paymentStatus: 'payment_error', paymentMethod: 'creditcard' },
    'Vence em 10/12/2026',
    true,
  ],
  ['of no known state', { paymentStatus: undefined }, 'Vence em 10/12/2026', true],
])('a bill says how its payment stands: %s', async (_, facts, line, canOpen) => {
  await renderList(bill('Dezembro', facts));
  expect(screen.getByText(line)).toBeOnTheScreen();
  // The row's name begins with the contract title, which keeps other buttons on the page out of
  // the count.
  expect(screen.queryAllByRole('button', { name: /^Casa/ })).toHaveLength(canOpen ? 1 : 0);
});

test('a bill to pay is in sight however old it is; older paid ones come when asked for', async () => {
  const unpaid = { paymentStatus: 'delayed', delayedDays: 40 } as const;
  // The unpaid bill at index 5 stretches the first view to six bills: five paid and this one.
  const bills = Array.from({ length: 20 }, (_, age) => bill(`Mês ${age}`, age === 5 ? unpaid : {}));
  await renderList(...bills);
  await waitFor(() => expect(screen.getAllByText('Pago')).toHaveLength(5));
  expect(screen.queryByText('Seus pagamentos estão em dia!')).toBeNull();
  expect(screen.getByText('Mês 5 | R$ 99,90')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'Consultar meses anteriores' }));
  // All 20 bills are now in view, 19 of them paid, so nothing is left for the link to bring.
  await waitFor(() => expect(screen.getAllByText('Pago')).toHaveLength(19));
  expect(screen.queryByText('Consultar meses anteriores')).toBeNull();
});
