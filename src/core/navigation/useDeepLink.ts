import { useEffect, useState } from 'react';

import { closeBrowser } from '../platform/browser';
import { getLaunchLink, onAppLink } from '../platform/links';
import { setLastLink } from '../store/deepLinkSlice';
import { useDispatch, useSelector } from '../store/store';
import { type ParsedDeepLink, parseLink } from './parseLink';

/**
 * The latest link that was handed to the app; with a filter, the latest of that type.
 * The link that started the app is taken once in a run: whoever cannot follow it yet leaves it for later.
 */
export function useDeepLink(typeFilter?: string, takesLaunchLink = true) {
  const dispatch = useDispatch();
  const lastLink = useSelector(({ deepLink }) => deepLink.lastLink);
  const [currentDeepLink, setCurrentDeepLink] = useState<ParsedDeepLink>();

  // The system names the link that started the app for the whole run, so the store remembers it.
  useEffect(() => {
    if (!takesLaunchLink) return;
    let isCurrent = true;
    void getLaunchLink().then((link) => {
      if (!isCurrent || !link || link === lastLink) return;
      dispatch(setLastLink(link));
      const parsed = { ...parseLink(link), hasStartedApp: true };
      if (typeFilter === undefined || parsed.type === typeFilter) setCurrentDeepLink(parsed);
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, lastLink, typeFilter, takesLaunchLink]);

  useEffect(
    () =>
      onAppLink((link) => {
        if (!link) return;
        closeBrowser(); // a web page may end by opening a link
        const parsed = parseLink(link);
        if (typeFilter === undefined || parsed.type === typeFilter) setCurrentDeepLink(parsed);
      }),
    [typeFilter],
  );

  return { currentDeepLink };
}
