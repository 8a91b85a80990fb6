/*
 * Keeps one animated value per component and restarts its timing whenever the target or the motion
 * setting changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useLessMotion } from '@/core/platform/lessMotion';

type Glide = {
  from?: number;
  to: number;
  duration: number;
  delay?: number;
  onEnd?: () => void;
};

/** A value that glides to wherever it is sent; it jumps for those who want less motion. */
export function useGlide({ from = 0, to, duration, delay = 0, onEnd }: Glide) {
  const jumps = useLessMotion();
  // Made on the first render only, so a later change of `from` has no effect.
  const [value] = useState(() => new Animated.Value(from));
  // Calls the `onEnd` of the latest render, without a new callback restarting the glide.
  const end = useEffectEvent(() => onEnd?.());
  const start = useEffectEvent(() => {
    // The jump drops the delay as well as the duration.
    const time = jumps ? { duration: 0 } : { duration, delay };
    const glide = Animated.timing(value, {
      toValue: to,
      ...time,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A glide that is stopped reports `finished` as false, so `onEnd` runs only on arrival.
    glide.start(({ finished }) => finished && end());
    return glide;
  });
  // A new target first stops the running glide, then sets off from the value reached so far. A
  // change of `duration` or `delay` alone waits for the next start.
  useEffect(() => {
    const glide = start();
    return () => glide.stop();
  }, [to, jumps]);
  return value;
}
