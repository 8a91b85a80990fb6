import { useRef, useState } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { currentSession } from '@/core/session/tokenRecord';
import { setAlertsBlockMessage } from '@/core/store/alertsBlockMessagesSlice';
import type { AlertBlockMessage } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';

import {
  type Alerts,
  fetchShowAlertBlockMessage,
  getBlockMessageForEmailAndWhatsApp,
  getBlockMessagesForEmail,
  getBlockMessagesForWhatsApp,
  getBlockMessagesWithoutEmailAndWhatsApp,
} from './alertBlockMessages';

const ATTEMPTS = 3;
const hasAny = (alerts?: AlertBlockMessage[] | null) => (alerts ?? []).length > 0;

const atStart = {
  loading: false,
  error: false,
  /** Failed attempts of the last fetch. */
  networkErrorCount: 0,
  empty: false,
  /** The last answer; none while the next one is awaited. */
  data: undefined as Alerts | undefined,
};

export type AlertBlockMessageState = typeof atStart;

/** Retries at once, for as long as somebody waits for the answer. */
async function fetchAlerts(isAwaited: () => boolean): Promise<AlertBlockMessageState> {
  let networkErrorCount = 0;
  while (networkErrorCount < ATTEMPTS && isAwaited()) {
    try {
      const data = await fetchShowAlertBlockMessage();
      return { ...atStart, data, empty: !hasAny(data?.blockMessages) };
    } catch {
      networkErrorCount += 1;
    }
  }
  return { ...atStart, error: true, networkErrorCount };
}

/** The customer's alerts. Each screen fetches for itself; the store keeps the last answer for all. */
export function useAlertBlockMessages() {
  const dispatch = useDispatch();
  const { getConfigAsBoolean } = useRemoteConfig();
  const stored = useSelector(({ alertsBlockMessages }) => alertsBlockMessages);
  const [blockMessageUiState, setState] = useState(atStart);
  const lastFetch = useRef(0);

  /** Quietly, what is shown stays until there is something newer. */
  async function fetchBlockMessages({ isQuiet = false } = {}) {
    if (!getConfigAsBoolean(configNames.ENABLE_ALERT_V2)) return;
    lastFetch.current += 1;
    const thisFetch = lastFetch.current;
    const session = currentSession();
    const isAwaited = () => lastFetch.current === thisFetch;
    if (!isQuiet) {
      setState((shown) => ({
        ...atStart,
        networkErrorCount: shown.networkErrorCount,
        loading: true,
      }));
    }

    const state = await fetchAlerts(isAwaited);
    if (state.data && currentSession() === session) {
      dispatch(setAlertsBlockMessage(state.data.blockMessages ?? undefined));
    }
    if (isAwaited()) setState((shown) => (state.error && !shown.loading ? shown : state));
  }

  function resetBlockMessageState() {
    lastFetch.current += 1;
    setState(atStart);
  }

  /** Hides an alert, or shows it again, once the customer has done what it asks for. */
  function updateShouldDisplayByPrimaryAction(shouldDisplay: boolean, primaryAction: string) {
    if (!hasAny(stored.blockMessages)) return;
    const blockMessages = stored.blockMessages?.map((alert) =>
      alert.primaryAction === primaryAction ? { ...alert, shouldDisplay } : alert,
    );
    dispatch(setAlertsBlockMessage(blockMessages));
  }

  return {
    fetchBlockMessages,
    resetBlockMessageState,
    updateShouldDisplayByPrimaryAction,
    blockMessageUiState,
    hasEmailBlockMessage: hasAny(getBlockMessagesForEmail(stored)),
    hasWhatsAppBlockMessage: hasAny(getBlockMessagesForWhatsApp(stored)),
    hasBothContactAlerts: hasAny(getBlockMessageForEmailAndWhatsApp(stored)),
    lenghthBlockMessageWithoutEmailandWhats:
      getBlockMessagesWithoutEmailAndWhatsApp(stored)?.length,
  };
}
