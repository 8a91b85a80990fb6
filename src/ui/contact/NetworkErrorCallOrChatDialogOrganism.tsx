import { type RefObject, useRef } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';

import { NetworkErrorDialogOrganism } from '../sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '../sheets/Sheet';
import { ChatNotices } from './ChatNotices';
import { type ChatStartOptions, useChat } from './useChat';

type Props = Pick<ChatStartOptions, 'userFlow' | 'existingProtocol'> & {
  refRBSheetError: RefObject<SheetRef | null>;
  /** The operation to repeat. */
  onPressRetry?: () => unknown;
  attemptsRetryTimes?: number;
  /** The retry sheet has come up. */
  onOpen?: () => void;
  /** The customer has dismissed one of the sheets. */
  onClose?: () => void;
  outlinedButtonTestID?: string;
  tagId?: string;
  /** Analytics of the call and of the chat button, for callers without a `tagId`. */
  onPressSecondaryTag?: () => void;
  onPressTertiaryTag?: () => void;
};

/** The retry sheet that offers a chat or a call once the retries are used up. */
export function NetworkErrorCallOrChatDialogOrganism(props: Props) {
  const { userFlow, existingProtocol, tagId, onPressTertiaryTag } = props;
  const { getConfigAsBoolean } = useRemoteConfig();
  const notAvailableSheet = useRef<SheetRef>(null);
  const chat = useChat(notAvailableSheet);
  const onClose = (reason?: string) => {
    if (reason) props.onClose?.();
  };
  return (
    <>
      <NetworkErrorDialogOrganism
        refRBSheet={props.refRBSheetError}
        onPressPrimary={props.onPressRetry ?? (() => {})}
        attemptsRetryTimes={props.attemptsRetryTimes ?? 1}
        chatButton={getConfigAsBoolean(configNames.ENABLE_CHAT)}
        outlinedButtonTestID={props.outlinedButtonTestID ?? 'outlinedButtonTestID'}
        tagId={tagId}
        onPressSecondaryTag={props.onPressSecondaryTag}
        onPressTertiary={() => {
          if (!tagId) onPressTertiaryTag?.();
          void chat.fetchInitialQueuePosition({ userFlow, existingProtocol });
        }}
        onOpen={props.onOpen}
        onClose={onClose}
      />
      <ChatNotices chat={chat} refRBSheet={notAvailableSheet} tagId={tagId} onClose={onClose} />
    </>
  );
}
