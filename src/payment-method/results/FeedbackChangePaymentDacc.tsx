import { useRef } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { normalizeString } from '@/core/format/text';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ResultScreen } from '@/ui/results/resultScreen';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import * as tags from '../bankDebitTags';
import { OpenBillsDialogOrganism } from '../OpenBillsDialogOrganism';
import { config } from './daccResults';

/** The outcome of a change of bank data. */
export function FeedbackChangePaymentDacc(props: ScreenProps<'FeedbackChangePaymentDacc'>) {
  const { navigation, route } = props;
  const { type, userInfo } = route.params;
  const { isOverdued, paymentStatus } = userInfo?.unpaidPaymentFlag ?? {};
  const callSheet = useRef<SheetRef>(null);
  const billsSheet = useRef<SheetRef>(null);
  // Below a result that stands alone there is nothing to go back to.
  useHardwareBack(navigation.getState().index === 0 ? () => exitToPayments(navigation) : undefined);

  return (
    <>
      <ResultScreen
        navigation={navigation}
        route={route}
        row={Object.hasOwn(config, type) ? config[type as keyof typeof config] : undefined}
        extra={{
          askToCall: () => callSheet.current?.open(),
          remindOfOpenBills: () => {
            if (normalizeString(paymentStatus) === 'delayed') billsSheet.current?.open();
          },
        }}
      />
      <OpenBillsDialogOrganism
        refRBSheet={billsSheet}
        {...(isOverdued
          ? {
              notice: 'generateBillet',
              tagOpen: tags.tagBSSuccessChangeDaccGenerateBillet,
              tagPress: tags.tagClickSuccessChangeDaccGenerateBillet,
            }
          : {
              notice: 'showBillet',
              tagOpen: tags.tagBSSuccessChangeDaccShowBillet,
              tagPress: tags.tagClickSuccessChangeDaccShowBillet,
            })}
      />
      <DefaultDialogOrganism
        refRBSheet={callSheet}
        title={texts.getFollowUpCallText()}
        titleFontSize={20}
        subTitle={texts.getProceedToCallDescriptionText()}
        onOpen={tags.tagScreenModalCallToSpecialistDacc}
        primaryButtonText={texts.getCallExpertText()}
        onPressPrimary={() => {
          tags.tagClickModalCallToSpecialistDacc();
          void openDeviceDialer();
        }}
      />
    </>
  );
}
