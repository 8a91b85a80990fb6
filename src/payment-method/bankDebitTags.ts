/*
 * Defines what the bank debit change reports to analytics. Categories come first, each a function
 * of the business flag; the tag builders then join them with an event and an action into functions
 * for the screens to call. Everything is built on import, so a category must stand above the tags
 * that use it.
 */
import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

export const event = 'ev_ptv_produtos_dacc';

/** (isCompany) → the category, with "pme_" after "app_ptv_" for a business customer. */
export const getScreenSuccessChangeDaccCategory = bySegment('app_ptv_alt_dacc_sem_autoriz_sucesso');
export const getScreenAuthorizeDaccCategory = bySegment('app_ptv_alt_dacc_com_autoriz_sucesso');

/**
 * Without a name the category ends at "dacc"; with one, the name follows after an underscore. For
 * a business customer the bare one becomes app_ptv_pme_produtos_dados_do_pagamento_dacc.
 */
const ofPaymentData = (name = '') =>
  bySegment(`app_ptv_produtos_dados_do_pagamento_dacc${name && `_${name}`}`);
const failed = ofPaymentData('algo_naodeu_certo_impossivel_mudar_dados');
/**
 * Not a duplicate of the one above: this has "nao_deu" where that has "naodeu". Merging them would
 * move one button's clicks to another category, and the test pins both spellings.
 */
const failedCall = ofPaymentData('algo_nao_deu_certo_impossivel_mudar_dados');
const failedWithBillet = ofPaymentData('impossivel_alterar_dados_visualizar_boleto');
const failedWithoutBillet = ofPaymentData('impossivel_alterar_dados_gerar_boleto');

// Each takes the business flag last; those of a button take its caption before.

export const tagChangeDacc = fixedTag(
  event,
  bySegment('app_ptv_produtos'),
  'btn_alterar_dados_de_pagamento_dacc',
);
export const tagContinueDaccChange = fixedTag(
  event,
  ofPaymentData(),
  'btn_concluir_modal_voce_ja_pediu_alteracao_conta',
);
/**
 * useDaccChange calls this without the flag, just before it opens the sheet for a customer who may
 * not change the account now.
 */
export const tagDaccBsOpenRequest = screenTag(ofPaymentData('modal_voce_ja_pediu_alteracao_conta'));

export const tagScreenSuccessChangeDacc = screenTag(getScreenSuccessChangeDaccCategory);
export const tagClickSuccessChangeDacc = clickTag(event, getScreenSuccessChangeDaccCategory);
/**
 * The last argument replaces the label "clicou", since this reports a sheet being shown and not a
 * press.
 */
export const tagBSSuccessChangeDaccShowBillet = fixedTag(
  event,
  getScreenSuccessChangeDaccCategory,
  'modal_dacc_faturas_em_aberto_visualizar_boleto',
  'visualizou',
);
export const tagBSSuccessChangeDaccGenerateBillet = fixedTag(
  event,
  getScreenSuccessChangeDaccCategory,
  'modal_dacc_faturas_em_aberto_gerar_boleto',
  'visualizou',
);
/**
 * The suffix tells this button from one with the same caption on the screen behind: "Visualizar
 * boleto" is reported as btn_visualizar_boleto_modal_faturas_em_aberto.
 */
export const tagClickSuccessChangeDaccShowBillet = (caption: string, isCompany?: boolean) =>
  tagClickSuccessChangeDacc(`${caption}_modal_faturas_em_aberto`, isCompany);
/** @alias Both buttons of that sheet are reported alike. */
export const tagClickSuccessChangeDaccGenerateBillet = tagClickSuccessChangeDaccShowBillet;

export const tagScreenViewSomethingWentWrong = screenTag(failed);
export const tagClickChangeDataDaccWhenIsWrong = clickTag(event, failed);
export const tagClickSomethingWentWrong = clickTag(event, failedCall);
export const tagScreenViewSomethingWentWrongShowBillet = screenTag(failedWithBillet);
export const tagClickSomethingWentWrongShowBillet = clickTag(event, failedWithBillet);
export const tagScreenViewSomethingWentWrongGenerateBillet = screenTag(failedWithoutBillet);
export const tagClickSomethingWentWrongGenerateBillet = clickTag(event, failedWithoutBillet);

export const tagScreenAuthorizeDacc = screenTag(getScreenAuthorizeDaccCategory);
export const tagClickAuthorizeDacc = clickTag(event, getScreenAuthorizeDaccCategory);
/**
 * Shared by the sheet's appearance and its button, so that both are counted under one category.
 */
const callSheet = bySegment('app_ptv_entre_no_banco_autorize_debito');
export const tagScreenModalCallToSpecialistDacc = fixedTag(
  event,
  callSheet,
  'modal_dacc_seguir_com_ligacao',
  'visualizou',
);
export const tagClickModalCallToSpecialistDacc = fixedTag(
  event,
  callSheet,
  'btn_prosseguir_pra_ligacao',
);
