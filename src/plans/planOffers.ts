import type { Contract, OfferGroup, PlanOffer, PlanOfferResource } from '@/core/store/records';

/** The offers of the first group of a type, or of all groups; one without a code cannot be ordered. */
export function offersOf(infoData: PlanOfferResource | undefined, type?: OfferGroup): PlanOffer[] {
  const groups = infoData?.offers ?? [];
  const shown = type ? groups.filter((group) => group.type === type).slice(0, 1) : groups;
  return shown.flatMap(({ offers }) => offers ?? []).filter(({ code }) => code);
}

/** Where a new plan leads from the present one; nothing when a speed is unknown. */
export function directionOf(oldSpeed = NaN, newSpeed = NaN): OfferGroup | undefined {
  if (newSpeed > oldSpeed) return 'upSelling';
  if (newSpeed < oldSpeed) return 'downSelling';
  return newSpeed === oldSpeed ? 'sideSelling' : undefined;
}

export const broadbandOf = (contract?: Contract) =>
  contract?.products?.find(({ type }) => type === 'banda larga');

/** The current bill is an overdue billet, which is to be paid before the plan changes. */
export function hasOverdueBillet(contract?: Contract) {
  const [bill] = contract?.paymentInfo ?? [];
  return bill?.paymentMethod === 'billet' && (bill.delayedDays ?? 0) > 0;
}
