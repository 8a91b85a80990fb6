/*
 * Builds the navigation parameters of the product screens from the customer's first contract, with
 * sample offers for what is not held yet. The offers are module constants shared by the showcase
 * and the order summary, while the held products are read from the contract at each call of
 * `parameters`.
 */
import type { AddonOffer } from '../../src/core/store/records.ts';
import { keyValues, protocol, type Samples } from '../samples.ts';

const offer = (code: string, name: string, type: string): AddonOffer => ({
  code,
  name,
  type,
  price: 29.9,
  formatedPrice: 'R$ 29,90',
  description: `${name} junto com a sua Zelto Fibra.`,
});
const films = offer('SVOD_LIDORA_MAX', 'Lidora Max', 'SVOD');
const health = offer('SVA_SULAMERICA_TELE', 'SulAmérica Telemedicina', 'SVA');
/**
 * The basket of the order summary spreads `films` and `health` from here, so what it holds is also
 * on offer in the showcase.
 */
const showcase = {
  prevScreen: 'ProductsStack' as const,
  infoData: {
    isOffersEmpty: false,
    SVOD: { offers: [films] },
    SVA: { offers: [offer('SVA_WAVIO', 'Zelto Wavio', 'SVA'), health] },
  },
};
/**
 * `posicao` is the index in the array and so counts from 0: 'Uso pouco o serviço' gets 1.
 */
const reasons = ['Está caro pra mim', 'Uso pouco o serviço', 'Nenhum dos motivos'].map(
  (nome, posicao) => ({ nome, posicao, atendimentoHumano: false }),
);

export const products: Samples = {
  parameters([contract]) {
    const held = contract!.products!;
    // Every SulAmérica screen below takes this product. Without one of this type in the contract,
    // reading `productDetail.name` throws, and no screen gets its parameters.
    const productDetail = held.find(({ type }) => type === 'SVA_NN_SAUDE')!;
    return {
      ProductDetail: { productDetail: held[0]! },
      AddonsShowcaseScreen: showcase,
      AddonOrderSummary: {
        ...showcase,
        basket: [
          { ...films, list: 'SVOD', isSelectedProduct: true },
          { ...health, list: 'SVA', isSelectedProduct: true, selectedQuantity: 3 },
        ],
      },
      AddonsFeedback: { type: 'CANCELED' },
      AddonsSuccessFeedback: { keyValues },
      AddonsSuccessOnlyFTTRFeedback: { keyValues },
      AddonsSuccessFTTRWithOthersFeedback: { keyValues },
      SulAmericaStack: { screen: 'SulAmericaDetail', params: { productDetail } },
      SulAmericaDetail: { productDetail },
      SulAmericaCancel: { productDetail, reasons, multipleLifes: true },
      SulAmericaCancelSuccess: {
        remainingLifes: true,
        product: productDetail.name,
        protocol: protocol.number,
        cancelationDate: protocol.date,
      },
    };
  },
};
