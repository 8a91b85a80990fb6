import { z } from 'zod';

import { answerDebit, requestDebit } from '../company/bankDebit.ts';
import { isCompliant, takeCard } from '../company/bills.ts';
import { addMonths, fullDate } from '../company/dates.ts';
import type { Account, Order } from '../company/model.ts';
import { codeFor, openOrder } from '../company/orders.ts';
import { meansByCode, priceBy, setPaymentMethod } from '../company/paymentMethod.ts';
import { type Endpoints, forContract, outdated, text } from '../endpoint.ts';
import { cardResult } from './cardPages.ts';

const code = z.enum(['1', '2', '3']);
const payMethod = z.discriminatedUnion('tpMethod', [
  z.strictObject({ tpMethod: z.literal('1'), cardInfo: cardResult }),
  z.strictObject({ tpMethod: z.literal('2') }),
  z.strictObject({
    tpMethod: z.literal('3'),
    bankAccount: text,
    bankDigit: text,
    bankAgency: text,
    bankCode: text,
    bankName: text,
  }),
]);

function orderOf(account: Account, number: string) {
  const order = account.orders.find((candidate) => candidate.number === number);
  return order ?? outdated(account, `body.orderNumber: ${number} is no order of ${account.gpon}`);
}

/** An order to pay by other means: opened, priced, then confirmed or given up. */
export const paymentMethod = {
  'GET /up-cross-down/paymentMethod/eligibility': forContract({
    answer: ({ world, account }) => ({
      billingType: account.billingType,
      isCompliant: isCompliant(account, world.now()),
      isMonthlyBillPaid: account.bills[0]?.paidOn !== undefined,
    }),
  }),

  'POST /up-cross-down/paymentMethod/eligibility': forContract({
    body: z.strictObject({ tpMethod: code }),
    answer: ({ world, body }) => ({
      eligible: true,
      newDom: body.tpMethod === '1' ? fullDate(addMonths(world.now(), 1)) : undefined,
    }),
  }),

  'POST /up-cross-down/paymentMethod/openChangeOrder': forContract({
    answer({ account }) {
      const blocked = codeFor(account, 'changePayment');
      return blocked === '0000'
        ? { code: '0000', orderNumber: openOrder(account, 'payment').number }
        : { code: blocked };
    },
  }),

  'POST /up-cross-down/paymentMethod/getPaymentMethodPrice': forContract({
    body: z.strictObject({
      orderNumber: text,
      oldMethod: code,
      oldPrice: z.number(),
      payMethod: z.strictObject({ tpMethod: code }),
    }),
    answer({ account, body }) {
      orderOf(account, body.orderNumber);
      const { price, paymentMethod: present } = account;
      if (body.oldPrice !== price) outdated(account, `body.oldPrice: the plan costs ${price}`);
      if (meansByCode[body.oldMethod] !== present.paymentType)
        outdated(account, `body.oldMethod: the plan is paid by ${present.paymentType}`);
      const newPrice = priceBy(meansByCode[body.payMethod.tpMethod], account);
      return { code: '0000', isSamePrice: newPrice === price, newPrice };
    },
  }),

  'POST /up-cross-down/paymentMethod/changePaymentMean': forContract({
    body: z.strictObject({ orderNumber: text, payMethod }),
    answer({ world, account, body }) {
      const order = orderOf(account, body.orderNumber);
      if (order.isProcessing) return { code: '9997' };
      const result = changeTo(body.payMethod, account, order, world.now());
      if (result.daccInfoValid === false) return result;
      order.isProcessing = true;
      order.protocol = world.open(account, 'Contas e pagamentos');
      return { ...result, protocol: order.protocol };
    },
  }),

  'POST /up-cross-down/paymentMethod/cancelChangeOrder': forContract({
    body: z.strictObject({ orderNumber: text.optional() }),
    answer({ account, body }) {
      account.orders = account.orders.filter(
        ({ number, isProcessing }) => isProcessing || number !== body.orderNumber,
      );
      return {};
    },
  }),
} satisfies Endpoints;

type Result = { code: string; daccInfoValid?: boolean };

/** What the order does once it has been processed, and the answer for now. */
function changeTo(
  method: z.infer<typeof payMethod>,
  account: Account,
  order: Order,
  now: Date,
): Result {
  if (method.tpMethod === '1') {
    order.complete = () => setPaymentMethod(account, method.cardInfo);
    return { code: takeCard(account, now) };
  }
  if (method.tpMethod === '2') {
    order.complete = () => setPaymentMethod(account, { paymentType: 'billet' });
    return { code: '0000' };
  }
  const debit = {
    code: method.bankCode,
    branch: method.bankAgency,
    account: method.bankAccount,
    digit: method.bankDigit,
  };
  if (!requestDebit(account, debit)) return { code: '0001', daccInfoValid: false };
  order.complete = () => answerDebit(account, 'accepted');
  return { code: '0000', daccInfoValid: true };
}
