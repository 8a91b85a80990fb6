import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { DACC_SCOPES, useDaccChange } from './bank-debit/useDaccChange';
import { resetToChangeStack } from './orders/navigateByOrderCode';
import { useChangeCreditCard } from './useChangeCreditCard';

/**
 * The change of the card, or of the bank account, that is charged for a contract.
 * `PaymentDataChangeDialogs` draws what may come between.
 */
export function usePaymentDataChange() {
  const navigation = useNavigation<Navigation>();
  const card = useChangeCreditCard();
  const alreadyAskedSheet = useRef<SheetRef>(null);
  const banksErrorSheet = useRef<SheetRef>(null);
  const { fetchBanks, daccChangeLoading } = useDaccChange({
    inelegibleBottomsheetRef: alreadyAskedSheet,
    genericErrorBottomsheetRef: banksErrorSheet,
  });

  /** The banks are read again where they are chosen: here they only tell whether the change may begin. */
  async function changeDaccInfo() {
    const { shouldProceed } = await fetchBanks();
    if (!shouldProceed) return;
    resetToChangeStack(navigation, 'DaccChangeInstructions', {
      scope: DACC_SCOPES.changeDacc,
      tagFlow: tagFlows.changeDaccData,
    });
  }

  return {
    changeCardData: () => void card.openCreditCardBrowser(),
    changeDaccInfo: () => void changeDaccInfo(),
    card,
    daccChangeLoading,
    alreadyAskedSheet,
    banksErrorSheet,
  };
}
