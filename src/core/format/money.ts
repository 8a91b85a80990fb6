/** Without a point between thousands: 1234.5 → "R$ 1234,50". A text gives its leading number. */
export const toLocaleBRL = (value: number | string, withSymbol = true) =>
  (withSymbol ? 'R$ ' : '') + parseFloat(String(value)).toFixed(2).replace('.', ',');

/** As `toLocaleBRL`, but the whole value must be a number; the empty text counts as 0. */
export const toMonetaryValue = (value: number | string, withSymbol = false) =>
  (withSymbol ? 'R$ ' : '') + Number(value).toFixed(2).replace('.', ',');

/** 1234.5 → "R$ 1.234,50", with a no-break space. */
export const formatBrazilianCurrency = (value: number) =>
  value.toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' });

/** 500 → "500 MEGA", 1500 → "1.5 GIGA" */
export const toSpeedText = (value: number) =>
  value < 1000 ? `${value} MEGA` : `${value / 1000} GIGA`;

/** 99.9, "99.90", "99,90" and "1.299,90" as numbers; NaN for anything else. */
export function toAmount(value?: number | string | null) {
  if (typeof value !== 'string') return value ?? NaN;
  const text = value.includes(',') ? value.replaceAll('.', '').replace(',', '.') : value;
  return text.trim() === '' ? NaN : Number(text);
}

/** The price, `times` over, as `toLocaleBRL` writes it; nothing for a missing or unreadable one. */
export function moneyText(amount: number | string | undefined, times = 1) {
  const total = toAmount(amount) * times;
  return Number.isFinite(total) ? toLocaleBRL(total) : undefined;
}

/** No line may end between "R$" and its number. */
export const withWholeAmounts = (text: unknown = '') => String(text).replaceAll('R$ ', 'R$\u00A0');
