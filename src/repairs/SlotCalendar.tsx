/*
 * Lets the customer pick a day and then a period from the offer in the store, and hands both to
 * `onConfirm`. `SlotCalendar` does the asking: it fetches on opening, shows loading and failure,
 * and prompts for a new choice when the offer has expired. `SlotChoice` draws the days from the
 * store and keeps the pick in its own state, so a fresh offer reaches it without passing through
 * props. The pick counts only while its day belongs to the current offer.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { exitToSupport } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import type { SlotDate, TimeSlot } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { Slider } from './calendar/Slider';
import { useOfferExpiry } from './calendar/useOfferExpiry';
import { type SlotRequest, useGetSlots } from './useGetSlots';
import { type ChosenSlot, periodOf } from './visit';
import { VisitBar, VisitPage } from './VisitPage';

type Props = {
  bar?: ReactNode;
  /** What a fresh offer is asked for with. */
  request: SlotRequest;
  /** False: the store holds the offer already. */
  fetchGetSlots: boolean;
  tagOnSelectionDate: (day: SlotDate) => void;
  tagOnSelectionSlot: (period: TimeSlot) => void;
  onConfirm: (choice: ChosenSlot) => void;
  /** Shows the link for those whom no day suits. */
  onCannotSchedule?: () => void;
  /** Reports the prompt of an expired offer and its buttons. */
  promptTagId?: string;
  /** The screen's sheet for a fresh offer that finds the technician on the way. */
  technician?: Parameters<typeof useGetSlots>[0];
};

/** A whole screen: the choice of a day and a period, for as long as the offer holds. */
export function SlotCalendar({ request, fetchGetSlots, promptTagId, technician, ...props }: Props) {
  const navigation = useNavigation<Navigation>();
  const route = useRoute();
  const { fetchSlots, retry, loading, refRBSheet, maxAttemptsFunction } = useGetSlots(technician);
  const [isFailureShown, setIsFailureShown] = useState(false);
  // The hook is told while a request runs or its failure sheet is open, which is all that
  // `isFailureShown` is kept for. `prompt` is the ref of the expiry dialog below.
  const { prompt, putOff } = useOfferExpiry(loading || isFailureShown);

  // An effect event reads the newest `request` without making it a dependency, so a parent that
  // builds the object anew at each render does not start another fetch.
  const fetchOnOpening = useEffectEvent(() => void fetchSlots(request));
  useEffect(() => {
    if (fetchGetSlots) fetchOnOpening();
  }, [fetchGetSlots]);

  function chooseAgain() {
    // The prompt can be answered while a later screen covers this one, since the calendar stays
    // mounted beneath it.
    if (!navigation.isFocused()) {
      // `merge` keeps the route's other params, such as the visit. `fetchGetSlots` is false
      // because the request goes out below; with true, the effect on opening could ask a second
      // time.
      const payload = { name: route.name, params: { fetchGetSlots: false }, merge: true };
      navigation.dispatch({ type: 'NAVIGATE', payload });
    }
    void fetchSlots(request);
  }

  const { onCannotSchedule } = props;
  // At the limit of attempts, a change of address passes its scope and protocol number on, and
  // other scopes pass nothing. The expiry dialog has no cross and does not close on back or on the
  // mask, so the customer has to use one of its two buttons. Without a `promptTagId`, the tags of
  // both buttons stay undefined too.
  return (
    <>
      <SlotChoice
        {...props}
        onCannotSchedule={
          onCannotSchedule &&
          (() => {
            // Comes first, so that the expiry is put off before the caller leads the customer
            // elsewhere.
            putOff();
            onCannotSchedule();
          })
        }
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        onPressPrimary={retry}
        onBsStateChange={({ bsState }) => setIsFailureShown(bsState)}
        maxAttemptsFunction={() =>
          request.scope === 'changeAddress'
            ? maxAttemptsFunction(request.scope, request.protocolNumber)
            : maxAttemptsFunction()
        }
      />
      <DefaultDialogOrganism
        refRBSheet={prompt}
        tagId={promptTagId}
        hasCloseIcon={false}
        closeOnPressBack={false}
        closeOnPressMask={false}
        title={texts.getNeedAnExpertVisitText()}
        subTitle={texts.getChooseDateAndPeriodText()}
        primaryButtonText={texts.getConfirmVisitText()}
        primaryButtonTagId={promptTagId && `${promptTagId}_btn_agendar_visita`}
        onPressPrimary={chooseAgain}
        secondaryButtonText={texts.getGoToInitText()}
        secondaryButtonTagId={promptTagId && `${promptTagId}_btn_nao_precisa`}
        onPressSecondary={() => exitToSupport(navigation)}
      />
    </>
  );
}

function SlotChoice({ bar = <VisitBar />, ...props }: Omit<Props, 'request' | 'fetchGetSlots'>) {
  const days = useSelector((state) => state.scheduleSlots.data) ?? [];
  // Days are compared by identity. A newly fetched offer brings new objects, so even the same date
  // counts as another day: the old pick then reads as empty and the button is disabled, without a
  // reset of this state.
  const [choice, setChoice] = useState<Partial<ChosenSlot>>({});
  // What was chosen from an earlier offer is chosen no more.
  const { date, slot }: Partial<ChosenSlot> = days.some((day) => day === choice.date) ? choice : {};
  // A slot is stored only along with its date, so testing the slot is enough to enable the button;
  // the test in `onPress` narrows the types.
  return (
    <VisitPage
      bar={bar}
      buttons={
        <>
          <ButtonPrimary
            testID="ConfirmaDataButton"
            title={texts.getConfirmDateText()}
            disabled={!slot}
            onPress={() => date && slot && props.onConfirm({ date, slot })}
          />
          {props.onCannotSchedule && (
            <ButtonHyperLink
              testID="NaoDesejoAgendarButton"
              title={texts.getCannotScheduleVisitText()}
              onPress={props.onCannotSchedule}
            />
          )}
        </>
      }
    >
      <TitleText textContent={texts.getChooseTheDateText()} fontSize={24} />
      <Slider
        label={texts.getDateText()}
        testIdPrefix="date"
        tileSize={{ minWidth: 72, minHeight: 88 }}
        data={days}
        selected={date}
        onPress={(day) => {
          // Storing the day alone drops the period of the day before it: after a morning on
          // Monday, a press on Tuesday disables the button until one of Tuesday's periods is
          // chosen.
          setChoice({ date: day });
          props.tagOnSelectionDate(day);
        }}
        render={(day) => (
          <>
            <MessageText textContent={day.weekDay} />
            <MessageText textContent={day.date} fontFamily={fontFamily.openSansBold} />
          </>
        )}
      />
      {date && (
        <>
          <SubtitleText textContent={texts.getAvailablePeriodsText()} />
          <Slider
            label={texts.getPeriodText()}
            testIdPrefix="hour"
            tileSize={{ minWidth: 116, minHeight: 44 }}
            data={date.timeSlots}
            selected={slot}
            onPress={(period) => {
              setChoice({ date, slot: period });
              props.tagOnSelectionSlot(period);
            }}
            render={(period) => <MessageText textContent={periodOf(period)} fontSize={14} />}
          />
        </>
      )}
    </VisitPage>
  );
}
