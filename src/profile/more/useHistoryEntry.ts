import { useEffect, useEffectEvent, useRef } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { switchContract } from '@/core/store/contractActions';
import type { Gpon } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { useRequestHistory } from '@/hooks';
import type { SheetRef } from '@/ui/sheets/Sheet';

/** The way into the history of requests: from the menu, and for whoever is sent to the tab to see it. */
export function useHistoryEntry({ navigation, route }: ScreenProps<'MoreScreen'>) {
  const { navigateToRequestHistory, notificationContract, protocol } = route.params ?? {};
  const dispatch = useDispatch();
  const selected = useSelector(({ contract }) => contract.contract?.gpon) ?? '';
  const errorSheet = useRef<SheetRef>(null);
  const { fetchRequestHistory, loading } = useRequestHistory(errorSheet);
  const lastAsked = useRef(selected);

  function ask(gpon: Gpon) {
    lastAsked.current = gpon;
    void fetchRequestHistory(gpon, protocol);
  }

  const arrive = useEffectEvent(() => {
    // The wish is taken off the route, so that the next arrival is told from this one.
    navigation.setParams({ navigateToRequestHistory: false });
    const wanted = notificationContract ?? selected;
    ask(wanted !== selected && dispatch(switchContract(wanted)) ? wanted : selected);
  });
  useEffect(() => {
    if (navigateToRequestHistory) arrive();
  }, [navigateToRequestHistory]);

  return { open: () => ask(selected), retry: () => ask(lastAsked.current), loading, errorSheet };
}
