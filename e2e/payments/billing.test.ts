/*
 * Covers paying overdue bills and recovering from failed requests on the payments tab. Each test
 * picks a simulated customer whose bills are in the needed state, scripts failures where it wants
 * them, and then works through the screens as the customer would. A table drives the tests that
 * share one pattern: fail once, show the error, retry, succeed. The others check longer paths,
 * such as a new billet or a second failure in a row.
 */
import type { WorldOptions } from '../../simulator/world.ts';
import { expect, holdBack, openPayments, signIn, test } from '../app.ts';

test('a bill whose billet is no longer valid gets a new one', async ({ page, company }) => {
  await company.reset({ customer: 'maria' });
  await openPayments(page);
  // A locator searches anew at each use, so the same constant still finds the bill after it has
  // received its new billet.
  const bill = page.getByRole('button', { name: /Venceu em/ });
  await bill.click();
  await expect(
    page.getByText('Atenção! O vencimento da sua conta pode ser alterado'),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Pagar agora' }).click();

  await expect(page.getByText('Tudo certo!')).toBeVisible();
  const [generation] = (await company.requests()).filter(({ path }) => /generate/.test(path));
  // The path ends with the 48 digits of the billet that is being replaced. Further down, the
  // copied code must be a different one.
  expect(generation?.path).toMatch(/\/invoice\/generate\/\d{48}$/);
  await page.getByText('Pagar com código de barras').click();
  await page.getByRole('button', { name: 'Copiar código de barras' }).click();

  await expect(page.getByText('Contas em aberto')).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toMatch(/^\d{48}$/);
  expect(generation?.path).not.toContain(copied);
  // The bill has a valid billet now, so it opens at the ways to pay and no longer at the warning
  // about the due date.
  await bill.click();
  await expect(page.getByText('Como deseja pagar?')).toBeVisible();
});

test('a charge that was refused once is paid with a billet', async ({ page, company }) => {
  await company.reset({ customer: 'carla' });
  await openPayments(page);
  // The refused charge belongs to another contract of this customer, which has to be chosen first.
  await page.getByText('Outros contratos').last().click();
  await page.getByRole('dialog').getByText('Loja').click();
  await page.getByRole('button', { name: /Venceu em/ }).click();
  await page.getByRole('button', { name: 'Pagar agora' }).click();
  await expect(page.getByText('Tudo certo!')).toBeVisible();
});

test('the smallest phone says at first glance what is owed, and until when', async ({
  page,
  company,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await company.reset({ customer: 'helena' });
  await openPayments(page);
  // A ratio of 1 asks for the whole text within the 320 by 568 pixels, without scrolling. A line
  // that is cut off fails.
  await expect(page.getByText(/Venceu em/)).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Detalhes').first()).toBeInViewport({ ratio: 1 });
});

/** The button whose request fails. */
const failures: {
  /**
   * Method and path with one space between them. The text also serves as the title of the test, so
   * each row needs its own.
   */
  request: string;
  customer: NonNullable<WorldOptions['customer']>;
  /**
   * The name of the button, or a pattern where the name contains changing parts.
   */
  press: string | RegExp;
  /**
   * Needed only where the request depends on a switch, as in the first row.
   */
  switches?: WorldOptions['switches'];
}[] = [
  {
    request: 'POST /invoice/elegibility/validate',
    customer: 'helena',
    press: /Venceu em/,
    switches: { enable_detached_billet_elegibility_consult_for_client_cc: true },
  },
  { request: 'GET /invoice/unlockInTrust', customer: 'maria', press: 'Desbloquear serviços' },
  {
    request: 'GET /incompatibleOrders/validate',
    customer: 'ana',
    press: 'Alterar meio de pagamento',
  },
  {
    request: 'GET /paymentMethod/eligibility',
    customer: 'ana',
    press: 'Alterar meio de pagamento',
  },
  {
    request: 'GET /paymentMethod/startChangeDaccInfo',
    customer: 'joao',
    press: 'Alterar débito automático',
  },
  {
    request: 'GET /userInfo/creditcard/sessionId',
    customer: 'ana',
    press: 'Alterar cartão de crédito',
  },
];
for (const { request, customer, press, switches } of failures) {
  test(`${request} may fail, and is offered again`, async ({ page, company }) => {
    // 'GET /invoice/unlockInTrust' becomes 'GET' and '/invoice/unlockInTrust'.
    const [method, path] = request.split(' ') as ['GET' | 'POST', string];
    await company.reset({ customer, switches });
    // Fails a single request, so the retry reaches the simulator's normal answer.
    await company.answer([{ method, path, status: 503 }]);
    await openPayments(page);
    await page.getByRole('button', { name: press }).click();
    await expect(page.getByText('Ops! Algo deu errado')).toBeVisible();
    await page.getByRole('button', { name: 'Tentar novamente' }).click();
    // Compares with `includes`, since the path in the table is only a part of the one that is
    // sent.
    const statuses = async () =>
      (await company.requests())
        .filter((sent) => sent.method === method && sent.path.includes(path))
        .map(({ status }) => status);
    // Exactly these two: a retry that the app made by itself, or a request sent twice, would add a
    // third status.
    await expect.poll(statuses).toEqual([503, 200]);
    await expect(page.getByText('Ops! Algo deu errado')).toBeHidden();
  });
}

test('a new billet that fails is asked for again, with the same question first', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'maria' });
  // The connection breaks off for the first new billet only.
  await company.answer([{ method: 'POST', path: '/invoice/generate', drop: true }]);
  await openPayments(page);
  await page.getByRole('button', { name: /Venceu em/ }).click();
  await page.getByRole('button', { name: 'Pagar agora' }).click();
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  // The retry returns to the question about the new due date and does not send the request by
  // itself, so the customer has to agree again.
  await page.getByRole('button', { name: 'Pagar agora' }).click();
  await expect(page.getByText('Tudo certo!')).toBeVisible();
});

