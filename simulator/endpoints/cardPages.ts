import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { PaymentMethodRecord } from '../../src/core/store/records.ts';
import { takeCard } from '../company/bills.ts';
import type { Account, Order } from '../company/model.ts';
import { newCard, setPaymentMethod } from '../company/paymentMethod.ts';
import {
  Conflict,
  type Endpoints,
  flag,
  forContract,
  gpon,
  outdated,
  page,
  refuse,
  text,
} from '../endpoint.ts';
import { choice, html, redirect, toApp } from '../pages.ts';
import type { World } from '../world.ts';

/** A card as the pages' links carry it: JSON in base64 with three other characters. */
const encoded = Buffer.from(JSON.stringify(newCard))
  .toString('base64')
  .replace(/[+/=]/g, (character) => ({ '+': '.', '/': '_' })[character] ?? '-');

const card = z.looseObject({ paymentType: z.literal('creditcard') });

/** What the page's link brought, sent on as it came; "generic" tells nothing about the card. */
export const cardResult = z.string().transform((result, context): PaymentMethodRecord => {
  if (result === 'generic') return newCard;
  const base64 = result.replace(/[._-]/g, (character) => ({ '.': '+', _: '/' })[character] ?? '=');
  try {
    return card.parse(JSON.parse(Buffer.from(base64, 'base64').toString()));
  } catch {
    context.addIssue('not what a card page answers');
    return z.NEVER;
  }
});

const titles: Record<string, string> = {
  'troca-cartao': 'Trocar o cartão',
  'migrar-cliente': 'Pagar com cartão',
  payment: 'Pagar o serviço',
};

function openSession(world: World, scope: string, order?: Order) {
  const token = randomUUID();
  world.issued.set(token, scope);
  if (order) world.issued.set(`order of ${token}`, order);
  return token;
}

/** A card pays for an order once. The app may not have heard that it has. */
function unpaid({ orders }: Account, number: string) {
  const order = orders.find((held) => held.number === number);
  if (order?.awaitsCard === undefined) return refuse(`body.orderNumber: no card pays ${number}`);
  if (!order.awaitsCard) throw new Conflict(`the order ${number} is paid`);
  return order;
}

/** The page of a payment session, with one button for each way in which it can end. */
function cardPage(world: World, token: string, headers: { referer?: string }) {
  const scope = world.issued.get(token);
  if (typeof scope !== 'string') return refuse(`no payment session has the token ${token}`);
  const end = (link: string) => {
    const to = toApp(headers, `portavo://creditcard${link}`);
    const pays = scope === 'payment' && link.startsWith('/success');
    return pays ? `/card/pay/${token}?${new URLSearchParams({ to })}` : to;
  };
  return html(
    titles[scope] ?? scope,
    choice(end(`/success/${encoded}`), 'Gravar cartão', 'Mastercard final 8765') +
      choice(end('/success/generic'), 'Gravar sem devolver os dados') +
      choice(end('/error/generic'), 'Cartão recusado') +
      choice(end('/success/ilegivel'), 'Resposta ilegível') +
      choice(end(''), 'Voltar sem resposta'),
  );
}

const user = z.strictObject({
  name: z.string(),
  phone: z.string(),
  email: z.string(),
  birthDate: z.string(),
});
const items = z.array(z.strictObject({ amount: text, description: text, quantity: text }));

/** Cards are typed into pages of the payment services only. */
export const cardPages = {
  'GET /up-cross-down/userInfo/creditcard/sessionId/{scope}': forContract({
    answer: ({ world, param }) => {
      if (param !== 'troca-cartao' && param !== 'migrar-cliente') refuse(`no scope ${param}`);
      return { sessionToken: openSession(world, param) };
    },
  }),

  'GET /up-cross-down/userInfo/creditcard/page/{token}': page({
    answer: ({ world, param, headers }) => cardPage(world, param, headers),
  }),

  'POST /up-cross-down/paymentgateway/sessioninfo': forContract({
    body: z.discriminatedUnion('operationType', [
      z.strictObject({ operationType: z.enum(['troca-cartao', 'migrar-cliente']), user }),
      z.strictObject({ operationType: z.literal('payment'), user, orderNumber: text, items }),
    ]),
    answer({ world, account, body }) {
      const order = 'orderNumber' in body ? unpaid(account, body.orderNumber) : undefined;
      return { session: openSession(world, body.operationType, order), customer: body.user.name };
    },
  }),

  // The session record in base64, then "/" and the scope; the former may hold a "/" itself.
  'GET /up-cross-down/paymentgateway/page/{session}': page({
    answer({ world, param, headers }) {
      const [, record = '', scope] = /^(.+)\/([^/]+)$/.exec(param) ?? [];
      const { session } = JSON.parse(Buffer.from(record, 'base64').toString());
      if (world.issued.get(session) !== scope) refuse('not the scope of the session');
      return cardPage(world, session, headers);
    },
  }),

  'POST /up-cross-down/svasvod/purchaseaddon/sessionId': forContract({
    body: z.strictObject({
      contractId: gpon,
      amount: z.number(),
      orderNumber: text,
      items,
      user,
      externalId: text,
      qualifier: z.enum(['SVA', 'SVOD', 'SVA/SVOD']),
      addressId: text,
    }),
    answer({ world, account, body }) {
      if (body.contractId !== account.gpon) refuse('body.contractId: not that of the headers');
      if (body.externalId !== account.paymentId) refuse("body.externalId: not the contract's");
      if (body.addressId !== account.addressId)
        outdated(account, "body.addressId: not the contract's");
      return { sessionToken: openSession(world, 'payment', unpaid(account, body.orderNumber)) };
    },
  }),

  'GET /up-cross-down/svasvod/purchaseaddon/page/{token}': page({
    answer: ({ world, param, headers }) => cardPage(world, param, headers),
  }),

  // On the way back to the app the card is charged.
  'GET /card/pay/{token}': page({
    query: z.strictObject({ to: text }),
    answer({ world, param, query }) {
      const order = world.issued.get(`order of ${param}`) as Order | undefined;
      if (!order?.awaitsCard) return refuse('nothing is to be paid in this session');
      order.awaitsCard = false;
      return redirect(query.to);
    },
  }),

  'GET /up-cross-down/userInfo/creditcard/protocol/{flag}': forContract({
    answer({ world, account, param }) {
      const hasCard = flag.safeParse(param).data ?? refuse(`neither true nor false: ${param}`);
      if (hasCard === 'false') return { protocol: world.protocol(), code: '0000' };
      const code = takeCard(account, world.now());
      setPaymentMethod(account, newCard);
      return {
        protocol: world.open(account, 'Contas e pagamentos', { status: 'Concluído' }),
        code,
      };
    },
  }),
} satisfies Endpoints;
