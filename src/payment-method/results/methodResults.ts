import { contextMapping, openDeviceDialer } from '@/core/contact/callCompany';
import { exitToHome } from '@/core/navigation/exits';
import { goToHistoryByTabNavStack } from '@/core/navigation/shortcuts';
import { chatFlows } from '@/ui/contact/chatFlows';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as types from '../paymentResultTypes';
import * as tags from './methodResultTags';
import {
  backToPayments,
  callRequest,
  type Context,
  notInApp,
  otherOrder,
  payFirst,
  type Row,
  unableToChange,
  withCall,
  withChat,
  withExit,
} from './resultRows';

/** The results of "FeedbackChangePaymentMethod". */
export const config = {
  [types.CHANGE_PAYMENT_METHOD_SUCCESS]: {
    ...backToPayments,
    image: images.sucesso,
    title: texts.getRequestMadeText(),
    subtitle: texts.getNextInvoiceIsStillBilledText(),
    onMountAction: ({ isCompany }) => tags.tagScreenChangePaymentMeanSuccessfullyChanged(isCompany),
    openBillTags: {
      showBillet: [
        tags.tagBSChangePaymentMeanSuccessfullyChangedShowBillet,
        tags.tagBSClickChangePaymentMeanSuccessfullyChangedShowBillet,
      ],
      generateBillet: [
        tags.tagBSChangePaymentMeanSuccessfullyChangedGenerateBillet,
        tags.tagBSClickChangePaymentMeanSuccessfullyChangedGenerateBillet,
      ],
      mayChargeAgain: [
        tags.tagBSChangePaymentMeanSuccessfullyChangedConfirmation,
        tags.tagBSClickChangePaymentMeanSuccessfullyChangedConfirmation,
      ],
    },
    rating: {
      flow: 'CHANGE_PAY_METHOD_GENERIC',
      category: ({ isCompany }) => tags.getScreenChangePaymentMeanSuccessfullyChanged(isCompany),
    },
  },
  [types.CHANGE_PAYMENT_METHOD_ALREADY_ASKED]: {
    ...withExit,
    ...backToPayments,
    image: images.insucesso,
    title: texts.getHasAlreadyChangedText(),
    subtitle: texts.getChangeOfPaymentFormatDelayText(),
  },
  [types.CHANGE_PAYMENT_METHOD_FAIL]: {
    ...withExit,
    ...withCall,
    ...withChat(chatFlows.PAYMENT_METHOD_CHANGE, tags.tagClickUnableToChangeCreditCard),
    exitTagId: 'btn_sair',
    image: images.insucesso,
    title: texts.getOccurredAnErrorText(),
    subtitle: texts.getChangeOfPaymentFormatFailedText(),
    onPressTopButton({ askToCall }) {
      askToCall();
      tags.tagClickUnableToChangeCreditCard(texts.getCallExpertText());
    },
    onConfirmAction: ({ gpon }) => callRequest(gpon, contextMapping.changePaymentMethod),
  },
  [types.CHANGE_PAYMENT_METHOD_FAIL_OPEN_OFFER_CHANGE_ORDER]: otherOrder(
    texts.getCauseYouHaveAnOfferChangeOrderOpenText(),
    tags.tagClickGoToHomeCannotChangePaymentInProgress,
    tags.tagClickExitCannotChangePaymentInProgress,
  ),
  [types.CHANGE_PAYMENT_METHOD_FAIL_OPEN_ADDON_ORDER]: otherOrder(
    texts.getCauseYouHaveAnAddonPurchaseOrderOpenText(),
    tags.tagClickGoToHomeAddonPuchaseOrderOpen,
    tags.tagClickExitAddonPuchaseOrderOpen,
  ),
  [types.CHANGE_PAYMENT_METHOD_FAIL_OPEN_CANCELLATION_ORDER]: otherOrder(
    texts.getCauseYouHaveACancellingOrderOpenText(),
    tags.tagClickGoToHomeCancellingOrderOpen,
    tags.tagClickExitCancellingOrderOpen,
  ),
  [types.CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITH_BILLET]: payFirst(
    'showBillet',
    tags.tagClickUnableToChangePaymentMethodShowBillet,
    tags.tagScreenUnableToChangePaymentMethodShowBillet,
  ),
  [types.CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITHOUT_BILLET]: payFirst(
    'generateBillet',
    tags.tagClickUnableToChangePaymentMethodGenerateBillet,
    tags.tagScreenUnableToChangePaymentMethodGenerateBillet,
  ),
  [types.GENERIC_CHANGE_PAYMENT_METHOD_FAIL]: {
    ...withChat(chatFlows.PAYMENT_METHOD_CHANGE, tags.tagClickChangePaymenteMethodFeedbackFail),
    image: images.insucesso,
    title: texts.getNoSolutionHereText(),
    subtitle: texts.getExpertHelpCallHimText(),
    topButtonTitle: texts.getCallExpertText(),
    topButtonType: 'secondary',
    onPressTopButton: ({ gpon, params }) => callRequest(gpon, params.context?.scope),
    onLeaveButtonClick: ({ navigation }) => exitToHome(navigation),
  },

  [types.CHANGE_CREDIT_CARD_SUCCESS]: {
    ...withExit,
    image: images.sucesso,
    title: texts.getCardSuccessfullyChangedText(),
    subtitle: texts.getSucessfulUpdateText(),
    topButtonTitle: texts.getGoHomeText(),
    onPressTopButton: ({ navigation }) => exitToHome(navigation),
    onMountAction: ({ isCompany }) => tags.tagScreenCreditCardSuccessfullyChanged(isCompany),
    openBillTags: {
      showBillet: [
        tags.tagBSCreditCardSuccessfullyChangedShowBillet,
        tags.tagBSClickCreditCardSuccessfullyChangedShowBillet,
      ],
      mayChargeAgain: [
        tags.tagBSCreditCardSuccessfullyChangedConfirmation,
        tags.tagBSClickCreditCardSuccessfullyChangedConfirmation,
      ],
    },
    rating: {
      flow: 'CHANGE_CREDIT_CARD',
      category: ({ isCompany }) => tags.getScreenCreditCardSuccessfullyChangedCategory(isCompany),
    },
  },
  [types.CHANGE_CREDIT_CARD_FAIL]: {
    ...unableToChange,
    ...withCall,
    ...withChat(chatFlows.CREDIT_CARD_CHANGE, tags.tagClickUnableToChangeCreditCard),
    exitTagId: 'btn_sair',
    subtitle: texts.getChangeOfPaymentFormatFailedText(),
    onMountAction: () => tags.tagScreenUnableToChangeCreditCard(),
    onConfirmAction({ gpon }) {
      tags.tagClickUnableToChangeCreditCard(texts.getCallExpertText());
      callRequest(gpon, contextMapping.changePaymentMethod);
    },
  },
  [types.CHANGE_CREDIT_CARD_FAIL_DELAYED_WITH_BILLET]: payFirst(
    'showBillet',
    tags.tagClickUnableToChangeCreditCardShowBillet,
    tags.tagScreenUnableToChangeCreditCardShowBillet,
  ),
  [types.CHANGE_CREDIT_CARD_FAIL_DELAYED_WITHOUT_BILLET]: payFirst(
    'generateBillet',
    tags.tagClickUnableToChangeCreditCardGenerateBillet,
    tags.tagScreenUnableToChangeCreditCardGenerateBillet,
  ),

  [types.BANK_REQUIRES_CONFIRMATION]: {
    ...withExit,
    image: images.insucesso,
    title: texts.getEnableAutomaticDebitTitleText(),
    subtitle: texts.getEnableAutomaticDebitMessageText(),
    cardTitle: texts.getEnableAutomaticDebitCardTitleText(),
    cardMessage: texts.getEnableAutomaticDebitCardMsgText(),
    topContainer: { marginTop: 20 },
    rating: {
      flow: 'CHANGE_PAY_METHOD_DACC_W_AUTH',
      category: ({ isCompany }) => tags.getScreenChangePaymentMeanSuccessfullyChanged(isCompany),
    },
  },
  [types.BANK_DOES_NOT_ALLOW_DACC]: {
    ...backToPayments,
    image: images.erro,
    title: texts.getBankDoesNotAllowDaccFromZeltoText(),
    subtitle: texts.getOnlyListedBanksCanRegisterInDaccText(),
  },
  [types.DACC_ACCOUNT_NOT_AVAILABLE]: {
    ...backToPayments,
    image: images.insucesso,
    title: texts.getAccountIsUnavailableText(),
    subtitle: texts.getRegisterAnotherAccountText(),
  },

  [types.CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE]: {
    image: images.erro,
    title: texts.getBlockByOrderTypeTitleText(),
    subtitle: texts.getBlockByOrderTypeSubTitleText(),
    extraMessage: texts.getBlockByOrderTypeExtraMessageText(),
    topButtonTitle: texts.getTrackRequestText(),
    onPressTopButton({ navigation, gpon, analytics }) {
      goToHistoryByTabNavStack(navigation, undefined, gpon);
      analytics.tagClick('btn_acompanhar_solicitacao');
    },
    bottomButtonTitle: texts.getGoHomeText(),
    onPressBottomButton({ navigation, analytics }) {
      exitToHome(navigation);
      analytics.tagClick('btn_tela_inicial');
    },
    onLeaveButtonClick({ navigation, analytics }) {
      exitToHome(navigation);
      analytics.tagClick('btn_sair');
    },
  },
  [types.CHANGE_PAYMENT_METHOD_SERVICE_UNAVAILABLE]: notInApp(
    texts.getChangePaymentHeaderTitleText(),
  ),
  [types.CHANGE_MIGRATION_JOURNEY_PREPAID_UP_CUSTOMERS]: notInApp(texts.getIncreaseSpeedText()),
  [types.CHANGE_MIGRATION_JOURNEY_PREPAID_DOWN_CUSTOMERS]: notInApp(texts.getDecreaseSpeedText()),
  [types.CHANGE_MIGRATION_JOURNEY_PREPAID_SIDE_CUSTOMERS]: notInApp(texts.getKeepSpeedText()),
  [types.CHANGE_NEW_CANCELLATION_FLOW_FOR_NEW_PREPAID_CUSTOMERS]: notInApp(
    texts.getCancelPlanText(),
  ),
  [types.CHANGE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID]: {
    ...notInApp(texts.getUnlockServicesButtonText()),
    subtitle: texts.getChangePaymenteUnblockServicesSubTitleText(),
    onPressTopButton: () => void openDeviceDialer(),
  },
} satisfies Record<string, Row<Context>>;
