/*
 * Spreads a message over the height of the screen: the closing bar at the top, the words in the
 * middle, the details and the button at the bottom. When it is taller than the screen, it scrolls.
 * The closing bar navigates to `HomeStack`, while the button does only what the caller passes.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import type { Navigation } from '@/core/navigation/navigation';

import { ActionBarWithIcon } from '../bars/actionBars';
import { texts } from '../texts/texts';
import { ButtonPrimary } from './buttons';
import { InfoData } from './InfoData';
import { MessageWithIcon, type MessageWithIconProps } from './MessageWithIcon';
import { ScrollArea } from './ScrollArea';

export type MessageWithInfoProps = Pick<
  MessageWithIconProps,
  'svgIcon' | 'title' | 'message' | 'customTitleStyle' | 'customMessageStyle' | 'hideIcon'
> & {
  /**
   * Without it the date and the hour are not shown either.
   */
  protocol?: string;
  date?: string;
  hour?: string;
  /**
   * The button appears only with a title; `onButtonClick` alone does not bring it up.
   */
  buttonTitle?: string;
  onButtonClick?: () => void;
  customButtonTitleStyle?: StyleProp<TextStyle>;
  hideActionBar?: boolean;
};

/** A whole message: a bar that closes it, its words, the protocol and one button. */
export function MessageWithInfoOrganism(props: MessageWithInfoProps) {
  const navigation = useNavigation<Navigation>();
  const { protocol, date, hour, buttonTitle, hideActionBar, ...message } = props;
  return (
    <ScrollArea contentContainerStyle={styles.column}>
      <View>
        {!hideActionBar && (
          <ActionBarWithIcon
            rounded
            icon={texts.getCloseIconText()}
            onPressLeft={() => navigation.navigate('HomeStack')}
          />
        )}
      </View>
      <MessageWithIcon {...message} />
      <View>
        {protocol && <InfoData protocol={protocol} date={date} hour={hour} />}
        {buttonTitle && (
          <View style={styles.button}>
            <ButtonPrimary
              title={buttonTitle}
              onPress={props.onButtonClick}
              customTitleStyle={props.customButtonTitleStyle}
            />
          </View>
        )}
      </View>
    </ScrollArea>
  );
}

/**
 * `flexGrow` stretches the column to at least the height of the view, and `space-between` shares
 * out what is left. This counts on three children, which is why the outer views stay even when
 * they are empty. The gap of 24 is the least distance between them.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  button: { marginTop: 46 },
});
