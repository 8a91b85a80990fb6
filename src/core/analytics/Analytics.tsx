import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';

import { useAuthentication } from '../session/Authentication';
import { type AnalyticsValue, createTracker, nowhere } from './tracker';

const nothing = () => {};
const AnalyticsContext = createContext<AnalyticsValue>({
  changeScreen: nothing,
  startFlow: nothing,
  changeFlow: nothing,
  changeFlowOnSameScreen: nothing,
  tagClick: nothing,
  tagView: nothing,
  tagFill: nothing,
  tagClose: nothing,
  currentScreenRef: { current: '' },
  currentScreen: '',
  currentFlow: '',
});

/** The same value for the whole run: nearly every control uses it, and none is drawn again because the screen changes. */
export function Analytics({ children }: { children: ReactNode }) {
  const { isLoading, showOnboard, isSignedIn, userInfo } = useAuthentication();
  const [place, setPlace] = useState(nowhere);
  const [tracker] = useState(() => createTracker(setPlace));
  // A layout effect comes before the effects in which screens send their first tags.
  useLayoutEffect(() => {
    tracker.follow(place, {
      isStarting: isLoading && !showOnboard,
      isCompany: isSignedIn && userInfo?.isCompany === true,
    });
  });
  return <AnalyticsContext value={tracker.value}>{children}</AnalyticsContext>;
}

export const useAnalytics = () => useContext(AnalyticsContext);
