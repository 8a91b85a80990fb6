import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { exitToTab } from '@/core/navigation/exits';
import { container, navigateAndClearStack, type Routes } from '@/core/navigation/navigation';
import { keyValueStore } from '@/core/platform/keyValueStore';
import { switchContract } from '@/core/store/contractActions';
import type { ContractProduct, Invoice } from '@/core/store/records';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

const contracts = () => store.getState().contract.contracts;
const selected = () => store.getState().contract.contract?.title;
const place = () => container.getCurrentRoute()?.name;
const showTab = (name: string) => userEvent.press(screen.getByLabelText(new RegExp(`^${name}`)));

/** The newest bill of a contract, as a place in Payments. */
const billOf = (index: number) => {
  const invoiceDetail = contracts()[index]?.paymentInfo?.[0] as Invoice;
  return { screen: 'InvoiceDetailV2', params: { invoiceDetail, payedBill: false } } as const;
};
const open = (target: Routes['PaymentStack']) =>
  act(async () => container.navigate('PaymentStack', target));

test('what was left open for one contract is gone once another is selected', async () => {
  await openApp({ customer: 'ana' });
  const productDetail = contracts()[0]?.products?.[0] as ContractProduct;
  const detail = { screen: 'ProductDetail', params: { productDetail } } as const;
  // One below the tabs, to which back would lead, and one in each of two tabs.
  await act(async () => navigateAndClearStack(container as never, 'AppStack', detail));
  await act(async () =>
    container.navigate('TabNavigationStack', { screen: 'ProductsStack', params: detail }),
  );
  await open(billOf(0));
  await showTab('Início');
  await showTab('Produtos');
  expect(place()).toBe('ProductDetail');

  await showTab('Início');
  expect(container.canGoBack()).toBe(true);
  await userEvent.press(screen.getByTestId('Praia'));
  expect(container.canGoBack()).toBe(false);
  for (const [tab, first] of [
    ['Produtos', 'ProductsScreen'],
    ['Pagamentos', 'PaymentScreen'],
  ] as const) {
    await showTab(tab);
    expect([place(), selected()]).toEqual([first, 'Praia']);
  }
});

test('a choice that is written down late closes what was opened meanwhile', async () => {
  await openApp({ customer: 'ana' });
  const productDetail = contracts()[0]?.products?.[0] as ContractProduct;
  const detail = { screen: 'ProductDetail', params: { productDetail } } as const;
  await act(async () =>
    container.navigate('TabNavigationStack', { screen: 'ProductsStack', params: detail }),
  );
  await showTab('Início');
  const written = Promise.withResolvers<void>();
  jest.spyOn(keyValueStore, 'set').mockReturnValueOnce(written.promise);
  await userEvent.press(screen.getByTestId('Praia'));
  await showTab('Produtos');
  expect(place()).toBe('ProductDetail');
  await act(async () => written.resolve());
  expect([place(), selected()]).toEqual(['ProductsScreen', 'Praia']);
});

test.each([
  ['by itself', () => {}],
  ['once it is selected, as by an alert', () => store.dispatch(switchContract('GP0000000002'))],
])('a bill of another contract opens %s, and nothing of the last one stays', async (_, select) => {
  await openApp({ customer: 'ana' });
  await showTab('Pagamentos');
  await open({ screen: 'UnblockServicesScreen', params: { type: 'ORDER_PENDENT', keyValues: [] } });
  await act(async () => {
    select();
    container.navigate('PaymentStack', billOf(1));
  });
  expect([place(), selected()]).toEqual(['InvoiceDetailV2', 'Praia']);
  await act(async () => container.goBack());
  expect(place()).toBe('PaymentScreen');
});

test('a link to a bill of another contract opens it alone', async () => {
  await openApp({ customer: 'ana' });
  await act(async () => exitToTab(container as never, 'PaymentStack', billOf(1)));
  expect([place(), selected()]).toEqual(['InvoiceDetailV2', 'Praia']);
});

test('a link to an overdue bill of another contract opens the list that holds it', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('portavo://fatura/GP0000000007/202612');
  await openApp({ customer: 'carla' });
  await waitFor(() => expect([place(), selected()]).toEqual(['PaymentScreen', 'Loja']));
});
