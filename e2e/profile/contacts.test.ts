/*
 * Changes the customer's e-mail address and phone number through the forms of the profile, and
 * checks both the screens and the requests that arrive. An e-mail change takes two steps:
 * `askForCode` sends the form, then `confirmCode` enters the code found in the company's record of
 * requests. A phone change has no code, so `typePhones` and one press are enough. Failures are
 * scripted with `company.answer` before the step that has to meet them.
 */
import type { Page } from '@playwright/test';

import {
  button,
  type Company,
  expect,
  holdBack,
  opened,
  openPayments,
  press,
  signIn,
  test,
  visible,
} from '../app.ts';
import { field, openProfile } from './ways.ts';

/**
 * Both fields get the same text, so a refusal after this is about the address itself and not about
 * a mismatch.
 */
async function askForCode(page: Page, address: string) {
  await field(page, 'E-mail').fill(address);
  await field(page, 'Confirme seu e-mail').fill(address);
  await press(page, 'Alterar meu e-mail');
}

async function confirmCode(page: Page, company: Company) {
  await expect(page.getByText('Confirmação de segurança')).toBeVisible();
  // Several codes may have been asked for in one test, so the latest request is taken. Without
  // such a request the destructuring throws.
  const { code } = (await company.requests('/email/token')).at(-1)!;
  await field(page, 'Digitar código').fill(code!);
  await button(page, 'Confirmar').click();
}

/** From the retry sheet of the code back to a new one: the address is called registered, and the form left. */
async function askAgain(page: Page) {
  // Pressed before the sheet is open, Escape would go to the screen behind it.
  await button(page, 'Tentar novamente').waitFor();
  await page.keyboard.press('Escape');
  await press(page, 'Voltar');
  await askForCode(page, 'nova@example.com');
  await press(page, 'Alterar email');
  await press(page, 'Voltar');
}

async function typePhones(page: Page, phone: string, confirmation = phone) {
  for (const [name, text] of [
    ['Telefone/Whatsapp', phone],
    ['Confirme seu Telefone/Whatsapp', confirmation],
  ] as const) {
    // `pressSequentially` adds to what is in the field, hence the clearing. Typing key by key lets
    // the field format the number after each digit, as it would for a customer.
    await field(page, name).clear();
    await field(page, name).pressSequentially(text);
  }
}

test('the e-mail address is changed with the code that was sent to it', async ({
  page,
  company,
}) => {
  await openProfile(page);
  // What is read after a refusal arrives only when another address has been taken.
  const userInfo = { email: 'ana@example.com' };
  await company.answer([{ method: 'GET', path: '/login/initialInfo', merge: { userInfo } }]);
  const letProfileBeRead = await holdBack(page, '/login/initialInfo');
  await press(page, 'Alterar e-mail');
  // The first address has no domain, and the second is the one the customer already has. Both
  // refusals must empty the two fields, so the next round starts from a clean form.
  for (const [address, refusal] of [
    ['ana@', 'E-mail inválido'],
    ['ana@example.com', 'E-mail já cadastrado'],
  ] as const) {
    await askForCode(page, address);
    await expect(page.getByRole('dialog').getByRole('heading')).toHaveText(refusal);
    await expect(page.getByText('E-mails diferentes')).toBeHidden();
    await button(page, 'Alterar email').click();
    await expect(field(page, 'E-mail')).toHaveValue('');
    await expect(field(page, 'Confirme seu e-mail')).toHaveValue('');
  }

  await askForCode(page, 'nova@example.com');
  const [code, confirm] = [field(page, 'Digitar código'), button(page, 'Confirmar')];
  const error = page.getByText('Opa! Código inválido. Digite novamente');
  // Two digits are too few to be sent, while the three of '000' below can be.
  await code.fill('00');
  await expect(confirm).toBeDisabled();
  // A new code hides the old error and makes the button usable again; the refusal then disables it
  // until the code is edited. The second round proves that this also works after an earlier
  // refusal.
  for (const wrong of ['000', '000000']) {
    await code.fill(wrong);
    await expect(error).toBeHidden();
    await confirm.click();
    await expect(error).toBeVisible();
    await expect(confirm).toBeDisabled();
  }
  await press(page, 'Abrir aplicativo de e-mail');
  await expect.poll(() => opened(page)).toEqual(['email:']);

  // The first attempt to change the address is lost, which brings up the retry sheet. The retry
  // then succeeds with the code already entered.
  await company.answer([{ method: 'POST', path: '/email/change', drop: true }]);
  await confirmCode(page, company);
  await press(page, 'Tentar novamente');
  await expect(page.getByText('E-mail alterado com sucesso')).toBeVisible();
  await letProfileBeRead();
  for (const row of [/^Protocolo:/, /^Data:/, /^Hora:/])
    await expect(visible(page, row)).toBeVisible();
  await press(page, 'Ir pra tela inicial');
  await expect(page.getByText('Perfil e ajustes')).toBeVisible();
  await expect(page.getByText('nova@example.com')).toBeVisible();
});

