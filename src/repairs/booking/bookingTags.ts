import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';
import type { SlotDate, TimeSlot } from '@/core/store/records';

import { hoursOf } from '../visit';

// A first booking is mostly reported as part of the automatic repair, a later one as support.
const repair = 'ev_ptv_reparo_automatico';
const support = 'ev_ptv_suporte_agendamento';
const ofRepair = (name: string) => bySegment(`app_ptv_abertura_reparo_auto_${name}`);
const ofSupport = (name: string) => bySegment(`app_ptv_suporte_agendar_visita_tecnica${name}`);

const start = ofSupport('');
export const tagScreenScheduleVisit = screenTag(ofRepair('vamos_olhar_mais_perto'));
export const tagClickOnScheduleVisitPage = fixedTag(support, start, 'btn_agendar_visita');
export const tagClickExitOnScheduleVisitPage = fixedTag(support, start, 'btn_sair');
export const tagScreenScheduleVisitExitModal = fixedTag(
  support,
  start,
  'modal_agendar_visita_tem_certeza_que_deseja_sair',
  'visualizou',
);
export const tagClickExitOnScheduleVisiExitModal = fixedTag(support, start, 'btn_sair');
export const tagClickBackOnScheduleVisiExitModal = fixedTag(support, start, 'btn_voltar');

const warning = 'app_ptv_suporte_agendamento_visita_tecnica_aviso_maior_de_idade';
const legalAge = ofRepair('maior_idade');
const overEighteen = ofSupport('_aviso_idade');
const technicianGoing = 'modal_impossivel_reagendar_visita_tecnico_a_caminho';
export const tagScreenRepairOpeningLegalAge = screenTag(warning);
export const tagScreenOverEighteen = screenTag(overEighteen);
export const tagClickIsLegalAge = fixedTag(repair, legalAge, 'btn_check_18_anos_receber_tecnico');
export const tagClickCheckAgeOnOverEighteen = fixedTag(
  support,
  overEighteen,
  'btn_check_confirmacao_idade',
);
export const tagClickFollowSchedule = fixedTag(support, legalAge, 'btn_seguir_com_agendamento');
export const tagClickFollowScheduleOnOverEighteen = fixedTag(
  support,
  overEighteen,
  'btn_seguir_com_reagendamento',
);
export const tagClickExitOnOverEighteen = fixedTag(repair, legalAge, 'btn_sair');
export const tagVisualizeNotPossibleScheduleModal = fixedTag(
  support,
  warning,
  technicianGoing,
  'visualizou',
);
export const tagClickNotPossibleScheduleModal = fixedTag(
  support,
  warning,
  `btn_entendi_${technicianGoing}`,
);

const firstDate = ofRepair('agenda_data');
const laterDate = ofSupport('_data');
export const tagScreenRepairScheduling = screenTag(firstDate);
export const tagClickDayOnRepairCalendarWhenScheduling = ({
  weekDay = '',
  date = '',
}: Partial<SlotDate>) => fixedTag(repair, firstDate, `btn_${weekDay}_${date.replace('/', '_')}`)();
export const tagClickTimeOnRepairCalendarWhenScheduling = (period: TimeSlot) =>
  fixedTag(repair, firstDate, `btn_${hoursOf(period)}`)();
export const tagClickConfirmOnRepairCalendarWhenScheduling = fixedTag(
  repair,
  firstDate,
  'btn_confirmar',
);
export const tagClickNotConfirmOnRepairCalendarWhenScheduling = fixedTag(
  repair,
  firstDate,
  'btn_nao_posso_agendar_visita',
);
export const tagScreenRepairCalendar = screenTag(laterDate);
export const tagClickDayOnRepairCalendar = (
  { weekDay = '' }: Partial<SlotDate>,
  isCompany?: boolean,
) => fixedTag(support, laterDate, `btn_data_${weekDay}`)(isCompany);
export const tagClickTimeOnRepairCalendar = (period: TimeSlot, isCompany?: boolean) =>
  fixedTag(support, laterDate, `btn_período_${hoursOf(period)}`)(isCompany);
export const tagClickConfirmOnRepairCalendar = fixedTag(support, laterDate, 'btn_confirmar_data');

const firstPhones = ofRepair('agenda_tel');
const laterPhones = ofSupport('_telefone');
export const tagScreenContactRepairScheduling = screenTag(firstPhones);
export const tagClickFirstContactWhenScheduling = fixedTag(
  repair,
  firstPhones,
  'btn_telefone_whatsapp',
  'preencheu',
);
export const tagClickSecondContactWhenScheduling = fixedTag(
  repair,
  firstPhones,
  'btn_contato_2',
  'preencheu',
);
export const tagClickRepairConfirmPhoneOnScheduling = fixedTag(
  repair,
  firstPhones,
  'btn_confirmar_telefone',
);
export const tagScreenRepairPhoneConfirmation = screenTag(laterPhones);
export const tagRepairFillFirstPhoneNumber = fixedTag(
  support,
  laterPhones,
  'campo_contato_1',
  'preencheu',
);
export const tagRepairFillSecondPhoneNumber = fixedTag(
  support,
  laterPhones,
  'campo_contato_2',
  'preencheu',
);
export const tagClickRepairConfirmPhone = fixedTag(support, laterPhones, 'btn_confirmar_telefone');

const motives = ofRepair('agendar_motivo');
export const tagScreenMotiveNotScheduling = screenTag(motives);
export const tagClickRepairSchedulingMotive = (motive: string, isCompany?: boolean) =>
  fixedTag(repair, motives, `campo_motivo_${motive}`)(isCompany);
export const tagClickRepairSchedulingMotiveConfirm = fixedTag(repair, motives, 'btn_confirmar');
export const tagClickRepairSchedulingFillMotive = fixedTag(
  repair,
  motives,
  'campo_descricao',
  'preencheu',
);

const firstReview = ofRepair('agenda_confirmar');
const motiveReview = ofRepair('agendar_motivo_visita_confirma');
const laterReview = ofSupport('_confirmacao');
export const tagScreenConfirmRepairScheduling = screenTag(firstReview);
export const tagClickSchedulingConfirmationScreen = clickTag(repair, firstReview);
export const tagScreenMotiveConfirmationNotScheduling = screenTag(motiveReview);
export const tagClickMotiveNotSchedulingScreen = clickTag(repair, motiveReview);
export const tagScreenRepairRescheduleConfirmation = screenTag(laterReview);
export const tagClickRescheduledVisitConfirmationScreen = clickTag(support, laterReview);
