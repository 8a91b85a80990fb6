/*
 * Gathers the screens for changing a plan and those for products and add-ons into one navigator.
 * The result screen of a payment-method change is registered here too, although its code belongs
 * to another area.
 */
import { stackOf } from '@/core/navigation/navigation';
import { lazyScreen } from '@/ui/frames/lazyScreen';

import { addonScreens } from './addons/addonScreens';
import { UpDownSellingFeedback } from './change-results/UpDownSellingFeedback';
import { SelectBroadBandScreen } from './change/SelectBroadBandScreen';
import { UpDownSellingLoadingScreen } from './change/UpDownSellingLoadingScreen';
import { UpDownSellingOfferDetailScreen } from './change/UpDownSellingOfferDetailScreen';
import { UpDownSellingRequestScreen } from './change/UpDownSellingRequestScreen';
import { UpDownSellingScreen } from './change/UpDownSellingScreen';
import { ProductDetailScreen } from './products/ProductDetailScreen';

/**
 * The arrow function around import() defers that module until lazyScreen calls it. The spread of
 * addonScreens comes last, so a key in it that repeats one above would replace that screen.
 */
export const UpDownSellingStack = stackOf({
  // Change of plan
  UpDownSellingLoading: UpDownSellingLoadingScreen,
  SelectBroadBandScreen,
  UpDownSelling: UpDownSellingScreen,
  UpDownSellingOfferDetail: UpDownSellingOfferDetailScreen,
  UpDownSellingRequests: UpDownSellingRequestScreen,
  UpDownSellingFeedback,
  FeedbackChangePaymentMethod: lazyScreen(() => import('@/payment-method/results/FeedbackChangePaymentMethod'), 'FeedbackChangePaymentMethod'),

  // Products and add-ons
  ProductDetail: ProductDetailScreen,
  ...addonScreens,
});
