/*
 * Holds back the request for periods until the customer has ticked that an adult will be present.
 * Pressing the button hands the route's parameters to `fetchSlots`, and the hook's `loading`,
 * `retry` and sheet references drive the overlay and the dialogs below the page. The same screen
 * serves a first booking and a rescheduling, told apart by `isFirst`, which changes the button's
 * title and what is reported. Leaving through the bar opens a sheet that asks for confirmation
 * before going home.
 */
import { useRef, useState } from 'react';

import { reflow } from '@/core/format/text';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { scheduleClearAttempts } from '@/core/store/scheduleSlotsSlice';
import { useDispatch } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { AdultCheckBox } from '@/repairs/AdultCheckBox';
import { useGetSlots } from '@/repairs/useGetSlots';
import { GETSLOTS_OPTIONS } from '@/repairs/visit';
import { VisitPage } from '@/repairs/VisitPage';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { NewDialogOrganism } from '@/ui/sheets/NewDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { TechnicianOnWaySheet } from './TechnicianOnWaySheet';
import * as tags from './visitTags';

/** Before any period is offered, the customer promises that an adult will be there. */
export function ChangeAddressAgeWarningScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressAgeWarning'>) {
  const visit = route.params;
  // Whatever option is not `scheduling` is handled as a rescheduling.
  const isFirst = visit.customerOption === GETSLOTS_OPTIONS.scheduling;
  const dispatch = useDispatch();
  const { tagClick } = useAnalytics();
  const exitSheet = useRef<SheetRef>(null);
  const technicianSheet = useRef<SheetRef>(null);
  // The promise lives in this component alone: it unlocks the button, but is not part of what
  // `fetchSlots` receives.
  const [hasAdult, setHasAdult] = useState(false);
  // The hook gets the technician sheet and its tag from here, because that case is told in the
  // words of this flow. In return, `refRBSheet` must reach the network dialog below, or a failed
  // request would have no sheet to show itself in.
  const { fetchSlots, retry, loading, refRBSheet, maxAttemptsFunction } = useGetSlots({
    navigateToRepair: true,
    tecIsGoingRefRBSheet: technicianSheet,
    tagTechIsGoing: tags.tagVisualizeChangeAddressRescheduleAgeWarningBS,
  });

  // Clearing the attempts on showing gives a customer who comes back to this step a fresh count.
  useWhenShown(() => {
    dispatch(scheduleClearAttempts());
    if (!isFirst) tags.tagScreenChangeAddressRescheduleAgeWarning();
  });
  // Whoever leaves now cannot go on in the app, so the only way out asks first.
  useHardwareBack(() => {});

  // Takes the wording for both cases and sends one of them. For the main button, a first booking
  // reports `btn_agendar_visita`, while a rescheduling reports the text given as second argument.
  const report = (tag: string, reschedulingText: string) =>
    isFirst ? tagClick(tag) : tags.tagClickChangeAddressRescheduleAgeWarning(reschedulingText);

  return (
    <>
      <VisitPage
        bar={<ActionBarExit onPressExit={() => exitSheet.current?.open()} />}
        buttons={
          <>
            <AdultCheckBox
              selected={hasAdult}
              onPress={() => {
                // Reported before the state changes, and on unticking as well as on ticking.
                report('btn_maior_de_idade', texts.getWillBeOverEighteenText());
                setHasAdult(!hasAdult);
              }}
            />
            <ButtonPrimary
              title={isFirst ? texts.getScheduleVisitText() : texts.getContinueText()}
              disabled={!hasAdult}
              onPress={() => {
                report('btn_agendar_visita', texts.getFollowRescheduleText());
                // The scope marks the request as part of a change of address, and the same word is
                // given to `maxAttemptsFunction` below. Nothing waits for the promise here;
                // progress shows through `loading`.
                void fetchSlots({ ...visit, scope: 'changeAddress' });
              }}
            />
          </>
        }
      >
        <TitleText textContent={reflow(texts.getScheduleInstructionsText())} fontSize={24} />
        <MessageText textContent={reflow(texts.getNeedAnAdultAtVisitText())} />
        <MessageText textContent={reflow(texts.getRescheduleVisitIfNecessaryText())} />
      </VisitPage>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        tagId="modal_erro_no_pedido"
        onPressPrimary={retry}
        maxAttemptsFunction={() => maxAttemptsFunction('changeAddress', visit.protocolNumber)}
      />
      <TechnicianOnWaySheet refRBSheet={technicianSheet} />
      <NewDialogOrganism
        refRBSheet={exitSheet}
        iconMessage={<DefaultIcon iconType="warning" />}
        title={texts.getConfirmToExitTitleText()}
        subTitle={texts.getConfirmToExitMessageText()}
        primaryButtonText={texts.getContinueOrderText()}
        secondaryButtonText={texts.getExitText()}
        onPressSecondary={() => exitToHome(navigation)}
      />
    </>
  );
}
