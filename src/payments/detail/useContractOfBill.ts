import { useEffect } from 'react';

import { switchContract } from '@/core/store/contractActions';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Invoice } from '@/core/store/records';
import { selectedGpon, useDispatch, useSelector } from '@/core/store/store';

/** A bill may come from an alert or a link, and brings its contract: requests are for the selected one. */
export function useContractOfBill({ gpon }: Invoice) {
  const dispatch = useDispatch();
  const { contract, contracts } = useSelector((state) => state.contract);
  useEffect(() => {
    if (!isSameGpon(gpon, selectedGpon())) dispatch(switchContract(gpon)); // else all would be drawn again
  }, [dispatch, gpon]);
  return contracts.find((held) => isSameGpon(held.gpon, gpon)) ?? contract;
}
