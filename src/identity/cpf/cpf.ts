import { digitsOf } from '@/core/format/text';

/** "529.982.247-25" */
export const CPF_LENGTH = 14;

/** A sign is written only once a digit follows it, so that deleting never gets stuck at one. */
export const maskCpf = (text: string) =>
  digitsOf(text)
    .replace(/^(\d{3})(\d)/, '$1.$2')
    .replace(/^(.{7})(\d)/, '$1.$2')
    .replace(/^(.{11})(\d)/, '$1-$2');

function checkDigit(digits: string) {
  const weighted = Array.from(
    digits,
    (digit, index) => Number(digit) * (digits.length + 1 - index),
  );
  return String(((weighted.reduce((sum, value) => sum + value) * 10) % 11) % 10);
}

export function validateCPF(text: string) {
  const digits = digitsOf(text);
  if (digits.length !== 11 || /^(\d)\1+$/.test(digits)) return false;
  return [9, 10].every((place) => digits[place] === checkDigit(digits.slice(0, place)));
}
