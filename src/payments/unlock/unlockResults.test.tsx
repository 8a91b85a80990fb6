import { act, screen } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import { pause, press } from '@/test/customer';
import { openApp } from '@/test/openApp';
import { findFaultyResults, type Visit } from '@/test/resultVisits';

import {
  EnumUnblockServicesFeedbackOption,
  EnumUnblockServicesTypes,
  feedbackMapping,
  getKeyValuesProtocol,
} from './unlockCodes';
import { unlockResults } from './unlockResults';

test.each([
  ['padaria', { number: '20261226000123', date: '26/12/2026' }],
  ['maria', undefined],
] as const)(
  '%s can read and leave every answer, whose protocol is %j',
  async (customer, protocol) => {
    await openApp({ customer });
    const keyValues = getKeyValuesProtocol(protocol);
    const unpaidInvoices = protocol && store.getState().contract.contract?.paymentInfo;
    const inPayments = (screen: string) => ['TabNavigationStack', 'PaymentStack', screen];
    const visits: Visit[] = [
      ...Object.keys(unlockResults).map((name) => ({ path: [name], params: { keyValues } })),
      ...Object.keys(feedbackMapping).map((type) => ({
        path: ['FeedbackUnlockInTrust'],
        params: { type, keyValues },
      })),
      ...Object.values(EnumUnblockServicesFeedbackOption).map((option) => ({
        path: inPayments('UnblockServicesFeedback'),
        params: { option, keyValues },
      })),
      ...Object.values(EnumUnblockServicesTypes).map((type) => ({
        path: inPayments('UnblockServicesScreen'),
        params: { type, keyValues, unpaidInvoices },
      })),
    ];
    expect(await findFaultyResults(visits)).toEqual({});
  },
);

test('a request that has arrived although its answers were lost is under way', async () => {
  const world = await openApp({ customer: 'lucas' });
  const lost = { method: 'POST', path: '/invoice/unlockInTrust', drop: 'answer' } as const;
  world.scripted.add([lost, lost]);
  const params = { type: 'ORDER_PENDENT' as const, keyValues: [] };
  await act(async () => container.navigate('PaymentStack', { screen: 'PaymentScreen' }));
  await act(async () =>
    container.navigate('PaymentStack', { screen: 'UnblockServicesScreen', params }),
  );
  await press('Confirmar Pagamento(s)');
  await press('Tentar novamente');
  await pause(1000); // until the sheet has gone and come again
  await press('Tentar novamente');
  expect(await screen.findByText('Seu pedido de desbloqueio está em andamento')).toBeOnTheScreen();
  await press('Ok, entendi');
  expect(container.getCurrentRoute()?.name).toBe('PaymentScreen');
});
