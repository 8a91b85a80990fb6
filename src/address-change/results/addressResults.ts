/*
 * Maps a result type to the row that describes its screen: texts, image, buttons and what they do.
 * Rows with much in common spread a shared base and then add or replace fields, so the spread has
 * to come first or the base would win. The actions are built when the module loads, but they
 * receive the screen's context only when they run.
 */
import { reflow } from '@/core/format/text';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as result from '../changeAddressResultTypes';
import {
  callButton,
  callSheet,
  callWithContext,
  chat,
  dial,
  home,
  leave,
  type Row,
  steps,
  tag,
  tagClickChatSpecialist,
} from './resultActions';
import * as tags from './resultTags';

const chatText = texts.getChatSpecialistText();
/**
 * Reports the chat click under the "not possible" event. The wrapper fixes the text and ignores
 * the context that `steps` passes in.
 */
const tagChatNotPossible = () => tags.tagClickCallSpecialistNotPossibleChangeAddress(chatText);

/**
 * Base for addresses that cannot be served; the rows add their own name and texts. The call button
 * reports the click and asks first, and `callWithContext` runs once the customer confirms.
 */
const outOfReach: Row = {
  image: images.insucesso,
  ...callButton(steps(tag('btn_ligar_zelto'), callSheet), callWithContext),
  onPressChatButton: steps(tagClickChatSpecialist, chat),
  onLeaveButtonClick: leave,
};

/**
 * The variant ends up in the event name, so '2' reports under
 * "app_ptv_mudanca_endereco_alterar_ligue_2". The chat button is left to the rows, because they
 * report it under different events.
 */
function otherPlan(variant: '1' | '2'): Row {
  const tagClick = (text: string) => () =>
    tags.tagClickCallSpecialistSpeedOrPriceUnavailable(text, variant);
  return {
    image: images.insucesso,
    ...callButton(steps(tagClick(texts.getCallExpertText()), callSheet), callWithContext),
    onLeaveButtonClick: steps(tagClick(texts.getQuitText()), home),
    // The view is reported here because these rows carry no `screenName`; a test expects it to go
    // out exactly once.
    onMountAction: () => tags.tagScreenChangeAddressSpeedOrPriceUnavailable(variant),
  };
}

/**
 * Base for the three results about existing fibre. The legacy row keeps this `screenName` and adds
 * a `viewName`, while the one in progress replaces name and subtitle. The top button opens the
 * dialer at once, as no confirm action is given.
 */
const hasFibre: Row = {
  screenName: 'ja_tem_instalacao_insucesso',
  image: images.erro,
  title: texts.getChangeAddressIsNotPossibleText(),
  subtitle: reflow(texts.getChangeAddressHasFiberInstalledText()),
  extraMessage: texts.getSupportCallUsText(),
  ...callButton(steps(tag('btn_ligar_zelto'), dial)),
  chatButtonType: 'hyperlink',
  onPressChatButton: steps(tagClickChatSpecialist, chat),
  onLeaveButtonClick: leave,
};

/** Why the contract cannot move to the address that was asked for. */
export const addressResults: Record<string, Row> = {
  [result.NOT_FOUND_COMPLEMENT]: {
    image: images.Alert,
    title: texts.getNotFoundComplementTitleText(),
    subtitle: texts.getNotFoundComplementContentText(),
    topButtonTitle: texts.getGoToAssistantChatText(),
    onPressTopButtonTagId: 'btn_falar_chat',
    onPressTopButton: steps(tagChatNotPossible, chat),
    bottomButtonTitle: texts.getCallZeltoText(),
    bottomButtonType: 'secondary',
    onPressBottomButtonTagId: 'btn_ligar_pra_zelto',
    onPressBottomButton: dial,
    thirdButtonTitle: texts.getGoToInitialScreenText(),
    onPressThirdButtonTagId: 'btn_ir_tela_inicial',
    onPressThirdButton: home,
    onLeaveButtonClick: home,
  },
  [result.CHANGE_ADDRESS_WITHOUT_ADDRESSID]: {
    ...outOfReach,
    screenName: 'nao_e_possivel_alteracao_endereco',
    title: texts.getCannotChangeAddressText(),
    subtitle: texts.getCannotFindYourAddressText(),
  },
  [result.CHANGE_ADDRESS_FIBER_UNAVAILABLE]: {
    ...outOfReach,
    screenName: 'regiao_sem_fibra_insucesso',
    title: texts.getThereIsNoFiberInThisRegionText(),
    subtitle: texts.getFiberNotAvailableAtThisAddressText(),
  },
  [result.CHANGE_ADDRESS_SPEED_DOWNGRADE]: {
    ...otherPlan('1'),
    title: texts.getItsNotPossibleToKeepTheSameSpeedText(),
    subtitle: texts.getSpeedNotAvailableAtThisAddressText(),
    onPressChatButton: steps(
      () => tags.tagClickCallSpecialistSpeedOrPriceUnavailable(chatText, '1'),
      chat,
    ),
    chatNoticeEvent: tags.speedOrPrice('1'),
  },
  [result.CHANGE_ADDRESS_PRICE_UPGRADE]: {
    ...otherPlan('2'),
    title: texts.getThatIsNotPossibleToChangeAddressText(),
    subtitle: texts.getWeCanHelpYouToByPhoneText(),
    onPressChatButton: steps(tagChatNotPossible, chat),
    chatNoticeEvent: tags.notPossible,
  },
  [result.CHANGE_ADDRESS_HAS_FIBER_INSTALLED]: hasFibre,
  [result.CHANGE_ADDRESS_HAS_FIBER_LEGACY_INSTALLED]: {
    ...hasFibre,
    viewName: 'ja_tem_instalacao_legado',
  },
  [result.CHANGE_ADDRESS_HAS_FIBER_IN_PROGRESS]: {
    ...hasFibre,
    screenName: 'ja_tem_pedido_em_andamento_insucesso',
    subtitle: reflow(texts.getChangeAddressHasFiberInProgressText()),
  },
};
