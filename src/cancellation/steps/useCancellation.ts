/*
 * Provides the two requests around a cancellation: the first gathers what the confirmation shows,
 * the second sends the cancellation. Pressing a contract switches the store to it, loads its
 * reasons, due date and payment status, then stores that status and opens the confirmation.
 * Confirming sends the request and turns either outcome into params for the result screen. Both
 * run through useRetryableRequest, whose loading flags are passed on to the screens.
 */
import { useNavigation } from '@react-navigation/native';
import { isAxiosError } from 'axios';

import type { Navigation } from '@/core/navigation/navigation';
import { withinSession } from '@/core/session/tokenRecord';
import { setContract, switchContract } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { getCompliantPaymentStatus } from '@/plans/planServices';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { fetchSvaSvodCancelingReasons } from '../addonCancelServices';
import {
  addonKindOf,
  cancelledProductOf,
  complianceTypeOf,
  trialStatusOf,
} from '../customerStatus';
import { cancellingRequest, getDomDateInfo } from '../fibreCancelServices';
import { getProtocolNavigationParams } from '../results/cancelRows';
import { showResult } from './cancelExits';
import type { CancelConfirmationParams, Cancellation, CancelResultParams } from './cancelParams';
import { screenNames } from './cancelTags';

/** What the confirmation shows about the contract's first product. On this way everybody counts as pre-paid. */
async function prepare(contract: Contract) {
  const product = cancelledProductOf(contract, contract.products?.[0]);
  const kind = addonKindOf(product);
  // Without an add-on kind no reasons are fetched, and the value stays undefined.
  const isListReasons = kind && (await withinSession(fetchSvaSvodCancelingReasons(kind)));
  const due = await withinSession(getDomDateInfo(contract.billInfo));
  // An answer that lacks the date, such as {}, makes the beginning fail, so no confirmation opens.
  // No answer at all is let through, and the confirmation then gets no date.
  if (due && !due.dueDateInfo) throw new Error('The due date is missing');
  const compliantPayment = await getCompliantPaymentStatus(contract.gpon);
  // A trial period takes precedence over the payment status and the loyalty period.
  const status = product?.isTrialPeriod
    ? trialStatusOf(false)
    : complianceTypeOf(false, compliantPayment, product);
  // An add-on is shown under its kind with a fine of '0'; for the fibre the status and the
  // product's own fine are used.
  const params: CancelConfirmationParams = {
    type: kind ?? status,
    penaltyValue: kind ? '0' : product?.cancellationFine,
    isListReasons,
    productName: product?.name,
    productDetail: product,
    dueDateInfo: due?.dueDateInfo,
  };
  return { params, compliantPayment };
}

/**
 * Both the status 400 and the error code must match; any other failure counts as a plain error.
 */
const isAlreadyOpen = (failure: unknown) =>
  isAxiosError<{ error?: string } | undefined>(failure) &&
  failure.response?.status === 400 &&
  failure.response.data?.error === 'PROTOCOL_ALREADY_OPEN';

/** Cancels, and answers the result to show. */
function send({ subReason, phone, infos, ...rest }: Cancellation): Promise<CancelResultParams> {
  // A failed request is turned into a result instead of a rejection. An already open protocol is
  // reported as a cancellation in progress, not as an error.
  return cancellingRequest({
    reason: subReason?.reason,
    subreason: subReason?.title ?? '',
    phone,
    telefone1: phone,
    secondPhone: rest.secondPhone,
    EmailSecundario: rest.email,
    hasMulct: rest.hasMulct,
  }).then(
    (protocol) => ({
      ...getProtocolNavigationParams(infos, protocol),
      type: infos?.type,
      productInfo: infos,
      tagName: screenNames.cancelled,
      tagFlow: rest.currentFlow,
    }),
    (failure) =>
      isAlreadyOpen(failure)
        ? { type: 'CANCELATION_IN_PROGRESS' }
        : { type: 'AN_ERROR_OCCURRED', tagName: screenNames.failed },
  );
}

/** The beginning and the end of a cancellation. A beginning that fails leaves the screen as it is. */
export function useCancellation() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const contracts = useSelector((state) => state.contract.contracts);

  const start = useRetryableRequest(
    (contract: Contract) => {
      // Comes before the requests of prepare, and is not undone here when one of them fails.
      dispatch(switchContract(contract.gpon));
      return prepare(contract);
    },
    {
      sheetDelay: 0, // there is none
      onAnswer({ params, compliantPayment }, contract) {
        // The payment status is in the store before the confirmation opens.
        dispatch(setContract({ ...contract, compliantPayment }));
        navigation.navigate('CancelProductConfirmation', params);
      },
    },
  );
  // As send resolves for a refused request too, onAnswer also shows the error result.
  const request = useRetryableRequest(send, {
    onAnswer: (result) => showResult(navigation, result),
  });

  return {
    contracts,
    loadingCancel: start.loading,
    isCancellingLoading: request.loading,
    /** Selects the contract and opens the confirmation. */
    onPressCancel: (contract: Contract) => {
      // A contract without a first product is ignored: no switch, no request.
      if (contract.products?.[0]) void start.run(contract);
    },
    onConfirmCancellation: (cancellation: Cancellation) => void request.run(cancellation),
  };
}
