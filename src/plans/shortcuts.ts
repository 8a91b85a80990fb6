import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';

type Navigator = Pick<Navigation, 'reset'>;

/** The health add-on has screens of its own. */
export const openProduct = (navigation: Navigator, productDetail: ContractProduct) =>
  navigateAndClearStack(
    navigation,
    'AppStack',
    productDetail.type?.toUpperCase() === 'SVA_NN_SAUDE'
      ? {
          screen: 'SulAmericaStack',
          params: { screen: 'SulAmericaDetail', params: { productDetail } },
        }
      : { screen: 'ProductDetail', params: { productDetail } },
  );

/** To the faster plans; whoever leaves them comes to the tab named. */
export const exitToUpSelling = (navigation: Navigator, prevScreen: 'HomeStack' | 'ProductsStack') =>
  navigateAndClearStack(navigation, 'UpDownSellingStack', {
    screen: 'UpDownSellingLoading',
    params: { isUpgrade: true, prevScreen },
  });
