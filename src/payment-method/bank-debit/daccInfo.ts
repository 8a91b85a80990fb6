import { CommonActions } from '@react-navigation/native';

import type { Navigation } from '@/core/navigation/navigation';
import type { Bank } from '@/core/store/records';

/** The account to be debited. A change of bank data sends this record as it is. */
export type DaccInfo = {
  bank: Bank;
  branch: string;
  account: string;
  digit: string;
  shouldContinue: true;
};

/** As much of it as the customer has entered. */
export type DaccEntry = Partial<Omit<DaccInfo, 'shouldContinue'>>;
export type DaccUpdate = {
  bank?: Bank;
  agency?: string;
  account?: string;
  digit?: string;
  /** Asks to go on to the confirmation, once nothing is missing. */
  shouldContinue?: boolean;
};

/** This bank has a single branch, and the check digit of its accounts can be computed. */
export const isBranchless = (bank?: Bank) => bank?.code === '260';

/** What depends on an earlier entry goes when that is entered again. */
export function updateDaccEntry(entry: DaccEntry, update: DaccUpdate): DaccEntry {
  const { bank, agency, account, digit } = update;
  if (bank) return isBranchless(bank) ? { bank, branch: '0001' } : { bank };
  if (agency) return { bank: entry.bank, branch: agency };
  return { ...entry, account: account || entry.account, digit: digit || entry.digit };
}

/** Ready for the confirmation, or nothing as long as a part is missing. */
export function completeDaccInfo({ bank, branch, account, digit }: DaccEntry) {
  if (!bank || !branch || !account || !digit) return undefined;
  return { bank, branch, account, digit, shouldContinue: true } satisfies DaccInfo;
}

/** Back to the choice of the bank, which is still open below, with nothing entered. */
export const enterOtherAccount = (navigation: Pick<Navigation, 'dispatch'>) =>
  navigation.dispatch(
    CommonActions.navigate('ChooseBankScreen', { resetBankInfo: true }, { merge: true }),
  );
