import { createRef, useState } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { retentionChat, TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { DynamicFeedbackV2 } from '@/ui/results/DynamicFeedbackV2';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { BottomSheetCancellation, FINAL_SHEET_TAG } from '../steps/BottomSheetCancellation';
import { giveUp } from '../steps/cancelExits';
import { getCardForDOM, useDueDay } from '../steps/dueDay';
import { useCancellation } from '../steps/useCancellation';
import { getTemplateConfig } from './retentionConfigs';

/** At each turn of a cancellation: something better than leaving. The option says what. */
export function CancellationFeedbackScreen(props: ScreenProps<'CancelationFeedback'>) {
  const navigation = props.navigation as Navigation;
  const { option, childParams, keyValues } = props.route.params ?? {};
  const analytics = useAnalytics();
  const { tagClick, tagView } = analytics;
  const cancellation = useCancellation();
  const dueDay = useDueDay(childParams?.infos);
  // As state, since the handlers that open them are bound while drawing.
  const [talkSheet] = useState(() => createRef<SheetRef>());
  const [finalSheet] = useState(() => createRef<SheetRef>());

  const params = {
    ...childParams,
    refBottomSheet: talkSheet,
    refBottomSheetCancellation: finalSheet,
    contracts: cancellation.contracts,
    onCancellation: cancellation.onPressCancel,
  };
  const result = getTemplateConfig(option, params, navigation, analytics, keyValues);
  useHardwareBack(result.onPressHeaderBackButton);

  function talk() {
    tagClick('btn_falar_com_a_zelto');
    talkSheet.current?.open();
  }

  function stay() {
    tagClick(`${FINAL_SHEET_TAG}_btn_desistir_do_cancelamento`);
    giveUp(navigation);
  }

  function confirm() {
    tagClick('btn_confirmar_cancelamento');
    tagClick(`${FINAL_SHEET_TAG}_btn_confirmar_cancelamento`);
    if (childParams) cancellation.onConfirmCancellation(childParams);
  }

  return (
    <>
      <DynamicFeedbackV2 key={option} {...result} />
      <TalkToCompanySheet
        refRBSheet={talkSheet}
        chat={retentionChat}
        onOpen={() => childParams?.reason && tagView(`_${childParams.reason}`)}
      />
      <BottomSheetCancellation
        refRBSheet={finalSheet}
        middleContent={getCardForDOM(dueDay)}
        onPressSpeakWithZelto={talk}
        onPressGiveUpCancellation={stay}
        onPressConfirmCancellation={confirm}
      />
      <LoadingOverlay isVisible={cancellation.loadingCancel || cancellation.isCancellingLoading} />
    </>
  );
}
