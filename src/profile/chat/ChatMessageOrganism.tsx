import { type ComponentRef, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { announce } from '@/core/platform/announce';
import { ButtonHyperLink } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import type { ChatMessageRecord, ChatState } from './chatState';

type Props = {
  protocolNumber?: string;
  chatState: ChatState;
  onPressResend: (key: number) => void;
  onPressGoToBeginning: () => void;
};

/** So little hidden below still counts as the end: a line, or the rest of a glide to it. */
const NEAR = 80;

/** The conversation, oldest first; it keeps its end in sight. */
export function ChatMessageOrganism({
  protocolNumber,
  chatState,
  onPressResend,
  onPressGoToBeginning,
}: Props) {
  const styles = useStyles();
  const { color } = useTheme().theme.text.message;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Whoever reads further up stays there, until there is a new message. */
  const isAtEnd = useRef(true);
  useLayoutEffect(() => {
    isAtEnd.current = true;
  }, [chatState.messages.length]);
  const announced = useRef(0);
  useEffect(() => {
    const news = chatState.messages.slice(announced.current);
    announced.current = chatState.messages.length;
    const heard = news.filter(({ sender }) => sender === 'agent' || sender === 'automatic');
    if (heard.length > 0) announce(heard.map(({ text }) => text).join(' '));
  }, [chatState.messages]);
  const keepEnd = () => {
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: true });
  };
  return (
    <>
      {/* The keyboard takes its room from the list. */}
      <ScrollArea
        ref={list}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const hidden = contentSize.height - layoutMeasurement.height - contentOffset.y;
          isAtEnd.current = hidden < NEAR;
        }}
        onContentSizeChange={keepEnd}
        onLayout={keepEnd}
      >
        <View role="log" aria-live="polite" style={styles.list}>
          {protocolNumber ? (
            <Milestone title={texts.getServiceStartedText()} protocolNumber={protocolNumber} />
          ) : null}
          {chatState.messages.map((message) =>
            message.sender === 'automatic' ? (
              <SimpleText
                key={message.key}
                textContent={message.text}
                fontSize={14}
                textAlign="center"
              />
            ) : (
              <Balloon key={message.key} message={message} onPressResend={onPressResend} />
            ),
          )}
          {chatState.status === 'ChatEnded' && (
            <Milestone title={texts.getServiceEndedText()} protocolNumber={protocolNumber}>
              <ButtonHyperLink
                title={texts.getGoToBeginningText()}
                onPress={onPressGoToBeginning}
              />
            </Milestone>
          )}
        </View>
      </ScrollArea>
      {chatState.status === 'AgentTyping' && (
        <SimpleText
          textContent={texts.getAgentTypingText()}
          fontSize={16}
          color={color}
          textAlign="center"
          style={styles.typing}
        />
      )}
    </>
  );
}

/** The beginning or the end of the conversation. */
function Milestone({
  title,
  protocolNumber,
  children,
}: {
  title: string;
  protocolNumber?: string;
  children?: ReactNode;
}) {
  const look = {
    fontSize: 14,
    textAlign: 'center',
    color: useTheme().theme.text.message.color,
  } as const;
  return (
    <View>
      <SimpleText textContent={title} {...look} />
      <SimpleText
        textContent={protocolNumber && texts.getYourProtocolIsText({ protocolNumber })}
        {...look}
      />
      {children}
    </View>
  );
}

function Balloon({
  message,
  onPressResend,
}: { message: ChatMessageRecord } & Pick<Props, 'onPressResend'>) {
  const styles = useStyles();
  const { hourTextColor, messageNotSentColor } = useTheme().theme.chat;
  const isAgents = message.sender === 'agent';
  const hasFailed = message.status === 'failed';
  return (
    <View>
      <View style={[styles.line, !isAgents && styles.right]}>
        {hasFailed && (
          <Icon name={texts.getExclamationAlertText()} style={{ color: messageNotSentColor }} />
        )}
        <View style={[styles.balloon, isAgents ? styles.agents : styles.customers]}>
          <SimpleText textContent={message.text} fontSize={14} />
          <SimpleText
            textContent={message.time}
            fontSize={10}
            color={hourTextColor}
            textAlign="right"
          />
        </View>
      </View>
      {hasFailed && (
        <View style={[styles.line, styles.right, styles.failure]}>
          <SimpleText
            textContent={texts.getMessageNotSentText()}
            fontSize={14}
            color={messageNotSentColor}
          />
          <Touchable onPress={() => onPressResend(message.key)} style={styles.resend}>
            <SimpleText
              textContent={texts.getResendText()}
              fontSize={14}
              fontFamily={fontFamily.openSansBold}
              color={messageNotSentColor}
              textDecorationLine="underline"
            />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const useStyles = themed(({ chat }) => ({
  list: { gap: 16, paddingHorizontal: 24, paddingBottom: 16 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  right: { justifyContent: 'flex-end' },
  balloon: { flexShrink: 1, maxWidth: '85%', gap: 4, padding: 12, borderRadius: 16 },
  agents: { backgroundColor: chat.agentMessageBgColor, borderBottomLeftRadius: 0 },
  customers: { backgroundColor: chat.userMessageBgColor, borderBottomRightRadius: 0 },
  failure: { flexWrap: 'wrap' },
  resend: { minHeight: 44, justifyContent: 'center' },
  typing: { paddingVertical: 8 },
}));
