import { navigateAndClearStack, type RouteName, type Routes } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import type { Outcome, PolledWait } from '@/diagnostics/usePolledWait';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { texts } from '@/ui/texts/texts';

import { keyOf, labelOf, type NetworkReference } from '../common/networkList';
import { networkFetch } from '../networkFetch';
import {
  CHANGE_NETWORK_SCOPES,
  type ChangeParams,
  type ChangeScope,
  flowOf,
  listParams,
  nameFlow,
} from './changeFlow';
import { getProtocolAndNetworksNavigationParams } from './changeResults';
import { setPreviousChangeNetInfoAsyncStorage } from './previousChange';

type Change = ChangeParams & { networks: NetworkReference[] };
type Wait = Parameters<Outcome<Change>>[0];

/** Only a change of password that has wholly succeeded spares the next change its check. */
async function endOn<Name extends RouteName>(
  wait: Wait,
  name: Name,
  params: Routes[Name],
  { sparesCheck = false } = {},
) {
  await setPreviousChangeNetInfoAsyncStorage(sparesCheck);
  await wait.stillWaiting();
  navigateAndClearStack(wait.navigation, name, params);
}

const checkFailure = (wait: Wait) =>
  endOn(wait, 'FeedbackChangeNetwork', {
    type: 'CHECK_NETWORK_NAME_FAIL',
    context: wait.context,
    tagName: 'falha_zelto_fibra_detectada',
    tagFlow: flowOf(wait.context),
  });

async function onFinishCheckNetWork(wait: Wait) {
  const { navigation, gpon, context, protocol } = wait;
  const answer = await store.dispatch(networkFetch(gpon, true, context));
  await wait.stillWaiting();
  if ((answer?.networks?.length ?? 0) === 0) return checkFailure(wait);
  navigateAndClearStack(navigation, 'ChangeNetworkList', listParams({ context, protocol }));
}

const onFinishFeedbackChangePass = (wait: Wait) =>
  endOn(
    wait,
    'FeedbackChangeNetwork',
    {
      type: 'CHANGE_NETWORK_PASS_SUCCESS',
      ...getProtocolAndNetworksNavigationParams(wait.protocol, wait.networks.map(labelOf)),
    },
    { sparesCheck: true },
  );

const onFinishFeedbackChangeName = (wait: Wait) =>
  endOn(wait, 'FeedbackChangeNetwork', {
    type: 'CHANGE_NETWORK_NAME_SUCCESS',
    tagName: 'alterar_nome_de_rede_sucesso',
    tagFlow: nameFlow,
    ...getProtocolAndNetworksNavigationParams(
      wait.protocol,
      wait.networks.map(({ ssid }) => ssid),
      false,
    ),
  });

function onFinishFeedbackFailToChange(wait: Wait) {
  const failure = wait.secondTry ? 'CHANGE_NETWORK_TOTAL_FAIL_TWICE' : 'CHANGE_NETWORK_TOTAL_FAIL';
  // A change that has succeeded throws this very phone out of the Wi-Fi.
  const type = wait.isUnanswered ? 'CHANGE_NETWORK_UNCONFIRMED' : failure;
  return endOn(wait, 'FeedbackChangeNetwork', { type, context: wait.context });
}

/** The detail reads "Falha na troca: 2,3". Where it does not part the networks in two, nothing counts as changed. */
function partialSuccessFeedback(wait: Wait) {
  const { answer, networks, protocol } = wait;
  const [, listed = ''] = String(answer.vt_detail).split(':');
  const indexes = listed.split(',').map((index) => index.trim());
  const failed = networks.filter((network) => indexes.includes(keyOf(network)));
  const changed = networks.filter((network) => !failed.includes(network));
  if (failed.length === 0 || changed.length === 0) return onFinishFeedbackFailToChange(wait);
  return endOn(wait, 'FeedbackPartialChangeNetwork', {
    renderProtocol: getProtocolNavigationParams(protocol),
    protocol,
    networks: { success: changed.map(labelOf).join(', '), error: failed.map(labelOf).join(', ') },
  });
}

/** What is still running at the last poll counts as done. */
const waitFor = (
  step: ChangeScope,
  done: Outcome<Change>,
  failed: Outcome<Change>,
  more?: PolledWait<Change>['on'],
): PolledWait<Change> => ({
  step,
  timer: 'networkList',
  polls: 2,
  on: { SUCCESS: done, GENERIC_ERROR: failed, ...more },
  onLast: { ONGOING: done },
  otherwise: failed,
});

const { networkList, resetPassword, resetNetName } = CHANGE_NETWORK_SCOPES;

export const changeWaits = {
  [networkList]: {
    ...waitFor(networkList, onFinishCheckNetWork, checkFailure),
    subTitleText: texts.getWaitChangeNetworkDiagnosticText(),
  },
  [resetPassword]: {
    ...waitFor(resetPassword, onFinishFeedbackChangePass, onFinishFeedbackFailToChange, {
      GPONESPECIALIST: partialSuccessFeedback,
    }),
    subTitleText: texts.getWaitChangeNetworkPassText(),
  },
  [resetNetName]: {
    ...waitFor(resetNetName, onFinishFeedbackChangeName, onFinishFeedbackFailToChange),
    subTitleText: texts.getWaitChangeNetworkNameText(),
  },
};
