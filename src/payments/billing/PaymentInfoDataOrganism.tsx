import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { getFormattedDueDate } from '@/core/format/date';
import { toMonetaryValue } from '@/core/format/money';
import type { Contract, PaymentMethodRecord } from '@/core/store/records';
import { findPaymentMean } from '@/payment-method/paymentMeans';
import { Separator } from '@/ui/atoms/Separator';
import { SubtitleText } from '@/ui/atoms/texts';
import { UserInfoTile } from '@/ui/atoms/UserInfoTile';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { LineLink } from './LineLink';
import { DebitRequestNotice, PaymentNotice } from './PaymentNotice';
import { dueDateNotices, dueDateRows } from './paymentTexts';

export type PaymentInfoProps = {
  contract: Partial<Contract>;
  isWithinFreeMonth: boolean;
  /** Another card or account; missing while it cannot be changed in the app. */
  onClickChangePaymentMethod?: () => void;
  /** Another way to pay. */
  onClickChangePaymentMean: () => void;
  /** More about the request to pay by bank debit. */
  onClickDACCKnowMore: () => void;
};

/** The discount for payments that come by themselves, in reais a month. */
const DISCOUNT = 20;

/** The card, the account or the billet with which a contract is paid, and when. */
export function PaymentInfoDataOrganism(props: PaymentInfoProps) {
  const { contract, onClickChangePaymentMethod, onClickChangePaymentMean } = props;
  const { getConfigAsBoolean } = useRemoteConfig();
  const canChangeMean = getConfigAsBoolean(configNames.ENABLE_PAYMENT_METHOD_CHANGE);
  const { colors } = useTheme().theme;
  const dueDate = getDueDate(contract);
  return (
    <View style={styles.section}>
      {contract.statusDACC ? (
        <DebitRequestNotice contract={contract} onKnowMore={props.onClickDACCKnowMore} />
      ) : (
        <ContractNotice {...props} canChangeMean={canChangeMean} />
      )}
      <Method contract={contract} onChange={onClickChangePaymentMethod} />
      {dueDate && (
        <>
          <Separator />
          <UserInfoTile {...dueDate} />
        </>
      )}
      {canChangeMean && (
        <LineLink
          title={texts.getChangePaymentMethodText()}
          testID="change_payment_method"
          tagId="dados_de_pagamento_btn_alterar_meio_de_pagamento"
          fontFamily={fontFamily.openSansSemiBold}
          color={contract.isProvisioning ? colors.gray_text : colors.green}
          onPress={onClickChangePaymentMean}
        />
      )}
    </View>
  );
}

type NoticeProps = Pick<PaymentInfoProps, 'contract' | 'isWithinFreeMonth'> & {
  canChangeMean: boolean;
};

/** What a contract is to know of its first payments, or of a cheaper way to pay. */
function ContractNotice({ contract, isWithinFreeMonth, canChangeMean }: NoticeProps) {
  const { paymentMean, dueDateInfo } = contract;
  const { colors } = useTheme().theme;
  const flag = dueDateInfo?.typeMessageFlag ?? '';
  if (dueDateInfo?.useNewDueDateFormat) {
    const notice = paymentMean && dueDateNotices[flag]?.[paymentMean];
    return (
      flag !== '' && (
        <PaymentNotice
          tagId={
            flag === 'isFree'
              ? 'alerta_informativo_primeira_cobranca'
              : 'alerta_desconto_zelto_fibra_cc_ou_debito_automatico'
          }
        >
          {notice}
        </PaymentNotice>
      )
    );
  }
  if (isWithinFreeMonth)
    return (
      <PaymentNotice tagId="alerta_primeiros_30_dias_gratis">
        {[
          texts.getYouAreEnjoyingZeltoFibraWithTheText(),
          { text: texts.getFirstThirtyDaysFreeText(), bold: true },
        ]}
      </PaymentNotice>
    );
  if (paymentMean !== 'billet' || flag !== 'oldWarning' || !canChangeMean) return null;
  const discountValue = toMonetaryValue(DISCOUNT);
  return (
    <PaymentNotice tagId="alerta_informativo_desconto" backgroundColor={colors.opacity_green}>
      {[
        texts.getDidYouKnowThatPayingText(),
        { text: texts.getValueDiscountText({ discountValue }), bold: true },
        texts.getEveryMonthText(),
      ]}
    </PaymentNotice>
  );
}

/** What the backend leaves out is left out here, too. */
const joinKnown = (separator: string, ...parts: (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

const describeCard = ({ cardFlag, creditcard }: Partial<PaymentMethodRecord> = {}) =>
  joinKnown(' - ', cardFlag, creditcard && `Final ${creditcard}`);

const describeAccount = (method: Partial<PaymentMethodRecord> = {}) => {
  const { bankName, branch, account, digit } = method;
  const number = joinKnown('-', account, digit);
  return joinKnown('\n', bankName, branch && `Agência ${branch}`, number && `Conta ${number}`);
};

function Method({ contract, onChange }: { contract: Partial<Contract>; onChange?: () => void }) {
  const { tagClick } = useAnalytics();
  const { paymentMean, paymentMethod } = contract;
  const label = findPaymentMean(paymentMean)?.title ?? '';
  if (paymentMean === 'billet') return <SubtitleText textContent={label} />;
  const isCard = paymentMean === 'creditcard';
  return (
    <UserInfoTile
      label={label}
      infoValue={isCard ? describeCard(paymentMethod) : describeAccount(paymentMethod)}
      onPress={() => {
        tagClick(`dados_de_pagamento_btn_alterar_${isCard ? 'cartao_de_credito' : 'dacc'}`);
        onChange?.();
      }}
    />
  );
}

/** Older contracts have a day of the month, newer ones the next date. */
function getDueDate({ paymentMean, dueDateInfo }: Partial<Contract>) {
  const row = paymentMean && dueDateRows[paymentMean];
  if (!row || !dueDateInfo) return undefined;
  const { useNewDueDateFormat, dueDate, nextOffDate, invoiceError } = dueDateInfo;
  const [day] = dueDate?.split('/') ?? [];
  if (!useNewDueDateFormat)
    return day ? { label: row.day, infoValue: texts.getPaymentDateText({ day }) } : undefined;
  const date = invoiceError || !nextOffDate ? row.soon : getFormattedDueDate(nextOffDate);
  return { label: row.date, infoValue: date };
}

const styles = StyleSheet.create({ section: { marginTop: 24, marginBottom: 60, gap: 16 } });
