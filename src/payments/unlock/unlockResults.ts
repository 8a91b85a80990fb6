import { openDeviceDialer } from '@/core/contact/callCompany';
import { exitToPayments, goBackOrHome } from '@/core/navigation/exits';
import { homeButton } from '@/ui/results/resultScreen';
import type { FeedbackTable, ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as tags from './unlockTags';

type Tag = (context: ResultContext) => void;
const click =
  (tag: string): Tag =>
  ({ analytics }) =>
    analytics.tagClick(tag);

/** The bill lies one screen back. */
const pay = (tag: Tag): ResultRow => ({
  topButtonTitle: texts.getPayText(),
  onPressTopButton(context) {
    tag(context);
    goBackOrHome(context.navigation);
  },
});
const exit = (tag: Tag): ResultRow => ({
  onLeaveButtonClick(context) {
    tag(context);
    exitToPayments(context.navigation);
  },
});

/** The answers to a request to unlock services, each with a route of its own. */
export const unlockResults = {
  InvoiceAlreadyUnlockedFbScreen: {
    ...pay(click('btn_pay')),
    ...exit(click('btn_voltar')),
    image: images.warning,
    title: texts.getPaymentAlreadyInformedText(),
    subtitle: texts.getRequestBeingReviewedText(),
  },
  NoPaidInvoicesFbScreen: {
    ...homeButton(() => tags.tagScreenNoPaidInvoicesGoHome()),
    ...exit(() => tags.tagScreenNoPaidInvoicesExit()),
    image: images.erro,
    title: texts.getUnableToUnlockText(),
    subtitle: texts.getNeedToPayAtLeastOneBillText(),
    onMountAction: () => tags.tagScreenNoPaidInvoices(),
  },
  OrderAlreadyAskedFbScreen: {
    ...homeButton(() => tags.tagScreenOrderAlreadyAskedGoHome()),
    ...exit(() => tags.tagScreenOrderAlreadyAskedExit()),
    image: images.erro,
    title: texts.getAlreadyAskedForUnlockText(),
    subtitle: texts.getWeWillUnlockText(),
    onMountAction: () => tags.tagScreenOrderAlreadyAsked(),
  },
  PaymentIsntOverduedFbScreen: {
    ...homeButton(click('btn_ir_tela_inicial')),
    ...exit(click('btn_voltar')),
    image: images['round-check'],
    title: texts.getPaymentInformedText(),
    subtitle: texts.getWaitForBankConfirmationText(),
    extraMessage: texts.getPixAndBankslipTimescaleText(),
  },
  UnlockErrorFbScreen: {
    ...exit(() => tags.tagScreenUnlockErrorExit()),
    image: images.erro,
    title: texts.getErrorInRequestText(),
    subtitle: texts.getTryAgainLaterOrCallText(),
    topButtonTitle: texts.getCallExpertText(),
    onPressTopButton() {
      tags.tagScreenUnlockErrorCallSpecialist();
      void openDeviceDialer();
    },
    onMountAction: () => tags.tagScreenUnlockError(),
  },
  UnlockSuccessFbScreen: {
    ...homeButton(click('btn_voltar_tela_inicial')),
    image: images['round-check'],
    title: texts.getFibraWillBeUnlockedText(),
    subtitle: texts.getServiceWillBeBlockedAgainText(),
  },
} satisfies FeedbackTable;

/** The same answers in the route "FeedbackUnlockInTrust", whose type is the code of the company. */
export const config = {
  NO_PAID_INVOICES: unlockResults.NoPaidInvoicesFbScreen,
  ORDER_ALREADY_ASKED: {
    ...unlockResults.OrderAlreadyAskedFbScreen,
    onMountAction: click('voce_ja_pediu_desbloqueio'),
  },
  UNLOCK_ERROR: {
    ...unlockResults.UnlockErrorFbScreen,
    onMountAction: click('houve_um_erro_na_sua_solicitacao'),
  },
  INVOICE_ALREADY_UNLOCKED: {
    ...pay(() => tags.tagScreenInvoiceAlreadyUnlockedPay()),
    ...exit(() => tags.tagScreenInvoiceAlreadyUnlockedExit()),
    image: images.erro,
    title: texts.getUnlockRequestMadeForThatAccountText(),
    subtitle: texts.getUnableToUnlockText(),
    onMountAction: () => tags.tagScreenInvoiceAlreadyUnlocked(),
  },
  PAYMENT_ISNT_OVERDUED: {
    ...homeButton(() => tags.tagScreenPaymentIsntOverduedGoHome()),
    ...exit(() => tags.tagScreenPaymentIsntOverduedExit()),
    image: images.erro,
    title: texts.getNoNeedToUnlockText(),
    subtitle: texts.getAccountIsUpToDateText(),
    onMountAction: () => tags.tagScreenPaymentIsntOverdued(),
  },
  SUCCESS: {
    ...homeButton(() => tags.tagScreenSuccessGoHome()),
    image: images.sucesso,
    title: texts.getOrderPlacedText(),
    subtitle: texts.getFibraWillBeUnlockedText(),
    extraMessage: texts.getServiceWillBeBlockedAgainText(),
    onMountAction: click('zelto_fibra_desbloqueada_sucesso'),
  },
} satisfies FeedbackTable;
