/*
 * Drives the change of the debited account through the whole app, from the instructions to the
 * outcome, and looks at what is on the screen and what was sent. changeAccount opens a fresh app
 * and enters the flow, enterAccount fills in the steps up to the confirmation, and the tests go on
 * from either point. Customer, bank and account number select the outcome. The check digit is also
 * tested directly, without the app.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import { press } from '@/test/customer';
import { openApp, sentTo } from '@/test/openApp';

import { calculateCheckDigit } from './checkDigit';

type Options = Parameters<typeof openApp>[0];

/** Begins where the payments lead whoever changes the account to be debited. */
async function changeAccount(options: Options = {}) {
  const world = await openApp({ customer: 'joao', ...options });
  await begin();
  return world;
}

/**
 * Enters the flow in an app that is already open, so a test can go in a second time. The
 * navigation comes from outside the components, hence act, which lets the resulting renders finish
 * before the press.
 */
async function begin() {
  await act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'ChangePaymentMethodStack',
      params: { screen: 'DaccChangeInstructions', params: { scope: 'troca-dacc' } },
    }),
  );
  await press('Continuar');
}

const button = (name: string) => screen.getByRole('button', { name });
const enter = (label: string, text: string, options = {}) =>
  userEvent.type(screen.getByLabelText(label), text, options);
/**
 * Typing appends to what a field already holds, so the old text has to be cleared first.
 */
const retype = async (label: string, text: string) => {
  await userEvent.clear(screen.getByLabelText(label));
  await enter(label, text);
};

/**
 * Expects the list of banks on the screen and ends on the confirmation. The bank is found by a
 * pattern because its row shows the code beside the name. The branch is submitted from the
 * keyboard, which leads on to the account without a press on "Continuar".
 */
async function enterAccount(bank: string, account: string, digit = '7') {
  await press(new RegExp(bank));
  await enter('Agência', '1234', { submitEditing: true });
  await enter('Conta', account);
  await enter('Dígito verificador', digit);
  await press('Continuar');
}

// For 236 the digits are taken from the right: 6 permuted once is 3, 3 permuted twice is 3, 2
// permuted three times is 1. Multiplied in turn they give 3, 1 and 2, and the inverse of 2 is 3.
// Without digits the sum stays 0. The ten-digit number reaches the eighth place, where the count
// of permutations starts again at 0.
test.each([
  ['236', '3'],
  ['12345', '1'],
  ['0', '4'],
  ['', '0'],
  ['1234567890', '2'],
])('the check digit of %s is %s', (account, digit) => {
  expect(calculateCheckDigit(account)).toBe(digit);
});

// The same steps end in four ways: done, done but still to be authorised at the bank, and two
// refusals of account 9999 that differ by customer.
test.each([
  ['Banco Exemplo', '123456', 'joao', 'Pedido cadastrado'],
  ['Banco do Brasil', '123456', 'joao', 'Autorize o débito automático no seu banco'],
  ['Banco Exemplo', '9999', 'joao', /Tente alterar sua conta corrente novamente/],
  ['Banco Exemplo', '9999', 'lucas', /Gere o boleto/],
] as const)('%s, account %s of %s: %s', async (bank, account, customer, outcome) => {
  const world = await changeAccount({ customer });
  // A letter is a valid check digit here, because bankRules reads the digit with the pattern for
  // letters and digits whatever the bank.
  await enterAccount(bank, account, 'X');
  expect(screen.getByText(`${account}-X`)).toBeOnTheScreen();
  await press('Concluir');
  expect(await screen.findByText(outcome)).toBeOnTheScreen();
  // Exactly one request may go out. It carries the whole bank record, its rules included, and the
  // protocol that came with the list of banks.
  expect(sentTo(world, '/changeDaccInfo')).toEqual([
    expect.objectContaining({
      body: {
        bank: expect.objectContaining({ name: bank, regexValidation: expect.any(Object) }),
        branch: '1234',
        account,
        digit: 'X',
        shouldContinue: true,
        protocol: expect.stringMatching(/^\d{14}$/),
      },
    }),
  ]);
});

