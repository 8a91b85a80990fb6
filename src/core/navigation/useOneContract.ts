import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { selectedGpon, useSelector } from '../store/store';
import { container } from './navigation';

/** Of a stack the first screen of its table stays, and what is in front of the customer. */
function closeLeftOpen(
  stack: NavigationState | PartialState<NavigationState> | undefined,
  isInFront: boolean,
) {
  if (!stack?.routeNames) return; // never shown
  const [first] = stack.routeNames;
  const front = isInFront ? stack.routes.at(-1) : undefined;
  const kept = stack.routes.filter((route) => route.name === first || route === front);
  if (kept.length === stack.routes.length) return;
  const routes = kept.length > 0 ? kept : [{ name: first }];
  container.dispatch({ type: 'RESET', payload: { routes }, target: stack.key });
}

let isFrontKept = true;

/**
 * Goes before a choice by hand, which is made on the first screen of a tab: what the customer has opened by
 * the time the choice counts is of the last contract as well.
 */
export const closeFront = () => void (isFrontKept = false);

/**
 * Every request is for the selected contract. So when another one is selected, whatever was left open
 * for the last closes, in every tab and below the tabs: it would act for this one. The screen in front
 * stays, since it may have brought its contract along, as a bill from a link does.
 */
export function useOneContract() {
  const gpon = useSelector(selectedGpon);
  const last = useRef(gpon);
  useEffect(() => {
    if (gpon === last.current) return;
    last.current = gpon;
    const main = container.getRootState()?.routes[0]?.state;
    const tabs = main?.routes.find(({ name }) => name === 'TabNavigationStack');
    const frontTab = tabs === main?.routes.at(-1) ? tabs?.state?.index : undefined;
    closeLeftOpen(main, isFrontKept);
    tabs?.state?.routes.forEach(({ state }, index) =>
      closeLeftOpen(state, isFrontKept && index === frontTab),
    );
    isFrontKept = true;
  }, [gpon]);
}
