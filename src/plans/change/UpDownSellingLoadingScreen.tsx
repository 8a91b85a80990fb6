/*
 * Shows a waiting page while a hook fetches what can be done with the plan, and leads the customer
 * out when that is given up. The fetch starts through useWhenShown, and a failure can be retried
 * from the error sheet. Closing that sheet, confirming the exit prompt and coming back to this
 * page all end in leave, which picks the destination from the route params.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToTab } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { chatFlows, useAuthentication } from '@/hooks';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { ExitPromptDialogOrganism } from '@/ui/sheets/ExitPromptDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { tagClickUpDownBS, tagUpDownLoadingScreen } from './planTags';
import { UpDownSellingLoadingTemplate } from './UpDownSellingLoadingTemplate';
import { useUpDownSelling } from './useUpDownSelling';

/** Every change of plan begins here. */
export function UpDownSellingLoadingScreen(props: ScreenProps<'UpDownSellingLoading'>) {
  const { navigation } = props;
  const { prevScreen, productDetail, goBackToProductDetailsEnabled } = props.route.params;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { fetchUpDownSelling, errorSheet } = useUpDownSelling(props);
  const exitSheet = useRef<SheetRef>(null);
  const askToLeave = () => exitSheet.current?.open();

  // A product in the params wins and opens its detail page. Otherwise only ProductsStack is kept
  // as the destination: any other prevScreen, or none, ends in HomeStack.
  function leave() {
    if (productDetail)
      exitToTab(navigation, 'ProductsStack', {
        screen: 'ProductDetail',
        params: { productDetail },
      });
    else exitToTab(navigation, prevScreen === 'ProductsStack' ? prevScreen : 'HomeStack');
  }
  // Where the header offers an exit, the hardware back asks first as well; without that header it
  // leaves at once.
  useHardwareBack(goBackToProductDetailsEnabled ? askToLeave : leave);

  useWhenShown(() => {
    void fetchUpDownSelling();
    tagUpDownLoadingScreen(isCompany);
  });

  // Once it has led on, nothing is left to wait for: whoever comes back is on the way out.
  const passThrough = useEffectEvent(leave);
  useEffect(() => {
    // A local variable is enough, as changing it need not draw anything. The first focus finds
    // false and passes; a blur followed by a focus calls leave.
    let hasLedOn = false;
    const stops = [
      navigation.addListener('blur', () => {
        hasLedOn = true;
        exitSheet.current?.close();
      }),
      navigation.addListener('focus', () => hasLedOn && passThrough()),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  return (
    <>
      <UpDownSellingLoadingTemplate
        header={goBackToProductDetailsEnabled && <ActionBarExit onPressExit={askToLeave} />}
      />
      <ExitPromptDialogOrganism
        refRBSheet={exitSheet}
        subTitle={texts.getRequestCompletionNotPossibleMessageText()}
        onPressPrimary={leave}
      />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={errorSheet}
        userFlow={chatFlows.UPGRADE}
        onPressRetry={() => {
          tagClickUpDownBS(texts.getTryAgainText(), isCompany);
          return fetchUpDownSelling();
        }}
        onPressSecondaryTag={() => tagClickUpDownBS(texts.getCallExpertText(), isCompany)}
        onPressTertiaryTag={() => tagClickUpDownBS(texts.getChatSpecialistText(), isCompany)}
        onClose={leave}
      />
    </>
  );
}
