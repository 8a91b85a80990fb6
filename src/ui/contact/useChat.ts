import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import { useAuthentication } from '@/core/session/Authentication';
import type { ChatEventsResponse, ChatRequest, ChatSessionResponse } from '@/core/store/records';

import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import { type NotAvailabilityType, notAvailabilityTypes } from './chatFlows';
import * as services from './chatServices';

export type ChatStartOptions = Omit<ChatRequest, 'visitorName' | 'isCompany'> & {
  /** A conversation with those who try to keep the customer. */
  isCancelling?: boolean;
};

/** What the chat screen is opened with. */
export type ChatStart = {
  initialPosition?: number;
  initialMessages: NonNullable<ChatEventsResponse['newMessages']>;
  protocolNumber?: string;
  /** Milliseconds; without it nobody's silence is watched. */
  idlenessTime?: number;
  /** Seconds between two polls. */
  pullTime: number;
  userFlow?: ChatRequest['userFlow'];
};

export type UseChatResult = ReturnType<typeof useChat>;

type Refusal = { title: string; message: string; type?: NotAvailabilityType };

const DEFAULT_PULL_TIME = 5;
const ignore = () => undefined;

/** What the answer opens; nothing when no agent can be talked to now. */
function startOf(session: ChatSessionResponse | undefined, userFlow: ChatStart['userFlow']) {
  const { availabilityResponse, eventsResponse, protocol } = session ?? {};
  if (!availabilityResponse?.isChatAvailable || !eventsResponse) return;
  const { idlenessTime, pullTime } = availabilityResponse;
  const start: ChatStart = {
    initialPosition: eventsResponse.queuePosition,
    initialMessages: eventsResponse.newMessages ?? [],
    protocolNumber: protocol,
    // Zero or nothing would poll without a pause, or end the conversation at once.
    idlenessTime: idlenessTime > 0 ? idlenessTime : undefined,
    pullTime: pullTime > 0 ? pullTime : DEFAULT_PULL_TIME,
    userFlow,
  };
  return start;
}

/** What the not-available sheet says; nothing for a reason unknown to the app. */
function refusalOf(session: ChatSessionResponse | undefined): Refusal | undefined {
  const cannotStart = {
    title: texts.getSomethingWentWrongMessageText(),
    message: texts.getCannotStartChatText(),
  };
  const { isChatAvailable, reason, message = '' } = session?.availabilityResponse ?? {};
  if (isChatAvailable !== false)
    return { ...cannotStart, type: notAvailabilityTypes.GENERIC_ERROR };
  if (reason === 'AGENT') return { ...cannotStart, type: notAvailabilityTypes.AGENT };
  if (reason === 'OFFICE_HOURS')
    return {
      title: texts.getComeBackLaterMsgText(),
      message,
      type: notAvailabilityTypes.OFFICE_HOURS,
    };
}

/**
 * Talks to the customer service in writing. `sheetRef` is the caller's `ChatNotAvailableDialogOrganism`;
 * the caller covers the screen with the loading overlay while `loading`.
 */
export function useChat(sheetRef?: RefObject<SheetRef | null>) {
  const navigation = useNavigation<Navigation>();
  const { userInfo } = useAuthentication();
  const begin = useNewest({ ofAnyContract: true });
  const [loading, setLoading] = useState(false);
  const [refusal, setRefusal] = useState<Refusal>({ title: '', message: '' });
  const visitor = { visitorName: userInfo?.nome, isCompany: userInfo?.isCompany };

  /** Leads to the chat screen, or opens the sheet that says why not. */
  async function fetchInitialQueuePosition({ isCancelling, ...subject }: ChatStartOptions) {
    const request = isCancelling
      ? services.getCancellationInitialQueuePosition
      : services.getInitialQueuePosition;
    const isCurrent = begin();
    setLoading(true);
    const session = await request({ ...visitor, ...subject }).catch(ignore);
    setLoading(false);
    await inFront(navigation);
    if (!isCurrent()) return;

    const start = startOf(session, subject.userFlow);
    if (start) {
      const chat = { screen: 'ChatMessagesScreen', params: start } as const;
      navigateAndClearStack(navigation, 'AppStack', { screen: 'Chat', params: chat });
      return;
    }
    setRefusal((previous) => refusalOf(session) ?? previous);
    const openSheet = () => isCurrent() && sheetRef?.current?.open();
    setTimeout(() => void inFront(navigation).then(openSheet), 500);
  }

  async function fetchEndSession() {
    const isCurrent = begin();
    setLoading(true);
    await services.endSession().catch(ignore);
    setLoading(false);
    await inFront(navigation);
    if (isCurrent()) navigateAndClearStack(navigation, 'AppStack');
  }

  /** Ends a conversation in which the customer has stopped answering. */
  async function handleIdleUser(protocol?: string) {
    const isCurrent = begin();
    await services.endSession().catch(ignore);
    if (!isCurrent()) return;
    navigateAndClearStack(navigation, 'ChatFeedbackScreen', {
      type: 'CHAT_ENDED_NO_ANSWER',
      params: { protocol },
    });
  }

  /** Begins anew with another agent; answers nothing when that fails, or the customer has left meanwhile. */
  function handleIdleAgent(userFlow: ChatRequest['userFlow'], existingProtocol?: string) {
    const isCurrent = begin();
    const request = { ...visitor, userFlow, existingProtocol };
    return services
      .endSession()
      .then(() => (isCurrent() ? services.getInitialQueuePosition(request) : undefined))
      .catch(ignore);
  }

  return {
    fetchInitialQueuePosition,
    fetchEvents: services.getEvents,
    sendMessage: services.postMessage,
    fetchEndSession,
    chasitorTyping: () => services.userTyping().catch(ignore),
    chasitorNotTyping: () => services.userNotTyping().catch(ignore),
    handleIdleUser,
    handleIdleAgent,
    idleTimeoutWarning: services.idleTimeoutWarningEvent,
    loading,
    notAvalabilityMessage: refusal.message, // misspelt in all its callers
    notAvailabilityMessageTitle: refusal.title,
    notAvailabilityType: refusal.type,
  };
}
