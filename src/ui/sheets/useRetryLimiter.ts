import { useEffect, useEffectEvent, useState } from 'react';

type Settings = {
  /** Retries allowed. */
  retryAttempts?: number;
  /** Runs each time the last retry is used up. */
  maxAttemptsFunction?: () => void;
  /** The operation to repeat; a true value restores the full allowance. */
  retryFunction: () => unknown;
  blockDecreaseRetries?: boolean;
};

/** Counts the retries that do not report success. An error passes to the caller and counts as none. */
export function useRetryLimiter(settings: Settings) {
  const { retryAttempts = 2, retryFunction, blockDecreaseRetries } = settings;
  const [retries, setRetries] = useState(retryAttempts);
  const reachLimit = useEffectEvent(() => settings.maxAttemptsFunction?.());
  useEffect(() => {
    if (retries === 0) reachLimit();
  }, [retries]);

  async function retry() {
    const isDone = Boolean(await retryFunction());
    if (isDone) setRetries(retryAttempts);
    else if (!blockDecreaseRetries) setRetries((left) => Math.max(0, left - 1));
  }
  return { retries, retryFunction: retry };
}
