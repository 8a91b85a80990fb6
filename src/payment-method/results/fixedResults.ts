import { callSpecialist, contextMapping } from '@/core/contact/callCompany';
import { exitToPayments, exitToTab } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import type { FeedbackFlow, Gpon, Invoice } from '@/core/store/records';
import { invoiceDetailRoute } from '@/payments/invoiceRecord';
import { type RichTextSegment, texts } from '@/ui/texts/texts';

import { PaymentMean } from '../paymentMeans';
import type { OpenBillNotice } from './openBill';

/** What the result depends on. */
type Given = {
  /** The newest bill of the contract. */
  bill?: Invoice;
  /** The flow that has led here. */
  tagFlow?: string;
};
type Context = { navigation: Navigation; gpon: Gpon; explainDebit: () => void };

type Button = {
  title: string;
  tagId?: string;
  isLink?: boolean;
  onPress: (context: Context) => void;
};

export type FixedResult = {
  icon: 'check' | 'warning' | 'error';
  heading?: string;
  /** An arrow leads to the payments. */
  hasArrow?: boolean;
  title: string;
  /** Marks stand for what the screen knows; a line with a mark that it has nothing for is left out. */
  text: string | readonly RichTextSegment[];
  /** Where the text has no room for it, the protocol follows in small print. */
  hasProtocol?: boolean;
  /** The new payment mean, for the texts. */
  newMean?: PaymentMean;
  buttons: readonly Button[];
  /** Reports the screen once more under the flow of the change. */
  screenTag?: string;
  rating?: FeedbackFlow;
  /** With an open bill, the customer is asked only once its reminder has been closed. */
  ratesAfterReminder?: boolean;
  /** Reminds of a bill that is still open, with this notice when it is overdue. */
  overdueNotice?: OpenBillNotice;
};

export type FixedResultRow = FixedResult | ((given: Given) => FixedResult);

const understood = (tagId: string): Button => ({
  title: texts.getOkIUnderstandText(),
  tagId,
  onPress: ({ navigation }) => exitToPayments(navigation),
});

const billet = {
  heading: texts.getFailedRequestChangePaymentBillActionBarBaseText(),
  buttons: [understood('btn_entendi')],
};
const card = { heading: texts.getRegisterCreditCardText(), buttons: billet.buttons };
const bankDebit = { heading: texts.getUpdateDaccText(), buttons: billet.buttons };

const changed = {
  icon: 'check',
  title: texts.getConcludedRequestChangePaymentBillTitleText(),
  text: texts.getConcludedRequestChangePaymentBillText(),
  rating: 'CHANGE_PAY_METHOD_GENERIC',
} as const;

const cardRegistered = ({ tagFlow }: Given): FixedResult => ({
  ...changed,
  ...card,
  text: texts.getConcludedRequestToCCSuccessText(),
  hasProtocol: true,
  rating: tagFlow === tagFlows.changePaymentMethod ? changed.rating : 'CHANGE_CREDIT_CARD',
});

/** These say what becomes of the newest bill; without one they say the same as a plain success. */
const cardRegisteredWithBill =
  (row: (bill: Invoice) => Partial<FixedResult>) =>
  (given: Given): FixedResult => ({
    ...cardRegistered(given),
    ...(given.bill && row(given.bill)),
  });

/** Another order keeps the change from being made now. */
const otherOrder = {
  icon: 'warning',
  heading: texts.getChangePaymentMethodText(),
  hasArrow: true,
  buttons: [understood('btn_ok')],
} as const;

