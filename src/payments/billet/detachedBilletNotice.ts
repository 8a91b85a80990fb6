import type { Invoice, PaymentMean } from '@/core/store/records';
import { getPaymentMethodDescription } from '@/payment-method/paymentMeans';
import { texts } from '@/ui/texts/texts';

const lateAlert = texts.getEligibleBSAboveSecondAlertText();

/**
 * Late: the billet moves the due date. Second: the charge has failed in two months, which costs the discount.
 * `getText` says it all; the second detail says it in two parts, an introduction and an alert.
 */
const notices = {
  first: {
    getText: texts.getEligibleBSUnderFirstDescriptionText,
    getIntroduction: texts.getEligibleBSUnderFirstSubTitleText,
    getAlert: texts.getPastDueBSContentText,
  },
  firstLateByCard: {
    getText: texts.getEligibleBSAboveFirstCreditCardDescriptionText,
    getIntroduction: texts.getEligibleBSAboveFirstCreditCardSubTitleText,
    getAlert: () => lateAlert,
  },
  firstLateByDebit: {
    title: texts.getKeepYourPaymentUpToDateText(),
    getText: texts.getEligibleBSAboveFirstDACCDescriptionText,
    getIntroduction: texts.getEligibleBSAboveFirstDACCSubTitleText,
    getAlert: () => lateAlert,
  },
  second: {
    getText: texts.getEligibleBSUnderSecondDescriptionText,
    getIntroduction: texts.getEligibleBSUnderSecondSubTitleText,
    getAlert: () => undefined,
  },
  secondLate: {
    height: 472,
    getText: texts.getEligibleBSAboveSecondDescriptionText,
    getIntroduction: texts.getEligibleBSAboveSecondSubTitleText,
    getAlert: () => lateAlert,
  },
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
  const { getText, getIntroduction, getAlert, ...notice } =
    notices[choose(bill, isSecondTry, isCard)];
  const payment = getPaymentMethodDescription(isCard ? 'creditcard' : 'dacc');
  return {
    title: texts.getImportantText(),
    height: 400,
    ...notice,
    text: getText({ payment }),
    introduction: getIntroduction({ payment }),
    alert: getAlert({ payment: getPaymentMethodDescription(bill.paymentMethod) }),
  };
}
