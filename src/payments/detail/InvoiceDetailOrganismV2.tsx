import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import type { Contract, Invoice } from '@/core/store/records';
import { getPaymentMethodDescription } from '@/payment-method/paymentMeans';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { copyCode } from '../billet/copyCode';
import { RefusedChargeAlert } from '../billing/RefusedChargeAlert';
import { amountOf, isBilletExpired, isOverdue } from '../invoiceRecord';
import { CopyCodePanel } from './CopyCodePanel';
import { MeansCard } from './MeansCard';
import { MultiLineText } from './MultiLineText';

type Props = {
  invoiceDetail: Invoice;
  isPayedBill: boolean;
  /** Of the contract that the bill is for. */
  paymentMethod: Contract['paymentMethod'];
  onChangePaymentData: () => void;
  onRequestBilletPress: () => void;
};

/** The refusal of an automatic charge in the analytics, and the button below it. */
const refusals = {
  creditcard: {
    tagId: 'alerta_cc_nao_autorizou_cobranca',
    buttonTagId: 'alerta_cc_nao_autorizou_cobranca_btn_alterar_dados_do_cartão',
  },
  dacc: {
    tagId: 'alerta_banco_nao_autorizou_debito_automatico',
    buttonTagId: 'alerta_banco_nao_autorizou_debito_automatico_btn_alterar_dados_da_conta',
  },
};

/** What a bill costs, until when, and how it stands; at the end what has to be done first to pay it. */
export function InvoiceDetailOrganismV2(props: Props) {
  const { invoiceDetail: invoice, isPayedBill, onChangePaymentData, onRequestBilletPress } = props;
  const { paymentMethod, price, pix, formatedDate } = invoice;
  const { tagClick } = useAnalytics();
  const isExpired = isBilletExpired(invoice);
  const hasFailed = invoice.isDaccOrCreditCardAndNonRecoverableError === true;
  const isCard = paymentMethod === 'creditcard';
  const { tagId, buttonTagId } = refusals[isCard ? 'creditcard' : 'dacc'];
  const unpaidTagId = paymentMethod === 'billet' ? undefined : tagId;
  return (
    <View style={styles.column}>
      <TitleText textContent={texts.getBillDetailsText()} fontSize={24} />
      {hasFailed && (
        <RefusedChargeAlert
          isCard={isCard}
          tagId={tagId}
          onPress={() => {
            tagClick(buttonTagId);
            onChangePaymentData();
          }}
        />
      )}
      <MeansCard
        invoice={invoice}
        isPaid={isPayedBill}
        paymentMethod={props.paymentMethod}
        tagId={
          isPayedBill
            ? `alerta_fatura_paga_com_${getPaymentMethodDescription(paymentMethod)}`
            : unpaidTagId
        }
      />
      <View style={styles.facts}>
        <MultiLineText
          title={texts.getBillValueText()}
          content={amountOf(price)}
          bold
          extra={<PaymentState invoice={invoice} isPaid={isPayedBill} />}
        />
        <MultiLineText title={texts.getDueText()} content={formatedDate} bold />
      </View>
      {Boolean(pix) && paymentMethod === 'billet' && !isExpired && !isPayedBill && (
        <CopyCodePanel
          iconName="pix"
          label={texts.getPixCodeText()}
          code={pix}
          buttonTitle={texts.getCopyPixCodeText()}
          tagId="btn_copiar_codigo_pix"
          onPress={() => void copyCode('pix', pix)}
        />
      )}
      {!isPayedBill && (hasFailed || isExpired) && (
        <ButtonPrimaryV2
          title={texts.getRequestBilletText()}
          tagId="btn_solicitar_boleto"
          onPress={onRequestBilletPress}
        />
      )}
    </View>
  );
}

function PaymentState({ invoice, isPaid }: { invoice: Invoice; isPaid: boolean }) {
  const { text, button } = useTheme().theme;
  const { formatedPaymentDate: date } = invoice;
  const [textContent, color] = isPaid
    ? [date ? texts.getPaidInText({ date }) : texts.getPaidOutText(), button.hyperlink.textColor]
    : isOverdue(invoice)
      ? [texts.getPastDueText({ timePast: daysPast(invoice) }), text.redText.color]
      : [texts.getWaitingPaymentText(), text.blueText.color];
  return (
    <SimpleText
      textContent={textContent}
      fontSize={12}
      lineHeight={20}
      fontFamily={fontFamily.simplonMedium}
      color={color}
    />
  );
}

/** "01 dia", "120 dias" */
const daysPast = ({ delayedDays = 0 }: Invoice) =>
  `${String(Math.trunc(delayedDays)).padStart(2, '0')} ${delayedDays > 1 ? 'dias' : 'dia'}`;

const styles = StyleSheet.create({
  column: { gap: 24 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
});
