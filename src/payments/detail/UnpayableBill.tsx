import { StyleSheet, View } from 'react-native';

import type { Contract, Invoice } from '@/core/store/records';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';

import { PaymentSheets } from '../billing/PaymentSheets';
import { RefusedChargeAlert } from '../billing/RefusedChargeAlert';
import { usePaymentActions } from '../billing/usePaymentActions';
import { howToPay } from '../invoiceRecord';
import { MeansCard } from './MeansCard';

type Props = { invoice: Invoice; paymentMethod: Contract['paymentMethod'] };

/** A bill without codes to pay with: how it is charged, and the way to a billet if it needs one. */
export function UnpayableBill({ invoice, paymentMethod }: Props) {
  const actions = usePaymentActions();
  const { askForNewBillet, askForDetachedBillet } = actions.billActions;
  const means = howToPay(invoice);
  const isRefused = means === 'detachedBillet' || invoice.paymentStatus === 'payment_error';
  return (
    <View style={styles.column}>
      {isRefused && (
        <RefusedChargeAlert
          isCard={invoice.paymentMethod === 'creditcard'}
          onPress={actions.methodActions.changePaymentData}
        />
      )}
      <MeansCard invoice={invoice} paymentMethod={paymentMethod} />
      {means !== 'charge' && (
        <ButtonPrimary
          title={texts.getRequestBilletText()}
          tagId="btn_solicitar_boleto"
          onPress={() => (means === 'newBillet' ? askForNewBillet : askForDetachedBillet)(invoice)}
        />
      )}
      <PaymentSheets {...actions} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 24 } });
