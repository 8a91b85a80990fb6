import {
  type Inside,
  type Navigation,
  navigateAndClearStack,
  type Routes,
} from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';

import type { PaymentOpenChangeOrderModel } from './changeOrderModels';

type Resetting = Pick<Navigation, 'reset'>;

/** Shows one screen of the change of payment method, with nothing to go back to. */
export const resetToChangeStack = <Name extends keyof Routes>(
  navigation: Resetting,
  screen: Name,
  params?: Routes[Name],
) =>
  navigateAndClearStack(navigation, 'AppStack', {
    screen: 'ChangePaymentMethodStack',
    params: { screen, params } as Inside,
  });

/** The other orders that keep a change order from being opened. */
const noticeOfCode = {
  '9997': 'ChangePayMethodAlreadyAsked',
  '9991': 'ChangePayMethodOpenOfferChangeOrder',
  '9990': 'ChangePayMethodAddonOrder',
  '9989': 'ChangePayMethodCancellationOrder',
  Unknown: 'ChangePayMethodGenericFail',
} as const;

/** Goes on when the change order is open, else shows why it is not. */
export function navigateByOrderCode(
  navigation: Resetting,
  { code }: PaymentOpenChangeOrderModel,
  onSuccess: () => void,
) {
  if (code === '0000') onSuccess();
  else
    resetToChangeStack(navigation, noticeOfCode[code], { tagFlow: tagFlows.changePaymentMethod });
}
