import { useViewTag } from '@/core/analytics/useViewTag';
import type { Contract } from '@/core/store/records';
import { AlertInfoPaymentMethod } from '@/ui/atoms/AlertInfoPaymentMethod';
import { LinkWithIcon } from '@/ui/atoms/links';
import type { StyledPart } from '@/ui/atoms/StyleText';
import { AlertError, AlertInterrogation, type Drawing } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { debitRequestNotices } from './paymentTexts';

type Props = {
  children?: StyledPart | readonly StyledPart[];
  /** Sent whenever the card is laid out. */
  tagId?: string;
  Icon?: Drawing;
  backgroundColor?: string;
  /** Shows the link "Saiba mais". */
  onKnowMore?: () => void;
};

/** A card with something to know about the payment. */
export function PaymentNotice({ children, tagId, Icon, onKnowMore, ...card }: Props) {
  const tagView = useViewTag(tagId);
  const { colors } = useTheme().theme;
  const { backgroundColor = colors.opacity_beige } = card;
  return (
    <AlertInfoPaymentMethod
      {...{ Icon, backgroundColor }}
      onLayout={tagView}
      footer={
        onKnowMore && (
          <LinkWithIcon
            textContent={texts.getKnowMoreText()}
            color={colors.black}
            fontSize={14}
            textDecorationLine="underline"
            marginTop={8}
            marginBottom={0}
            onPress={onKnowMore}
          />
        )
      }
    >
      {children}
    </AlertInfoPaymentMethod>
  );
}

type RequestProps = { contract: Partial<Contract>; onKnowMore: () => void };

/** How the latest request to pay by bank debit stands. */
export function DebitRequestNotice({ contract, onKnowMore }: RequestProps) {
  const { colors } = useTheme().theme;
  const { statusDACC, paymentMean } = contract;
  const alertType = statusDACC?.alertType;
  const notice = alertType && paymentMean && debitRequestNotices[alertType]?.[paymentMean];
  if (alertType === 'requestedEmptyStatus')
    return <PaymentNotice Icon={AlertInterrogation}>{notice}</PaymentNotice>;
  if (alertType === 'inProgressWithAuthorize' && paymentMean === 'dacc')
    return (
      <PaymentNotice
        Icon={AlertInterrogation}
        tagId="alerta_troca_para_dacc_em_andamento_pendente_aprovacao"
        onKnowMore={onKnowMore}
      >
        {notice}
      </PaymentNotice>
    );
  return (
    <PaymentNotice
      Icon={AlertError}
      backgroundColor={colors.light_magenta_pink}
      tagId="alerta_troca_para_dacc_em_andamento_rejeitada"
      onKnowMore={onKnowMore}
    >
      {notice}
    </PaymentNotice>
  );
}
