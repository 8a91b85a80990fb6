import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import * as analytics from '@/core/analytics/Analytics';
import { mask } from '@/core/format/mask';

import { DropDown } from './DropDown';
import { EmailInsertOrganism, validateEmail } from './EmailInsertOrganism';
import { PhoneInsertOrganism, validatePhone } from './PhoneInsertOrganism';
import { SimpleTextInput } from './SimpleTextInput';
import { ValidateTextInput } from './ValidateTextInput';

const phoneError = 'Opa! Telefone inválido. Digite novamente.';

test.each([
  ['(00) 00000-0000', '', ''],
  ['(00) 00000-0000', '1', '(1'],
  ['(00) 00000-0000', '11', '(11) '],
  ['(00) 00000-0000', '1198765', '(11) 98765-'],
  ['(00) 00000-0000', '1198765432199', '(11) 98765-4321'],
  ['(00) 00000-0000', '11x98', '(11) '],
  ['00.000-000', '01234567', '01.234-567'],
])('the mask %s lays "%s" out as "%s"', (pattern, typed, shown) => {
  expect(mask(pattern)(typed)).toBe(shown);
});

test.each([
  ['(11) 98765-4321', true],
  ['11987654321', true],
  ['(11) 8765-4321', false],
  ['(20) 98765-4321', false],
  ['(11) 58765-4321', false],
  ['', false],
])('the mobile number "%s" is valid: %s', (text, isValid) => {
  expect(validatePhone(text)).toBe(isValid);
});

const long = 'a'.repeat(64);
test.each([
  ['ana.souza+zelto@exemplo.com.br', true],
  [`${long}@exemplo.com`, true],
  [`${long}a@exemplo.com`, false],
  ['ana@exemplo', false],
  ['ana@exemplo.', false],
  ['ana.exemplo.com', false],
  ['ana@souza@exemplo.com', false],
  ['', false],
])('the address "%s" is valid: %s', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
});

test('the phone field masks while typing, not while deleting, and judges every step', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const onChangeText = jest.fn();
  await render(<PhoneInsertOrganism onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Telefone/Whatsapp');

  await userEvent.type(field, '1198765432');
  expect(field).toHaveDisplayValue('(11) 98765-432');
  expect(screen.getByText(phoneError)).toBeTruthy();
  expect(announce).toHaveBeenCalledWith(phoneError);

  await userEvent.type(field, '1');
  expect(onChangeText).toHaveBeenLastCalledWith('(11) 98765-4321', '11987654321', true);
  expect(screen.queryByText(phoneError)).toBeNull();

  await fireEvent.changeText(field, '(11) 98765-');
  expect(field).toHaveDisplayValue('(11) 98765-');
  await fireEvent.changeText(field, '(11) 98765');
  expect(field).toHaveDisplayValue('(11) 98765');
});

