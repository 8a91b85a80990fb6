/*
 * Exercises a customer's profile page in a browser against a company backend that the tests steer.
 * A test shapes the backend with reset, answer or holdBack, acts through the interface, and then
 * compares the screen with the requests that the backend recorded. Answers are queued before the
 * click that needs them, and a held answer has to be released before its outcome can be expected.
 */
import type { Page } from '@playwright/test';

import { button, expect, holdBack, press, receiveLink, test, visible } from '../app.ts';
import { openProfile } from './ways.ts';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
/**
 * The trailing space makes a word follow the verb, so this finds buttons such as "Alterar
 * telefone" and "Alterar senha" together.
 */
const edits = (page: Page) => page.getByRole('button', { name: /^Alterar / });
const channel = '/userInfo/channel';

test('a business sees its data, and what the backend has left out stays empty', async ({
  page,
  company,
}) => {
  // With both switches off the telephone is the one thing left to edit, hence the single edit
  // button expected below.
  await company.reset({
    customer: 'padaria',
    switches: { enable_email_change: false, enable_password_change: false },
  });
  // Queued before openProfile, because that signs in and the two nulls have to arrive with the
  // login answer.
  await company.answer([
    {
      method: 'POST',
      path: '/login/token',
      merge: { initialInfo: { userInfo: { procurator: null, phone: null } } },
    },
  ]);
  await openProfile(page, { business: true });
  await expect(page.getByText('Dados da Empresa')).toBeVisible();
  await expect(page.getByText(/^\d\d\.\d{3}\.\d{3}\/\d{4}-\d\d$/)).toBeVisible();
  // The parent holds the label and its value, and a plain string has to match the whole text. The
  // label alone therefore proves that the value is empty.
  await expect(page.getByText('Representante legal').locator('..')).toHaveText(
    'Representante legal',
  );
  await expect(page.getByText(/undefined|null/)).toHaveCount(0);
  await expect(edits(page)).toHaveCount(1);
  await expect(button(page, 'Alterar telefone')).toBeVisible();
  await press(page, 'Voltar');
  await expect(page.getByRole('tab', { name: 'Mais', selected: true })).toBeVisible();
});

test('nothing can be changed before the installation', async ({ page, company }) => {
  await company.reset({ customer: 'bruno' });
  await openProfile(page);
  // Waiting for the three buttons matters: all() takes what is there at that moment, so the loop
  // could otherwise run over an unfinished page.
  await expect(edits(page)).toHaveCount(3);
  for (const edit of await edits(page).all()) await edit.click();
  await expect(toggle(page, 'E-mail')).toBeDisabled();
  await expect(toggle(page, 'WhatsApp')).toBeDisabled();
  expect(await company.requests('/password/token')).toEqual([]);
});

test('channels change one at a time and only once the backend agrees, and the last one stays on', async ({
  page,
  company,
}) => {
  await openProfile(page);
  // Serves one request. The first click meets the 500 and has to leave the switch on; the second
  // click gets a normal answer.
  await company.answer([{ method: 'POST', path: channel, status: 500 }]);
  await toggle(page, 'WhatsApp').click();
  await expect(page.getByText('Algo de inesperado ocorreu')).toBeVisible();
  await expect(toggle(page, 'WhatsApp')).toBeChecked();

  // While the answer is held, the other switch can be seen disabled. A quick answer could end that
  // state before the check.
  const letAnswerCome = await holdBack(page, channel);
  await toggle(page, 'WhatsApp').click();
  await expect(toggle(page, 'E-mail')).toBeDisabled();
  await letAnswerCome();
  await expect(page.getByText('Alterado com sucesso')).toBeVisible();
  await expect(toggle(page, 'WhatsApp')).not.toBeChecked();

  await toggle(page, 'E-mail').click();
  await expect(page.getByText('pelo menos 1 canal de contato ativo')).toBeVisible();
  // The two equal bodies are the failed attempt and the accepted one. A request names both
  // channels, not just the changed one. The click on the last active channel adds no third body,
  // so it is turned down without asking the backend.
  const body = { email: true, whatsapp: false };
  expect((await company.requests(channel)).map((request) => request.body)).toEqual([body, body]);

  await page.reload();
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await expect(toggle(page, 'E-mail')).toBeChecked();
  await expect(toggle(page, 'WhatsApp')).not.toBeChecked();
});

test('a channel that is taken after the customer has left shows on his return', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'maria' });
  await openProfile(page);
  const letAnswerCome = await holdBack(page, channel);
  // Found by its state, so maria must start with exactly one channel off: a click on a locator
  // that matches several elements fails.
  await page.getByRole('switch', { checked: false }).click();
  await press(page, 'Voltar');
  await letAnswerCome();
  await expect(page.getByText('Alterado com sucesso')).toBeVisible();
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(2);
});

test('who comes back to the profile while a channel changes still waits for it', async ({
  page,
  company,
}) => {
  await openProfile(page);
  const letAnswerCome = await holdBack(page, channel);
  await toggle(page, 'WhatsApp').click();
  await press(page, 'Voltar');
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  // The pending change outlives the screen it began on, so the newly opened profile still keeps
  // the other switch locked.
  await expect(toggle(page, 'E-mail')).toBeDisabled();
  await letAnswerCome();
  await expect(toggle(page, 'WhatsApp')).not.toBeChecked();
  await expect(toggle(page, 'E-mail')).toBeEnabled();
  expect(await company.requests(channel)).toHaveLength(1);
});

test('the password is changed on the company’s page, and only its protocol makes that a success', async ({
  page,
  company,
}) => {
  await openProfile(page);
  // No password page has been opened at this point, so the link by itself must end in the error.
  await receiveLink(page, 'portavo://changePassword');
  await expect(page.getByText('Ops! Algo deu errado')).toBeVisible();
  await page.keyboard.press('Escape');
  // The same error text is expected again below; a dialog still open from the link would satisfy
  // that check too early.
  await expect(page.getByRole('dialog')).toBeHidden();

  // An answer without a token must show the error and open no frame. The retry then gets a normal
  // answer, and the page opens.
  await company.answer([{ method: 'GET', path: '/password/token', body: {} }]);
  await press(page, 'Alterar senha');
  await expect(page.getByText('Ops! Algo deu errado')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  await press(page, 'Tentar novamente');
  await press(page, 'Fechar navegador');

  // Saving works here but fetching the protocol fails once. Success may show only after the retry
  // has brought the number.
  await company.answer([{ method: 'GET', path: '/password/protocol', status: 500 }]);
  await press(page, 'Alterar senha');
  await page.frameLocator('iframe').getByText('Salvar').click();
  await press(page, 'Tentar novamente');
  await expect(page.getByText('Senha alterada com sucesso')).toBeVisible();
  await expect(visible(page, /^\d{14}$/)).toBeVisible();
  // The customer has met several errors by now, yet a single false is tracked, followed by one
  // true.
  await expect
    .poll(async () => (await company.requests('/up-cross-down/track')).map(({ body }) => body))
    .toEqual([false, true].map((success) => ({ action: 'CHANGE_USER_PASSWORD', success })));
  await press(page, 'Ir pra tela inicial');
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});
