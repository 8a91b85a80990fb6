/*
 * Renders the closing part of a cancellation step, with its three choices and the sheet for
 * talking to the company. It owns that sheet and opens it itself, while giving up and going on are
 * left to the caller's handlers. The text about special conditions is shared with the final
 * dialog.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonHyperLink, ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { retentionChat, TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

/**
 * Built once, when the module is loaded. The space after the first text keeps it apart from the
 * second.
 */
const conditions = [
  { text: `${texts.getZeltoCanHelpYouMessageText()} ` },
  { text: texts.getHelpHandlingUnsubscriptionMessageText(), custom: 'mediumSimplon' },
];

export const SpecialConditions = () => <StyleTextV2 content={conditions} />;

type Props = {
  /** Called before the sheet opens. */
  onPressSpeakWithZelto?: () => void;
  onPressToGiveUp: () => void;
  /** Without it the link is disabled. */
  onPressContinueCancellation?: () => unknown;
  continueTitle?: string;
};

/** The foot of a step: talk to the company, give up, or go on. */
export function StayOffer({ continueTitle = texts.getContinueCancellationText(), ...on }: Props) {
  const talkSheet = useRef<SheetRef>(null);
  // The caller's handler is optional; the sheet opens with or without it.
  function talk() {
    on.onPressSpeakWithZelto?.();
    talkSheet.current?.open();
  }
  return (
    <View style={styles.foot}>
      <SpecialConditions />
      <ButtonPrimary title={texts.getCallZeltoMessageText()} onPress={talk} />
      <ButtonSecondary title={texts.getGiveUpCancellationText()} onPress={on.onPressToGiveUp} />
      <ButtonHyperLink
        title={continueTitle}
        disabled={!on.onPressContinueCancellation}
        disabledTextColor="#B8B8B8"
        onPress={on.onPressContinueCancellation}
      />
      <TalkToCompanySheet refRBSheet={talkSheet} chat={retentionChat} />
    </View>
  );
}

/**
 * The automatic margin takes up the free height above and pushes the foot to the bottom of its
 * column.
 */
const styles = StyleSheet.create({ foot: { marginTop: 'auto', gap: 16 } });
