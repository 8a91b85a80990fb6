/*
 * Hands the app links that carry a bank's answer on direct debit, and checks where they lead. Each
 * link names a contract and a kind of answer. A known kind for the customer's own contract opens a
 * message, and anything else ends at the payments. A link that comes before the sign-in is kept
 * until after it.
 */
import { barriers } from '../accessibility.ts';
import { expect, receiveLink, signIn, test } from '../app.ts';

const link = (gpon: string, notice: string) => `portavo://daccfeedback/${gpon}/${notice}`;
const refused = 'O Débito em Conta não foi concluído';

test("the bank's answer speaks of the contract that it is about", async ({ page, company }) => {
  await signIn(page);
  await receiveLink(page, link('GP0000000002', 'RETORNO_BANCO_DACC_RECUSADO'));
  await expect(page.getByText(refused)).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await expect(page.getByText(/pague Zelto Fibra com boleto bancário/)).toBeVisible();
  await page.getByText('Falar com o banco').click();
  await expect(page.getByRole('dialog')).toBeHidden(); // the phone has no bank's app

  await page.getByText('Ir pra tela inicial').click();
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  // Polled because the request follows the press on the tab. The last one must ask for the
  // contract of the answer.
  await expect
    .poll(async () => (await company.requests('/login/paymentInfo')).at(-1)?.headers.contract)
    .toBe('GP0000000002');
});

for (const [name, address] of [
  ['about a contract of somebody else', link('GP0000000003', 'refused')],
  ['of an unknown kind', link('GP0000000002', 'maybe')],
] as const)
  test(`an answer ${name} leads to the payments`, async ({ page, company }) => {
    await signIn(page);
    await receiveLink(page, address);
    await expect(page.getByText('Dados de pagamento')).toBeVisible();
    // The payment data is on the page by now, so its request has been sent. It names the
    // customer's contract ending in 1 and not the one in the link.
    const { headers } = (await company.requests('/login/paymentInfo')).at(-1)!;
    expect(headers.contract).toBe('GP0000000001');
  });

test('an answer that opens the app waits for the sign-in', async ({ page }) => {
  // The link is part of the start address, so the app has it before anybody has signed in.
  await signIn(page, { at: `/?link=${link('GP0000000002', 'pending31days')}` });
  await expect(page.getByText('Ainda não habilitou seu Débito em Conta?')).toBeVisible();
  await page.getByText('Quer ajuda?').click();
  await expect(page.getByText('Ainda não habilitou seu Débito em Conta?')).toBeHidden();
});
