import { useNavigation } from '@react-navigation/native';

import type { Inside, Navigation } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import { randomBytes, toHex } from '@/core/platform/random';
import {
  setFixoraOriginAsyncStorage,
  setFixoraTraceIdAsyncStorage,
} from '@/core/storage/storedKeys';
import { setOrigin, setProtocolNumber, setTimers } from '@/core/store/fixoraSlice';
import type { FixoraOrigin } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { getOs, startRegionFailConsult } from '../common/diagnosisServices';

function blockResult(financialBlock: string, isAboutVantel: boolean) {
  const kind = financialBlock === 'card' ? 'Card' : financialBlock === 'slip' ? 'Slip' : 'Other';
  return `${isAboutVantel ? 'Vantel' : ''}FinancialBlock${kind}FbScreen` as const;
}

/** Opens a diagnosis: it leads to the first wait, or to the result that stands in its way. */
export function useDiagnosisStart() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const contract = useSelector((state) => state.contract.contract);
  const begin = useNewest();

  async function osConsult(origin: FixoraOrigin): Promise<Inside> {
    const isCurrent = begin();
    const gpon = contract?.gpon ?? '';
    // This run knows both at once, also on a phone without room for them.
    await setFixoraTraceIdAsyncStorage(toHex(randomBytes(64))).catch(() => {});
    await setFixoraOriginAsyncStorage(origin).catch(() => {});
    dispatch(setOrigin(origin));

    const { openOs, protocol, timers, financialBlock } = await getOs(gpon);
    if (!isCurrent()) return undefined;
    dispatch(setProtocolNumber(protocol));
    dispatch(setTimers(timers));

    const hasVantel = origin === 'myContents';
    if (hasVantel && !contract?.products?.some(({ name }) => name === 'Vantel'))
      return { screen: 'ErrorVantelFbScreen' };
    if (financialBlock) return { screen: blockResult(financialBlock, hasVantel) };
    await startRegionFailConsult(gpon);
    return {
      screen: 'FixoraLoadPreDiag',
      params: { hasOpenOs: openOs, hasVantel, _origin: origin },
    };
  }

  // The answer comes to the screen in front, so no diagnosis lies open above it.
  return useRetryableRequest(osConsult, {
    onAnswer: (params) => navigation.push('FixoraOptions', { screen: 'FixoraHomeSub', params }),
  });
}
