/*
 * Checks the category and action that reach analytics for tags with something peculiar about them:
 * a suffix on the caption, two spellings of one failure category, and the business variant.
 */
import { analytics } from '@/core/platform/telemetry';

import * as tags from './bankDebitTags';

test.each([
  [
    () => tags.tagClickSuccessChangeDaccShowBillet('Visualizar boleto'),
    'app_ptv_alt_dacc_sem_autoriz_sucesso',
    'btn_visualizar_boleto_modal_faturas_em_aberto',
  ],
  [
    () => tags.tagClickChangeDataDaccWhenIsWrong('Alterar dados'),
    'app_ptv_produtos_dados_do_pagamento_dacc_algo_naodeu_certo_impossivel_mudar_dados',
    'btn_alterar_dados',
  ],
  [
    // Reported under a spelling of its own.
    () => tags.tagClickSomethingWentWrong('Ligar pra Zelto'),
    'app_ptv_produtos_dados_do_pagamento_dacc_algo_nao_deu_certo_impossivel_mudar_dados',
    'btn_ligar_pra_zelto',
  ],
  [
    () => tags.tagContinueDaccChange(true),
    'app_ptv_pme_produtos_dados_do_pagamento_dacc',
    'btn_concluir_modal_voce_ja_pediu_alteracao_conta',
  ],
])('what a press or a sheet is reported as: %s', (tag, category, action) => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  tag();
  // These tags set no label of their own and so report a click; the ones that pass "visualizou"
  // are not covered here.
  const event = { category, action, label: 'clicou' };
  expect(logEvent).toHaveBeenCalledWith('ev_ptv_produtos_dacc', event);
});
