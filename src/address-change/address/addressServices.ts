import { get } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

type Street = {
  streetName?: string;
  neighborhood?: string;
  city?: string;
  stateAbbreviation?: string;
  zipCode?: string;
  number?: string;
};

/** What the search finds; `description` is the key to its full record. */
export type PartialAddress = Street & { description?: string };

/** "BLOCO", "BL", "A". */
export type ComplementOption = { placeholder?: string; type?: string; value?: string };
export type ComplementNode = ComplementOption & { children?: ComplementNode[] };

export type FullAddress = Street & {
  /** Without it nothing can be ordered for the address. */
  addressId?: string;
  /** The first level of the blocks, floors and flats that the company knows there. */
  complements?: ComplementNode[];
  /** The kinds of complement that the customer may fill in by hand. */
  manualComplements?: { description?: string }[];
};
export type FullAddressAnswer = { address?: FullAddress; protocol?: Protocol };

/** The backend takes this text as it was typed, not encoded. */
export const searchAddresses = (address: string) =>
  get<{ addresses?: PartialAddress[] } | undefined>(URL.SEARCH_ADDRESSES, { headers: { address } });

export const searchFullAddress = (description: string, number: string) =>
  get<FullAddressAnswer | undefined>(URL.SEARCH_FULL_ADDRESS, {
    headers: { address: encodeURIComponent(description), number },
  });