test('payments that cannot be loaded offer a retry, then a call', async ({ page, company }) => {
  // Two failures use up the first load and the first retry. The third request succeeds.
  await company.answer([{ method: 'GET', path: '/login/paymentInfo', status: 503, times: 2 }]);
  await signIn(page);
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await expect(page.getByText('Ocorreu um erro')).toBeVisible();
  // The call is offered only after the second failure. This check comes after the error has
  // appeared, as before that it would pass on a page that is still loading.
  await expect(page.getByText('Ligar pra Zelto')).toBeHidden();
  await page.getByText('Tentar novamente').click();
  await expect(page.getByText('Ligar pra Zelto')).toBeVisible();
  await page.getByText('Tentar novamente').click();
  await expect(page.getByText('Contas em aberto')).toBeVisible();
});

test('payment data that is missing is asked for, and again after a failure', async ({
  page,
  company,
}) => {
  await company.answer([{ method: 'GET', path: '/userInfo/paymentinfo', status: 503 }]);
  await openPayments(page);
  // The search is limited to the payments panel, so that the contract's name elsewhere on the page
  // does not count.
  await page.getByTestId('Pagamentos').getByText('Praia').click();
  await expect(page.getByText('Erro ao carregar informações')).toBeVisible();
  await page.getByText('Tentar novamente').click();
  await expect(page.getByText('Dia de renovação do ciclo')).toBeVisible();
});

test('who is asked whether a bill is paid can still pay it', async ({ page, company }) => {
  await company.reset({ customer: 'maria' });
  await openPayments(page);
  await page.getByRole('button', { name: 'Desbloquear serviços' }).click();
  await expect(page.getByText('Você confirma o pagamento')).toBeVisible();
  // The question about the payment is left unanswered. It must not stand in the way of the bill.
  await page.getByRole('button', { name: /Venceu em/ }).click();
  await page.getByRole('button', { name: 'Pagar agora' }).click();
  await expect(page.getByText('Tudo certo!')).toBeVisible();
});

test('a new card that cannot be registered is tried for as long as the customer likes', async ({
  page,
  company,
}) => {
  // The first registration and the first retry fail, and the second retry succeeds.
  await company.answer([{ method: 'GET', path: '/creditcard/protocol', status: 503, times: 2 }]);
  await openPayments(page);
  await page.getByRole('button', { name: 'Alterar cartão de crédito' }).click();
  await page.frameLocator('iframe').getByText('Gravar cartão').click();
  await expect(page.getByText('Ops! Algo deu errado')).toBeVisible();
  // Holds back the coming retry, so that the moment between the press and the failure can be
  // observed. It has to be in place before the button is pressed.
  const letRetryFail = await holdBack(page, '/creditcard/protocol/true');
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  // The old error must disappear while the retry is under way, or a second failure would look as
  // if the press had done nothing.
  await expect(page.getByText('Ops! Algo deu errado')).toBeHidden();
  await letRetryFail();
  // The button is there again after the second failure, with no limit reached.
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByText('Pedido concluído')).toBeVisible();
});