// Both ways start from the same state, with the address changed and the customer unaware of it.
// Each row becomes a test of its own: `find` makes the move, and `shown` is what it must bring up.
for (const [how, find, shown] of [
  [
    'is told so by the retry',
    (page) => press(page, 'Tentar novamente'),
    /E-mail alterado com sucesso/,
  ],
  ['finds the address in the profile', askAgain, /^nova@example.com$/i],
] as [string, (page: Page) => Promise<void>, string | RegExp][])
  test(`whose new address was taken, though the answer was lost, ${how}`, async ({
    page,
    company,
  }) => {
    await openProfile(page);
    await press(page, 'Alterar e-mail');
    await askForCode(page, 'Nova@example.com');
    // Unlike `drop: true` above, this loses only the answer, so the change itself takes effect.
    await company.answer([{ method: 'POST', path: '/email/change', drop: 'answer' }]);
    await confirmCode(page, company);
    await find(page);
    await expect(page.getByText(shown)).toBeVisible();
  });

test('a change that fails leads to people, and leaves the address as it was', async ({
  page,
  company,
}) => {
  await company.reset({ switches: { enable_chat: true } });
  // With the office closed, the chat chosen further down answers with its opening hours.
  await company.happen('officeHoursEnd');
  await openProfile(page, { at: '/?email=no' });
  await press(page, 'Alterar e-mail');
  await askForCode(page, 'nova@example.com');
  await press(page, 'Abrir aplicativo de e-mail');
  await expect(page.getByText('Não identificamos nenhum aplicativo de e-mail')).toBeVisible();
  await button(page, 'Fechar').click();

  // A refusal that comes as a code in the body leads to the phone and the chat, not to the retry
  // sheet of a lost connection.
  await company.answer([{ method: 'POST', path: '/email/change', body: { code: '0002' } }]);
  await confirmCode(page, company);
  await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
  await press(page, 'Ligar pra Zelto');
  // An array given to `toMatchObject` must match in length, so this also shows that the context
  // was sent once.
  await expect
    .poll(() => company.requests('/inputcontext'))
    .toMatchObject([{ body: { context: 'changeUserInfo' } }]);
  await press(page, 'Chat com atendente');
  await expect(page.getByText('das 8h às 20h')).toBeVisible();
  expect(await company.requests('/generateSession')).toMatchObject([
    { body: { userFlow: 'USER_INFO_CHANGE' } },
  ]);
  await button(page, 'Fechar').click();
  // Escape must reach the form and leave it, so the dialog has to be gone first.
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(visible(page, 'ana@example.com')).toBeVisible();
});

test('the alert that asks for a new address goes when it is given', async ({ page, company }) => {
  await company.reset({ customer: 'joao', switches: { enable_alert_v2: true } });
  await openProfile(page);
  const warning = page.getByText('Atualize seus dados de contato');
  await expect(warning).toBeVisible();
  await press(page, 'Alterar e-mail');
  await askForCode(page, 'novo@example.com');
  await confirmCode(page, company);
  await press(page, 'Ir pra tela inicial');
  await expect(page.getByText('novo@example.com')).toBeVisible();
  await expect(warning).toBeHidden();

  // The wait is set up before the reload, since an answer that came earlier would be missed.
  const info = page.waitForResponse(/login\/initialInfo/);
  await page.reload();
  const answer = await (await info).text();
  // The body is read because a page could hide the alert by itself; here the backend must have
  // dropped it too.
  expect(answer).toContain('novo@example.com');
  expect(answer).not.toContain('NAVIGATE_TO_CHANGE_EMAIL');
});

