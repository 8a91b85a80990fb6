import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { inFront, useNewest } from '@/core/navigation/useNewest';
import type { BankList } from '@/core/store/records';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { tagDaccBsOpenRequest } from '../bankDebitTags';
import { fetchInitialBankInfo, startChangeDaccInfo } from './bankDebitServices';

export const DACC_SCOPES = {
  /** Another account for a contract that is paid by bank debit already. */
  changeDacc: 'troca-dacc',
  /** From other means to bank debit, within an open change order. */
  changePaymentMeanToDacc: 'migrar-cliente',
} as const;
export type DaccScope = (typeof DACC_SCOPES)[keyof typeof DACC_SCOPES];

type Options = {
  /** Opened for a customer who may not change the account now. */
  inelegibleBottomsheetRef?: RefObject<SheetRef | null>;
  /** Opened when the banks could not be read; its retry calls the caller's action again. */
  genericErrorBottomsheetRef?: RefObject<SheetRef | null>;
  scope?: DaccScope;
};

type Answer =
  | { shouldProceed: true; banks: BankList }
  /** One of the caller's sheets has been opened, or the answer came too late. */
  | { shouldProceed: false; banks?: undefined };

const reads: Record<DaccScope, () => Promise<BankList>> = {
  'troca-dacc': startChangeDaccInfo,
  'migrar-cliente': () => fetchInitialBankInfo(false),
};

async function readBanks(scope: DaccScope) {
  const banks = await reads[scope]();
  const isEligible = scope !== DACC_SCOPES.changeDacc || banks.isEligebleForChange === true;
  if (isEligible && !Array.isArray(banks.allBanks)) throw new Error('The answer lists no banks');
  return { banks, isEligible };
}

/** Begins a registration for bank debit: reads the banks, and says whether the customer may go on. */
export function useDaccChange({
  inelegibleBottomsheetRef,
  genericErrorBottomsheetRef,
  scope = DACC_SCOPES.changeDacc,
}: Options) {
  const navigation = useNavigation();
  const begin = useNewest();
  const [daccChangeLoading, setDaccChangeLoading] = useState(false);

  async function fetchBanks(): Promise<Answer> {
    const isCurrent = begin();
    setDaccChangeLoading(true);
    const answer = await readBanks(scope).catch(() => undefined);
    setDaccChangeLoading(false);
    await inFront(navigation);
    if (!isCurrent()) return { shouldProceed: false };
    if (answer?.isEligible) return { shouldProceed: true, banks: answer.banks };
    if (answer) {
      tagDaccBsOpenRequest();
      inelegibleBottomsheetRef?.current?.open();
    } else {
      genericErrorBottomsheetRef?.current?.open();
    }
    return { shouldProceed: false };
  }

  return { fetchBanks, daccChangeLoading };
}
