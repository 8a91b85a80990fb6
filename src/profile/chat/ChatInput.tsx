import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAuthentication, useChat, useTheme } from '@/hooks';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { texts } from '@/ui/texts/texts';

import { tagClickChatMessage, tagFillChatMessage } from './chatTags';

/** After so long without a change the customer no longer counts as typing. */
const TYPING_PAUSE = 5000;

/** Where the customer writes. The agent is told when a burst of typing begins, and when it is over. */
export function ChatInput({
  isEnabled,
  onSend,
  onTyping,
}: {
  isEnabled: boolean;
  onSend: (text: string) => void;
  onTyping: () => void;
}) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { colors, chat } = useTheme().theme;
  const { chasitorTyping, chasitorNotTyping } = useChat();
  const [text, setText] = useState('');
  /** Emptied by a send at once, so that a second press finds nothing. */
  const unsent = useRef('');
  function change(next: string) {
    unsent.current = next;
    setText(next);
  }

  const isTyping = useRef(false);
  const signal = useEffectEvent((isOn: boolean) => {
    if (isOn !== isTyping.current) void (isOn ? chasitorTyping : chasitorNotTyping)();
    isTyping.current = isOn;
  });
  useEffect(() => {
    signal(true);
    const timer = setTimeout(() => signal(false), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  function send() {
    tagClickChatMessage('enviar_mensagem', isCompany);
    if (unsent.current.trim() === '') return;
    onSend(unsent.current);
    change('');
  }

  return (
    <SimpleTextInput
      multiline
      autoCapitalize="sentences"
      hint={texts.getTypeYourMessageText()}
      inputValue={text}
      editable={isEnabled}
      tintColor={isEnabled ? chat.inputTextBorderColor : undefined}
      onChangeText={(next) => {
        change(next);
        onTyping();
      }}
      onFocus={() => tagFillChatMessage(isCompany)}
      onBlur={() => void chasitorNotTyping()}
      inputContainerStyle={styles.field}
      rightIcon={
        <Touchable
          aria-label={spokenTexts.sendMessage}
          disabled={!isEnabled}
          onPress={send}
          style={styles.send}
        >
          <Icon
            name="send-outline"
            width={26}
            style={{ color: isEnabled ? colors.green : colors.greenLight }}
          />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  /** A long message scrolls in the field, and leaves the conversation its room. */
  field: { maxHeight: 140, paddingRight: 52 },
  send: { padding: 11, marginRight: -12 },
});
