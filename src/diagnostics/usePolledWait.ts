import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { isUnanswered } from '@/core/http/client';
import type { Navigation } from '@/core/navigation/navigation';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import type { FixoraTimers, Gpon } from '@/core/store/records';
import { store } from '@/core/store/store';

import {
  type FixoraStatusResponse,
  type FixoraStatusResult,
  getFixoraStatus,
  mapResult,
  type StepName,
} from './fixoraStatus';

/** What an outcome gets beside the screen's own `extra`. */
type WaitContext = {
  navigation: Navigation;
  gpon: Gpon;
  /** Of the poll that ended the wait; empty when that failed. */
  answer: FixoraStatusResponse;
  /** That poll got no answer at all, so nobody knows how the step has ended. */
  isUnanswered: boolean;
  /** For an outcome that awaits something: settles once it may go on, and never if the wait was left meanwhile. */
  stillWaiting: () => Promise<void>;
};
export type Outcome<Extra = unknown> = (context: WaitContext & Extra) => unknown;
type Outcomes<Extra> = Partial<Record<FixoraStatusResult, Outcome<Extra>>>;

/** One waiting screen: what it polls, and where each answer leads. */
export type PolledWait<Extra = unknown> = {
  step: StepName;
  timer: keyof FixoraTimers;
  polls: number;
  /** These results end the wait at any poll; all others, and a failed request, let it run on. */
  on: Outcomes<Extra>;
  /** These count at the last poll alone. */
  onLast?: Outcomes<Extra>;
  /** The last poll failed or its result has no line above; or an outcome has failed. */
  otherwise: Outcome<Extra>;
};

type Options<Extra> = {
  extra?: Extra;
  /** Seconds, when the backend has named none. */
  defaultTimer?: number;
  /** Makes the polls those of a Wi-Fi change. */
  changeContext?: string;
};

const defaultSeconds: Required<FixoraTimers> = {
  regionFail: 150,
  networkDiagnostic: 150,
  signalOptm: 60,
  autoReboot: 80,
  changePassword: 240,
  networkList: 150,
};

function startOf(timer: keyof FixoraTimers, defaultTimer = defaultSeconds[timer]) {
  const { fixora, contract } = store.getState();
  const named = Math.ceil(Number(fixora.timers?.[timer]));
  return { seconds: named > 0 ? named : defaultTimer, gpon: contract.contract?.gpon ?? '' };
}

const never = new Promise<void>(() => {});

/**
 * Runs a wait. The first answer with an outcome ends it: that outcome alone runs, once the screen
 * is in front and the customer is not being asked whether to leave. `countDown` goes to the template.
 *
 *     const { countDown, loading } = usePolledWait(waits.verifyNetwork);
 */
export function usePolledWait<Extra>(wait: PolledWait<Extra>, options: Options<Extra> = {}) {
  const { extra, defaultTimer, changeContext } = options;
  const navigation = useNavigation<Navigation>();
  const [{ seconds, gpon }] = useState(() => startOf(wait.timer, defaultTimer));
  const [finished, setFinished] = useState(false);
  const [isLastPollOut, setIsLastPollOut] = useState(false);
  // All polls share one turn: a slow early answer is as good as the last.
  const begin = useNewest({ ofAnyContract: true });
  const turn = useRef<() => boolean>(undefined);
  const hasEnded = useRef(false);
  const exitQuestion = useRef<Promise<void>>(undefined);

  async function stillWaiting() {
    await exitQuestion.current;
    await inFront(navigation);
    if (!turn.current?.()) await never;
  }

  function end() {
    hasEnded.current = true;
    setFinished(true);
  }

  async function poll(isLast: boolean) {
    if (isLast) setIsLastPollOut(true);
    const isChange = changeContext !== undefined;
    let failure: unknown; // no wait shows it: the next poll, or `otherwise`, follows
    const answer = await getFixoraStatus(gpon, wait.step, isChange, changeContext).then(
      (body) => body ?? {},
      (error) => void (failure = error),
    );
    const outcomes = isLast ? { ...wait.on, ...wait.onLast } : wait.on;
    const known = answer && outcomes[mapResult(answer.vt_status)];
    if (hasEnded.current || !(known || isLast)) return;
    end();
    const context = {
      ...extra!,
      navigation,
      gpon,
      answer: answer ?? {},
      isUnanswered: isUnanswered(failure),
      stillWaiting,
    };
    await stillWaiting();
    try {
      await (known ?? wait.otherwise)(context);
    } catch {
      await stillWaiting();
      await wait.otherwise(context);
    }
  }

  function onTick(isFinished: boolean, canCall: boolean) {
    turn.current ??= begin();
    if (canCall && !hasEnded.current) void poll(isFinished);
  }

  const onAskToExit = (answered: Promise<void>) => void (exitQuestion.current = answered);
  return {
    countDown: { countDownTimer: seconds, nCalls: wait.polls, finished, onTick, onAskToExit },
    /** For the overlay. */
    loading: isLastPollOut && !finished,
  };
}
