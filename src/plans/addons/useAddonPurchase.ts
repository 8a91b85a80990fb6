import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isRefusal } from '@/core/http/client';
import {
  type Inside,
  type Navigation,
  navigateAndClearStack,
  type Routes,
} from '@/core/navigation/navigation';
import { withinSession } from '@/core/session/tokenRecord';
import {
  setAddonInfoContext,
  setAddonInfoPurchase,
  setFTTRFeedback,
} from '@/core/store/purchaseAddonSlice';
import type { AddonPurchaseInfo } from '@/core/store/records';
import { store, useDispatch, useSelector } from '@/core/store/store';
import { useAuthentication, useCreditcardToPurchaseAddon } from '@/hooks';
import { PaymentMean } from '@/payment-method/paymentMeans';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { completeAddonOrder } from '../completeAddonOrder';
import { fetchAddonsConfirmation } from './addonServices';
import { cardPaymentRequest, codesOf, wifiExtensionStatus } from './purchase';

const refusals = new Map<unknown, Inside>([
  ['9999', { screen: 'AddonsFeedbackOpenPayMethodChangeOrder' }],
  ['9998', { screen: 'AddonsFeedbackOpenOfferChangeOrder' }],
]);

const hasPaid = (order?: AddonPurchaseInfo) =>
  order?.payment === 'presumed' || order?.payment === 'confirmed';

/**
 * Buys a basket: orders it, has a card pay for it, completes the order. Whatever fails, `confirm` goes on
 * from there, also for who has left and buys the same again: nothing is ordered or paid for twice.
 */
export function useAddonPurchase({ basket, infoData, prevScreen }: Routes['AddonOrderSummary']) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const contract = useSelector((state) => state.contract.contract);
  const { userInfo } = useAuthentication();
  const card = useCreditcardToPurchaseAddon();
  const paymentType = contract?.paymentMethod?.paymentType;

  const fttrStatus = { hasFTTR: wifiExtensionStatus(basket) } as const;
  const basketKey = JSON.stringify([contract?.gpon, paymentType, codesOf(basket)]);
  /** The order of this basket, until it is completed or refused. */
  const begunOrder = ({ purchaseAddon: { infoPurchase } } = store.getState()) =>
    infoPurchase?.basketKey === basketKey ? infoPurchase : undefined;
  const isPaid = useSelector((state) => hasPaid(begunOrder(state)));
  /** Of an earlier visit: by now it may have lapsed. */
  const [earlierOrder] = useState(() => begunOrder()?.orderNumber);

  /** An order that the company refuses to go on with has been paid already, or has lapsed. */
  function heedRefusal(order: AddonPurchaseInfo) {
    const { orderNumber, payment } = order;
    if (payment === 'asked') dispatch(setAddonInfoPurchase({ ...order, payment: 'presumed' }));
    else if (payment === 'presumed' || (!payment && orderNumber === earlierOrder))
      dispatch(setAddonInfoPurchase(null));
  }

  /** Answers the screen on which the purchase ends, or the order that a card is to pay. */
  async function buy(): Promise<Inside | string> {
    let infoPurchase = begunOrder();
    if (!infoPurchase) {
      if (!paymentType) throw new Error('The contract has no means of payment');
      const order = fetchAddonsConfirmation(codesOf(basket), paymentType);
      const { code, orderNumber } = await withinSession(order);
      if (refusals.has(code)) return refusals.get(code);
      if (!orderNumber) throw new Error('The order has no number');
      const products = basket.map(({ name }) => name);
      infoPurchase = { orderNumber: String(orderNumber), products, basketKey };
      dispatch(setAddonInfoPurchase(infoPurchase));
    }
    if (paymentType === PaymentMean.CREDIT_CARD && !hasPaid(infoPurchase))
      return infoPurchase.orderNumber;
    return completeAddonOrder(contract, { infoPurchase, fttrStatus }).catch((failure) => {
      if (isRefusal(failure) && begunOrder() === infoPurchase) heedRefusal(infoPurchase);
      throw failure;
    });
  }

  async function payByCard(orderNumber: string) {
    dispatch(setFTTRFeedback(fttrStatus));
    dispatch(setAddonInfoContext({ prevScreen, infoData }));
    const request = cardPaymentRequest(basket, orderNumber, contract, userInfo);
    const page = await card.openCreditCardBrowser(request);
    const begun = begunOrder();
    // Another order may have been begun meanwhile, or the page before have answered.
    if (begun?.orderNumber !== orderNumber || hasPaid(begun)) return;
    if (page === 'open') dispatch(setAddonInfoPurchase({ ...begun, payment: 'asked' }));
    else if (page === 'refused') heedRefusal(begun);
  }

  const ordering = useRetryableRequest(buy, {
    sheetDelay: 0,
    onAnswer: (next) =>
      typeof next === 'string'
        ? payByCard(next)
        : navigateAndClearStack(navigation, 'UpDownSellingStack', next),
  });

  const { refRBSheet } = ordering;
  useEffect(() => {
    if (card.failures > 0) refRBSheet.current?.open();
  }, [card.failures, refRBSheet]);

  return {
    confirm: () => void ordering.run(),
    loading: ordering.loading || card.protocolLoading,
    isPaid,
    refRBSheet,
  };
}
