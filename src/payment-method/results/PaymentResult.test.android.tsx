import { act, screen } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { pause, pressBack } from '@/test/customer';
import { openApp } from '@/test/openApp';

import { resetToChangeStack } from '../orders/navigateByOrderCode';

const reminder = 'Você ainda tem contas em aberto';
const question = /Você está gostando/;

async function openWithOpenBill(result: 'BilletSuccess' | 'DaccSuccess') {
  const body = { shouldAskNewFeedback: true };
  const world = await openApp({
    customer: 'lucas',
    before: ({ scripted }) => scripted.add([{ method: 'GET', path: '/getLastFeedback', body }]),
  });
  await act(async () => resetToChangeStack(container, result));
  await pause(1200);
  return world;
}

test('after a change to bank debit an open bill comes first, then the rating, then the payments', async () => {
  const world = await openWithOpenBill('DaccSuccess');
  expect(screen.getByText(reminder)).toBeOnTheScreen();
  expect(world.received.filter(({ path }) => path.endsWith('/getLastFeedback'))).toEqual([]);

  await pressBack();
  await screen.findByText(question, undefined, { timeout: 5000 });
  await pressBack();
  await pause(500);
  await pressBack();
  expect(await screen.findByText('Dados de pagamento')).toBeOnTheScreen();
});

test('after a change to billet the rating does not wait for the reminder', async () => {
  await openWithOpenBill('BilletSuccess');
  await screen.findByText(question);
  await pressBack();
  expect(await screen.findByText(reminder)).toBeOnTheScreen();
});
