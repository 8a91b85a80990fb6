/*
 * Posts the three requests about a visit that has been ordered: its status, a protocol for
 * cancelling by phone and the cancellation itself. Each sends the activity type and the protocol
 * of the change of address. An answer may be undefined, so callers read it with optional chaining.
 */
import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Open, Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

type AddressChangeActivityType =
  | 'addressChangeScheduling'
  | 'addressChangeRescheduling'
  | 'addressChangeCancellation';
/**
 * `valor` may be missing; the cancellation screen leaves such entries out.
 */
export type CancellationReason = { valor?: string };
type WithProtocol = { protocol?: Protocol } | undefined;

/** "9998": the technician is already on the way. */
export const getWorkOrderStatus = (
  activityType: AddressChangeActivityType,
  protocolNumber: string,
) =>
  post<{ status?: Open<'9998'>; cancellationReasons?: CancellationReason[] } | undefined>(
    URL.CONSULT_WORK_ORDER_STATUS,
    { body: { activityType, protocolNumber } },
  );

/** Despite its name it cancels nothing: it opens the protocol under which the customer calls. */
export const cancelRescheduling = (body: {
  activityType: AddressChangeActivityType;
  protocolNumber: string;
}) => post<WithProtocol>(URL.CANCEL_RESCHEDULING, { body });

/**
 * This one does cancel the visit, with the text the customer chose as `reason`.
 */
export const cancelChangeAddressSchedule = (
  activityType: AddressChangeActivityType,
  protocolNumber: string,
  reason: string,
) =>
  post<WithProtocol>(URL.CHANGE_ADDRESS_CANCELLATION, {
    body: { activityType, protocolNumber, reason },
  });
