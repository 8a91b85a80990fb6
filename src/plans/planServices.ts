import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Gpon, OfferGroup, Open, PlanOfferCatalog, Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** The company takes long to work out its offers. */
const timeout = 60_000;

export const fetchAllOffers = (contract: Gpon) =>
  get<PlanOfferCatalog>(URL.ALL_OFFERS, { headers: { contract }, timeout });

export const fetchUpgradeOffers = (contract: Gpon) =>
  get<PlanOfferCatalog>(URL.UPGRADE_OFFERS, { headers: { contract }, timeout });

/** Whether the contract's bills are up to date. */
export async function getCompliantPaymentStatus(contract: Gpon) {
  const answer = await get<{ compliantPayment?: boolean }>(URL.COMPLIANT_PAYMENT_STATUS, {
    headers: { contract },
  });
  return answer.compliantPayment === true;
}

export type PlanChangeConfirmation = {
  /** Refused because a change is open: of plan "9994", of payment method "9991", of address "9990". */
  code: Open<'0000' | '9994' | '9991' | '9990'>;
  protocol?: Protocol;
};

export const fetchUpDownSellingConfirmation = (
  addressId: string | undefined,
  adherenceFee: number | undefined,
  contract: Gpon,
  offerCode: string,
  offerFilter: OfferGroup,
  blockType = '',
  /** The new plan is part of a change of address. */
  isMudend = false,
) =>
  post<PlanChangeConfirmation>(URL.UP_DOWN_SELLING_CONFIRMATION, {
    headers: { contract },
    body: { addressId, adherenceFee, offerCode, offerFilter, blockType, isMudend },
  });
