/*
 * Follows a customer who changes the card on file or moves between card and billet, including what
 * happens when a step fails or comes twice. The card is typed on a hosted page in a frame, whose
 * links bring the answer back to the app. The tests begin at the payments tab, press through the
 * screens, and then check both the final message and the requests that the company received.
 */
import type { Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import { expect, receiveLink, signIn, test } from '../app.ts';

const switches = { enable_change_payment_method_new_flow_F24146: true };

/**
 * Waits for the payment data, so that a test does not press on a tab that is still loading.
 */
async function openPayments(page: Page) {
  await signIn(page);
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await expect(page.getByText('Dados de pagamento')).toBeVisible();
}

/** The hosted page lies over the app, which waits below it. */
const cardPage = (page: Page) => page.frameLocator('iframe[title="Página"]');

test('a new card on file', async ({ page, company }) => {
  // The first session comes slowly, which leaves time for the second click of the double click. A
  // second request would meet the 500.
  const slow = { method: 'GET', path: '/creditcard/sessionId', delayMs: 800 } as const;
  await company.answer([slow, { method: 'GET', path: '/creditcard/sessionId', status: 500 }]);
  await openPayments(page);
  // An answer without a question must change nothing: the old card is still shown, and the
  // requests below contain a single registration.
  await receiveLink(page, 'portavo://creditcard/success/generic'); // nobody has asked for a card
  await expect(page.getByText('Visa - Final 4321')).toBeVisible();
  await page.getByRole('button', { name: 'Alterar cartão' }).dblclick();
  await cardPage(page).getByText('Gravar cartão').click();

  await expect(page.getByText('Pedido concluído')).toBeVisible();
  await expect(page.getByText('Protocolo:')).toBeVisible();
  // Cuts off everything up to and including `userInfo`, so that what is left begins at
  // `/creditcard` or `/up-cross-down`. A path without that word stays whole.
  const requests = (await company.requests()).map(({ path }) => path.replace(/^.*userInfo/, ''));
  expect(requests.filter((path) => /track|creditcard/.test(path))).toEqual([
    '/creditcard/sessionId/troca-cartao',
    expect.stringContaining('/creditcard/page/'),
    '/up-cross-down/track',
    '/creditcard/protocol/true',
  ]);

  await page.getByText('Ok, entendi').click();
  await expect(page.getByText('Mastercard - Final 8765')).toBeVisible();
});

test('a card typed while the phone has ended the app', async ({ page, company }) => {
  await openPayments(page);
  await page.getByRole('button', { name: 'Alterar cartão' }).click();
  // The address is read and not clicked, because the test has to deliver the answer to an app that
  // starts anew.
  const answer = await cardPage(page).getByText('Gravar cartão').getAttribute('href');
  // Loading the page again discards everything the app held in memory, as when a phone ends it.
  // The query of the answer is all that is handed over.
  const restart = () => page.goto(`/${new URL(answer!).search}`);
  await restart();
  await expect(page.getByText('Pedido concluído')).toBeVisible();

  // The same answer a second time must not register the card again. The payments appear instead,
  // and the company has seen one request for the protocol.
  await restart();
  await expect(page.getByText('Mastercard - Final 8765')).toBeVisible();
  expect(await company.requests('/creditcard/protocol/true')).toHaveLength(1);
});

test('an answer that nobody can read is told each time', async ({ page, company }) => {
  await openPayments(page);
  await page.getByRole('button', { name: 'Alterar cartão' }).click();
  await cardPage(page).getByText('Resposta ilegível').click();
  const retry = page.getByRole('button', { name: 'Tentar novamente' });
  // Pressing twice works only if the message, with its button, is there again after the first
  // retry.
  await retry.click();
  await retry.click();
  expect(await company.requests('/track')).toEqual([]);
});

test('from card to billet for a higher price, and not twice', async ({ page, company }) => {
  await company.reset({ switches });
  await openPayments(page);
  await page.getByText('Alterar meio de pagamento').click();
  await expect(page.getByText('Como você quer pagar ?')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  // `exact` keeps out longer texts that contain the same word.
  await page.getByText('Boleto', { exact: true }).click();
  await expect(page.getByText('Você quer mesmo perder seu desconto todo mês?')).toBeVisible();
  await page.getByText('Confirmar alteração').click();
  await expect(page.getByText('Pedido concluído')).toBeVisible();
  await page.getByText('Ok, entendi').click();

  // The company now has an order for this change, so a second attempt ends at a message and not at
  // the choice of payment.
  await page.getByText('Alterar meio de pagamento').click();
  await expect(page.getByText(/Você já pediu/)).toBeVisible();
  await page.getByText('Ok, entendi').click();
  await expect(page.getByText('Dados de pagamento')).toBeVisible();
});

test('what fails on the way to a card can be tried again', async ({ page, company }) => {
  await company.reset({ customer: 'nina', switches });
  // Each failure is for one request: the first is an error status, the second a connection that
  // breaks off. A further attempt at either step therefore succeeds.
  await company.answer([
    { method: 'GET', path: '/paymentMethod/eligibility', status: 500 },
    { method: 'GET', path: '/creditcard/sessionId', drop: true },
  ]);
  await openPayments(page);
  await page.getByText('Alterar meio de pagamento').click();
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  await page.getByText('Cartão de crédito', { exact: true }).click();
  await page.getByText('Continuar com a alteração').click();
  await expect(page.getByText('Algo não deu certo')).toBeVisible();
  await page.getByText('Ok, entendi').click();

  // After the failed session the customer is back at the choice and starts the card again from
  // there.
  await page.getByText('Cartão de crédito', { exact: true }).click();
  await page.getByText('Continuar com a alteração').click();
  await cardPage(page).getByText('Cartão recusado').click();
  await expect(page.getByText('Não foi possível cadastrar esse cartão de crédito')).toBeVisible();
  // A refused card must not lead to an order for the change.
  expect(await company.requests('/changePaymentMean')).toEqual([]);
  await page.getByText('Ok, entendi').click();
  await expect(page.getByText('Dados de pagamento')).toBeVisible();
});
