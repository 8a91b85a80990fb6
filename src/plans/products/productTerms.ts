import { moneyText } from '@/core/format/money';
import type { ContractProduct } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

import { perPerson, priceFor } from './productTexts';

export function kindOf({ type = '', offerId, anchorClassPurchase }: Partial<ContractProduct>) {
  const lowered = type.toLowerCase();
  const isOwnAddon =
    Boolean(offerId) && anchorClassPurchase !== true && lowered.includes('sva próprio');
  return {
    isBroadband: type === 'banda larga',
    isAddon: type === 'sva' || isOwnAddon,
    isRental: type === 'tvod',
    isVideo: type === 'tvod' || lowered.includes('svod'),
    isTelephony: lowered === 'voip',
  };
}

const NO_GRACE = texts.getWithoutFidelityText();

/** "Fidelização Anual" → "Anual"; nothing for a product without a loyalty period. */
const getGraceValue = (grace?: string) =>
  !grace || grace.toLowerCase() === NO_GRACE.toLowerCase()
    ? undefined
    : grace.replace('Fidelização', '').trim();

export type Term = {
  label: string;
  value?: string;
  /** The amount is not charged while the customer stays. */
  isWaived?: boolean;
  hasDivider?: boolean;
  note?: string;
};

/** What the detail tells of a product, in its order. */
export function termsOf(product: ContractProduct): Term[] {
  const { isAddon, isRental, isVideo, isTelephony } = kindOf(product);
  const { peopleAttended: people = 0, isStandalone, isEmbedded, formatedPrice } = product;
  const grace = getGraceValue(product.grace);
  const hasGrace = grace !== undefined;
  const isPerPerson = people > 0 && isStandalone;
  const hasFees = !isVideo && !isAddon;

  const terms: [isShown: boolean | undefined, Term][] = [
    [isTelephony, { label: texts.getYourPhoneNumberText(), value: product.number }],
    [isPerPerson, { label: texts.getProductDetailPriceText(), value: perPerson(formatedPrice) }],
    [
      people > 0,
      {
        label: texts.getQuantityText(),
        value: `${people} ${texts.getPeopleText({ plural: people > 1 ? 's' : '' })}`,
      },
    ],
    [
      (!isAddon && !isEmbedded) || isVideo || isStandalone,
      {
        label: isPerPerson ? texts.getTotalText() : texts.getProductDetailPriceText(),
        value: people > 1 ? priceFor(product, people) : formatedPrice,
      },
    ],
    [
      true,
      {
        label: isRental
          ? texts.getProductDetailAdherenceTvodText()
          : texts.getProductDetailAdherenceText(),
        value: product.adherenceDate,
      },
    ],
    [true, { label: texts.getProductDetailFrequencyText(), value: product.frequency }],
    [
      hasFees && isStandalone,
      {
        label: texts.getProductDetailTaxEnableText(),
        value: moneyText(product.tax),
        isWaived: hasGrace,
        hasDivider: true,
      },
    ],
    [
      hasFees && !isEmbedded,
      {
        label: texts.getProductDetailGraceText(),
        value: grace ?? (product.grace || NO_GRACE),
        hasDivider: true,
        note: hasGrace
          ? texts.getTaxTextExemptionHelperText({ months: grace === 'Anual' ? 12 : 6 })
          : texts.getTaxTextHelperText(),
      },
    ],
  ];
  return terms.filter(([isShown, { value }]) => isShown && Boolean(value)).map(([, term]) => term);
}
