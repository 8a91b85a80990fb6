import { createRef, useState } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { retentionChat, TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { DynamicFeedbackV2 } from '@/ui/results/DynamicFeedbackV2';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { getUnblockServicesFeedbackConfig } from './unblockServicesResults';

/** How a request to unlock services stands. */
export function UnblockServicesFeedbackScreen({
  navigation,
  route,
}: ScreenProps<'UnblockServicesFeedback'>) {
  const { option, keyValues } = route.params;
  const analytics = useAnalytics();
  // As state, since the result is built while drawing.
  const [talkSheet] = useState(() => createRef<SheetRef>());
  // Below a success lies the request, which is not to be sent again.
  useHardwareBack(option === 'SUCCESS' ? () => {} : undefined);

  const talkToCompany = () => talkSheet.current?.open();
  const result = getUnblockServicesFeedbackConfig(
    option,
    { talkToCompany },
    navigation,
    analytics,
    keyValues,
  );
  return (
    <>
      <DynamicFeedbackV2 {...result} />
      <TalkToCompanySheet refRBSheet={talkSheet} chat={retentionChat} />
    </>
  );
}
