import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import type { AlertBlockMessage, Invoice } from '@/core/store/records';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const place = () => JSON.stringify(container.getCurrentRoute());

/** Opens the home of a customer with this one alert. */
function openWith(alert: object, switches = {}) {
  const blockMessages = [{ shouldDisplay: true, alertTitle: 'Aviso', button: 'Abrir', ...alert }];
  const answer = {
    method: 'GET',
    path: '/userInfo/alerts',
    times: 0,
    body: { blockMessages },
  } as const;
  return openApp({
    switches: { enable_alert_v2: true, ...switches },
    before: ({ scripted }) => scripted.add([answer]),
  });
}
const bill = (changes: Partial<Invoice>) => ({
  primaryAction: 'NAVIGATE_TO_INVOICE_DETAILS',
  invoiceDetail: { period: '202612', price: '99,90', formatedDate: '10/12/2026', ...changes },
});

test.each([
  [{ primaryAction: 'NAVIGATE_TO_PRODUCTS' }, 'ProductsScreen'],
  [{ primaryAction: 'NAVIGATE_TO_BILLING_LIST' }, 'PaymentScreen'],
  [{ primaryAction: 'NAVIGATE_TO_USER_PROFILE' }, 'UserProfile'],
  [{ primaryAction: 'NAVIGATE_TO_CHANGE_WHATSAPP' }, 'UserProfile'],
  [
    { button: '', buttonSecond: 'Abrir', secondaryAction: 'NAVIGATE_TO_CHANGE_WHATSAPP' },
    '"ChangePhone"',
  ],
  [{ primaryAction: 'NO_OP' }, 'HomeScreen'],
  [{ primaryAction: 'CODE_OF_A_LATER_VERSION' }, 'HomeScreen'],
  [bill({ paymentMethod: 'billet', paymentStatus: 'paid' }), '"payedBill":true'],
  // Only the list has a way to the new billet that this one needs.
  [
    bill({ paymentMethod: 'billet', paymentStatus: 'delayed', isBilletValid: false }),
    'BillingList',
  ],
])('an alert with %j opens %s', async (alert, target) => {
  await openWith(alert);
  await userEvent.press(await screen.findByText('Abrir'));
  await waitFor(() => expect(place()).toContain(target));
});

test('the tab in which an alert has opened a bill leads to the list', async () => {
  await openWith(bill({ paymentMethod: 'billet', paymentStatus: 'paid' }));
  await userEvent.press(await screen.findByText('Abrir'));
  await waitFor(() => expect(place()).toContain('"payedBill":true'));
  await userEvent.press(screen.getByText('Pagamentos'));
  await waitFor(() => expect(place()).toContain('PaymentScreen'));
});

test.each([
  [bill({ paymentMethod: 'dacc', paymentStatus: 'delayed' }), {}, false],
  [
    bill({ paymentMethod: 'dacc', paymentStatus: 'delayed' }),
    { enable_invoice_detail_v2: true },
    true,
  ],
  [bill({ paymentMethod: 'dacc', paymentStatus: 'payment_error' }), {}, true],
  [{ primaryAction: 'NAVIGATE_TO_INVOICE_DETAILS' }, {}, false],
  // A backend may send a field without a value.
  [{ alertMessage: null, message: null, buttonSecond: null }, {}, true],
  [{ alertMessage: 'R$ {price}', price: 99.9 }, {}, true],
  [{ message: 'Sua conta', price: 99.9 }, {}, true],
])('an alert about %j, with %j, has a button: %s', async (alert, switches, expected) => {
  await openWith(alert, switches);
  await screen.findByText('Aviso');
  expect(screen.queryByText('Abrir') !== null).toBe(expected);
});

test('the second link of an alert acts without changing the contract', async () => {
  const alert: AlertBlockMessage = {
    gpon: 'GP0000000002',
    buttonSecond: 'Ver dados de pagamento',
    secondaryAction: 'NAVIGATE_TO_PAYMENT_INFO',
  };
  await openWith(alert);
  await userEvent.press(await screen.findByText('Ver dados de pagamento'));
  await waitFor(() => expect(place()).toContain('PaymentScreen'));
  expect(store.getState().contract.contract?.gpon).toBe('GP0000000001');
});

test('an amount and a date stand in the text of the alert', async () => {
  await openWith({ alertMessage: 'R$ {price} até {date}.', price: '99,90', date: '10/12' });
  expect(await screen.findByText('R$ 99,90 até 10/12.')).toBeOnTheScreen();
});

test('texts that this version does not know leave the sheet of an alert with its title and its ways on', async () => {
  await openWith({
    ...bill({ paymentMethod: 'billet', paymentStatus: 'open', isBilletValid: true }),
    primaryAction: 'OPEN_BOTTOM_SHEET',
    cardTitle: 'OfALaterVersion',
    bottomSheetFirstButton: 'Ver conta',
    bsPrimaryAction: 'NAVIGATE_TO_INVOICE_DETAILS',
  });
  await userEvent.press(await screen.findByText('Abrir'));
  expect(screen.getByText('Aviso')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Ver conta'));
  await waitFor(() => expect(place()).toContain('"payedBill":false'));
});

test('an alert may show texts before its buttons act', async () => {
  await openWith({
    primaryAction: 'OPEN_BOTTOM_SHEET',
    cardTitle: 'Important',
    cardMessage: 'CcChangeDetails',
    bottomSheetFirstButton: 'Mudar e-mail',
    bsPrimaryAction: 'NAVIGATE_TO_CHANGE_EMAIL',
  });
  await userEvent.press(await screen.findByText('Abrir'));
  expect(screen.getByText('Importante')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Mudar e-mail'));
  await waitFor(() => expect(place()).toContain('UpdateUserEmail'));
});
