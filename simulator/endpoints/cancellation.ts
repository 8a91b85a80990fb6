import { z } from 'zod';

import type { PlanOfferCatalog } from '../../src/core/store/records.ts';
import type { Account } from '../company/model.ts';
import { openOrder } from '../company/orders.ts';
import { offerDetailTexts, offerResourceOf } from '../company/plans.ts';
import { type Endpoints, forContract, onlyWith, refuse, text } from '../endpoint.ts';
import { isInOwnNetwork } from '../topics/cancellation.ts';

/** Every reason with its details. Those of "Outros" are the customer's own words. */
const reasons: Record<string, string[]> = {
  'Mudança de endereço': ['Vou mudar de bairro', 'Vou mudar de cidade'],
  'Problemas técnicos': ['Internet lenta', 'A conexão cai com frequência', 'Wi-Fi fraco'],
  'Contenção de Despesas': ['O plano ficou caro', 'Minha renda diminuiu'],
  'Indisponibilidade para upgrade de velocidade': [],
  'Oferta Concorrência': ['Preço menor', 'Mais velocidade'],
  'Pouca utilização do serviço': [],
  'Não concorda com a cobrança': ['Valor diferente do contratado', 'Cobrança em duplicidade'],
  'Problema de venda': [],
  'Produtos não instalados': [],
  'Transferência de Titularidade': [],
  'Insatisfação com o atendimento': ['Demora pra ser atendido', 'Meu problema não foi resolvido'],
  'Falecimento do titular': [],
  Outros: [],
};

const isCancelled = ({ status, orders }: Account) =>
  status !== 'active' ||
  orders.some(({ kind, isProcessing }) => kind === 'cancellation' && isProcessing);

function end(account: Account) {
  account.status = 'inactive';
  for (const product of account.products)
    Object.assign(product, {
      isActive: false,
      isInactive: true,
      isSuspended: false,
      needsActivate: false,
    });
}

export const cancellation = {
  'GET /up-cross-down/kovelConsult/kovelConsult': forContract({
    headers: z.looseObject({ fullinformation: z.literal('y') }),
    answer({ world }) {
      onlyWith(world, 'enable_cancel_product_only_on_zelto_connection');
      return { label: isInOwnNetwork(world) ? 'canContinueWithCancel' : 'cannotContinue' };
    },
  }),

  // Slower plans, for whoever has had three bills.
  'GET /up-cross-down/upDownSelling/getCancellationOffers': forContract({
    headers: z.looseObject({ iscancelling: z.literal('true'), host: text.optional() }),
    answer({ account, headers }): PlanOfferCatalog {
      const resource = offerResourceOf(account, headers.host);
      const offers = resource.offers.filter(({ type }) => type === 'downSelling');
      if (offers.length === 0 || account.bills.length < 3 || isCancelled(account))
        return { isAvailable: false };
      return { isAvailable: true, resource: { ...resource, offers }, offerDetailTexts };
    },
  }),

  'GET /up-cross-down/fiberCancel/reasons': forContract({
    answer: () => ({
      reasons: Object.keys(reasons).map((title) => ({ title })),
      subreasons: Object.entries(reasons).flatMap(([reason, titles]) =>
        titles.map((title) => ({ title, reason })),
      ),
    }),
  }),

  'POST /up-cross-down/fiberCancel/cancelRequest': forContract({
    body: z
      .strictObject({
        reason: z.enum(Object.keys(reasons)),
        subreason: z.string(),
        phone: text.optional(),
        telefone1: text.optional(),
        secondPhone: z.string().regex(/^\d{11}$/, 'the digits of a mobile number'),
        EmailSecundario: z.string().includes('@'),
        hasMulct: z.boolean(),
      })
      .refine(({ phone, telefone1 }) => phone === telefone1, 'one number in both fields'),
    answer({ world, account, body: { reason, subreason } }) {
      const details = reasons[reason] ?? [];
      const isDetail = details.length > 0 ? details.includes(subreason) : subreason === '';
      if (reason !== 'Outros' && !isDetail) refuse(`body.subreason: no detail of "${reason}"`);
      if (isCancelled(account))
        return Response.json({ error: 'PROTOCOL_ALREADY_OPEN' }, { status: 400 });
      const order = openOrder(account, 'cancellation');
      order.isProcessing = true;
      order.complete = () => end(account);
      order.protocol = world.open(account, 'Cancelamento');
      return order.protocol;
    },
  }),
} satisfies Endpoints;
