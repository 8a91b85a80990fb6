import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { exitToPayments } from '@/core/navigation/exits';
import type { Navigation, Routes } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { DACC_SCOPES } from '../bank-debit/useDaccChange';
import { CustomerPaymentMethodStatusModel } from '../orders/changeOrderModels';
import { useChangePaymentMethod } from '../orders/useChangePaymentMethod';
import { PaymentMean, paymentMeans, TYPES } from '../paymentMeans';
import { useChangePaymentMeanToCC } from '../useChangeCreditCard';
import { useSwitchPaymentMethod } from './useSwitchPaymentMethod';

/**
 * From the mean that the customer picks to the start of its change: whether it is allowed,
 * from when on, and at which price. Each question may open one of the three sheets.
 */
export function useMeanChoice(params: Routes['ChangePaymentMethodV2']) {
  const { paymentMean, orderNumber, customerPaymentStatus } = params ?? {};
  const status = CustomerPaymentMethodStatusModel.getInstance(
    customerPaymentStatus?.type,
    customerPaymentStatus?.isMonthlyBillPaid ?? null,
  );
  const navigation = useNavigation<Navigation>();
  const oldPrice = useSelector(({ contract }) => contract.contract?.price);
  const [newMethod, setNewMethod] = useState<PaymentMean>();
  const [date, setDate] = useState<string>();
  const refError = useRef<SheetRef>(null);
  const refPrices = useRef<SheetRef>(null);
  const refRestriction = useRef<SheetRef>(null);

  const { checkEligibleCanSwitchPaymentMethod, isLoading } = useSwitchPaymentMethod();
  const change = useChangePaymentMethod({
    refRBSheetNetworkError: refError,
    refRBSheetPrices: refPrices,
  });
  const card = useChangePaymentMeanToCC(orderNumber);
  const hasCardFailed = card.sessionIdError === true || card.protocolError === true;
  useEffect(() => {
    if (hasCardFailed) refError.current?.open();
  }, [hasCardFailed]);

  const startOf = {
    creditcard: () => card.openCreditCardBrowser(),
    dacc: () =>
      navigation.push('DaccChangeInstructions', {
        scope: DACC_SCOPES.changePaymentMeanToDacc,
        orderNumber,
        tagFlow: tagFlows.changePaymentMethod,
      }),
    billet: () =>
      change.fetchChangePaymentMean({ payMethod: { tpMethod: TYPES.BILLET }, order: orderNumber }),
  };
  const start = (mean = newMethod) => {
    if (mean) void startOf[mean]();
  };

  const begin = useNewest();
  const isAsking = useRef(false);
  const askAlone = async (question: () => Promise<void>) => {
    if (isAsking.current) return; // pressed again before the answer is on the screen
    isAsking.current = true;
    await question();
    isAsking.current = false;
  };

  const checkPrice = async (mean = newMethod) => {
    const isSamePrice = await change.fetchPaymentMeanPrice({
      oldPrice,
      oldPayMethod: paymentMean,
      newPayMethod: mean,
      _orderNumber: orderNumber,
    });
    if (isSamePrice) start(mean);
  };

  const checkMean = async (mean: PaymentMean) => {
    const isCurrent = begin();
    const answer = await checkEligibleCanSwitchPaymentMethod(paymentMeans[mean].code);
    await inFront(navigation);
    if (!isCurrent()) return;
    setNewMethod(mean);
    setDate(answer.newDom);
    const isCard = mean === PaymentMean.CREDIT_CARD;
    if (!answer.eligible) refError.current?.open();
    else if (isCard && status.isPostPaidCompliantWithPendingInvoice()) {
      refRestriction.current?.open();
    } else await checkPrice(mean);
  };

  const giveUp = () => {
    change.cancelChangeOrder(orderNumber);
    exitToPayments(navigation);
  };

  return {
    isDelinquent: status.isPostPaidDelinquent(),
    isBusy: [
      isLoading,
      change.fetchChangePaymentMethodLoading,
      card.sessionIdLoading,
      card.protocolLoading,
    ].includes(true),
    oldPrice,
    newPrice: change.newPrice,
    newMethod,
    /** The first charge with the new mean. */
    date,
    refError,
    refPrices,
    refRestriction,
    pick: (mean: PaymentMean) => askAlone(() => checkMean(mean)),
    checkPrice: () => askAlone(checkPrice),
    start,
    giveUp,
  };
}
