import { stackOf } from '@/core/navigation/navigation';
import type { Gpon } from '@/core/store/records';

import { MoreScreen } from './more/MoreScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    MoreScreen:
      | {
          /** Opens the history of requests on arrival. */
          navigateToRequestHistory?: boolean;
          /** Whose history is wanted; it becomes the selected contract. */
          notificationContract?: Gpon;
          /** Handed on to the list of requests. */
          protocol?: string;
        }
      | undefined;
  }
}

export const MoreStack = stackOf({ MoreScreen });
