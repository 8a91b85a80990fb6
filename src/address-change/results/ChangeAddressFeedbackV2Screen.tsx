/*
 * Draws one result of the address change from a configuration. The route's `option` names a config
 * class; `getTemplateConfig` gets that option with the chat handler, the navigation, the analytics
 * and `keyValues`, and what it returns is spread into `DynamicFeedbackV2` as props. The chat hook
 * and `ChatNotices` have to share the same sheet ref, which is why it is created once and handed
 * to both.
 */
import { createRef, useState } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { chatFlows, useAnalytics, useChat } from '@/hooks';
import { ChatNotices } from '@/ui/contact/ChatNotices';
import { OutlineMessageAlert } from '@/ui/icons/Icon';
import { DynamicFeedbackV2 } from '@/ui/results/DynamicFeedbackV2';
import {
  DynamicFeedbackV2BaseConfig,
  templateConfigs,
} from '@/ui/results/DynamicFeedbackV2BaseConfig';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

type Params = { onClickChatSpecialist: () => void };

/** The current speed cannot be had at the new address: an agent settles the plan. */
class ChangeAddressRedirectCallCenterConfig extends DynamicFeedbackV2BaseConfig<Params> {
  createConfig() {
    // Reports the tag first and acts second, so the click is sent before the action can leave the
    // screen. What `act` returns, a promise included, is dropped.
    const tagged = (tag: string, act: () => unknown) => () => {
      this.getAnalytics().tagClick(tag);
      act();
    };
    return {
      image: <OutlineMessageAlert />,
      title: 'A velocidade atual não está disponível na nova região.',
      extraMessage: 'Entre em contato com a gente para acertarmos seu plano no novo endereço.',
      topButtonTitle: texts.getGoToAssistantChatText(),
      onPressTopButton: tagged('btn_falar_pelo_chat', this.getParams().onClickChatSpecialist),
      middleButtonTitle: texts.getCallExpertText(),
      onPressMiddleButton: tagged('btn_ligar_pra_zelto', openDeviceDialer),
      bottomButtonTitle: texts.getGoHomeText(),
      onPressBottomButton: tagged('btn_ir_pra_tela_inicial', () =>
        exitToHome(this.getNavigation()),
      ),
    };
  }
}

/**
 * The keys double as option names, since the type below is derived from them: a new entry here
 * becomes a valid `option` without further edits.
 */
const configs = { CHANGE_ADDRESS_REDIRECT_TO_CALL_CENTER: ChangeAddressRedirectCallCenterConfig };
export type EnumChangeAddressFeedbackOption = keyof typeof configs;
const getTemplateConfig = templateConfigs<Params, EnumChangeAddressFeedbackOption>(configs);

export function ChangeAddressFeedbackV2Screen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressFeedbackV2'>) {
  // The route can be opened without params, as the results test does. The three values are then
  // undefined and are passed on that way.
  const { option, childParams, keyValues } = route.params ?? {};
  const analytics = useAnalytics();
  // As state, since the result is built while drawing.
  const [chatSheet] = useState(() => createRef<SheetRef>());
  const chat = useChat(chatSheet);
  useHardwareBack(() => goBackOrHome(navigation));

  const onClickChatSpecialist = () =>
    void chat.fetchInitialQueuePosition({
      userFlow: chatFlows.ADDRESS_CHANGE,
      existingProtocol: childParams?.existingProtocol,
    });
  return (
    <>
      <DynamicFeedbackV2
        {...getTemplateConfig(option, { onClickChatSpecialist }, navigation, analytics, keyValues)}
      />
      <ChatNotices chat={chat} refRBSheet={chatSheet} />
    </>
  );
}
