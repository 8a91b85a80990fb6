/*
 * Defines the analytics tags of the history screen and the cancellation screen. `screenTag` and
 * `fixedTag` return functions, which the screens call when the view, sheet or click occurs. Each
 * tag takes its screen's event name from `detail` or `cancel`, so changing one of these renames
 * the event for that whole screen.
 */
import { normalizeTag } from '@/core/analytics/events';
import { fixedTag, screenTag } from '@/core/analytics/tagTable';

const detail = 'app_ptv_historico_detalhamento_pedido';
export const tagScreenChangeAddressDetail = screenTag(detail);
export const tagClickChangeAddressRescheduleVisit = fixedTag(
  detail,
  detail,
  'btn_reagendar_visita',
);
export const tagClickChangeAddressCancelVisit = fixedTag(detail, detail, 'btn_cancelar_visita');
export const tagVisualizeChangeAddressRechedVisitBS = fixedTag(
  detail,
  detail,
  'modal_nao_e_possivel_reagendar',
  'visualizou',
);
export const tagClickChangeAddressRechedVisitBS = fixedTag(
  detail,
  detail,
  'btn_entendi_modal_impossivel_reagendar',
);

const cancel = 'app_ptv_cancelar_visita_motivo';
export const tagScreenChangeAddressCancelVisit = screenTag(cancel);
/**
 * The label depends on the reason, so the tag is built on each choice and called at once, hence
 * the trailing parentheses.
 */
export const tagClickChangeAddressCancellationReason = (reason: string) =>
  fixedTag(cancel, cancel, `select_motivo_cancelamento_${normalizeTag(reason)}`)();
export const tagClickChangeAddressCancelVisitConfirm = fixedTag(
  cancel,
  cancel,
  'btn_confirmar_cancelamento',
);
export const tagVisualizeChangeAddressCancelVisitConfirmBS = fixedTag(
  cancel,
  cancel,
  'modal_cancelar_visita_confirmacao',
  'visualizou',
);
export const tagClickChangeAddressCancelVisitConfirmBS = fixedTag(
  cancel,
  cancel,
  'btn_confirmar_cancelamento_modal',
);
export const tagClickChangeAddressCancelVisitQuitBS = fixedTag(
  cancel,
  cancel,
  'btn_desistir_cancelamento_modal',
);
