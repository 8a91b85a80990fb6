/*
 * Checks what can be done with a single bill: download its file, send it by e-mail, copy its code,
 * ask for a new billet and reach it through a link. The downloads are read back and compared with
 * the billet's number, and the company's record of requests shows what was fetched or sent.
 * Failures are scripted for individual requests, so that the tests can see at which step a retry
 * starts again.
 */
import type { Download, Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import { expect, openPayments, press, receiveLink, test } from '../app.ts';

const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

async function download(page: Page): Promise<[name: string, content: string]> {
  // Starts waiting before the press, since a download that begins at once would otherwise be
  // missed.
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, /^Baixar boleto/)]);
  return [file.suggestedFilename(), await textOf(file)];
}
async function textOf(file: Download) {
  const parts: Buffer[] = [];
  for await (const part of await file.createReadStream()) parts.push(part as Buffer);
  // Latin-1 turns each byte into one character, so the binary parts of the file do no harm and its
  // digits can be searched as plain text.
  return Buffer.concat(parts).toString('latin1');
}

test('the file of a bill is fetched once, and anew for a new billet', async ({ page, company }) => {
  await company.reset({ customer: 'maria' });
  await openPayments(page);
  const fetched = async () => (await company.requests('/invoice/file')).length;
  // Ends on the opened bill, where the file can be downloaded. The bill is left and opened again
  // because the new billet is first announced on a screen of its own.
  async function getNewBillet() {
    await press(page, /Venceu em/);
    await press(page, 'Pagar agora');
    await press(page, 'Sair');
    await press(page, /Venceu em/);
  }

  await getNewBillet();
  const [name, content] = await download(page);
  expect(name).toMatch(/^\d{6}_\d{48}\.pdf$/);
  // The name consists of six digits, an underscore, 48 digits and `.pdf`. Without the first 7 and
  // last 4 characters the 48 digits remain, which the file must contain.
  expect(content).toContain(name.slice(7, -4));
  expect(await download(page)).toEqual([name, content]);
  // The second download gave the same name and content without another request, so the app has
  // kept the file.
  expect(await fetched()).toBe(1);

  // Eleven days later banks no longer take the billet.
  for (let day = 0; day < 11; day++) await company.happen('dayPasses');
  // Back to the list, as the new billet is asked for from there.
  await press(page, 'Voltar');
  await getNewBillet();
  const [newName, newContent] = await download(page);
  expect(newName).not.toBe(name);
  expect(newContent).toContain(newName.slice(7, -4));
  // A new billet makes the kept file useless, so one more request is right, but not more than one.
  expect(await fetched()).toBe(2);
});

