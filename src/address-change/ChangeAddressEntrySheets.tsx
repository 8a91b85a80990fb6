import { chatFlows } from '@/ui/contact/chatFlows';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';

import type { useChangeAddressProduct } from './useChangeAddressProduct';

type Props = {
  entry: ReturnType<typeof useChangeAddressProduct>;
  /** The customer has dismissed a sheet. */
  onClose?: () => void;
};

/** Offers to repeat whichever of the two checks before a change of address has failed. */
export function ChangeAddressEntrySheets({ entry, onClose }: Props) {
  const sheets = { attemptsRetryTimes: 2, userFlow: chatFlows.ADDRESS_CHANGE, onClose };
  return (
    <>
      <NetworkErrorCallOrChatDialogOrganism
        {...sheets}
        refRBSheetError={entry.refRBSheetChangeAddress}
        onPressRetry={entry.navigateToChangeAddressStack}
      />
      <NetworkErrorCallOrChatDialogOrganism
        {...sheets}
        refRBSheetError={entry.refRBSheetBlockByOrder}
        onPressRetry={() => entry.handleFetchBlockByOrderType()}
      />
    </>
  );
}
