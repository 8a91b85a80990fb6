/*
 * Shows the collected data once more, sends the booking and leads to the screen that fits the
 * answer. The parameters are split into `data`, which is booked, `infoList`, which is displayed,
 * and `visit`, which travels on. `run` dispatches the booking, and an answer passes through
 * `resultOf` to `showResult`. A request that fails gives no answer to judge, so it goes to the
 * network dialog, whose button calls `retry`.
 */
import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import type { VisitAnswer } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import {
  activityTypeOf,
  GETSLOTS_OPTIONS,
  GETSLOTS_scopesMapping,
  protocolNumberOf,
} from '@/repairs/visit';
import { changeAddressConfirmation } from '@/repairs/visitActions';
import { VisitBar } from '@/repairs/VisitPage';
import { VisitReview } from '@/repairs/VisitReview';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import * as result from '../changeAddressResultTypes';
import { showResult } from '../results/showResult';
import * as tags from './visitTags';

/**
 * Names the result for analytics; a result without these two fields carries no tag from here.
 */
const reportedAs = (tagName: string) => ({ tagName, tagFlow: tagFlows.changeAddress });

/** The last look at day, period and phones, and the booking. */
export function ChangeAddressScheduleConfirmationScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressScheduleConfirmation'>) {
  const { data, infoList, ...visit } = route.params;
  const { customerOption } = visit;
  const isFirst = customerOption === GETSLOTS_OPTIONS.scheduling;
  const dispatch = useDispatch();
  const { tagClick } = useAnalytics();
  // As they stand before the booking is sent.
  const refusals = useSelector(({ scheduleSlots }) => scheduleSlots.confirmationAttempts);
  const selectedOffer = useSelector(({ scheduleSlots }) => scheduleSlots.selectedOffer);
  useEffect(() => tags.tagScreenChangeAddressScheduleConfirmation(), []);

  /** The first refusal allows another try, unless the company's own system is at fault. */
  function resultOf({ status, protocol, errorType }: Partial<VisitAnswer>) {
    // A protocol is not needed for success; its number is then undefined. The date is cut at the
    // comma, so `Sexta-feira, 5 de março` becomes `Sexta-feira` and ` 5 de março`, the space
    // included. On a rescheduling, spreading `false` adds no fields.
    if (status === '0000')
      return {
        type: result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_SUCCESS,
        context: { customerOption },
        selectedOffer,
        dateMonth: data.date.dateFull?.split(','),
        protocolNumber: protocol?.number,
        ...(isFirst && reportedAs('fibra_sera_instalada_sucesso')),
      };
    // Status `0001` with no earlier refusal allows another try, and with one refusal it leads to
    // the specialist. With `CRM` it goes there at once. The whole visit is the context here,
    // because a new try needs its address and protocol.
    if (errorType !== 'CRM' && refusals === 0)
      return { type: result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_TRY_AGAIN, context: visit };
    return {
      type: result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_CALL_SPECIALIST,
      context: { customerOption },
      existingProtocol: protocol,
      ...reportedAs('visita_nao_confirmada_insucesso'),
    };
  }

  // `protocolNumber` is written after the spread of `visit`, so the value from `protocolNumberOf`
  // replaces the raw one. Moving it above the spread would undo that.
  const { run, retry, loading, refRBSheet } = useRetryableRequest(
    () =>
      dispatch(
        changeAddressConfirmation({
          ...visit,
          activityType: activityTypeOf(customerOption),
          initialIsoDate: data.slot.initialIsoDate,
          finalIsoDate: data.slot.finalIsoDate,
          phoneOne: data.phoneOne,
          phoneTwo: data.phoneTwo,
          protocolNumber: protocolNumberOf(visit.protocolNumber),
        }),
      ),
    { onAnswer: (answer) => showResult(navigation, resultOf(answer)) },
  );

  // A first booking reports the label on the button, such as `btn_Confirmar visita`; a
  // rescheduling has its own wording and tag.
  const report = (text: string, reschedulingText: string) =>
    isFirst
      ? tagClick(`btn_${text}`)
      : tags.tagClickChangeAddressConfirmOrChangeReschedule(reschedulingText);

  return (
    <>
      <VisitReview
        bar={<VisitBar hasClose={!isFirst} />}
        title={texts.getReviewDataToConfirmVisitText()}
        infoList={infoList}
        primaryButtonTitle={texts.getConfirmVisitText()}
        confirmationClick={() => {
          report(texts.getConfirmVisitText(), texts.getConfirmTheVisitText());
          void run();
        }}
        secondaryButtonTitle={texts.getChangeDataText()}
        secondaryButtonClick={() => {
          report(texts.getChangeDataText(), texts.getChangeDatesOrPhoneNumberText());
          // `data` and `infoList` are left out, so the old day, period and phones are not handed
          // to the step that changes them.
          GETSLOTS_scopesMapping.changeAddress({ navigation, ...visit });
        }}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        tagId="modal_erro_no_pedido"
        onPressPrimary={retry}
      />
    </>
  );
}
