import { type Inside, screensOf, Stack } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';

import { MultiStatusProductsScreen } from './legacy/MultiStatusProductsScreen';
import { OnlyLegacyProductsScreen } from './legacy/OnlyLegacyProductsScreen';
import { OnlyUnknownStatusProductsScreen } from './legacy/OnlyUnknownStatusProductsScreen';
import { RedirectToAppFixoraScreen, RedirectToAppTessivoScreen } from './legacy/RedirectToAppScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    LegacyStack: Inside & { tagFlow?: string };
    /** Parameters mean that the customer comes from the choice of a product. */
    OnlyLegacyProducts: { tagFlow: string } | undefined;
    MultiStatusProducts: undefined;
    OnlyUnknownStatusProductsScreen: { contractName: string; tagFlow: string } | undefined;
    RedirectToAppTessivo: { hasAppInstalled: boolean };
    RedirectToAppFixora: { hasAppInstalled: boolean };
  }
}

const screens = screensOf({
  OnlyLegacyProducts: OnlyLegacyProductsScreen,
  MultiStatusProducts: MultiStatusProductsScreen,
  RedirectToAppTessivo: RedirectToAppTessivoScreen,
  RedirectToAppFixora: RedirectToAppFixoraScreen,
  OnlyUnknownStatusProductsScreen,
});

/** For customers whose products this app does not manage, or not yet. */
export function LegacyStack() {
  const { showOnlyLegacy, showOnlyUnknownStatus } = useAuthentication();
  const other = showOnlyUnknownStatus ? 'OnlyUnknownStatusProductsScreen' : 'MultiStatusProducts';
  return <Stack.Navigator initialRouteName={showOnlyLegacy ? 'OnlyLegacyProducts' : other}>{screens}</Stack.Navigator>;
}
