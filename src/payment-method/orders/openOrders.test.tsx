import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { setContract } from '@/core/store/contractActions';
import { store } from '@/core/store/store';
import { pause } from '@/test/customer';
import { openApp, sentTo } from '@/test/openApp';
import { texts } from '@/ui/texts/texts';

const press = async (text: string) => userEvent.press(await screen.findByText(text));

test.each([
  ['0000', texts.getHowYouWantToPayText()],
  ['9997', texts.getAlreadyAskedPaymentMethodTitleText()],
  ['9991', texts.getWaitingChangePlanBeConcludedTitleText()],
  ['9990', texts.getWaitingAditionalSignBeConcludedTitleText()],
  ['9989', texts.getCantChangePaymentMethodCanceledPlanTitleText()],
  ['9998', texts.getNoSolutionHereText()],
  ['', texts.getNoSolutionHereText()],
])('a change of payment mean answered with "%s" leads to "%s"', async (code, title) => {
  await openApp({
    switches: { enable_change_payment_method_new_flow_F24146: true },
    before: ({ scripted }) =>
      scripted.add([{ method: 'POST', path: '/openChangeOrder', merge: { code } }]),
  });
  await press('Pagamentos');
  await press('Alterar meio de pagamento');
  expect(await screen.findByText(title)).toBeOnTheScreen();
});

test('an order that comes without its number is a failure', async () => {
  await openApp({
    switches: { enable_change_payment_method_new_flow_F24146: true },
    before: ({ scripted }) =>
      scripted.add([{ method: 'POST', path: '/openChangeOrder', merge: { orderNumber: null } }]),
  });
  await press('Pagamentos');
  await press('Alterar meio de pagamento');
  expect(await screen.findByText(texts.getNoSolutionHereText())).toBeOnTheScreen();
});

test('an order that is opened when another contract is selected leads nowhere', async () => {
  const path = '/openChangeOrder';
  const world = await openApp({
    switches: { enable_change_payment_method_new_flow_F24146: true },
    before: ({ scripted }) => scripted.add([{ method: 'POST', path, delayMs: 1500 }]),
  });
  await press('Pagamentos');
  await press('Alterar meio de pagamento');
  await waitFor(() => expect(sentTo(world, path)).toHaveLength(1));
  await act(async () => store.dispatch(setContract(store.getState().contract.contracts[1]!)));
  await pause(2000);
  expect(container.getCurrentRoute()?.name).toBe('PaymentScreen');
});
