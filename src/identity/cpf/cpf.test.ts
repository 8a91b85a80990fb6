import { maskCpf, validateCPF } from './cpf';

test.each([
  ['123', '123'],
  ['123.', '123'],
  ['1234', '123.4'],
  ['1234567', '123.456.7'],
  ['123456789', '123.456.789'],
  ['1234567890', '123.456.789-0'],
  ['CPF: 529 982 247/25 ', '529.982.247-25'],
  ['5299822472599', '529.982.247-2599'],
])('%p is shown as %p', (text, masked) => expect(maskCpf(text)).toBe(masked));

test.each([
  ['529.982.247-25', true],
  ['123.456.789-09', true], // a remainder of 10 counts as 0
  ['529.982.247-24', false],
  ['529.982.247-33', false], // the second check digit fits a wrong first one
  ['111.111.111-11', false],
  ['529.982.247-250', false],
])('%s is a CPF: %p', (text, isValid) => expect(validateCPF(text)).toBe(isValid));
