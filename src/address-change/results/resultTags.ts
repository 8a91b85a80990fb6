/*
 * Names the analytics events of the result screens and builds the functions that send them. A
 * click function takes the text of the button, a screen function takes nothing, and both get their
 * event name when the module loads unless it depends on a variant. Names used for a click as well
 * as a view are constants, which keeps the two in step.
 */
import { clickTag, screenTag } from '@/core/analytics/tagTable';

/**
 * Exported, like `cancelError`, because result rows also pass the bare name as their
 * `chatNoticeEvent`.
 */
export const notPossible = 'app_ptv_mudanca_endereco_nao_encontrado';
export const cancelError = 'app_ptv_cancelar_visita_erro';
/** "1": another speed; "2": another price. */
export const speedOrPrice = (variant: '1' | '2') =>
  `app_ptv_mudanca_endereco_alterar_ligue_${variant}`;
const cancelSuccess = 'app_ptv_cancelar_visita_sucesso';
const scheduleTryAgain = 'app_ptv_mudanca_endereco_agendar_erro_1';
const rescheduleTryAgain = 'app_ptv_reagendar_visita_erro_1';
const rescheduleNotConfirmed = 'app_ptv_reagendar_visita_erro_2';

/** Event and category are the same. */
const click = (name: string) => clickTag(name, name);

export const tagClickCallSpecialistNotPossibleChangeAddress = click(notPossible);
/**
 * The name is known only at the call, so the click function is built and run in one go: ('Sair',
 * '1') reports under "app_ptv_mudanca_endereco_alterar_ligue_1" with the action "btn_sair".
 */
export const tagClickCallSpecialistSpeedOrPriceUnavailable = (text: string, variant: '1' | '2') =>
  click(speedOrPrice(variant))(text);
export const tagClickChangeAddressCancelScheduleVisitError = click(cancelError);
export const tagClickChangeAddressCancelScheduleVisitSuccess = click(cancelSuccess);
export const tagClickChangeAddressScheduleTryAgain = click(scheduleTryAgain);
export const tagClickChangeAddressRescheduleTryAgain = click(rescheduleTryAgain);
export const tagClickChangeAddressRescheduleVisitNotConfirmed = click(rescheduleNotConfirmed);
export const tagClickMyRequests = click('app_ptv_mudanca_endereco_ja_solicitado');

export const tagScreenChangeAddressCancelScheduleVisitError = screenTag(cancelError);
export const tagScreenChangeAddressCancelScheduleVisitSuccess = screenTag(cancelSuccess);
export const tagScreenChangeAddressScheduleTryAgain = screenTag(scheduleTryAgain);
export const tagScreenChangeAddressRescheduleTryAgain = screenTag(rescheduleTryAgain);
export const tagScreenChangeAddressScheduleVisitNotConfirmed = screenTag(
  'app_ptv_mudanca_endereco_agendar_erro_2',
);
export const tagScreenChangeAddressRescheduleVisitNotConfirmed = screenTag(rescheduleNotConfirmed);
/**
 * The trailing call sends the view at once; the constants above are sent when their caller runs
 * them.
 */
export const tagScreenChangeAddressSpeedOrPriceUnavailable = (variant: '1' | '2') =>
  screenTag(speedOrPrice(variant))();
