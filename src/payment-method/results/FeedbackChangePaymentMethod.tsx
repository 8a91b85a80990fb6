import { useRef } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import type { CallContext, UserInfo } from '@/core/store/records';
import { chatFlows, useAnalytics } from '@/hooks';
import { TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { ResultScreen } from '@/ui/results/resultScreen';
import type { SheetRef } from '@/ui/sheets/Sheet';

import type { PaymentMean } from '../paymentMeans';
import { CHANGE_CREDIT_CARD_SUCCESS } from '../paymentResultTypes';
import { config } from './methodResults';
import { meanEvent } from './methodResultTags';
import { DelayedBillSheet } from './OpenBillSheet';
import type { Context, Row } from './resultRows';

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

/** The outcome of a change of payment, or why there can be none now. */
export function FeedbackChangePaymentMethod(props: ScreenProps<'FeedbackChangePaymentMethod'>) {
  const { type, userInfo, optionSelected, childParams } = props.route.params;
  const row: Row<Context> = Object.hasOwn(config, type) ? config[type as keyof typeof config] : {};
  const { tagView } = useAnalytics();
  const talkSheet = useRef<SheetRef>(null);

  return (
    <>
      <ResultScreen
        {...props}
        row={{
          ...row,
          exitTestID: `${type}_EXIT_BUTTON`,
          onPressTopButtonTagId: 'btn_ligar_zelto',
          chatNoticeEvent: meanEvent,
        }}
        extra={{ offerToTalk: () => talkSheet.current?.open() }}
      />
      <DelayedBillSheet
        flag={userInfo?.unpaidPaymentFlag}
        newMean={type === CHANGE_CREDIT_CARD_SUCCESS ? 'creditcard' : optionSelected}
        tags={row.openBillTags}
      />
      <TalkToCompanySheet
        refRBSheet={talkSheet}
        chat={{ userFlow: chatFlows.PAYMENT_METHOD_CHANGE }}
        onOpen={() => {
          if (childParams?.reason) tagView(`_${childParams.reason}`);
        }}
        chatNoticeEvent={meanEvent}
      />
    </>
  );
}
