import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import { barriers } from '../accessibility.ts';
import { expect, holdBack, receiveLink, signIn, signOut, skipSignInTip, test } from '../app.ts';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('the tip about social logins is given once', async ({ page, company }) => {
  await company.reset({ customer: 'maria' });
  const update = { initialInfo: { versionInfo: { needUpgrade: true } } };
  await company.answer([{ method: 'POST', path: '/login/token', merge: update }]);
  await signIn(page);
  await page.waitForTimeout(700); // the tip does not cover what came first
  await page.getByRole('dialog').getByText('Depois').click();
  await page.getByRole('dialog').getByText('Entendi').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await barriers(page)).toEqual([]);

  await page.reload();
  await page.getByText('Zelto, Maria!').waitFor();
  await page.waitForTimeout(700);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('alerts that come late do not end what was begun below them', async ({ page, company }) => {
  await company.reset({ switches: everythingOpen });
  const letAlertsCome = await holdBack(page, '/alerts');
  const letVerdictCome = await holdBack(page, '/checkAddressChangeEligibility');
  await skipSignInTip(page);
  await signIn(page);
  await page.getByText('Mudar o endereço').click();
  await letAlertsCome();
  await expect(page.getByText('Você possui 2 alertas')).toBeVisible();
  await letVerdictCome();
  await expect(page.getByText('Evite ficar sem sinal')).toBeVisible();
});

/** By its tab; where there are none, a button of the screen leads to them. */
async function goHome(page: Page) {
  const home = openTab(page, 'Início');
  const wayOut = page.getByRole('button', { name: /^(Voltar|Ir pra tela inicial|Ok, entendi)$/ });
  if (!(await home.isVisible())) await wayOut.first().click();
  await home.click();
}

test('every link leads where it says, and on from there', async ({ page }) => {
  await signIn(page);
  const home = page.getByText('Zelto, Ana!');
  const payments = page.getByRole('tab', { name: 'Pagamentos', selected: true });
  const history = page.getByRole('heading', { name: /Você ainda não possui/ });
  const casa = 'GP0000000001';
  const links = [
    ['ajuda', page.getByText(/Conte com a gente!|Quer ajuda\?/)],
    ['boleto', payments],
    ['daccfeedback', payments],
    [`daccfeedback/${casa}/`, payments],
    ['daccfeedback/GP0000000099/refused', payments],
    [`daccfeedback/${casa}/refused`, page.getByText('O Débito em Conta não foi concluído')],
    [`daccfeedback/${casa}/constructor`, payments],
    ['dadospgto', payments],
    ['histpgto', payments],
    ['histprotocols', history],
    ['histprotocols/GP0000000099', history],
    ['pagamentos', payments],
    ['PAGAMENTOS', payments],
    ['fatura', payments],
    [`fatura/${casa}`, payments],
    [`fatura/${casa}/199901`, payments],
    ['userprofile', page.getByText('Perfil e ajustes')],
    // None of these is a link of the app.
    ['', home],
    ['pagamentos?x=1', home],
    ['constructor', home],
    ['creditcard/ok', home],
  ] as const;
  for (const [link, screen] of links) {
    await test.step(link, async () => {
      await expect(home).toBeVisible();
      await receiveLink(page, `portavo://${link}`);
      await expect(screen).toBeVisible();
      await goHome(page);
    });
  }
});

test('a link to a bill waits for the sign-in', async ({ page, company }) => {
  await company.reset({ now: '2026-10-15T12:00:00-03:00' });
  const link = encodeURIComponent('portavo://fatura/GP0000000002/202610');
  await signIn(page, { at: `/?link=${link}` });
  await expect(page.getByText('Outubro')).toBeVisible();
  await expect(page.getByText('Como deseja pagar?')).toBeVisible();
});

const withAlerts = { enable_alert_v2: true };

test('an alert leads to what it is about, in the contract it is about', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'carla', switches: withAlerts });
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Casa', selected: true })).toBeVisible();
  await page.getByText('Sua conta venceu').waitFor();
  await page.getByRole('button', { name: 'Ver conta' }).click();
  await expect(page.getByRole('tab', { name: 'Pagamentos', selected: true })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Loja', selected: true })).toBeVisible();
});

test('an alert may explain itself before it acts', async ({ page, company }) => {
  await company.reset({ customer: 'helena', switches: withAlerts });
  await signIn(page);
  await page.getByRole('button', { name: 'Resolver' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Não foi possível pagar com seu cartão')).toBeVisible();
  await sheet.getByRole('button', { name: 'Ver dados de pagamento' }).click();
  await expect(page.getByRole('tab', { name: 'Pagamentos', selected: true })).toBeVisible();
});

test('an add-on is activated for its own contract, and the products come anew', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'ana', switches: withAlerts });
  await signIn(page);
  await page.getByRole('tab', { name: 'Praia' }).click();
  await page.getByText('Você possui 2 alertas').waitFor();
  await page.getByText('Ativar').click();
  await page.getByRole('button', { name: 'Fechar navegador' }).click();
  const [activation] = await company.requests('/activateaddon');
  expect(activation?.body).toMatchObject({ userIdentity: { contractId: 'GP0000000001' } });
  await expect.poll(() => company.requests('/login/initialInfo')).toHaveLength(1);

  await company.answer([{ method: 'GET', path: '/login/initialInfo', status: 500 }]);
  await page.getByText('Ativar').click();
  await page.getByText('Ativação em andamento').waitFor();
  await company.happen('ordersAreDone');
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page.getByText('Ativar')).toBeHidden();
  await expect(page.getByText('Sua conta vence hoje')).toBeVisible();
});

test('nothing follows an activation once the customer has signed out', async ({
  page,
  company,
}) => {
  await company.reset({ switches: withAlerts });
  await signIn(page);
  await page.getByText('Você possui 2 alertas').waitFor();
  const letContractsCome = await holdBack(page, '/login/initialInfo');
  await page.getByText('Ativar').click();
  await page.getByRole('button', { name: 'Fechar navegador' }).click();
  await signOut(page);
  await expect(page.getByText('Pra você')).toBeVisible();
  const { length } = await company.requests('/alerts');
  await letContractsCome();
  expect(await company.requests('/alerts')).toHaveLength(length);
});

test('without a network the home stays usable and offers to try again', async ({
  page,
  company,
  context,
}) => {
  await company.reset({ switches: withAlerts });
  await signIn(page);
  await page.getByText('Você possui 2 alertas').waitFor();
  await context.setOffline(true);
  await openTab(page, 'Pagamentos').click();
  await openTab(page, 'Início').click();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  await page.getByText('Mudar o endereço').click();
  const retry = page.getByRole('button', { name: 'Tentar novamente' });
  await retry.waitFor();
  await context.setOffline(false);
  await retry.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(() => company.requests('/checkAddressChangeEligibility')).toHaveLength(1);
});
