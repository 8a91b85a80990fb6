import type { RefObject } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';

import { ChatNotAvailableDialogOrganism } from '../sheets/ChatNotAvailableDialogOrganism';
import { LoadingOverlay } from '../sheets/LoadingOverlay';
import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import type { useChat } from './useChat';

type Props = {
  chat: ReturnType<typeof useChat>;
  /** The handle that `useChat` was given. */
  refRBSheet: RefObject<SheetRef | null>;
  /** Told when the sheet "no chat now" opens, and then which of its buttons is pressed. */
  onNotAvailable?: (type: string | undefined, button?: string) => void;
};

/** What a screen shows while a conversation is being started, and when it cannot be. */
export function ChatNotices({ chat, refRBSheet, onNotAvailable }: Props) {
  const tell = (button?: string) => onNotAvailable?.(chat.notAvailabilityType, button);
  return (
    <>
      <ChatNotAvailableDialogOrganism
        refRBSheet={refRBSheet}
        titleMessage={chat.notAvailabilityMessageTitle}
        message={chat.notAvalabilityMessage}
        onClickCallSpecialist={() => {
          void openDeviceDialer();
          tell(texts.getCallExpertText());
        }}
        onOpen={() => tell()}
        {...(onNotAvailable && { onClose: () => tell(texts.getQuitText()) })}
      />
      <LoadingOverlay isVisible={chat.loading} />
    </>
  );
}
