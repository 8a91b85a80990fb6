/** The subject of a conversation. */
export const chatFlows = {
  BILLET_GEN: 'BILLET_GEN',
  CREDIT_CARD_CHANGE: 'CREDIT_CARD_CHANGE',
  DACC_INFO_CHANGE: 'DACC_INFO_CHANGE',
  PAYMENT_METHOD_CHANGE: 'PAYMENT_METHOD_CHANGE',
  DETACHED_BILLET: 'DETACHED_BILLET',
  USER_INFO_CHANGE: 'USER_INFO_CHANGE',
  UPGRADE: 'UPGRADE',
  DOWNGRADE: 'DOWNGRADE',
  ADDRESS_CHANGE: 'ADDRESS_CHANGE',
  GENERIC_SERVICE: 'GENERIC_SERVICE',
} as const;

export const chatSubFlows = { UNPAID_INVOICE: 'UNPAID_INVOICE' } as const;

/** Why a conversation does not start. The backend knows the last two. */
export const notAvailabilityTypes = {
  GENERIC_ERROR: 'GENERIC_ERROR',
  OFFICE_HOURS: 'OFFICE_HOURS',
  AGENT: 'AGENT',
} as const;
export type NotAvailabilityType = keyof typeof notAvailabilityTypes;
