/*
 * Merges the parameters of the health add-on's routes into the shared RouteParams interface and
 * maps the same route names to their screens. The detail and cancel routes both carry the whole
 * product, so those screens can draw it from their params.
 */
import { type Inside, stackOf } from '@/core/navigation/navigation';
import type { AddonCancelReason, ContractProduct } from '@/core/store/records';

import { SulAmericaCancel } from './health/SulAmericaCancel';
import { SulAmericaCancelSuccess } from './health/SulAmericaCancelSuccess';
import { SulAmericaDetailScreen } from './health/SulAmericaDetailScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    SulAmericaStack: Inside;
    SulAmericaDetail: { productDetail: ContractProduct };
    SulAmericaCancel: {
      productDetail: ContractProduct;
      reasons: AddonCancelReason[];
      multipleLifes: boolean;
    };
    SulAmericaCancelSuccess: {
      /** Others are still insured. */
      remainingLifes: boolean;
      product: string;
      /**
       * Optional, so the success screen has to cope with a cancellation that brings no protocol.
       */
      protocol?: string;
      cancelationDate: string;
    };
  }
}

/** The health add-on, which is cancelled one insured life at a time. */
export const SulAmericaStack = stackOf({
  SulAmericaDetail: SulAmericaDetailScreen,
  SulAmericaCancel,
  SulAmericaCancelSuccess,
});
