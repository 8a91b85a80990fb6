/*
 * Binds the analytics tags of the complement selection to one event name; the tag of a level is
 * built at each call because its number varies, while the others are ready-made handlers.
 */
import { fixedTag } from '@/core/analytics/tagTable';

const event = 'app_ptv_mudanca_endereco_complemento';

export const tagClickSelectComplements = (level: number) =>
  fixedTag(event, event, `select_campo_complemento_${level}`)();
export const tagClickVisualizeConfirmBottomSheet = fixedTag(
  event,
  event,
  'modal_confirme_o_endereco',
  'visualizou',
);
export const tagClickConfirmAddress = fixedTag(event, event, 'btn_confirmar_endereco_modal');
export const tagClickChangeAddress = fixedTag(event, event, 'btn_alterar_modal');
