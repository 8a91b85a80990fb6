/*
 * Builds the analytics tags for the request list, its filters, the detail and the repair timeline.
 * The exports are functions that send a tag when called; the screen names they use grow from one
 * common prefix. Where `bySegment` wraps a name, `isCompany` decides between the general name and
 * the one for businesses; the others are the same for everybody.
 */
import { genericScreenName, normalizeTag } from '@/core/analytics/events';
import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_historico_solicitacoes';
const history = 'app_ptv_historico_solicitacoes';

export const tagScreenRequestsHistory = screenTag(bySegment(history));
export const tagScreenNoRequests = screenTag(
  bySegment('app_ptv_historico_voce_ainda_nao_possui_pedidos'),
);
export const tagClickGoBackOnRequestsHistory = fixedTag(event, history, 'btn_sair');
/**
 * A sub-reason of `Sem sinal` is sent as `btn_solicitacao_sem_sinal`. A missing one counts as
 * empty text.
 */
export const tagClickSelectRequest = (subReason = '') =>
  clickTag(event, history)(`solicitacao_${subReason}`);

/**
 * Normalizes each word and joins them with underscores: `Reparo Automático` and `Concluído` end in
 * `_status_reparo_automatico_concluido`.
 */
const ofStatus = (...words: (string | undefined)[]) =>
  [`${history}_status`, ...words.map(normalizeTag)].join('_');

export const tagScreenConcluded = screenTag(bySegment(`${history}_encerrada`));
export const tagScreenRequestWithDescription = screenTag(bySegment(`${history}_com_descricao`));
export const tagScreenRequestDetails = (reason: string, status: string) =>
  genericScreenName(ofStatus(reason, status));
/**
 * The name depends on the arguments, so the tag is built at each call and sent at once by the last
 * pair of brackets.
 */
export const tagClickViewRepairHistory = (reason: string, status: string) =>
  fixedTag(event, ofStatus(reason, status), 'btn_ver_historico_do_reparo')();

/** The timeline of a repair. One that is done goes without its status. */
export const tagScreenRequestStatus = (status: string, isCompany?: boolean) =>
  screenTag(bySegment(status === 'Concluído' ? ofStatus('reparo') : ofStatus('reparo', status)))(
    isCompany,
  );
export const tagClickVisitRepairHistory = (
  status: string | undefined,
  title: string,
  isCompany?: boolean,
) => clickTag('ev_ptv_suporte', bySegment(ofStatus('reparo', status)))(title, isCompany);

/**
 * Puts the word in as it stands, without the normalizing that `ofStatus` does.
 */
const ofFilter = (filter: string) => `${history}_filtro_${filter}`;

export const tagClickSelectFilterOnRequestsHistory = (filter: string, isCompany?: boolean) =>
  clickTag(event, bySegment(history))(`select_${filter}`, isCompany);
export const tagScreenSelectFilter = (filter: string, isCompany?: boolean) =>
  screenTag(bySegment(ofFilter(filter)))(isCompany);
export const tagClickSelectPeriod = (label: string) =>
  clickTag(event, ofFilter('periodo'))(`select_${label}`);
export const tagClickSelectReason = (subject: string, isCompany?: boolean) =>
  clickTag(event, bySegment(ofFilter('motivos')))(`motivos_${subject}`, isCompany);
/**
 * Already a function of label and `isCompany`: `Abertos` becomes `btn_abertos`.
 */
export const tagClickSelectStatus = clickTag(event, bySegment(ofFilter('status')));
export const tagClickFilterResults = (count: number, filter: string, isCompany?: boolean) =>
  fixedTag(event, bySegment(ofFilter(filter)), `btn_ver_resultados_${count}`)(isCompany);
export const tagClickCloseFilterResults = (count: number, filter: string) =>
  fixedTag(event, ofFilter(filter), `btn_sair_filtro_${count}`)();
/**
 * Goes out under another event name than the rest of the filter tags.
 */
export const tagClickCloseFilterNoResultsDialog = (filter: string) =>
  fixedTag('sv_ptv_historico_solicitacoes', ofFilter(filter), 'btn_sair_filtro_sem_resultado')();
