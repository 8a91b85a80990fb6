import { useEffect, useEffectEvent } from 'react';

/**
 * Reports once the router has named the screen that opens: any earlier, the report would go under
 * the last screen's name, or be overwritten. It reports again when `subject` changes.
 */
export function useOnceNamed(report: () => void, subject?: string) {
  const act = useEffectEvent(report);
  useEffect(() => {
    const timer = setTimeout(() => act());
    return () => clearTimeout(timer);
  }, [subject]);
}
