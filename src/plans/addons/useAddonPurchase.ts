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
  /** After one card page the company grants no other: the card has paid, and only the answer was lost. */
  const [isAnswerLost, setIsAnswerLost] = useState(false);
  /** The card has paid, and the order could not be completed. */
  const isPaid = isAnswerLost || card.protocolError === true;

  const fttrStatus = { hasFTTR: wifiExtensionStatus(basket) } as const;
  const basketKey = JSON.stringify([contract?.gpon, paymentType, codesOf(basket)]);
  /** The order of this basket, until it is completed or refused. */
  const begunOrder = () => {
    const { infoPurchase } = store.getState().purchaseAddon;
    return infoPurchase?.basketKey === basketKey ? infoPurchase : undefined;
  };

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
    if (paymentType === PaymentMean.CREDIT_CARD && !isAnswerLost) return infoPurchase.orderNumber;
    return completeAddonOrder(contract, { infoPurchase, fttrStatus }).catch((failure) => {
      if (isRefusal(failure)) {
        setIsAnswerLost(false); // the company knows of no payment either
        dispatch(setAddonInfoPurchase(null));
      }
      throw failure;
    });
  }

  async function payByCard(orderNumber: string) {
    dispatch(setFTTRFeedback(fttrStatus));
    dispatch(setAddonInfoContext({ prevScreen, infoData }));
    const request = cardPaymentRequest(basket, orderNumber, contract, userInfo);
    const page = await card.openCreditCardBrowser(request);
    const begun = begunOrder();
    if (begun && page === 'open') dispatch(setAddonInfoPurchase({ ...begun, hadCardPage: true }));
    const isRefused = begun !== undefined && page === 'refused';
    if (isRefused && !begun.hadCardPage) dispatch(setAddonInfoPurchase(null)); // it has lapsed
    setIsAnswerLost(isRefused && begun.hadCardPage === true);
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
    confirm: () => void (card.protocolError ? card.processCreditCardResult() : ordering.run()),
    loading: ordering.loading || card.protocolLoading,
    isPaid,
    refRBSheet,
  };
}
