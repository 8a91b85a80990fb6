import { StyleSheet, View } from 'react-native';

import { reflow } from '@/core/format/text';
import { useTextScale } from '@/core/platform/textScale';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import type { Drawing } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { IdentityPage } from '../page/IdentityPage';
import { Caption, Heading, StepLabel } from '../page/pageTexts';

export type Instruction = { text: string; img: Drawing };

type Props = {
  title: string;
  subTitle: string;
  instructions: Instruction[];
  onNavigationTakePhoto: () => void;
};

/** How to take a good photo: two tips to a row, one in large type. */
export function ConfirmIdentityOrientationTemplate(props: Props) {
  const { colors } = useTheme().theme;
  const width = useTextScale() > 1.3 ? '100%' : '50%';
  return (
    <IdentityPage
      foot={
        <ButtonPrimary
          title={texts.getConfirmIdentitySelfieStepTwoButtonText()}
          tagId="btn_entendi"
          onPress={props.onNavigationTakePhoto}
        />
      }
    >
      <StepLabel>{props.title}</StepLabel>
      <Heading>{props.subTitle}</Heading>
      <View role="list" style={styles.grid}>
        {props.instructions.map(({ text, img: Picture }) => (
          <View key={text} role="listitem" style={[styles.item, { width }]}>
            <Picture width={56} style={{ color: colors.green }} />
            <Caption textAlign="center">{reflow(text)}</Caption>
          </View>
        ))}
      </View>
    </IdentityPage>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 40, paddingTop: 24 },
  item: { alignItems: 'center', gap: 12, paddingHorizontal: 4 },
});
