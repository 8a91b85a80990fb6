import { Stack } from '@/core/navigation/navigation';
import { StandIn } from '@/shell/StandIn';

import { ChooseBankScreen } from './bank-debit/ChooseBankScreen';
import { DaccChangeConfirmation } from './bank-debit/DaccChangeConfirmation';
import { DaccChangeInstructionsScreen } from './bank-debit/DaccChangeInstructionsScreen';
import { FeedbackChangePaymentDacc } from './bank-debit/FeedbackChangePaymentDacc';
import { ChangePayMethodLoadingScreen } from './card/ChangePayMethodLoadingScreen';
import type { CustomerPaymentMethodStatusModel, OrderNumber } from './changeOrderModels';
import { ChangePaymentMethodV2Screen } from './choice/ChangePaymentMethodV2Screen';
import type { PaymentMean } from './paymentMeans';
import { FeedbackChangePaymentMethod } from './results/FeedbackChangePaymentMethod';
import { fixedResults } from './results/fixedResults';
import { PaymentResult } from './results/PaymentResult';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    ChangePaymentMethodV2:
      | {
          paymentMean?: PaymentMean;
          orderNumber?: OrderNumber;
          /** Of post-paid customers only. */
          customerPaymentStatus?: Pick<
            CustomerPaymentMethodStatusModel,
            'type' | 'isMonthlyBillPaid'
          >;
        }
      | undefined;
    ChangePayMethodLoadingScreen: {
      typeMethod: '1';
      /** The result of the card page as it came. */
      cardInfo?: string;
      orderNumber?: OrderNumber;
    };
  }
}

/** Stands for a screen that is still to be built. */
const toBuild = (name: string) =>
  function ScreenToBuild() {
    return <StandIn title={name} />;
  };

export const ChangePaymentMethodStack = () => (
  <Stack.Navigator initialRouteName="ChangePaymentMethodV2">
    <Stack.Screen name="ChangePaymentMethodV2" component={ChangePaymentMethodV2Screen} />
    <Stack.Screen
      name="ChangePayMethodLoadingScreen"
      component={ChangePayMethodLoadingScreen}
      options={{ gestureEnabled: false }}
    />
    <Stack.Screen name="FeedbackChangePaymentMethod" component={FeedbackChangePaymentMethod} />
    <Stack.Screen name="CardAlreadyRegistered" component={toBuild('CardAlreadyRegistered')} />
    <Stack.Screen name="DaccChangeInstructions" component={DaccChangeInstructionsScreen} />
    <Stack.Screen name="ChooseBankScreen" component={ChooseBankScreen} />
    <Stack.Screen name="DaccChangeConfirmation" component={DaccChangeConfirmation} />
    <Stack.Screen name="FeedbackChangePaymentDacc" component={FeedbackChangePaymentDacc} />
    <Stack.Screen
      name="ChangePaymentToCreditCardFeedback"
      component={toBuild('ChangePaymentToCreditCardFeedback')}
    />
    {Object.keys(fixedResults).map((name) => (
      <Stack.Screen key={name} name={name as keyof typeof fixedResults} component={PaymentResult} />
    ))}
  </Stack.Navigator>
);
