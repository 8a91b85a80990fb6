/*
 * Lets the customer choose a reason, asks for confirmation and sends the cancellation of the
 * visit. The dropdown opens a sheet whose choice lands in `currSelection`; that enables the page's
 * button, which opens the confirmation sheet, and only that sheet's primary button sends the
 * request. Success and failure both lead to a result screen, while the sheet's second button goes
 * home without cancelling.
 */
import { useEffect, useRef, useState } from 'react';

import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText } from '@/ui/atoms/texts';
import { DropDown } from '@/ui/inputs/DropDown';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { OptionSheet } from '@/ui/sheets/OptionSheet';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import * as result from '../changeAddressResultTypes';
import { showOnlyResult } from '../results/showResult';
import { StepTemplate } from '../steps/StepTemplate';
import * as tags from './historyTags';
import { cancelChangeAddressSchedule } from './orderServices';

/** Cancels the installation visit, for one of the reasons that the company knows. */
export function ChangeAddressCancelScheduleScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressCancelScheduleScreen'>) {
  // The reasons are optional, since the work order may come without them; the sheet then has no
  // options and the button stays disabled. Entries without `valor` are left out further down:
  // `[{}, { valor: 'A' }]` gives one option.
  const { cancellationReasons = [], protocolNumber } = route.params;
  const refRBSheetDropDown = useRef<SheetRef>(null);
  const confirmSheet = useRef<SheetRef>(null);
  // Holds the chosen text itself, which is sent as the reason.
  const [currSelection, setCurrSelection] = useState('');
  // With an empty dependency list the view is tagged on mounting, not again on each choice of a
  // reason.
  useEffect(() => tags.tagScreenChangeAddressCancelVisit(), []);

  // A failure is a result too: the customer is asked to call, not to try again.
  const { run, loading } = useRetryableRequest(
    () =>
      cancelChangeAddressSchedule('addressChangeCancellation', protocolNumber, currSelection).then(
        (answer) => ({
          type: result.CHANGE_ADDRESS_CANCEL_SCHEDULE_SUCCESS,
          ...getProtocolNavigationParams(answer?.protocol),
        }),
        () => ({
          type: result.CHANGE_ADDRESS_CANCEL_SCHEDULE_ERROR,
          existingProtocol: protocolNumber,
        }),
      ),
    { onAnswer: (outcome) => showOnlyResult(navigation, outcome) },
  );

  return (
    <>
      <StepTemplate
        title={texts.getWhyDoYouWantToCancelVisitText()}
        buttons={
          <ButtonPrimary
            title={texts.getConfirmCancellationText()}
            disabled={currSelection === ''}
            onPress={() => {
              // Nothing is sent yet: this leads to the sheet, where the customer can still turn
              // back.
              tags.tagClickChangeAddressCancelVisitConfirm();
              confirmSheet.current?.open();
            }}
          />
        }
      >
        <MessageText textContent={texts.getTellUsToImproveOurServicesText()} />
        <SubtitleText textContent={texts.getCancellationReasonText()} fontSize={16} />
        <DropDown
          placeholder={texts.getSelectCancellationReasonText()}
          preselected={currSelection}
          onPressHeader={() => refRBSheetDropDown.current?.open()}
        />
      </StepTemplate>
      <LoadingOverlay isVisible={loading} />
      <OptionSheet
        refRBSheet={refRBSheetDropDown}
        label={texts.getCancellationReasonText()}
        options={cancellationReasons.flatMap(({ valor }) => valor || [])}
        textOf={String}
        onChoose={(chosen) => {
          tags.tagClickChangeAddressCancellationReason(chosen);
          setCurrSelection(chosen);
        }}
      />
      <DefaultDialogOrganism
        refRBSheet={confirmSheet}
        height={300}
        closeOnDragDown
        title={texts.getAreYouSureCancelVisitText()}
        onOpen={tags.tagVisualizeChangeAddressCancelVisitConfirmBS}
        primaryButtonText={texts.getConfirmCancellationText()}
        onPressPrimary={() => {
          // No retry sheet is drawn on this screen, because a rejected request is turned into an
          // outcome with the existing protocol before `run` sees it.
          tags.tagClickChangeAddressCancelVisitConfirmBS();
          void run();
        }}
        secondaryButtonText={texts.getGiveUpCancellationText()}
        onPressSecondary={() => {
          // Giving up leaves for home instead of just closing the sheet.
          tags.tagClickChangeAddressCancelVisitQuitBS();
          exitToHome(navigation);
        }}
      />
    </>
  );
}
