/*
 * Wraps the chat routes of the backend, one function for each. Nothing is caught here: a failed
 * request rejects, and the caller decides what that means, as `useChat` does with its own `catch`.
 */
import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { ChatEventsResponse, ChatRequest, ChatSessionResponse } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** The backend relates every later call to the conversation of the signed-in session. */
export const getInitialQueuePosition = (body: ChatRequest) =>
  post<ChatSessionResponse>(URL.CHAT_GENERATE_SESSION, { body });

/**
 * Takes and answers the same as the plain request, so `useChat` can swap one for the other by
 * `isCancelling`.
 */
export const getCancellationInitialQueuePosition = (body: ChatRequest) =>
  post<ChatSessionResponse>(URL.CHAT_GENERATE_CANCELLING_SESSION, { body });

export const getEvents = () => get<ChatEventsResponse>(URL.CHAT_GET_EVENTS);
export const postMessage = (message: string) => post(URL.CHAT_SEND_MESSAGE, { body: { message } });
export const endSession = () => post(URL.CHAT_END_SESSION);
export const userTyping = () => post(URL.CHAT_USER_TYPING);
export const userNotTyping = () => post(URL.CHAT_USER_NOT_TYPING);
export const idleTimeoutWarningEvent = () => post(URL.CHAT_IDLE_TIMEOUT_WARNING_EVENT);
