import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { AddonCatalog, Gpon, Open, PaymentMean } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** Whether the selected contract's fibre is being cancelled. */
export const getBroadBandStatus = () =>
  get<{ isCancelling?: boolean } | null>(URL.GET_CANCEL_STATUS);

export const fetchAddons = (contract: Gpon) =>
  get<AddonCatalog>(URL.ADDONS_PURCHASE, { headers: { contract } });

type PurchaseAnswer = {
  /** "9999": a change of payment method is open; "9998": a change of offer is. */
  code?: Open<'9999' | '9998'>;
  orderNumber?: string;
};

/** Orders add-ons by their codes, a code once for each unit. */
export const fetchAddonsConfirmation = (offers: string[], paymentMethod: PaymentMean) =>
  post<PurchaseAnswer>(URL.ADDONS_CONFIRMATION, { body: { offers, paymentMethod } });

export const retrieveAddonLinkActivation = (addon: { offerKey: string; contractId: Gpon }) =>
  post<{ activationInProgress?: boolean; activationLink?: string }>(URL.ADDON_ACTIVATION_LINK, {
    body: { offerKey: addon.offerKey, userIdentity: { contractId: addon.contractId } },
  });
