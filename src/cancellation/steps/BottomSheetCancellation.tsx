import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { DOUBLE_PRESS } from '@/ui/sheets/SheetMachine';
import { texts } from '@/ui/texts/texts';

import { SpecialConditions } from './StayOffer';

export const FINAL_SHEET_TAG = 'modal_certeza_que_deseja_cancelar';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  middleContent?: ReactNode;
  onPressSpeakWithZelto: () => void;
  onPressGiveUpCancellation: () => void;
  onPressConfirmCancellation: () => void;
};

/**
 * The last question before the fibre is cancelled. The link that cancels comes to lie on the one
 * that opened the sheet, so the buttons let the second half of a double press go by.
 */
export function BottomSheetCancellation(props: Props) {
  const [isOpening, setIsOpening] = useState(false);
  useEffect(() => {
    if (!isOpening) return;
    const timer = setTimeout(() => setIsOpening(false), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [isOpening]);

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
      onOpen={() => setIsOpening(true)}
      buttonStyle={[styles.buttons, isOpening && styles.untouchable]}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 24 },
  buttons: { marginTop: 'auto', paddingTop: 24, gap: 8 },
  untouchable: { pointerEvents: 'none' },
});
