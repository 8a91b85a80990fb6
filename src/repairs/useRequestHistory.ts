import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import type { Gpon } from '@/core/store/records';
import { useDispatch } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { requestFetch } from './requests/requestHistory';

/** Opens the history of a contract's requests. The caller's sheet opens when it cannot be loaded. */
export function useRequestHistory(refRBSheet?: RefObject<SheetRef | null>) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const begin = useNewest();
  const [loading, setLoading] = useState(false);

  async function fetchRequestHistory(cdContrato: Gpon, protocol?: unknown) {
    const isCurrent = begin();
    setLoading(true);
    const history = await dispatch(requestFetch(cdContrato)).catch(() => undefined);
    setLoading(false);
    await inFront(navigation);
    if (!isCurrent()) return;
    if (!history) return refRBSheet?.current?.open();
    navigation.navigate(
      'RequestStack',
      (history.customerRequests ?? []).length > 0
        ? { screen: 'RequestList', params: { protocol } }
        : { screen: 'RequestEmpty' },
    );
  }
  return { fetchRequestHistory, loading };
}
