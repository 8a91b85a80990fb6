import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import {
  BlockByOrderTypeParameter,
  useBlockByOrderType,
} from '@/address-change/useBlockByOrderType';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { goToPaymentFeedback } from '@/core/navigation/shortcuts';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import { useAuthentication } from '@/core/session/Authentication';
import type { Contract } from '@/core/store/records';
import type { SheetRef } from '@/ui/sheets/Sheet';

import type { CustomerPaymentMethodStatusModel } from './orders/changeOrderModels';
import { navigateByOrderCode, resetToChangeStack } from './orders/navigateByOrderCode';
import { useEligilityForPaymentChange } from './orders/useEligilityForPaymentChange';
import { usePaymentOpenChangeOrder } from './orders/usePaymentOpenChangeOrder';
import {
  CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE,
  CHANGE_PAYMENT_METHOD_SERVICE_UNAVAILABLE,
} from './paymentResultTypes';
import { usePaymentDataChange } from './usePaymentDataChange';

/** What the customer can change about how the contract is paid. */
export function useMethodActions(contract: Partial<Contract>) {
  const { gpon = '', paymentMean, isProvisioning, statusDACC } = contract;
  const navigation = useNavigation<Navigation>();
  const { userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { fetchGetBlockByOrderType } = useBlockByOrderType();
  const eligibility = useEligilityForPaymentChange();
  const changeOrder = usePaymentOpenChangeOrder();
  const dataChange = usePaymentDataChange();
  const begin = useNewest();
  const [isAskingForOrders, setIsAskingForOrders] = useState(false);
  const [notYet, setNotYet] = useState<'method' | 'card' | 'debit'>('method');
  const notYetSheet = useRef<SheetRef>(null);
  const orderBlockErrorSheet = useRef<SheetRef>(null);
  const eligibilityErrorSheet = useRef<SheetRef>(null);

  /** Nothing can be changed before the installation. */
  function explainNotYet(what: typeof notYet) {
    setNotYet(what);
    notYetSheet.current?.open();
  }

  function changePaymentData() {
    const isCard = paymentMean === 'creditcard';
    if (isProvisioning) explainNotYet(isCard ? 'card' : 'debit');
    else if (isCard) dataChange.changeCardData();
    else dataChange.changeDaccInfo();
  }

  async function handleOpenChangeOrder(status: CustomerPaymentMethodStatusModel) {
    const isPostPaid = status.isPostPaid();
    if (isPostPaid && !getConfigAsBoolean(configNames.ENABLE_CHANGE_PAYMENT_POST_PAID_F36063))
      return goToPaymentFeedback(navigation, CHANGE_PAYMENT_METHOD_SERVICE_UNAVAILABLE);

    const isCurrent = begin();
    const order = await changeOrder.getOpenChangeOrder();
    await inFront(navigation);
    if (!isCurrent()) return;
    const { orderNumber } = order;
    navigateByOrderCode(navigation, order, () => {
      const screen = 'ChangePaymentMethodV2';
      if (!isPostPaid) return resetToChangeStack(navigation, screen, { paymentMean, orderNumber });
      navigation.navigate('ChangePaymentMethodStack', {
        screen,
        params: { paymentMean, orderNumber, customerPaymentStatus: status },
      });
    });
  }

  async function handleChangePaymentMethod() {
    const isCurrent = begin();
    const status = await eligibility.checkEligilityForPaymentChange();
    await inFront(navigation);
    if (!isCurrent()) return;
    if (isProvisioning) explainNotYet('method');
    else if (status.hasOtherError) eligibilityErrorSheet.current?.open();
    else await handleOpenChangeOrder(status);
  }

  function checkForOrderBlock() {
    return fetchGetBlockByOrderType(gpon, BlockByOrderTypeParameter.CHANGE_PAYMENT, {
      onLoading: setIsAskingForOrders,
      onError: () => orderBlockErrorSheet.current?.open(),
      onBlock: () =>
        goToPaymentFeedback(
          navigation,
          CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE,
          userInfo ?? undefined,
          undefined,
          'bloqueio_nao_e_possivel_prosseguir',
          tagFlows.changePaymentMethod,
        ),
      onSuccess: () => void handleChangePaymentMethod(),
    });
  }

  function onClickDACCKnowMore() {
    if (!statusDACC) return;
    const { alertType, bankName, agency, account, digit } = statusDACC;
    navigation.push('DaccRequestHistoryDetails', {
      type: `${paymentMean}_${alertType}`,
      bank: bankName,
      ag: agency,
      cc: [account, digit].filter(Boolean).join('-'),
    });
  }

  return {
    changePaymentData,
    checkForOrderBlock,
    handleChangePaymentMethod,
    onClickDACCKnowMore,
    isBusy: isAskingForOrders || eligibility.isLoading || changeOrder.isLoading,
    dataChange,
    notYet,
    notYetSheet,
    orderBlockErrorSheet,
    eligibilityErrorSheet,
  };
}
