/*
 * Draws a square, pressable tile that can also serve as one option of a group. The tile holds no
 * selection: `wasSelected` comes in from the parent, and a press goes out through `changeSelected`
 * with the tile's `selectionID` and title. Passing `changeSelected` is what turns the tile into a
 * radio; without it a press runs `onPress` alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';

import { type Drawing, Icon } from '../icons/Icon';
import { useTheme } from '../theme/theme';
import { MessageText } from './texts';
import { Touchable } from './Touchable';

export type TroubleshootTileProps = {
  title: string;
  icon?: string;
  SvgIcon?: Drawing;
  iconColor?: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  wasSelected?: boolean;
  /** Told of each press by a list that keeps the selection. */
  changeSelected?: (selectionID: string | undefined, title: string) => void;
  /**
   * What the parent compares to find the selected tile. It may be left out, and `changeSelected`
   * is then told undefined.
   */
  selectionID?: string;
  disabled?: boolean;
  /** Larger, with the title right under the icon. */
  isAttachment?: boolean;
  tagId?: string;
};

/** A square choice: an icon at the top, its title at the bottom. */
export function TroubleshootTile({
  title,
  icon,
  SvgIcon,
  isAttachment,
  ...props
}: TroubleshootTileProps) {
  const { theme } = useTheme();
  // `iconColor` falls back to the theme's green when it is absent or undefined, as when a list
  // passes on a colour it was not given.
  const { iconColor = theme.colors.green, wasSelected, changeSelected, disabled } = props;
  // Wide enough for its words in large text, too.
  const size = (isAttachment ? 140 : 130) * Math.max(1, useTextScale());
  // Only the border shows the selection to the eye: 3 wide and green instead of 2 in the tile's
  // own colour.
  const border = wasSelected
    ? { borderWidth: 3, borderColor: theme.colors.green }
    : { borderWidth: 2, borderColor: theme.troubleshootTile.borderColor };
  return (
    <Touchable
      testID={props.testID}
      tagId={props.tagId}
      disabled={disabled}
      {...(changeSelected && ({ role: 'radio', 'aria-checked': wasSelected === true } as const))}
      onPress={() => {
        // The tile's own action runs before the selection is reported; the test of the list relies
        // on this order.
        props.onPress?.();
        changeSelected?.(props.selectionID, title);
      }}
      style={[
        styles.tile,
        border,
        { width: size, minHeight: size },
        !isAttachment && styles.apart,
        props.containerStyle,
      ]}
    >
      {icon ? (
        <Icon name={icon} width={30} style={{ color: iconColor }} />
      ) : (
        SvgIcon && <SvgIcon width={30} height={30} style={{ color: iconColor }} />
      )}
      <MessageText textContent={title} fontSize={18} color={theme.troubleshootTile.textColor} />
      {disabled && (
        <View
          testID="disabled-view"
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: theme.defaultBackground, opacity: 0.8 },
          ]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 8, padding: 9, gap: 8, overflow: 'hidden' },
  apart: { justifyContent: 'space-between' },
});
