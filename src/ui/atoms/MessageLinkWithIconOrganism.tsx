/*
 * Stacks a title, a message and two optional links that share an icon and a weight. The props are
 * flat, so the two links are told apart by the prefixes `first` and `second`. It keeps no state
 * and passes each press straight to the callback of its link.
 */
import { View } from 'react-native';

import type { IconName } from '../icons/Icon';
import { fontFamily } from '../theme/fonts';
import { LinkWithIcon } from './links';
import { MessageText, type SimpleTextProps, TitleText } from './texts';

/**
 * Builds the four props of one link from its prefix: `Option<'first'>` has `firstOptionText`,
 * `firstOptionTestID`, `firstOptionTagId` and `firstOptionOnPress`. All are optional, and without
 * the text the link is not drawn, even if it has a callback.
 */
type Option<Name extends 'first' | 'second'> = {
  [Key in `${Name}OptionText` | `${Name}OptionTestID` | `${Name}OptionTagId`]?: string;
} & { [Key in `${Name}OptionOnPress`]?: () => void };
type Props = Option<'first'> &
  Option<'second'> & {
    title?: string;
    titleSize?: number;
    /**
     * Comes after the default margin of 16, so a `marginBottom` in it wins.
     */
    customTitleStyle?: SimpleTextProps['style'];
    message?: string;
    messageSize?: number;
    customMessageStyle?: SimpleTextProps['style'];
    /** At the end of both rows. */
    iconName?: IconName;
    boldOptions?: boolean;
  };

/** A title, a message and up to two links; each only with its text. */
export function MessageLinkWithIconOrganism(props: Props) {
  const { titleSize = 20, messageSize = 16, iconName, boldOptions = false } = props;
  const link = { iconName, bold: boldOptions };
  return (
    <View>
      <TitleText
        textContent={props.title}
        fontSize={titleSize}
        fontFamily={fontFamily.openSansSemiBold}
        style={[{ marginBottom: 16 }, props.customTitleStyle]}
      />
      <MessageText
        textContent={props.message}
        fontSize={messageSize}
        style={[{ marginBottom: 24 }, props.customMessageStyle]}
      />
      {props.firstOptionText && (
        <LinkWithIcon
          {...link}
          textContent={props.firstOptionText}
          onPress={props.firstOptionOnPress}
          testID={props.firstOptionTestID}
          tagId={props.firstOptionTagId}
        />
      )}
      {props.secondOptionText && (
        <LinkWithIcon
          {...link}
          textContent={props.secondOptionText}
          onPress={props.secondOptionOnPress}
          testID={props.secondOptionTestID}
          tagId={props.secondOptionTagId}
        />
      )}
    </View>
  );
}
