import { texts } from '@/ui/texts/texts';

/** Only A to Z are letters here: a "ç" counts as a special character. */
const rules: { text: string; holds: (password: string) => boolean }[] = [
  { text: texts.getMinCharCountText(), holds: (password) => password.length >= 8 },
  {
    text: texts.getHasTwoLettersText(),
    holds: (password) => /[A-Za-z][^A-Za-z]*[A-Za-z]/.test(password),
  },
  { text: texts.getHasLetterUpperCaseText(), holds: (password) => /[A-Z]/.test(password) },
  { text: texts.getHasSpecialCharText(), holds: (password) => /[^A-Za-z0-9]/.test(password) },
  { text: texts.getHasNoSpacesText(), holds: (password) => /^\S{2,}$/.test(password) },
];

/** Each rule with its verdict; an empty password is not judged. */
export const judgePassword = (password: string) =>
  rules.map(({ text, holds }) => ({ text, isValid: password === '' ? null : holds(password) }));
