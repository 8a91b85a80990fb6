/*
 * Decides how a change of password or name begins. The usual way asks for a check of the network,
 * stores the time to wait and opens the waiting screen; the short way skips the check and goes
 * straight to the list. Both are retryable requests with a sheet of their own, and
 * `consultNetwork` picks one of them at each call.
 */
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { setTimers } from '@/core/store/fixoraSlice';
import { selectedGpon, store } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { selectNetworks } from '../common/networkList';
import { type ChangeContext, verifyNetworkInfo } from '../common/wifiServices';
import { CHANGE_NETWORK_SCOPES, flowOf, listParams } from './changeFlow';
import { getPreviousChangeNetInfoAsyncStorage } from './previousChange';

/**
 * The contract is read when the request is sent, not when the hook renders, so a later run takes
 * the one selected by then.
 */
const verify = (skipDiagnosis: boolean) => (context: ChangeContext) =>
  verifyNetworkInfo(selectedGpon(), skipDiagnosis, context);

/** Begins a change with the check of the network; just after a new password, with the list that is known already. */
export function useConsultNetwork(navigation: Navigation) {
  const initialDiagnosisStep = useRetryableRequest(verify(false), {
    onAnswer(answer, context) {
      const first = answer?.timers?.[0];
      // Thrown before the dispatch and the navigation, so that the waiting screen never opens
      // without a timer entry of this answer.
      if (!first) throw new Error('The answer names no time to wait');
      store.dispatch(setTimers({ networkList: first.timer }));
      navigation.navigate('ChangeNetworkDiag', {
        scope: CHANGE_NETWORK_SCOPES.networkList,
        context,
        protocol: answer.protocol,
      });
    },
  });
  // An empty answer is enough here, since the list comes from the store and only the protocol
  // would be lost.
  const skipDiagnosisStep = useRetryableRequest(verify(true), {
    sheetDelay: 0,
    onAnswer: (answer, context) =>
      navigateAndClearStack(navigation, 'ChangeNetworkList', {
        ...listParams({ context, protocol: answer?.protocol }),
        tagName: 'dispos_conectados_sua_rede_wifi',
        tagFlow: flowOf(context),
      }),
  });

  async function consultNetwork(context: ChangeContext) {
    const isRecent = await getPreviousChangeNetInfoAsyncStorage();
    if (!navigation.isFocused()) return; // left while the sheet was going down
    // Read after the wait for the flag, so it reflects the store as it is now. Networks of another
    // contract give null and count as 0, which leads to the full check even within the five
    // minutes.
    const hasNetworks = (selectNetworks(store.getState())?.length ?? 0) > 0;
    await (isRecent && hasNetworks ? skipDiagnosisStep : initialDiagnosisStep).run(context);
  }
  return {
    consultNetwork,
    loading: initialDiagnosisStep.loading || skipDiagnosisStep.loading,
    checkSheet: initialDiagnosisStep.refRBSheet,
    skipSheet: skipDiagnosisStep.refRBSheet,
  };
}
