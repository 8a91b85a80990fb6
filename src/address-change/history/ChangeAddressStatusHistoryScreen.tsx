/*
 * Draws the timeline of a change of address and offers to reschedule or cancel while the request
 * is open. The title of the last step and two remote switches decide which buttons appear. Both
 * actions go through `useChangeAddress` and share its loading state and error sheet, so
 * `isRescheduling` records which one was pressed last.
 */
import { useEffect, useRef, useState } from 'react';

import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { chatFlows, configNames, useRemoteConfig } from '@/hooks';
import { RepairTimelineOrganism } from '@/repairs/RepairTimelineOrganism';
import { TecIsGoingDialogOrganism } from '@/repairs/TecIsGoingDialogOrganism';
import { GETSLOTS_OPTIONS } from '@/repairs/visit';
import { ButtonHyperLink, ButtonSecondary } from '@/ui/atoms/buttons';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { StepTemplate } from '../steps/StepTemplate';
import * as tags from './historyTags';
import { useChangeAddress } from './useChangeAddress';

/**
 * Compared with the timeline's titles word for word, so another wording there would bring the
 * buttons back on a finished request.
 */
const ended = ['Solicitação cancelada', 'Solicitação concluída'];
/** Then it is the company that calls to agree on a new day. */
const withTheCompany = 'Pendência Técnica';

/** How a change of address stands, and what the customer can still do about it. */
export function ChangeAddressStatusHistoryScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressStatusHistory'>) {
  const { addressChangeTimelineData, protocolNumber } = route.params;
  const { getConfigAsBoolean } = useRemoteConfig();
  const technicianSheet = useRef<SheetRef>(null);
  const [isRescheduling, setIsRescheduling] = useState(false);
  // The hook runs this callback instead of navigating when the work order says that the technician
  // is on the way.
  const { consultWorkOrderStatus, getCancellationProtocol, loading, refRBSheet } = useChangeAddress(
    () => {
      tags.tagVisualizeChangeAddressRechedVisitBS();
      technicianSheet.current?.open();
    },
  );
  useEffect(() => tags.tagScreenChangeAddressDetail(), []);

  // Only the last step counts. An empty timeline gives an empty title, which is treated as open.
  const status = addressChangeTimelineData.at(-1)?.title ?? '';
  const isOpen = !ended.includes(status);
  const showCancel = isOpen && getConfigAsBoolean(configNames.ENABLE_CHANGE_ADDRESS_CANCEL);
  // With both switches on, 'Pendência Técnica' leaves only the cancelling, 'Pendência Cliente'
  // gives both buttons and 'Solicitação concluída' neither.
  const showReschedule =
    isOpen &&
    status !== withTheCompany &&
    getConfigAsBoolean(configNames.ENABLE_CHANGE_ADDRESS_RESCHEDULING);

  function reschedule() {
    tags.tagClickChangeAddressRescheduleVisit();
    // Has to be set for each action, since the error sheet uses it to pick the function to repeat.
    // The retry calls that whole function, so the click is tagged again as well.
    setIsRescheduling(true);
    return consultWorkOrderStatus(GETSLOTS_OPTIONS.rescheduling, protocolNumber);
  }
  function cancel() {
    tags.tagClickChangeAddressCancelVisit();
    setIsRescheduling(false);
    // Cancels nothing by itself: the hook opens a protocol and shows the result that goes with it.
    // The status of the work order isn't asked on this path.
    return getCancellationProtocol(protocolNumber);
  }

  return (
    <>
      <StepTemplate
        title={texts.getSchedulingText()}
        buttons={
          <>
            {showReschedule && (
              <ButtonSecondary title={texts.getRescheduleVisitText()} onPress={reschedule} />
            )}
            {showCancel && (
              <ButtonHyperLink title={texts.getCancelRequestText()} onPress={cancel} />
            )}
          </>
        }
      >
        <RepairTimelineOrganism timelineData={addressChangeTimelineData} />
      </StepTemplate>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={refRBSheet}
        onPressRetry={isRescheduling ? reschedule : cancel}
        attemptsRetryTimes={1}
        userFlow={chatFlows.ADDRESS_CHANGE}
        existingProtocol={protocolNumber}
      />
      <TecIsGoingDialogOrganism
        refRBSheet={technicianSheet}
        title={texts.getNotPossibleToRescheduleTheVisitText()}
        onPressPrimary={() => {
          tags.tagClickChangeAddressRechedVisitBS();
          exitToHome(navigation);
        }}
      />
    </>
  );
}
