import { toAmount, toLocaleBRL } from '@/core/format/money';
import type { AddonCatalog, AddonOffer } from '@/core/store/records';

/** An offer as the showcase holds it. */
export type BasketOffer = AddonOffer & {
  list: 'SVOD' | 'SVA';
  isSelectedProduct: boolean;
  /** Of what is bought for several people, while it is in the basket. */
  selectedQuantity?: number;
};

export const globoplayProduct = ({ code }: AddonOffer) => code.includes('GLOBOPLAY');
export const sulAmericaProduct = ({ code }: AddonOffer) => code.includes('SVA_SULAMERICA');

/** The streaming offers, then the others. What has no code, name or price cannot be sold. */
export const receiveAddons = (catalog?: AddonCatalog): BasketOffer[] =>
  [...(catalog?.SVOD?.offers ?? []), ...(catalog?.SVA?.offers ?? [])]
    .filter((offer) => Boolean(offer?.code && offer.name) && Number.isFinite(toAmount(offer.price)))
    .map((offer) => ({
      ...offer,
      price: toAmount(offer.price),
      formatedPrice: offer.formatedPrice || toLocaleBRL(toAmount(offer.price)),
      list: offer.type?.includes('SVOD') ? 'SVOD' : 'SVA',
      isSelectedProduct: false,
    }));

/** Without a quantity the product goes in or out; with one, so many units of it are in the basket. */
export type Selection = { name: string; quantity?: number };

export const addonReducer = (products: BasketOffer[], { name, quantity }: Selection) =>
  products.map((product) => {
    if (product.name !== name) return product;
    const isSelectedProduct = quantity === undefined ? !product.isSelectedProduct : quantity > 0;
    return {
      ...product,
      isSelectedProduct,
      selectedQuantity: isSelectedProduct ? quantity : undefined,
    };
  });

export const unitsOf = ({ selectedQuantity = 1 }: BasketOffer) => selectedQuantity;

/** For a month, to the cent. */
export const totalOf = (basket: readonly BasketOffer[]) =>
  Number(basket.reduce((sum, offer) => sum + offer.price * unitsOf(offer), 0).toFixed(2));

/** What cards and lines of the basket can do. */
export type BasketActions = {
  handleBasketProduct: (selection: Selection) => void;
  onModalDetail: (product: BasketOffer) => void;
};
