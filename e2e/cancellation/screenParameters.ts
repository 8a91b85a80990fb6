/*
 * Supplies sample route parameters for the cancellation screens, keyed by screen name. The offer
 * data is built once, at load, from a simulated customer; the product comes from the contracts
 * handed to parameters.
 */
import { createCustomer } from '../../simulator/company/customers.ts';
import { offerResourceOf } from '../../simulator/company/plans.ts';
import { keyValues, type Samples } from '../samples.ts';

const infoData = offerResourceOf(createCustomer('ana', new Date()).accounts[0]!);
const type = 'POST_PAID_NO_COMPLIANT_GRACE_CUSTOMER';
const infos = { name: 'Casa', type, dom: '5', cancelFee: 'R$ 120,00' } as const;

export const cancellation: Samples = {
  parameters: ([contract]) => {
    // Only the first product of the first contract is used. Without a contract this throws; with
    // an empty product list productDetail is undefined.
    const productDetail = contract!.products![0];
    // Used twice below: directly, and wrapped in screen and params for the route that nests the
    // confirmation.
    const confirmation = { type, penaltyValue: infos.cancelFee, productDetail } as const;
    return {
      CancelProduct: { screen: 'CancelProductConfirmation', params: confirmation },
      CancelProductConfirmation: confirmation,
      CancelationFeedback: { option: 'ADDRESS_CHANGE', childParams: { infos } },
      CancelProductRetention: { infos, infoData },
      CancelReasonScreen: { infos },
      CancelProductFeedback: { type, keyValues },
      CancelSVASuccessFbScreen: { keyValues },
      CancelSVODSuccessFbScreen: { keyValues },
    };
  },
};
