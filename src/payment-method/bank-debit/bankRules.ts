import type { Bank } from '@/core/store/records';

/** What may stand in a field. The pattern matches one character. */
type Rule = { pattern: RegExp; min: number; max?: number };

const lettersAndDigits = '[A-Za-z0-9]';
type Length = readonly number[];

/** A rule that is missing or cannot be read must not keep the customer from this bank. */
function readRule(source?: string, length?: Length): Rule {
  if (source) {
    try {
      return { pattern: new RegExp(source, 'g'), min: length?.[0] ?? 1, max: length?.at(-1) };
    } catch {
      // falls to the rule below
    }
  }
  return { pattern: new RegExp(lettersAndDigits, 'g'), min: 1 };
}

export function bankRules({ regexValidation }: Bank) {
  const rules: Partial<Bank['regexValidation']> = regexValidation ?? {};
  return {
    agency: readRule(rules.agencyRegex, rules.agencyLength),
    account: readRule(rules.accountRegex, rules.accountLength),
    digit: readRule(lettersAndDigits, rules.digitLength),
  };
}

export const validateTextWithRegex = (text: string, { pattern, min, max = Infinity }: Rule) =>
  text.length >= min && text.length <= max && text.search(pattern) >= 0;

/** The characters that the bank admits, in their order. */
export const keepAdmitted = (text: string, { pattern }: Rule) =>
  (text.match(pattern) ?? []).join('');
