import type { ChatEventsResponse } from '@/core/store/records';

export type ChatMessageRecord = {
  /** Its place in the conversation when it was added; the list never shrinks, so no two share one. */
  key: number;
  /** "agent", "automatic" for a notice, any other for the customer. */
  sender?: string;
  text?: string;
  /** "07:09"; the messages with which a conversation opens have none. */
  time?: string;
  /** Of the customer's messages. Nothing marks one as delivered. */
  status?: 'sending' | 'failed';
};
type NewMessages = Omit<ChatMessageRecord, 'key'>[];

/** Whose turn it is, and how long he has been silent; empty while it is nobody's. */
type IdleStatus = 'CLIENT' | 'CLIENT_WARNING' | 'AGENT' | 'AGENT_WARNING' | 'RECONNECTING' | '';

export type ChatState = {
  messages: ChatMessageRecord[];
  status: NonNullable<ChatEventsResponse['lastStatus']>;
  idleStatus: IdleStatus;
  enableInput: boolean;
  /** The place in line, until an agent is there. */
  queuePositon?: number;
};

const INITIAL_STATE: ChatState = {
  messages: [],
  status: '',
  idleStatus: '',
  enableInput: false,
};

const addAgentMessage = (newMessages: NewMessages, lastStatus = '') =>
  ({ type: 'AGENT_MESSAGE_EVENT', newMessages, lastStatus }) as const;
export const addClientMessage = (text: string, time: string) =>
  ({ type: 'CLIENT_MESSAGE_EVENT', text, time }) as const;
export const clientMessageResend = (key: number, time: string) =>
  ({ type: 'CLIENT_MESSAGE_RESEND_EVENT', key, time }) as const;
export const flagMessageError = (key: number) => ({ type: 'FLAG_MESSAGE_ERROR', key }) as const;
export const addAutomaticMessage = (text: string) =>
  ({ type: 'AUTOMATIC_MESSAGE_EVENT', text }) as const;
const agentTypingEvent = () => ({ type: 'AGENT_TYPING_EVENT' }) as const;
export const setIdleWarning = () => ({ type: 'IDLE_WARNING' }) as const;
const resetStatus = () => ({ type: 'RESET_STATUS' }) as const;
export const reconnectedEvent = (newMessages: NewMessages) =>
  ({ type: 'RECONNECTED_EVENT', newMessages }) as const;
const chatEndedEvent = (newMessages: NewMessages) =>
  ({ type: 'CHAT_ENDED_EVENT', newMessages }) as const;
const queueEvent = (queuePosition: number) => ({ type: 'QUEUE_EVENT', queuePosition }) as const;

export type ChatAction = ReturnType<
  | typeof addAgentMessage
  | typeof addClientMessage
  | typeof clientMessageResend
  | typeof flagMessageError
  | typeof addAutomaticMessage
  | typeof agentTypingEvent
  | typeof setIdleWarning
  | typeof resetStatus
  | typeof reconnectedEvent
  | typeof chatEndedEvent
  | typeof queueEvent
>;

const append = (state: ChatState, newMessages: NewMessages): ChatState => ({
  ...state,
  messages: [
    ...state.messages,
    ...newMessages.map((message, place) => ({ ...message, key: state.messages.length + place })),
  ],
});

/** A conversation that opens with a message waits for the customer at once. */
export const openingState = (messages: NewMessages = [], queuePositon?: number): ChatState => ({
  ...append(INITIAL_STATE, messages),
  queuePositon,
  ...(messages.length > 0 && { idleStatus: 'CLIENT', enableInput: true }),
});

const attended = { enableInput: true, queuePositon: undefined };

export function chatReducer(state: ChatState, action: ChatAction): ChatState {
  switch (action.type) {
    case 'AGENT_MESSAGE_EVENT':
      return {
        ...append(state, action.newMessages),
        ...attended,
        status: action.lastStatus,
        idleStatus: 'CLIENT',
      };
    case 'CLIENT_MESSAGE_EVENT': {
      const { text, time } = action;
      return {
        ...append(state, [{ sender: 'user', text, time, status: 'sending' }]),
        status: '',
        idleStatus: 'AGENT',
      };
    }
    case 'CLIENT_MESSAGE_RESEND_EVENT': {
      const message = state.messages.find(({ key }) => key === action.key);
      if (!message) return state;
      const others = state.messages.filter((other) => other !== message);
      return {
        ...state,
        messages: [...others, { ...message, time: action.time, status: 'sending' }],
        idleStatus: 'AGENT',
      };
    }
    case 'FLAG_MESSAGE_ERROR':
      return {
        ...state,
        messages: state.messages.map((message) =>
          message.key === action.key ? { ...message, status: 'failed' } : message,
        ),
      };
    case 'AUTOMATIC_MESSAGE_EVENT':
      return {
        ...append(state, [{ sender: 'automatic', text: action.text }]),
        idleStatus: 'RECONNECTING',
        enableInput: false,
      };
    case 'AGENT_TYPING_EVENT':
      return { ...state, ...attended, status: 'AgentTyping' };
    case 'IDLE_WARNING':
      return {
        ...state,
        idleStatus: state.idleStatus === 'CLIENT' ? 'CLIENT_WARNING' : 'AGENT_WARNING',
      };
    case 'RESET_STATUS':
      return { ...state, ...attended, status: '' };
    case 'RECONNECTED_EVENT':
      return { ...append(state, action.newMessages), idleStatus: '', enableInput: true };
    case 'CHAT_ENDED_EVENT':
      return { ...append(state, action.newMessages), status: 'ChatEnded', enableInput: false };
    case 'QUEUE_EVENT':
      return {
        ...state,
        enableInput: action.queuePosition === 0,
        queuePositon: action.queuePosition,
      };
  }
}

/** The phone's clock, as "07:09". */
export function getMessageTime() {
  const now = new Date();
  return [now.getHours(), now.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
}

/** What the answer of a poll means; the first thing that it tells of counts. */
export function actionOf({
  lastStatus,
  queuePosition = 0,
  newMessages = [],
}: ChatEventsResponse = {}): ChatAction {
  const arrived = newMessages.map((message) => ({ ...message, time: getMessageTime() }));
  if (lastStatus === 'ChatEnded') return chatEndedEvent(arrived);
  if (queuePosition !== 0) return queueEvent(queuePosition);
  if (arrived.length > 0) return addAgentMessage(arrived, lastStatus);
  return lastStatus === 'AgentTyping' ? agentTypingEvent() : resetStatus();
}
