import { useEffect, useEffectEvent } from 'react';

/** Runs once, after the screen's first drawing and after what its parts do then. */
export function useWhenShown(action: () => unknown) {
  const act = useEffectEvent(action);
  useEffect(() => {
    act();
  }, []);
}
