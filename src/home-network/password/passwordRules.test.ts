/*
 * Checks for each sample password which rules it breaks, by their texts and in the order of the
 * rule list.
 */
import { judgePassword } from './passwordRules';

// "A1234567ç" has one letter from A to Z, while "A1234@567b" has two, which need not be adjacent.
test.each([
  ['Zelto@24', []],
  ['Zelto@2', ['No mínimo 8 caracteres']],
  ['Zelto2024', ['Um caractere especial']],
  ['zelto@2024', ['Uma letra maiúscula']],
  ['A1234567ç', ['No mínimo 2 letras']],
  ['A1234@567b', []],
  ['Zelto 2024', ['Não pode conter espaços']],
  ['Zelto\u00a02024', ['Não pode conter espaços']],
  ['Zelto@2024\n', ['Não pode conter espaços']],
  [
    'Ç',
    [
      'No mínimo 8 caracteres',
      'No mínimo 2 letras',
      'Uma letra maiúscula',
      'Não pode conter espaços',
    ],
  ],
])('%j breaks %j', (password, broken) => {
  const failed = judgePassword(password).filter(({ isValid }) => !isValid);
  expect(failed.map(({ text }) => text)).toEqual(broken);
});
