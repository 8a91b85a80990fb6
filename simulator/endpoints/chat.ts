import { z } from 'zod';

import type { ChatEvents, ChatSession } from '../../src/core/store/records.ts';
import type { Customer } from '../company/model.ts';
import { type Endpoints, forCustomer, refuse, text } from '../endpoint.ts';
import type { World } from '../world.ts';

const chatFlow = z.enum([
  'BILLET_GEN',
  'DETACHED_BILLET',
  'CREDIT_CARD_CHANGE',
  'DACC_INFO_CHANGE',
  'PAYMENT_METHOD_CHANGE',
  'USER_INFO_CHANGE',
  'UPGRADE',
  'DOWNGRADE',
  'ADDRESS_CHANGE',
  'GENERIC_SERVICE',
]);
const request = {
  visitorName: z.string().optional(),
  existingProtocol: text.optional(),
  userSubFlow: z.literal('UNPAID_INVOICE').optional(),
  isCompany: z.boolean().optional(),
};

type Start = { world: World; customer: Customer; body: { existingProtocol?: string } };

function start({ world, customer, body }: Start): ChatSession {
  const [account] = customer.accounts;
  const protocol =
    body.existingProtocol ??
    (account ? world.open(account, 'Atendimento') : world.protocol()).number;
  customer.chat = { protocol, place: 2, inbox: [] };
  return {
    availabilityResponse: { isChatAvailable: true, idlenessTime: 60_000, pullTime: 3 },
    eventsResponse: { queuePosition: 2 },
    protocol,
  };
}

/** The line gets shorter with each look at it; then the agent greets, and answers each message. */
function nextEvents({ chat, user }: Customer): ChatEvents {
  if (!chat) return { lastStatus: 'ChatEnded' };
  if (chat.place > 0) {
    chat.place -= 1;
    if (chat.place > 0) return { queuePosition: chat.place };
    chat.inbox.push({ sender: 'agent', text: `Oi, ${user.firstName}! Como posso ajudar?` });
  }
  return { queuePosition: 0, newMessages: chat.inbox.splice(0) };
}

const noted = forCustomer({ answer: () => ({}) });

/** One conversation for each customer. */
export const chat = {
  'POST /customer-care/chat/generateSession': forCustomer({
    body: z.strictObject({ ...request, userFlow: chatFlow.optional() }),
    answer: start,
  }),

  'POST /customer-care/chat/generateCancellingSession': forCustomer({
    body: z.strictObject({ ...request, userFlow: z.literal('Operador_de_Call_Center_Retencao') }),
    answer: start,
  }),

  'GET /customer-care/chat/getEvents': forCustomer({
    answer: ({ customer }) => nextEvents(customer),
  }),

  'POST /customer-care/chat/sendMessage': forCustomer({
    body: z.strictObject({ message: text }),
    answer({ customer, body }) {
      if (!customer.chat) refuse('there is no conversation');
      customer.chat?.inbox.push({ sender: 'agent', text: `Entendi: "${body.message}"` });
      return {};
    },
  }),

  'POST /customer-care/chat/endSession': forCustomer({
    answer({ customer }) {
      customer.chat = undefined;
      return {};
    },
  }),

  'POST /customer-care/chat/userTyping': noted,
  'POST /customer-care/chat/userNotTyping': noted,

  'POST /customer-care/chat/idleTimeoutWarningEvent': forCustomer({
    answer({ customer }) {
      customer.chat?.inbox.push({ sender: 'automatic', text: 'Você ainda está aí?' });
      return {};
    },
  }),
} satisfies Endpoints;
