import type { Samples } from '../samples.ts';

export const products: Samples = {
  parameters: ([contract]) => ({ ProductDetail: { productDetail: contract!.products![0]! } }),
};
