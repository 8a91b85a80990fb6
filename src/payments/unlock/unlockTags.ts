import { fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_produto';
const tagClickGoToHome = (category: string) => fixedTag(event, category, 'btn_ir_tela_inicial');
const tagClickExit = (category: string) => fixedTag(event, category, 'btn_sair');

const alreadyUnlocked = 'app_ptv_voce_ja_fez_um_pedido_de_desbloqueio_para_essa_conta';
const noPaidInvoices = 'app_ptv_nao_foi_possivel_desbloquear_a_zelto_fibra';
const alreadyAsked = 'app_ptv_voce_ja_pediu_o_desbloqueio';
const notOverdue = 'app_ptv_nao_e_preciso_desbloquear_sua_zelto_fibra';
const failed = 'app_ptv_houve_um_erro_na_sua_solicitacao';

export const tagScreenInvoiceAlreadyUnlocked = screenTag(alreadyUnlocked);
export const tagScreenInvoiceAlreadyUnlockedExit = tagClickExit(alreadyUnlocked);
export const tagScreenInvoiceAlreadyUnlockedPay = fixedTag(event, alreadyUnlocked, 'btn_pagar');

export const tagScreenNoPaidInvoices = screenTag(noPaidInvoices);
export const tagScreenNoPaidInvoicesExit = tagClickExit(noPaidInvoices);
export const tagScreenNoPaidInvoicesGoHome = tagClickGoToHome(noPaidInvoices);

export const tagScreenOrderAlreadyAsked = screenTag('voce_ja_pediu_desbloqueio');
export const tagScreenOrderAlreadyAskedExit = tagClickExit(alreadyAsked);
export const tagScreenOrderAlreadyAskedGoHome = tagClickGoToHome(alreadyAsked);

export const tagScreenPaymentIsntOverdued = screenTag(notOverdue);
export const tagScreenPaymentIsntOverduedExit = tagClickExit(notOverdue);
export const tagScreenPaymentIsntOverduedGoHome = tagClickGoToHome(notOverdue);

export const tagScreenSuccessGoHome = tagClickGoToHome('app_ptv_pedido_feito');

export const tagScreenUnlockError = screenTag('houve_um_erro_na_sua_solicitacao');
export const tagScreenUnlockErrorExit = tagClickExit(failed);
export const tagScreenUnlockErrorCallSpecialist = fixedTag(
  event,
  failed,
  'btn_ligar_pro_especialista',
);
