import { stackOf } from '@/core/navigation/navigation';

import { FixoraHomeScreen } from './support/FixoraHomeScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    /** Each acts when the screen comes with it, and when it changes. */
    FixoraHomeScreen:
      | {
          /** Starts the diagnosis of a slow connection. */
          fixoraFlow?: boolean;
          /** Starts that of no connection, each time it is asked for. */
          fixoraFlowNoNetwork?: boolean | 'noNetwork';
          /** Does what "Configure suas redes" does. */
          retryNetStatus?: boolean;
          scrollToFixora?: boolean;
        }
      | undefined;
  }
}

/** The Support tab. A diagnosis, once started, runs above the tabs in `FixoraStack`. */
export const FixoraHomeStack = stackOf({ FixoraHomeScreen });
