import { MethodSheets } from '@/payment-method/MethodSheets';

import { BillSheets } from './BillSheets';
import type { usePaymentActions } from './usePaymentActions';

/** The waiting, the questions and the retries of `usePaymentActions`, which gives all its properties. */
export const PaymentSheets = (actions: ReturnType<typeof usePaymentActions>) => (
  <>
    <BillSheets
      actions={actions.billActions}
      onChangePaymentData={actions.methodActions.changePaymentData}
      onChangePaymentMethod={actions.methodActions.handleChangePaymentMethod}
    />
    <MethodSheets actions={actions.methodActions} />
  </>
);
