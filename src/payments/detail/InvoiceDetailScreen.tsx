import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';
import { configNames, useAuthentication, useRemoteConfig, useTheme } from '@/hooks';
import { SimpleText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { OptionRow } from '../billet/OptionRow';
import { amountOf } from '../invoiceRecord';
import {
  type TaggedBill,
  tagClickDownload,
  tagClickDownloadText,
  tagScreenInvoiceDetail,
} from './detailTags';
import { InvoiceActionSheets } from './InvoiceActionSheets';
import { InvoiceDetailTemplate } from './InvoiceDetailTemplate';
import { useContractOfBill } from './useContractOfBill';
import { useInvoiceActions } from './useInvoiceActions';
import { WaysToPay } from './WaysToPay';

/** What a bill costs, until when it is paid and how; or that it has been paid. */
export function InvoiceDetailScreen({ route, navigation }: ScreenProps<'InvoiceDetail'>) {
  const { invoiceDetail: invoice, payedBill: payed } = route.params;
  const { month = '' } = invoice;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { payWithBankApp, ...actions } = useInvoiceActions(route.params);
  useContractOfBill(invoice);
  useEffect(() => tagScreenInvoiceDetail({ month, isCompany, payed }), [month, isCompany, payed]);

  const bill = { month, isCompany, payed };
  return (
    <>
      <InvoiceDetailTemplate
        title={month}
        titleFontSize={18}
        tagId=""
        goBack={() => exitToPayments(navigation)}
      >
        {payed ? <PaidFacts {...invoice} /> : <OpenFacts {...invoice} />}
        {!payed && <WaysToPay invoice={invoice} bill={bill} payWithBankApp={payWithBankApp} />}
        <Documents bill={bill} send={(way) => void actions.send.run(way)} />
      </InvoiceDetailTemplate>
      <InvoiceActionSheets {...actions} />
    </>
  );
}

const PaidFacts = ({ price, formatedPaymentDate, formatedDate }: Invoice) => (
  <>
    <TitleText textContent={texts.getBillPayedText()} fontSize={24} />
    <View style={styles.facts}>
      <Fact label={texts.getBillValueText()} value={amountOf(price)} />
      <Fact label={texts.getBillPaymentDateText()} value={formatedPaymentDate || formatedDate} />
    </View>
  </>
);

const OpenFacts = ({ price, formatedDate }: Invoice) => (
  <>
    <SubtitleText
      textContent="Informações de pagamento"
      fontSize={20}
      fontFamily={fontFamily.simplonLight}
    />
    <View style={[styles.facts, styles.besides]}>
      <Fact label={texts.getPayedBillValueText()} value={amountOf(price)} />
      <Fact label={texts.getPaymentLimitDateText()} value={formatedDate} />
    </View>
  </>
);

function Fact({ label, value }: { label: string; value?: string }) {
  const { colors } = useTheme().theme;
  if (!value) return null;
  return (
    <View style={styles.fact}>
      <SimpleText textContent={label} fontSize={14} color={colors.gray_text} />
      <SimpleText textContent={value} fontSize={24} fontFamily={fontFamily.simplonMedium} />
    </View>
  );
}

type DocumentsProps = { bill: TaggedBill; send: (way: 'email' | 'download') => void };

function Documents({ bill, send }: DocumentsProps) {
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const type = bill.payed ? 'fatura' : 'boleto';
  const emailTitle = texts.getEmailBillText({ type });
  const downloadTitle = texts.getDownloadBillText({ type });
  return (
    <>
      {isOn(configNames.SEND_INVOICE_EMAIL) && (
        <OptionRow
          iconName="email"
          title={emailTitle}
          subtitle={texts.getSendYourInvoiceByEmailText()}
          onPress={() => {
            send('email');
            tagClickDownloadText(emailTitle, bill);
          }}
        />
      )}
      {isOn(configNames.DOWNLOAD_INVOICE) && (
        <OptionRow
          iconName="download"
          title={downloadTitle}
          subtitle={texts.getDownloadYourInvoiceText()}
          onPress={() => {
            send('download');
            if (bill.payed) tagClickDownload(bill);
            else tagClickDownloadText(downloadTitle, bill);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 16, marginTop: 16, marginBottom: 24 },
  besides: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
  fact: { gap: 4 },
});
