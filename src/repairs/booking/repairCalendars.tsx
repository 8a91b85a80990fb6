/*
 * Two calendar screens wrap the same SlotCalendar and differ in where the repair comes from and
 * which tags they send. Each builds a `visit` from a scope, the option in its route and a repair,
 * hands it to the calendar as the request, and spreads it with the chosen slot into the params of
 * the phone confirmation. The first takes the repair from the store, the second from its route.
 * The first alone gives a way out to a customer who cannot schedule.
 */
import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAuthentication } from '@/hooks';

import { SlotCalendar } from '../SlotCalendar';
import { GETSLOTS_OPTIONS, GETSLOTS_SCOPES } from '../visit';
import * as tags from './bookingTags';

/** The calendar after a diagnosis. Its repair is that of the last offer; its tags know no business form. */
export function FixoraScheduleCalendar({
  navigation,
  route,
}: ScreenProps<'FixoraScheduleCalendar'>) {
  // Slots are fetched unless the route says `false`: the default covers a missing flag and missing
  // params alike.
  const { fetchGetSlots = true, customerOption } = route.params ?? {};
  const repairProtocol = useSelector((state) => state.scheduleSlots.repairProtocol) ?? undefined;
  const scope = GETSLOTS_SCOPES.fixora;
  const visit = { scope, customerOption, repairProtocol };
  // The effect does not read the fetch flag. It is a dependency so that the screen is tagged again
  // when new params change the flag.
  useEffect(() => tags.tagScreenRepairScheduling(), [fetchGetSlots]);
  return (
    <SlotCalendar
      request={visit}
      fetchGetSlots={fetchGetSlots}
      promptTagId="modal_ainda_precisa_de_visita"
      tagOnSelectionDate={tags.tagClickDayOnRepairCalendarWhenScheduling}
      tagOnSelectionSlot={tags.tagClickTimeOnRepairCalendarWhenScheduling}
      onConfirm={(choice) => {
        // `choice` is spread last, so its fields win over those of the same name in `visit`.
        navigation.navigate('RepairPhoneConfirmation', { ...visit, ...choice });
        tags.tagClickConfirmOnRepairCalendarWhenScheduling();
      }}
      onCannotSchedule={() => {
        tags.tagClickNotConfirmOnRepairCalendarWhenScheduling();
        navigation.navigate('RepairMotive', { scope, customerOption });
      }}
    />
  );
}

/** The calendar of a repair that is open already. */
export function RepairHistoryScheduleCalendar({
  navigation,
  route,
}: ScreenProps<'RepairHistoryScheduleCalendar'>) {
  const { fetchGetSlots = true, customerOption, repairProtocol } = route.params ?? {};
  const isCompany = useAuthentication().userInfo?.isCompany;
  const visit = { scope: GETSLOTS_SCOPES.repairHistory, customerOption, repairProtocol };
  const [tagScreen, tagConfirm] =
    customerOption === GETSLOTS_OPTIONS.rescheduling
      ? [tags.tagScreenRepairCalendar, tags.tagClickConfirmOnRepairCalendar]
      : [tags.tagScreenRepairScheduling, tags.tagClickConfirmOnRepairCalendarWhenScheduling];
  // `tagScreen` is a module function and keeps its identity between renders. The effect therefore
  // runs again only when the option swaps the pair of tags, or when the company or fetch flag
  // changes.
  useEffect(() => tagScreen(isCompany), [tagScreen, isCompany, fetchGetSlots]);
  return (
    <SlotCalendar
      request={visit}
      fetchGetSlots={fetchGetSlots}
      tagOnSelectionDate={(day) => tags.tagClickDayOnRepairCalendar(day, isCompany)}
      tagOnSelectionSlot={(period) => tags.tagClickTimeOnRepairCalendar(period, isCompany)}
      onConfirm={(choice) => {
        navigation.navigate('RepairPhoneConfirmation', { ...visit, ...choice });
        tagConfirm(isCompany);
      }}
    />
  );
}
