import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { inTab } from '@/core/navigation/exits';
import { type Inside, type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { switchContract } from '@/core/store/contractActions';
import type { AlertBlockMessage, Invoice } from '@/core/store/records';
import { store } from '@/core/store/store';
import { invoiceDetailRoute } from '@/payments/invoiceRecord';
import type { SheetRef } from '@/ui/sheets/Sheet';

const inPayments = (params: object) => inTab('PaymentStack', { screen: 'PaymentScreen', params });
const inProfile = (params: Inside): Inside => ({ screen: 'UserProfileStack', params }) as Inside;

/** Where the main app opens for an action code. */
const routes: Record<string, Inside> = {
  NAVIGATE_TO_PRODUCTS: inTab('ProductsStack'),
  NAVIGATE_TO_BILLING_LIST: inPayments({ scrollToBillingList: true }),
  NAVIGATE_TO_PAYMENT_INFO: inPayments({ scrollToPaymentInfo: true }),
  NAVIGATE_TO_USER_PROFILE: inProfile({ screen: 'UserProfile' }),
  NAVIGATE_TO_CHANGE_EMAIL: inProfile({
    screen: 'ChangeEmailStack',
    params: { screen: 'UpdateUserEmail' },
  }),
  NAVIGATE_TO_CHANGE_WHATSAPP: inProfile({
    screen: 'ChangePhoneStack',
    params: { screen: 'ChangePhone' },
  }),
};

type Sheet = RefObject<SheetRef | null>;

/** Does what the action codes of alerts say. Codes for sheets do nothing without one. */
export function useAlertDispatcher(dialog?: Sheet, linkSheet?: Sheet) {
  const navigation = useNavigation<Navigation>();

  const actions: Record<string, (invoice?: Invoice) => void> = {
    NO_OP: () => {},
    CALLS_SPECIALIST: () => void openDeviceDialer(),
    OPEN_BOTTOM_SHEET: () => dialog?.current?.open(),
    OPEN_MESSAGE_WITH_LINK: () => linkSheet?.current?.open(),
    NAVIGATE_TO_INVOICE_DETAILS: (invoice) => {
      if (!invoice) return;
      store.dispatch(switchContract(invoice.gpon)); // the list of bills shows those of the selected one
      navigation.navigate('PaymentStack', invoiceDetailRoute(invoice));
    },
  };

  return {
    dispatch: (code?: AlertBlockMessage['primaryAction'], invoice?: Invoice) => {
      if (!code) return;
      if (Object.hasOwn(actions, code)) actions[code]!(invoice);
      // A code that this version does not know leads to the home.
      else navigateAndClearStack(navigation, 'AppStack', routes[code]);
    },
  };
}
