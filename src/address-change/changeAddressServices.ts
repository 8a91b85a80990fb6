/*
 * Wraps the backend calls for a change of address: whether the contract may have one, the booking
 * of its visit and its history. The reads pass their input in request headers, while the two
 * bookings go through `book`, which posts a body. An answer may be null or undefined, or lack its
 * fields, so callers check before reading.
 */
import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Gpon, Open, OrderType, StatusHistoryEntry, VisitAnswer } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** Whether an open order of the contract forbids another one of the given type. */
export const getBlockByOrderType = (orderType: OrderType, contractId: Gpon) =>
  get<{ blocked?: boolean | null } | null>(URL.GET_BLOCK_BY_ORDER_TYPE, {
    headers: { orderType, contractId },
  });

export const checkAddressChangeEligibility = (contract: Gpon) =>
  get<{ isEligible?: boolean; reason?: Open<'HAS_VOIP' | 'HAS_FINANCIAL_BLOCK'> } | null>(
    URL.SEARCH_ADDRESS_ELIGIBILITY,
    { headers: { contract } },
  );

export type AddressBooking = {
  activityType: string;
  initialIsoDate: string;
  finalIsoDate: string;
  phoneOne: string;
  phoneTwo: string;
  addressId?: string;
  protocolNumber?: string;
};

/**
 * Picks the fields by name, so each endpoint gets only its own identifier: with `addressId` 'A'
 * and `protocolNumber` 'P', scheduling posts 'A' and rescheduling 'P'. Both are optional in the
 * type, so the caller has to fill the right one.
 */
function book(url: string, booking: AddressBooking, key: 'addressId' | 'protocolNumber') {
  const { activityType, initialIsoDate, finalIsoDate, phoneOne, phoneTwo } = booking;
  return post<VisitAnswer | undefined>(url, {
    body: { activityType, initialIsoDate, finalIsoDate, phoneOne, phoneTwo, [key]: booking[key] },
  });
}

export const confirmChangeAddressScheduling = (booking: AddressBooking) =>
  book(URL.CHANGE_ADDRESS_CONFIRMATION_SCHEDULING, booking, 'addressId');

export const confirmChangeAddressRescheduling = (booking: AddressBooking) =>
  book(URL.CHANGE_ADDRESS_CONFIRMATION_RESCHEDULING, booking, 'protocolNumber');

export const getAddressChangeHistory = (protocol: string) =>
  get<{ addressChangeHistory?: StatusHistoryEntry[] } | undefined>(
    URL.ADDRESS_CHANGE_HISTORY_CONSULT,
    { headers: { protocol } },
  );
