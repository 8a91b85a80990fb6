import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';

import { exitToPaymentsScrollToPaymentHistory } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { exitToOpenBill } from './openBill';

type Tags = { open: () => void; press: (caption: string) => void };
type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  /** An overdue bill needs a new billet first. */
  isOverdued?: boolean;
  showBillet: Tags;
  generateBillet: Tags;
};

/** The new means of payment are there, but a bill from before is still open. */
export function OpenBillsDialogOrganism(props: Props) {
  const { refRBSheet, isOverdued = false, showBillet, generateBillet } = props;
  const navigation = useNavigation<Navigation>();
  const [text, button, testID, tags, leave] = isOverdued
    ? ([
        texts.getGenerateBilletToPayText(),
        texts.getGenerateTicketText(),
        'bottom-sheet-generate-billet',
        generateBillet,
        exitToPaymentsScrollToPaymentHistory,
      ] as const)
    : ([
        texts.getVisualizeBilletToPayText(),
        texts.getVisualizeBilletText(),
        'bottom-sheet-visualize-billet',
        showBillet,
        exitToOpenBill,
      ] as const);
  return (
    <DefaultDialogOrganism
      refRBSheet={refRBSheet}
      title={texts.getHaveOpenBillsText()}
      subTitle={text}
      onOpen={tags.open}
      primaryButtonText={button}
      primaryButtonTestID={testID}
      onPressPrimary={() => {
        tags.press(button);
        leave(navigation);
      }}
    />
  );
}
