/*
 * Steers the chat from the other side: what the agent does in running conversations, and whether a
 * new one can begin. Its notes also give the codes that a tester needs to confirm a change of
 * e-mail.
 */
import type { Conversation } from '../company/model.ts';
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

/** An agent takes whoever still stands in line before he does anything. */
const inEveryConversation = (change: Partial<Conversation>) => (world: World) => {
  // Customers without a chat are left alone.
  for (const { chat } of world.customers()) if (chat) Object.assign(chat, { place: 0 }, change);
};

export const profile = {
  title: 'Profile and chat',
  events: {
    agentTypes: inEveryConversation({ agent: 'typing' }),
    agentFallsSilent: inEveryConversation({ agent: 'silent' }),
    agentEndsChat: inEveryConversation({ agent: 'gone' }),
    // Both reasons for a closed chat share one field, so the later event replaces the earlier and
    // `chatOpens` lifts either.
    officeHoursEnd: (world) => void (world.chatClosedFor = 'OFFICE_HOURS'),
    noAgentIsFree: (world) => void (world.chatClosedFor = 'AGENT'),
    chatOpens: (world) => void (world.chatClosedFor = undefined),
  },
  notes: (world) => [
    'The chat is offered under "Mais", "Precisa de ajuda?", with enable_chat and enable_chat_tela_ajuda.',
    ...world
      .customers()
      .flatMap(({ emailChange }) =>
        emailChange ? [`The code for ${emailChange.email}: ${emailChange.code}`] : [],
      ),
  ],
} satisfies Topic;
