import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** A browser says it at once, a phone a moment later. */
let last = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

/** Whether the phone is set to show less motion. */
export function useLessMotion() {
  const [isSet, setIsSet] = useState(last);
  useEffect(() => {
    const heed = (now: boolean) => {
      last = now;
      setIsSet(now);
    };
    void AccessibilityInfo.isReduceMotionEnabled().then(heed, () => {});
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', heed);
    return () => subscription.remove();
  }, []);
  return isSet;
}
