/*
 * Draws a square box that turns green with a white check when it is selected. It keeps no state: a
 * press goes through `Touchable` to the caller, who has to pass the new `selected` back. The box
 * is 24 wide and `hitSlop` adds 10 on each side, which makes 44 to touch.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/theme';
import { Touchable } from './Touchable';

type Props = {
  selected?: boolean;
  onPress?: () => void;
  /** What is chosen. */
  'aria-label': string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  tagId?: string;
  testID?: string;
};

export function DefaultCheckBox({ selected = false, testID = 'checkbox', ...props }: Props) {
  const { colors } = useTheme().theme;
  // What remains in `press`, such as `tagId` and `onPress`, goes to `Touchable` untouched.
  const { borderWidth = 3, style, ...press } = props;
  return (
    <Touchable
      {...press}
      role="checkbox"
      aria-checked={selected}
      testID={testID}
      hitSlop={10}
      style={[
        styles.box,
        { borderWidth, borderColor: colors.gray_mid_accent },
        selected && { backgroundColor: colors.green, borderColor: colors.green },
        style,
      ]}
    >
      {selected && (
        <Icon
          testID={`${testID}_checkIcon`}
          name="check"
          width={20}
          style={{ color: colors.white }}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 24, height: 24, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
