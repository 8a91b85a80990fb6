import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/hooks';
import { DefaultCheckBox } from '@/ui/atoms/DefaultCheckBox';
import { Separator } from '@/ui/atoms/Separator';
import { SimpleRadioButton } from '@/ui/atoms/SimpleRadioButton';
import { MessageText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { MultiLineTextInput } from '@/ui/inputs/MultiLineTextInput';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import type { CancelSubReason } from '../fibreCancelServices';

export const Label = ({ text }: { text: string }) => (
  <MessageText textContent={text} fontFamily={fontFamily.openSansSemiBold} style={styles.label} />
);

type SubReasonsProps = {
  subReasons: CancelSubReason[];
  chosen?: string;
  onChoose: (title: string) => void;
};

export const SubReasons = ({ subReasons, chosen, onChoose }: SubReasonsProps) => (
  <View role="radiogroup" aria-label={texts.getWhichOptionBetterDescribesText()}>
    {chosen === undefined && <Label text={texts.getWhichOptionBetterDescribesText()} />}
    {subReasons.map(({ title }, index) => (
      <Fragment key={title}>
        {index > 0 && <Separator />}
        <Touchable
          role="radio"
          aria-checked={title === chosen}
          onPress={() => onChoose(title)}
          style={styles.subReason}
        >
          <MessageText textContent={title} style={styles.fill} />
          <SimpleRadioButton selected={title === chosen} />
        </Touchable>
      </Fragment>
    ))}
  </View>
);

/** A reason in the customer's own words, unless he would rather not tell. */
export type OwnWords = { text: string; isWithheld: boolean };

export function OwnReason(props: OwnWords & { onChange: (words: OwnWords) => void }) {
  const { text, isWithheld, onChange } = props;
  const { tagClick, tagFill } = useAnalytics();

  function toggle() {
    if (!isWithheld) tagClick('select_nao_quero_informar_motivo');
    onChange({ text: '', isWithheld: !isWithheld });
  }

  return (
    <View>
      <View aria-disabled={isWithheld} style={isWithheld && styles.greyed}>
        <MultiLineTextInput
          title={texts.getTellUsMoreText()}
          placeholder={texts.getDescribeYourReasonText()}
          numberOfLines={10}
          textInputStyle={styles.input}
          editable={!isWithheld}
          inputValue={text}
          onChangeText={(typed) => onChange({ text: typed, isWithheld })}
          onBlur={() => tagFill('campo_motivo')}
        />
      </View>
      <View style={styles.row}>
        <DefaultCheckBox
          aria-label={texts.getDontWantInformReasonText()}
          selected={isWithheld}
          onPress={toggle}
        />
        <Touchable aria-hidden tabIndex={-1} onPress={toggle} style={styles.boxText}>
          <MessageText textContent={texts.getDontWantInformReasonText()} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10 },
  subReason: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  fill: { flex: 1 },
  greyed: { opacity: 0.4 },
  input: { height: 160 },
  row: { flexDirection: 'row', alignItems: 'center' },
  boxText: { flex: 1, paddingVertical: 12, paddingStart: 16 },
});
