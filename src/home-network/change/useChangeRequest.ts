import type { Navigation } from '@/core/navigation/navigation';
import type { Gpon } from '@/core/store/records';
import { selectedGpon } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import type { NetworkReference } from '../common/networkList';
import {
  CHANGE_NETWORK_SCOPES,
  type ChangeParams,
  type ChangeScope,
  handedOn,
  resetToChange,
} from './changeFlow';
import { setPreviousChangeNetInfoAsyncStorage } from './previousChange';

type Change = {
  scope: ChangeScope;
  networks: NetworkReference[];
  send: (gpon: Gpon) => Promise<unknown>;
};

/** Sends a change and goes on to its wait. Whatever the answer says, it is the polls that tell how the change ended. */
export function useChangeRequest(navigation: Navigation, params?: ChangeParams) {
  const request = ({ scope, send }: Change) => {
    // Whatever becomes of it, the names that are known may be old ones now: the next change checks them.
    if (scope === CHANGE_NETWORK_SCOPES.resetNetName)
      void setPreviousChangeNetInfoAsyncStorage(false);
    return send(selectedGpon());
  };
  return useRetryableRequest(request, {
    sheetDelay: 0,
    onAnswer: (_, { scope, networks }) =>
      resetToChange(navigation, {
        screen: 'ChangeNetworkDiag',
        params: { scope, networks, ...handedOn(params) },
      }),
  });
}
