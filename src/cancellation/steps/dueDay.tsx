import { getFormatedDate } from '@/core/format/date';
import { useDom } from '@/payments/useDom';
import { HorizontalCard } from '@/ui/atoms/HorizontalCard';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import type { CancellationProductInfo } from './cancelParams';

/** "05". Some contracts come without their payment method: then the day that the first step was told counts. */
export function useDueDay(infos?: CancellationProductInfo) {
  const dom = useDom().getDom() ?? infos?.dom;
  return dom ? String(dom).padStart(2, '0') : undefined;
}

/** The first due date after the day "DD/MM/YYYY". In a month without the due day it is the last day. */
export function getFullDom(dom = '', date = '') {
  const [day = 0, month = 0, year = 0] = date.split('/').map(Number);
  const dueDay = Number(dom);
  if (![dueDay, day, month, year].every((part) => part > 0)) return undefined;
  const dueIn = (monthIndex: number) =>
    new Date(year, monthIndex, Math.min(dueDay, new Date(year, monthIndex + 1, 0).getDate()));
  const due = dueIn(month - 1);
  return getFormatedDate(day < due.getDate() ? due : dueIn(month));
}

/** Until when the service stays; nothing when that is not known. */
export const getCardForDOM = (dom?: string) =>
  dom ? (
    <HorizontalCard
      icon="RoundExclamation"
      title={texts.getServiceWillBeActiveUntilDomText({ dom })}
      message={texts.getPendingInvoicesReminderText()}
      messageFontFamily={fontFamily.simplonRegular}
    />
  ) : null;
