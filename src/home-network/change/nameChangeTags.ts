/*
 * Ties the analytics tags of a network's name change to one event and to the screen each belongs
 * to; they are built once at import, except the network button's, whose id needs the pressed
 * `ssid`.
 */
import { genericClick } from '@/core/analytics/events';
import { clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_suporte_troca_de_nome_de_rede';
const list = 'app_ptv_suporte_troca_nome_de_rede_minhas_redes';
const form = 'app_ptv_suporte_troca_nome_de_rede_mudar_nome';
const success = 'app_ptv_suporte_trocar_nome_de_rede_sucesso';

export const tagWifiNameSelectNetworkButtonClick = (ssid = '') =>
  genericClick(event, `btn_${ssid}`, list, 'clicou');
export const tagWifiNameChangeScreen = screenTag(form);
export const tagWifiNameChangeButtonClick = clickTag(event, form);
export const tagWifiNameSuccessScreenButtonClick = fixedTag(
  event,
  success,
  'btn_ir_pra_tela_inicial',
);
