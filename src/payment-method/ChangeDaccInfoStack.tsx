import { Stack } from '@/core/navigation/navigation';
import type { BankList, Contract, Protocol } from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import { ChooseBankScreen } from './bank-debit/ChooseBankScreen';
import { DaccChangeConfirmation } from './bank-debit/DaccChangeConfirmation';
import type { DaccInfo } from './bank-debit/daccInfo';
import { FeedbackChangePaymentDacc } from './bank-debit/FeedbackChangePaymentDacc';
import type { OrderNumber } from './changeOrderModels';
import { FeedbackChangePaymentMethod } from './results/FeedbackChangePaymentMethod';
import type { DaccScope } from './useDaccChange';

type Change = {
  scope: DaccScope;
  /** Of the open change order; a change of bank data has none. */
  orderNumber?: OrderNumber;
};

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    DaccChangeInstructions: Change & {
      /** In place of asking for them. */
      banks?: BankList;
      tagFlow?: string;
    };
    ChooseBankScreen: Change & {
      banks: BankList;
      /** Begins anew each time that it arrives. */
      resetBankInfo?: boolean;
    };
    DaccChangeConfirmation: Change & { info: DaccInfo; protocol?: Protocol };
    FeedbackChangePaymentDacc: {
      type: string;
      protocol?: Protocol;
      keyValues?: KeyValueRow[];
      userInfo?: Partial<Contract>;
    };
  }
}

/** The change of bank data by itself. The flows of the app run in `ChangePaymentMethodStack`. */
export const ChangeDaccInfoStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="ChooseBankScreen" component={ChooseBankScreen} />
    <Stack.Screen name="FeedbackChangePaymentMethod" component={FeedbackChangePaymentMethod} />
    <Stack.Screen name="FeedbackChangePaymentDacc" component={FeedbackChangePaymentDacc} />
    <Stack.Screen name="DaccChangeConfirmation" component={DaccChangeConfirmation} />
  </Stack.Navigator>
);
