import { useEffect, useRef } from 'react';

/** One action that waits its time. A newer one takes its place, and it goes with the screen. */
export function useDelay(milliseconds: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const cancel = () => clearTimeout(timer.current);
  const start = (action: () => void) => {
    cancel();
    timer.current = setTimeout(action, milliseconds);
  };
  return { start, cancel };
}
