/*
 * Offers a chat or a phone call in a bottom sheet and reports its opening, its closing and the
 * choice made. The chat option asks `useChat` for a conversation; when none can start,
 * `ChatNotices` explains it in a second sheet, fed by the same hook. The caller holds the handle
 * of the menu, while the handle of the second sheet stays in here.
 */
import { type RefObject, useRef } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { openDeviceDialer } from '@/core/contact/callCompany';

import { OutlineMessage, OutlinePhone } from '../icons/Icon';
import { CustomerServiceBottomSheet } from '../sheets/CustomerServiceBottomSheet';
import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import { type ChatNoticeEvent, ChatNotices } from './ChatNotices';
import { type ChatStartOptions, useChat } from './useChat';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  /** What the conversation is about. */
  chat: ChatStartOptions;
  onOpen?: () => void;
  /**
   * Without it `ChatNotices` reports neither the opening of its sheet nor the buttons.
   */
  chatNoticeEvent?: ChatNoticeEvent;
};

const tag = 'modal_falar_com_a_zelto';

/** Those who take care of customers about to leave. */
export const retentionChat: ChatStartOptions = {
  userFlow: 'Operador_de_Call_Center_Retencao',
  isCancelling: true,
};

/** "Falar com a Zelto": in writing or by phone. */
export function TalkToCompanySheet({ refRBSheet, chat, onOpen, chatNoticeEvent }: Props) {
  // The hook opens the sheet through this ref and `ChatNotices` attaches it, so both must get the
  // same one.
  const notAvailableSheet = useRef<SheetRef>(null);
  const conversation = useChat(notAvailableSheet);
  const { tagView, tagClose, tagClick } = useAnalytics();
  // Makes a press handler: it tags, closes the menu, then acts without waiting for the result. The
  // chat option is tagged `modal_falar_com_a_zelto_btn_chat_com_atendente`.
  const option = (button: string, act: () => unknown) => () => {
    tagClick(`${tag}_btn_${button}`);
    refRBSheet.current?.close();
    void act();
  };
  return (
    <>
      <CustomerServiceBottomSheet
        refRBSheet={refRBSheet}
        onOpen={() => {
          tagView(tag);
          onOpen?.();
        }}
        onClose={() => tagClose(tag)}
        bottomMenuOptions={[
          {
            title: texts.getGoToChatText(),
            leftIcon: OutlineMessage,
            onPress: option('chat_com_atendente', () =>
              conversation.fetchInitialQueuePosition(chat),
            ),
          },
          {
            title: texts.getGoToPhonetWithAssistantText(),
            leftIcon: OutlinePhone,
            onPress: option('falar_ao_telefone', openDeviceDialer),
          },
        ]}
        footerText={texts.getRetentionCustomerServiceHoursText()}
      />
      <ChatNotices chat={conversation} refRBSheet={notAvailableSheet} event={chatNoticeEvent} />
    </>
  );
}
