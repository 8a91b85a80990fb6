import { useRef } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { normalizeString } from '@/core/format/text';
import type { Routes, ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';
import type { CallContext, UserInfo } from '@/core/store/records';
import { chatFlows } from '@/ui/contact/chatFlows';
import { TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { ResultScreen } from '@/ui/results/resultScreen';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { OpenBillsDialogOrganism } from '../OpenBillsDialogOrganism';
import type { PaymentMean } from '../paymentMeans';
import * as types from '../paymentResultTypes';
import { config } from './paymentFeedbacks';
import * as tags from './paymentFeedbackTags';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    FeedbackChangePaymentMethod: {
      type: string;
      /** The customer, or the contract concerned. */
      userInfo?: Partial<Pick<UserInfo, 'isCompany' | 'unpaidPaymentFlag'>>;
      /** The new payment mean. */
      optionSelected?: PaymentMean;
      /** What a call is to be about. */
      context?: { scope?: CallContext['context'] };
      childParams?: { reason?: string };
      changePaymentInfo?: object;
      tagName?: string;
      tagFlow?: string;
    };
  }
}

/** What is reported when the notice of an open bill comes up, and when its button is pressed. */
const meanNotices = {
  showBillet: [
    tags.tagBSChangePaymentMeanSuccessfullyChangedShowBillet,
    tags.tagBSClickChangePaymentMeanSuccessfullyChangedShowBillet,
  ],
  generateBillet: [
    tags.tagBSChangePaymentMeanSuccessfullyChangedGenerateBillet,
    tags.tagBSClickChangePaymentMeanSuccessfullyChangedGenerateBillet,
  ],
  mayChargeAgain: [
    tags.tagBSChangePaymentMeanSuccessfullyChangedConfirmation,
    tags.tagBSClickChangePaymentMeanSuccessfullyChangedConfirmation,
  ],
} as const;
const cardNotices = {
  ...meanNotices,
  showBillet: [
    tags.tagBSCreditCardSuccessfullyChangedShowBillet,
    tags.tagBSClickCreditCardSuccessfullyChangedShowBillet,
  ],
  mayChargeAgain: [
    tags.tagBSCreditCardSuccessfullyChangedConfirmation,
    tags.tagBSClickCreditCardSuccessfullyChangedConfirmation,
  ],
} as const;

function noticeOf({ type, userInfo, optionSelected }: Routes['FeedbackChangePaymentMethod']) {
  if (!userInfo?.unpaidPaymentFlag?.isOverdued) return 'showBillet';
  const isCard = type === types.CHANGE_CREDIT_CARD_SUCCESS || optionSelected === 'creditcard';
  return isCard ? 'mayChargeAgain' : 'generateBillet';
}

/** The outcome of a change of payment, or why there can be none now. */
export function FeedbackChangePaymentMethod(props: ScreenProps<'FeedbackChangePaymentMethod'>) {
  const { params } = props.route;
  const { type, userInfo, childParams } = params;
  const isCompany = useAuthentication().userInfo?.isCompany ?? false;
  const { tagView } = useAnalytics();
  const billSheet = useRef<SheetRef>(null);
  const talkSheet = useRef<SheetRef>(null);

  const tellChatNotAvailable = (reason?: string, button?: string) =>
    button === undefined
      ? tags.tagVisualizeBSChatNotAvailable(reason, isCompany)
      : tags.tagClickBSChatNotAvailable(button, reason, isCompany);
  const notice = noticeOf(params);
  const [tagOpen, tagPress] = (
    type === types.CHANGE_CREDIT_CARD_SUCCESS ? cardNotices : meanNotices
  )[notice];

  return (
    <>
      <ResultScreen
        {...props}
        row={
          Object.hasOwn(config, type)
            ? {
                ...config[type as keyof typeof config],
                exitTestID: `${type}_EXIT_BUTTON`,
                onPressTopButtonTagId: 'btn_ligar_zelto',
                onChatNotAvailable: (_, reason, button) => tellChatNotAvailable(reason, button),
              }
            : undefined
        }
        extra={{
          remindOfOpenBill() {
            const status = userInfo?.unpaidPaymentFlag?.paymentStatus;
            if (normalizeString(status) === 'delayed') billSheet.current?.open();
          },
          offerToTalk: () => talkSheet.current?.open(),
        }}
      />
      <OpenBillsDialogOrganism
        refRBSheet={billSheet}
        notice={notice}
        tagOpen={tagOpen}
        tagPress={(caption) => tagPress(caption, isCompany)}
      />
      <TalkToCompanySheet
        refRBSheet={talkSheet}
        chat={{ userFlow: chatFlows.PAYMENT_METHOD_CHANGE }}
        onOpen={() => {
          if (childParams?.reason) tagView(`_${childParams.reason}`);
        }}
        onChatNotAvailable={tellChatNotAvailable}
      />
    </>
  );
}
