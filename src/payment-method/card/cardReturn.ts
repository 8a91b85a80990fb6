import {
  CHANGE_CREDIT_CARD_INFO,
  CHANGE_PAY_METHOD_TO_CREDIT_CARD,
  logDefault,
  PURCHASE_ADDON_CC,
} from '@/core/analytics/tracking';
import { fromBase64Url } from '@/core/format/base64';
import { calculateDiffBetweenDatesFromNow } from '@/core/format/date';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { ParsedDeepLink } from '@/core/navigation/parseLink';
import { tagFlows } from '@/core/navigation/routesNames';
import { refreshContracts } from '@/core/session/initialInfo';
import { updatePaymentMethod } from '@/core/store/contractActions';
import { setAddonInfoPurchase } from '@/core/store/purchaseAddonSlice';
import type { CardScope, PaymentMethodRecord, Protocol, ResultCode } from '@/core/store/records';
import { store } from '@/core/store/store';
import { completeAddonOrder } from '@/plans/completeAddonOrder';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';

import { BillingTypeModel } from '../billingType';
import { createCreditCardChangeProtocol } from '../cardServices';
import type { OrderNumber } from '../orders/changeOrderModels';
import { resetToChangeStack } from '../orders/navigateByOrderCode';
import { getPaymentMethodDescription, TYPES } from '../paymentMeans';
import { CHANGE_CREDIT_CARD_FAIL, settingFailChangeCreditCard } from '../paymentResultTypes';
import type { EnumChangePaymentToCreditCardOption } from '../results/ChangePaymentToCreditCardFeedback';

/** What the follow-up of a card page needs of the screen that opened it. */
export type Opener = {
  navigation: Navigation;
  /** Of the open change order, when the contract moves to card. */
  orderNumber?: OrderNumber;
};

/** An opener while the answer is registered: the result is shown only if that screen is still there. */
export type WaitingOpener = Opener & { isCurrent: () => boolean };

/** What a card page says: "generic", or the card that is now on file. */
type CardResult = PaymentMethodRecord | 'generic';
type Return = { isSuccess: boolean; result: CardResult; raw?: string };

function readResult(raw = ''): CardResult {
  if (raw === 'generic') return raw;
  const record: unknown = JSON.parse(fromBase64Url(raw));
  if (typeof record !== 'object' || record === null || Array.isArray(record)) {
    throw new Error('The card page has sent no record');
  }
  return record as PaymentMethodRecord;
}

/** A purchase needs only to know whether the card has paid. */
function readPurchaseResult(raw?: string): CardResult {
  try {
    return readResult(raw);
  } catch {
    return 'generic';
  }
}

const optionOfCode: Record<string, EnumChangePaymentToCreditCardOption | undefined> = {
  '0000': 'PRE_PAID_UPDATE_PAYMENT_SUCCESS',
  '0001': 'POST_PAID_UPDATE_PAYMENT_SUCCESS',
  '0002': 'POST_PAID_UPDATE_PAYMENT_SUCCESS',
  '0003': 'POST_PAID_UPDATE_PAYMENT_ALERT_SUCCESS',
  '0004': 'POST_PAID_UPDATE_PAYMENT_ALERT_SUCCESS',
};

const showFailure = (navigation: Navigation, type: string) =>
  navigateAndClearStack(navigation, 'FeedbackChangePaymentMethod', {
    userInfo: store.getState().contract.contract,
    type,
  });

/** Shows how the change of the card on file ended. */
export function showCardChange(
  { navigation }: Opener,
  protocol: Protocol | undefined,
  code: ResultCode = '',
  tagFlow?: string,
) {
  const { contract } = store.getState().contract;
  const isPostPaid = new BillingTypeModel(contract?.billingType).isPostPaid();
  const option =
    code === '0000' && isPostPaid ? 'POST_PAID_UPDATE_PAYMENT_SUCCESS' : optionOfCode[code];
  if (!option) {
    showFailure(navigation, CHANGE_CREDIT_CARD_FAIL);
    return;
  }
  if (code === '0003') void refreshContracts();
  const dueDate = contract?.paymentInfo?.[0]?.formatedDate ?? '';
  resetToChangeStack(navigation, 'ChangePaymentToCreditCardFeedback', {
    tagFlow,
    option,
    ...getProtocolNavigationParams(protocol),
    childParams: {
      billingChargeDate: calculateDiffBetweenDatesFromNow(dueDate) > 0 ? '' : dueDate,
      currentPaymentMethod: getPaymentMethodDescription(contract?.paymentMean),
    },
  });
}

async function afterCardChange(opener: WaitingOpener, { isSuccess, result }: Return) {
  const { contract } = store.getState().contract;
  if (isSuccess && result !== 'generic' && contract) {
    store.dispatch(updatePaymentMethod(result, contract.gpon));
  }
  const { protocol, code } = await createCreditCardChangeProtocol(isSuccess);
  if (!opener.isCurrent()) return;
  if (isSuccess) showCardChange(opener, protocol, code, tagFlows.changeCreditCardData);
  else showFailure(opener.navigation, settingFailChangeCreditCard(contract ?? {}));
}

async function afterMoveToCard({ navigation, orderNumber }: Opener, { isSuccess, raw }: Return) {
  if (!isSuccess) resetToChangeStack(navigation, 'CreditCardFail');
  else {
    navigation.navigate('ChangePaymentMethodStack', {
      screen: 'ChangePayMethodLoadingScreen',
      params: { typeMethod: TYPES.CREDIT_CARD, cardInfo: raw, orderNumber },
    });
  }
}

/** Throws when the card has paid and the order could not be completed: that is to be repeated, not paid again. */
async function afterPurchase({ navigation, isCurrent }: WaitingOpener, answer: Return) {
  track(PURCHASE_ADDON_CC, answer); // the backend gets two records of each purchase
  if (!answer.isSuccess) {
    store.dispatch(setAddonInfoPurchase(null));
    navigation.navigate('UpDownSellingStack', { screen: 'AddonsFailFeedback' });
    return;
  }
  const { contract, purchaseAddon } = store.getState();
  const { infoPurchase } = purchaseAddon;
  store.dispatch(setAddonInfoPurchase(infoPurchase && { ...infoPurchase, payment: 'confirmed' }));
  const success = await completeAddonOrder(contract.contract, purchaseAddon);
  if (isCurrent()) navigateAndClearStack(navigation, 'UpDownSellingStack', success);
}

type Action = Parameters<typeof logDefault>[0]['action'];
function track(action: Action, { isSuccess, result }: Return) {
  logDefault({ action, result, success: isSuccess }).catch(() => {});
}

const followUps = {
  'troca-cartao': { action: CHANGE_CREDIT_CARD_INFO, follow: afterCardChange },
  'migrar-cliente': { action: CHANGE_PAY_METHOD_TO_CREDIT_CARD, follow: afterMoveToCard },
  payment: { action: PURCHASE_ADDON_CC, follow: afterPurchase },
} satisfies Record<
  CardScope,
  { action: Action; follow: (opener: WaitingOpener, answer: Return) => Promise<void> }
>;

/** What happens once the card page has answered. Throws when the answer cannot be read or registered. */
export async function processCardReturn(
  scope: CardScope,
  { values: [status, raw] }: ParsedDeepLink,
  opener: WaitingOpener,
) {
  const result = scope === 'payment' ? readPurchaseResult(raw) : readResult(raw);
  const answer = { isSuccess: status === 'success', result, raw };
  const { action, follow } = followUps[scope];
  track(action, answer);
  await follow(opener, answer);
}
