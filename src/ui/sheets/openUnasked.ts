import type { RefObject } from 'react';

import { isCovered, onceUncovered } from './Overlay';
import type { SheetRef } from './Sheet';

/** For a sheet that nobody has asked for: it waits until no other is open, and then a moment more. */
export const openUnasked = (sheet: RefObject<SheetRef | null>, delay = 400) =>
  setTimeout(() => {
    if (isCovered()) onceUncovered(() => openUnasked(sheet, delay));
    else sheet.current?.open();
  }, delay);
