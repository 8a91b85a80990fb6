/*
 * Provides sample parameters for the profile's and the chat's screens, keyed by screen name.
 */
import { keyValues, protocol, type Samples } from '../samples.ts';

/**
 * Used twice: Chat wraps it in params beside the name of its inner screen, while
 * ChatMessagesScreen takes it bare.
 */
const conversation = {
  protocolNumber: protocol.number,
  pullTime: 60,
  initialMessages: [
    { sender: 'agent', text: 'Oi, Ana! Como posso ajudar?' },
    { sender: 'user', text: 'Minha internet caiu ontem à noite.' },
    { sender: 'automatic', text: 'Você ainda está aí?' },
  ],
};

export const profile: Samples = {
  parameters: () => ({
    ValidationEmailToken: { newEmail: 'ana.souza@example.com' },
    ChangeUserInfoFeedback: { type: 'SUCCESS_CHANGE_EMAIL', keyValues },
    Chat: { screen: 'ChatMessagesScreen', params: conversation },
    ChatMessagesScreen: conversation,
    ChatFeedbackScreen: { type: 'CHAT_ENDED_NO_ANSWER', params: { protocol: protocol.number } },
  }),
};
