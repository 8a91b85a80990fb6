import { toAmount, toLocaleBRL } from '@/core/format/money';

/** "R$ 99,90"; nothing without an amount. */
export function moneyText(value?: number) {
  const amount = toAmount(value);
  return Number.isFinite(amount) ? toLocaleBRL(amount) : undefined;
}

/** "R$ 99,90/mês" */
export function monthlyText(value?: number, period = '/mês') {
  const money = moneyText(value);
  return money && money + period;
}
