import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';

import type { SheetBehaviour, SheetRef } from './SheetMachine';

/** What every sheet of the app can be told, beside what it shows. */
export type SheetSettings = SheetBehaviour & {
  refRBSheet: RefObject<SheetRef | null>;
  /** Analytics name: a view event on each opening, a close event on each closing. */
  tagId?: string;
  /** Told on mount and on every change. */
  onBsStateChange?: (state: { bsState: boolean }) => void;
};

/** Lets the analytics and the host know when the sheet opens and closes. */
export function useSheetReports(settings: SheetSettings) {
  const { tagId, onOpen, onClose, onBsStateChange } = settings;
  const { tagView, tagClose } = useAnalytics();
  const [bsState, setBsState] = useState(false);
  const report = useEffectEvent(() => onBsStateChange?.({ bsState }));
  useEffect(() => {
    report();
  }, [bsState]);

  return {
    onOpen: () => {
      if (tagId) tagView(tagId);
      setBsState(true);
      onOpen?.();
    },
    onClose: (reason?: string) => {
      if (tagId) tagClose(tagId);
      setBsState(false);
      onClose?.(reason);
    },
  };
}
