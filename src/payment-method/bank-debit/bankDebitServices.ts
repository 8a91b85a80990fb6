import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { BankList } from '@/core/store/records';

import type { DaccInfo } from './daccInfo';

const { URL } = ENV_CONSTANTS;

/** The banks that take part in the automatic debit, with their rules for what is typed. */
export const fetchInitialBankInfo = (consultEligibility = true) =>
  get<BankList>(URL.BANKS, { headers: { consultEligibility: String(consultEligibility) } });

/** The same list, and whether the customer may change the account now. Asking starts no change yet. */
export const startChangeDaccInfo = () => get<BankList>(URL.START_CHANGE_DACC_INFO);

type DaccChangeAnswer = {
  /** Anything but nothing: the change failed. */
  error?: unknown;
  /** Whether the bank knows the account. */
  daccInfoValid?: boolean;
  /** The customer must still authorise the debit at the bank. */
  isConfirmationRequired?: boolean;
};

/** Moves the debit to another account; `protocol` is the number of the one that came with the banks. */
export const changeDaccInfo = (info: DaccInfo, protocol: string) =>
  post<DaccChangeAnswer | undefined>(URL.CHANGE_DACC_INFO, { body: { ...info, protocol } });
