import type { Contract } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useMethodActions } from '@/payment-method/useMethodActions';

import { useBillActions } from './useBillActions';

const noContract: Partial<Contract> = {};

/**
 * What can be done about the bills of the selected contract and about how it is paid.
 * `PaymentSheets` draws what may come between.
 */
export function usePaymentActions() {
  const contract = useSelector((state) => state.contract.contract) ?? noContract;
  return { contract, billActions: useBillActions(), methodActions: useMethodActions(contract) };
}
