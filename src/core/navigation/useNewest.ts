import { useEffect, useState } from 'react';

import { currentSession } from '../session/tokenRecord';
import { selectedGpon } from '../store/store';

function createTurns(ofAnyContract: boolean) {
  let newest = 0;
  let isGone = false;
  return {
    begin: () => {
      const [turn, session, gpon] = [++newest, currentSession(), selectedGpon()];
      return () =>
        !isGone &&
        turn === newest &&
        session === currentSession() &&
        (ofAnyContract || gpon === selectedGpon());
    },
    mount: () => {
      isGone = false;
      return () => void (isGone = true);
    },
  };
}

/**
 * Keeps late answers from acting. `begin` goes before a request, and what it returns tells afterwards
 * whether the answer still counts: no newer request has begun, the screen is still there, and
 * customer and contract are the same. An answer that speaks of all contracts is `ofAnyContract`.
 *
 *     const isCurrent = begin();
 *     const slots = await getSlots();
 *     if (isCurrent()) setSlots(slots);
 *
 * A screen that another one covers is still there: before it navigates, it awaits `inFront`.
 */
export function useNewest({ ofAnyContract = false } = {}) {
  const [turns] = useState(() => createTurns(ofAnyContract));
  useEffect(() => turns.mount(), [turns]);
  return turns.begin;
}

type Focusable = {
  isFocused: () => boolean;
  addListener: (event: 'focus', act: () => void) => () => void;
};

/** Settles once the screen is the one in front; never, if it goes before. */
export const inFront = (navigation: Focusable | undefined) =>
  new Promise<void>((resolve) => {
    if (navigation?.isFocused() !== false) return resolve();
    const stop = navigation.addListener('focus', () => {
      stop();
      resolve();
    });
  });
