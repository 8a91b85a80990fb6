import { sharing, stackOf } from '@/core/navigation/navigation';
import type { BankList, Contract, Protocol } from '@/core/store/records';
import type { FeedbackV2RouteParams } from '@/ui/results/DynamicFeedbackV2BaseConfig';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import { ChooseBankScreen } from './bank-debit/ChooseBankScreen';
import { DaccChangeConfirmation } from './bank-debit/DaccChangeConfirmation';
import { DaccChangeInstructionsScreen } from './bank-debit/DaccChangeInstructionsScreen';
import type { DaccInfo } from './bank-debit/daccInfo';
import type { DaccScope } from './bank-debit/useDaccChange';
import { ChangePayMethodLoadingScreen } from './card/ChangePayMethodLoadingScreen';
import { CardAlreadyRegisteredScreen } from './choice/CardAlreadyRegisteredScreen';
import { ChangePaymentMethodV2Screen } from './choice/ChangePaymentMethodV2Screen';
import type { CustomerPaymentMethodStatusModel, OrderNumber } from './orders/changeOrderModels';
import type { PaymentMean } from './paymentMeans';
import {
  type CardChangeParams,
  ChangePaymentToCreditCardFeedbackScreen,
  type EnumChangePaymentToCreditCardOption,
} from './results/ChangePaymentToCreditCardFeedback';
import { FeedbackChangePaymentDacc } from './results/FeedbackChangePaymentDacc';
import { FeedbackChangePaymentMethod } from './results/FeedbackChangePaymentMethod';
import { fixedResults } from './results/fixedResults';
import { PaymentResult } from './results/PaymentResult';

type BankDebit = {
  scope: DaccScope;
  /** Of the open change order; a change of bank data has none. */
  orderNumber?: OrderNumber;
};

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    ChangePaymentMethodV2:
      | {
          paymentMean?: PaymentMean;
          orderNumber?: OrderNumber;
          /** Of post-paid customers only. */
          customerPaymentStatus?: Pick<CustomerPaymentMethodStatusModel, 'type' | 'isMonthlyBillPaid'>;
        }
      | undefined;
    ChangePayMethodLoadingScreen: {
      typeMethod: '1';
      /** The result of the card page as it came. */
      cardInfo?: string;
      orderNumber?: OrderNumber;
    };
    ChangePaymentToCreditCardFeedback: FeedbackV2RouteParams<EnumChangePaymentToCreditCardOption, CardChangeParams> & {
      tagFlow?: string;
    };
    CardAlreadyRegistered: { creditcard: { flag: string; lastNumbers: string } };
    DaccChangeInstructions: BankDebit & {
      /** In place of asking for them. */
      banks?: BankList;
      tagFlow?: string;
    };
    ChooseBankScreen: BankDebit & {
      banks: BankList;
      /** Begins anew each time that it arrives. */
      resetBankInfo?: boolean;
    };
    DaccChangeConfirmation: BankDebit & { info: DaccInfo; protocol?: Protocol };
    FeedbackChangePaymentDacc: {
      type: string;
      protocol?: Protocol;
      keyValues?: KeyValueRow[];
      userInfo?: Partial<Contract>;
    };
  }
}

export const ChangePaymentMethodStack = stackOf({
  ChangePaymentMethodV2: ChangePaymentMethodV2Screen,
  ChangePayMethodLoadingScreen: [ChangePayMethodLoadingScreen, { gestureEnabled: false }],
  FeedbackChangePaymentMethod,
  CardAlreadyRegistered: CardAlreadyRegisteredScreen,
  DaccChangeInstructions: DaccChangeInstructionsScreen,
  ChooseBankScreen,
  DaccChangeConfirmation,
  FeedbackChangePaymentDacc,
  ChangePaymentToCreditCardFeedback: ChangePaymentToCreditCardFeedbackScreen,
  ...sharing(PaymentResult, Object.keys(fixedResults)),
});
