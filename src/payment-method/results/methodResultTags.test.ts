import { analytics } from '@/core/platform/telemetry';

import * as tags from './methodResultTags';

/** These go by such names, however uneven they look. */
test.each([
  [
    'btn_tela_inicial',
    'app_ptv_pme__troca_de_plano_em_andamento',
    () => tags.tagClickGoToHomeCannotChangePaymentInProgress(true),
  ],
  [
    'modal_faturas_em_aberto_visualizar_boleto',
    'app_ptv_alterar_dados_cartao_sucesso',
    () => tags.tagBSChangePaymentMeanSuccessfullyChangedShowBillet(),
  ],
  [
    'btn_visualizar_boleto_modal_faturas_em_aberto_visualizar_boleto',
    'app_ptv_pme_alt_dados_pagamento_sucesso',
    () => tags.tagBSClickChangePaymentMeanSuccessfullyChangedShowBillet('Visualizar boleto', true),
  ],
  [
    'btn_visualizar_boleto',
    'app_ptv_alterar_dados_cartao_nao_foi_possivel_alterar_dados_visualizar_boleto',
    () => tags.tagClickUnableToChangeCreditCardShowBillet('Visualizar boleto', true),
  ],
])('%s in %s', (action, category, send) => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockImplementation(() => {});
  send();
  const properties = expect.objectContaining({ action, category });
  expect(logEvent).toHaveBeenCalledWith(expect.any(String), properties);
});
