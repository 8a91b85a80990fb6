import { analytics } from '@/core/platform/telemetry';

import { tagGenericClick, tagRedirectClick } from './legacyTags';

test.each([
  [
    () => tagGenericClick('Zelto Fibra 500 Mega', true),
    ['selecione_seu_produto', 'btn_zelto_fibra_500_mega', 'pme_selecione_seu_produto'],
  ],
  [
    () => tagRedirectClick('voltar', false, true, true),
    ['suporte_tecnico_app_tessivo', 'btn_voltar', 'suporte_tecnico_app_tessivo'],
  ],
  [
    () => tagRedirectClick('falar_com_a_ixela', true, false, false),
    ['suporte_tecnico_site', 'btn_falar_com_a_ixela', 'pme_suporte_tecnico_site'],
  ],
])('a click names the place, and the kind of customer in the category alone', (click, names) => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockReturnValue();
  click();
  const [event, action, category] = names;
  expect(logEvent).toHaveBeenLastCalledWith(`app_ptv_${event}`, {
    action,
    category: `app_ptv_${category}`,
    label: 'clicou',
  });
});
