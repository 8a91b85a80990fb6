import type { AddonOffer } from '../../src/core/store/records.ts';
import { money } from './bills.ts';
import { addon } from './build.ts';
import type { Account } from './model.ts';

const offer = (
  code: string,
  name: string,
  type: AddonOffer['type'],
  price: number,
  facts: Partial<AddonOffer> = {},
): AddonOffer => ({
  code,
  name,
  type,
  price,
  formatedPrice: `R$ ${money(price)}`,
  description: `${name} junto com a sua Zelto Fibra, sem fidelização.`,
  ...facts,
});

const offers = [
  offer('SVOD_GLOBOPLAY', 'Globoplay', 'SVOD', 24.9, {
    accessWay: 'Acesse pelo site ou aplicativo com o seu e-mail.',
    logoUrl: '',
  }),
  offer('SVOD_LIDORA_MAX', 'Lidora Max', 'SVOD_PREMIUM', 39.9, {
    logoUrl: 'data:image/png;base64,AAAA', // no picture
  }),
  offer('SVA_SULAMERICA_TELE', 'SulAmérica Telemedicina', 'SVA', 19.9, { purchaseLimit: 5 }),
  offer('SVA_SULAMERICA_DENTAL', 'SulAmérica Odonto', 'SVA', 29.9, { purchaseLimit: 3 }),
  offer('SVA_WAVIO', 'Zelto Wavio', 'SVA', 15),
  offer('SVA_SEGURANCA', 'Zelto Segurança', 'SVA', 9.9),
];

/** What the contract does not hold yet. */
export const offersFor = ({ products }: Account) =>
  offers.filter(({ name }) => products.every((product) => product.name !== name));

export const isStreaming = ({ type }: AddonOffer) => type.includes('SVOD');

/** An offer once it is bought: the contracts name the kinds otherwise than the catalogue. */
export function productOf(bought: AddonOffer, units: number, now: Date) {
  const { code, name, price } = bought;
  const product = code.includes('SULAMERICA')
    ? { ...addon(now, name, 'SVA_NN_SAUDE', 'sulamerica', price, 0), lifes: units }
    : addon(now, name, isStreaming(bought) ? 'svod' : 'sva', 'outros-produtos', price, 0);
  return { ...product, offerId: code, isStandalone: true, isActive: false, isProvisioning: true };
}
