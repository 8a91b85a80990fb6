import { useState } from 'react';

import { PaymentOpenChangeOrderCodes, PaymentOpenChangeOrderModel } from './changeOrderModels';
import { openChangeOrder } from './paymentMethodServices';

const openOrder = async () => {
  const answer = await openChangeOrder().catch(() => undefined);
  const { code, orderNumber } = answer ?? {};
  // Without its number an order can be neither priced nor confirmed.
  const isUnusable = code === PaymentOpenChangeOrderCodes.SUCCESS && orderNumber === undefined;
  return PaymentOpenChangeOrderModel.getInstance(isUnusable ? undefined : code, orderNumber);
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
