import { bySegment, clickTag, screenTag } from '@/core/analytics/tagTable';

export const getScreenProtocolSuccessNotSchedulingCategory = bySegment(
  'app_ptv_reparoauto_sem_agend_sucesso',
);
export const getScreenRescheduledWithSuccessCategory = bySegment(
  'app_ptv_reparoauto_reagend_sucesso',
);
export const getScreenSuccessProtocolRepairSchedulingCategory = bySegment(
  'app_ptv_reparoauto_com_agend_sucesso',
);

/** Of a change of address: screen, event and category share one name. */
export const addressEvents = {
  emptyList: 'app_ptv_reagendar_visita_falha_contato_1',
  emptyListSched: 'app_ptv_agendar_visita_falha_contato_1',
  fail: 'app_ptv_reagendar_visita_falha_contato_2',
};
const { emptyList, emptyListSched, fail } = addressEvents;

const scheduling = 'ev_ptv_suporte_agendamento';
const canceled = 'app_ptv_suporte_agendamento_visita_tecnica_cancelado_sucesso';
const notCanceled = 'app_ptv_suporte_agendamento_visita_tecnica_cancelado_erro';
const unsolved = 'app_ptv_suporte_nao_foi_possivel_resolver_por_aqui';
const callSpecialist = 'app_ptv_suporte_agendar_visita_tecnica_erro_ligar_especialista';
const tryAgain = 'app_ptv_suporte_agendar_visita_tecnica_erro_data';

export const tagScreenCanceledSchedule = screenTag(canceled);
export const tagCancelAppointmentFailScreen = screenTag(notCanceled);
export const tagScreenAddressChangeFeedbackEmptyList = screenTag(emptyList);
export const tagScreenAddressChangeFeedbackEmptyListSched = screenTag(emptyListSched);
export const tagScreenAddressChangeFeedbackFail = screenTag(fail);
export const tagScreenFixoraGenericError = screenTag(unsolved);
export const tagScreenProtocolSuccessNotScheduling = screenTag(
  getScreenProtocolSuccessNotSchedulingCategory,
);
export const tagScreenRescheduledWithSuccess = screenTag(getScreenRescheduledWithSuccessCategory);
export const tagScreenSuccessProtocolRepairScheduling = screenTag(
  getScreenSuccessProtocolRepairSchedulingCategory,
);
export const tagScreenVisitNotConfirmedCallSpecialist = screenTag(bySegment(callSpecialist));
export const tagScreenVisitNotConfirmedSchedulingCallSpecialist = screenTag(
  'app_ptv_abertura_reparo_auto_agendar_motivo_visita_erro_agendamento',
);
export const tagScreenVisitNotConfirmedTryAgain = screenTag(tryAgain);

export const tagClickAddressChangeFeedbackEmptyList = clickTag(emptyList, emptyList);
export const tagClickAddressChangeFeedbackEmptyListSched = clickTag(emptyListSched, emptyListSched);
export const tagClickAddressChangeFeedbackFail = clickTag(fail, fail);
export const tagClickFixoraGenericError = clickTag('sv_ptv_suporte_diagnostico', unsolved);
export const tagClickCallSpecialistOnVisitNotConfirmed = clickTag(
  scheduling,
  'app_ptv_suporte_agendar_visita_tecnica_erro_agendamento',
);
export const tagClickExitCallSpecialistOnVisitNotConfirmed = clickTag(scheduling, callSpecialist);
export const tagClickCallSpeciallistCancelAppointmentFail = clickTag(scheduling, notCanceled);
export const tagClickGoHomeOnScheduleCanceled = clickTag(scheduling, canceled);
export const tagClickGoHomeOnScheduleSuccess = clickTag(
  scheduling,
  getScreenRescheduledWithSuccessCategory,
);
export const tagClickVisitNotConfirmed = clickTag(scheduling, tryAgain);
