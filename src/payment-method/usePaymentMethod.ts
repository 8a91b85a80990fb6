import { useSelector } from '@/core/store/store';

/** How the customer pays for the contracts. */
export function usePaymentMethod() {
  const { contract, contracts } = useSelector((state) => state.contract);
  return {
    currentSelectedContractPaymentMethod: contract?.paymentMethod,
    paymentMethods: contracts.map(({ gpon, paymentMethod }) => ({
      ...paymentMethod,
      contract: gpon,
    })),
    singleContract: contracts.length === 1,
  };
}
