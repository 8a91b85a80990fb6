import { StyleSheet, View } from 'react-native';

import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { Warn } from '@/ui/icons/Icon';
import { StyleTextV2 } from '@/ui/results/StyleTextV2';
import {
  DefaultDialogOrganismV2,
  type DefaultDialogOrganismV2Props,
} from '@/ui/sheets/DefaultDialogOrganismV2';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = Pick<
  DefaultDialogOrganismV2Props,
  'refRBSheet' | 'height' | 'closeOnDragDown' | 'closeOnPressBack' | 'closeOnPressMask'
> & {
  currentPayMethod?: string;
  newPayMethod?: string;
  /** The day of the first charge with the new mean. */
  date?: string;
  onPressPrimaryBtn: () => void;
  onPressSecondaryBtn: () => void;
};

const title = 'Você só poderá pagar a Zelto Fibra com cartão de crédito a partir do próximo mês';
const medium = 'mediumSimplon';

/** This month's bill is unpaid, so the card takes over from the next one. */
export function PaymentUpdateRestrictionBottomSheet(props: Props) {
  const { currentPayMethod = '', newPayMethod = '', date = '', ...others } = props;
  const { onPressPrimaryBtn, onPressSecondaryBtn, ...sheet } = others;
  const { theme } = useTheme();
  return (
    <DefaultDialogOrganismV2
      {...sheet}
      label={title}
      contentStyle={styles.content}
      bodyContent={
        <View style={styles.body}>
          <Warn width={28} style={theme.icons.warningIcon} />
          <SimpleText
            role="heading"
            textContent={title}
            fontSize={20}
            lineHeight={24}
            fontFamily={fontFamily.simplonMedium}
          />
          <StyleTextV2
            content={[
              { text: 'Pague a conta deste mês usando o meio de pagamento atual, ' },
              { text: `${currentPayMethod}.`, custom: medium },
            ]}
          />
          <StyleTextV2
            content={[
              { text: 'Sua próxima conta será cobrada no novo meio de pagamento: ' },
              { text: `${newPayMethod}. `, custom: medium },
              { text: `Essa cobrança será feita no dia ${date}.` },
            ]}
          />
        </View>
      }
      buttonsContent={
        <>
          <ButtonPrimaryV2 title={texts.getContinueText()} onPress={onPressPrimaryBtn} />
          <ButtonHyperLinkV2 title={texts.getCancelText()} onPress={onPressSecondaryBtn} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingBottom: 24 },
  body: { paddingTop: 16, gap: 16 },
});
