/*
 * Runs two checks in a row and turns their outcome into a screen or an error sheet.
 * `handleFetchBlockByOrderType` asks for open orders first and, when none blocks, goes on to
 * `navigateToChangeAddressStack`, which asks for eligibility. Both are returned, because each
 * check has its own error sheet and a retry of the second need not repeat the first. `loading`
 * joins the flags of the two checks.
 */
import { useRef, useState } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { goToAddressFeedbackByStack } from '@/core/navigation/shortcuts';
import { tagNames } from '@/core/navigation/tagConstants';
import { useNewest } from '@/core/navigation/useNewest';
import type { OrderType } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';

import * as result from './changeAddressResultTypes';
import { checkAddressChangeEligibility } from './changeAddressServices';
import { BlockByOrderTypeParameter, useBlockByOrderType } from './useBlockByOrderType';

type Eligibility = NonNullable<Awaited<ReturnType<typeof checkAddressChangeEligibility>>>;

/**
 * The reason is read differently on either side of eligibility. An eligible customer with
 * `HAS_VOIP` gets that result and otherwise the free path; one who is not eligible gets the
 * financial block if that is the reason, and for whatever else, an unknown or absent reason
 * included, `HAS_OPEN_MUDEND`.
 */
function resultOf({ isEligible, reason }: Eligibility) {
  if (isEligible) {
    return reason === 'HAS_VOIP' ? result.HAS_VOIP : result.AVOID_BEING_WITHOUT_INTERNET;
  }
  return reason === 'HAS_FINANCIAL_BLOCK' ? result.HAS_FINANCIAL_BLOCK : result.HAS_OPEN_MUDEND;
}

/** The first step of every change of address: whether the customer may begin one, and if not, why. */
export function useChangeAddressProduct({ navigation }: { navigation: Navigation }) {
  const gpon = useSelector(({ contract }) => contract.contract?.gpon) ?? '';
  const { getConfigAsBoolean } = useRemoteConfig();
  const { changeScreen } = useAnalytics();
  const { fetchGetBlockByOrderType } = useBlockByOrderType();
  const begin = useNewest();
  const [isGuarding, setIsGuarding] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const refRBSheetBlockByOrder = useRef<SheetRef>(null);
  const refRBSheetChangeAddress = useRef<SheetRef>(null);

  const showResult = (type: string, tagName?: string) =>
    navigateAndClearStack(navigation, 'ChangeAddressStack', {
      screen: 'ChangeAddressFeedback',
      params: { type, tagName },
    });

  async function checkEligibility() {
    // Taken before the wait, so that an answer overtaken by a newer check neither navigates nor
    // opens the error sheet.
    const isCurrent = begin();
    const answer = await checkAddressChangeEligibility(gpon);
    if (!isCurrent()) return;
    // With this switch on, the content of the answer does not matter, not even an absent one. A
    // rejected request still ends in the error sheet, since it leaves this function earlier.
    if (getConfigAsBoolean(configNames.ENABLE_CHANGE_ADDRESS_MUDEND)) {
      showResult(result.HAS_NO_MUDEND);
      changeScreen('alterar_endereco_pelo_app_insucesso', 'alterar_endereco');
      return;
    }
    // Thrown so that an empty answer takes the same way as a failed request: the catch in
    // `navigateToChangeAddressStack`.
    if (!answer) throw new Error('It is not known whether the address can be changed');
    const type = resultOf(answer);
    const isFree = type === result.AVOID_BEING_WITHOUT_INTERNET;
    showResult(type, isFree ? tagNames.avoidBeingWithoutInternet : undefined);
  }

  function navigateToChangeAddressStack() {
    setIsChecking(true);
    // The catch stands before the last step, so the loading flag is cleared after a failure too.
    void checkEligibility()
      .catch(() => refRBSheetChangeAddress.current?.open())
      .then(() => setIsChecking(false));
  }

  function handleFetchBlockByOrderType(
    orderType: OrderType = BlockByOrderTypeParameter.CHANGE_ADDRESS_TRIM,
  ) {
    return fetchGetBlockByOrderType(gpon, orderType, {
      onLoading: setIsGuarding,
      onError: () => refRBSheetBlockByOrder.current?.open(),
      onBlock: () =>
        goToAddressFeedbackByStack(
          navigation,
          result.CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE,
          'bloqueio_nao_e_possivel_prosseguir',
        ),
      onSuccess: navigateToChangeAddressStack,
    });
  }

  return {
    handleFetchBlockByOrderType,
    navigateToChangeAddressStack,
    loading: isGuarding || isChecking,
    refRBSheetBlockByOrder,
    refRBSheetChangeAddress,
  };
}
