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
    <Stack.Screen
      name="FeedbackChangePaymentMethod"
      component={toBuild('FeedbackChangePaymentMethod')}
    />
    <Stack.Screen name="AccountNotAvailable" component={toBuild('AccountNotAvailable')} />
    <Stack.Screen
      name="ChangePayMethodAlreadyAsked"
      component={toBuild('ChangePayMethodAlreadyAsked')}
    />
    <Stack.Screen
      name="ChangePayMethodOpenOfferChangeOrder"
      component={toBuild('ChangePayMethodOpenOfferChangeOrder')}
    />
    <Stack.Screen
      name="ChangePayMethodAddonOrder"
      component={toBuild('ChangePayMethodAddonOrder')}
    />
    <Stack.Screen name="CreditCardSuccess" component={toBuild('CreditCardSuccess')} />
    <Stack.Screen name="BilletSuccess" component={toBuild('BilletSuccess')} />
    <Stack.Screen name="CreditCardFail" component={toBuild('CreditCardFail')} />
    <Stack.Screen name="CCSuccess" component={toBuild('CCSuccess')} />
    <Stack.Screen name="CCSuccessWValidBillet" component={toBuild('CCSuccessWValidBillet')} />
    <Stack.Screen name="CCSuccessWInvalidBillet" component={toBuild('CCSuccessWInvalidBillet')} />
    <Stack.Screen name="CCSuccessWValidDacc" component={toBuild('CCSuccessWValidDacc')} />
    <Stack.Screen name="CCSuccessWChargeRetry" component={toBuild('CCSuccessWChargeRetry')} />
    <Stack.Screen name="DaccFail" component={toBuild('DaccFail')} />
    <Stack.Screen
      name="ChangePayMethodCancellationOrder"
      component={toBuild('ChangePayMethodCancellationOrder')}
    />
    <Stack.Screen name="DaccNeedConfirmation" component={toBuild('DaccNeedConfirmation')} />
    <Stack.Screen name="DaccSuccess" component={toBuild('DaccSuccess')} />
    <Stack.Screen name="BilletFail" component={toBuild('BilletFail')} />
    <Stack.Screen name="CardAlreadyRegistered" component={toBuild('CardAlreadyRegistered')} />
    <Stack.Screen name="DaccChangeInstructions" component={DaccChangeInstructionsScreen} />
    <Stack.Screen name="ChooseBankScreen" component={ChooseBankScreen} />
    <Stack.Screen name="DaccChangeConfirmation" component={DaccChangeConfirmation} />
    <Stack.Screen
      name="ChangePayMethodGenericFail"
      component={toBuild('ChangePayMethodGenericFail')}
    />
    <Stack.Screen name="FeedbackChangePaymentDacc" component={FeedbackChangePaymentDacc} />
    <Stack.Screen
      name="ChangePaymentToCreditCardFeedback"
      component={toBuild('ChangePaymentToCreditCardFeedback')}
    />
  </Stack.Navigator>
);
