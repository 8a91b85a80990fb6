import { Stack } from '@/core/navigation/navigation';

import { ChooseBankScreen } from './bank-debit/ChooseBankScreen';
import { DaccChangeConfirmation } from './bank-debit/DaccChangeConfirmation';
import { FeedbackChangePaymentDacc } from './results/FeedbackChangePaymentDacc';
import { FeedbackChangePaymentMethod } from './results/FeedbackChangePaymentMethod';

/** The change of bank data by itself. The flows of the app run in `ChangePaymentMethodStack`. */
export const ChangeDaccInfoStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="ChooseBankScreen" component={ChooseBankScreen} />
    <Stack.Screen name="FeedbackChangePaymentMethod" component={FeedbackChangePaymentMethod} />
    <Stack.Screen name="FeedbackChangePaymentDacc" component={FeedbackChangePaymentDacc} />
    <Stack.Screen name="DaccChangeConfirmation" component={DaccChangeConfirmation} />
  </Stack.Navigator>
);
