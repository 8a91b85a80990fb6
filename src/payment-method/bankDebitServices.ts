import { get } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { BankList } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** The banks that take part in the automatic debit, with their rules for what is typed. */
export const fetchInitialBankInfo = (consultEligibility = true) =>
  get<BankList>(URL.BANKS, { headers: { consultEligibility: String(consultEligibility) } });

/** The same list, and whether the customer may change the account now. Asking starts no change yet. */
export const startChangeDaccInfo = () => get<BankList>(URL.START_CHANGE_DACC_INFO);
