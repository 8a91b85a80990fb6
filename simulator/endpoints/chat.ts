import { z } from 'zod';

import type { ChatEventsResponse, ChatSessionResponse } from '../../src/core/store/records.ts';
import type { Customer } from '../company/model.ts';
import { type Endpoints, forCustomer, text } from '../endpoint.ts';
import type { World } from '../world.ts';

const retention = 'Operador_de_Call_Center_Retencao';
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
  retention, // of a conversation that is begun anew with another agent
]);
const request = {
  visitorName: z.string().optional(),
  existingProtocol: text.optional(),
  userSubFlow: z.literal('UNPAID_INVOICE').optional(),
  isCompany: z.boolean().optional(),
};

type Start = {
  world: World;
  customer: Customer;
  headers: { contract?: string };
  body: { existingProtocol?: string };
};

function start({ world, customer, headers, body }: Start): ChatSessionResponse {
  const timing = { idlenessTime: 60_000, pullTime: 3 };
  const reason = world.chatClosedFor;
  if (reason) {
    const message =
      reason === 'OFFICE_HOURS' ? 'Atendemos de segunda a sábado, das 8h às 20h.' : undefined;
    return { availabilityResponse: { isChatAvailable: false, reason, message, ...timing } };
  }
  const account = customer.accounts.find(({ gpon }) => gpon === headers.contract);
  const protocol = body.existingProtocol ?? world.protocol().number;
  const request = account?.requests.find((each) => each.protocol === protocol);
  if (account && !request) world.open(account, 'Atendimento', { protocol });
  if (request?.reason === 'Atendimento')
    Object.assign(request, { status: 'Em andamento', closed: undefined }); // it is begun anew
  customer.chat = { protocol, place: 2, agent: 'answering', inbox: [] };
  return {
    availabilityResponse: { isChatAvailable: true, ...timing },
    eventsResponse: { queuePosition: 2 },
    protocol,
  };
}

/** The request that it was begun with ends with it. */
function end({ world, customer }: Pick<Start, 'world' | 'customer'>) {
  const { protocol } = customer.chat ?? {};
  customer.chat = undefined;
  const request = customer.accounts
    .flatMap(({ requests }) => requests)
    .find((each) => each.protocol === protocol && each.reason === 'Atendimento');
  if (request) Object.assign(request, { status: 'Concluído', closed: world.now() });
}

/** The line gets shorter with each look at it; then the agent greets, and answers each message. */
function nextEvents(call: Pick<Start, 'world' | 'customer'>): ChatEventsResponse {
  const { chat, user } = call.customer;
  if (!chat) return { lastStatus: 'ChatEnded' };
  if (chat.agent === 'gone') {
    end(call);
    const farewell = { sender: 'agent', text: 'Obrigada pelo contato. Até logo!' };
    return { lastStatus: 'ChatEnded', newMessages: [...chat.inbox, farewell] };
  }
  if (chat.place > 0) {
    chat.place -= 1;
    if (chat.place > 0) return { queuePosition: chat.place };
    chat.inbox.push({ sender: 'agent', text: `Oi, ${user.firstName}! Como posso ajudar?` });
  }
  const lastStatus = chat.agent === 'typing' ? 'AgentTyping' : undefined;
  return { lastStatus, queuePosition: 0, newMessages: chat.inbox.splice(0) };
}

const noted = forCustomer({ answer: () => ({}) });

/** One conversation for each customer. */
export const chat = {
  'POST /customer-care/chat/generateSession': forCustomer({
    body: z.strictObject({ ...request, userFlow: chatFlow.optional() }),
    answer: start,
  }),

  'POST /customer-care/chat/generateCancellingSession': forCustomer({
    body: z.strictObject({ ...request, userFlow: z.literal(retention) }),
    answer: start,
  }),

  'GET /customer-care/chat/getEvents': forCustomer({
    answer: nextEvents,
  }),

  'POST /customer-care/chat/sendMessage': forCustomer({
    body: z.strictObject({ message: text }),
    answer({ customer: { chat: conversation }, body }) {
      // The app cannot know of the end before its next poll.
      if (!conversation || conversation.agent === 'gone') return Response.json({}, { status: 409 });
      if (conversation.agent === 'silent') return {};
      conversation.agent = 'answering';
      conversation.inbox.push({ sender: 'agent', text: `Entendi: "${body.message}"` });
      return {};
    },
  }),

  'POST /customer-care/chat/endSession': forCustomer({
    answer(call) {
      end(call);
      return {};
    },
  }),

  'POST /customer-care/chat/userTyping': noted,
  'POST /customer-care/chat/userNotTyping': noted,
  'POST /customer-care/chat/idleTimeoutWarningEvent': noted,
} satisfies Endpoints;
