/*
 * Holds the small actions from which the result tables build their buttons. An action is a
 * function of the screen's context, and `steps` chains several into one. The chain does not wait
 * for promises: a later action starts while an earlier call or chat may still be under way, and an
 * action that throws stops those behind it.
 */
import { callSpecialist, contextMapping, openDeviceDialer } from '@/core/contact/callCompany';
import { exitToHome } from '@/core/navigation/exits';
import type { Routes } from '@/core/navigation/navigation';
import { protocolNumberOf } from '@/repairs/visit';
import { chatFlows } from '@/ui/contact/chatFlows';
import type { ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';

export type Context = ResultContext<Routes['ChangeAddressFeedback']> & {
  openRequestHistory: () => void;
};
export type Row = ResultRow<Context> & {
  /** What the analytics call the screen while it shows this result, and a view to report there. */
  screenName?: string;
  viewName?: string;
};
export type Action = (context: Context) => void;

/** One after the other. */
export const steps =
  (...actions: Action[]): Action =>
  (context) =>
    actions.forEach((action) => action(context));

export const tag =
  (id: string): Action =>
  ({ analytics }) =>
    analytics.tagClick(id);

export const home: Action = ({ navigation }) => exitToHome(navigation);
export const dial: Action = () => void openDeviceDialer();
export const callSheet: Action = ({ askToCall }) => askToCall();
export const callWithContext: Action = ({ gpon }) =>
  void callSpecialist(gpon, contextMapping.changeAddress);
/**
 * The protocol may arrive as a whole record. `protocolNumberOf` reduces it, so { number: '123',
 * date: '26/12/2026' } is sent as '123'.
 */
export const chat: Action = ({ startChat, params }) =>
  void startChat({
    userFlow: chatFlows.ADDRESS_CHANGE,
    existingProtocol: protocolNumberOf(params.existingProtocol),
  });

export const tagClickChatSpecialist = tag(`btn_${texts.getChatSpecialistText()}`);
/**
 * Reports before going home, so the click belongs to the result being left.
 */
export const leave = steps(tag('btn_sair'), home);

/** The top button of a result that only a call can take further. */
export const callButton = (onPressTopButton: Action, onConfirmAction?: Action): Row => ({
  topButtonTitle: texts.getCallExpertText(),
  topButtonType: 'secondary',
  onPressTopButton,
  onConfirmAction,
});
