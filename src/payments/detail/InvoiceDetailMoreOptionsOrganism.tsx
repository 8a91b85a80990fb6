import { createRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { TitleText } from '@/ui/atoms/texts';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { type Option, OptionRow } from '../billet/OptionRow';
import { isBilletExpired } from '../invoiceRecord';
import type { InvoiceDetailParams } from '../PaymentStack';
import { BarCodeSheet, DocumentSheet } from './optionSheets';

type Props = InvoiceDetailParams & {
  send: (way: 'email' | 'download') => void;
  payWithBankApp: () => void;
  onChangePaymentData: () => void;
  onChangePaymentMethod: () => void;
};

const changeMethodTo = {
  creditcard: texts.getChangeToDaccOrBilletText(),
  dacc: texts.getChangeToCreditCardOrBilletText(),
  billet: texts.getChangeToDaccOrCreditCardText(),
};

/** Everything else that can be done with a bill as it stands; nothing is drawn when there is nothing. */
export function InvoiceDetailMoreOptionsOrganism(props: Props) {
  const { invoiceDetail: invoice, payedBill } = props;
  const { paymentMethod, barCode } = invoice;
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const { colors } = useTheme().theme;
  // As state, since the options that open them are listed while drawing.
  const [barCodeSheet] = useState(() => createRef<SheetRef>());
  const [documentSheet] = useState(() => createRef<SheetRef>());

  const isExpired = isBilletExpired(invoice);
  const canPay = !payedBill && paymentMethod === 'billet' && !isExpired;
  const sendsEmail = isOn(configNames.SEND_INVOICE_EMAIL);
  const downloads = isOn(configNames.DOWNLOAD_INVOICE);
  const options: (Option | false)[] = [
    canPay &&
      isOn(configNames.COPY_BARCODE) && {
        iconName: 'barcode',
        title: texts.getBarcodeText({ colon: '' }),
        subtitle: texts.getConfirmationWithinTwoDaysText(),
        onPress: () => barCodeSheet.current?.open(),
      },
    canPay &&
      deviceInfo.platform === 'android' &&
      isOn(configNames.PAY_WITH_BANK_APPS) && {
        iconName: 'bank',
        title: texts.getPayWithBankAppsText(),
        subtitle: texts.getUseAppOfPaymentText(),
        onPress: props.payWithBankApp,
      },
    (payedBill || canPay) &&
      (sendsEmail || downloads) && {
        iconName: 'invoice',
        title: texts.getYourInvoiceText(),
        subtitle: texts.getDownloadOrSendInvoiceByEmailText(),
        onPress: () => documentSheet.current?.open(),
      },
    !payedBill &&
      paymentMethod === 'creditcard' &&
      isOn(configNames.ENABLE_CREDITCARD_CHANGE) && {
        iconName: 'swapCreditCard',
        title: texts.getChangeCreditCardText(),
        subtitle: texts.getChangeCreditCardInfoText(),
        onPress: props.onChangePaymentData,
      },
    !payedBill &&
      paymentMethod === 'dacc' &&
      isOn(configNames.ENABLE_DACC_CHANGE) && {
        iconName: 'changeBankAccount',
        title: texts.getChangeDaccAccountText(),
        subtitle: texts.getChangeDaccOrBankInfoText(),
        onPress: props.onChangePaymentData,
      },
    !payedBill &&
      !isExpired && {
        iconName: 'changePaymentMethod',
        title: texts.getChangePaymentMethodText(),
        subtitle: changeMethodTo[paymentMethod],
        onPress: props.onChangePaymentMethod,
      },
  ];
  const shown = options.filter((option) => option !== false);
  if (shown.length === 0) return null;
  return (
    <View>
      <View style={[styles.line, { backgroundColor: colors.light_gray }]} />
      <TitleText textContent={texts.getMoreOptionsText()} fontSize={18} />
      {shown.map((option) => (
        <OptionRow key={option.title} {...option} tagId={`btn_${option.title}`} />
      ))}
      <BarCodeSheet refRBSheet={barCodeSheet} barCode={barCode} />
      <DocumentSheet refRBSheet={documentSheet} {...{ sendsEmail, downloads }} send={props.send} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { height: 4, marginVertical: 24 } });
