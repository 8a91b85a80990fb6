import { stackOf } from '@/core/navigation/navigation';

import { ChooseBankScreen } from './bank-debit/ChooseBankScreen';
import { DaccChangeConfirmation } from './bank-debit/DaccChangeConfirmation';
import { FeedbackChangePaymentDacc } from './results/FeedbackChangePaymentDacc';
import { FeedbackChangePaymentMethod } from './results/FeedbackChangePaymentMethod';

/** The change of bank data by itself. The flows of the app run in `ChangePaymentMethodStack`. */
export const ChangeDaccInfoStack = stackOf({
  ChooseBankScreen,
  FeedbackChangePaymentMethod,
  FeedbackChangePaymentDacc,
  DaccChangeConfirmation,
});
