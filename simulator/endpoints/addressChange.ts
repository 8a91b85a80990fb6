import { z } from 'zod';

import type { OfferGroup } from '../../src/core/store/records.ts';
import {
  addressIdOf,
  descriptionOf,
  findStreets,
  houseOf,
  streetDescribed,
} from '../company/addressBook.ts';
import { daysLate } from '../company/bills.ts';
import { isBlocked } from '../company/orders.ts';
import { offerDetailTexts, offerResourceOf } from '../company/plans.ts';
import { type Endpoints, forContract, forCustomer, gpon, refuse, text } from '../endpoint.ts';

/** What a header cannot carry is dropped on the way, so that even a typed text may come empty. */
const typed = z.string().default('');

/** By the last digit of the house number. */
const groupsOnOffer: Record<number, OfferGroup | undefined> = { 2: 'downSelling', 3: 'upSelling' };

export const addressChange = {
  'GET /up-cross-down/incompatibleOrders/validate': forCustomer({
    headers: z.looseObject({
      ordertype: z.enum([
        'mudancaendereco',
        'inclusaoaddon',
        'altpagamento',
        'desbloqueio',
        'migracao',
      ]),
      contractid: gpon,
    }),
    answer({ customer, headers }) {
      const account = customer.accounts.find((other) => other.gpon === headers.contractid);
      if (!account) return refuse('headers.contractid: no contract of the customer');
      return { blocked: isBlocked(account, headers.ordertype) };
    },
  }),

  'GET /up-cross-down/addressChange/checkAddressChangeEligibility': forContract({
    answer({ world, account }) {
      if (account.bills.some((bill) => daysLate(bill, world.now()) > 0))
        return { isEligible: false, reason: 'HAS_FINANCIAL_BLOCK' };
      if (account.orders.some(({ kind }) => kind === 'address')) return { isEligible: false };
      const hasPhone = account.products.some(({ type }) => type === 'voip');
      return { isEligible: true, reason: hasPhone ? 'HAS_VOIP' : undefined };
    },
  }),

  'GET /up-cross-down/addressChange/getPartialAddresses': forContract({
    headers: z.looseObject({ address: typed }),
    answer: ({ headers }) => ({
      addresses: findStreets(headers.address).map((street) => ({
        ...street.found,
        description: descriptionOf(street),
      })),
    }),
  }),

  'GET /up-cross-down/addressChange/getFullAddress': forContract({
    headers: z.looseObject({
      address: z.string().regex(/^[\w%.!~*'()-]+$/, 'percent-encoded'),
      number: typed,
    }),
    answer({ world, headers: { address, number } }) {
      const street = streetDescribed(address) ?? refuse('headers.address: no such description');
      const { found, complements, manualComplements, lacks = [] } = street;
      const addressId = lacks.includes('addressId') ? undefined : addressIdOf(street, number);
      const full = { ...found, addressId, number, complements, manualComplements };
      return {
        address: lacks.includes('address') ? undefined : full,
        protocol: lacks.includes('protocol') ? undefined : { number: world.protocol().number },
      };
    },
  }),

  'POST /up-cross-down/addressChange/checkAddressChangeAvailability': forContract({
    body: z.strictObject({
      addressId: text,
      complements: z.array(z.strictObject({ type: text, value: text })),
      number: z.string().optional(),
    }),
    answer({ world, account, headers, body }) {
      const { lastDigit } = houseOf(body.addressId) ?? refuse('body.addressId: no such address');
      const availabilityType = lastDigit > 7 ? lastDigit - 6 : lastDigit;
      const verdict = { availabilityType, protocol: world.protocol() };
      const group = groupsOnOffer[lastDigit];
      if (!group) return { ...verdict, resource: null };
      const resource = offerResourceOf(account, headers.host);
      const offers = resource.offers.filter(({ type }) => type === group);
      return { ...verdict, resource: { ...resource, offers }, offerDetailTexts };
    },
  }),
} satisfies Endpoints;
