/*
 * Builds the reporting functions that the visit screens call. Most are made once, when the module
 * loads, by the helpers of `tagTable`; those for a chosen day or period depend on their argument
 * and are built at the press. The constants keep the screen name equal across the reports of one
 * step.
 */
import { normalizeTag } from '@/core/analytics/events';
import { clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';
import type { SlotDate, TimeSlot } from '@/core/store/records';
import { hoursOf } from '@/repairs/visit';

const ageWarning = 'app_ptv_reagendar_visita_maior_idade';
export const tagScreenChangeAddressRescheduleAgeWarning = screenTag(ageWarning);
export const tagClickChangeAddressRescheduleAgeWarning = clickTag(ageWarning, ageWarning);
export const tagVisualizeChangeAddressRescheduleAgeWarningBS = fixedTag(
  ageWarning,
  ageWarning,
  'modal_nao_e_possivel_reagendar',
  'visualizou',
);
export const tagClickChangeAddressRescheduleAgeWarningBS = fixedTag(
  ageWarning,
  ageWarning,
  'btn_entendi_modal_impossivel_reagendar',
);

const calendar = 'app_ptv_reagendar_visita_escolha_data';
export const tagScreenScheduleCalendar = screenTag('app_ptv_mudanca_endereco_agendar_visita');
export const tagScreenRescheduleCalendar = screenTag(calendar);
export const tagClickConfirmRescheduleDate = clickTag(calendar, calendar);
/**
 * `fixedTag` returns a function, hence the second pair of brackets that sends the report at once.
 * A day without a date leaves the tag ending in an underscore.
 */
export const tagClickSelectRescheduleDay = ({ weekDay, date = '' }: Partial<SlotDate>) =>
  fixedTag(calendar, calendar, `btn_dia_${normalizeTag(weekDay)}_${date}`)();
/**
 * The hyphen is passed to `hoursOf` as separator, unlike the calendar's own period tag, which uses
 * the default.
 */
export const tagClickSelectReschedulePeriod = (period: TimeSlot) =>
  fixedTag(calendar, calendar, `btn_${hoursOf(period, '-')}`)();

const review = 'app_ptv_reagendar_visita_confirmacao';
export const tagScreenChangeAddressScheduleConfirmation = screenTag(
  'app_ptv_mudanca_endereco_agendar_confirm',
);
export const tagClickChangeAddressConfirmOrChangeReschedule = clickTag(review, review);
