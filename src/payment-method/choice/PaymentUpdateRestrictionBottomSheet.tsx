import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { Warn } from '@/ui/icons/Icon';
import type { DefaultDialogOrganismV2Props } from '@/ui/sheets/DefaultDialogOrganismV2';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { PaymentMethodDialog } from './PaymentMethodDialog';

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

const medium = 'mediumSimplon';

/** This month's bill is unpaid, so the card takes over from the next one. */
export function PaymentUpdateRestrictionBottomSheet(props: Props) {
  const { currentPayMethod = '', newPayMethod = '', date = '', ...others } = props;
  const { onPressPrimaryBtn, onPressSecondaryBtn, ...sheet } = others;
  const { warningIcon } = useTheme().theme.icons;
  return (
    <PaymentMethodDialog
      {...sheet}
      icon={<Warn width={28} style={warningIcon} />}
      title="Você só poderá pagar a Zelto Fibra com cartão de crédito a partir do próximo mês"
      titleFont={fontFamily.simplonMedium}
      content={[
        { text: 'Pague a conta deste mês usando o meio de pagamento atual, ' },
        { text: `${currentPayMethod}.`, custom: medium },
        { text: '\n\nSua próxima conta será cobrada no novo meio de pagamento: ' },
        { text: `${newPayMethod}. `, custom: medium },
        ...(date ? [{ text: `Essa cobrança será feita no dia ${date}.` }] : []),
      ]}
      buttonsContent={
        <>
          <ButtonPrimaryV2 title={texts.getContinueText()} onPress={onPressPrimaryBtn} />
          <ButtonHyperLinkV2 title={texts.getCancelText()} onPress={onPressSecondaryBtn} />
        </>
      }
    />
  );
}
