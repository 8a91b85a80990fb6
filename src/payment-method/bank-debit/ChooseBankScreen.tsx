/*
 * Runs the entry of a bank account as one route with inner steps. `entry` collects the partial
 * data and `step` selects what is drawn; the order of the steps comes from `bankSteps`. When the
 * entry is complete and continuing was asked for, `setInfo` opens the confirmation with the
 * account, the scope, the protocol of the bank list and the order number. The arrow and the
 * hardware back button share `goBack`, so both walk the steps before leaving the screen.
 */
import { useRef, useState } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { useChangePaymentMethod } from '../orders/useChangePaymentMethod';
import { type BankStep, bankSteps } from './bankSteps';
import { ChooseBankOrganismNewDesign } from './ChooseBankOrganismNewDesign';
import {
  completeDaccInfo,
  type DaccEntry,
  type DaccUpdate,
  isBranchless,
  updateDaccEntry,
} from './daccInfo';
import { DACC_SCOPES } from './useDaccChange';

/** The account to be debited, entered in three steps: bank, branch, account with its check digit. */
export function ChooseBankScreen({ navigation, route }: ScreenProps<'ChooseBankScreen'>) {
  const { banks, scope, orderNumber } = route.params;
  const { changeScreen } = useAnalytics();
  const paymentMean = useSelector((state) => state.contract.contract?.paymentMean);
  const { fetchOpenChangeOrder, fetchChangePaymentMethodLoading } = useChangePaymentMethod({
    paymentMean,
  });
  const bankSheet = useRef<SheetRef>(null);
  const [step, setStep] = useState<BankStep>('bank');
  const [entry, setEntry] = useState<DaccEntry>({});

  const [seenParams, setSeenParams] = useState(route.params);
  // Compares by identity, so a new params object is handled once, even if it again carries
  // `resetBankInfo`. Setting state during render makes React render anew at once, before the old
  // entry is shown; storing the params first keeps that from looping.
  if (seenParams !== route.params) {
    setSeenParams(route.params);
    if (route.params.resetBankInfo) {
      setStep('bank');
      setEntry({});
    }
  }

  const setInfo = (update: DaccUpdate) => {
    const updated = updateDaccEntry(entry, update);
    setEntry(updated);
    // Works on `updated`, because `entry` keeps its old value until the next render.
    const info = completeDaccInfo(updated);
    // Both conditions are needed: a complete entry waits for the customer to go on, and an
    // incomplete one stays on its step.
    if (!update.shouldContinue || !info) return;
    const { protocol } = banks;
    navigation.navigate('DaccChangeConfirmation', { info, scope, protocol, orderNumber });
  };

  // The steps share one route, so the change of screen is reported here by hand.
  const goTo = (next: BankStep) => {
    changeScreen(bankSteps[next].screenName);
    setStep(next);
  };
  // Without a `previous` step, going back leaves the screen. Without a `next` one, Continue sends
  // an update holding just `shouldContinue`, which has the stored entry checked for completeness.
  const { previous, next } = bankSteps[step];

  const goBack = () => {
    if (!previous) {
      goBackOrHome(navigation);
      return;
    }
    goTo(previous);
    // Returning to the list of banks drops the whole entry, so a branch or account typed for one
    // bank is not carried over to another.
    if (previous === 'bank') setEntry({});
  };
  useHardwareBack(goBack);

  const payOtherwise = () => {
    // Closed first, as the sheet would otherwise still be open while the order is fetched or the
    // screen is left.
    bankSheet.current?.close();
    if (scope === DACC_SCOPES.changeDacc) void fetchOpenChangeOrder();
    // The means are chosen on the first screen, where the change order is open already.
    else navigation.popToTop();
  };

  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getUpdateDaccText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" onGoBack={goBack} />}
    >
      <ChooseBankOrganismNewDesign
        banks={banks}
        info={entry}
        setInfo={setInfo}
        step={step}
        continueHandler={() => (next ? goTo(next) : setInfo({ shouldContinue: true }))}
        goToChangePaymentMethod={payOtherwise}
        refRBSheet={bankSheet}
        isUserEnableToChangeAgency={!isBranchless(entry.bank)}
        isUserEnableToChangeCheckDigit={!isBranchless(entry.bank)}
      />
      <LoadingOverlay isVisible={fetchChangePaymentMethodLoading} />
    </DefaultScreenWrapper>
  );
}
