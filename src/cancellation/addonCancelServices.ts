import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { AddonCancelReason, Gpon, Open } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

type Reasons = { detail?: string; motivosCancelamento?: AddonCancelReason[] };

/** The reasons to choose from, in the order in which they are shown. Throws when the answer is no success. */
export async function fetchSvaSvodCancelingReasons(type: 'sva' | 'svod') {
  const answer = await get<Reasons>(URL.SVA_SVOD_CANCELING_REASONS, { headers: { type } });
  if (answer?.detail !== 'SUCCESS') throw new Error('There are no reasons for a cancellation');
  return (answer.motivosCancelamento ?? []).filter((reason) => reason?.nome);
}

type AddonCancelResult = {
  /** "0000": cancelled; "0001": asked for already; any other has failed. */
  code?: Open<'0000' | '0001'>;
  idProtocolo?: string;
  /** The insured lives that are left. */
  detail?: string;
};

type HealthCancellation = { billingInfo?: string; productCode?: string; reasons: string[] };

/** Cancels one insured life of the health add-on. */
export const cancelSulAmerica = (cancellation: HealthCancellation) =>
  post<AddonCancelResult>(URL.SULAMERICA_CANCEL, {
    body: { ...cancellation, channel: 'App', detail: '' },
  });

export const fetchSvaSvodCancel = (
  contractNumber: Gpon,
  cancellation: { billInfo?: string; reasons: string[] },
  productCode = '',
) =>
  post<AddonCancelResult | undefined>(URL.SVA_SVOD_CANCEL, {
    headers: { contractNumber, productCode },
    body: { ...cancellation, channel: 'App', details: '' },
  });
