import { useEffect, useRef } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication, useTheme } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageWithIcon } from '@/ui/atoms/MessageWithIcon';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { ExitPromptDialogOrganism } from '@/ui/sheets/ExitPromptDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { GETSLOTS_OPTIONS, GETSLOTS_SCOPES } from '../visit';
import { VisitPage } from '../VisitPage';
import * as tags from './bookingTags';
import { resetToBooking } from './resetToBooking';

/** The diagnosis could not mend the connection: a visit is offered. */
export function RepairConfirmationStep({ navigation }: ScreenProps<'RepairConfirmationStep'>) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { colors } = useTheme().theme;
  const exitPrompt = useRef<SheetRef>(null);
  useEffect(() => tags.tagScreenScheduleVisit(isCompany), [isCompany]);
  useHardwareBack(() => exitPrompt.current?.open());

  function schedule() {
    resetToBooking(navigation, {
      screen: 'RepairWarningStep',
      params: { scope: GETSLOTS_SCOPES.fixora, customerOption: GETSLOTS_OPTIONS.scheduling },
    });
    tags.tagClickOnScheduleVisitPage(isCompany);
  }
  function askToLeave() {
    exitPrompt.current?.open();
    tags.tagClickExitOnScheduleVisitPage(isCompany);
  }

  return (
    <VisitPage
      isCentred
      bar={<ActionBarExit onPressExit={askToLeave} />}
      buttons={
        <ButtonPrimary
          testID="agendarVisitaButton"
          tagId="btn_agendar_visita"
          title={texts.getScheduleVisitText()}
          onPress={schedule}
        />
      }
    >
      <MessageWithIcon
        icon={texts.getErrorOutlineIconText()}
        color={colors.green}
        title={texts.getLookCloserText()}
        message={texts.getNoSolutionScheduleSpecialistText()}
      />
      <ExitPromptDialogOrganism
        refRBSheet={exitPrompt}
        onOpen={() => tags.tagScreenScheduleVisitExitModal(isCompany)}
        onPressPrimary={() => {
          exitToSupport(navigation);
          tags.tagClickExitOnScheduleVisiExitModal(isCompany);
        }}
        onPressSecondary={() => tags.tagClickBackOnScheduleVisiExitModal(isCompany)}
      />
    </VisitPage>
  );
}
