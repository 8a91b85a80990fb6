import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { switchContract } from '@/core/store/contractActions';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Invoice } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';

/** A bill may come from an alert or a link: while it is in front, its contract is the selected one, as requests need it. */
export function useContractOfBill({ gpon }: Invoice) {
  const dispatch = useDispatch();
  const { contract, contracts } = useSelector((state) => state.contract);
  const selected = contract?.gpon;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    if (selected === undefined || !isSameGpon(gpon, selected)) dispatch(switchContract(gpon));
  }, [dispatch, gpon, selected, isFocused]);
  return contracts.find((held) => isSameGpon(held.gpon, gpon)) ?? contract;
}
