/*
 * Waits while a network change is carried out. The route's `scope` picks the wait from
 * `changeWaits`, which supplies both the polling and the text on the page; `usePolledWait` runs it
 * and returns the countdown and the overlay state.
 */
import { useOnceNamed } from '@/core/analytics/useOnceNamed';
import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { FixoraLoadTemplate } from '@/diagnostics/FixoraLoadTemplate';
import { loadingScreen } from '@/diagnostics/loadingTags';
import { usePolledWait } from '@/diagnostics/usePolledWait';
import { useAnalytics } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';

import { handedOn, nameFlow } from './changeFlow';
import { changeWaits } from './changeWaits';

export function ChangeNetworkLoadScreen({ navigation, route }: ScreenProps<'ChangeNetworkDiag'>) {
  // `scope` is required, the rest is optional: without a context the change counts as one of name,
  // and without networks the outcomes get an empty list.
  const { scope, context = 'changeName', networks = [], defaultTimer } = route.params;
  const { changeScreen, tagClick } = useAnalytics();
  const wait = changeWaits[scope];
  // The networks go along as `extra`, so the outcome of the wait can still tell which ones were
  // being changed.
  const { countDown, loading } = usePolledWait(wait, {
    extra: { ...handedOn(route.params), networks },
    changeContext: context,
    defaultTimer,
  });
  // The router reports this route as the wait for a password.
  useOnceNamed(() => {
    if (context !== 'changePass') changeScreen(loadingScreen, nameFlow);
  }, context);

  return (
    <>
      <FixoraLoadTemplate
        {...countDown}
        subTitleText={wait.subTitleText}
        stepScope={scope}
        netChangeCtx
        onPressExit={() => {
          tagClick('btn_sair');
          exitToSupport(navigation);
        }}
      />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}
