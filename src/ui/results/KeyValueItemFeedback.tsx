import { View } from 'react-native';

import { MessageText } from '../atoms/texts';
import { useTheme } from '../theme/theme';
import type { KeyValueRow } from './feedbackConfig';

/** A label above its value, as the results of the first generation show it. */
export function KeyValueItemFeedback({ keyName, value, style }: KeyValueRow) {
  const { colors } = useTheme().theme;
  return (
    <View style={style?.container}>
      <MessageText textContent={`${keyName}: `} fontWeight="500" color={colors.gray_mid_accent} />
      <MessageText textContent={value} fontWeight="400" color={colors.light_black_text} />
    </View>
  );
}
