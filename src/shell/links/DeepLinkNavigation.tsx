import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { useDeepLink } from '@/core/navigation/useDeepLink';
import { useAuthentication } from '@/core/session/Authentication';
import { useSelector } from '@/core/store/store';

import { deepLinkRoutes } from './deepLinkRoutes';

/** Opens the main app anew at the place that a link names, as soon as the customer's contracts are known. */
export function DeepLinkNavigation({ children }: { children: ReactNode }) {
  const navigation = useNavigation<Navigation>();
  const { isSignedIn, isLoading } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const contracts = useSelector(({ contract }) => contract.contracts);
  const isReady = isSignedIn && !isLoading;
  const { currentDeepLink } = useDeepLink(undefined, isReady);
  const shoudUseInvoiceDetailV2 = getConfigAsBoolean(configNames.ENABLE_INVOICE_DETAIL_V2);

  useEffect(() => {
    const type = currentDeepLink?.type?.toLowerCase() ?? '';
    if (!isReady || !currentDeepLink || !Object.hasOwn(deepLinkRoutes, type)) return;
    const context = { contracts, extras: { shoudUseInvoiceDetailV2 } };
    const place = deepLinkRoutes[type]!(currentDeepLink, context);
    if (place) navigateAndClearStack(navigation, 'AppStack', place);
  }, [currentDeepLink, isReady, navigation, contracts, shoudUseInvoiceDetailV2]);

  return children;
}
