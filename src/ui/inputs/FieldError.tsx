import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAnnouncement } from '@/core/platform/announce';

import { MessageText } from '../atoms/texts';
import { useTheme } from '../theme/theme';

type Props = {
  message?: string | false;
  fontSize: number;
  fontFamily?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its line free, so that nothing moves when an error appears, and speaks it. */
export function FieldError({ message, testID = 'text', style, ...text }: Props) {
  const { error } = useTheme().theme.colors;
  useAnnouncement(message);
  return (
    <View aria-live="polite" style={[{ minHeight: 30 }, style]}>
      <MessageText
        {...text}
        textContent={message}
        color={error}
        lineHeight={18}
        textTestID={testID}
      />
    </View>
  );
}
