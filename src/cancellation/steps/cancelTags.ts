/*
 * Holds the screen names used in analytics and reports the clicks on the buttons of the
 * confirmation and of the result. The exported functions turn a customer or result type into its
 * reported text and pass it through one helper, which adds the parts common to these events.
 */
import { genericClick } from '@/core/analytics/events';

/** Screens that are reported by more than one step. */
export const screenNames = {
  reasons: 'porque_nao_quer_mais_zelto_fibra',
  noRetention: 'falar_com_a_zelto_antes_de_cancelar',
  otherNetwork: 'aparelho_nao_conectado_ao_wifi_zelto',
  cancelled: 'zelto_fibra_cancelada_sucesso',
  gaveUp: 'voce_desistiu_de_cancelar_sucesso',
  failed: 'cancelar_oferta_insucesso',
} as const;

export const retentionScreenNames = {
  OFFER_PROPOSAL: 'queremos_te_propor_uma_oferta_melhor',
  OFFER_HELP: 'queremos_te_ajudar',
  ASK_FOR_TECHNICAL_SUPPORT: 'queremos_te_ajudar_falar_com_a_zelto',
  ADDRESS_CHANGE: 'consultar_fibra_esta_disponível_novo_end',
  SELECT_CONTRACT_CANCEL: 'selecione_qual_produto_deseja_cancelar',
} as const;

/**
 * The keys may be undefined so that a lookup without a type is allowed.
 */
const typeTexts = new Map<string | undefined, string>([
  ['CANCEL_IN_SEVEN_DAYS', '7_dias'],
  ['COMPLIANT_GRACE_CUSTOMER', 'adimplente_com_fidelizacao'],
  ['COMPLIANT_UNGRACE_CUSTOMER', 'adimplente_sem_fidelizacao'],
  ['NO_COMPLIANT_GRACE_CUSTOMER', 'inadimplente_com_fidelizacao'],
  ['NO_COMPLIANT_UNGRACE_CUSTOMER', 'inadimplente_sem_fidelizacao'],
  ['AN_ERROR_OCCURRED', 'erro'],
  ['GAVE_UP_CANCELLATION_CUSTOMER', 'desistencia'],
  ['CANCELATION_IN_PROGRESS', 'Cancelamento em progresso'],
]);

/**
 * A type that is not in the map, such as 'SUCCESS', gives an empty text instead of "undefined" in
 * the category.
 */
const getTypeText = (type?: string) => typeTexts.get(type) ?? '';

const click = (action: string, screen: string) =>
  genericClick(
    'ev_ptv_cancelamento_com_tratamento',
    action,
    `app_ptv_produtos_${screen}`,
    'clicou',
  );

/**
 * 'CANCEL_IN_SEVEN_DAYS' is reported under "app_ptv_produtos_confirmar_cancelamento_7_dias".
 */
export const tagContinueCancelButtonClick = (type: string) =>
  click('btn_continuar_o_cancelamento', `confirmar_cancelamento_${getTypeText(type)}`);

export const tagGiveUpButtonClick = (type: string) =>
  click('btn_desistir_do_cancelamento', `confirmar_cancelamento_${getTypeText(type)}`);

export const tagTryAgainButtonClick = () => click('btn_tentar_novamente', 'cancelamento_erro');

export function tagGoToInitialPageButtonClick(type?: string) {
  const text = getTypeText(type);
  // An error gets no success suffix: "cancelamento_erro", but "cancelamento_desistencia_sucesso"
  // for a customer who gave up.
  click('btn_ir_pra_tela_inicial', `cancelamento_${text === 'erro' ? text : `${text}_sucesso`}`);
}
