import { z } from 'zod';

import type { OfferGroup, PlanOfferCatalog } from '../../src/core/store/records.ts';
import { isCompliant } from '../company/bills.ts';
import { fullDate } from '../company/dates.ts';
import { codeFor, openOrder } from '../company/orders.ts';
import { changePlan, offerDetailTexts, offerDocuments, offerResourceOf } from '../company/plans.ts';
import { type Endpoints, forContract, outdated, page, refuse, text } from '../endpoint.ts';
import { html } from '../pages.ts';

const catalog = (only?: OfferGroup) =>
  forContract({
    answer({ account, headers }): PlanOfferCatalog {
      const resource = offerResourceOf(account, headers.host);
      const offers = resource.offers.filter(({ type }) => !only || type === only);
      const mayChange = account.changePlanEligibility && !account.isProvisioning;
      if (!mayChange || offers.length === 0) return { isAvailable: false };
      return { isAvailable: true, resource: { ...resource, offers }, offerDetailTexts };
    },
  });

export const planChange = {
  'GET /up-cross-down/upDownSelling/getAllOffers': catalog(),
  'GET /up-cross-down/upDownSelling/getUpgradeOffers': catalog('upSelling'),

  'GET /up-cross-down/login/getCompliantPaymentStatus': forContract({
    answer: ({ world, account }) => ({ compliantPayment: isCompliant(account, world.now()) }),
  }),

  'GET /up-cross-down/login/payment/domDateInfo': forContract({
    headers: z.looseObject({ billinfo: text }),
    answer({ account, headers }) {
      if (headers.billinfo !== account.billInfo) refuse('headers.billInfo: not of this contract');
      return { dueDateInfo: { dueDate: fullDate(account.dueDates.next) } };
    },
  }),

  'POST /up-cross-down/upDownSelling/upDownSellingConfirmation': forContract({
    body: z
      .strictObject({
        addressId: text.optional(),
        adherenceFee: z.number().optional(),
        offerCode: text,
        offerFilter: z.enum(['upSelling', 'downSelling', 'sideSelling']),
        blockType: z.enum(['', 'TOTAL_BLOCK']),
        isMudend: z.boolean(),
      })
      .refine((body) => body.isMudend === 'addressId' in body, 'an address, only for a move'),
    answer({ world, account, body }) {
      const group = offerResourceOf(account).offers.find(({ type }) => type === body.offerFilter);
      const offer = group?.offers.find(({ code }) => code === body.offerCode);
      if (!offer) return outdated(account, `body.offerCode: not on offer as ${body.offerFilter}`);
      if (body.adherenceFee !== offer.adherenceFee) refuse("body.adherenceFee: not the offer's");
      const code = codeFor(account, 'changePlan');
      if (code !== '0000') return { code };
      const order = openOrder(account, 'plan');
      // The plan for a new address waits for the move.
      order.isProcessing = !body.isMudend;
      order.complete = () => changePlan(account, offer);
      order.protocol = world.open(account, 'Planos e ofertas');
      return { code, protocol: order.protocol };
    },
  }),

  'GET /offer-documents/{name}': page({
    answer({ param }) {
      const [, title] = Object.entries(offerDocuments).find(([name]) => name === param) ?? [];
      if (!title) return refuse(`no document is called ${param}`);
      return html(title, '<p>Estas são as condições da sua Zelto Fibra.</p>');
    },
  }),
} satisfies Endpoints;
