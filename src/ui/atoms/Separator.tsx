/*
 * Draws a line one point high in the theme's separator colour; `style` can override both.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTheme } from '../theme/theme';

export const Separator = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { background } = useTheme().theme.separator;
  return <View style={[{ height: 1, backgroundColor: background }, style]} />;
};
