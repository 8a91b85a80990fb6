import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

const LONG = 5 * 60_000;

/** For a screen that is kept while the app is left: what stands there on the customer's return may be days old. */
export function useReturn(callback: () => void) {
  const act = useEffectEvent(callback);
  useEffect(() => {
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      if (leftAt !== undefined && Date.now() - leftAt > LONG) act();
      leftAt = undefined;
    });
    return () => subscription.remove();
  }, []);
}
