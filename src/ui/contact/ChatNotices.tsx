import type { RefObject } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { useAuthentication } from '@/core/session/Authentication';

import {
  ChatNotAvailableDialogOrganism,
  type ChatNotAvailableDialogOrganismProps,
} from '../sheets/ChatNotAvailableDialogOrganism';
import { LoadingOverlay } from '../sheets/LoadingOverlay';
import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import { tagClickBSChatNotAvailable, tagVisualizeBSChatNotAvailable } from './chatNotAvailableTags';
import type { UseChatResult } from './useChat';

/** The analytics event under which the sheet "no chat now" and its buttons are reported. */
export type ChatNoticeEvent = string | ((isCompany?: boolean) => string);

type Props = Pick<ChatNotAvailableDialogOrganismProps, 'tagId' | 'onClose'> & {
  chat: UseChatResult;
  /** The handle that `useChat` was given. */
  refRBSheet: RefObject<SheetRef | null>;
  event?: ChatNoticeEvent;
  /** What the sheet's button does in place of `dial`; `tagCall` reports the press under `event`. */
  call?: (tagCall: () => void) => void;
};

function dial(tagCall: () => void) {
  void openDeviceDialer();
  tagCall();
}

/** What a screen shows while a conversation is being started, and when it cannot be. */
export function ChatNotices({ chat, refRBSheet, event, call = dial, ...sheet }: Props) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const type = chat.notAvailabilityType;
  const name = typeof event === 'function' ? event(isCompany) : event;
  const tagClick = (caption: string) =>
    name && tagClickBSChatNotAvailable(name, caption, type, isCompany);
  return (
    <>
      <ChatNotAvailableDialogOrganism
        {...sheet}
        refRBSheet={refRBSheet}
        titleMessage={chat.notAvailabilityMessageTitle}
        message={chat.notAvalabilityMessage}
        onClickCallSpecialist={() => call(() => tagClick(texts.getCallExpertText()))}
        {...(name && {
          onOpen: () => tagVisualizeBSChatNotAvailable(name, type, isCompany),
          onClose: () => tagClick(texts.getQuitText()),
        })}
      />
      <LoadingOverlay isVisible={chat.loading} />
    </>
  );
}
