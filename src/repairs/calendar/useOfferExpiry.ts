import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { startWallClockTimer } from '@/core/platform/wallClockTimer';
import { useSelector } from '@/core/store/store';
import { openUnasked } from '@/ui/sheets/openUnasked';
import { isCovered } from '@/ui/sheets/Overlay';
import type { SheetRef } from '@/ui/sheets/Sheet';

/** Longer than a failed request takes to open its sheet. */
const PAUSE = 600;

/**
 * Opens `prompt` when the stored offer has run out, over whichever screen of the booking is showing.
 * After `isPaused` the whole time counts anew.
 */
export function useOfferExpiry(isPaused: boolean) {
  const days = useSelector((state) => state.scheduleSlots.data);
  const seconds = useSelector((state) => state.scheduleSlots.expirationTime);
  const prompt = useRef<SheetRef>(null);
  const isPutOff = useRef(false);
  const isOwed = useRef(false);

  useEffect(() => {
    if (isPaused || seconds === null || (days ?? []).length === 0) return;
    return startWallClockTimer(seconds * 1000, () => {
      if (isPutOff.current) isOwed.current = true;
      // A confirmation that is under way may still book the visit: nobody is to book another.
      else if (isCovered()) openUnasked(prompt, PAUSE);
      else prompt.current?.open();
    });
  }, [isPaused, seconds, days]);

  useFocusEffect(
    useCallback(() => {
      if (isOwed.current) prompt.current?.open();
      isPutOff.current = false;
      isOwed.current = false;
    }, []),
  );

  /** For a way on that needs no offer: the prompt waits for the customer's return. */
  const putOff = () => void (isPutOff.current = true);
  return { prompt, putOff };
}
