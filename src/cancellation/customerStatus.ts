import type { Contract, ContractProduct } from '@/core/store/records';
import { broadbandOf } from '@/plans/planOffers';

type Billing = '' | 'POST_PAID_';

/** Outside the trial period. GRACE: a loyalty period is running, and leaving costs a fine. */
export type ComplianceType = `${Billing}${'' | 'NO_'}COMPLIANT_${'GRACE' | 'UNGRACE'}_CUSTOMER`;

/** The customer's situation, to which the texts and fees of a fibre cancellation are fitted. */
export type CustomerStatus = ComplianceType | `${Billing}CANCEL_IN_SEVEN_DAYS`;

const billing = (isPostPaid: boolean): Billing => (isPostPaid ? 'POST_PAID_' : '');

export const trialStatusOf = (isPostPaid: boolean): CustomerStatus =>
  `${billing(isPostPaid)}CANCEL_IN_SEVEN_DAYS`;

export function complianceTypeOf(
  isPostPaid: boolean,
  isCompliant: boolean,
  product?: Partial<ContractProduct>,
): ComplianceType {
  const loyalty = product?.isFreeCancellationPeriod === true ? 'UNGRACE' : 'GRACE';
  return `${billing(isPostPaid)}${isCompliant ? '' : 'NO_'}COMPLIANT_${loyalty}_CUSTOMER`;
}

export type AddonKind = 'sva' | 'svod';

/** Stands in place of the customer's status when an add-on is cancelled; nothing for other products. */
export function addonKindOf(product?: Partial<ContractProduct>): AddonKind | undefined {
  const type = product?.type?.toLowerCase() ?? '';
  if (type.includes('sva próprio')) return 'sva';
  return type.includes('svod') ? 'svod' : undefined;
}

/** The fibre, or an add-on, which is cancelled by itself. To cancel any other product would end the whole contract. */
export const isCancellable = (product?: ContractProduct) =>
  addonKindOf(product) !== undefined || product?.type === 'banda larga';

/** Who cancels a contract cancels its fibre, whose loyalty and fines count. */
export const cancelledProductOf = (contract?: Contract, product?: ContractProduct) =>
  isCancellable(product) ? product : (broadbandOf(contract) ?? product);
