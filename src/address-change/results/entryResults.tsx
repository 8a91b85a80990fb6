/*
 * Maps the outcome of the checks made before a change of address to the row that describes its
 * screen. Some rows let the customer go on, to the address search, the payments or the request
 * history; others offer a call or a chat. A press runs its actions through `steps` in the order
 * written, so where a tag precedes a navigation the click is reported before the screen is left.
 * The row for `HAS_NO_MUDEND` stands apart: it brings its own header, has no leave action, and
 * names its button tags through `TagId` fields.
 */
import { exitToPayments } from '@/core/navigation/exits';
import { goToHistoryByTabNavStack } from '@/core/navigation/shortcuts';
import { tagButtons, tagNames } from '@/core/navigation/tagConstants';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { ChatIcon, PhoneIcon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as result from '../changeAddressResultTypes';
import {
  type Action,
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

/**
 * The text reported when a chat is started from `HAS_NO_MUDEND` or `HAS_OPEN_MUDEND`. It is
 * separate from the titles those buttons show, so rewording a button leaves the analytics as they
 * are, while changing this text changes what is reported. The two rows also use different events:
 * the first reports under `notPossible`, the second under the name that `speedOrPrice('1')`
 * yields.
 */
const chatText = texts.getChatSpecialistText();
/**
 * Leads to the address search with a plain `navigate`, so the stack is not cleared on the way. As
 * with the other actions, it takes from the context only what it needs: this one uses
 * `navigation`, the follow button uses `openRequestHistory`, and tracking an order uses
 * `navigation` and `gpon`. A new action that needs something else from the screen requires that
 * field in `Context` first.
 */
const navigateToAddressConsult: Action = ({ navigation }) =>
  navigation.navigate('ChangeAddressConsult');

/** Whether the customer may begin a change of address. */
export const entryResults: Record<string, Row> = {
  [result.AVOID_BEING_WITHOUT_INTERNET]: {
    screenName: tagNames.avoidBeingWithoutInternet,
    image: images.alert_green,
    title: texts.getAvoidBeingWithoutInternetText(),
    subtitle: texts.getWhenYouOpenARequestText(),
    extraMessage: texts.getIfTheMovingDateIsTooFarAwayText(),
    topContainer: { marginTop: 40 },
    topButtonTitle: texts.getContinueText(),
    onPressTopButton: steps(tag(tagButtons.continue), navigateToAddressConsult),
    bottomButtonTitle: texts.getLeaveForLaterText(),
    onPressBottomButton: steps(tag(tagButtons.leaveForLater), home),
    onLeaveButtonClick: leave,
  },
  [result.HAS_FINANCIAL_BLOCK]: {
    screenName: 'regularize_contrato_alteracao_insucesso',
    image: images.insucesso,
    title: texts.getDefaultDueFinancialDebtTitleText(),
    subtitle: texts.getDefaultDueFinancialDebtDescriptionText(),
    topButtonTitle: texts.getGoToMyPaymentsText(),
    onPressTopButton: steps(tag('ir_pra_pagamentos'), ({ navigation }) =>
      exitToPayments(navigation),
    ),
    bottomButtonTitle: texts.getCallZeltoText(),
    bottomButtonType: 'secondary',
    onPressBottomButton: steps(tag('btn_ligar_zelto'), dial),
    chatButtonType: 'hyperlink',
    onPressChatButton: steps(tagClickChatSpecialist, chat),
    onLeaveButtonClick: leave,
  },
  [result.HAS_NO_MUDEND]: {
    // Nothing lies below this result: the arrow leads home.
    header: () => <ActionBarWithIcon />,
    image: images.insucesso,
    title: texts.getIsNotPossibleChangeAddressAppText(),
    subtitle: texts.getIsNotPossibleChangeAddressAppMessageText(),
    dividerMessage: texts.getChatOpeningHoursText(),
    topButtonTitle: texts.getGoToChatWithAssistantText(),
    topButtomIcon: <ChatIcon />,
    onPressTopButtonTagId: 'btn_chat_atendente',
    onPressTopButton: steps(
      () => tags.tagClickCallSpecialistNotPossibleChangeAddress(chatText),
      chat,
    ),
    bottomButtonTitle: texts.getGoToPhonetWithAssistantText(),
    bottomButtonIcon: <PhoneIcon />,
    onPressBottomButtonTagId: 'btn_falar_telefone',
    onPressBottomButton: dial,
  },
  [result.HAS_VOIP]: {
    screenName: 'alterar_endereco_indisponivel_insucesso',
    image: images.insucesso,
    title: texts.getThatIsNotPossibleToChangeAddressText(),
    subtitle: texts.getInThisMomentTheAddressChangeIsNotPossibleText(),
    ...callButton(steps(tag('btn_ligar_zelto'), callSheet), callWithContext),
    onLeaveButtonClick: leave,
  },
  [result.HAS_OPEN_OS]: {
    screenName: 'alterar_endereco_ja_existe',
    image: images.insucesso,
    title: texts.getAlreadyExistAnAddressChangeRequestText(),
    subtitle: texts.getFollowYourOsText(),
    topButtonTitle: texts.getFollowText(),
    onPressTopButton: steps(tag(`btn_${texts.getFollowText()}`), ({ openRequestHistory }) =>
      openRequestHistory(),
    ),
    bottomButtonTitle: texts.getGoHomeText(),
    onPressBottomButton: steps(tag('btn_ir_tela_inicial'), home),
    onLeaveButtonClick: leave,
  },
  [result.HAS_OPEN_MUDEND]: {
    image: images.erro,
    title: texts.getThatIsNotPossibleToFinishOrderText(),
    subtitle: texts.getThatIsNotPossibleToFinishOrderMessageText(),
    extraMessage: texts.getThatIsNotPossibleToFinishOrderExtraMessageText(),
    topContainer: { marginTop: 40 },
    topButtonTitle: texts.getGoToChatText(),
    onPressTopButton: steps(
      () => tags.tagClickCallSpecialistSpeedOrPriceUnavailable(chatText, '1'),
      chat,
    ),
    bottomButtonTitle: texts.getCallExpertText(),
    onPressBottomButton: dial,
    onLeaveButtonClick: leave,
  },
  [result.CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE]: {
    image: images.erro,
    title: texts.getBlockByOrderTypeTitleText(),
    subtitle: texts.getBlockByOrderTypeSubTitleText(),
    extraMessage: texts.getBlockByOrderTypeExtraMessageText(),
    topButtonTitle: texts.getTrackRequestText(),
    onPressTopButton: steps(
      ({ navigation, gpon }) => goToHistoryByTabNavStack(navigation, true, gpon),
      tag('btn_acompanhar_solicitacao'),
    ),
    bottomButtonTitle: texts.getGoHomeText(),
    onPressBottomButton: steps(home, tag(tagButtons.initialScreen)),
    onLeaveButtonClick: steps(home, tag('btn_sair')),
  },
};
