/*
 * Gives the screens of the plan change their opening parameters, so that each can be shown without
 * the steps before it. Offers, payment data and a chosen offer are built once, as the module
 * loads, from a simulated customer; the product comes from the contracts passed with each call.
 */
import { createCustomer } from '../../simulator/company/customers.ts';
import { offerDetailTexts, offerResourceOf } from '../../simulator/company/plans.ts';
import { keyValues, type Samples } from '../samples.ts';

const infoData = offerResourceOf(createCustomer('ana', new Date()).accounts[0]!);
const { paymentInfo } = infoData;
/**
 * The last offer of the first group stands for the customer's choice, so that group must not be
 * empty.
 */
const selectedOffer = infoData.offers[0]!.offers.at(-1)!;
const offers = { infoData, offerDetailTexts, offerFilter: 'upSelling' } as const;

export const plans: Samples = {
  parameters: ([contract]) => {
    const product = { productDetail: contract!.products![0], isCancelationEnabled: true };
    const entry = { ...product, isUpgrade: false, goBackToProductDetailsEnabled: true };
    return {
      UpDownSellingStack: { screen: 'UpDownSelling', params: offers },
      UpDownSellingLoading: entry,
      SelectBroadBandScreen: { ...product, infoData },
      UpDownSelling: offers,
      UpDownSellingOfferDetail: { selectedOffer, offerDetailTexts },
      UpDownSellingRequests: { ...offers, selectedOffer, paymentInfo },
      UpDownSellingFeedback: { type: 'REQUEST_UPGRADE_SUCCESS', keyValues },
    };
  },
  waitingFor: { UpDownSellingLoading: { method: 'GET', path: '/getAllOffers' } },
};
