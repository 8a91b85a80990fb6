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

test.each([false, true])(
  'who has paid gets it, also if the company learns of the payment late, and the same is bought again; left: %s',
  async (isLeft) => {
    const page = playCardPage();
    const world = await openApp({ customer: 'ana' });
    world.scripted.add([{ ...protocol, status: 409, times: 2 }]);
    await buy('SVOD_LIDORA_MAX');
    await waitFor(() => expect(page.pages).toHaveLength(1));
    if (isLeft) await page.leave();
    await payByCard(world, page, 1);
    await screen.findByText('Tentar novamente');
    await buy('SVOD_LIDORA_MAX');
    await press('Tentar novamente');
    await expectSuccess();
    expect(sentTo(world, '/purchase')).toHaveLength(1);
  },
);

const session = { method: 'POST', path: '/purchaseaddon/sessionId' } as const;
const refusalsIn = ({ received }: World, status: number) =>
  received.filter((request) => request.status === status);

test('a page that is refused late does not undo what the one before has paid', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  await buy('SVOD_LIDORA_MAX');
  await waitFor(() => expect(page.pages).toHaveLength(1));
  await page.leave();
  world.scripted.add([
    { ...session, status: 409, delayMs: 500 },
    { ...protocol, status: 409, times: 2 },
  ]);
  await press('Confirmar');
  await payByCard(world, page, 1);
  await waitFor(() => expect(refusalsIn(world, 409)).toHaveLength(2));
  await press('Tentar novamente');
  await waitFor(() => expect(refusalsIn(world, 409)).toHaveLength(3));
  await buy('SVOD_LIDORA_MAX');
  await expectSuccess();
  expect(sentTo(world, '/purchase')).toHaveLength(1);
});

test('an order that is refused late does not undo what has been paid meanwhile', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  await buy('SVOD_LIDORA_MAX');
  await waitFor(() => expect(page.pages).toHaveLength(1));
  await page.leave();
  world.scripted.add([
    { ...session, status: 409 },
    { ...protocol, status: 409, delayMs: 1000 },
    { ...protocol, status: 409 },
  ]);
  await press('Confirmar');
  await press('Tentar novamente');
  await waitFor(() => expect(world.received.at(-1)?.path).toContain('/purchaseaddon/protocol'));
  await payByCard(world, page, 1);
  await waitFor(() => expect(refusalsIn(world, 409)).toHaveLength(3), { timeout: 5000 });
  await buy('SVOD_LIDORA_MAX');
  await expectSuccess();
  expect(sentTo(world, '/purchase')).toHaveLength(1);
});

test('a page that is refused late says nothing of the next order', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  world.scripted.add([
    { ...session, status: 409, delayMs: 2000 },
    { ...session, status: 404 },
  ]);
  await buy('SVOD_LIDORA_MAX');
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  await waitFor(() => expect(page.pages).toHaveLength(1));
  await page.leave();
  await waitFor(() => expect(refusalsIn(world, 409)).toHaveLength(1), { timeout: 5000 });
  await press('Confirmar');
  await payByCard(world, page, 2);
  await expectSuccess();
});

test('a page that comes too late to be opened has not been paid on', async () => {
  const page = playCardPage();
  const world = await openApp({ customer: 'ana' });
  world.scripted.add([
    { ...session, delayMs: 500 },
    { ...session, delayMs: 500, status: 404 },
  ]);
  await buy('SVOD_LIDORA_MAX');
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  await payByCard(world, page, 1);
  await expectSuccess();
  expect(sentTo(world, '/purchase')).toHaveLength(2);
});

test.each([
  ['billet', 'carla', protocol],
  ['card', 'ana', session],
] as const)('what has lapsed before %s could pay is ordered anew', async (_, customer, step) => {
  const page = playCardPage();
  const world = await openApp({ customer });
  world.scripted.add([{ ...step, status: 404, times: 2 }]);
  await buy('SVOD_LIDORA_MAX');
  await press('Tentar novamente');
  await waitFor(() => expect(refusalsIn(world, 404)).toHaveLength(2));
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
