import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Warn } from '@/ui/icons/Icon';
import { BottomSheetDialog } from '@/ui/sheets/BottomSheetDialog';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  onClickBackToConversation: () => void;
  /** The sheet stays until the screen goes. */
  onClickExitChat: () => void;
};

export function ChatEndDialogOrganism({
  refRBSheet,
  onClickBackToConversation,
  onClickExitChat,
}: Props) {
  const { warningIcon } = useTheme().theme.icons;
  const title = texts.getWantToTerminateChatText();
  return (
    <BottomSheetDialog refRBSheet={refRBSheet} height={500} label={title}>
      <View style={styles.message}>
        <Warn width={48} style={warningIcon} />
        <TitleText textContent={title} fontSize={24} />
        <MessageText textContent={texts.getTerminatedChatMessageText()} />
      </View>
      <View style={styles.buttons}>
        <ButtonPrimary
          title={texts.getBackToConversationText()}
          onPress={onClickBackToConversation}
        />
        <ButtonSecondary title={texts.getTerminateText()} onPress={onClickExitChat} />
      </View>
    </BottomSheetDialog>
  );
}

const styles = StyleSheet.create({
  message: { gap: 24 },
  buttons: { marginTop: 'auto', paddingTop: 24, gap: 16 },
});
