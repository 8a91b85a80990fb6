import { useState } from 'react';

import type { PaymentMeanCode } from '@/core/store/records';

import { CheckCanSwitchPaymentMethodModel } from '../orders/changeOrderModels';
import { checkCanSwitchPaymentMethod } from '../orders/paymentMethodServices';

/** A failure counts as a refusal. */
const askSwitch = async (tpMethod?: PaymentMeanCode) => {
  const answer = await checkCanSwitchPaymentMethod({ tpMethod }).catch(() => undefined);
  if (answer?.eligible === undefined) return new CheckCanSwitchPaymentMethodModel();
  return new CheckCanSwitchPaymentMethodModel(answer.eligible, answer.reason, answer.newDom);
};

/** Asks whether the customer may switch to a mean. */
export function useSwitchPaymentMethod() {
  const [isLoading, setIsLoading] = useState(false);
  const checkEligibleCanSwitchPaymentMethod = async (tpMethod?: PaymentMeanCode) => {
    setIsLoading(true);
    const answer = await askSwitch(tpMethod);
    setIsLoading(false);
    return answer;
  };
  return { isLoading, checkEligibleCanSwitchPaymentMethod };
}
