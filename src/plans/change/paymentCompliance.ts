/*
 * Combines the billing type, a payment status from the service and the product to be cancelled
 * into one record for both journeys.
 */
import {
  cancelledProductOf,
  type ComplianceType,
  complianceTypeOf,
} from '@/cancellation/customerStatus';
import type { Contract, ContractProduct } from '@/core/store/records';
import { BillingTypeModel } from '@/payment-method/billingType';

import { getCompliantPaymentStatus } from '../planServices';

/** How the customer stands with the bills, as a change of plan and a cancellation see it. */
export type PaymentCompliance = { isCompliant: boolean; complianceType: ComplianceType };

export const isPostPaid = (contract?: Contract) =>
  new BillingTypeModel(contract?.billingType).isPostPaid();

export async function fetchPaymentCompliance(
  contract: Contract | undefined,
  product?: ContractProduct,
): Promise<PaymentCompliance> {
  // The compliance type depends on this answer, so it is awaited first; a rejected call goes on to
  // the caller, as nothing is caught here.
  const isCompliant = await getCompliantPaymentStatus(contract?.gpon ?? '');
  return {
    isCompliant,
    complianceType: complianceTypeOf(
      isPostPaid(contract),
      isCompliant,
      cancelledProductOf(contract, product),
    ),
  };
}
