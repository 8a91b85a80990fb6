import { genericClick } from '@/core/analytics/events';
import { bySegment, fixedTag, screenTag } from '@/core/analytics/tagTable';

const getCategory = bySegment('app_ptv_add_conteudo_e_servicos');
const getCategorySva = bySegment('app_ptv_sva_sulamerica');

/** In the showcase an event is named like its category. */
const click =
  (categoryOf: typeof getCategory, action: string) =>
  (isCompany?: boolean, name = '') =>
    genericClick(categoryOf(isCompany), action + name, categoryOf(isCompany), 'clicou');

export const tagClickAddonsAddOffer = click(getCategory, 'btn_adicionar_');
export const tagClickAddonSulAmericaMinus = click(getCategorySva, 'btn_menos');
export const tagClickAddonSulAmericaPlus = click(getCategorySva, 'btn_mais');
export const tagClickAddonSulAmericaRemoveOffer = click(getCategorySva, 'btn_remover_');

const cancelling = 'app_ptv_bloqueio_fibra_cancelamento';
export const tagScreenAddonCancel = screenTag(cancelling);
export const tagClickAddonsCancelExit = fixedTag(cancelling, cancelling, 'btn_sair');
export const tagClickAddonsCancelGoHome = fixedTag(
  cancelling,
  cancelling,
  'btn_ir_pra_tela_inicial',
);

const bought = 'app_ptv_add_adicional_sucesso';
export const tagClickAddonsFeedbackSucess = fixedTag(bought, bought, 'btn_ir_pra_tela_inicial');
export const tagClickAddonsTryAgain = fixedTag(bought, bought, 'btn_tentar_novamente');

const home = 'api_ptv_home_inicio'; // "api" is how the reports know it
export const tagClickAddonsWantUpFiber = fixedTag(home, home, 'btn_eu_quero');

const unavailable = 'app_ptv_adicionais_indisponiveis';
export const tagScreenAddonsNotAvaliable = screenTag(unavailable);
export const tagClickAddonsFeedbackExit = fixedTag(unavailable, unavailable, 'btn_sair');
export const tagClickAddonsFeedbackReturn = fixedTag(unavailable, unavailable, 'btn_voltar');

const blocked = (by: string, id: string) => fixedTag('app_ptv_nao_e_possivel_novos_prdtos', by, id);
const paymentChange = 'app_ptv_troca_de_pgmto_em_andamento';
const offerChange = 'app_ptv_troca_de_plano_em_andamento';
export const tagClickAddonsExitPaymentChangeOpen = blocked(paymentChange, 'btn_sair');
export const tagClickGoToHomeAddonsPaymentChangeOpen = blocked(paymentChange, 'btn_tela_inicial');
export const tagClickAddonsExitOfferChangeOpen = blocked(offerChange, 'btn_sair');
export const tagClickGoToHomeAddonsOfferChangeOpen = blocked(offerChange, 'btn_tela_inicial');
