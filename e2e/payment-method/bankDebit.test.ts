/*
 * Walks through the change to bank debit and the change of an account already on file, and judges
 * them by what the app sends. The first test provokes a failed list of banks, a refused account,
 * double clicks and a step back, then compares the whole sequence of requests with the expected
 * one. The second collects the names of the events that the app logs and checks which screens were
 * reported.
 */
import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import { expect, press, signIn, test, visible } from '../app.ts';

/**
 * Starts at the list of banks and ends at the confirmation. Enter goes to the field that was
 * filled last, so it must directly follow that field: the first one leads on to the account, the
 * second sends the form.
 */
async function enterAccount(page: Page, bank: string, account: string, digit: string) {
  await press(page, bank);
  await page.getByLabel('Agência').fill('1234');
  await page.keyboard.press('Enter');
  await page.getByLabel('Conta').fill(account);
  await page.getByLabel('Dígito verificador').fill(digit);
  await page.keyboard.press('Enter');
}

test('from billet to bank debit with a discount', async ({ page, company }) => {
  await company.reset({
    customer: 'nina',
    switches: { enable_change_payment_method_new_flow_F24146: true },
  });
  await signIn(page);
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await page.getByText('Alterar meio de pagamento').click();

  await press(page, 'Débito automático');
  await expect(
    page.getByText('Você está prestes a ganhar desconto na sua conta todo mês!'),
  ).toBeVisible();
  await press(page, 'Continuar com a alteração');

  // Only the first request for the banks fails. The retry gets them, which is why `banks` stands
  // twice in the sequence below.
  await company.answer([{ method: 'GET', path: '/paymentMethod/banks', status: 500 }]);
  await press(page, 'Continuar');
  await press(page, 'Tentar novamente');

  // The simulated banks know no account of nothing but nines.
  await enterAccount(page, 'Banco do Brasil', '999', '1');
  // The second click must not send a second order: account 999 occurs once in the sequence below.
  await page.getByRole('button', { name: 'Concluir' }).dblclick();
  await press(page, 'Escolher outra conta');

  await enterAccount(page, 'Banco do Brasil', '123456', 'X');
  // Going back must keep what was typed. Only the account number is replaced, and the confirmation
  // still shows the digit X.
  await page.goBack();
  await page.getByLabel('Conta').fill('654321');
  await page.getByLabel('Conta').blur();
  await press(page, 'Continuar');
  await expect(page.getByText('654321-X')).toBeVisible();
  await page.getByRole('button', { name: 'Concluir' }).dblclick();
  await expect(
    page.getByText('Estamos quase lá: autorize o débito automático no seu banco'),
  ).toBeVisible();

  const requests = (await company.requests()).filter(({ path }) =>
    path.includes('/paymentMethod/'),
  );
  // `toEqual` applies this matcher wherever it stands in the bodies below, so the number after the
  // prefix may be anything.
  const orderNumber = expect.stringMatching(/^ORD-/);
  const debit = { tpMethod: '3', bankAgency: '1234', bankCode: '001', bankName: 'Banco do Brasil' };
  // Each request is reduced to its method, the last part of its path and its body, with null for
  // no body. As the whole list is compared, an extra, missing or misplaced request fails the test.
  expect(
    requests.map(({ method, path, body }) => [method, path.split('/').at(-1), body ?? null]),
  ).toEqual([
    ['GET', 'eligibility', null],
    ['POST', 'openChangeOrder', null],
    ['POST', 'eligibility', { tpMethod: '3' }],
    [
      'POST',
      'getPaymentMethodPrice',
      { orderNumber, oldMethod: '2', oldPrice: 119.9, payMethod: { tpMethod: '3' } },
    ],
    ['GET', 'banks', null],
    ['GET', 'banks', null],
    [
      'POST',
      'changePaymentMean',
      { orderNumber, payMethod: { ...debit, bankAccount: '999', bankDigit: '1' } },
    ],
    [
      'POST',
      'changePaymentMean',
      { orderNumber, payMethod: { ...debit, bankAccount: '654321', bankDigit: 'X' } },
    ],
  ]);
});

test('on the way to a change of bank data only what is shown is reported', async ({
  page,
  company,
}) => {
  const views: string[] = [];
  // Listens from before the sign-in, so that no early report is missed. Reports come in batches,
  // and each event name is kept once.
  page.on('request', (request) => {
    if (!request.url().endsWith('/v1/logs')) return;
    const [logs] = request.postDataJSON().resourceLogs[0].scopeLogs;
    for (const { eventName } of logs.logRecords as { eventName: string }[])
      if (!views.includes(eventName)) views.push(eventName);
  });
  await company.reset({ customer: 'joao', switches: everythingOpen });
  await signIn(page);
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await visible(page, 'Detalhes').first().click();
  await press(page, 'Alterar a conta corrente');
  await expect(page.getByText('Como funciona o cadastramento')).toBeVisible();
  // Reports are sent some time after the screen is shown. Once this one has arrived, an earlier
  // one for the skipped screen would normally have arrived too, so the next line can look for its
  // absence.
  await expect.poll(() => views).toContain('como_funciona_o_cadastramento_dacc');
  expect(views).not.toContain('como_voce_quer_pagar');
});
