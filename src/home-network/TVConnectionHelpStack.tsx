/*
 * Registers the two help screens as one navigation stack and declares the params their routes
 * take.
 */
import { type Inside, stackOf } from '@/core/navigation/navigation';

import { ImproveWifiTutorialScreen } from './guides/ImproveWifiTutorialScreen';
import { TVConnectionHelpScreen } from './guides/TVConnectionHelpScreen';
import type { TVConnectionScreenTypes } from './guides/tvStep';

/**
 * Merged into the shared `RouteParams`, so that navigating to these names is type-checked
 * throughout the app. A screen added to the stack needs its entry here.
 */
declare module '@/core/navigation/navigation' {
  interface RouteParams {
    TVConnectionHelp: (Inside & { flow?: string }) | undefined;
    /** Without a step the help begins with its first. */
    TVConnectionHelpScreen: { steps?: TVConnectionScreenTypes; tagFlow?: string } | undefined;
    ImproveWifiTutorialScreen: undefined;
  }
}

export const TVConnectionHelpStack = stackOf({ TVConnectionHelpScreen, ImproveWifiTutorialScreen });
