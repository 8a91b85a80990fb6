import { act, screen, waitFor } from '@testing-library/react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import type { AddonCatalog } from '@/core/store/records';
import { playCardPage } from '@/test/cardPage';
import { press } from '@/test/customer';
import { openApp, sentTo } from '@/test/openApp';

import type { World } from '../../../simulator/world.ts';
import { receiveAddons } from './basket';

const protocol = { method: 'GET', path: '/purchaseaddon/protocol' } as const;

/** Whatever stood there before has been left. */
async function buy(code: string) {
  const infoData = { SVOD: { offers: [{ code, name: code, type: 'SVOD', price: 10 }] } };
  const basket = receiveAddons(infoData as unknown as AddonCatalog);
  const params = { basket, infoData: {}, prevScreen: 'ProductsStack' } as const;
  await act(async () => navigateAndClearStack(container, 'AppStack'));
  await act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'UpDownSellingStack',
      params: { screen: 'AddonOrderSummary', params },
    }),
  );
  await press('Confirmar');
}

const expectSuccess = () =>
  waitFor(() => expect(container.getCurrentRoute()?.name).toBe('AddonsSuccessFeedback'));

const ordersOf = (world: World) => world.customer(world.signsIn!).accounts[0]!.orders;

async function payByCard(world: World, page: ReturnType<typeof playCardPage>, count: number) {
  await waitFor(() => expect(page.pages).toHaveLength(count));
  ordersOf(world).at(-1)!.awaitsCard = false;
  await page.send('creditcard/success/generic');
}

test('who has paid gets it, also if the company learns of the payment late, and the same is bought again', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  world.scripted.add([{ ...protocol, status: 409, times: 2 }]);
  await buy('SVOD_LIDORA_MAX');
  await waitFor(() => expect(page.pages).toHaveLength(1));
  await page.leave();
  await payByCard(world, page, 1);
  await screen.findByText('Tentar novamente');
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  await expectSuccess();
  expect(sentTo(world, '/purchase')).toHaveLength(1);
});

test.each([
  ['billet', 'carla', protocol],
  ['card', 'ana', { method: 'POST', path: '/purchaseaddon/sessionId' }],
] as const)('what has lapsed before %s could pay is ordered anew', async (_, customer, step) => {
  const page = playCardPage();
  const world = await openApp({ customer });
  world.scripted.add([{ ...step, status: 404, times: 2 }]);
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  await waitFor(() =>
    expect(world.received.filter(({ status }) => status === 404)).toHaveLength(2),
  );
  expect(sentTo(world, '/purchase')).toHaveLength(1); // it was made just now
  ordersOf(world).pop();
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  if (customer === 'ana') await payByCard(world, page, 1);
  await expectSuccess();
  expect(sentTo(world, '/purchase')).toHaveLength(2);
});

test('an order that is completed late leaves the next one alone', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  world.scripted.add([{ ...protocol, delayMs: 3000 }]);
  const completed = () => ordersOf(world).filter((order) => order.protocol);
  await buy('SVOD_LIDORA_MAX');
  await payByCard(world, page, 1);
  await buy('SVA_WAVIO');
  await waitFor(() => expect(completed()).toHaveLength(1), { timeout: 10_000 });
  await payByCard(world, page, 2);
  await waitFor(() => expect(completed()).toHaveLength(2));
});
