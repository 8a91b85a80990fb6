import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

let last = false;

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
