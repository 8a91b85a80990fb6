import { useState } from 'react';

import { PaymentOpenChangeOrderModel } from './changeOrderModels';
import { openChangeOrder } from './paymentMethodServices';

const openOrder = async () => {
  const answer = await openChangeOrder().catch(() => undefined);
  return PaymentOpenChangeOrderModel.getInstance(answer?.code, answer?.orderNumber);
};

/** Opens a change order; `navigateByOrderCode` knows what follows. */
export function usePaymentOpenChangeOrder() {
  const [isLoading, setIsLoading] = useState(false);
  const getOpenChangeOrder = async () => {
    setIsLoading(true);
    const order = await openOrder();
    setIsLoading(false);
    return order;
  };
  return { isLoading, getOpenChangeOrder };
}
