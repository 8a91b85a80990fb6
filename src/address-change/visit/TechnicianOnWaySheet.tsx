/*
 * Wraps the shared dialog with the texts and reports of a change of address. The owner holds the
 * reference and opens the sheet; its button reports and then goes home.
 */
import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';

import { exitToHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { TecIsGoingDialogOrganism } from '@/repairs/TecIsGoingDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { tagClickChangeAddressRescheduleAgeWarningBS } from './visitTags';

/**
 * Also the stem of the button's tag, `modal_nao_foi_possivel_reagendar_visita_btn_entendi`.
 */
const tag = 'modal_nao_foi_possivel_reagendar_visita';

/** In place of an offer of periods, when the technician has already left. */
export function TechnicianOnWaySheet({ refRBSheet }: { refRBSheet: RefObject<SheetRef | null> }) {
  const navigation = useNavigation<Navigation>();
  const { tagView, tagClick, tagClose } = useAnalytics();
  return (
    <TecIsGoingDialogOrganism
      refRBSheet={refRBSheet}
      title={texts.getUnableRescheduleVisitText()}
      onOpen={() => tagView(tag)}
      onPressPrimary={() => {
        tagClick(`${tag}_btn_entendi`);
        tagClose(tag);
        // Sent besides the two modal reports, under the age warning's name, and before the screen
        // is left.
        tagClickChangeAddressRescheduleAgeWarningBS();
        exitToHome(navigation);
      }}
    />
  );
}
