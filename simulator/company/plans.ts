import type {
  OfferDetailTexts,
  OfferGroup,
  PlanOffer,
  PlanOfferResource,
} from '../../src/core/store/records.ts';
import { money } from './bills.ts';
import { DISCOUNT, loyalty } from './build.ts';
import type { Account } from './model.ts';

type Plan = {
  mega: number;
  /** Tells two plans of one speed apart. */
  edition?: string;
  /** By billet. */
  price: number;
  /** Only plans with a loyalty period have one. */
  fee?: number;
  audience: string;
};

const plans: Plan[] = [
  { mega: 200, price: 89.9, audience: 'Pra quem mora sozinho' },
  { mega: 300, price: 99.9, audience: 'Pro dia a dia' },
  { mega: 500, price: 119.9, audience: 'Pra toda a família' },
  { mega: 500, edition: 'Fidelidade', price: 109.9, fee: 50, audience: 'Pra quem veio pra ficar' },
  { mega: 700, price: 139.9, audience: 'Pra trabalhar e estudar em casa' },
  { mega: 1000, price: 169.9, fee: 89.9, audience: 'Pra jogar e ver tudo em 4K' },
];

export const offerDocuments = { contrato: 'Contrato de adesão', regulamento: 'Regras da oferta' };

function offerOf(plan: Plan, { paymentMethod }: Account, host: string): PlanOffer {
  const { mega, edition, fee } = plan;
  const discount = paymentMethod.paymentType === 'billet' ? 0 : DISCOUNT;
  const price = Math.round((plan.price - discount) * 10) / 10;
  const documents = Object.entries(offerDocuments).map(([name, title]) => ({
    title,
    url: `http://${host}/offer-documents/${name}`,
  }));
  const isLoyalty = fee !== undefined;
  return {
    code: ['FIBRA', mega, edition?.toUpperCase()].filter(Boolean).join('_'),
    name: [`Zelto Fibra ${mega} Mega`, edition].filter(Boolean).join(' '),
    downloadSpeed: mega,
    showcasePrice: price,
    totalPrice: price,
    targetAudience: plan.audience,
    description: `Upload de ${mega / 2} Mega e Wi-Fi incluso, ${isLoyalty ? 'com' : 'sem'} fidelização.`,
    isLoyalty,
    adherenceFee: fee,
    // Without a loyalty period only the contract of the broadband applies.
    attachments: isLoyalty ? documents : [],
    childProducts: [{ objectTypeName: 'Banda Larga', attachments: documents.slice(0, 1) }],
  };
}

const broadbandOf = ({ products }: Account) => products.find(({ type }) => type === 'banda larga');

function paymentOf({ paymentMethod }: Account): PlanOfferResource['paymentInfo'] {
  const { paymentType: paymentMean, cardFlag = '', creditcard = '' } = paymentMethod;
  const { bankName = '', bankCode = '', branch = '', account, digit } = paymentMethod;
  if (paymentMean === 'billet') return { paymentMean };
  if (paymentMean === 'creditcard')
    return { paymentMean, cardDetails: { cardFlag, lastCCNumbers: creditcard } };
  const daccDetails = { bankName, bankCode, agency: branch, account: `${account}-${digit}` };
  return { paymentMean, daccDetails };
}

const groups: [OfferGroup, sign: number][] = [
  ['upSelling', 1],
  ['downSelling', -1],
  ['sideSelling', 0],
];

/** Every plan but the present one, in groups; a group without offers is missing. Documents lie at `host`. */
export function offerResourceOf(account: Account, host = 'localhost:4000'): PlanOfferResource {
  const offerName = broadbandOf(account)?.name ?? '';
  const downloadSpeed = Number(/\d+/.exec(offerName)?.[0]);
  const others = plans
    .map((plan) => offerOf(plan, account, host))
    .filter(({ name }) => name !== offerName);
  return {
    offers: groups
      .map(([type, sign]) => ({
        type,
        offers: others.filter((offer) => Math.sign(offer.downloadSpeed - downloadSpeed) === sign),
      }))
      .filter(({ offers }) => offers.length > 0),
    currentOffer: { offerName, price: account.price, downloadSpeed },
    paymentInfo: paymentOf(account),
  };
}

export function changePlan(account: Account, { name, totalPrice: price, isLoyalty }: PlanOffer) {
  account.price = price;
  Object.assign(broadbandOf(account) ?? {}, {
    name,
    price,
    formatedPrice: `R$ ${money(price)}`,
    ...(isLoyalty && loyalty),
  });
}

const terms = (titleText: string, contentText: string) => ({ titleText, contentText });

export const offerDetailTexts: OfferDetailTexts = {
  offerFeeText: terms('Taxa de habilitação', 'Não há nova taxa de habilitação na troca de plano.'),
  offerAdherenceText: terms('Taxa de adesão', 'A taxa de <dynamic-fee> é cobrada uma única vez.'),
  offerSpeedText: {
    ...terms('Velocidade', 'No Wi-Fi, a velocidade varia com a distância e com o aparelho.'),
    dynamicText: 'Download de até #VELOCIDADE_DOWNLOAD#.',
  },
  offerFranchiseText: terms('Franquia', 'Sem limite de dados.'),
  offerFidelityText: terms('Fidelização', 'Nos planos com fidelização, o prazo é de 12 meses.'),
  offerPriceText: terms('Preço', 'O valor mensal é reajustado a cada 12 meses.'),
  offerInfoText: terms('Mais informações', 'Oferta sujeita à disponibilidade no seu endereço.'),
};
