import { z } from 'zod';

import type { AddonCancelReason } from '../../src/core/store/records.ts';
import { type Endpoints, forContract, refuse, text } from '../endpoint.ts';

const reasons: AddonCancelReason[] = [
  'Está caro pra mim',
  'Uso pouco o serviço',
  'Tive problemas pra usar',
  'Não reconheço esta assinatura',
  'Encontrei uma oferta melhor',
  'Nenhum dos motivos',
].map((nome, index) => ({ nome, posicao: index + 1, atendimentoHumano: index === 3 }));

const chosenReasons = z
  .array(z.enum(reasons.map(({ nome }) => nome)))
  .min(1)
  .max(3);

export const addonCancellation = {
  'GET /up-cross-down/svasvod/cancelingreasons': forContract({
    headers: z.looseObject({ type: z.enum(['sva', 'svod']) }),
    answer: () => ({ detail: 'SUCCESS', motivosCancelamento: reasons }),
  }),

  // The life goes with the end of the order; until then no other can be cancelled.
  'POST /up-cross-down/svasvod/cancelSulAmerica': forContract({
    body: z.strictObject({
      billingInfo: text,
      productCode: text,
      reasons: chosenReasons,
      channel: z.literal('App'),
      detail: z.literal(''),
    }),
    answer({ world, account, body }) {
      if (body.billingInfo !== account.billInfo) refuse("body.billingInfo: not the contract's");
      const product = account.products.find(({ offerId }) => offerId === body.productCode);
      if (product?.type !== 'SVA_NN_SAUDE') return refuse('body.productCode: no health add-on');
      const number = `CANCEL-${body.productCode}`;
      if (account.orders.some((order) => order.number === number)) return { code: '0001' };
      const lifes = (product.lifes ?? 1) - 1;
      account.orders.push({
        kind: 'addon',
        number,
        isProcessing: true,
        complete() {
          product.lifes = lifes;
          if (lifes === 0) account.products = account.products.filter((held) => held !== product);
        },
      });
      const protocol = world.open(account, 'Cancelamento');
      return { code: '0000', detail: String(lifes), idProtocolo: protocol.number };
    },
  }),
} satisfies Endpoints;