test('an account corrected on the way back from the confirmation waits for "Continuar"', async () => {
  await changeAccount();
  await enterAccount('Banco Exemplo', '123456');
  await press('Voltar');
  await retype('Conta', '654');
  // The account step still being there shows that a complete entry does not jump ahead by itself.
  // The digit 7 was not typed again and is kept from the first round.
  expect(await screen.findByText('E agora sua conta, com o digito')).toBeOnTheScreen();
  await press('Continuar');
  expect(await screen.findByText('654-7')).toBeOnTheScreen();
});

test('what the bank does not admit is not sent, and the field says why', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await changeAccount();
  await press(/Banco Exemplo/);
  expect(button('Continuar')).toBeDisabled();
  // The letter is dropped while typing, which leaves 12, two characters short of the four this
  // bank asks for.
  await enter('Agência', '1a2');
  expect(screen.getByLabelText('Agência')).toHaveDisplayValue('12');
  expect(screen.getByText('Sua agência deve ter 4 números.')).toBeOnTheScreen();
  expect(announce.mock.lastCall).toEqual([
    expect.stringContaining('Sua agência deve ter 4 números.'),
  ]);
  expect(button('Continuar')).toBeDisabled();
  // Length is counted in characters, so leading zeros count and 0012 is a full branch.
  await retype('Agência', '0012');
  expect(screen.queryByText('Sua agência deve ter 4 números.')).toBeNull();
  await press('Continuar');
  await enter('Conta', '123');
  await enter('Dígito verificador', '5');
  expect(button('Continuar')).toBeEnabled();
  // The account of before is no longer the one on the screen.
  await userEvent.clear(screen.getByLabelText('Conta'));
  // updateDaccEntry keeps the earlier 123 when it is given an empty account, so a new digit alone
  // must not enable the button.
  await retype('Dígito verificador', '6');
  expect(button('Continuar')).toBeDisabled();
});

// Choosing this bank already sets branch 0001, so the first "Continuar" is pressed with nothing
// typed. The digit is not typed either: 1 is the computed check digit of 12345.
test('the bank without branches needs only the account', async () => {
  await changeAccount();
  await press(/Banco Digital/);
  await press('Continuar');
  await enter('Conta', '12345');
  await press('Continuar');
  expect(await screen.findByText('0001')).toBeOnTheScreen();
  expect(screen.getByText('12345-1')).toBeOnTheScreen();
});

// Both patterns make the RegExp constructor throw. readRule then falls back to letters and digits
// of any length from one, as it does without rules, and 12AB passes unchanged.
test.each([undefined, { agencyRegex: '[', accountRegex: '(' }])(
  'a bank with the rules %j can be chosen all the same',
  async (regexValidation) => {
    const bank = { code: '777', name: 'Banco Novo', regexValidation };
    const body = { allBanks: [bank], protocol: { number: '1' }, isEligebleForChange: true };
    await changeAccount({
      before: ({ scripted }) =>
        scripted.add([{ method: 'GET', path: '/paymentMethod/startChangeDaccInfo', body }]),
    });
    await enterAccount('Banco Novo', '12AB');
    expect(await screen.findByText('12AB-7')).toBeOnTheScreen();
  },
);

test('banks that cannot be read are asked for again', async () => {
  const path = '/paymentMethod/startChangeDaccInfo';
  const world = await changeAccount({
    before: ({ scripted }) => scripted.add([{ method: 'GET', path, status: 500 }]),
  });
  await press('Tentar novamente');
  expect(await screen.findByText('Selecione seu banco')).toBeOnTheScreen();
  // One request is the failed one, the other comes from the retry.
  expect(sentTo(world, path)).toHaveLength(2);
});

test('until the bank has answered there is no other change', async () => {
  await changeAccount();
  await enterAccount('Banco Exemplo', '123');
  await press('Concluir');
  await press('Ir pra tela inicial');
  // Not changeAccount, which would open a new app in which the first request was never made.
  await begin();
  expect(await screen.findByText('Você já pediu alteração da sua conta')).toBeOnTheScreen();
});
