import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { toAmount } from '@/core/format/money';
import { isUnanswered } from '@/core/http/client';
import type { Navigation, RouteName } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import { refreshContracts } from '@/core/session/initialInfo';
import { withinSession } from '@/core/session/tokenRecord';
import type { Bank, Contract } from '@/core/store/records';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { findPaymentMean, type PaymentMean } from '../paymentMeans';
import type { OrderNumber } from './changeOrderModels';
import { navigateByOrderCode, resetToChangeStack } from './navigateByOrderCode';
import {
  cancelOrder,
  confirmChangePaymentMean,
  getPaymentMeanPrice,
  type PayMethod,
  type PriceRequest,
} from './paymentMethodServices';
import { usePaymentOpenChangeOrder } from './usePaymentOpenChangeOrder';

type SheetHandle = RefObject<SheetRef | null>;
type Settings = {
  /** Opens when the price of a new mean cannot be had. */
  refRBSheetNetworkError?: SheetHandle;
  /** How the customer pays now. */
  paymentMean?: PaymentMean;
  /** Opens when the new mean changes the price. */
  refRBSheetPrices?: SheetHandle;
  /** Opens when the bank does not know the account. */
  refRBSheetInvalidInfo?: SheetHandle;
};

type PriceQuestion = {
  oldPrice?: Contract['price'];
  oldPayMethod?: PaymentMean;
  newPayMethod?: PaymentMean;
  _orderNumber?: OrderNumber;
};

type Change = {
  payMethod: PayMethod;
  order?: OrderNumber;
  /** Bank debit only. */
  daccInfo?: { bank: Pick<Bank, 'name' | 'needDoubleValidation'> };
};

/** The overlay goes before a sheet comes. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 500));

const cardResults = {
  '0000': 'CCSuccess',
  '0001': 'CCSuccessWValidBillet',
  '0002': 'CCSuccessWValidDacc',
  '0003': 'CCSuccessWChargeRetry',
  '0004': 'CCSuccessWInvalidBillet',
} as const;
const failures = { '1': 'CreditCardFail', '2': 'BilletFail', '3': 'DaccFail' } as const;

async function askPrice(question: PriceRequest) {
  const { code, isSamePrice, newPrice } = await getPaymentMeanPrice(question);
  if (code !== '0000') throw new Error(`No price: ${code}`);
  if (isSamePrice === true) return { isSamePrice };
  const amount = toAmount(newPrice);
  if (Number.isNaN(amount)) throw new Error('No readable price');
  return { isSamePrice: false, newPrice: amount };
}

type Result = [screen: RouteName, params?: object];

/** Confirms the change and tells its result; none when the bank does not know the account. */
async function confirmChange({ payMethod, order, daccInfo }: Change): Promise<Result | undefined> {
  const response = await withinSession(confirmChangePaymentMean(order, payMethod));
  if (payMethod.tpMethod === '3') {
    if (response.daccInfoValid !== true) return undefined;
    const { name, needDoubleValidation } = daccInfo?.bank ?? {};
    const result = needDoubleValidation === true ? 'DaccNeedConfirmation' : 'DaccSuccess';
    return [result, { response, bankName: name }];
  }
  const { code, protocol } = response;
  if (!code?.includes('000')) throw new Error(`Not changed: ${code}`);
  if (payMethod.tpMethod === '2') return ['BilletSuccess', { response }];
  if (code === '0003') await refreshContracts();
  const result = cardResults[code as keyof typeof cardResults] ?? 'CCSuccess';
  return [result, { protocol, tagFlow: tagFlows.changePaymentMethod }];
}

/** Carries a change order from its opening to the result that the customer sees. */
export function useChangePaymentMethod(settings: Settings = {}) {
  const { refRBSheetNetworkError, paymentMean, refRBSheetPrices, refRBSheetInvalidInfo } = settings;
  const navigation = useNavigation<Navigation>();
  const { getOpenChangeOrder, isLoading: isOpening } = usePaymentOpenChangeOrder();
  const begin = useNewest();
  // The screen that waits for a confirmed change has no other way on.
  const beginChange = useNewest({ ofAnyContract: true });
  const [isWaiting, setIsWaiting] = useState(false);
  const [newPrice, setNewPrice] = useState<number>();

  const fetchOpenChangeOrder = async () => {
    const isCurrent = begin();
    const order = await getOpenChangeOrder();
    await inFront(navigation);
    if (!isCurrent()) return;
    const { orderNumber } = order;
    navigateByOrderCode(navigation, order, () =>
      resetToChangeStack(navigation, 'ChangePaymentMethodV2', { paymentMean, orderNumber }),
    );
  };

  /** True: the change may go on; false: no price; nothing: a sheet now asks, or the answer is late. */
  const fetchPaymentMeanPrice = async (question: PriceQuestion) => {
    const { oldPrice, oldPayMethod, newPayMethod, _orderNumber } = question;
    const isCurrent = begin();
    setIsWaiting(true);
    const price = await askPrice({
      orderNumber: _orderNumber,
      oldMethod: findPaymentMean(oldPayMethod)?.code,
      oldPrice,
      payMethod: { tpMethod: findPaymentMean(newPayMethod)?.code },
    }).catch(() => undefined);
    setIsWaiting(false);
    await inFront(navigation);
    if (!isCurrent()) return undefined;
    if (price?.isSamePrice) return true;
    if (price) setNewPrice(price.newPrice);
    await pause();
    const sheet = price ? refRBSheetPrices : refRBSheetNetworkError;
    sheet?.current?.open(); // gone with its screen
    return price ? undefined : false;
  };

  const fetchChangePaymentMean = async (change: Change) => {
    const isCurrent = beginChange();
    setIsWaiting(true);
    const result = await confirmChange(change).catch(async (failure): Promise<Result> => {
      if (!isUnanswered(failure) || !isCurrent()) return [failures[change.payMethod.tpMethod]];
      // Only the answer may have been lost: then the company says that it has the change already.
      const { code } = await getOpenChangeOrder();
      return [code === '9997' ? 'ChangePayMethodAlreadyAsked' : 'ChangePayMethodGenericFail'];
    });
    setIsWaiting(false);
    await inFront(navigation);
    if (!isCurrent()) return;
    if (result) resetToChangeStack(navigation, ...result);
    else refRBSheetInvalidInfo?.current?.open();
  };

  /** Nobody waits for it: an order that stays open blocks nothing. */
  const cancelChangeOrder = (orderNumber?: OrderNumber, status?: string) => {
    cancelOrder({ orderNumber, status }).catch(() => {});
  };

  return {
    fetchChangePaymentMethodLoading: isOpening || isWaiting,
    newPrice,
    fetchOpenChangeOrder,
    fetchPaymentMeanPrice,
    fetchChangePaymentMean,
    cancelChangeOrder,
  };
}
