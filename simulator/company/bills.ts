import type { Contract, Invoice, UnpaidPaymentFlag } from '../../src/core/store/records.ts';
import { addDays, daysBetween, fullDate, monthKey, monthName } from './dates.ts';
import type { Account, Bill } from './model.ts';

/** For so long services work again before the payment is seen. */
export const TRUST_DAYS = 4;

export const money = (value: number) => value.toFixed(2).replace('.', ',');

const digits = (account: Account) => account.gpon.slice(-7);
export const invoiceNumber = (account: Account, bill: Bill) =>
  `9${digits(account)}${monthKey(bill.month).slice(2)}`;

/** 48 digits, as a barcode line has them; "" without a billet. */
export function barCode(account: Account, bill: Bill) {
  if (!bill.billet) return '';
  const cents = String(Math.round(bill.price * 100)).padStart(11, '0');
  const issue = String(bill.billet.issue).padStart(6, '0');
  return `8467${cents}${invoiceNumber(account, bill)}${'0'.repeat(15)}${issue}`;
}

export const pixCode = (account: Account, bill: Bill) =>
  bill.billet
    ? `00020126580014br.gov.bcb.pix0136zelto${barCode(account, bill)}5204000053039865802BR6304A1B2`
    : '';

export const daysLate = (bill: Bill, now: Date) =>
  bill.paidOn ? 0 : Math.max(0, daysBetween(bill.due, now));

/** Banks take a billet until five days after its date. */
const isBilletValid = ({ billet }: Bill, now: Date) =>
  billet !== undefined && daysBetween(billet.due, now) <= 5;

const needsDetachedBillet = (bill: Bill) =>
  !bill.paidOn && bill.refused === 'for good' && !bill.billet;

function statusOf(bill: Bill, now: Date): Invoice['paymentStatus'] {
  if (bill.paidOn) return 'paid';
  if (bill.isBilletBeingMade) return 'generating_bill';
  if (bill.refused && !bill.billet) return 'payment_error';
  return daysBetween(bill.billet?.due ?? bill.due, now) > 0 ? 'delayed' : 'open';
}

export function invoiceOf(account: Account, bill: Bill, now: Date): Invoice {
  const status = statusOf(bill, now);
  return {
    period: monthKey(bill.month),
    month: monthName(bill.month),
    price: money(bill.price),
    paymentStatus: status,
    originalPaymentStatus: status === 'payment_error' ? 'pagamento_nao_autorizado' : status,
    paymentMethod: bill.billet ? 'billet' : bill.means,
    billingType: account.billingType,
    gpon: account.gpon,
    invoiceNumber: invoiceNumber(account, bill),
    barCode: barCode(account, bill) || undefined,
    pix: pixCode(account, bill),
    formatedDate: fullDate(bill.due),
    formatedPaymentDate: bill.paidOn && fullDate(bill.paidOn),
    bankSlipDue: bill.billet && fullDate(bill.billet.due),
    delayedDays: daysLate(bill, now),
    isOverdued: daysLate(bill, now) > 0,
    isBilletValid: bill.billet ? isBilletValid(bill, now) : !needsDetachedBillet(bill),
    isDaccOrCreditCardAndNonRecoverableError: needsDetachedBillet(bill),
    isDetachedBilletAbovePeriod: daysLate(bill, now) > 15,
  };
}

/** A new billet takes the place of the one before. */
export function issueBillet(bill: Bill, now: Date) {
  bill.billet = { due: addDays(now, 5), issue: (bill.billet?.issue ?? 0) + 1 };
}

/** Bills are up to date. */
export const isCompliant = (account: Account, now: Date) =>
  account.bills.every((bill) => daysLate(bill, now) === 0);

export function unpaidFlagOf(account: Account, now: Date): UnpaidPaymentFlag | undefined {
  const overdue = account.bills.find((bill) => daysLate(bill, now) > 0);
  return (
    overdue && {
      isOverdued: !isBilletValid(overdue, now),
      hasDetachedBillet: overdue.means !== 'billet' && overdue.billet !== undefined,
      paymentStatus: 'delayed',
    }
  );
}

/** The contract gets another card; the code tells what becomes of the bill of this month. */
export function takeCard(account: Account, now: Date) {
  const [bill] = account.bills;
  if (!bill || bill.paidOn) return '0000';
  if (bill.refused === 'for now') {
    // The charge is tried again, on the new card.
    bill.refused = undefined;
    return '0003';
  }
  if (bill.means === 'billet' || bill.refused) return isBilletValid(bill, now) ? '0001' : '0004';
  return bill.means === 'dacc' ? '0002' : '0000';
}

export const paymentInfoOf = (account: Account, now: Date): Contract['paymentInfo'] =>
  account.bills.map((bill) => invoiceOf(account, bill, now));
