import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { AddonOffer } from '../../src/core/store/records.ts';
import { isStreaming, offersFor, productOf } from '../company/addons.ts';
import { codeFor } from '../company/orders.ts';
import {
  type Endpoints,
  forContract,
  forCustomer,
  gpon,
  outdated,
  page,
  paymentMean,
  refuse,
  text,
} from '../endpoint.ts';
import { html } from '../pages.ts';

const unitsOf = (offer: AddonOffer, order: AddonOffer[]) =>
  order.filter((other) => other === offer).length;

export const plans = {
  'GET /up-cross-down/fiberCancel/status': forContract({
    answer: ({ account }) => ({
      isCancelling: account.orders.some(
        ({ kind, isProcessing }) => kind === 'cancellation' && isProcessing,
      ),
    }),
  }),

  'GET /up-cross-down/productCatalog/getAddons': forContract({
    answer({ account }) {
      const offers = offersFor(account);
      return {
        isOffersEmpty: offers.length === 0,
        SVOD: { offers: offers.filter(isStreaming) },
        SVA: { offers: offers.filter((offer) => !isStreaming(offer)) },
      };
    },
  }),

  'POST /up-cross-down/svasvod/purchaseaddon/purchase': forContract({
    body: z.strictObject({ offers: z.array(text).min(1), paymentMethod: paymentMean }),
    answer({ world, account, body }) {
      if (body.paymentMethod !== account.paymentMethod.paymentType)
        outdated(account, "body.paymentMethod: not the contract's");
      const code = codeFor(account, 'buyAddon');
      if (code !== '0000') return { code, orderNumber: '' };
      const onOffer = offersFor(account);
      const chosen = body.offers.map(
        (wanted) =>
          onOffer.find((offer) => offer.code === wanted) ??
          outdated(account, `body.offers: ${wanted} is not on offer`),
      );
      const tooMany = chosen.find((offer) => unitsOf(offer, chosen) > (offer.purchaseLimit ?? 1));
      if (tooMany) refuse(`body.offers: too many of ${tooMany.code}`);
      const { number } = world.protocol();
      const awaitsCard = body.paymentMethod === 'creditcard' || undefined;
      account.orders.push({ kind: 'addon', number, isProcessing: false, awaitsCard });
      world.issued.set(number, chosen);
      return { code, orderNumber: number };
    },
  }),

  // With this the purchase is made; asked again, it tells the same.
  'GET /up-cross-down/svasvod/purchaseaddon/protocol/{orderNumber}': forContract({
    headers: z.looseObject({ payment: paymentMean }),
    answer({ world, account, param }) {
      const order = account.orders.find(({ number }) => number === param);
      if (!order) return outdated(account, `no order has the number ${param}`);
      if (order.protocol) return order.protocol;
      if (order.awaitsCard) return refuse(`the card has not paid for ${param}`);
      const bought = (world.issued.get(order.number) ?? []) as AddonOffer[];
      const products = [...new Set(bought)].map((offer) =>
        productOf(offer, unitsOf(offer, bought), world.now()),
      );
      account.hasChanged = true;
      account.products.push(...products);
      order.isProcessing = true;
      order.complete = () => {
        for (const product of products)
          Object.assign(product, { isActive: true, isProvisioning: false });
      };
      order.protocol = world.open(account, 'Serviços e produtos');
      return order.protocol;
    },
  }),

  'POST /up-cross-down/svasvod/activateaddon': forCustomer({
    body: z.strictObject({
      offerKey: text,
      userIdentity: z.strictObject({ contractId: gpon }),
    }),
    answer({ world, customer, body, headers }) {
      const { offerKey, userIdentity } = body;
      const account = customer.accounts.find((held) => held.gpon === userIdentity.contractId);
      const product = account?.products.find(({ offerId }) => offerId === offerKey);
      if (!account) return refuse('body.userIdentity: no contract of the customer');
      if (!product?.needsActivate)
        return outdated(account, `${offerKey} needs no activation there`);
      if (account.orders.some(({ number }) => number === offerKey))
        return { activationInProgress: true };
      const token = randomUUID();
      world.issued.set(token, () =>
        account.orders.push({
          kind: 'addon',
          number: offerKey,
          isProcessing: true,
          complete: () =>
            Object.assign(product, { needsActivate: false, isInactive: false, isActive: true }),
        }),
      );
      const host = headers.host ?? 'localhost:4000';
      return { activationInProgress: false, activationLink: `http://${host}/activation/${token}` };
    },
  }),

  // The partner begins as soon as the customer has come; the order's end brings the product.
  'GET /activation/{token}': page({
    answer({ world, param }) {
      const begin = world.issued.get(param);
      if (typeof begin !== 'function') return refuse('no activation has this address');
      world.issued.delete(param);
      begin();
      return html('Ativação', '<p>Seu pedido foi recebido. Você já pode fechar esta página.</p>');
    },
  }),
} satisfies Endpoints;
