/*
 * Two waiting screens that come before any remedy: one for the outage check, one for the check of
 * the line. Each hands a wait from `waits.ts` to `usePolledWait`, spreads the returned `countDown`
 * into a template, and covers the page with an overlay while `loading` is set. What follows an
 * answer is decided in the wait, not here; the screens add only the analytics sent when they are
 * shown.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAnalytics, useAuthentication } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { diagnosisFlow } from '../common/fixoraOrigin';
import { FixoraLoadTemplate } from '../FixoraLoadTemplate';
import { loadingScreen, loadingTagObject, tagScreenFixoraLoading } from '../loadingTags';
import { usePolledWait } from '../usePolledWait';
import { FixoraOptmizationTemplate } from './FixoraOptmizationTemplate';
import { preDiagnosis, verifyNetwork } from './waits';

/** Waits to hear whether the whole region, or some service, is down. */
export function FixoraLoadPreDiagScreen({ route }: ScreenProps<'FixoraLoadPreDiag'>) {
  // The route may come without params. What is left after taking out `_origin` and `defaultTimer`
  // is the open-order information, which reaches the outcomes of `preDiagnosis` as `extra`.
  const { _origin, defaultTimer, ...openOrder } = route.params ?? {};
  const { countDown, loading } = usePolledWait(preDiagnosis, { extra: openOrder, defaultTimer });
  const { changeFlow, changeScreen, tagView, currentScreenRef } = useAnalytics();
  const isCompany = useAuthentication().userInfo?.isCompany;

  useWhenShown(() => {
    tagScreenFixoraLoading(isCompany);
    // Without an origin only the loading tag above is sent, and the current flow stays as it is.
    if (!_origin) return;
    // A screen name other than this one is kept and only the flow is replaced. Coming from
    // `configure_suas_redes`, the wait gets a screen name of its own and its step is reported too.
    if (currentScreenRef.current !== 'configure_suas_redes')
      return changeFlow(diagnosisFlow(_origin));
    changeScreen('buscando_pedidos', diagnosisFlow(_origin));
    tagView('etapa_pre_diagnostico', {}, true);
  });

  return (
    <>
      <FixoraOptmizationTemplate {...countDown} tagObject={loadingTagObject} />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}

/** Waits for the check of the customer's own line. */
export function FixoraLoadVerifyNetworkScreen({ route }: ScreenProps<'FixoraLoadVerifyNetwork'>) {
  // The route params serve directly as the options of the wait, unlike in the screen above, which
  // has to sort out its own first.
  const { countDown, loading } = usePolledWait(verifyNetwork, route.params);
  const analytics = useAnalytics();
  const isCompany = useAuthentication().userInfo?.isCompany;

  useWhenShown(() => {
    tagScreenFixoraLoading(isCompany);
    // The template has just named a flow of the Wi-Fi change: that of the diagnosis is put back.
    analytics.changeScreen(loadingScreen, analytics.currentFlow);
    analytics.tagView('etapa_verificacao_rede', {}, true);
  });

  return (
    <>
      <FixoraLoadTemplate {...countDown} subTitleText={texts.getWaitKeepScreenOpenText()} />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}
