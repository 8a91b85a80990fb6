import { stackOf } from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';

import { ProductDetailScreen } from './products/ProductDetailScreen';
import { ProductsScreen } from './products/ProductsScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    ProductsScreen: undefined;
    ProductDetail:
      | { productDetail: ContractProduct; startAddressChange?: false }
      // Only the way to a change of address: the product is not shown.
      | { productDetail?: Partial<ContractProduct>; startAddressChange: true };
  }
}

export const ProductsStack = stackOf({ ProductsScreen, ProductDetail: ProductDetailScreen });
