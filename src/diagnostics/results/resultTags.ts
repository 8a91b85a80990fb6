/*
 * Prepares the analytics tags of the results by binding events and categories once, so that
 * callers pass just the text of a button or nothing at all. A click and a screen view of the same
 * result share one category constant, which keeps them together in the reports.
 */
import { normalizeTag } from '@/core/analytics/events';
import { clickTag, screenTag } from '@/core/analytics/tagTable';
import { texts } from '@/ui/texts/texts';

import { diagnosisEvent } from '../loadingTags';

const blocked = 'app_ptv_suporte_sua_internet_foi_bloqueada';
const outage = 'app_ptv_suporte_sua_regiao_esta_com_instabilidade_no_sinal';
const unsolved = 'app_ptv_suporte_nao_foi_possivel_resolver_por_aqui';
const unsolvedByReboot = 'app_ptv_abertura_reparo_auto_nao_possivel_resolver_aqui';
/**
 * Exported, like the next two, because the ratings in the result types use the same category.
 */
export const solvedCategory = 'app_ptv_sup_diag_prob_reslvd_sucesso';
export const solvedByRebootCategory = 'app_ptv_abertura_reparo_auto_desligar_modem_sucesso';
export const openOrderCategory = 'app_ptv_suporte_vc_tem_visita_agend';

/**
 * The category depends on the button: the call text uses the bare `blocked` category, while
 * another text is normalised and added after an underscore.
 */
export function tagClickFinancialBlock(text: string) {
  const category =
    text === texts.getCallExpertText() ? blocked : `${blocked}_${normalizeTag(text)}`;
  clickTag(diagnosisEvent, category)(text);
}
export const tagClickMassiveFailureGoHome = clickTag(diagnosisEvent, outage);
export const tagClickOnGoHomeSuccessSolicitacao = clickTag(diagnosisEvent, openOrderCategory);
export const tagClickRepairOpeningCallSpecialist = clickTag(
  'ev_ptv_reparo_automatico',
  unsolvedByReboot,
);
export const tagClickFixoraGenericError = clickTag(diagnosisEvent, unsolved);
export const tagClickFixoraSuccess = clickTag(diagnosisEvent, solvedCategory);
export const tagClickBSChatOrCall = clickTag(diagnosisEvent, diagnosisEvent);

/**
 * Built at call time because the kind is part of the category: 'boleto' gives
 * 'app_ptv_suporte_sua_internet_foi_bloqueada_boleto'.
 */
export const tagScreenFinancialBlock = (kind: 'cartao' | 'boleto' | 'dacc') =>
  screenTag(`${blocked}_${kind}`)();
export const tagScreenMassiveFailureFeedback = screenTag(outage);
export const tagScreenRepairError = screenTag(unsolvedByReboot);
export const tagScreenRepairOpeningSuccess = screenTag(solvedByRebootCategory);
export const tagScreenSuccessSolicitacao = screenTag(openOrderCategory);
export const tagScreenFixoraGenericError = screenTag(unsolved);
export const tagScreenFixoraSuccess = screenTag(solvedCategory);
