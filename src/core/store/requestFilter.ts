/*
 * Narrows a list of requests by status, age and reason. A request has to pass all three filters,
 * and one that is empty or unset lets everything through. Reasons are normalised before they are
 * compared, so that variants of a repair fall under one choice.
 */
import { calculateDiffBetweenDatesFromNow } from '../format/date';
import { normalizeString } from '../format/text';
import type { CustomerRequest } from './records';

export type RequestPeriod = 15 | 30 | 45 | 60 | 90 | 180;

export type RequestFilter = {
  statusFilter?: string[];
  /** Days. */
  periodFilter?: RequestPeriod;
  reasonFilter: string[];
};

/** Automatic repairs count as repairs. */
export const getNormalizedRepairRequestReason = (reason?: string) =>
  ['reparo', 'reparoautomatico'].includes(normalizeString(reason))
    ? 'reparo'
    : (reason ?? '').toLowerCase();

/** Complaints count as repairs. */
export const getNormalizedRepairRequestTheme = (theme?: string) =>
  ['reclamacao', 'reparo'].includes(normalizeString(theme))
    ? 'reparo'
    : (theme ?? '').toLowerCase();

const periodFlags = {
  15: 'is15DaysOldOrLess',
  30: 'is30DaysOldOrLess',
  45: 'is45DaysOldOrLess',
  60: 'is60DaysOldOrLess',
  90: 'is90DaysOldOrLess',
  180: 'is180DaysOldOrLess',
} as const;

/** The backend says how old a request is, but not always whether it is within the longest period. */
function isWithin(period: RequestPeriod, request: CustomerRequest) {
  // Only an explicit true passes. A period outside the table, such as 7, finds no flag and so
  // keeps nothing.
  if (period !== 180) return request[periodFlags[period]] === true;
  // Whoever is within a shorter period is within 180 days too, so one true flag is enough.
  if (Object.values(periodFlags).some((flag) => request[flag])) return true;
  const age = calculateDiffBetweenDatesFromNow(request.startDate ?? '');
  // Reached only when no flag is true. An explicit false still excludes; the age counts only if
  // the flag is missing, so that 120 days pass and 200 do not.
  return request.is180DaysOldOrLess ?? age <= period;
}

/** The requests that pass every filter that is set. */
export function filterRequests(
  requests: (CustomerRequest | null | undefined)[] | null,
  { statusFilter = [], periodFilter, reasonFilter }: RequestFilter,
) {
  const statuses = statusFilter.map((status) => status.toLowerCase());
  // Lower case is enough on this side: a chosen 'Reparo' becomes 'reparo', as does the reason
  // 'Reparo Automático' of a request.
  const reasons = reasonFilter.map((reason) => reason.toLowerCase());
  return (requests ?? [])
    .filter((request) => request !== null && request !== undefined)
    .filter(
      (request) =>
        (statuses.length === 0 || statuses.includes((request.status ?? '').toLowerCase())) &&
        (periodFilter === undefined || isWithin(periodFilter, request)) &&
        (reasons.length === 0 ||
          reasons.includes(getNormalizedRepairRequestReason(request.reason))),
    );
}
