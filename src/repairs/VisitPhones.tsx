/*
 * Asks for two phone numbers and enables the button once both pass `validatePhone`. The state
 * holds bare digits. On confirming, the caller gets the raw `data` together with the readable rows
 * that `rowsOf` makes from that same object, so the two cannot disagree.
 */
import { type ReactNode, useState } from 'react';

import { phoneFormatter } from '@/core/format/phone';
import { digitsOf } from '@/core/format/text';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { TitleText } from '@/ui/atoms/texts';
import { PhoneInsertOrganism, validatePhone } from '@/ui/inputs/PhoneInsertOrganism';
import { texts } from '@/ui/texts/texts';

import { type ChosenSlot, periodOf, type ScheduleInfoRow, type VisitData } from './visit';
import { VisitBar, VisitPage } from './VisitPage';

type Props = ChosenSlot & {
  bar?: ReactNode;
  title: string;
  /**
   * Called whenever a field loses focus, whatever it holds by then.
   */
  onLeaveField?: (field: 1 | 2) => void;
  /** Gets what the review sends, and what it shows. */
  onConfirm: (review: { data: VisitData; infoList: ScheduleInfoRow[] }) => void;
};

/**
 * The day falls back to the short `date` when the offer has no `dateFull`, and both phones share
 * one row, on a line each.
 */
const rowsOf = ({ date, slot, phoneOne, phoneTwo }: VisitData): ScheduleInfoRow[] => [
  {
    title: texts.getDateText(),
    content: date.dateFull ?? date.date,
    icon: texts.getCalendarIconText(),
  },
  { title: texts.getPeriodText(), content: periodOf(slot), icon: texts.getClockIconText() },
  {
    title: texts.getPhoneNumberText(),
    content: [phoneOne, phoneTwo].map(phoneFormatter).join('\n'),
    icon: texts.getPhoneIconText(),
  },
];

/** A whole screen: the two mobile numbers at which the technician reaches the customer. */
export function VisitPhones({ bar = <VisitBar />, title, date, slot, ...props }: Props) {
  const [phoneOne, setPhoneOne] = useState('');
  const [phoneTwo, setPhoneTwo] = useState('');
  const data = { date, slot, phoneOne, phoneTwo };
  // Called as a function, not used as a component: a component declared here would be a new type
  // at each render, so the input would be mounted anew and lose its focus with every digit typed.
  const field = (number: 1 | 2, testID: string, keep: (digits: string) => void) => (
    <PhoneInsertOrganism
      title={texts.getContactText({ number: ` ${number}` })}
      inputTestID={testID}
      // A pasted number comes with any signs.
      onChangeText={(typed) => keep(digitsOf(typed))}
      onBlur={() => props.onLeaveField?.(number)}
    />
  );
  return (
    <VisitPage
      bar={bar}
      buttons={
        <ButtonPrimary
          testID="confirmaTelefoneButton"
          title={texts.getConfirmPhoneText()}
          disabled={!validatePhone(phoneOne) || !validatePhone(phoneTwo)}
          onPress={() => props.onConfirm({ data, infoList: rowsOf(data) })}
        />
      }
    >
      <TitleText textContent={title} fontSize={24} />
      {field(1, 'phoneOneInput', setPhoneOne)}
      {field(2, 'phoneTwoInput', setPhoneTwo)}
    </VisitPage>
  );
}
