import { z } from 'zod';

import type { AddonCancelReason } from '../../src/core/store/records.ts';
import type { Account } from '../company/model.ts';
import { type Endpoints, forContract, gpon, outdated, refuse, text } from '../endpoint.ts';
import type { World } from '../world.ts';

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

/** Opens the order and answers its protocol; nothing while one is open for this add-on. */
function cancel(world: World, account: Account, productCode: string, complete: () => void) {
  const number = `CANCEL-${productCode}`;
  if (account.orders.some((order) => order.number === number)) return undefined;
  const protocol = world.open(account, 'Cancelamento');
  account.orders.push({ kind: 'addon', number, isProcessing: true, protocol, complete });
  return protocol;
}

function remove(account: Account, product: Account['products'][number]) {
  account.products = account.products.filter((held) => held !== product);
}

export const addonCancellation = {
  'GET /up-cross-down/svasvod/cancelingreasons': forContract({
    headers: z.looseObject({ type: z.enum(['sva', 'svod']) }),
    answer: () => ({ detail: 'SUCCESS', motivosCancelamento: reasons }),
  }),

  // The add-on stays until the order is done.
  'POST /up-cross-down/svasvod/cancel': forContract({
    headers: z.looseObject({ contractnumber: gpon, productcode: text }),
    body: z.strictObject({
      billInfo: text,
      reasons: chosenReasons,
      channel: z.literal('App'),
      details: z.literal(''),
    }),
    answer({ world, account, headers, body }) {
      if (headers.contractnumber !== account.gpon) refuse('headers.contractNumber: another one');
      if (body.billInfo !== account.billInfo) refuse("body.billInfo: not the contract's");
      const product = account.products.find(({ offerId }) => offerId === headers.productcode);
      if (!product) return outdated(account, 'headers.productCode: no add-on of the contract');
      const protocol = cancel(world, account, headers.productcode, () => remove(account, product));
      return protocol ? { code: '0000', idProtocolo: protocol.number } : { code: '0001' };
    },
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
      if (product?.type !== 'SVA_NN_SAUDE')
        return outdated(account, 'body.productCode: no health add-on');
      const lifes = (product.lifes ?? 1) - 1;
      const protocol = cancel(world, account, body.productCode, () => {
        product.lifes = lifes;
        if (lifes === 0) remove(account, product);
      });
      if (!protocol) return { code: '0001' };
      return { code: '0000', detail: String(lifes), idProtocolo: protocol.number };
    },
  }),
} satisfies Endpoints;
