import { useState } from 'react';

import { isEmpty } from '@/core/format/length';
import { useNewest } from '@/core/navigation/useNewest';
import { getPaymentManagement, setPaymentData } from '@/core/store/contractActions';
import { isSameGpon } from '@/core/store/contractSlice';
import { type Thunk, useDispatch } from '@/core/store/store';

import { BillingTypeModel } from './billingType';

type PaymentManagement = Awaited<ReturnType<typeof getPaymentManagement>>;

type State = {
  loading: boolean;
  error: boolean;
  /** Failures since the last answer. */
  networkCallErrorCount: number;
  empty: boolean;
  data?: PaymentManagement;
};
const atStart: State = { loading: false, error: false, networkCallErrorCount: 0, empty: false };

/** Renews the contracts of the store; the billing types that are known are kept. */
const renewContracts =
  ({ contracts, versionInfo }: PaymentManagement): Thunk<void> =>
  (dispatch, getState) => {
    const { contract: selected, contracts: held, versionInfo: current } = getState().contract;
    const renewed = contracts.map((contract) => {
      const known = held.find(({ gpon }) => isSameGpon(gpon, contract.gpon))?.billingType;
      return new BillingTypeModel(known).isUnknown()
        ? contract
        : { ...contract, billingType: known };
    });
    const chosen = renewed.find(({ gpon }) => selected && isSameGpon(gpon, selected.gpon));
    if (chosen) {
      dispatch(setPaymentData({ contracts: renewed, versionInfo: versionInfo ?? current }, chosen));
    }
  };

/** Without `data` the answer was empty; nothing at all is a failed request. */
const ask = () =>
  getPaymentManagement().then(
    (data) => ({ data: isEmpty(data) ? undefined : data }),
    () => undefined,
  );

function stateAfter(answer: Awaited<ReturnType<typeof ask>>, failures: number): State {
  const data = answer?.data;
  const failuresNow = answer ? 1 : failures + 1;
  return {
    loading: false,
    error: !data,
    networkCallErrorCount: data ? 0 : failuresNow,
    empty: answer !== undefined && isEmpty(data?.contracts),
    data,
  };
}

/** Bills and payment data of all contracts, asked for anew each time. */
export function usePaymentManagement() {
  const dispatch = useDispatch();
  const begin = useNewest({ ofAnyContract: true });
  const [paymentManagementState, setState] = useState(atStart);

  /** Quietly, what is shown stays until there is something newer. */
  const fetchPaymentManagement = async ({ isQuiet = false } = {}) => {
    if (!isQuiet) {
      setState((shown) => ({
        ...atStart,
        networkCallErrorCount: shown.networkCallErrorCount,
        loading: true,
      }));
    }
    const isCurrent = begin();
    const answer = await ask();
    if (!isCurrent()) return;
    if (answer?.data?.contracts) dispatch(renewContracts(answer.data));
    setState((shown) =>
      answer?.data || shown.loading ? stateAfter(answer, shown.networkCallErrorCount) : shown,
    );
  };

  return {
    fetchPaymentManagement,
    paymentManagementState,
    resetPaymentManagementState: () => {
      begin(); // what is still under way belongs to the visit that has ended
      setState(atStart);
    },
  };
}
