/*
 * Delays an address search until typing has paused, then exposes the addresses found, a count of
 * fruitless searches and flags for loading and failure. `onTyping` drives it all: it outdates
 * earlier searches, restarts the timer and hands `search` the check that tells whether its answer
 * is still wanted.
 */
import { useEffect, useRef, useState } from 'react';

import { useNewest } from '@/core/navigation/useNewest';

import { type PartialAddress, searchAddresses } from './addressServices';

/**
 * In milliseconds, restarted by each change: text typed at 0 and again at 1500 is searched once,
 * at 3500.
 */
const TYPING_PAUSE = 2000;

/** Searches once the customer has stopped typing. Only the answer to the latest text counts. */
export function useAddressSearch() {
  const begin = useNewest();
  const [state, setState] = useState<'idle' | 'searching' | 'failed'>('idle');
  const [addressesList, setAddressesList] = useState<PartialAddress[]>([]);
  /** Searches in a row that found nothing. */
  const [attempts, setAttempts] = useState(0);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  async function search(text: string, isCurrent: () => boolean) {
    setAddressesList([]);
    const answer = await searchAddresses(text).catch(() => undefined); // as good as nothing found
    if (!isCurrent()) return;
    const found = answer?.addresses ?? [];
    setAddressesList(found);
    setAttempts((before) => (found.length > 0 ? 0 : before + 1));
    setState(found.length > 0 ? 'idle' : 'failed');
  }

  function onTyping(text: string) {
    // Taken before the timer starts, so an answer still under way for the old text is dropped even
    // when the field has been emptied.
    const isCurrent = begin();
    clearTimeout(pending.current);
    setState(text ? 'searching' : 'idle');
    if (text) pending.current = setTimeout(() => void search(text, isCurrent), TYPING_PAUSE);
    else setAddressesList([]);
  }

  return {
    onTyping,
    addressesList,
    attempts,
    loading: state === 'searching',
    showErrorMessage: state === 'failed',
  };
}
