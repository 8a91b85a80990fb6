/*
 * Shows the notice about open bills, worded by the kind of `notice`. The text, the button caption
 * and the way out come together from `openBillNotices`, so the dialog makes no choice of its own.
 * Opening and pressing are reported through the two callbacks of the caller.
 */
import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { type OpenBillNotice, openBillNotices } from './openBill';

/**
 * The Record type makes a new kind of notice fail to compile until it has a test ID here.
 */
const testIDs: Record<OpenBillNotice, string> = {
  showBillet: 'bottom-sheet-visualize-billet',
  generateBillet: 'bottom-sheet-generate-billet',
  mayChargeAgain: 'bottom-sheet-may-charge-again',
};

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  notice: OpenBillNotice;
  tagOpen: () => void;
  tagPress: (caption: string) => void;
};

/** The new means of payment are there, but a bill from before is still open. */
export function OpenBillsDialogOrganism({ refRBSheet, notice, tagOpen, tagPress }: Props) {
  const navigation = useNavigation<Navigation>();
  const { text, button, leave } = openBillNotices[notice];
  return (
    <DefaultDialogOrganism
      refRBSheet={refRBSheet}
      title={texts.getHaveOpenBillsText()}
      subTitle={text}
      onOpen={tagOpen}
      primaryButtonText={button}
      primaryButtonTestID={testIDs[notice]}
      onPressPrimary={() => {
        // The press is reported with the caption shown, before `leave` moves to another screen.
        tagPress(button);
        leave(navigation);
      }}
    />
  );
}
