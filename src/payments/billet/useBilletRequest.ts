import { useRef, useState } from 'react';

import type { Invoice } from '@/core/store/records';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { useNewBillet } from '../useNewBillet';
import { useDetachedBillet } from './useDetachedBillet';

/**
 * Asks for the billet that a bill needs before it can be paid. First the customer learns, in the sheet
 * of the screen, what that changes; the sheet's button then calls `run` of the request.
 */
export function useBilletRequest({ sheetDelay = 0 } = {}) {
  const { generateBillet } = useNewBillet();
  const { checkEligibility, generateDetachedBillet } = useDetachedBillet();
  /** What the sheets speak of. */
  const [selected, setSelected] = useState<{ bill: Invoice; isSecondTry: boolean }>();
  const newBilletSheet = useRef<SheetRef>(null);
  const detachedBilletSheet = useRef<SheetRef>(null);
  const limitSheet = useRef<SheetRef>(null);

  const newBillet = useRetryableRequest(generateBillet);
  const detachedBillet = useRetryableRequest(generateDetachedBillet);
  const eligibility = useRetryableRequest(checkEligibility, {
    onAnswer({ isElegible, isSecondTry }, bill) {
      setSelected({ bill, isSecondTry });
      if (isElegible) setTimeout(() => detachedBilletSheet.current?.open(), sheetDelay);
      else setTimeout(() => limitSheet.current?.open(), 300);
    },
  });

  return {
    /** In place of a billet that banks no longer take. */
    askForNewBillet: (bill: Invoice) => {
      setSelected({ bill, isSecondTry: false });
      newBilletSheet.current?.open();
    },
    /** In place of an automatic charge that failed. */
    askForDetachedBillet: (bill: Invoice) => void eligibility.run(bill),
    isBusy: newBillet.loading || detachedBillet.loading || eligibility.loading,
    selected,
    newBillet,
    detachedBillet,
    eligibility,
    newBilletSheet,
    detachedBilletSheet,
    limitSheet,
  };
}
