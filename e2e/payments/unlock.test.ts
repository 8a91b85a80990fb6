/*
 * Plays the unlocking of services for a customer with an overdue bill, once with success and once
 * with failure. Both tests reset the company to the same customer, open the payments tab and go
 * through the same question and confirmation. The first then asks twice more, during the running
 * request and after some days, while the second scripts failing answers before the tab is opened.
 */
import { barriers } from '../accessibility.ts';
import { expect, opened, openPayments, press, test, visible } from '../app.ts';

test('services come back on trust once, until the bills have to be paid', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'lucas' });
  await openPayments(page);
  await press(page, 'Desbloquear serviços');
  await expect(page.getByText('Você confirma o pagamento da(s) conta(s) abaixo?')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  // The second click of the pair must have no effect: the list of requests below holds a single
  // POST, after the GET that belongs to the question.
  await page.getByRole('button', { name: 'Confirmar Pagamento(s)' }).dblclick();
  await expect(page.getByText('Pedido de desbloqueio feito')).toBeVisible();
  await expect(page.getByText('Protocolo:')).toBeVisible();
  const requests = await company.requests('/invoice/unlockInTrust');
  expect(requests.map(({ method }) => method)).toEqual(['GET', 'POST']);

  await page.goBack(); // the request below is not to be sent again
  await press(page, 'Ok, entendi');
  await press(page, 'Desbloquear serviços');
  await expect(page.getByText('Seu pedido de desbloqueio está em andamento')).toBeVisible();
  await press(page, 'Ok, entendi');

  // No request is under way while the days pass: its new token would be old at once.
  await expect(page.getByText('Contas em aberto')).toBeVisible();
  // Each day is awaited before the next begins. After four of them the same button no longer
  // reports a request in progress but refuses a new one.
  for (let day = 0; day < 4; day++) await company.happen('dayPasses');
  await press(page, 'Desbloquear serviços');
  await expect(page.getByText(/Você não pode pedir o desbloqueio/)).toBeVisible();
  await expect(visible(page, /R\$ 1/)).toHaveCount(1); // the overdue bill alone
  await press(page, 'Ok, entendi');
  await expect(page.getByText('Dados de pagamento')).toBeVisible();
});

test('a request to unlock that fails twice leads to people who can help', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'lucas' });
  // The confirmation gets no answer and its retry a 500. The GET is left alone, so that the
  // question itself still opens and brings its protocol.
  await company.answer([
    { method: 'POST', path: '/invoice/unlockInTrust', drop: true },
    { method: 'POST', path: '/invoice/unlockInTrust', status: 500 },
  ]);
  await openPayments(page);
  await press(page, 'Desbloquear serviços');
  await press(page, 'Confirmar Pagamento(s)');
  await press(page, 'Tentar novamente');
  await expect(page.getByText('Não foi possível concluir seu pedido')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await expect(page.getByText('Protocolo:')).toBeVisible(); // of the question before

  await press(page, 'Falar com a Zelto');
  await press(page, 'Falar pelo telefone');
  // Polled, because the call may be opened a moment after the press. Only the scheme is compared,
  // so the phone number is free to change.
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  await press(page, 'Ok, vou tentar mais tarde');
  await expect(page.getByText('Dados de pagamento')).toBeVisible();
});
