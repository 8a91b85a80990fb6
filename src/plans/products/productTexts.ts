import { moneyText, toAmount } from '@/core/format/money';
import { normalizeString } from '@/core/format/text';
import type { ContractProduct } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

/** "R$ 30,00/mês" */
export function priceFor({ price, period }: ContractProduct, people: number) {
  const money = moneyText(price, people);
  return money && period ? `${money}/${period}` : money;
}

export const perPerson = (price?: string) => price && `${price} ${texts.getForPersonText()}`;

/** The Wi-Fi extension needs a technician's visit. It is known by its name or its code. */
export const isWifiExtension = (...names: (string | undefined)[]) =>
  names.some((name) => normalizeString(name).includes('wavio'));

/** The line above a product's name in the list. */
export function captionOf(product: ContractProduct) {
  const { extendsOf: productName, peopleAttended = 0, lifes = 0 } = product;
  if (productName) {
    return peopleAttended > 1
      ? texts.getProductDetailExtendsOfWPeopleText({ productName, people: peopleAttended })
      : texts.getProductDetailExtendsOfText({ productName });
  }
  const price = priceFor(product, peopleAttended > 0 ? peopleAttended : Math.max(1, lifes));
  const people = peopleAttended > 1 ? peopleAttended : lifes;
  if (people <= 1) return price;
  return price
    ? texts.getProductPriceWPeopleText({ price, people })
    : texts.getNPeopleText({ qty: people });
}

export function tagOf({ name, price }: ContractProduct) {
  const amount = toAmount(price);
  const pricePart = Number.isFinite(amount) ? amount.toFixed(2).replace('.', '_') : '';
  return `btn_produto_${name}_${pricePart}`;
}
