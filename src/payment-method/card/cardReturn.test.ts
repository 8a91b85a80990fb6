import { act } from '@testing-library/react-native';

import { toBase64Url } from '@/core/format/base64';
import { parseLink } from '@/core/navigation/parseLink';
import { setAddonInfoPurchase, setFTTRFeedback } from '@/core/store/purchaseAddonSlice';
import type { CardScope } from '@/core/store/records';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

import type { World } from '../../../simulator/world';
import { processCardReturn, type WaitingOpener } from './cardReturn';

const card = toBase64Url(JSON.stringify({ paymentType: 'creditcard', creditcard: '9999' }));
const protocol = { number: '20261226000123', date: '26/12/2026', time: '10:42' };

type Options = Parameters<typeof openApp>[0];

/** A card page has ended with this link; tells what the app did, in its order. */
async function endCardPage(scope: CardScope, link: string, options: Options = {}) {
  const world = await openApp(options);
  const before = world.received.length;
  const steps: unknown[] = [];
  const step =
    (name: string) =>
    (...args: unknown[]) =>
      void steps.push(JSON.parse(JSON.stringify([name, ...args])));
  const opener = {
    navigation: { reset: step('reset'), push: step('push'), navigate: step('navigate') },
    orderNumber: 'ORD-1',
    isCurrent: () => true,
  } as unknown as WaitingOpener;
  const failure = await act(() =>
    processCardReturn(scope, parseLink(`portavo://${link}`), opener).catch(() => 'failed'),
  );
  const sent = world.received.slice(before).map(({ path }) => path.replace('/up-cross-down', ''));
  return { world, steps, failure, sent };
}

const cardOnFile = () => store.getState().contract.contract?.paymentMethod?.creditcard;
const protocolAnswer = (code: string) => ({
  before: ({ scripted }: World) =>
    scripted.add([{ method: 'GET', path: '/creditcard/protocol', body: { protocol, code } }]),
});

test.each([
  ['0000', 'ana', [], 'PRE_PAID_UPDATE_PAYMENT_SUCCESS'],
  ['0000', 'joao', [], 'POST_PAID_UPDATE_PAYMENT_SUCCESS'],
  ['0002', 'ana', [], 'POST_PAID_UPDATE_PAYMENT_SUCCESS'],
  ['0003', 'ana', ['/login/initialInfo'], 'POST_PAID_UPDATE_PAYMENT_ALERT_SUCCESS'],
  ['0004', 'ana', [], 'POST_PAID_UPDATE_PAYMENT_ALERT_SUCCESS'],
  ['0009', 'ana', [], 'FailedChangeCreditCard'],
] as const)('a new card with the code %s for %s', async (code, customer, reload, result) => {
  const link = `creditcard/success/${card}`;
  const { sent, steps } = await endCardPage('troca-cartao', link, {
    customer,
    ...protocolAnswer(code),
  });
  expect(sent).toEqual(['/track', '/userInfo/creditcard/protocol/true', ...reload]);
  expect(cardOnFile()).toBe(code === '0003' ? '4321' : '9999');
  expect(steps).toEqual([['reset', expect.anything()]]);
  expect(JSON.stringify(steps)).toContain(result);
});

test.each([
  ['maria', ''],
  ['joao', expect.stringMatching(/^\d\d\//)],
] as const)('no charge is announced for a day that has passed: %s', async (customer, day) => {
  const options = { customer, ...protocolAnswer('0004') };
  const { steps } = await endCardPage('troca-cartao', `creditcard/success/${card}`, options);
  const shown = JSON.stringify(steps).match(/"billingChargeDate":"([^"]*)"/)?.[1];
  expect(shown).toEqual(day);
});

test('a card that is registered without being named leaves the one that is shown', async () => {
  const { steps } = await endCardPage('troca-cartao', 'creditcard/success/generic');
  expect(cardOnFile()).toBe('4321');
  expect(JSON.stringify(steps)).toContain('UPDATE_PAYMENT_SUCCESS');
});

test.each([
  ['ana', 'FailedChangeCreditCard'],
  ['helena', 'FailedChangeCreditCardWithoutBillet'],
] as const)('a refused card of %s: %s', async (customer, type) => {
  const link = 'creditcard/error/generic';
  const { sent, steps } = await endCardPage('troca-cartao', link, { customer });
  expect(sent).toEqual(['/track', '/userInfo/creditcard/protocol/false']);
  expect(steps).toEqual([
    [
      'reset',
      { index: 0, routes: [expect.objectContaining({ name: 'FeedbackChangePaymentMethod' })] },
    ],
  ]);
  expect(JSON.stringify(steps)).toContain(`"${type}"`);
});

test.each([
  'creditcard',
  'creditcard/success',
  'creditcard/success/ilegivel',
  `creditcard/success/${toBase64Url('"4321"')}`,
  `creditcard/success/${toBase64Url('null')}`,
])('nothing follows from %s', async (link) => {
  const { sent, steps, failure } = await endCardPage('troca-cartao', link);
  expect({ sent, steps, failure }).toEqual({ sent: [], steps: [], failure: 'failed' });
});

test.each([
  ['hasFTTR', 200, ['AddonsSuccessOnlyFTTRFeedback']],
  ['hasFttrAndOtherAddons', 200, ['AddonsSuccessFTTRWithOthersFeedback']],
  ['', 200, ['AddonsSuccessFeedback']],
  ['', 500, ['failed']],
] as const)('a paid add-on order, %j, %s', async (hasFTTR, status, outcome) => {
  const { world, steps, failure } = await endCardPage('payment', `creditcard/success/${card}`, {
    before({ scripted }) {
      store.dispatch(
        setAddonInfoPurchase({ orderNumber: 'ORD-7', products: ['Filmes', 'Livros'] }),
      );
      store.dispatch(setFTTRFeedback({ hasFTTR }));
      scripted.add([{ method: 'GET', path: '/purchaseaddon/protocol', status, body: protocol }]);
    },
  });
  expect(JSON.stringify(failure ?? steps)).toContain(outcome[0]);
  expect(steps).toHaveLength(failure ? 0 : 1);
  const { path, headers } = world.received.find((request) => /purchaseaddon/.test(request.path))!;
  expect(path).toMatch(/ORD-7$/);
  expect(headers).toMatchObject({ payment: 'creditcard' });
});
