/*
 * Shows a contract's bills in two groups, those to pay and those paid, each under its own heading.
 * The list is first cut to what should be in view, then split by `isPaid`; the notices, the empty
 * states and the unlock prompt all follow from that cut. The only state is whether the customer
 * has asked for earlier months, which lifts the cut. Presses on bills and on the refused charge
 * alert go to the caller's handlers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Contract, Invoice } from '@/core/store/records';
import { GrowingList } from '@/ui/atoms/GrowingList';
import { Separator } from '@/ui/atoms/Separator';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { RoundCheck } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { isPaid } from '../invoiceRecord';
import { BillingItemV2 } from './BillingItemV2';
import { EmptyPaymentHistoryOrganism } from './EmptyPaymentHistoryOrganism';
import { LineLink } from './LineLink';
import { RefusedChargeAlert } from './RefusedChargeAlert';
import { UnlockServicesPrompt } from './UnlockServicesPrompt';

export type BillingListProps = {
  contract: Partial<Contract>;
  /**
   * Must come newest first: the cut keeps the front of the array, and both groups keep its order.
   */
  invoicesInfo: readonly Invoice[];
  /**
   * Rows drawn here leave `fromUnlockInTrust` unset, so their presses arrive with false.
   */
  onPress: (bill: Invoice, fromUnlockInTrust?: boolean) => void;
  /** An earlier press on a bill still waits for the company. */
  loadingElegibility: boolean;
  /** Changes the card or the account whose charge was refused. */
  onChangePaymentData: () => void;
};

/**
 * The least number of bills in view before earlier months are asked for; a shorter list is shown
 * whole, without the link.
 */
const SHOWN_AT_FIRST = 3;

/** A bill to pay is never out of sight, however old it is. */
const countAtFirst = (bills: readonly Invoice[]) =>
  Math.max(SHOWN_AT_FIRST, bills.findLastIndex((bill) => !isPaid(bill)) + 1);

/** The bills of a contract: those to pay, then those paid. */
export function BillingListOrganism(props: BillingListProps) {
  // `rows` is what remains, `onPress` and `loadingElegibility`, and goes to the bills of both
  // groups.
  const { contract, invoicesInfo, onChangePaymentData, ...rows } = props;
  const { getConfigAsBoolean } = useRemoteConfig();
  const { theme } = useTheme();
  // Nothing sets it back, so the list stays wide until it is unmounted.
  const [isWide, setIsWide] = useState(false);
  // With 20 bills and the last unpaid one at index 5, the cut is max(3, 5 + 1) = 6. When all are
  // paid, `findLastIndex` gives -1 and the cut is max(3, 0) = 3.
  const shown = isWide ? invoicesInfo : invoicesInfo.slice(0, countAtFirst(invoicesInfo));
  // The cut already reaches the last unpaid bill, so widening the list adds rows to `paid` alone
  // and leaves this group as it was.
  const open = shown.filter((bill) => !isPaid(bill));
  const paid = shown.filter(isPaid);
  // Needs both the remote switch and at least one refused charge among the bills in view. One
  // alert stands for them all, however many were refused.
  const isChargeRefused =
    getConfigAsBoolean(configNames.ENABLE_DETACHED_BILLET_GENERATION) &&
    shown.some((bill) => bill.isDaccOrCreditCardAndNonRecoverableError);
  // Spread after `key`, `bill` and `tagId` in both groups, so a prop of one of those names added
  // here would override the row's own.
  const list = { ...rows, currentSelectedContractTitle: contract.title };

  return (
    <View testID="billingList">
      <Heading title={texts.getOpenBillsText()} />
      {isChargeRefused && (
        <RefusedCharge
          isCard={contract.paymentMean === 'creditcard'}
          onPress={onChangePaymentData}
        />
      )}
      {open.map((bill) => (
        <BillingItemV2
          key={bill.period}
          bill={bill}
          tagId={`contas_em_aberto_btn_fatura_${bill.month ?? ''}`}
          {...list}
        />
      ))}
      {open.length === 0 && <UpToDate nextDueDate={contract.dueDateInfo?.dueDate} />}
      <Separator style={styles.divider} />
      {open.length > 0 && <UnlockServicesPrompt contract={contract} unpaidInvoices={open} />}

      <Heading title={texts.getPaymentHistoryText()} />
      <GrowingList
        items={paid}
        drawItem={(bill) => (
          <BillingItemV2
            key={bill.period}
            bill={bill}
            tagId={`historico_de_pagamentos_btn_fatura_${bill.month ?? ''}`}
            {...list}
          />
        )}
      />
      {paid.length === 0 && <EmptyPaymentHistoryOrganism />}
      {shown.length < invoicesInfo.length && (
        <LineLink
          title={texts.getPreviousMonthsText()}
          testID="viewMoreButton"
          tagId="histórico_de_pagamentos_btn_consultar_meses_anteriores"
          fontFamily={fontFamily.openSansBold}
          color={theme.button.hyperlink.textColor}
          style={styles.previousMonths}
          onPress={() => setIsWide(true)}
        />
      )}
    </View>
  );
}

