/*
 * Checks the wording and the small rules behind a cancellation as plain functions, without drawing
 * a screen. One table runs each customer status through both the warnings shown beforehand and the
 * protocol rows shown afterwards, so the two stay in step. The other tables cover the paid-until
 * date, the answer to a reason and the bills that still promise service.
 */
import type { Invoice } from '@/core/store/records';

import { fibreTextsOf, type Warning } from './confirmation/confirmationTexts';
import type { CustomerStatus } from './customerStatus';
import { answerTo, upcomingDueDate } from './reasons/reasonRouting';
import { getProtocolNavigationParams } from './results/cancelRows';
import { getFullDom } from './steps/dueDay';

/**
 * Joins the segments of a rich text, so that both forms of a warning can be searched as one
 * string.
 */
const plain = (warning: Warning) =>
  typeof warning === 'string' ? warning : warning.map(({ text }) => text).join('');

const PAID_UNTIL = 'Produto pago até';
const FEE = 'Taxa de habilitação proporcional';

// Each row gives a status, a piece of its first warning, whether the fee card appears and the
// names of the extra protocol rows.
describe.each<[CustomerStatus, first: string, hasCard: boolean, rows: string[]]>([
  ['CANCEL_IN_SEVEN_DAYS', 'Fibra até o dia 7.', true, []],
  ['COMPLIANT_GRACE_CUSTOMER', 'já está paga', true, [PAID_UNTIL, FEE]],
  ['COMPLIANT_UNGRACE_CUSTOMER', 'já está paga', false, [PAID_UNTIL]],
  ['NO_COMPLIANT_GRACE_CUSTOMER', 'cobranças adicionais', true, [FEE]],
  ['NO_COMPLIANT_UNGRACE_CUSTOMER', 'cobranças adicionais', false, []],
  ['POST_PAID_CANCEL_IN_SEVEN_DAYS', 'o dia 7. Lembre-se', true, []],
  ['POST_PAID_COMPLIANT_GRACE_CUSTOMER', 'o dia 7. Lembre-se', true, [FEE]],
  ['POST_PAID_COMPLIANT_UNGRACE_CUSTOMER', 'o dia 7. Lembre-se', false, []],
  ['POST_PAID_NO_COMPLIANT_GRACE_CUSTOMER', 'próximo dia 7. \nLembre-se', true, [FEE]],
  ['POST_PAID_NO_COMPLIANT_UNGRACE_CUSTOMER', 'próximo dia 7. \nLembre-se', false, []],
])('%s', (type, first, hasCard, rows) => {
  test('is told its terms before and after', () => {
    const infos = { type, dom: '7', cancelFee: 'R$ 99,00' };
    const { warnings, cardMsg } = fibreTextsOf(infos);
    expect(plain(warnings[0]!)).toContain(first);
    expect(cardMsg.includes('R$ 99,00')).toBe(hasCard);
    const { keyValues } = getProtocolNavigationParams(infos, { number: '1', date: '01/02/2027' });
    // The first three rows are the same for each status here, so only what follows them is
    // compared.
    expect(keyValues.slice(3).map(({ keyName }) => keyName)).toEqual(rows);
  });

  test('is told nothing of a day or a fine that is not known', () => {
    const { warnings, cardMsg } = fibreTextsOf({ type });
    // A leftover mark, the word "undefined" or a sentence about a day would show that a missing
    // value had leaked into the text.
    expect(warnings.map(plain).join()).not.toMatch(/\{|undefined| dia /);
    expect(cardMsg).toBe('');
    expect(getProtocolNavigationParams({ type }, undefined).keyValues).toHaveLength(3);
  });
});

// A bill due on the day of cancelling counts for the next month: day 10 on 10/05 gives 10/06. A
// day the month lacks falls back to its last one, so 31 gives 29/02 in 2024. No day, or a date in
// another format, gives undefined.
test.each([
  ['10', '09/05/2024', '10/05/2024'],
  ['10', '10/05/2024', '10/06/2024'],
  ['5', '20/12/2026', '05/01/2027'],
  ['31', '31/01/2024', '29/02/2024'],
  ['31', '15/04/2027', '30/04/2027'],
  ['31', '28/02/2027', '31/03/2027'],
  [undefined, '15/04/2027', undefined],
  ['10', '2027-04-15', undefined],
])('due on day %s and cancelled on %s is paid until %s', (dom, date, until) =>
  expect(getFullDom(dom, date)).toBe(until),
);

// The match depends on case: the same words in capitals get a different answer.
test.each([
  ['Mudança de endereço', 'ADDRESS_CHANGE'],
  ['MUDANÇA DE ENDEREÇO', 'OFFER_PROPOSAL'],
  ['Problemas técnicos', undefined],
])('the reason "%s" is answered with %s', (reason, option) =>
  expect(answerTo(reason)).toBe(option),
);

// Of these states, only an open bill yields its due date.
test.each<[Partial<Invoice>, string | undefined]>([
  [{ paymentStatus: 'open' }, '10/03/2027'],
  [{ paymentStatus: 'paid' }, undefined],
  [{ paymentStatus: 'delayed' }, undefined],
  [{ paymentStatus: 'payment_error', delayedDays: 3 }, undefined],
])('the bill %j promises service until %s', (bill, until) =>
  expect(upcomingDueDate({ ...bill, formatedDate: '10/03/2027' })).toBe(until),
);
