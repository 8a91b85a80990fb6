import { useAnalytics } from '@/core/analytics/Analytics';
import { bySegment, clickTag, screenTag } from '@/core/analytics/tagTable';
import { useOnceNamed } from '@/core/analytics/useOnceNamed';
import { removeNumbersAfterDot } from '@/core/format/text';
import { tagFlows } from '@/core/navigation/routesNames';
import { findPaymentMean } from '@/payment-method/paymentMeans';

import type { OfferPaymentInfo } from './planChangeParams';

/** How the customer pays goes with most events; the card and the account never do. */
export const paymentOf = (paymentInfo?: OfferPaymentInfo) => ({
  payment: findPaymentMean(paymentInfo?.paymentMean)?.tag,
});

export const offerTag = (name = '', price?: number) =>
  `produto_${name}_valor_${removeNumbersAfterDot(String(price ?? ''))}`;

/** Answers the function that reports a press on a button. */
export function useButtonTag(paymentInfo?: OfferPaymentInfo) {
  const { tagClick } = useAnalytics();
  return (name: string) => tagClick(`btn_${name}`, paymentOf(paymentInfo));
}

type View = [id: string, extra?: ReturnType<typeof paymentOf>];

/** Reports what a screen shows when it opens: after the router has named it, so under its own name. */
export function useViewTags(views: View[], flow: string = tagFlows.changePlan) {
  const { tagView } = useAnalytics();
  useOnceNamed(() => {
    for (const [id, extra] of views) tagView(id, { flow, ...extra }, true);
  });
}

/** The click on a button of a screen whose name is event and category alike. */
export const clickOn =
  (name: ReturnType<typeof bySegment>) =>
  (text: string, isCompany = false) =>
    clickTag(name(isCompany), name)(text, isCompany);

const waiting = bySegment('app_ptv_aguarde_alguns_instantes');
export const tagUpDownLoadingScreen = screenTag(waiting);
export const tagClickUpDownBS = clickOn(waiting);

export const tagClickNetworkErrorBS = clickOn(bySegment('app_ptv_migracao_confirmacao'));
export const tagClickOfferDetails = (linkText: string, offerName = '', isCompany?: boolean) =>
  tagClickNetworkErrorBS(`${linkText} ${offerName}`, isCompany);
