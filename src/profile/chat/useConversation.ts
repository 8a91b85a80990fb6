import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useNewest } from '@/core/navigation/useNewest';
import { startWallClockTimer } from '@/core/platform/wallClockTimer';
import { type ChatStart, useChat } from '@/ui/contact/useChat';
import { texts } from '@/ui/texts/texts';

import {
  actionOf,
  addAutomaticMessage,
  addClientMessage,
  type ChatAction,
  chatReducer,
  type ChatState,
  clientMessageResend,
  flagMessageError,
  getMessageTime,
  openingState,
  reconnectedEvent,
  setIdleWarning,
} from './chatState';

const ignore = () => undefined;

/** At the end and in line nobody can write, and an agent who types is about to: then nobody's silence counts. */
const isExcused = ({ status, queuePositon }: ChatState) =>
  status === 'ChatEnded' || status === 'AgentTyping' || Boolean(queuePositon);

/** A conversation for as long as its screen is there: it asks for news, and watches both sides' silence. */
export function useConversation(start: ChatStart) {
  const { protocolNumber, pullTime, idlenessTime, userFlow } = start;
  const chat = useChat();
  const beginTurn = useNewest({ ofAnyContract: true });
  const [state, setState] = useState(() =>
    openingState(start.initialMessages, start.initialPosition),
  );
  /** Ahead of `state` between an action and its drawing. */
  const latest = useRef(state);
  function dispatch(action: ChatAction) {
    latest.current = chatReducer(latest.current, action);
    setState(latest.current);
  }

  const [isLeaving, setIsLeaving] = useState(false);
  /** Ends the conversation in one of its ways; the first one counts. */
  function leave(end: () => Promise<void>) {
    if (isLeaving) return;
    setIsLeaving(true);
    beginTurn(); // the poll under way counts no more
    void end();
  }
  const isChatEnded = state.status === 'ChatEnded';
  const isRunning = !isChatEnded && !isLeaving;

  /** By the last poll that was answered. */
  const [isNobodySilent, setIsNobodySilent] = useState(() => isExcused(state));
  /** The agent's time is over. He may have written meanwhile: the next poll tells. */
  const isAgentOverdue = useRef(false);
  const conditionallyPull = useEffectEvent(async () => {
    if (latest.current.idleStatus === 'RECONNECTING') return;
    const isCurrent = beginTurn();
    const wasOverdue = isAgentOverdue.current;
    const events = await chat.fetchEvents().then((answer) => answer ?? {}, ignore);
    if (!isCurrent()) return;
    dispatch(actionOf(events));
    if (!events) return; // a failed poll tells of nobody's silence
    setIsNobodySilent(isExcused(latest.current));
    const isSilent = latest.current.idleStatus === 'AGENT_WARNING' && !isExcused(latest.current);
    if (wasOverdue && isSilent) void replaceAgent();
  });
  // The pause begins with the answer, so polls never overlap.
  useEffect(() => {
    if (!isRunning) return;
    let isStopped = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const pause = () => {
      if (!isStopped)
        timer = setTimeout(() => void conditionallyPull().finally(pause), pullTime * 1000);
    };
    pause();
    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, [isRunning, pullTime]);

  async function replaceAgent() {
    dispatch(addAutomaticMessage(texts.getThereWasAnErrorInYourServiceText()));
    const session = await chat.handleIdleAgent(userFlow, protocolNumber);
    dispatch(reconnectedEvent(session?.eventsResponse?.newMessages ?? []));
  }
  const { idleStatus } = state;
  /** How often the customer has changed his text in his turn: each time a new period begins. */
  const [changes, setChanges] = useState(0);
  function noteTyping() {
    if (idleStatus.startsWith('CLIENT')) setChanges((count) => count + 1);
  }
  const onSilence = useEffectEvent(() => {
    if (idleStatus === 'CLIENT_WARNING') return leave(() => chat.handleIdleUser(protocolNumber));
    if (idleStatus === 'AGENT_WARNING') return void (isAgentOverdue.current = true);
    if (idleStatus === 'CLIENT') void chat.idleTimeoutWarning().catch(ignore);
    dispatch(setIdleWarning());
  });
  // A period runs from the moment at which the turn passed, however often the other side has written since.
  useEffect(() => {
    isAgentOverdue.current = false;
    const isAwaited = !isNobodySilent && idleStatus !== '' && idleStatus !== 'RECONNECTING';
    if (isRunning && isAwaited && idlenessTime !== undefined)
      return startWallClockTimer(idlenessTime, () => onSilence());
  }, [isRunning, isNobodySilent, idleStatus, idlenessTime, changes]);

  const deliver = (key: number, text: string) =>
    void chat.sendMessage(text).catch(() => dispatch(flagMessageError(key)));

  function send(text: string) {
    const key = latest.current.messages.length;
    dispatch(addClientMessage(text, getMessageTime()));
    deliver(key, text);
  }

  function resend(key: number) {
    const message = latest.current.messages.find((other) => other.key === key);
    // Between two agents there is nobody to send it to.
    if (message?.status !== 'failed' || latest.current.idleStatus === 'RECONNECTING') return;
    dispatch(clientMessageResend(key, getMessageTime()));
    deliver(key, message.text ?? '');
  }

  return {
    state,
    isChatEnded,
    isLeaving,
    send,
    resend,
    noteTyping,
    end: () => leave(chat.fetchEndSession),
  };
}
