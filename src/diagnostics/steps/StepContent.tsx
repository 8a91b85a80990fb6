import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, SubtitleText } from '@/ui/atoms/texts';

type Props = {
  /** Takes the room above the words: a title or a picture. */
  children: ReactNode;
  subtitleText: string;
  messageText: string;
  buttonTitle: string;
  buttonTestID?: string;
  onActionButtonClick: () => void;
};

/** The body of a step: what is to happen next stands right above the button that begins it. */
export function StepContent({ buttonTestID = 'StepButton', ...props }: Props) {
  return (
    <View style={styles.fill}>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {props.children}
        <View style={styles.words}>
          <SubtitleText textContent={props.subtitleText} textTestID="StepSubtitle" />
          <MessageText textContent={props.messageText} textTestID="StepMessage" />
        </View>
      </ScrollArea>
      <View style={styles.button}>
        <ButtonPrimary
          title={props.buttonTitle}
          testID={buttonTestID}
          onPress={props.onActionButtonClick}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 10 },
  words: { gap: 8 },
  button: { paddingTop: 24, paddingBottom: 28 },
});
