import { useRef } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { refreshContracts } from '@/core/session/initialInfo';
import { useSelector } from '@/core/store/store';
import { getProtocolNavigationParamsWithCurrency } from '@/ui/results/protocolRows';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { broadbandOf } from '../planOffers';
import { fetchUpDownSellingConfirmation, type PlanChangeConfirmation } from '../planServices';
import { ACCEPTED, isRetention, refusals, resultOf } from './planDecisions';

/** Orders the chosen plan, and leads to the result or on through the change of address. */
export function usePlanOrder({ navigation, route }: ScreenProps<'UpDownSellingRequests'>) {
  const request = route.params;
  const { selectedOffer, offerFilter, paymentInfo } = request;
  const { fromChangeAddress, addressId, complements } = request;
  const contract = useSelector((state) => state.contract.contract);
  const { tagView } = useAnalytics();
  /** During a change of address the customer can come back here and confirm once more. */
  const accepted = useRef<PlanChangeConfirmation>(undefined);

  async function send() {
    const broadband = broadbandOf(contract);
    if (!contract || !broadband) throw new Error('The contract has no plan to change');
    return fetchUpDownSellingConfirmation(
      addressId,
      selectedOffer.adherenceFee,
      contract.gpon,
      selectedOffer.code,
      offerFilter,
      broadband.blockType,
      fromChangeAddress,
    );
  }

  async function order() {
    const answer = accepted.current ?? (await send());
    if (refusals.has(answer.code)) return answer;
    if (answer.code !== ACCEPTED) throw new Error(`The order was answered with ${answer.code}`);
    accepted.current = answer;
    await refreshContracts({ keepsSelected: true });
    return answer;
  }

  function showResult({ code, protocol }: PlanChangeConfirmation) {
    const { downloadSpeed: speed, showcasePrice } = selectedOffer;
    const speedText = speed > 0 ? texts.getMegaLowerCaseSpeedText({ speed }) : undefined;
    const billDue = contract?.paymentInfo?.[0]?.formatedDate;
    const isAccepted = code === ACCEPTED;
    navigateAndClearStack(navigation, 'UpDownSellingFeedback', {
      type: resultOf(code, request, contract),
      dueDate: contract?.dueDateInfo?.dueDate,
      paymentInfo,
      offerFilter,
      ...(isAccepted &&
        getProtocolNavigationParamsWithCurrency(
          speedText,
          protocol,
          showcasePrice,
          offerFilter,
          billDue,
        )),
    });
    if (isAccepted && isRetention(request) && speedText) tagView(speedText);
  }

  return useRetryableRequest(order, {
    onAnswer(answer) {
      if (!fromChangeAddress) return showResult(answer);
      // The move goes on even when the company names another open order.
      navigation.navigate('ChangeAddressAvailable', {
        addressId,
        complements,
        customerOption: 'agendamento',
        protocolNumber: answer.protocol,
        fromChangeAddress,
        selectedOffer,
      });
    },
  });
}
