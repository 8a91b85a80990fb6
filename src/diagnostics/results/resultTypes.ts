/*
 * Defines every outcome as a row of data: image, texts, buttons, tags and exits. Shared base rows
 * come first and the outcomes spread them, so a later key wins and a change to a base reaches each
 * row built on it. Handlers get the `Context` when they run and take navigation, params and
 * requests from it, which leaves the rows free of state. The helpers at the end send the tags of
 * an unsolved diagnosis for both the type and its route.
 */
import {
  callSpecialist,
  contextMapping,
  logCallRequest,
  logError,
} from '@/core/contact/callCompany';
import {
  exitToHome,
  exitToPayments,
  exitToProducts,
  exitToSupport,
  goBackOrHome,
} from '@/core/navigation/exits';
import { tagFlows } from '@/core/navigation/tagConstants';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import type { Context, Row } from './DiagnosisResult';
import * as tags from './resultTags';

/**
 * These exits take the whole context, so a row can name them directly as handlers.
 */
const toHome = ({ navigation }: Context) => exitToHome(navigation);
const toSupport = ({ navigation }: Context) => exitToSupport(navigation);
const toProducts = ({ navigation }: Context) => exitToProducts(navigation);
export const toPayments = ({ navigation }: Context) => exitToPayments(navigation);
/** Unlike an exit, this leaves the tabs as they were. */
const backToPayments = ({ navigation }: Context) =>
  navigation.navigate('PaymentStack', { screen: 'PaymentScreen' });

/**
 * Independent of the next test: the route may carry the context, the flow, both or neither. Hence
 * the handlers below check each one separately and may send two tags for one event.
 */
const isOfDiagnosis = ({ params }: Context) => params.context === contextMapping.fixora;
const isAfterReboot = ({ params }: Context) => params.flow === tagFlows.manualReboot;

/**
 * Neither promise is awaited, so the call does not wait for its log entry.
 */
function call(gpon: string, context?: string) {
  void logCallRequest();
  void callSpecialist(gpon, context);
}
/**
 * Fixes the context to the diagnosis, whatever the route's params say.
 */
const callFromDiagnosis = ({ gpon }: Context) => call(gpon, contextMapping.fixora);

/**
 * Has no handler for its top button; a row that spreads it has to add one.
 */
const unsolved: Row = {
  image: images.insucesso,
  title: texts.getNoSolutionHereText(),
  topButtonTitle: texts.getCallExpertText(),
  topButtonType: 'secondary',
};

/**
 * Has no title of its own. Both rows built on it supply one, which `rowOf` may replace by the
 * route's `forcedTitle`.
 */
const cancelled: Row = {
  image: images.sucesso,
  subtitle: texts.getIsAlreadyUpToDateMessageText(),
  topButtonTitle: texts.getGoHomeText(),
  onPressTopButton: toHome,
};

/**
 * Rows that spread this also inherit its exit test ID. CANCEL_SVA_SVOD_ERROR sets the ID to
 * undefined so that `rowOf` derives one from the type.
 */
const needsAttendant: Row = {
  image: images.insucesso,
  title: texts.getContactUsCancellationTitleText(),
  subtitle: texts.getWeCantHelpMessageText(),
  topButtonTitle: texts.getCallTheAttendantText(),
  topButtonType: 'secondary',
  onPressTopButton: callFromDiagnosis,
  onLeaveButtonClick: toHome,
  exitTestID: 'EMPTY_NETWORK_LIST_EXIT_BUTTON',
};

/**
 * Leaving a blocked result leads to Support, whereas leaving a suspended one leads home.
 */
const blocked: Row = {
  image: images.ico_block,
  title: texts.getInternetIsBlockedText(),
  subtitle: texts.getJustPayToUnlockText(),
  onLeaveButtonClick: toSupport,
};

const suspended: Row = {
  image: images.erro,
  title: texts.getServiceIsSuspendedTitleText(),
  subtitle: texts.getToReactivateYourPlanMesssageText(),
  onLeaveButtonClick: toHome,
};

/**
 * A function, not a tag already sent: it is handed to `requestBillet`, which calls it at each
 * attempt.
 */
export const tagBillet = () => tags.tagClickFinancialBlock(texts.getGenerateTicketText());
export const tagOpenOrder = () =>
  tags.tagClickOnGoHomeSuccessSolicitacao(texts.getAlreadyHaveOpenOrderText());
/**
 * Shared with the route of the Vantel open order, whose type has no rating.
 */
export const openOrderRating = {
  flow: 'FIXORA_OPEN_OS',
  category: tags.openOrderCategory,
} as const;