test('a form with nothing below it leads back to the home', async ({ page }) => {
  await signIn(page);
  for (const screen of ['ChangeEmailStack', 'ChangePhoneStack']) {
    // In the second round this also confirms that 'Voltar' has led home from the first form.
    await expect(page.getByText('Zelto, Ana!')).toBeVisible();
    const params = { screen: 'UserProfileStack', params: { screen } };
    // The reset makes the form the only route, so there is no earlier screen to go back to. The
    // function runs in the browser and sees no variables of the test, so the route is passed as an
    // argument.
    await page.evaluate((route) => (window as any).container.reset({ routes: [route] }), {
      name: 'AppStack',
      params,
    });
    await press(page, 'Voltar');
  }
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});

test('only a new mobile number, typed twice, reaches the backend', async ({ page, company }) => {
  await openProfile(page);
  const current = await page.getByText(/^\(11\) /).innerText();
  await press(page, 'Alterar telefone');
  const change = button(page, 'Alterar telefone');
  // The first number has a 2 where a mobile number has its 9, the second is one digit short, and
  // the third has an area code, 20, that is not in use. The third is also confirmed wrongly, which
  // shows that an invalid number is reported before a mismatch.
  for (const [phone, confirmation, error] of [
    ['11287654321', '11287654321', 'Telefone inválido'],
    ['1198765432', '1198765432', 'Telefone inválido'],
    ['20987654321', '219', 'Telefone inválido'],
    ['21987654321', '21987654322', 'Telefones diferentes'],
  ] as const) {
    await typePhones(page, phone, confirmation);
    await expect(page.getByText('Opa!')).toContainText(error);
    await expect(change).toBeDisabled();
  }
  // The digits alone are typed, and the field must format them back to `current`, which is
  // compared after the refusal.
  await typePhones(page, current.replace(/\D/g, ''));
  await change.click();
  await expect(page.getByText('Telefone/WhatsApp já cadastrado')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Alterar telefone' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(field(page, 'Telefone/Whatsapp')).toHaveValue(current);

  // Without a date the success screen must leave out the 'Data:' row and keep the other two.
  await company.answer([
    { method: 'POST', path: '/userInfo/phone', merge: { protocol: { date: null } } },
  ]);
  await typePhones(page, '21987654321');
  await change.click();
  await expect(page.getByText('Telefone alterado com sucesso')).toBeVisible();
  await expect(visible(page, /^(Protocolo|Data|Hora):/)).toHaveText(['Protocolo:', 'Hora:']);
  // The refused numbers never got this far: the only request carries the new number, as bare
  // digits.
  expect((await company.requests('/userInfo/phone')).map(({ body }) => body)).toEqual([
    { phone: '21987654321' },
  ]);

  // Back does not return to the form that has been sent.
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await expect(page.getByText('(21) 98765-4321')).toBeVisible();
});

test('a phone change is tried again once, and the old number stays', async ({ page, company }) => {
  // Two failures cover the first attempt and its one retry; after the second, the sheet offers to
  // try later.
  await company.answer([{ method: 'POST', path: '/userInfo/phone', status: 500, times: 2 }]);
  await openProfile(page);
  await press(page, 'Alterar telefone');
  await typePhones(page, '21987654321');
  await press(page, 'Alterar telefone');
  await press(page, 'Tentar novamente');
  await press(page, 'Ok, vou tentar mais tarde');
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await expect(page.getByText(/^\(11\) /)).toBeVisible();
});

test('the profile among the payments reaches the changes, whose success asks for a rating', async ({
  page,
  company,
}) => {
  await company.answer([
    { method: 'GET', path: '/getLastFeedback', body: { shouldAskNewFeedback: true } },
  ]);
  await openPayments(page);
  // This opens the profile on top of the payments instead of from the 'Mais' tab, so the forms
  // have to be reachable from there as well.
  await page.evaluate(() => (window as any).container.navigate('UserProfile'));
  await press(page, 'Alterar e-mail');
  await press(page, 'Voltar');
  await press(page, 'Alterar telefone');
  await typePhones(page, '21987654321');
  await press(page, 'Alterar telefone');
  await expect(page.getByRole('dialog')).toBeVisible();
  // The rating is dismissed without an answer, and a feedback request with the flow's name is
  // expected even so.
  await page.keyboard.press('Escape');
  await expect
    .poll(() => company.requests('/sendFeedback'))
    .toMatchObject([{ body: { flow: 'CHANGE_REG_DATA_PHONE' } }]);
});
