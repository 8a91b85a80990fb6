import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { texts } from '@/ui/texts/texts';

import { GETSLOTS_OPTIONS } from '../visit';
import { VisitPhones } from '../VisitPhones';
import * as tags from './bookingTags';

const schedulingTags = [
  tags.tagClickRepairConfirmPhoneOnScheduling,
  tags.tagClickFirstContactWhenScheduling,
  tags.tagClickSecondContactWhenScheduling,
];
const reschedulingTags = [
  tags.tagClickRepairConfirmPhone,
  tags.tagRepairFillFirstPhoneNumber,
  tags.tagRepairFillSecondPhoneNumber,
];

export function RepairPhoneConfirmation({
  navigation,
  route,
}: ScreenProps<'RepairPhoneConfirmation'>) {
  const { date, slot, isCompany, ...visit } = route.params;
  const isRescheduling = visit.customerOption === GETSLOTS_OPTIONS.rescheduling;
  useEffect(() => {
    if (isRescheduling) tags.tagScreenRepairPhoneConfirmation(isCompany);
    else tags.tagScreenContactRepairScheduling();
  }, [isRescheduling, isCompany]);
  return (
    <VisitPhones
      title={texts.getPhoneNumberText()}
      date={date}
      slot={slot}
      onConfirm={(review) => {
        navigation.navigate('RepairScheduleConfirmation', {
          type: 'scheduleConfirmation',
          ...visit,
          ...review,
        });
        for (const tag of isRescheduling ? reschedulingTags : schedulingTags) tag(isCompany);
      }}
    />
  );
}