test.each([
  ['+55 92 98765-4321', '92987654321'],
  ['0055 (92) 98765-4321', '92987654321'],
  ['5592987654321', '92987654321'],
  ['+55 (0)92 98765-4321', '92987654321'],
  ['+55 55 98765-4321', '55987654321'],
  ['+55 (92) 9 8765 - 4321', '92987654321'],
  ['55 98765-4321', '55987654321'],
  ['5(59) 2987654321', '92987654321'], // on a phone, "55" typed in front of a whole number
  ['Fale comigo no WhatsApp: +55 92 98765-4321', '92987654321'],
])('the pasted number "%s" loses its country, and no digit of its own', async (pasted, number) => {
  const onChangeText = jest.fn();
  await render(<PhoneInsertOrganism onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Telefone/Whatsapp');
  await userEvent.paste(field, pasted);
  expect(onChangeText).toHaveBeenLastCalledWith(expect.anything(), number, true);
  expect(field).toHaveDisplayValue(`(${number.slice(0, 2)}) 98765-4321`);
});

test.each([
  ['+55 61 3345-6789', '6133456789'],
  ['55 (61) 3345-6789', '6133456789'],
  ['(55) 61 3345-6789', '556133456789'],
  ['(11) 987765-4321', '119877654321'], // one more digit within a whole number
  ['5(51) 98765-4321', '551987654321'], // half of its country is typed
])('"%s" does not become somebody’s mobile number', async (text, digits) => {
  const onChangeText = jest.fn();
  await render(<PhoneInsertOrganism onChangeText={onChangeText} />);
  await userEvent.paste(screen.getByLabelText('Telefone/Whatsapp'), text);
  expect(onChangeText).toHaveBeenLastCalledWith(expect.anything(), digits, false);
});

test('a number typed with its country loses it, too', async () => {
  const onChangeText = jest.fn();
  await render(<PhoneInsertOrganism onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Telefone/Whatsapp');
  await userEvent.type(field, '559298765432');
  expect(onChangeText).toHaveBeenLastCalledWith(expect.anything(), '559298765432', false);
  await userEvent.type(field, '1');
  expect(onChangeText).toHaveBeenLastCalledWith(expect.anything(), '92987654321', true);
  expect(field).toHaveDisplayValue('(92) 98765-4321');
});

test.each(['11987654321', '55987654321'])(
  'a digit too many after %s falls away, as in the mask',
  async (number) => {
    const onChangeText = jest.fn();
    await render(<PhoneInsertOrganism onChangeText={onChangeText} />);
    const field = screen.getByLabelText('Telefone/Whatsapp');
    await userEvent.type(field, `${number}1`);
    await fireEvent.changeText(field, `${field.props.value}56`); // a slow phone tells of two at once
    expect(onChangeText).toHaveBeenLastCalledWith(expect.anything(), number, true);
    expect(field).toHaveDisplayValue(`(${number.slice(0, 2)}) 98765-4321`);
    expect(screen.queryByText(phoneError)).toBeNull();
  },
);

test('a text that is not ripe is not judged; a forced error always shows', async () => {
  const field = (forceError: boolean) => (
    <ValidateTextInput
      title="Senha"
      inputValue="ab"
      errorMessage="Curta demais"
      canValidate={(text) => text.length > 2}
      validateFunction={(text) => text.length >= 8}
      forceError={forceError}
    />
  );
  const { rerender } = await render(field(false));
  expect(screen.queryByText('Curta demais')).toBeNull();
  await userEvent.type(screen.getByLabelText('Senha'), 'c');
  expect(screen.getByText('Curta demais')).toBeTruthy();
  await fireEvent.changeText(screen.getByLabelText('Senha'), '');
  expect(screen.queryByText('Curta demais')).toBeNull();
  await rerender(field(true));
  expect(screen.getByText('Curta demais')).toBeTruthy();
});

test('a reset empties the field once; it can be typed into at once', async () => {
  const onChangeText = jest.fn();
  const field = (resetInputs: boolean) => (
    <EmailInsertOrganism onChangeText={onChangeText} resetInputs={resetInputs} />
  );
  const { rerender } = await render(field(false));
  const input = screen.getByLabelText('E-mail');
  await userEvent.type(input, 'ana@exemplo.com ');
  expect(onChangeText).toHaveBeenLastCalledWith('ana@exemplo.com');
  await rerender(field(true));
  expect(input).toHaveDisplayValue('');
  await userEvent.type(input, 'bia');
  await rerender(field(true));
  expect(input).toHaveDisplayValue('bia');
});

test('a simple field reports the first keystroke and that it was left with a text', async () => {
  const tagFill = jest.fn();
  jest.spyOn(analytics, 'useAnalytics').mockReturnValue({ tagFill } as never);
  const Field = () => {
    const [text, setText] = useState('');
    const counter = { showInputValueMaxLength: true, maxLengthFake: 11, maxLengthFakeText: 3 };
    return (
      <SimpleTextInput
        {...counter}
        title="Banco"
        tagId="campo_buscar_banco"
        inputValue={text}
        onChangeText={setText}
      />
    );
  };
  await render(<Field />);
  await userEvent.type(screen.getByLabelText('Banco'), 'bradesc', { skipBlur: true });
  expect(screen.getByText('4/11')).toBeTruthy();
  expect(tagFill.mock.calls).toEqual([['campo_buscar_banco']]);
  await fireEvent(screen.getByLabelText('Banco'), 'blur');
  expect(tagFill).toHaveBeenCalledTimes(2);
});

test('a drop-down hands back a new choice, and without a list is a button', async () => {
  const items = ['Conta', 'Internet'].map((label, value) => ({ label, value }));
  const onSelectionChange = jest.fn();
  const onPressHeader = jest.fn();
  const more = { onSelectionChange, onPressHeader };
  const { rerender } = await render(<DropDown items={items} selected={0} {...more} />);
  const header = () => screen.getByTestId('dropDownHeader');
  for (const label of ['Conta', 'Internet']) {
    await userEvent.press(header());
    await userEvent.press(screen.getByRole('radio', { name: label }));
  }
  expect(onSelectionChange.mock.calls).toEqual([[items[1]]]);
  expect(header()).toHaveTextContent('Internet');
  expect(onPressHeader).not.toHaveBeenCalled();

  await rerender(<DropDown key="button" {...more} />);
  await userEvent.press(header());
  expect(onPressHeader).toHaveBeenCalled();
});
