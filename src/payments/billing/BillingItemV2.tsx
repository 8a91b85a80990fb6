/*
 * Draws one bill as a pressable row. `paymentOf` turns the record into a status and a line of
 * text, and the status picks the colour of that line. Whether the row can be opened is a separate
 * question, answered by `canOpenInvoice`: if not, the row loses its press, its button role and its
 * details link together.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Invoice } from '@/core/store/records';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ChevronRight } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { amountOf, canOpenInvoice, isOverdue, isPaid } from '../invoiceRecord';

type Props = {
  /**
   * Month and price are joined by a bar, as in "Dezembro | R$ 99,90"; an empty one is dropped
   * along with the bar.
   */
  bill: Invoice;
  /**
   * The second argument is the row's own `fromUnlockInTrust`, so a shared handler can tell which
   * list was pressed.
   */
  onPress: (bill: Invoice, fromUnlockInTrust: boolean) => void;
  /** An earlier press still waits for the company. */
  loadingElegibility?: boolean;
  currentSelectedContractTitle?: string;
  tagId?: string;
  containerStyles?: StyleProp<ViewStyle>;
  /** The bill is asked about before services are unlocked. */
  fromUnlockInTrust?: boolean;
};

/** One bill of a list: month, price, and how its payment stands. */
export function BillingItemV2({ bill, onPress, fromUnlockInTrust = false, ...props }: Props) {
  const { text, button } = useTheme().theme;
  // Waiting for an earlier press also disables the row, but leaves this value alone, so the role
  // and the details link stay in place meanwhile.
  const canOpen = canOpenInvoice(bill);
  const link = button.hyperlink.textColor;
  // The keys must match the statuses that `paymentOf` returns.
  const statusColor = { paid: link, overdue: text.redText.color, ahead: text.blueText.color };
  const [status, advice] = paymentOf(bill);
  return (
    <Touchable
      testID={bill.month}
      tagId={props.tagId}
      role={canOpen ? 'button' : undefined}
      disabled={!canOpen || props.loadingElegibility}
      onPress={() => onPress(bill, fromUnlockInTrust)}
      style={[styles.row, props.containerStyles]}
    >
      <View style={styles.bill}>
        <SimpleText
          textContent={props.currentSelectedContractTitle}
          fontSize={12}
          fontFamily={fontFamily.openSansBold}
        />
        <SimpleText
          textContent={[bill.month, amountOf(bill.price)].filter(Boolean).join(' | ')}
          fontSize={16}
        />
        <SimpleText
          textContent={advice}
          fontSize={12}
          fontFamily={fontFamily.openSansBold}
          color={statusColor[status]}
        />
      </View>
      {canOpen && (
        <View style={styles.details}>
          <SimpleText
            textContent={texts.getDetailsText()}
            fontFamily={fontFamily.openSansBold}
            color={link}
          />
          <ChevronRight style={{ color: link }} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The order of the tests matters. A paid bill reads as paid even with `delayedDays: 3`, and an
 * overdue debit reads "Venceu em", not "Será debitado em". What is left, such as a refused card
 * charge or an unknown state, gets the plain due date.
 */
function paymentOf(bill: Invoice) {
  const { formatedDate: date, paymentMethod } = bill;
  // `as const` keeps the pair a tuple with a literal status; as a plain string array it could not
  // index `statusColor`.
  if (isPaid(bill)) return ['paid', texts.getPaidOutText()] as const;
  if (isOverdue(bill)) return ['overdue', texts.getPaymentOverdueAdviceText({ date })] as const;
  if (paymentMethod === 'dacc') return ['ahead', texts.getWillBeDebitedText({ date })] as const;
  return ['ahead', texts.getPaymentDueAdviceText({ date })] as const;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 24,
    paddingVertical: 12,
  },
  bill: { flex: 1, gap: 4 },
  details: { flexDirection: 'row', alignItems: 'center' },
});
