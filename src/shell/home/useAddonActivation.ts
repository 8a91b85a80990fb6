import { useRef } from 'react';

import { closeBrowser, openBrowser } from '@/core/platform/browser';
import { useAuthentication } from '@/core/session/Authentication';
import { isSameGpon } from '@/core/store/contractSlice';
import type { AlertBlockMessage } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { retrieveAddonLinkActivation } from '@/plans/addonServices';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

/** Opens the partner's page on which an add-on is activated; afterwards the products are loaded anew. */
export function useAddonActivation() {
  const { fetchInitialInfo } = useAuthentication();
  const { contract, contracts } = useSelector((state) => state.contract);
  const inProgressSheet = useRef<SheetRef>(null);

  const request = useRetryableRequest(async ({ offerId = '', gpon = '' }: AlertBlockMessage) => {
    const held = contracts.find((one) => isSameGpon(one.gpon, gpon)) ?? contract;
    const { activationInProgress, activationLink } = await retrieveAddonLinkActivation({
      offerKey: offerId,
      contractId: held?.gpon ?? '',
    });
    if (activationInProgress) {
      inProgressSheet.current?.open();
      return;
    }
    closeBrowser();
    void openBrowser(activationLink).then(({ type }) => {
      if (type !== 'success') void fetchInitialInfo();
    });
  });
  return { ...request, inProgressSheet };
}
