import type { Invoice, PaymentMean } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

const important = { title: texts.getImportantText(), height: 400 };

/** Late: the billet moves the due date. Second: the charge has failed in two months, which costs the discount. */
const notices = {
  first: { ...important, getText: texts.getEligibleBSUnderFirstDescriptionText },
  firstLateByCard: {
    ...important,
    getText: texts.getEligibleBSAboveFirstCreditCardDescriptionText,
  },
  firstLateByDebit: {
    ...important,
    title: texts.getKeepYourPaymentUpToDateText(),
    getText: texts.getEligibleBSAboveFirstDACCDescriptionText,
  },
  second: { ...important, getText: texts.getEligibleBSUnderSecondDescriptionText },
  secondLate: { ...important, height: 472, getText: texts.getEligibleBSAboveSecondDescriptionText },
};

function choose(bill: Invoice, isSecondTry: boolean, isCard: boolean): keyof typeof notices {
  const isLate = bill.isDetachedBilletAbovePeriod;
  if (isSecondTry) return isLate ? 'secondLate' : 'second';
  if (!isLate) return 'first';
  return isCard ? 'firstLateByCard' : 'firstLateByDebit';
}

/** What the customer is to know before a billet takes the place of the contract's automatic charge. */
export function getDetachedBilletNotice(bill: Invoice, isSecondTry: boolean, mean?: PaymentMean) {
  const isCard = mean === 'creditcard';
  const { title, height, getText } = notices[choose(bill, isSecondTry, isCard)];
  const payment = isCard ? 'cartão de crédito' : 'débito automático';
  return { title, height, subTitle: getText({ payment }) };
}
