import type { Bank } from '../../src/core/store/records.ts';
import { refuse } from '../endpoint.ts';
import type { Account } from './model.ts';
import { setPaymentMethod } from './paymentMethod.ts';

const bankWith = (
  code: string,
  name: string,
  rules: Partial<Bank['regexValidation']> = {},
): Bank => ({
  code,
  name,
  needDoubleValidation: ['001', '104'].includes(code),
  regexValidation: {
    agencyRegex: '[0-9]',
    agencyLength: [4, 4],
    accountRegex: '[0-9]',
    accountLength: [1, 11],
    digitLength: [1, 1],
    ...rules,
  },
});

export const banks = [
  bankWith('001', 'Banco do Brasil'),
  bankWith('104', 'Caixa', { accountLength: [11, 12] }),
  bankWith('260', 'Banco Digital', { accountLength: [1, 8] }),
  bankWith('999', 'Banco Exemplo'),
];

type Debit = { code: string; branch: string; account: string; digit: string };

/** The bank's rules for what is typed; breaking them is the app's fault. */
function checkDebit({ regexValidation: rules }: Bank, { branch, account, digit }: Debit) {
  const fits = (value: string, pattern: string, [min, max]: [number, number]) =>
    new RegExp(`^(${pattern}){${min},${max}}$`).test(value);
  if (!fits(branch, rules.agencyRegex, rules.agencyLength)) refuse(`body: branch ${branch}`);
  if (!fits(account, rules.accountRegex, rules.accountLength)) refuse(`body: account ${account}`);
  if (!fits(digit, '\\w', rules.digitLength)) refuse(`body: digit ${digit}`);
}

/**
 * The customer asks to pay from this bank account; the means of before hold until the bank agrees.
 * False: the bank does not know the account, which is so for a number of nothing but nines.
 */
export function requestDebit(account: Account, debit: Debit) {
  const bank = banks.find(({ code }) => code === debit.code) ?? refuse('body: no such bank');
  checkDebit(bank, debit);
  if (/^9+$/.test(debit.account)) return false;
  account.statusDACC = {
    alertType: bank.needDoubleValidation ? 'inProgressWithAuthorize' : 'requestedEmptyStatus',
    bankName: bank.name,
    agency: debit.branch,
    account: debit.account,
    digit: debit.digit,
  };
  return true;
}

/** The bank's answer to the last request. */
export function answerDebit(account: Account, answer: 'accepted' | 'refused') {
  const status = account.statusDACC;
  if (!status || status.alertType === 'errorRefused') return;
  account.hasChanged = true;
  account.orders = account.orders.filter(({ kind }) => kind !== 'payment');
  if (answer === 'refused') {
    account.statusDACC = { ...status, alertType: 'errorRefused' };
    return;
  }
  const { bankName, agency: branch, account: number, digit } = status;
  const bankCode = banks.find(({ name }) => name === bankName)?.code;
  const method = { bankName, bankCode, branch, account: number, digit };
  setPaymentMethod(account, { paymentType: 'dacc', ...method });
  account.statusDACC = undefined;
}