/**
 * Shared by both groups so that their headings keep the same size and margins.
 */
const Heading = ({ title }: { title: string }) => (
  <TitleText
    textContent={title}
    fontSize={20}
    fontFamily={fontFamily.openSansBold}
    style={styles.heading}
  />
);

/** The blank at the end of the last one belongs to its name. */
const refusedChargeTags = {
  card: {
    view: 'alerta_cc_nao_autorizou_cobranca',
    press: 'alerta_cc_nao_autorizou_cobranca_btn_alterar_dados_do_cartão',
  },
  bank: {
    view: 'alerta_banco_nao_autorizou_debito_automatico',
    press: 'alerta_banco_nao_autorizou_debito_automatico_btn_alterar_dados_da_conta ',
  },
};

/**
 * A component of its own because `useViewTag` is a hook and may not be called conditionally in the
 * list; here it runs only while the alert is drawn. `isCard` picks the pair of tags, so the view
 * and the press always speak of the same kind of charge.
 */
function RefusedCharge({ isCard, onPress }: { isCard: boolean; onPress: () => void }) {
  const tags = refusedChargeTags[isCard ? 'card' : 'bank'];
  const onLayout = useViewTag(tags.view);
  return (
    <View onLayout={onLayout} style={styles.card}>
      <RefusedChargeAlert {...{ isCard, onPress }} tagId={tags.press} />
    </View>
  );
}

/**
 * Stands in for the open bills when there are none, which includes a contract without any bills. A
 * missing or empty date gives the text that the next due date will appear soon. It is separate
 * from the list for the same reason as `RefusedCharge`: its view tag belongs to this block alone.
 */
function UpToDate({ nextDueDate }: { nextDueDate?: string }) {
  const { colors, text } = useTheme().theme;
  const onLayout = useViewTag('contas_em_aberto_seus_pagamentos_estao_em_dia');
  return (
    <View onLayout={onLayout} style={styles.upToDate}>
      <RoundCheck width={32} style={{ color: colors.green }} />
      <View style={styles.upToDateTexts}>
        <SimpleText textContent={texts.getYourPaymentsToDateText()} fontSize={16} />
        <SimpleText
          textContent={
            nextDueDate
              ? texts.getNextDueDateText({ date: nextDueDate })
              : texts.getNextDueDateWillAppearSoonText()
          }
          fontSize={12}
          color={text.greyText.color}
        />
      </View>
    </View>
  );
}

/**
 * `previousMonths` pads the inside of the link, so its separators still run the full width while
 * its text lines up with the 24 point margins of the rows.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: 24, marginTop: 32, marginBottom: 12 },
  card: { marginHorizontal: 24, marginBottom: 8 },
  divider: { marginTop: 8 },
  upToDate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 24,
    marginTop: 4,
    marginBottom: 16,
  },
  upToDateTexts: { flex: 1, gap: 4 },
  previousMonths: { paddingHorizontal: 24 },
});
