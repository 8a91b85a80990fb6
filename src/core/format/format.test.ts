import { fromBase64Url, toBase64Url } from './base64';
import {
  calculateDiffBetweenDatesFromNow,
  formattedDateActual,
  getFormatedDate,
  getFormattedDueDate,
  isAfter15DaysFromNow,
} from './date';
import * as byLength from './length';
import { formatBrazilianCurrency, toLocaleBRL, toMonetaryValue, toSpeedText } from './money';
import { phoneFormatter } from './phone';
import * as text from './text';

test.each<[unknown, unknown]>([
  [toLocaleBRL(1234.5), 'R$ 1234,50'],
  [toLocaleBRL('10.5 por mês', false), '10,50'],
  [toLocaleBRL(''), 'R$ NaN'],
  [toMonetaryValue(''), '0,00'],
  [toMonetaryValue(10, true), 'R$ 10,00'],
  [formatBrazilianCurrency(1234.5), 'R$\u00a01.234,50'],
  [toSpeedText(999), '999 MEGA'],
  [toSpeedText(1000), '1 GIGA'],
  [toSpeedText(1500), '1.5 GIGA'],
  [phoneFormatter('11 98765 4321'), '(11) 98765-4321'],
  [text.normalizeString(' Reparo Automático'), 'reparoautomatico'],
  [text.normalizeString(null), ''],
  [text.capitalize('JOÃO DA SILVA'), 'João Da Silva'],
  [text.capitalizeFirstLetter('bLOCO'), 'Bloco'],
  [text.capitalizeFirstLetter('DUAS\nLINHAS'), 'DUAS\nLINHAS'],
  [text.removeNumbersAfterDot('99.9'), '99'],
  [text.hasRepeatedWords('Bloco', 'bloco'), true],
  [text.hasRepeatedWords('Blocos', 'bloco'), false],
  [text.hasRepeatedWords('Casa [fundos', '[fundos'), false],
  [getFormattedDueDate('10/12/2024'), '10 de dezembro'],
  [getFormattedDueDate('05/03'), '05 de março'],
  [getFormatedDate(new Date(2026, 2, 5)), '05/03/2026'],
  [formattedDateActual(new Date(2026, 2, 5, 9, 7)), '05/03 | 09:07'],
])('%j is %j', (result, expected) => expect(result).toBe(expected));

test('days are counted from midnight, whole ones only', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 20, 12) });
  expect(calculateDiffBetweenDatesFromNow('10/03/2026')).toBe(10);
  expect(calculateDiffBetweenDatesFromNow('22/03/2026')).toBe(-1);
  expect(isAfter15DaysFromNow('04/04/2026')).toBe(false); // 14 and a half
  expect(isAfter15DaysFromNow('05/04/2026')).toBe(true);
  jest.useRealTimers();
});

test.each<[unknown, boolean, boolean]>([
  [undefined, true, true],
  ['', true, true],
  [[], true, true],
  ['a', false, false],
  [{}, true, false],
  [{ a: 1 }, false, false],
  [0, false, false],
  [false, false, false],
])('%j is empty: %s; by its length: %s', (value, isEmpty, isEmptyByLength) => {
  expect(text.isEmpty(value)).toBe(isEmpty);
  expect(byLength.isEmpty(value)).toBe(isEmptyByLength);
});

test("the hosted pages' base64 leaves nothing for an address to change", () => {
  const record = JSON.stringify({ status: 'success', bandeira: 'Visa???>>>~~~' });
  const encoded = toBase64Url(record);
  expect(encoded).not.toMatch(/[+/=]/);
  expect(encoded).toMatch(/[._-]/);
  expect(fromBase64Url(encoded)).toBe(record);
});
