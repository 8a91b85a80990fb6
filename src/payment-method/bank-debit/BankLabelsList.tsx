import { View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { useTheme } from '@/ui/theme/theme';

export type BankLabel = { value: string; isError?: boolean };

/** A line, and bullets under it. */
export function BankLabelsList({ bankLabels = [] }: { bankLabels?: readonly BankLabel[] }) {
  const { colors } = useTheme().theme;
  return (
    <View>
      {bankLabels.map(({ value, isError }, index) => (
        <SimpleText
          key={value}
          textContent={index === 0 ? value : `  • ${value}`}
          color={isError ? colors.error : colors.black}
          fontSize={14}
          lineHeight={20}
        />
      ))}
    </View>
  );
}
