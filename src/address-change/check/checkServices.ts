/*
 * Asks the backend whether an address can be served, and types the question and the verdict. The
 * fields of the answer are optional, so `followVerdict` checks what each verdict needs.
 */
import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type {
  AddressComplement,
  OfferDetailTexts,
  PlanOfferResource,
  Protocol,
} from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

export type NewAddress = { addressId: string; complements: AddressComplement[]; number?: string };

export type AddressChangeAvailability = {
  /** The verdict, 0 to 7. */
  availabilityType?: number;
  /**
   * A refusal can't be shown without it; the redirect to the call center can.
   */
  protocol?: Protocol;
  /** The plans that can be had there, where the current one cannot. */
  resource?: PlanOfferResource;
  offerDetailTexts?: OfferDetailTexts;
};

export const checkAddressChangeAvailability = ({ addressId, complements, number }: NewAddress) =>
  post<AddressChangeAvailability | undefined>(URL.CHECK_CHANGE_ADDRESS_AVAILABILITY, {
    body: { addressId, complements, number },
  });
