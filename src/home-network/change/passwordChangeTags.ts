/*
 * Ties the analytics tags of a password change to one event and to the screen each belongs to:
 * list, form, full success, partial success or offline. They are built once, when the module
 * loads; only the tag of a network's button is put together at the press, since its id holds the
 * text passed in.
 */
import { genericClick } from '@/core/analytics/events';
import { clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_suporte_troca_de_senha';
const list = 'app_ptv_suporte_minhas_redes';
const form = 'app_ptv_suporte_nova_senha';
const success = 'app_ptv_suporte_trocar_senha_sucesso';
const partial = 'app_ptv_suporte_trocar_senha_sucesso_parcial';
const offline = 'app_ptv_suporte_troca_de_senha_voce_esta_sem_internet';

/** Mostly gets the name of a network, which keeps signs that the id of a button would lose. */
export const tagSelectNetworkButtonClick = (text = '') =>
  genericClick(event, `btn_${text}`, list, 'clicou');
export const tagSelectAllNetworksButtonClick = fixedTag(event, list, 'btn_selecionar_todas');
/**
 * Reported under the list, not the form, because the button that leads on to the new password
 * stands there.
 */
export const tagWritePasswordContinueButtonClick = fixedTag(
  event,
  list,
  'btn_nova_senha_continuar',
);

export const tagNewPasswordScreen = screenTag(form);
/**
 * The fourth argument replaces the action for fields, which are filled in; the button tags leave
 * it out.
 */
export const tagNewPasswordFieldClick = fixedTag(event, form, 'campo_nova_senha', 'preencheu');
export const tagConfirmNewPasswordFieldClick = fixedTag(
  event,
  form,
  'campo_nova_senha_confirme',
  'preencheu',
);
export const tagNewPasswordChangeButtonClick = fixedTag(event, form, 'btn_alterar_senha');
export const tagNewPasswordLeaveButtonClick = fixedTag(event, form, 'btn_sair');

export const tagNetworkSuccessFeedbackScreen = screenTag(success);
export const tagSuccessScreenButtonClick = fixedTag(event, success, 'btn_ir_pra_tela_inicial');
export const tagHalfSuccessFeedbackScreen = screenTag(partial);
export const tagHalfSuccessScreenButtonClick = clickTag(event, partial);
export const tagNoNetworkTryAgainButtonClick = fixedTag(event, offline, 'btn_tente_novamente');
