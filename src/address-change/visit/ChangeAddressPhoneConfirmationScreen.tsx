/*
 * Collects the phone numbers between the calendar and the final review, leaving the form itself to
 * `VisitPhones`.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { GETSLOTS_OPTIONS } from '@/repairs/visit';
import { VisitBar } from '@/repairs/VisitPage';
import { VisitPhones } from '@/repairs/VisitPhones';
import { texts } from '@/ui/texts/texts';

/** The two numbers at which the technician reaches the customer. */
export function ChangeAddressPhoneConfirmationScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressPhoneConfirmation'>) {
  // Day and period are split off for the form, so `visit` carries on without them.
  const { date, slot, ...visit } = route.params;
  const { tagClick, tagFill } = useAnalytics();
  return (
    <VisitPhones
      bar={<VisitBar hasClose={visit.customerOption !== GETSLOTS_OPTIONS.scheduling} />}
      title={texts.getInformYourPhoneNumberText()}
      date={date}
      slot={slot}
      onLeaveField={(field) => tagFill(`campo_telefone_${field}`)}
      onConfirm={(review) => {
        tagClick('btn_confirmar_telefone');
        // `review` is spread last, so its fields win over equally named ones of the visit.
        navigation.navigate('ChangeAddressScheduleConfirmation', { ...visit, ...review });
      }}
    />
  );
}
