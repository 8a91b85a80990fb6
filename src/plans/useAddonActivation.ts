import { useRef } from 'react';

import { closeBrowser, openBrowser } from '@/core/platform/browser';
import { assertWebAddress } from '@/core/platform/webAddress';
import { refreshContracts } from '@/core/session/initialInfo';
import { withinSession } from '@/core/session/tokenRecord';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Gpon } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { retrieveAddonLinkActivation } from './addons/addonServices';

/** Of the selected contract, unless it names another. */
type Addon = { offerId?: string; gpon?: Gpon };

/** Opens the partner's page on which an add-on is activated; afterwards the products are new, and `onEnd` follows. */
export function useAddonActivation(onEnd?: () => void) {
  const reload = () => void withinSession(refreshContracts()).then(onEnd, () => {});
  const { contract, contracts } = useSelector((state) => state.contract);
  const inProgressSheet = useRef<SheetRef>(null);

  const request = useRetryableRequest(
    async ({ offerId, gpon = '' }: Addon) => {
      const held = contracts.find((one) => isSameGpon(one.gpon, gpon)) ?? contract;
      if (!held || !offerId) throw new Error('The add-on cannot be named');
      return retrieveAddonLinkActivation({ offerKey: offerId, contractId: held.gpon });
    },
    {
      sheetDelay: 0,
      onAnswer({ activationInProgress, activationLink = '' }) {
        if (activationInProgress === true) {
          inProgressSheet.current?.open();
          return;
        }
        assertWebAddress(activationLink);
        closeBrowser();
        openBrowser(activationLink).then(
          ({ type }) => {
            if (type !== 'success') reload();
          },
          () => request.refRBSheet.current?.open(),
        );
      },
    },
  );
  return { ...request, inProgressSheet, reload };
}
