/*
 * Decides from a request's reason, theme and status, and from two remote switches, which timeline
 * belongs to it. The hook reads the configuration and returns a plain function, so a caller can
 * test any number of requests, even inside an event handler.
 */
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { normalizeString } from '@/core/format/text';
import type { CustomerRequest } from '@/core/store/records';
import {
  getNormalizedRepairRequestReason,
  getNormalizedRepairRequestTheme,
} from '@/core/store/requestFilter';

/** Which timeline of a request the list opens in place of its detail, and which the detail offers. */
export function useTimelineRules() {
  const { getConfigAsBoolean } = useRemoteConfig();
  return (request: Partial<CustomerRequest>) => {
    // The comparisons below use the normalized form, without capitals, accents or spaces: `Em
    // andamento` becomes `emandamento`.
    const theme = normalizeString(request.requestTheme);
    const status = normalizeString(request.status);
    const [isUnderWay, isDone] = [status === 'emandamento', status === 'concluido'];
    // The reason goes through a helper of its own, so variants such as `Reparo Automático` count
    // as a repair too.
    const isRepair =
      getConfigAsBoolean(configNames.ENABLE_REPAIR_HISTORY) &&
      getNormalizedRepairRequestReason(request.reason) === 'reparo';
    const isMove =
      getConfigAsBoolean(configNames.ENABLE_CHANGE_ADDRESS_HISTORY) &&
      normalizeString(request.reason) === 'mudancadeendereco';
    // Opening needs a request under way and the right theme. A repair is offered on any theme,
    // also when done: reason `Reparo` with theme `Solicitação`, under way, is offered but not
    // opened. For a change of address the two never hold together, as one needs it under way and
    // the other done.
    return {
      opensRepair: isRepair && isUnderWay && getNormalizedRepairRequestTheme(theme) === 'reparo',
      opensAddressChange: isMove && isUnderWay && theme === 'solicitacao',
      offersRepair: isRepair && (isUnderWay || isDone),
      offersAddressChange: isMove && isDone && theme === 'mudancadeendereco',
    };
  };
}
