import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { cancelSulAmerica } from '@/cancellation/addonCancelServices';
import { getFormatedDate } from '@/core/format/date';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useRequestHistory } from '@/hooks';
import { openUnasked } from '@/ui/sheets/openUnasked';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

/** Cancels one life, or shows the request of one that is being cancelled. Both fail into one sheet. */
export function useHealthCancellation({ name, offerId }: ContractProduct, reasons: string[]) {
  const navigation = useNavigation<Navigation>();
  const contract = useSelector((state) => state.contract.contract);
  const inProgressSheet = useRef<SheetRef>(null);
  const lastAction = useRef<() => unknown>(undefined);

  const request = useRetryableRequest(
    () => cancelSulAmerica({ billingInfo: contract?.billInfo, productCode: offerId, reasons }),
    {
      onAnswer({ code, detail, idProtocolo }) {
        if (code === '0001') {
          openUnasked(inProgressSheet, 500);
          return;
        }
        if (code !== '0000') throw new Error('The cancellation has failed');
        navigateAndClearStack(navigation, 'SulAmericaCancelSuccess', {
          remainingLifes: String(detail) !== '0',
          product: name,
          protocol: idProtocolo,
          cancelationDate: getFormatedDate(),
        });
      },
    },
  );
  const history = useRequestHistory(request.refRBSheet);

  function perform(action: () => unknown) {
    lastAction.current = action;
    action();
  }

  return {
    cancel: () => perform(request.run),
    showHistory: () => perform(() => history.fetchRequestHistory(contract?.gpon ?? '')),
    retry: () => void lastAction.current?.(),
    loading: request.loading || history.loading,
    errorSheet: request.refRBSheet,
    inProgressSheet,
  };
}