test('a download goes on from where it failed', async ({ page, company }) => {
  // The first attempt breaks off at the validation. The second passes it and fails at the file,
  // and the third gets the file.
  await company.answer([
    { method: 'POST', path: '/invoice/validate', drop: true },
    { method: 'GET', path: '/invoice/file', status: 503 },
  ]);
  await openPayments(page);
  await page.getByRole('tab', { name: 'Praia' }).click();
  await press(page, /Vence em/);
  await expect(page.getByText('Como deseja pagar?')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await press(page, /^Baixar boleto/);
  await expect(page.getByText('Ops! Algo deu errado')).toBeVisible();
  await press(page, 'Tentar novamente');
  await expect(page.getByText('Vamos tentar mais uma vez')).toBeVisible();
  // Not awaited yet: the wait has to be running before the press that sets off the download.
  const file = page.waitForEvent('download');
  await press(page, 'Tentar novamente');
  expect((await file).suggestedFilename()).toMatch(/\.pdf$/);
});

test('a bill that could not be sent goes to the same address at the second try', async ({
  page,
  company,
}) => {
  await company.answer([{ method: 'POST', path: '/invoice/email', status: 503 }]);
  await openPayments(page);
  await page.getByRole('button', { name: /Pago/ }).first().click();
  await expect(page.getByText('Conta paga!')).toBeVisible();
  await press(page, /^Enviar fatura por e-mail/);
  await press(page, 'Enviar pra outro e-mail');
  // Without `exact` this label would also match the field for confirming the address, and
  // Playwright refuses to fill when two elements match.
  await page.getByLabel('E-mail', { exact: true }).fill('vizinha@example.com');
  await page.getByLabel('Confirme seu e-mail').fill('vizinha@example.com');
  await press(page, 'Enviar');
  await press(page, 'Tentar novamente');
  await expect(page.getByText('Agora você pode conferir a conta paga')).toBeVisible();
  const sent = await company.requests('/invoice/email');
  expect(sent.map(({ status }) => status)).toEqual([503, 200]);
  // The retry repeats the first request as it was, so the customer need not type the address
  // again.
  expect(sent[1]?.body).toEqual(sent[0]?.body);
  expect(sent[1]?.body).toMatchObject({ email: 'vizinha@example.com', barcode: '' });
  await press(page, 'Ok, entendi');
  await expect(page.getByText('Contas em aberto')).toBeVisible();
});

test('a bill whose charge failed is paid with a billet, if need be at the second try', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'helena' });
  await company.answer([{ method: 'POST', path: '/invoice/elegibility/generate', status: 503 }]);
  await openPayments(page);
  await press(page, /Venceu em/);
  await press(page, 'Gerar boleto');
  await expect(page.getByText('Ocorreu um erro')).toBeVisible();
  await press(page, 'Tentar novamente');
  // This retry only loads the payments screen again, so the billet has to be requested from the
  // bill once more.
  await press(page, /Venceu em/);
  await press(page, 'Gerar boleto');
  await expect(page.getByText('Tudo certo!')).toBeVisible();
  expect(await barriers(page)).toEqual([]);

  await press(page, /Pagar com código de barras/);
  await press(page, 'Copiar código de barras');
  await expect(page.getByText('Contas em aberto')).toBeVisible();
  expect(await copied(page)).toMatch(/^\d{48}$/);
  // The billet just made now belongs to the bill, which therefore opens at the ways to pay.
  await press(page, /Venceu em/);
  await expect(page.getByText('Como deseja pagar?')).toBeVisible();
});

test('a link to a bill that needs a new billet leads to the list, which has one', async ({
  page,
  company,
}) => {
  // Sets the simulated date, so that the bill named in the link is overdue and needs a new billet.
  await company.reset({ customer: 'maria', now: '2026-10-20T12:00:00-03:00' });
  await openPayments(page);
  await receiveLink(page, 'portavo://fatura/GP0000000003/202610');
  // The link must bring the list into view, as the bill's own page could not offer a valid billet.
  await expect(page.getByText('Contas em aberto')).toBeInViewport();
  await press(page, /Venceu em/);
  await press(page, 'Pagar agora');
  await expect(page.getByText('Tudo certo!')).toBeVisible();
});

test('the second detail asks whether a billet may be had, and leads back to the payments', async ({
  page,
  company,
}) => {
  const switches = {
    enable_invoice_detail_v2: true,
    enable_detached_billet_elegibility_consult_for_client_dacc: true,
  };
  await company.reset({ customer: 'lucas', switches });
  // Breaks off the first question to the company. The retry gets a real answer, which explains the
  // state of the bill before the request is completed.
  await company.answer([{ method: 'POST', path: '/invoice/elegibility/validate', drop: true }]);
  await openPayments(page);
  await press(page, /Venceu em/);
  await expect(page.getByText('Vencido há 20 dias')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Solicitar boleto');
  await press(page, 'Tentar novamente');
  await expect(page.getByText(/pelo segundo mês consecutivo/)).toBeVisible();
  await press(page, 'Entendi');
  await expect(page.getByText('Pronto!')).toBeVisible();
  // Back is not to lead to the bill as it was, with its offer to make one more billet.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Contas em aberto')).toBeVisible();
});
