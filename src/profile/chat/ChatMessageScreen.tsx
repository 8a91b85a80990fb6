import { useRef } from 'react';
import { View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAuthentication } from '@/hooks';
import { ActionBarChat } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { themed } from '@/ui/theme/theme';

import { ChatEndDialogOrganism } from './ChatEndDialogOrganism';
import { ChatInput } from './ChatInput';
import { ChatLinePositionOrganism } from './ChatLinePositionOrganism';
import { ChatMessageOrganism } from './ChatMessageOrganism';
import * as tags from './chatTags';
import { useConversation } from './useConversation';

/** The conversation with an agent. Nothing lies below it: it is left by ending it. */
export function ChatMessageScreen({ navigation, route }: ScreenProps<'ChatMessagesScreen'>) {
  const styles = useStyles();
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { state, isChatEnded, isLeaving, send, resend, end, noteTyping } = useConversation(
    route.params,
  );
  const endSheet = useRef<SheetRef>(null);
  const isInLine = Boolean(state.queuePositon);
  const tagClick = (caption: string) => tags.tagClickChatMessage(caption, isCompany);

  useWhenShown(() =>
    (isInLine ? tags.tagScreenChatWaitLine : tags.tagScreenChatMessage)(isCompany),
  );

  function exit() {
    if (isChatEnded) exitToHome(navigation);
    else endSheet.current?.open();
    (isInLine ? tags.tagClickChatWaitLine : tags.tagClickChatMessage)(
      texts.getEndConversationText(),
      isCompany,
    );
  }
  useHardwareBack(exit);

  return (
    <TemplateOrganism>
      <View style={styles.bar}>
        <ActionBarChat onPressExitChat={exit} />
      </View>
      {state.messages.length === 0 && !isChatEnded ? (
        <ChatLinePositionOrganism actualPosition={state.queuePositon} />
      ) : (
        <ChatMessageOrganism
          protocolNumber={route.params.protocolNumber}
          chatState={state}
          onPressResend={(key) => {
            resend(key);
            tagClick(texts.getResendText());
          }}
          onPressGoToBeginning={() => {
            exitToHome(navigation);
            tagClick(texts.getGoToBeginningText());
          }}
        />
      )}
      <View style={styles.input}>
        <ChatInput isEnabled={state.enableInput} onSend={send} onTyping={noteTyping} />
      </View>
      <ChatEndDialogOrganism
        refRBSheet={endSheet}
        onClickBackToConversation={() => {
          endSheet.current?.close();
          tagClick(texts.getBackToConversationText());
        }}
        onClickExitChat={() => {
          end();
          tagClick(texts.getTerminateText());
        }}
      />
      <LoadingOverlay isVisible={isLeaving} />
    </TemplateOrganism>
  );
}

const useStyles = themed(({ chat }) => ({
  bar: { paddingHorizontal: 24 },
  input: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: chat.dividerColor,
  },
}));
