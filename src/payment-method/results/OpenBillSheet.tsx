import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { normalizeString } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';
import type { UnpaidPaymentFlag } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { PaymentMethodDialog } from '../choice/PaymentMethodDialog';
import type { PaymentMean } from '../paymentMeans';
import { findOpenBill, noticeOf, type OpenBillNotice, openBillNotices } from './openBill';

const DELAY = 400;

type Props = {
  notice: OpenBillNotice;
  tagId?: string;
  onOpen?: () => void;
  onClose?: () => void;
  onPress?: (caption: string) => void;
};

/** Reminds of a bill from before the change. It comes up by itself, once the result below it has been seen. */
export function OpenBillSheet({ notice, tagId, onOpen, onClose, onPress }: Props) {
  const navigation = useNavigation<Navigation>();
  const sheet = useRef<SheetRef>(null);
  useEffect(() => {
    const timer = setTimeout(() => sheet.current?.open(), DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { text, button, testID, leave } = openBillNotices[notice];
  return (
    <PaymentMethodDialog
      refRBSheet={sheet}
      height={240}
      tagId={tagId}
      onOpen={onOpen}
      onClose={onClose}
      title={texts.getHaveOpenBillsText()}
      content={text}
      buttonsContent={
        <ButtonPrimaryV2
          title={button}
          testID={testID}
          tagId={tagId && `${tagId}_btn_seguir`}
          onPress={() => {
            onPress?.(button);
            leave(navigation);
          }}
        />
      }
    />
  );
}

/** What is reported when a notice comes up, and when its button is pressed. */
export type OpenBillTags = Partial<
  Record<
    OpenBillNotice,
    readonly [onOpen: () => void, onPress: (caption: string, isCompany?: boolean) => void]
  >
>;
type DelayedBillProps = {
  flag?: UnpaidPaymentFlag;
  newMean?: PaymentMean;
  /** Of the result; without them it has no reminder. */
  tags?: OpenBillTags;
};

/** The same after a result that knows of the bill only what the customer's record says. */
export function DelayedBillSheet({ flag, newMean, tags }: DelayedBillProps) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const bill = findOpenBill(useSelector(({ contract }) => contract.contract));
  const overdueNotice = newMean === 'creditcard' ? 'mayChargeAgain' : 'generateBillet';
  const notice = bill && noticeOf(bill, flag?.isOverdued, overdueNotice);
  const [onOpen, onPress] = (notice && tags?.[notice]) ?? [];
  if (!notice || !onPress || normalizeString(flag?.paymentStatus) !== 'delayed') return null;
  return (
    <OpenBillSheet
      notice={notice}
      onOpen={onOpen}
      onPress={(caption) => onPress(caption, isCompany)}
    />
  );
}
