import type { Protocol } from '@/core/store/records';

/** A protocol travels as its number or, after a change of plan or a refusal, as the whole record. */
export const protocolNumberOf = (protocol?: string | Protocol) =>
  typeof protocol === 'string' ? protocol : protocol?.number;
