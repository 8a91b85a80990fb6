import { View } from 'react-native';

import { SimpleRadioButton } from '@/ui/atoms/SimpleRadioButton';
import { Touchable } from '@/ui/atoms/Touchable';
import { themed, useTheme } from '@/ui/theme/theme';

import { Paragraph } from '../page/pageTexts';

export type Option<Value> = { value: Value; label: string; description?: string; tagId: string };

type Props<Value> = {
  options: Option<Value>[];
  value?: Value;
  setSelectedValue: (value: Value) => void;
};

export function RadioButtonGroup<Value extends string>(props: Props<Value>) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <View role="radiogroup">
      {props.options.map(({ value, label, description, tagId }, index) => {
        const selected = value === props.value;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={selected}
            tagId={tagId}
            onPress={() => props.setSelectedValue(value)}
            style={[styles.row, index > 0 && styles.divided]}
          >
            <SimpleRadioButton selected={selected} selectedInvertColor={!selected} />
            <View style={styles.texts}>
              <Paragraph>{label}</Paragraph>
              <Paragraph fontSize={14} lineHeight={20} color={colors.gray_text}>
                {description}
              </Paragraph>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  divided: { borderTopWidth: 1, borderTopColor: colors.light_gray },
  texts: { flex: 1 },
}));
