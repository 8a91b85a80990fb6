import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Gpon, Open, PlanOfferCatalog, Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** The next due date, "10/02/2027", of the contract with this `billInfo`. */
export const getDomDateInfo = (billInfo: string) =>
  get<{ dueDateInfo?: { dueDate?: string } } | undefined>(URL.DOM_DATE_INFO, {
    headers: { billInfo },
  });

/** Whether the request comes out of the contract's own network. */
export const getKovelConsult = (contract: Gpon) =>
  get<{ label?: Open<'canContinueWithCancel'> } | undefined>(URL.CONSULT_KOVEL, {
    headers: { contract, fullInformation: 'y' },
  });

/** The plans with which the company would like to keep the customer. */
export const getRetentionOffersAvailable = () =>
  get<PlanOfferCatalog | undefined>(URL.CANCELATION_OFFERS, {
    headers: { isCancelling: 'true' },
    timeout: 30_000,
  });

export type CancelReason = { title: string };
/** `reason` is the title of the reason that it details. */
export type CancelSubReason = { title: string; reason: string };

export const getCancelReasons = () =>
  get<{ reasons?: CancelReason[]; subreasons?: CancelSubReason[] } | undefined>(
    URL.GET_CANCEL_REASONS,
  );

type CancelRequest = {
  reason?: string;
  subreason: string;
  phone?: string;
  /** The same as `phone`. */
  telefone1?: string;
  secondPhone?: string;
  EmailSecundario?: string;
  /** The fine of the loyalty period applies. */
  hasMulct?: boolean;
};

/** Cancels the selected contract. */
export const cancellingRequest = (body: CancelRequest) =>
  post<Protocol | undefined>(URL.CANCEL_REQUEST, { body });
