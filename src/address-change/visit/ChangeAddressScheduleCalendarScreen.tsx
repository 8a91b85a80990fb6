/*
 * Lets the customer choose a day and a period, then carries the choice to the phone step. The
 * route's parameters become the request that `SlotCalendar` works with, joined by the offer held
 * in the store. The rest is reporting, which differs between a first booking and a rescheduling.
 */
import { useRef } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { SlotCalendar } from '@/repairs/SlotCalendar';
import { GETSLOTS_OPTIONS, hoursOf } from '@/repairs/visit';
import { VisitBar } from '@/repairs/VisitPage';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { TechnicianOnWaySheet } from './TechnicianOnWaySheet';
import * as tags from './visitTags';

/** The day and the period of the installation. */
export function ChangeAddressScheduleCalendarScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressScheduleCalendar'>) {
  // A caller that sets neither parameter gets a calendar that fetches its periods and a bar with
  // more than the back button.
  const { fetchGetSlots = true, showOnlyBackButton = false } = route.params;
  const { customerOption, addressId, complements, protocolNumber } = route.params;
  // Picked field by field, so that the two display parameters above enter neither the request nor
  // the next route.
  const visit = { customerOption, addressId, complements, protocolNumber };
  const isFirst = customerOption === GETSLOTS_OPTIONS.scheduling;
  const selectedOffer = useSelector(({ scheduleSlots }) => scheduleSlots.selectedOffer);
  const { tagClick, changeScreen } = useAnalytics();
  const technicianSheet = useRef<SheetRef>(null);

  useWhenShown(() => {
    changeScreen('qual_melhor_data', tagFlows.scheduleTechnicalVisit);
    if (isFirst) tags.tagScreenScheduleCalendar();
    else tags.tagScreenRescheduleCalendar();
  });
  useHardwareBack(() => {});

  return (
    <>
      <SlotCalendar
        bar={<VisitBar onlyBack={showOnlyBackButton} closeTagId="btn_avancar" />}
        request={{ ...visit, scope: 'changeAddress', selectedOffer }}
        fetchGetSlots={fetchGetSlots}
        technician={{
          tecIsGoingRefRBSheet: technicianSheet,
          tagTechIsGoing: tags.tagVisualizeChangeAddressRescheduleAgeWarningBS,
        }}
        tagOnSelectionDate={(day) => {
          // For the day `Sex` and the date `05/03` the text handed over is `btn_data_Sex_05/03`. A
          // rescheduling sends a second tag on top of it, whereas for periods it is one or the
          // other.
          tagClick(['btn_data', day.weekDay, day.date].join('_'));
          if (!isFirst) tags.tagClickSelectRescheduleDay(day);
        }}
        tagOnSelectionSlot={(period) =>
          isFirst
            ? tagClick(`btn_periodo_${hoursOf(period)}`)
            : tags.tagClickSelectReschedulePeriod(period)
        }
        onConfirm={(choice) => {
          tagClick('btn_confirmar_data');
          if (isFirst) tagClick(texts.getConfirmText());
          else tags.tagClickConfirmRescheduleDate(texts.getConfirmDateText());
          // The choice is spread over the visit, because the phone step takes `date` and `slot`
          // from the top level of its parameters.
          navigation.navigate('ChangeAddressPhoneConfirmation', { ...visit, ...choice });
        }}
      />
      <TechnicianOnWaySheet refRBSheet={technicianSheet} />
    </>
  );
}
