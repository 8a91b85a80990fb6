/*
 * Renders hints and errors as a plain first line followed by bullets, in the error colour for
 * entries marked as errors.
 */
import { View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { useTheme } from '@/ui/theme/theme';

import { BulletText } from './BulletText';

export type BankLabel = { value: string; isError?: boolean };

/** A line, and bullets under it. */
export function BankLabelsList({ bankLabels = [] }: { bankLabels?: readonly BankLabel[] }) {
  const { colors } = useTheme().theme;
  return (
    <View>
      {bankLabels.map(({ value, isError }, index) => {
        // Three labels give one line and two bullets. The text is also the React key, so labels
        // within one list must differ.
        const Line = index === 0 ? SimpleText : BulletText;
        const color = isError ? colors.error : colors.black;
        return <Line key={value} textContent={value} color={color} fontSize={14} lineHeight={20} />;
      })}
    </View>
  );
}
