/*
 * Plays the part of customers who pay and banks that answer, for all accounts of the world at
 * once.
 */
import { answerDebit } from '../company/bankDebit.ts';
import type { Topic } from '../topic.ts';

export const payments = {
  title: 'Payments',
  events: {
    billsArePaid(world) {
      for (const account of world.accounts()) {
        account.hasChanged = true;
        account.blockType = undefined;
        // A bill that was paid before keeps its date; only the unpaid ones get the present moment
        // of the world.
        for (const bill of account.bills) bill.paidOn ??= world.now();
      }
    },
    billetsAreMade(world) {
      for (const { bills } of world.accounts())
        for (const bill of bills) bill.isBilletBeingMade = false;
    },
    // Both bank events share one function and differ only in the answer that they pass.
    banksAgree: (world) => world.accounts().forEach((account) => answerDebit(account, 'accepted')),
    banksRefuse: (world) => world.accounts().forEach((account) => answerDebit(account, 'refused')),
  },
} satisfies Topic;
