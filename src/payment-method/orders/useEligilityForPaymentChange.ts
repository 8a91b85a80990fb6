import { useState } from 'react';

import { BillingTypeModel } from '../billingType';
import {
  type CustomerPaymentMethodStatusModel,
  toCustomerPaymentMethodStatusModel,
} from './changeOrderModels';
import { checkEligibleForPaymentChange } from './paymentMethodServices';

const noError = { hasOtherError: false, isBillingTypeUnknown: false };

class BillingException extends Error {
  override name = 'BillingTypeException';
  override message = 'Billing type is unknown';
}

async function askStanding() {
  const answer = await checkEligibleForPaymentChange();
  if (!answer?.billingType) throw new BillingException();
  const { billingType, isCompliant, isMonthlyBillPaid } = answer;
  return toCustomerPaymentMethodStatusModel({
    billingType: new BillingTypeModel(billingType).getType(),
    isCompliant,
    isMonthlyBillPaid,
  });
}

/** A failed check gives the unknown status, and says here that it failed: `errorState` is that of the last drawing. */
export type EligibilityCheck = CustomerPaymentMethodStatusModel & Partial<typeof noError>;

/** Asks how the customer stands before the payment mean may change. */
export function useEligilityForPaymentChange() {
  const [isLoading, setIsLoading] = useState(false);
  const [errorState, setErrorState] = useState(noError);

  const checkEligilityForPaymentChange = async (): Promise<EligibilityCheck> => {
    setIsLoading(true);
    try {
      const status = await askStanding();
      setErrorState(noError);
      setIsLoading(false);
      return status;
    } catch (failure) {
      const isBillingTypeUnknown = failure instanceof BillingException;
      const error = { isBillingTypeUnknown, hasOtherError: !isBillingTypeUnknown };
      setErrorState(error);
      setIsLoading(false);
      return Object.assign(toCustomerPaymentMethodStatusModel({}), error);
    }
  };

  return { isLoading, errorState, checkEligilityForPaymentChange };
}
