import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { configNames, useAuthentication, useRemoteConfig, useTheme } from '@/hooks';
import { SimpleText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { howToPay } from '../invoiceRecord';
import { OptionRow } from '../OptionRow';
import { tagClickDownload, tagClickDownloadText, tagScreenInvoiceDetail } from './detailTags';
import { InvoiceActionSheets } from './InvoiceActionSheets';
import { InvoiceDetailTemplate } from './InvoiceDetailTemplate';
import { UnpayableBill } from './UnpayableBill';
import { useContractOfBill } from './useContractOfBill';
import { useInvoiceActions } from './useInvoiceActions';
import { WaysToPay } from './WaysToPay';

/** What a bill costs, until when it is paid and how; or that it has been paid. */
export function InvoiceDetailScreen({ route, navigation }: ScreenProps<'InvoiceDetail'>) {
  const { invoiceDetail, payedBill: payed } = route.params;
  const { month, price, formatedDate, formatedPaymentDate } = invoiceDetail;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const { payWithBankApp, ...actions } = useInvoiceActions(route.params);
  const contract = useContractOfBill(invoiceDetail);
  useEffect(() => tagScreenInvoiceDetail({ month, isCompany, payed }), [month, isCompany, payed]);

  const canPay = !payed && howToPay(invoiceDetail) === 'codes';
  const hasDocument = payed || canPay;
  const bill = { month, isCompany, payed };
  const type = payed ? 'fatura' : 'boleto';
  const emailTitle = texts.getEmailBillText({ type });
  const downloadTitle = texts.getDownloadBillText({ type });
  return (
    <>
      <InvoiceDetailTemplate
        title={month}
        titleFontSize={18}
        tagId=""
        goBack={() => exitToPayments(navigation)}
      >
        {payed ? (
          <>
            <TitleText textContent={texts.getBillPayedText()} fontSize={24} />
            <View style={styles.facts}>
              <Fact label={texts.getBillValueText()} value={`R$ ${price}`} />
              <Fact
                label={texts.getBillPaymentDateText()}
                value={formatedPaymentDate || formatedDate}
              />
            </View>
          </>
        ) : (
          <>
            <SubtitleText
              textContent="Informações de pagamento"
              fontSize={20}
              fontFamily={fontFamily.simplonLight}
            />
            <View style={[styles.facts, styles.besides]}>
              <Fact label={texts.getPayedBillValueText()} value={`R$ ${price}`} />
              <Fact label={texts.getPaymentLimitDateText()} value={formatedDate} />
            </View>
          </>
        )}
        {canPay && (
          <>
            <TitleText textContent={texts.getHowWannaPayText()} fontSize={24} />
            <WaysToPay invoice={invoiceDetail} bill={bill} payWithBankApp={payWithBankApp} />
          </>
        )}
        {!payed && !canPay && (
          <UnpayableBill invoice={invoiceDetail} paymentMethod={contract?.paymentMethod} />
        )}
        {hasDocument && isOn(configNames.SEND_INVOICE_EMAIL) && (
          <OptionRow
            iconName="email"
            title={emailTitle}
            subtitle={texts.getSendYourInvoiceByEmailText()}
            onPress={() => {
              void actions.send.run('email');
              tagClickDownloadText(emailTitle, bill);
            }}
          />
        )}
        {hasDocument && isOn(configNames.DOWNLOAD_INVOICE) && (
          <OptionRow
            iconName="download"
            title={downloadTitle}
            subtitle={texts.getDownloadYourInvoiceText()}
            onPress={() => {
              void actions.send.run('download');
              if (payed) tagClickDownload(bill);
              else tagClickDownloadText(downloadTitle, bill);
            }}
          />
        )}
      </InvoiceDetailTemplate>
      <InvoiceActionSheets {...actions} />
    </>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.fact}>
      <SimpleText textContent={label} fontSize={14} color={colors.gray_text} />
      <SimpleText textContent={value} fontSize={24} fontFamily={fontFamily.simplonMedium} />
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 16, marginTop: 16, marginBottom: 24 },
  besides: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
  fact: { gap: 4 },
});
