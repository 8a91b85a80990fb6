import { useEffect } from 'react';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import type { Protocol, RepairProtocol, VisitAnswer } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { confirmRepairMotive } from '../services/repairServices';
import {
  flowOf,
  GETSLOTS_OPTIONS,
  GETSLOTS_scopesMapping,
  type RepairScope,
  type RepairVisit,
  type ScheduleInfoRow,
  type VisitData,
} from '../visit';
import { repairConfirmation } from '../visitActions';
import { VisitReview } from '../VisitReview';
import * as tags from './bookingTags';

export type RepairReviewParams = RepairVisit & {
  scope: RepairScope;
  infoList: ScheduleInfoRow[];
} & (
    | { type: 'scheduleConfirmation'; data: VisitData }
    | { type: 'reasonConfirmation'; data: { motive: string; description: string } }
  );

const RepairReviewConfig = {
  scheduleConfirmation: {
    title: texts.getConfirmTheVisitText(),
    titleFontSize: 24,
    primaryButtonTitle: texts.getConfirmVisitText(),
    secondaryButtonTitle: texts.getChangeDatesOrPhoneNumberText(),
  },
  reasonConfirmation: {
    title: texts.getTryAFitText(),
    titleFontSize: 16,
    primaryButtonTitle: texts.getConfirmText(),
    secondaryButtonTitle: texts.getChangeInfoText(),
  },
};

/** The tags of the screen and of its buttons. */
function tagsOf({ type, customerOption }: RepairReviewParams) {
  const isVisit = type === 'scheduleConfirmation';
  if (customerOption === GETSLOTS_OPTIONS.scheduling)
    return isVisit
      ? ([
          tags.tagScreenConfirmRepairScheduling,
          tags.tagClickSchedulingConfirmationScreen,
        ] as const)
      : ([
          tags.tagScreenMotiveConfirmationNotScheduling,
          tags.tagClickMotiveNotSchedulingScreen,
        ] as const);
  return isVisit && customerOption === GETSLOTS_OPTIONS.rescheduling
    ? ([
        tags.tagScreenRepairRescheduleConfirmation,
        tags.tagClickRescheduledVisitConfirmationScreen,
      ] as const)
    : ([undefined, undefined] as const);
}

const protocolConverter = (protocol?: RepairProtocol['protocol']): Protocol | undefined =>
  protocol && { number: protocol.numero, date: protocol.data, time: protocol.hora };

/** The result of an answer; `attempts` counts the refusals before it. */
function resultOf(answer: Partial<VisitAnswer>, review: RepairReviewParams, attempts: number) {
  const { type, scope, customerOption, repairProtocol } = review;
  const isVisit = type === 'scheduleConfirmation';
  const flow = flowOf(customerOption);
  if (answer.status === '0000') {
    const protocol = answer.protocol ?? protocolConverter(repairProtocol?.protocol);
    return [
      isVisit ? 'SuccessRepairScheduleFbScreen' : 'SchedulingSuccessNoMotiveFbScreen',
      { context: { customerOption }, ...getProtocolNavigationParams(protocol) },
    ] as const;
  }
  if (!isVisit)
    return [
      'SchedulingNoAdultsFbScreen',
      { flow, context: { scope: 'fixora', customerOption } },
    ] as const;
  if (answer.errorType === 'crm' || attempts > 0)
    return ['SchedulingFailedRepairSpecialistFbScreen', { flow }] as const;
  return [
    'SchedulingFaleidRepairTryAgainFbScreen',
    { context: { scope, repairProtocol, customerOption } },
  ] as const;
}

/** The last step: sends the visit, or the motive for which there is to be none. */
export function RepairScheduleConfirmation({
  navigation,
  route: { params: review },
}: ScreenProps<'RepairScheduleConfirmation'>) {
  const { customerOption, repairProtocol } = review;
  const config = RepairReviewConfig[review.type];
  const [tagScreen, tagButton] = tagsOf(review);
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagClick } = useAnalytics();
  const dispatch = useDispatch();
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const attempts = useSelector((state) => state.scheduleSlots.confirmationAttempts);

  useEffect(() => {
    changeScreen('revise_os_dados_confirme_visita', 'agendar_visita_tecnica');
    tagScreen?.(isCompany);
  }, [changeScreen, tagScreen, isCompany]);

  function send() {
    tagClick('btn_confirmar_visita');
    if (review.type === 'reasonConfirmation')
      return confirmRepairMotive(gpon, review.data.motive, review.data.description);
    const { slot, phoneOne, phoneTwo } = review.data;
    const { initialIsoDate, finalIsoDate, motiveId } = slot;
    const booking = { initialIsoDate, finalIsoDate, phoneOne, phoneTwo, motiveId };
    const protocolNumber = repairProtocol?.protocol?.numero;
    return dispatch(repairConfirmation({ gpon, customerOption, protocolNumber, ...booking }));
  }
  const { run, loading, refRBSheet } = useRetryableRequest((_attemptsBefore: number) => send(), {
    onAnswer(answer, attemptsBefore) {
      const [name, params] = resultOf(answer ?? {}, review, attemptsBefore);
      navigateAndClearStack(navigation, name, params);
    },
  });

  return (
    <>
      <VisitReview
        {...config}
        infoList={review.infoList}
        confirmationClick={() => {
          void run(attempts);
          tagButton?.(config.primaryButtonTitle, isCompany);
        }}
        secondaryButtonClick={() => {
          GETSLOTS_scopesMapping[review.scope]({ navigation, customerOption, repairProtocol });
          tagClick('btn_alterar_dados');
          tagButton?.(config.secondaryButtonTitle, isCompany);
        }}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={() => run(attempts)} />
    </>
  );
}
