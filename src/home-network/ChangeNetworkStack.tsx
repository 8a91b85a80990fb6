import { type Inside, stackOf } from '@/core/navigation/navigation';
import type { Protocol } from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import type { ChangeParams, ChangeScope } from './change/changeFlow';
import { ChangeNetNameScreen } from './change/ChangeNetNameScreen';
import { ChangeNetworkList } from './change/ChangeNetworkList';
import { ChangeNetworkLoadScreen } from './change/ChangeNetworkLoadScreen';
import { ChangeNetworkScreen } from './change/ChangeNetworkScreen';
import { ChangeNetworkSetInfo } from './change/ChangeNetworkSetInfo';
import type { changeResults } from './change/changeResults';
import type { NetworkReference } from './common/networkList';
import type { PasswordStepType } from './diagnosis/confirmationSteps';

/** What the router reports of a route. */
type Tags = { tagName?: string; tagFlow?: string };
/** A new password never travels in a route. */
type Chosen = { networks: NetworkReference[] };

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    ChangeNetwork: Inside;
    ChangeNetworkMain: Tags | undefined;
    /** `networks` are those being changed; a new name stands in `ssid`. */
    ChangeNetworkDiag: ChangeParams & Partial<Chosen> & { scope: ChangeScope; defaultTimer?: number };
    ChangeNetworkList: (ChangeParams & Tags & { contextTitle?: string }) | undefined;
    ChangeNetworkSetInfo: ChangeParams & Chosen;
    ChangeNetNetName: (ChangeParams & Chosen) | undefined;

    // The results, above the tabs
    FeedbackChangeNetwork: Tags & Pick<ChangeParams, 'context'> & { type: keyof typeof changeResults; keyValues?: KeyValueRow[] };
    FeedbackPartialChangeNetwork: {
      protocol?: Protocol;
      renderProtocol: { keyValues: KeyValueRow[] };
      /** The names of the networks that have the new password, and of those that have not. */
      networks: { success: string; error: string };
    };

    // Inside a diagnosis
    FixoraSetPasswordScreen: { network: NetworkReference };
    FixoraPasswordLoading: { network: NetworkReference };
    FixoraConfirmationStep: { type: PasswordStepType; ssid: string };
  }
}

export const ChangeNetworkStack = stackOf({
  ChangeNetworkMain: ChangeNetworkScreen,
  ChangeNetworkDiag: ChangeNetworkLoadScreen,
  ChangeNetworkList,
  ChangeNetworkSetInfo,
  ChangeNetNetName: ChangeNetNameScreen,
});
