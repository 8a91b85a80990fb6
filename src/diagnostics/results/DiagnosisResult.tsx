/*
 * Shows one result row and supplies the requests its buttons can start. The component builds
 * `requestBillet`, `openHistory` and `openCardPage` and passes them to `ResultScreen` as `extra`,
 * so that a row's handlers find them in their `Context`. The billet and the history each keep
 * their own loading state and error sheet here, outside the rows, which stay plain data.
 */
import { createRef, useState } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { chatFlows, useChangeCreditCard, useRequestHistory } from '@/hooks';
import { useNewBillet } from '@/payments/useNewBillet';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { type ResultContext, type ResultRow, ResultScreen } from '@/ui/results/resultScreen';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { tagClickBSChatOrCall } from './resultTags';

export type ResultParams = {
  /** "fixora" from within a diagnosis; a call is announced with it. */
  context?: string;
  /** "manualReboot" after the customer has unplugged the modem. */
  flow?: string;
  keyValues?: KeyValueRow[];
};

/** `tag` reports the press, and each retry. */
type Requests = {
  /** The streaming product's billet is asked for by its period. */
  requestBillet: (request: { isByPeriod?: boolean; tag: () => void }) => void;
  openHistory: (request?: { tag?: () => void; hasOverlay?: boolean }) => void;
  openCardPage: () => void;
};
/**
 * Row handlers receive the screen's own context and the three requests in one object, so a row can
 * destructure, say, `{ openHistory, analytics }`.
 */
export type Context = ResultContext<ResultParams> & Requests;
export type Row = ResultRow<Context>;

/**
 * Method and status must both match: a delayed invoice paid by card is not taken, nor is a billet
 * with any other status.
 */
const isBilletOwed = ({ paymentMethod, paymentStatus }: Invoice) =>
  paymentMethod === 'billet' &&
  (paymentStatus === 'delayed' || paymentStatus === 'generating_bill');

const tagCallOrChat = () => tagClickBSChatOrCall(texts.getCallExpertText());

type Props = { row?: Row; navigation: Navigation; route: { params?: ResultParams } };

/** A result of a diagnosis, with the requests that its buttons may set off and their sheets. */
export function DiagnosisResult(props: Props) {
  const contract = useSelector((state) => state.contract.contract);
  const { openCreditCardBrowser } = useChangeCreditCard();

  const { checkBillet, generateBillet } = useNewBillet();
  const billet = useRetryableRequest(
    async ({ isByPeriod, tag }: Parameters<Requests['requestBillet']>[0]) => {
      // Reported before anything can throw, so a press counts even when no billet turns out to be
      // owed.
      tag();
      // `find` takes the first match, so with several owed billets the order of `paymentInfo`
      // decides.
      const bill = contract?.paymentInfo?.find(isBilletOwed);
      if (!bill) throw new Error('No billet is overdue');
      // Without `isByPeriod` the id stays undefined in both calls below.
      const id = isByPeriod ? bill.period : undefined;
      const { isBeingMade, protocol } = await checkBillet(bill, id);
      // A billet that is already being made is not generated a second time. Otherwise the protocol
      // of the check is handed on to the generation.
      if (!isBeingMade) await generateBillet(bill, { id, protocol });
    },
  );

  // The state initialiser makes the ref once. A bare `createRef` in the body would give a new,
  // empty ref on each render.
  const [historySheet] = useState(() => createRef<SheetRef>());
  const history = useRequestHistory(historySheet);
  // Kept for two readers: the error sheet repeats this same request, and the overlay looks at its
  // `hasOverlay`.
  const [historyRequest, setHistoryRequest] = useState<Parameters<Requests['openHistory']>[0]>();
  const openHistory: Requests['openHistory'] = (request) => {
    // Comes first, so a press during loading is neither tagged nor able to replace the remembered
    // request.
    if (history.loading) return;
    setHistoryRequest(request);
    request?.tag?.();
    void history.fetchRequestHistory(contract?.gpon ?? '');
  };

  const extra: Requests = {
    requestBillet: (request) => void billet.run(request),
    openHistory,
    openCardPage: () => void openCreditCardBrowser(),
  };
  return (
    <>
      <ResultScreen {...props} extra={extra} />
      <LoadingOverlay
        isVisible={billet.loading || (history.loading && historyRequest?.hasOverlay === true)}
      />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={billet.refRBSheet}
        onPressRetry={billet.retry}
        outlinedButtonTestID="retryGenerateBillet"
        userFlow={chatFlows.BILLET_GEN}
        onPressSecondaryTag={tagCallOrChat}
        onPressTertiaryTag={tagCallOrChat}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={historySheet}
        outlinedButtonTestID="fetchRequestHistory"
        onPressPrimary={() => openHistory(historyRequest)}
      />
    </>
  );
}
