/*
 * Shows the last question before a cancellation as a dialog with three ways out: talk, give up or
 * confirm. It decides nothing itself; the caller opens it through the ref and supplies the three
 * handlers.
 */
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { SpecialConditions } from './StayOffer';

/**
 * Exported so that other code can refer to the dialog by the same tag.
 */
export const FINAL_SHEET_TAG = 'modal_certeza_que_deseja_cancelar';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  /**
   * Shown in a card below the special conditions; without it the card is still there, but empty.
   */
  middleContent?: ReactNode;
  onPressSpeakWithZelto: () => void;
  onPressGiveUpCancellation: () => void;
  onPressConfirmCancellation: () => void;
};

/** The last question before the fibre is cancelled. */
export function BottomSheetCancellation(props: Props) {
  // Confirming sits in the secondary slot and giving up in the outlined one, so the handlers must
  // stay paired with their texts.
  return (
    <DefaultDialogOrganism
      refRBSheet={props.refRBSheet}
      tagId={FINAL_SHEET_TAG}
      height={700}
      title={texts.getYouSureWantToCancelText()}
      titleFontSize={16}
      childText={() => <SpecialConditions />}
      middleContent={<View style={styles.card}>{props.middleContent}</View>}
      primaryButtonText={texts.getCallZeltoMessageText()}
      onPressPrimary={props.onPressSpeakWithZelto}
      outlinedButtonText={texts.getGiveUpCancellationText()}
      onPressOutlined={props.onPressGiveUpCancellation}
      secondaryButtonText={texts.getContinueCancellationText()}
      onPressSecondary={props.onPressConfirmCancellation}
    />
  );
}

const styles = StyleSheet.create({ card: { marginTop: 24 } });
