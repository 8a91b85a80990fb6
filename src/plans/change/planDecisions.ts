import { tagFlows } from '@/core/navigation/routesNames';
import type { Contract } from '@/core/store/records';

import { broadbandOf } from '../planOffers';
import { directions } from './directions';
import { isPostPaid } from './paymentCompliance';
import type { PlanChangeFeedbackType, PlanChangeRequestParams } from './planChangeParams';

type Request = Pick<
  PlanChangeRequestParams,
  'offerFilter' | 'shouldNotifyAboutOpenBill' | 'isNonCompliantPostPaid' | 'tagFlow'
>;

const payFirst = {
  upSelling: 'BILLET_NO_COMPLIANCE_UPGRADE',
  downSelling: 'BILLET_NO_COMPLIANCE_DOWNGRADE',
  sideSelling: 'BILLET_NO_COMPLIANCE',
} as const;

/** The result that stands in the way of a chosen offer, if any does. */
export function obstacleOf(request: Request): PlanChangeFeedbackType | undefined {
  if (request.isNonCompliantPostPaid) return 'REQUEST_UPGRADE_POSTPAID_NO_COMPLIANCE';
  return request.shouldNotifyAboutOpenBill ? payFirst[request.offerFilter] : undefined;
}

export const ACCEPTED = '0000';

/** The codes with which the company names another open order. */
export const refusals = new Map<string, PlanChangeFeedbackType>([
  ['9994', 'REQUEST_ON_GOING'],
  ['9991', 'REQUEST_PAYMENT_CHANGE_ACTIVE'],
  ['9990', 'REQUEST_ADDRESS_CHANGE_ACTIVE'],
]);

/** The offer was made to keep a customer who came to cancel. */
export const isRetention = ({ tagFlow = '' }: Request) =>
  tagFlow.includes('cancelamento') || tagFlow === tagFlows.cancelPlan;

/** The result of an order that the company has accepted or refused. */
export function resultOf(
  code: string,
  request: Request,
  contract?: Contract,
): PlanChangeFeedbackType {
  const refusal = refusals.get(code);
  if (refusal) return refusal;
  const billing = isPostPaid(contract) ? '_POSTPAID' : '';
  if (isRetention(request)) return `RETENTION_SUCCESS${billing}`;
  const order = `REQUEST_${directions[request.offerFilter].result}${billing}` as const;
  if (broadbandOf(contract)?.blockType === 'TOTAL_BLOCK') return `${order}_BLOCKED`;
  return obstacleOf(request) ? `${order}_NO_COMPLIANCE` : `${order}_SUCCESS`;
}
