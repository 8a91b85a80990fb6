import type { Contract, PaymentMethodRecord, UserInfo } from '@/core/store/records';
import type { AddonCardPaymentRequest } from '@/payment-method/cardServices';
import { findPaymentMean } from '@/payment-method/paymentMeans';
import { texts } from '@/ui/texts/texts';

import { isWifiExtension } from '../products/productTexts';
import { type BasketOffer, totalOf, unitsOf } from './basket';

type Basket = readonly BasketOffer[];

/** Each code once for each unit. */
export const codesOf = (basket: Basket) =>
  basket.flatMap((offer) => Array<string>(unitsOf(offer)).fill(offer.code));

export function wifiExtensionStatus(basket: Basket) {
  const extensions = basket.filter(({ code, name }) => isWifiExtension(code, name));
  if (extensions.length === 0) return '';
  return extensions.length === basket.length ? 'hasFTTR' : 'hasFttrAndOtherAddons';
}

export const cardPaymentRequest = (
  basket: Basket,
  orderNumber: string,
  contract?: Contract,
  user?: Partial<UserInfo> | null,
): AddonCardPaymentRequest => ({
  contractId: contract?.gpon ?? '',
  amount: totalOf(basket),
  orderNumber,
  items: basket.map((offer) => ({
    amount: String(offer.price),
    description: offer.name,
    quantity: String(unitsOf(offer)),
  })),
  user: {
    name: user?.nome ?? '',
    phone: user?.phone ?? '',
    email: user?.email ?? '',
    birthDate: user?.birthday ?? '',
  },
  externalId: contract?.paymentId,
  qualifier: new Set(basket.map(({ list }) => list)).size > 1 ? 'SVA/SVOD' : basket[0]!.list,
  addressId: contract?.addressId,
});

function detailsOf(method: PaymentMethodRecord) {
  const { paymentType, creditcard, cardFlag, bankCode, bankName, branch, account, digit } = method;
  if (paymentType === 'creditcard') {
    const card = texts.getCreditCardNumberFlagText({ number: creditcard, flag: cardFlag });
    return [creditcard && card.replace(' ()', '')];
  }
  if (paymentType !== 'dacc') return [];
  const bank = texts.getBankInfoText({ bankCode, bank: bankName });
  return [
    (bankCode || bankName) && (bankCode && bankName ? bank : bank.replace(' - ', '')),
    branch && texts.getAgencyText({ agency: branch }),
    account && [texts.getAccountText({ account }), digit].filter(Boolean).join('-'),
  ];
}

/** The means of payment, and as much of the card or the account as is known. */
export const paymentMethodText = (method?: PaymentMethodRecord) =>
  method &&
  [findPaymentMean(method.paymentType)?.title, ...detailsOf(method)].filter(Boolean).join(' \n');
