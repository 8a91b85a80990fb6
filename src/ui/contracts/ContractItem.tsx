import { StyleSheet, View } from 'react-native';

import { RadioButtonCustom } from '../atoms/RadioButtonCustom';
import { SimpleText, SubtitleText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';

type Props = {
  title: string;
  contractNumber: string;
  contractAdress: string;
  selected: boolean;
  onPress?: () => void;
  index: number;
  length: number;
  tagId?: string;
};

/** A contract to choose, with its number and its address. */
export function ContractItem({ title, contractNumber, contractAdress, selected, ...props }: Props) {
  const { colors, text } = useTheme().theme;
  const isLast = props.index === props.length - 1;
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      testID={`contractItem_${contractNumber}`}
      tagId={props.tagId}
      onPress={props.onPress}
      style={[
        styles.row,
        isLast ? styles.last : [styles.divided, { borderBottomColor: colors.light_gray }],
      ]}
    >
      <View style={styles.texts}>
        <SubtitleText
          textContent={title}
          fontWeight={text.weight.bolder}
          color={text.greenText.color}
        />
        <SimpleText
          textContent={texts.getContractText({ contract: contractNumber })}
          fontSize={text.sizes.small}
        />
        <SimpleText
          textContent={contractAdress}
          fontSize={text.sizes.small}
          color={text.greyText.color}
        />
      </View>
      <RadioButtonCustom selected={selected} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 24,
    marginBottom: 27,
  },
  texts: { maxWidth: '85%', flexShrink: 1 },
  divided: { borderBottomWidth: 2, paddingBottom: 27 },
  last: { marginBottom: 20 },
});
