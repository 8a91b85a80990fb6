import { useRef } from 'react';

import { closeBrowser, openBrowser } from '@/core/platform/browser';
import { useAuthentication } from '@/core/session/Authentication';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Gpon } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { retrieveAddonLinkActivation } from './addonServices';

/** Of the selected contract, unless it names another. */
type Addon = { offerId?: string; gpon?: Gpon };

/** Opens the partner's page on which an add-on is activated; afterwards the products are loaded anew. */
export function useAddonActivation() {
  const { fetchInitialInfo } = useAuthentication();
  const { contract, contracts } = useSelector((state) => state.contract);
  const inProgressSheet = useRef<SheetRef>(null);

  const request = useRetryableRequest(
    ({ offerId = '', gpon = '' }: Addon) => {
      const held = contracts.find((one) => isSameGpon(one.gpon, gpon)) ?? contract;
      return retrieveAddonLinkActivation({ offerKey: offerId, contractId: held?.gpon ?? '' });
    },
    {
      onAnswer({ activationInProgress, activationLink = '' }, _addon) {
        if (activationInProgress === true) {
          inProgressSheet.current?.open();
          return;
        }
        if (!/^https?:\/\//i.test(activationLink)) throw new Error('The activation has no page');
        closeBrowser();
        void openBrowser(activationLink).then(({ type }) => {
          if (type !== 'success') void fetchInitialInfo();
        });
      },
    },
  );
  return { ...request, inProgressSheet };
}
