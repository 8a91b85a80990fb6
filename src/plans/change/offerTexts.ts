/*
 * Formats an amount and appends the period unless moneyText returns nothing.
 */
import { moneyText } from '@/core/format/money';

/** "R$ 99,90/mês" */
export function monthlyText(value?: number, period = '/mês') {
  const money = moneyText(value);
  return money && money + period;
}
