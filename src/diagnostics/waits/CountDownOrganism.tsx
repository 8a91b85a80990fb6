import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollArea } from '@/ui/atoms/ScrollArea';

export type CountDownProps = {
  /** Whole seconds; read once. */
  countDownTimer: number;
  /** How many polls are spread over them. */
  nCalls?: number;
  /** The host has its answer: the count stops. */
  finished?: boolean;
  /** Told at once, and then every second. `canCall`: this second is one to poll in; the last always is. */
  onTick?: (isFinished: boolean, canCall: boolean) => void;
};
type Shown = { fancyTimer: string; isFinished: boolean };

/** The seconds left at which to poll. What the division leaves over comes before the first poll. */
const getCallTimes = (countDownTimer: number, nCalls: number) =>
  Array.from({ length: nCalls }, (_, index) => index * Math.floor(countDownTimer / nCalls));

const fancyTimeFormat = (seconds: number) =>
  [Math.floor((seconds % 3600) / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

/** Counts down to zero; only what it holds is drawn again each second. */
export function CountDownOrganism(
  props: CountDownProps & { children: (shown: Shown) => ReactNode },
) {
  const { countDownTimer, nCalls = 1, finished = false, onTick, children } = props;
  const [seconds, setSeconds] = useState(countDownTimer);

  const report = useEffectEvent(() => {
    if (!finished) onTick?.(seconds === 0, getCallTimes(countDownTimer, nCalls).includes(seconds));
  });
  useEffect(() => report(), [seconds]);
  useEffect(() => {
    if (seconds === 0 || finished) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds, finished]);

  // The last answer is still to come: the time stays at one second.
  const fancyTimer = countDownTimer === 0 ? '' : fancyTimeFormat(Math.max(1, seconds));
  return (
    <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.area}>
      {children({ fancyTimer, isFinished: seconds === 0 })}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 16,
    paddingBottom: 48,
  },
});
