/*
 * Shows the account for a last check and sends it in one of two ways, chosen by `scope`. A change
 * of bank data goes through `changeBankData`, and `showResult` turns the answer into a result
 * screen. Otherwise the payment method itself is changed through `fetchChangePaymentMean`, with
 * the order number from the route. Dialogs cover the network error, an invalid account and the
 * wish to cancel.
 */
import { useRef } from 'react';

import { exitToPayments } from '@/core/navigation/exits';
import { navigateAndClearStack, type Routes, type ScreenProps } from '@/core/navigation/navigation';
import type { Contract } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { useChangePaymentMethod } from '../orders/useChangePaymentMethod';
import { getPaymentMethodDescription, TYPES } from '../paymentMeans';
import {
  CHANGE_DACC_CONFIRMATION_ERROR,
  CHANGE_DACC_SUCCESS,
  settingFailChangeDACC,
} from '../paymentResultTypes';
import { changeDaccInfo } from './bankDebitServices';
import { CancelDaccDialog } from './CancelDaccDialog';
import { DaccChangeConfirmationOrganism } from './DaccChangeConfirmationOrganism';
import { enterOtherAccount } from './daccInfo';
import { InvalidAccountDialog } from './InvalidAccountDialog';
import { DACC_SCOPES } from './useDaccChange';

async function changeBankData({ info, protocol }: Routes['DaccChangeConfirmation']) {
  // The protocol number must go with the account, so nothing is sent without it. Inside an async
  // function the throw reaches the caller as a rejected promise.
  if (!protocol?.number) throw new Error('The list of banks came without a protocol');
  return changeDaccInfo(info, protocol.number);
}

/** The result of a change of bank data; a failure lies above the data, which can be sent again. */
function showResult(
  { navigation, route }: ScreenProps<'DaccChangeConfirmation'>,
  userInfo: Partial<Contract>,
  answer: Awaited<ReturnType<typeof changeBankData>>,
) {
  const { protocol } = route.params;
  // Success has to be stated: no answer, an error, or a `daccInfoValid` that is false or missing
  // all count as failure. An answer with `daccInfoValid` true and an error still fails.
  if (!answer || Boolean(answer.error) || answer.daccInfoValid !== true) {
    const type = settingFailChangeDACC(userInfo);
    navigation.navigate('FeedbackChangePaymentDacc', { type, protocol, userInfo });
    return;
  }
  const { keyValues } = getProtocolNavigationParams(protocol);
  // Clearing the stack keeps the customer from going back and sending the same account again. The
  // data may still need confirmation here, which changes the type of the result and adds the
  // protocol.
  navigateAndClearStack(
    navigation,
    'FeedbackChangePaymentDacc',
    answer.isConfirmationRequired === true
      ? { type: CHANGE_DACC_CONFIRMATION_ERROR, protocol, keyValues, userInfo }
      : { type: CHANGE_DACC_SUCCESS, keyValues, userInfo },
  );
}

/** A last look at the account before it is sent. */
export function DaccChangeConfirmation(props: ScreenProps<'DaccChangeConfirmation'>) {
  const { navigation, route } = props;
  const { scope, info, orderNumber } = route.params;
  // With no contract in the store an empty one stands in, so fields such as `paymentMean` read as
  // undefined instead of throwing.
  const contract: Partial<Contract> = useSelector((state) => state.contract.contract) ?? {};
  const invalidAccountSheet = useRef<SheetRef>(null);
  const cancelSheet = useRef<SheetRef>(null);
  const { fetchChangePaymentMean, cancelChangeOrder, fetchChangePaymentMethodLoading } =
    useChangePaymentMethod({ refRBSheetInvalidInfo: invalidAccountSheet });

  // The account travels in two shapes, as the flat bank fields of `payMethod` and whole as
  // `daccInfo`. A change to its fields has to be made in both; note that `branch` is sent as
  // `bankAgency`.
  const meanChange = useRetryableRequest(() =>
    fetchChangePaymentMean({
      payMethod: {
        tpMethod: TYPES.DACC,
        bankAccount: info.account,
        bankDigit: info.digit,
        bankAgency: info.branch,
        bankCode: info.bank.code,
        bankName: info.bank.name,
      },
      daccInfo: info,
      order: orderNumber,
    }),
  );
  // `run` receives the route params when the customer confirms, and `retry` is bound to the button
  // of the network error dialog.
  const { run, retry, loading, refRBSheet } = useRetryableRequest(changeBankData, {
    sheetDelay: 0,
    onAnswer: (answer) => showResult(props, contract, answer),
  });

  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getUpdateDaccText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" />}
    >
      <DaccChangeConfirmationOrganism
        info={info}
        onPressConfirm={() =>
          void (scope === DACC_SCOPES.changeDacc ? run(route.params) : meanChange.run())
        }
        onPressCancel={() => cancelSheet.current?.open()}
      />
      <LoadingOverlay isVisible={loading || fetchChangePaymentMethodLoading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        tagId="modal_ops_algo_deu_errado"
        onPressPrimary={retry}
      />
      <InvalidAccountDialog
        refRBSheet={invalidAccountSheet}
        onChooseAnother={() => enterOtherAccount(navigation)}
        onHaveNoOther={() => navigateAndClearStack(navigation, 'AccountNotAvailable')}
      />
      <CancelDaccDialog
        refRBSheet={cancelSheet}
        currentPaymentMethod={getPaymentMethodDescription(contract.paymentMean)}
        onCancel={() => {
          // The order is cancelled without waiting for an outcome. The sheet is closed while this
          // screen is still there, and then the flow is left for the payments.
          cancelChangeOrder(orderNumber);
          cancelSheet.current?.close();
          exitToPayments(navigation);
        }}
      />
    </DefaultScreenWrapper>
  );
}