/** The results of a change of payment mean that have a route each. */
export const fixedResults = {
  AccountNotAvailable: {
    icon: 'warning',
    title: texts.getAccountIsUnavailableText(),
    text: texts.getRegisterAnotherAccountText(),
    buttons: [
      {
        title: texts.getBackToPaymentsText(),
        onPress: ({ navigation }) => exitToPayments(navigation),
      },
    ],
  },

  BilletSuccess: {
    ...billet,
    ...changed,
    newMean: PaymentMean.BILLET,
    overdueNotice: 'generateBillet',
  },
  BilletFail: {
    ...billet,
    icon: 'error',
    title: texts.getFailedRequestChangePaymentBillTitleText(),
    text: texts.getFailedRequestChangePaymentBillText(),
  },

  CreditCardSuccess: {
    ...card,
    ...changed,
    newMean: PaymentMean.CREDIT_CARD,
    overdueNotice: 'mayChargeAgain',
    screenTag: 'cartao_de_credito_sucesso',
  },
  CreditCardFail: {
    ...card,
    icon: 'error',
    title: texts.getFailedRequestChangePaymentCreditCardTitleText(),
    text: texts.getFailedRequestChangePaymentCreditCardText(),
  },
  CCSuccess: (given) => ({ ...cardRegistered(given), screenTag: 'cartao_de_credito_sucesso' }),
  CCSuccessWValidBillet: cardRegisteredWithBill((bill) => ({
    text: texts.getConcludedRequestToCCSuccessWValidBilletText(),
    buttons: [
      {
        title: texts.getVisualizeBilletText(),
        tagId: 'btn_visualizar_boleto',
        onPress: ({ navigation }) =>
          exitToTab(navigation, 'PaymentStack', invoiceDetailRoute(bill)),
      },
    ],
  })),
  CCSuccessWValidDacc: cardRegisteredWithBill(({ month }) => ({
    text: texts.getConcludedRequestToCCSuccessWValidDaccText(),
    buttons: [
      ...card.buttons,
      {
        title: texts.getCancelDaccForText({ dueMonth: month?.toLowerCase() }),
        tagId: 'btn_cancelar_cobranca',
        isLink: true,
        onPress: ({ explainDebit }) => explainDebit(),
      },
    ],
  })),
  CCSuccessWChargeRetry: cardRegisteredWithBill(() => ({
    text: texts.getConcludedRequestToCCSuccessWChargeRetryText(),
  })),
  CCSuccessWInvalidBillet: cardRegisteredWithBill((bill) => ({
    text: texts.getConcludedRequestToCCSuccessWInvalidBilletText(),
    buttons: [
      {
        title: texts.getAccesseDetailBillText(),
        tagId: 'btn_acessar_detalhes_conta',
        // The first generation of the detail has no new billet to offer; the payments have.
        onPress({ navigation }) {
          const detail = invoiceDetailRoute(bill);
          if (detail.screen === 'InvoiceDetailV2') exitToTab(navigation, 'PaymentStack', detail);
          else exitToPayments(navigation);
        },
      },
    ],
  })),

  DaccSuccess: {
    ...bankDebit,
    icon: 'check',
    title: texts.getConcludedRequestChangePaymentDACCTitleText(),
    text: texts.getConcludedRequestChangePaymentDACCText(),
    rating: 'CHANGE_PAY_METHOD_GENERIC',
    ratesAfterReminder: true,
    overdueNotice: 'generateBillet',
  },
  DaccNeedConfirmation: {
    ...bankDebit,
    icon: 'warning',
    title: texts.getWaitingRequestChangePaymentDACCTitleText(),
    text: texts.getWaitingRequestChangePaymentDACCText(),
    rating: 'CHANGE_PAY_METHOD_DACC_W_AUTH',
    ratesAfterReminder: true,
    overdueNotice: 'generateBillet',
  },
  DaccFail: {
    ...bankDebit,
    icon: 'error',
    title: texts.getFailedRequestChangePaymentDACCTitleText(),
    text: texts.getFailedRequestChangePaymentDACCText(),
  },

  ChangePayMethodAlreadyAsked: {
    ...otherOrder,
    title: texts.getAlreadyAskedPaymentMethodTitleText(),
    text: texts.getAlreadyAskedPaymentMethodText(),
  },
  ChangePayMethodOpenOfferChangeOrder: {
    ...otherOrder,
    title: texts.getWaitingChangePlanBeConcludedTitleText(),
    text: texts.getWaitingChangePlanBeConcludedText(),
  },
  ChangePayMethodAddonOrder: {
    ...otherOrder,
    title: texts.getWaitingAditionalSignBeConcludedTitleText(),
    text: texts.getWaitingAditionalSignBeConcludedText(),
  },
  ChangePayMethodCancellationOrder: {
    ...otherOrder,
    icon: 'error',
    title: texts.getCantChangePaymentMethodCanceledPlanTitleText(),
    text: texts.getCantChangePaymentMethodCanceledPlanText(),
  },
  ChangePayMethodGenericFail: {
    ...otherOrder,
    icon: 'error',
    title: texts.getNoSolutionHereText(),
    text: texts.getExpertHelpCallHimText(),
    buttons: [
      {
        title: texts.getCallExpertText(),
        tagId: 'btn_ligar_pra_zelto',
        onPress: ({ gpon }) => void callSpecialist(gpon, contextMapping.changePaymentMethod, true),
      },
    ],
  },
} satisfies Record<string, FixedResultRow>;
