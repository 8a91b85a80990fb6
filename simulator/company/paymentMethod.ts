import type {
  PaymentMean,
  PaymentMeanCode,
  PaymentMethodRecord,
} from '../../src/core/store/records.ts';
import { money } from './bills.ts';
import { DISCOUNT } from './build.ts';
import type { Account } from './model.ts';

export const meansByCode: Record<PaymentMeanCode, PaymentMean> = {
  1: 'creditcard',
  2: 'billet',
  3: 'dacc',
};

const isDiscounted = (means: PaymentMean) => means !== 'billet';

/** What the plan costs each month when it is paid by these means. */
export function priceBy(means: PaymentMean, account: Account) {
  const was = isDiscounted(account.paymentMethod.paymentType) ? DISCOUNT : 0;
  const is = isDiscounted(means) ? DISCOUNT : 0;
  return Math.round((account.price + was - is) * 100) / 100;
}

export function setPaymentMethod(account: Account, method: PaymentMethodRecord) {
  const price = priceBy(method.paymentType, account);
  account.hasChanged = true;
  account.price = price;
  account.products = account.products.map((product) =>
    product.type === 'banda larga'
      ? { ...product, price, formatedPrice: `R$ ${money(price)}` }
      : product,
  );
  account.paymentMethod = { ...method, date: account.paymentMethod.date };
}

/** The card that every customer types into the hosted pages. */
export const newCard: PaymentMethodRecord = {
  paymentType: 'creditcard',
  isHub: true,
  cardFlag: 'Mastercard',
  creditcard: '8765',
};
