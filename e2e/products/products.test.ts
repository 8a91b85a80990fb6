/*
 * Checks the products tab as a customer walks through it: how the list unfolds and folds, what the
 * detail of a product tells, and how an add-on is activated on a partner's page. Every test starts
 * with `openProducts`, and tiles are found by their text. The activation test also steers the
 * company's answers and the progress of its orders, and reads back what the app sent.
 */
import { expect, press, test } from '../app.ts';
import { openProducts, pressInSheet, productsTab, productsTitle, tile } from './steps.ts';

test('the list shows six products, all when asked, and six again for another visit', async ({
  page,
  company,
}) => {
  await openProducts(page, company);
  // A locator is looked up again at each use, so this one counts the tiles shown at that moment.
  const shown = productsTab(page).getByTestId(/^detail_tag_/);
  await expect(shown).toHaveCount(6);
  await expect(tile(page, 'R$ 59,70/mês - 3 pessoas SulAmérica Telemedicina')).toBeVisible();
  await expect(tile(page, /Globoplay Suspenso/)).toBeVisible();
  // Lidora is among the two products that the short list leaves out, six of eight.
  await expect(tile(page, /Lidora/)).toHaveCount(0);

  await press(page, 'Exibir todos os produtos');
  await expect(shown).toHaveCount(8);
  await press(page, 'Voltar ao topo');
  await expect(shown).toHaveCount(6);
  // Polled, since the scrolling may still be under way when the list has already shrunk.
  await expect.poll(() => productsTab(page).evaluate((list) => list.scrollTop)).toBe(0);

  await press(page, 'Exibir todos os produtos');
  // Leaving the tab with the full list open is enough to fold it; no button is pressed.
  await page.getByRole('tab', { name: 'Início' }).click();
  await page.getByRole('tab', { name: 'Produtos' }).click();
  await expect(shown).toHaveCount(6);

  await productsTab(page).getByRole('tab', { name: 'Praia' }).click();
  await expect(shown).toHaveCount(1);
  await expect(productsTab(page).getByText('Avenida da Praia, 25')).toBeVisible();
});

test('the detail tells the terms, and every way back leads to the list', async ({
  page,
  company,
}) => {
  await openProducts(page, company);
  await tile(page, /Zelto Fibra 500 Mega/).click();
  await expect(page.getByText('R$ 120,00')).toHaveCSS('text-decoration-line', 'line-through');
  await expect(page.getByText('válido por 12 meses')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Alterar endereço de instalação' })).toBeVisible();
  await page.goBack();

  await tile(page, /Zelto Segurança/).click();
  await expect(page.getByRole('button', { name: 'Gerenciar plano' })).toBeVisible();
  // A text that is absent counts as hidden too. The button awaited before proves that the detail
  // is drawn, so this cannot pass too early.
  await expect(page.getByText('Alterar endereço de instalação')).toBeHidden();
  await press(page, 'Voltar');
  await expect(productsTitle(page)).toBeVisible();
});

test('an add-on is activated on the page of its partner', async ({ page, company }) => {
  await openProducts(page, company);
  const activate = page.getByRole('link', { name: 'Clique para ativar' });
  // An empty answer counts as a failed activation. The retry then has to send the same body again,
  // which is why two equal requests are expected.
  await company.answer([{ method: 'POST', path: '/activateaddon', body: {} }]);
  await activate.click();
  await pressInSheet(page, 'Tentar novamente');
  await page.frameLocator('iframe').getByText('Seu pedido foi recebido').waitFor();
  await press(page, 'Fechar navegador');
  // Closing the partner's page makes the app read the contracts again.
  await expect.poll(() => company.requests('/login/initialInfo')).toHaveLength(1);
  const asked = { offerKey: 'LIDORA', userIdentity: { contractId: 'GP0000000001' } };
  expect((await company.requests('/activateaddon')).map(({ body }) => body)).toEqual([
    asked,
    asked,
  ]);

  await activate.click();
  await page.getByText('Ativação em andamento').waitFor();
  // The order is done before the sheet is closed. No reload follows, so the app itself has to
  // fetch the new state for the tile to become active.
  await company.happen('ordersAreDone');
  await pressInSheet(page, 'Entendi');
  await expect(tile(page, /Lidora Ativo/)).toBeVisible();
  await expect(activate).toBeHidden();
});
