import { useNavigation } from '@react-navigation/native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Navigation } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import type { Invoice } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';

import { checkBilletDetached, generateBilletDetached } from '../services/invoiceServices';
import { useKeepNewBillet } from '../useNewBillet';

/** A billet for a bill whose automatic charge, by card or bank debit, has failed for good. */
export function useDetachedBillet() {
  const navigation = useNavigation<Navigation>();
  const keepNewBillet = useKeepNewBillet();
  const begin = useNewest();
  const { getConfigAsBoolean } = useRemoteConfig();
  const isCard = useSelector(({ contract }) => contract.contract?.paymentMean === 'creditcard');
  const isAskedFirst = getConfigAsBoolean(
    isCard
      ? configNames.ENABLE_DETACHED_BILLET_ELEGIBILITY_CONSULT_FOR_CLIENT_CC
      : configNames.ENABLE_DETACHED_BILLET_ELEGIBILITY_CONSULT_FOR_CLIENT_DACC,
  );

  return {
    /** Whether the customer may have one; a failure is thrown. */
    checkEligibility: async (bill: Invoice) =>
      isAskedFirst ? checkBilletDetached(bill) : { isElegible: true, isSecondTry: false },

    /** Gets the billet and shows it; a failure has a screen of its own. */
    generateDetachedBillet: async (bill: Invoice) => {
      const isCurrent = begin();
      try {
        const answer = await keepNewBillet(bill, generateBilletDetached(bill, isAskedFirst));
        if (!answer) return;
        const { barcode, pixCode, invoice, protocol } = answer;
        navigation.push('AdditionalBilletScreen', {
          type: bill.paymentMethod,
          isAbove: bill.isDetachedBilletAbovePeriod,
          extraObject: { barcode, pix: pixCode, invoiceDetail: invoice },
          ...getProtocolNavigationParams(protocol),
        });
      } catch {
        if (isCurrent()) navigation.push('AdditionalBilletFeedbackScreen', { params: { bill } });
      }
    },
  };
}
