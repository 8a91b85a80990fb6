import { type Inside, type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { Protocol } from '@/core/store/records';
import { status } from '@/diagnostics/fixoraStatus';
import { texts } from '@/ui/texts/texts';

import type { ChangeContext } from '../common/wifiServices';

/** What each screen of a change hands to the next. */
export type ChangeParams = {
  /** Without it, a change of name. */
  context?: ChangeContext;
  /** Absent on the second try. */
  protocol?: Protocol;
  /** The change has failed once already. */
  secondTry?: boolean;
};

type EachParam = { [Field in keyof Required<ChangeParams>]: ChangeParams[Field] };

export const handedOn = ({ context, protocol, secondTry }: ChangeParams = {}): EachParam => ({
  context,
  protocol,
  secondTry,
});

/** What the flow waits for: the check of the network, a new password, a new name. */
export const CHANGE_NETWORK_SCOPES = {
  networkList: status.networkList,
  resetPassword: status.resetPassword,
  resetNetName: status.resetNetName,
};
export type ChangeScope = (typeof CHANGE_NETWORK_SCOPES)[keyof typeof CHANGE_NETWORK_SCOPES];

export const passwordFlow = 'alterar_senha_wifi';
export const nameFlow = 'alterar_nome_rede_wifi';
export const flowOf = (context?: ChangeContext) =>
  context === 'changePass' ? passwordFlow : nameFlow;

/** "senha" or "nome", for texts and tags. */
export const wordOf = (context?: ChangeContext) => (context === 'changePass' ? 'senha' : 'nome');

/** The parameters of the list of networks. */
export const listParams = (params: ChangeParams) => ({
  contextTitle: texts.getContextNetworkChangeText({ _context: wordOf(params.context) }),
  ...params,
});

/** Leaves one screen of the flow as the only one of the app. */
export const resetToChange = (navigation: Navigation, target: Inside) =>
  navigateAndClearStack(navigation, 'ChangeNetwork', target);
