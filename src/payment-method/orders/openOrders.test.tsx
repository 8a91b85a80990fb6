import { screen, userEvent } from '@testing-library/react-native';

import { openApp } from '@/test/openApp';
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
