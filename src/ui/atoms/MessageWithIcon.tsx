/*
 * Stacks an icon, a title and two messages, the icon being either a drawing component or a name.
 * The settings for the texts are spread after the defaults, so whatever they contain wins.
 */
import { StyleSheet, View } from 'react-native';

import { type Drawing, Icon } from '../icons/Icon';
import { MessageText, type SimpleTextProps, TitleText } from './texts';

export type MessageWithIconProps = {
  title?: string;
  message?: string;
  extraMessage?: string;
  /** Wins over `icon`. */
  svgIcon?: Drawing;
  icon?: string;
  /** The colour of `icon`. */
  color?: string;
  /**
   * These are props of the text, not a style. A `style` among them replaces the default one as a
   * whole, including its bottom margin of 8.
   */
  customTitleStyle?: SimpleTextProps;
  /**
   * Applies to `message` and `extraMessage` alike.
   */
  customMessageStyle?: SimpleTextProps;
  /**
   * Removes the holder of the icon, too, and with it the space of 23 above the title.
   */
  hideIcon?: boolean;
};

/** An icon above a title and up to two messages. */
export function MessageWithIcon({
  svgIcon: SvgIcon,
  icon,
  hideIcon,
  ...props
}: MessageWithIconProps) {
  const { color, customTitleStyle, customMessageStyle } = props;
  return (
    <View>
      {!hideIcon && (
        <View style={styles.icon}>
          {SvgIcon ? (
            <SvgIcon testID="Svg" width={40} height={40} />
          ) : (
            icon && (
              <Icon testID="Icon" name={icon} width={33} style={color ? { color } : undefined} />
            )
          )}
        </View>
      )}
      <TitleText
        bold
        textContent={props.title}
        fontSize={24}
        lineHeight={30}
        style={styles.title}
        {...customTitleStyle}
      />
      <MessageText textContent={props.message} textTestID="MessageText" {...customMessageStyle} />
      <MessageText
        textContent={props.extraMessage}
        textTestID="MessageText"
        {...customMessageStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { marginBottom: 23 }, title: { marginBottom: 8 } });
