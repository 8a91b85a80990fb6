import type { RefObject } from 'react';

import { closeFront } from '@/core/navigation/useOneContract';
import { setContractAsyncStorage } from '@/core/storage/storedKeys';
import { setContract } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { type Dispatch, selectedGpon } from '@/core/store/store';

import type { SheetRef } from '../sheets/Sheet';

/** The choice is written down first: when that fails, everything stays as it was. */
export const selectContract = (dispatch: Dispatch, contract: Contract) =>
  setContractAsyncStorage(contract.gpon).then(
    () => {
      if (contract.gpon !== selectedGpon()) closeFront();
      dispatch(setContract(contract));
      return true;
    },
    () => false,
  );

/** The answer to a choice in the sheet, which closes once the mark has been seen to move. */
export const received =
  (dispatch: Dispatch, sheet: RefObject<SheetRef | null>) => async (contract: Contract) => {
    if (await selectContract(dispatch, contract)) setTimeout(() => sheet.current?.close(), 100);
  };
