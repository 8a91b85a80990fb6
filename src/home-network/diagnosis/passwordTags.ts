/*
 * Builds the analytics functions of the password change, one category per screen. Each category
 * string is bound once to the shared event, and screens call the resulting functions without
 * knowing either. screenTag reports the screen, clickTag takes the button's text from the caller,
 * and fixedTag has its label settled here.
 */
import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';
import { diagnosisEvent as event } from '@/diagnostics/loadingTags';

const list = 'app_ptv_suporte_alterar_senha_veja_dispositivos_conectados_a_rede_wi-fi';
const form = 'app_ptv_suporte_alterar_senha_digitar_nova_senha';
/**
 * The one category wrapped in bySegment; its viewed tag is called with isCompany in
 * confirmationSteps.
 */
const success = bySegment('app_ptv_suporte_alterar_senha_alterada_com_sucesso');
const attempt = 'app_ptv_suporte_alterar_senha_digitar_nova_senha_outra_vez';
const unconfirmed = 'app_ptv_suporte_alterar_senha_sem_confirmacao_de_alteracao';

export const tagScreenFixoraNetworkList = screenTag(list);
export const tagClickFixoraNetworkList = clickTag(event, list);
export const tagExitNetworkListScreen = fixedTag(event, list, 'btn_sair');
/**
 * The fourth argument names the action. Where it is left out, as for "btn_sair" above, the event
 * counts as a click.
 */
export const tagViewedFixoraNoDevicesConnected = fixedTag(
  event,
  list,
  'alerta_nao_ha_dispositivos_conectados_a_sua_rede',
  'visualizou',
);

// The reports count the sheet of the form among the events of the list, and its view as a click.
export const tagViewedFixoraWriteNewPassword = fixedTag(
  event,
  list,
  'modal_alterar_senha_anote_a_nova_senha',
);
export const tagClickFixoraWriteNewPassword = clickTag(event, list);

export const tagScreenFixoraSetPassword = screenTag(form);
export const tagClickFixoraSetPassword = clickTag(event, form);
export const tagFilledInFixoraNewPassword = fixedTag(event, form, 'campo_nova_senha', 'preencheu');
export const tagFilledInFixoraConfirmNewPassword = fixedTag(
  event,
  form,
  'campo_confirme_nova_senha',
  'preencheu',
);
/**
 * Has a label of its own, ending in "_erro", so that the error shown under the field is not
 * counted with the filling in of that field.
 */
export const tagViewedFixoraConfirmNewPassword = fixedTag(
  event,
  form,
  'campo_confirme_nova_senha_erro',
  'visualizou',
);

export const tagScreenFixoraNewPasswordSuccess = screenTag(success);
export const tagClickFixoraNewPasswordSuccess = clickTag(event, success);
export const tagViewedFixoraNewPasswordSuccess = fixedTag(
  event,
  success,
  'modal_internet_voltou_a_funcionar?',
  'visualizou',
);
export const tagScreenFixoraEnterNewPassword = screenTag(attempt);
export const tagClickFixoraEnterNewPassword = clickTag(event, attempt);
export const tagScreenFixoraPasswordVerification = screenTag(unconfirmed);
export const tagClickFixoraPasswordVerification = clickTag(event, unconfirmed);
