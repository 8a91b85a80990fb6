import { z } from 'zod';

import { configNames } from '../../src/core/config/configNames.ts';
import {
  barCode,
  invoiceNumber,
  invoiceOf,
  issueBillet,
  pixCode,
  TRUST_DAYS,
} from '../company/bills.ts';
import { daysBetween, monthKey } from '../company/dates.ts';
import type { Account, Bill } from '../company/model.ts';
import { pdf } from '../company/pdf.ts';
import {
  type Endpoints,
  flag,
  forContract,
  onlyWith,
  outdated,
  paymentMean,
  refuse,
} from '../endpoint.ts';
import type { World } from '../world.ts';

/** The bill that goes by these numbers: its period, its own or that of its present billet. */
function findBill(account: Account, ...numbers: string[]): Bill {
  const given = numbers.filter(Boolean);
  const bill = account.bills.find((candidate) => {
    const own = [
      monthKey(candidate.month),
      invoiceNumber(account, candidate),
      barCode(account, candidate),
    ];
    return given.length > 0 && given.every((number) => own.includes(number));
  });
  return bill ?? outdated(account, `no bill of ${account.gpon} goes by "${numbers.join('", "')}"`);
}

function newBillet(world: World, account: Account, bill: Bill) {
  if (bill.paidOn) outdated(account, 'the bill is paid');
  const now = world.now();
  const oldInvoice = invoiceOf(account, bill, now);
  issueBillet(bill, now);
  account.hasChanged = true;
  return {
    protocol: world.open(account, 'Contas e pagamentos', { status: 'Concluído', closed: now }),
    barcode: barCode(account, bill),
    pixCode: pixCode(account, bill),
    invoice: invoiceOf(account, bill, now),
    oldInvoice,
  };
}

/** Whoever asks again, since the answer was lost on its way, gets the same new billet. */
function replaceBillet(world: World, account: Account, oldCode: string) {
  const key = `${account.gpon} ${oldCode}`;
  const answer = world.issued.get(key) ?? newBillet(world, account, findBill(account, oldCode));
  world.issued.set(key, answer);
  return answer;
}

/** A customer gets so many billets for charges that failed. */
const DETACHED_BILLETS = 3;
const detachedBillets = ({ bills }: Account) =>
  bills
    .filter(({ means }) => means !== 'billet')
    .reduce((sum, { billet }) => sum + (billet?.issue ?? 0), 0);
/** The remote setting with which the app asks for this limit. */
const limitSetting = ({ paymentMethod }: Account) =>
  paymentMethod.paymentType === 'creditcard'
    ? configNames.ENABLE_DETACHED_BILLET_ELEGIBILITY_CONSULT_FOR_CLIENT_CC
    : configNames.ENABLE_DETACHED_BILLET_ELEGIBILITY_CONSULT_FOR_CLIENT_DACC;
const mayHaveDetachedBillet = (account: Account) => detachedBillets(account) < DETACHED_BILLETS;

function unlockCode({ unlockedAt }: Account, now: Date) {
  if (!unlockedAt) return 'SUCCESS';
  return daysBetween(unlockedAt, now) < TRUST_DAYS
    ? 'ORDER_ALREADY_ASKED'
    : 'INVOICE_ALREADY_UNLOCKED';
}

const bill = { barcode: z.string(), invoiceNumber: z.string(), paymentMethod: paymentMean };

export const payments = {
  'POST /up-cross-down/invoice/validate/{invoiceNumber}': forContract({
    answer: ({ world, account, param }) => ({
      code: findBill(account, param).isBilletBeingMade ? 'GENERATING_BILLET' : '0000',
      protocol: world.protocol(),
    }),
  }),

  'POST /up-cross-down/invoice/generate/{barCode}': forContract({
    answer: ({ world, account, param }) => replaceBillet(world, account, param),
  }),

  'GET /up-cross-down/invoice/file': forContract({
    query: z.strictObject(bill),
    answer({ world, account, query }) {
      const found = findBill(account, query.invoiceNumber, query.barcode);
      const { month, price, formatedDate } = invoiceOf(account, found, world.now());
      const lines = ['Zelto Fibra', account.title, `${month}: R$ ${price}`, formatedDate];
      return new Response(pdf([...lines, barCode(account, found)]), {
        headers: { 'Content-Type': 'application/pdf' },
      });
    },
  }),

  'POST /up-cross-down/invoice/email': forContract({
    body: z.strictObject({ ...bill, email: z.string().includes('@') }),
    answer({ account, body }) {
      findBill(account, body.invoiceNumber, body.barcode);
      return {};
    },
  }),

  'POST /up-cross-down/invoice/elegibility/validate/{period}': forContract({
    answer({ world, account, param }) {
      onlyWith(world, limitSetting(account));
      const index = account.bills.indexOf(findBill(account, param));
      return {
        isElegible: mayHaveDetachedBillet(account),
        isSecondTry: account.bills[index + 1]?.refused !== undefined,
      };
    },
  }),

  'POST /up-cross-down/invoice/elegibility/generate/{period}': forContract({
    headers: z.looseObject({ shouldconsultelegibility: flag }),
    answer({ world, account, headers, param }) {
      const found = findBill(account, param);
      const asksForLimit = world.switches[limitSetting(account)] === 'true';
      if (headers.shouldconsultelegibility !== String(asksForLimit))
        refuse(`headers.shouldconsultelegibility: not ${asksForLimit}, as the setting is`);
      if (asksForLimit && !mayHaveDetachedBillet(account))
        return Response.json({ error: 'NOT_ELEGIBLE' }, { status: 422 });
      return newBillet(world, account, found);
    },
  }),

  'GET /up-cross-down/invoice/unlockInTrust': forContract({
    answer: ({ world, account }) => ({
      code: unlockCode(account, world.now()),
      protocol: world.protocol(),
    }),
  }),

  'POST /up-cross-down/invoice/unlockInTrust': forContract({
    answer({ world, account }) {
      const code = unlockCode(account, world.now());
      if (code !== 'SUCCESS') return { code, protocol: world.protocol() };
      account.unlockedAt = world.now();
      return { code, protocol: world.open(account, 'Serviços e produtos') };
    },
  }),
} satisfies Endpoints;
