/*
 * Shows the timeline of a repair with the buttons its visit allows. Timeline and option arrive
 * ready in the route params; the option selects the buttons, and remote config can hide those for
 * moving and cancelling. Booking and moving both start `booking.run`, while cancelling opens a
 * prompt first, whose secondary button starts `cancellation.run`. Both requests come from
 * useVisitChanges; each has its own retry sheet, and they share one loading overlay.
 */
import { useEffect, useRef } from 'react';

import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { configNames, useAnalytics, useAuthentication, useRemoteConfig } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { TitleText } from '@/ui/atoms/texts';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import {
  tagClickNotPossibleScheduleModal,
  tagVisualizeNotPossibleScheduleModal,
} from '../booking/bookingTags';
import { RepairTimelineOrganism } from '../RepairTimelineOrganism';
import { tagClickVisitRepairHistory, tagScreenRequestStatus } from '../requests/requestTags';
import { TecIsGoingDialogOrganism } from '../TecIsGoingDialogOrganism';
import { GETSLOTS_OPTIONS } from '../visit';
import { VisitPage } from '../VisitPage';
import { useVisitChanges } from './useVisitChanges';

/** The timeline of a repair, and what can still be done about its visit. */
export function RepairStatusHistory(props: ScreenProps<'RepairStatusHistory'>) {
  // Without an option no button is shown. That is the case after "Concluído", for which
  // visitOptionOf returns undefined.
  const { customerOption, repairTimelineData } = props.route.params;
  // The last entry is the current status, as in timelineOf, which leaves only the last step open.
  // An empty list gives undefined here, and then no status is tagged.
  const lastStatus = repairTimelineData.at(-1)?.title;
  // Rescheduling stands for a visit that is booked: visitOptionOf returns it for "Agendamento
  // confirmado" and "Reagendamento confirmado". It opens the way to both moving and cancelling.
  const isBooked = customerOption === GETSLOTS_OPTIONS.rescheduling;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { getConfigAsBoolean } = useRemoteConfig();
  const { changeScreen, tagView } = useAnalytics();
  const { booking, cancellation, tecIsGoingSheet } = useVisitChanges(props);
  const cancelPrompt = useRef<SheetRef>(null);

  // Kept apart from the effect on the status, so that a company flag that arrives late does not
  // count the screen view twice.
  useEffect(() => {
    changeScreen('detalhamento_do_pedido', 'solicitacao_em_andamento');
    tagView('Reparo');
  }, [changeScreen, tagView]);
  // This one does run again when the status or the company flag changes, because the tag carries
  // both.
  useEffect(() => {
    if (lastStatus) tagScreenRequestStatus(lastStatus, isCompany);
  }, [lastStatus, isCompany]);

  // Serves the first booking and the move alike. The title only tells the tag which button was
  // pressed; useVisitChanges reads the option from the route itself.
  const book = (title: string) => {
    tagClickVisitRepairHistory(lastStatus, title, isCompany);
    // The promise is not awaited: what follows an answer is in the hook's `onAnswer`, and a repeat
    // goes through the retry sheet.
    void booking.run();
  };

  return (
    <VisitPage
      testID="RepairStatusHistoryTemplate"
      bar={<ActionBarArrow />}
      buttons={
        <>
          {customerOption === GETSLOTS_OPTIONS.scheduling && (
            <ButtonPrimary
              testID="agendar_visita_button"
              title={texts.getScheduleVisitText()}
              onPress={() => book(texts.getScheduleVisitText())}
            />
          )}
          {isBooked && getConfigAsBoolean(configNames.ENABLE_RESCHEDULE_REPAIR) && (
            <ButtonPrimary
              testID="reagendar_visita_button"
              tagId="btn_reagendar_reparo"
              title={texts.getRescheduleVisitText()}
              onPress={() => book(texts.getRescheduleVisitText())}
            />
          )}
          {isBooked && getConfigAsBoolean(configNames.ENABLE_CANCEL_REPAIR) && (
            <ButtonHyperLink
              testID="cancelar_visita_button"
              tagId="btn_cancelar_reparo"
              title={texts.getCancelVisitText()}
              onPress={() => {
                tagClickVisitRepairHistory(lastStatus, texts.getCancelVisitText(), isCompany);
                // Nothing is cancelled yet. The request starts from the prompt's secondary button;
                // the primary one, which keeps the visit, is given no handler here.
                cancelPrompt.current?.open();
              }}
            />
          )}
        </>
      }
    >
      <TitleText
        textContent={texts.getRepairText()}
        fontSize={16}
        fontFamily={fontFamily.simplonBold}
      />
      <RepairTimelineOrganism timelineData={repairTimelineData} />
      <LoadingOverlay isVisible={booking.loading || cancellation.loading} />
      <RetrySheet {...booking} testID="try_again_schedule_or_reschedule" />
      <RetrySheet {...cancellation} testID="try_again_cancel" />
      <DefaultDialogOrganism
        refRBSheet={cancelPrompt}
        hasCloseIcon={false}
        title={texts.getWantToCancelText()}
        subTitle={texts.getYourAppointmentWillBeCancelledText()}
        primaryButtonText={texts.getProceedTechnicalVisitText()}
        primaryButtonTestID="continue_with_scheduling_primary_button"
        secondaryButtonText={texts.getCancelTechnicalVisitText()}
        secondaryButtonTestID="cancel_confirmation_secondary_button"
        onPressSecondary={() => void cancellation.run()}
      />
      <TecIsGoingDialogOrganism
        refRBSheet={tecIsGoingSheet}
        title={texts.getUnableCancelVisitText()}
        onOpen={tagVisualizeNotPossibleScheduleModal}
        onPressPrimary={() => {
          // Reached after a cancellation answered with status "9998", the one answer that opens
          // this sheet and leaves the stack as it was.
          exitToHome(props.navigation);
          tagClickNotPossibleScheduleModal();
        }}
      />
    </VisitPage>
  );
}

/**
 * Typed after `booking`, but `cancellation` is spread into the sheet as well, so both must keep
 * these two fields. The other fields that the spread brings along, such as `loading`, are ignored.
 */
type Request = Pick<ReturnType<typeof useVisitChanges>['booking'], 'refRBSheet' | 'retry'>;

/**
 * Sheet and `retry` belong to the same request. With one sheet for each, a retry after a failed
 * cancellation repeats the cancellation and not the booking.
 */
const RetrySheet = ({ refRBSheet, retry, testID }: Request & { testID: string }) => (
  <NetworkErrorDialogOrganism
    refRBSheet={refRBSheet}
    attemptsRetryTimes={2}
    outlinedButtonTestID={testID}
    onPressPrimary={retry}
  />
);
