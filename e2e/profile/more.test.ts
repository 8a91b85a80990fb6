/*
 * Checks the menu of the 'Mais' tab and the history of requests that it opens for a contract. The
 * history tests watch the heading on the screen and the contracts asked for at `path`, and some
 * also the selection in local storage. The company keeps its requests through a test, so the
 * expected lists grow with each step.
 */
import type { Page } from '@playwright/test';

import { button, type Company, expect, press, receiveLink, test, visible } from '../app.ts';
import { openMore } from './ways.ts';

const path = '/customerRequests/history';
/** The customer of these journeys has asked for nothing yet. */
const history = (page: Page) =>
  page.getByRole('heading', { name: 'Você ainda não possui solicitações!' });
/**
 * The contracts come in the order of the requests with repeats kept, so a history loaded twice is
 * noticed.
 */
const asked = async (company: Company) =>
  (await company.requests(path)).map(({ body }) => (body as { cdContrato: string }).cdContrato);
const selected = (page: Page) => page.evaluate(() => localStorage.getItem('selected_contract'));
const [first, second] = ['GP0000000001', 'GP0000000002'];

test('the menu names the customer and the sign-in, and opens the pages of the company', async ({
  page,
  company,
}) => {
  // The addresses differ only in the query, which tells the pages apart in the `src` of the frame.
  const address = (name: string) => `http://localhost:8083/applink.html?${name}`;
  await company.reset({
    switches: {
      consult_regulation_url_43823: address('rules'),
      about_zelto_url: address('about'),
      privacy_document_url: address('privacy'),
    },
  });
  // The pages are answered with an empty body, so no server is needed behind them. The route has
  // to be in place before the first one is opened.
  await page.route(/applink\.html\?(rules|about|privacy)$/, (route) => route.fulfill({ body: '' }));
  await openMore(page);
  await expect(page.getByRole('heading', { name: 'Ana Souza Lima' })).toBeVisible();
  await expect(page.getByText(/^Protocolo de login: \d+$/)).toBeVisible();
  await expect(page.getByText(/^Portavo v\. [\d.]+$/)).toBeVisible();

  for (const [entry, name] of [
    ['Consultar Regulamento', 'rules'],
    ['Sobre a Zelto', 'about'],
    ['Privacidade', 'privacy'],
  ] as const) {
    await press(page, entry);
    await expect(page.locator('iframe')).toHaveAttribute('src', address(name));
    await press(page, 'Fechar navegador');
  }

  await page.getByRole('link', { name: 'Sair' }).click();
  // Closing the question about signing out must leave the customer signed in, which the empty list
  // of '/logout' requests confirms at the end.
  await button(page, 'Fechar').click();
  await press(page, 'Precisa de ajuda?');
  await expect(page.getByText('Conte com a gente!')).toBeVisible();
  await press(page, 'Voltar');
  await press(page, 'Confirmação de identidade');
  await expect(page.getByRole('tab', { name: 'Mais' })).toBeHidden();
  expect(await company.requests('/document/analysisStatus')).toHaveLength(1);
  expect(await company.requests('/logout')).toEqual([]);
});

test('two entries can be switched off, and a business goes by its own name', async ({
  page,
  company,
}) => {
  await company.reset({
    customer: 'padaria',
    switches: { enable_change_confirmation_identity_F48402: false, enable_privacy_portal: false },
  });
  await openMore(page, { business: true });
  await expect(page.getByRole('heading', { name: /^Padaria/ })).toBeVisible();
  // A list of texts must match in number and order, so it also proves that the two switched-off
  // entries are gone.
  await expect(page.getByRole('button')).toHaveText([
    'Histórico de solicitações',
    'Consultar Regulamento',
    'Precisa de ajuda?',
    'Sobre a Zelto',
  ]);
});

test('a link opens the history of a contract once, and selects it only if it is the customer’s', async ({
  page,
  company,
}) => {
  await openMore(page);
  // Each pair holds the contract in the link and the one that should be opened and selected. A
  // number that is not the customer's, or none, keeps the selection of the round before, and the
  // same link twice must work twice.
  const arrivals = [
    [second, second],
    [second, second],
    ['GP0000000099', second],
    ['', second],
    [first, first],
  ];
  for (const [place, [named, expected]] of arrivals.entries()) {
    await receiveLink(page, `portavo://histprotocols/${named}`);
    // `slice(place)` skips the requests of earlier rounds: in the third round `place` is 2, and
    // only the third request is left to compare.
    await expect.poll(async () => (await asked(company)).slice(place)).toEqual([expected]);
    await expect(history(page)).toBeVisible();
    expect(await selected(page)).toBe(expected);
    await press(page, 'Ok, entendi');
    await expect(visible(page, 'Sobre a Zelto')).toBeVisible();
  }
  // A second request that came too late for its own round would be counted here.
  expect(await asked(company)).toHaveLength(arrivals.length);
});

test('a retry asks for the contract whose history has failed, not for that of an earlier link', async ({
  page,
  company,
}) => {
  await openMore(page);
  await receiveLink(page, `portavo://histprotocols/${second}`);
  await expect(history(page)).toBeVisible();
  await press(page, 'Ok, entendi');
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await page.getByRole('tab', { name: /Casa/ }).click();
  // The history must not be opened before the contract chosen among the payments has been stored.
  await expect.poll(() => selected(page)).toBe(first);

  await page.getByRole('tab', { name: 'Mais' }).click();
  await company.answer([{ method: 'POST', path, status: 500 }]);
  await press(page, 'Histórico de solicitações');
  await press(page, 'Tentar novamente');
  await expect(history(page)).toBeVisible();
  // The link asked for the second contract; the failed request and its retry both ask for the
  // first.
  expect(await asked(company)).toEqual([second, first, first]);
});

test('each arrival at the open tab opens the history, and a press on the tab does not', async ({
  page,
  company,
}) => {
  await openMore(page);
  const params = {
    screen: 'MoreScreen',
    params: { navigateToRequestHistory: true, notificationContract: first },
  };
  // Both rounds navigate with identical parameters, so the second has to open the history although
  // nothing in them has changed.
  for (const expected of [[first], [first, first]]) {
    await page.evaluate(
      (target) => (window as any).container.navigate('TabNavigationStack', target),
      { screen: 'MoreStack', params },
    );
    await expect(history(page)).toBeVisible();
    await press(page, 'Ok, entendi');
    await page.getByRole('tab', { name: 'Início' }).click();
    // The tab may still hold the parameters of the last arrival. Coming back by a press must show
    // the menu, and the list of requests must not grow.
    await page.getByRole('tab', { name: 'Mais' }).click();
    await expect(visible(page, 'Sobre a Zelto')).toBeVisible();
    expect(await asked(company)).toEqual(expected);
  }
});