const openOrder: Row = {
  image: images.insucesso,
  onLeaveButtonClick: toHome,
  // The tag is sent outside the request, so a press counts even if `openHistory` ignores it during
  // loading, and a retry from the error sheet is not counted again.
  onPressTopButton({ openHistory }) {
    tagOpenOrder();
    openHistory({ hasOverlay: true });
  },
};

/** Every outcome by its type. The misspelt "SUCESS" is what callers send. */
export const resultTypes = {
  EMPTY_NETWORK_LIST: {
    ...unsolved,
    subtitle: texts.getNoneNetworkOrConnectionText(),
    onPressTopButton: callFromDiagnosis,
    onLeaveButtonClick: toSupport,
    exitTestID: 'EMPTY_NETWORK_LIST_EXIT_BUTTON',
  },
  GENERIC_ERROR: {
    ...unsolved,
    subtitle: texts.getExpertHelpCallHimText(),
    exitTestID: 'GENERIC_ERROR_EXIT_BUTTON',
    // Passes the context alone; the diagnosis route replaces this handler to give a `reportPlace`
    // as well.
    onMountAction: (context) => reportUnsolved(context),
    // Hands on the route's own context, which may be undefined, since this error is also reached
    // from outside a diagnosis.
    onPressTopButton(context) {
      tagUnsolvedCall(context);
      call(context.gpon, context.params.context);
    },
    onLeaveButtonClick(context) {
      toHome(context);
      if (isOfDiagnosis(context)) tags.tagClickFixoraGenericError(texts.getQuitText());
    },
  },
  MASSIVE_FAILURE: {
    image: images.insucesso,
    title: texts.getSignalInstabilityInTheRegionText(),
    subtitle: texts.getDontWorryAndWaitText(),
    topButtonTitle: texts.getGoHomeText(),
    // Takes no context, and `satisfies` preserves that narrower signature, so the diagnosis route
    // can call it without an argument.
    onMountAction: () => tags.tagScreenMassiveFailureFeedback(),
    // Here and in the next result the "tela inicial" is that of Support.
    onPressTopButton({ navigation }) {
      tags.tagClickMassiveFailureGoHome(texts.getGoHomeText());
      goBackOrHome(navigation);
    },
  },
  SUCCESS_IMAGE_STEP: {
    image: images.sucesso,
    title: texts.getSortedOutText(),
    subtitle: texts.getThankForUseThisAppText(),
    topButtonTitle: texts.getGoHomeText(),
    // With context "fixora" and flow "manualReboot" both tags are sent, the one of the reboot
    // first.
    onMountAction(context) {
      if (isAfterReboot(context)) tags.tagScreenRepairOpeningSuccess();
      if (isOfDiagnosis(context)) tags.tagScreenFixoraSuccess();
    },
    onPressTopButton(context) {
      if (isOfDiagnosis(context)) tags.tagClickFixoraSuccess(texts.getGoHomeText());
      toSupport(context);
    },
    rating: {
      flow: 'FIXORA_GENERIC_SUCCESS',
      // Unlike the tags on mount, a rating has a single category. The diagnosis therefore wins
      // when both tests hold, and the category is undefined when neither does.
      category(context) {
        if (isOfDiagnosis(context)) return tags.solvedCategory;
        return isAfterReboot(context) ? tags.solvedByRebootCategory : undefined;
      },
    },
  },
  ERROR_VANTEL: {
    image: images.insucesso,
    title: texts.getDontHaveThisProductTitleText(),
    subtitle: texts.getSeeListOfProductsMessageText(),
    topButtonTitle: texts.getGoToProductsText(),
    onMountAction: () => tags.tagScreenMassiveFailureFeedback(),
    onPressTopButton: toProducts,
    onLeaveButtonClick: toHome,
  },

  FINANCIAL_BLOCK_CARD: {
    ...blocked,
    topButtonTitle: texts.getChangeCardDataText(),
    onMountAction: () => tags.tagScreenFinancialBlock('cartao'),
    // Tags the press and then opens the payment screen inside the app; the Vantel card result
    // below opens the card page instead.
    onPressTopButton(context) {
      tags.tagClickFinancialBlock(texts.getChangeCardDataText());
      backToPayments(context);
    },
  },
  FINANCIAL_BLOCK_SLIP: {
    ...blocked,
    topButtonTitle: texts.getGenerateTicketText(),
    onMountAction: () => tags.tagScreenFinancialBlock('boleto'),
    // `tagBillet` is passed uncalled: calling it here would report once and leave the request
    // without a tag to send.
    onPressTopButton: ({ requestBillet }) => requestBillet({ tag: tagBillet }),
  },
  FINANCIAL_BLOCK_OTHER: {
    ...blocked,
    topButtonTitle: texts.getCallExpertText(),
    topButtonType: 'secondary',
    onMountAction: () => tags.tagScreenFinancialBlock('dacc'),
    onPressTopButton(context) {
      tags.tagClickFinancialBlock(texts.getCallExpertText());
      callFromDiagnosis(context);
    },
  },
  VANTEL_FINANCIAL_BLOCK_CARD: {
    ...suspended,
    topButtonTitle: texts.getChangeCardDataText(),
    bottomButtonTitle: texts.getGoToMyPaymentsText(),
    bottomButtonType: 'primary',
    onMountAction: () => tags.tagScreenFinancialBlock('cartao'),
    onPressTopButton: ({ openCardPage }) => openCardPage(),
    onPressBottomButton: toPayments,
  },
  VANTEL_FINANCIAL_BLOCK_SLIP: {
    ...suspended,
    topButtonTitle: texts.getSecondBilletText(),
    onMountAction: () => tags.tagScreenFinancialBlock('boleto'),
    // `isByPeriod` makes the invoice's period the id with which the billet is checked and
    // generated.
    onPressTopButton: ({ requestBillet }) => requestBillet({ isByPeriod: true, tag: tagBillet }),
  },
  VANTEL_FINANCIAL_BLOCK_OTHER: {
    ...suspended,
    topButtonTitle: texts.getGoToMyPaymentsText(),
    onPressTopButton: backToPayments,
  },

  OPEN_ORDER: {
    ...openOrder,
    title: texts.getAlreadyHaveOpenOrderText(),
    subtitle: texts.getFollowOrderHistoryText(),
    topButtonTitle: texts.getGoToRequestsHistoryText(),
    onMountAction: () => tags.tagScreenSuccessSolicitacao(),
    rating: openOrderRating,
  },
  VANTEL_OPEN_ORDER: {
    ...openOrder,
    title: texts.getHaveAnOpenRequestTitleText(),
    subtitle: texts.getTrackYourRequestMessageText(),
    topButtonTitle: texts.getMyRequestsText(),
    onMountAction: () => tags.tagScreenMassiveFailureFeedback(),
  },

  CANCEL_SVA_SUCESS: { ...cancelled, title: texts.getHasBeenCancelledTitleText() },
  CANCEL_SVOD_SUCESS: {
    ...cancelled,
    title: texts.getHasBeenCancelledAdditionalTitleText(),
    onMountAction: () => void logError(),
  },
  CANCEL_SVA_SVOD_ALREADY_EXIST: {
    ...needsAttendant,
    title: texts.getAlreadyCancelSvodSvaTitleText(),
    subtitle: texts.getAlreadyCancelSvodSvaMessageText(),
    topButtonTitle: texts.getBackToMyProductsText(),
    topButtonType: 'primary',
    bottomButtonTitle: texts.getSeeHistoryOfOrderText(),
    onPressTopButton: toProducts,
    // Carries no tag, so neither the press nor a retry is reported from here.
    onPressBottomButton: ({ openHistory }) => openHistory({ hasOverlay: true }),
  },
  CANCEL_SVA: needsAttendant,
  CANCEL_SVOD: { ...needsAttendant, subtitle: texts.getWeCantHelpMomentMessageText() },
  CANCEL_SVA_SVOD_ERROR: { ...needsAttendant, topButtonType: 'primary', exitTestID: undefined },
} satisfies Record<string, Row>;
export type ResultType = keyof typeof resultTypes;

/** `reportPlace` comes between the tags of the manual reboot and those of the diagnosis. */
export function reportUnsolved(context: Context, reportPlace?: () => void) {
  // The order is fixed: reboot, then the caller's report, then the diagnosis. The first two do not
  // depend on the diagnosis context; without it the function ends before the last tag and the
  // error log.
  if (isAfterReboot(context)) tags.tagScreenRepairError();
  reportPlace?.();
  if (!isOfDiagnosis(context)) return;
  tags.tagScreenFixoraGenericError();
  void logError();
}

/**
 * One press may count twice, once under the reboot and once under the diagnosis.
 */
export function tagUnsolvedCall(context: Context) {
  if (isAfterReboot(context)) tags.tagClickRepairOpeningCallSpecialist(texts.getCallExpertText());
  if (isOfDiagnosis(context)) tags.tagClickFixoraGenericError(texts.getCallExpertText());
}
