import { useEffect, useRef, useState } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome, exitToRequests, exitToSupport } from '@/core/navigation/exits';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { scheduleClearAttempts } from '@/core/store/scheduleSlotsSlice';
import { useDispatch } from '@/core/store/store';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { ButtonSecondary } from '@/ui/atoms/buttons';
import { MessageWithIcon } from '@/ui/atoms/MessageWithIcon';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { AdultCheckBox } from '../AdultCheckBox';
import { TecIsGoingDialogOrganism } from '../TecIsGoingDialogOrganism';
import { useGetSlots } from '../useGetSlots';
import { flowOf, GETSLOTS_OPTIONS } from '../visit';
import { VisitPage } from '../VisitPage';
import * as tags from './bookingTags';

const scheduling = {
  button: texts.getFollowScheduleText(),
  tooLate: texts.getUnableScheduleVisitText(),
  tagScreen: tags.tagScreenRepairOpeningLegalAge,
  tagBox: tags.tagClickIsLegalAge,
  tagButton: tags.tagClickFollowSchedule,
  tagTooLate: undefined,
  tagUnderstood: undefined,
};
const rescheduling = {
  button: texts.getFollowRescheduleText(),
  tooLate: texts.getUnableRescheduleVisitText(),
  tagScreen: tags.tagScreenOverEighteen,
  tagBox: tags.tagClickCheckAgeOnOverEighteen,
  tagButton: tags.tagClickFollowScheduleOnOverEighteen,
  tagTooLate: tags.tagVisualizeNotPossibleScheduleModal,
  tagUnderstood: tags.tagClickNotPossibleScheduleModal,
};

/** Every booking begins here: an adult has to be at home. */
export function RepairWarningStep({ navigation, route }: ScreenProps<'RepairWarningStep'>) {
  const { scope, customerOption, repairProtocol } = route.params;
  const variant = customerOption === GETSLOTS_OPTIONS.scheduling ? scheduling : rescheduling;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagClick } = useAnalytics();
  const { colors } = useTheme().theme;
  const dispatch = useDispatch();
  const [isPromised, setIsPromised] = useState(false);
  const tecIsGoingRefRBSheet = useRef<SheetRef>(null);
  const { fetchSlots, retry, loading, refRBSheet, maxAttemptsFunction } = useGetSlots({
    navigateToRepair: true,
    tecIsGoingRefRBSheet,
  });

  useEffect(
    () => changeScreen('visita_tecnica_aviso_idade', 'agendar_visita_tecnica'),
    [changeScreen],
  );
  useEffect(() => {
    dispatch(scheduleClearAttempts());
    variant.tagScreen(isCompany);
  }, [dispatch, variant, isCompany]);
  // Nothing lies below.
  const goBack = scope === 'repairHistory' ? exitToRequests : exitToSupport;
  useHardwareBack(() => goBack(navigation));

  function leave() {
    navigateAndClearStack(navigation, 'SchedulingNoAdultsFbScreen', {
      flow: flowOf(customerOption),
      context: { scope, customerOption },
    });
    tags.tagClickExitOnOverEighteen(isCompany);
  }

  return (
    <VisitPage
      isCentred
      bar={<ActionBarExit tagId="btn_sair" onPressExit={leave} />}
      buttons={
        <>
          <AdultCheckBox
            selected={isPromised}
            onPress={() => {
              tagClick('btn_maior_18_anos');
              setIsPromised(!isPromised);
              variant.tagBox(isCompany);
            }}
          />
          <ButtonSecondary
            tagId="btn_continuar"
            title={variant.button}
            disabled={!isPromised}
            onPress={() => {
              void fetchSlots({ scope, customerOption, repairProtocol });
              variant.tagButton(isCompany);
            }}
          />
        </>
      }
    >
      <MessageWithIcon
        icon={texts.getErrorOutlineIconText()}
        color={colors.green}
        title={texts.getImportantText()}
        message={texts.getNeedToBeOverEighteenText() + texts.getChargeIfRescheduledText()}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        onPressPrimary={retry}
        maxAttemptsFunction={maxAttemptsFunction}
      />
      <TecIsGoingDialogOrganism
        refRBSheet={tecIsGoingRefRBSheet}
        title={variant.tooLate}
        onOpen={variant.tagTooLate}
        onPressPrimary={() => {
          exitToHome(navigation);
          variant.tagUnderstood?.();
        }}
      />
    </VisitPage>
  );
}
