import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Routes } from '@/core/navigation/navigation';
import { store, useSelector } from '@/core/store/store';
import { texts } from '@/ui/texts/texts';

/** How a sale of add-ons can end, in words. */
export const outcomes = {
  SUCCESS: {
    title: texts.getPurchaseSuccessText(),
    subtitle: texts.getStartUsingInTheNext24hText(),
  },
  FAIL: {
    title: texts.getPurchaseFailedText(),
    subtitle: texts.getCheckYourCreditCardDetailsText(),
  },
  CANCELED: {
    title: texts.getItIsNotPossibleToSubscribeToStreamingText(),
    subtitle: texts.getWhyDidYouAskToCancelText(),
  },
  NO_ADDONS_AVAILABLE: {
    title: texts.getThereIsNoStreamingServicesForNowText(),
    subtitle: texts.getTryAgainInAFewDaysText(),
  },
  OPEN_PAYMENT_METHOD_CHANGE_ORDER: {
    title: texts.getNotPossibleToAddNewProductsText(),
    subtitle: texts.getCauseYouHaveAPaymentChangeOpenText(),
  },
  OPEN_OFFER_CHANGE_ORDER: {
    title: texts.getNotPossibleToAddNewProductsText(),
    subtitle: texts.getCauseYouHaveAnOfferChangeOpenText(),
  },
};
export type AddonOutcome = keyof typeof outcomes;

/** Whether a purchase ends with the offer of a faster plan. */
export function useOffersUpgrade() {
  const isEligible = useSelector(({ contract }) => contract.contract?.changePlanEligibility);
  const isOn = useRemoteConfig().getConfigAsBoolean(configNames.ENABLE_UP_SELLING);
  return isEligible === true && isOn;
}

/** The showcase of the purchase that has failed; none when the app has been started anew meanwhile. */
export const lastShowcase = () =>
  store.getState().purchaseAddon.infoContext as Routes['AddonsShowcaseScreen'] | undefined;
