/*
 * Runs the availability check for the address in the route params and goes on to whatever the
 * verdict leads to. Showing the screen starts the request, and its answer goes to `followVerdict`
 * together with the address that was asked about. A failed check opens the sheet with retry and
 * contact options; closing that sheet and pressing hardware back leave in the same way.
 */
import { clickTag, screenTag } from '@/core/analytics/tagTable';
import { useHardwareBack } from '@/core/navigation/back';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { chatFlows } from '@/hooks';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { WaitingPage } from '@/ui/frames/WaitingPage';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { checkAddressChangeAvailability } from './checkServices';
import { followVerdict } from './followVerdict';

const event = 'app_ptv_mudanca_endereco_aguarde';
const tagScreenChangeAddressLoading = screenTag(event);
const tagClickBSChat = clickTag(event, event);

/** Waits while the company finds out whether the contract can move to the new address. */
export function ChangeAddressLoadingScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressLoading'>) {
  const {
    run: fetchChangeAddress,
    retry,
    refRBSheet,
  } = useRetryableRequest(checkAddressChangeAvailability, {
    // `followVerdict` throws on an answer it can't use, and that ends in the retry sheet just like
    // a failed request.
    onAnswer: (answer, address) => followVerdict(navigation, answer, address),
  });
  useWhenShown(() => {
    tagScreenChangeAddressLoading();
    void fetchChangeAddress(route.params);
  });
  const leave = () => goBackOrHome(navigation);
  useHardwareBack(leave);

  return (
    <WaitingPage message={texts.getSearchingAvailablePlansText()}>
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={refRBSheet}
        onPressRetry={retry}
        attemptsRetryTimes={1}
        userFlow={chatFlows.ADDRESS_CHANGE}
        onPressSecondaryTag={() => tagClickBSChat(texts.getCallExpertText())}
        onPressTertiaryTag={() => tagClickBSChat(texts.getChatSpecialistText())}
        onClose={leave}
      />
    </WaitingPage>
  );
}
