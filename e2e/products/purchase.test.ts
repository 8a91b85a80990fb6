/*
 * Buys add-ons in the browser, from the showcase over the basket and the summary to the result, by
 * card, billet and bank debit. Paying by card takes three steps that can each fail: a session for
 * the card page, the customer's choice in its frame, and the request for the protocol that
 * completes the order. Many tests script failures for one of these and then count requests, to
 * prove that a retry repeats no step already done. Tests start with `openShowcase` or
 * `openProducts`, and `toSummary` must come before payment.
 */
import type { Page } from '@playwright/test';

import type { WorldOptions } from '../../simulator/world.ts';
import { bodies, type Company, expect, press, test } from '../app.ts';
import { openProducts, pressInSheet, productsTab, productsTitle, tile } from './steps.ts';

/**
 * A part of the name is enough, so "Odonto" finds "SulAmérica Odonto".
 */
const offer = (page: Page, name: string) => page.getByRole('checkbox', { name });
/**
 * The card page lives in a frame of its own, and the text pressed there decides how the payment
 * ends.
 */
const onCardPage = (page: Page, choice: string) =>
  page.frameLocator('iframe').getByText(choice).click();
/**
 * Looks for a part of the path, so whatever surrounds it does not matter. An empty result means
 * that the app never tried to complete an order.
 */
const protocolRequests = async (company: Company) =>
  (await company.requests()).filter(({ path }) => path.includes('/purchaseaddon/protocol'));

async function openShowcase(page: Page, company: Company, options?: WorldOptions) {
  await openProducts(page, company, options);
  await tile(page, 'Eu quero').click();
}

/**
 * The basket and the summary both have a button "Confirmar". Waiting for the summary's text keeps
 * the caller's next press from hitting the one in the basket.
 */
async function toSummary(page: Page, ...names: string[]) {
  for (const name of names) await offer(page, name).click();
  await press(page, 'Confirmar');
  await page.getByText('Confira o valor').waitFor();
}

// The switch decides which of two services opens the session. The rest of the purchase has to be
// the same for both.
for (const [where, isHub, session] of [
  ['its own page', false, '/purchaseaddon/sessionId'],
  ["the gateway's page", true, '/paymentgateway/sessioninfo'],
] as const) {
  test(`a card pays on ${where} for what was shown`, async ({ page, company }) => {
    await openShowcase(page, company, { switches: { enable_purchase_addon_cc_hub_F27407: isHub } });
    await offer(page, 'SulAmérica Odonto').click();
    // The count begins at one here, so two presses make three.
    await pressInSheet(page, 'Aumentar a quantidade');
    await pressInSheet(page, 'Aumentar a quantidade');
    await pressInSheet(page, 'Adicionar');
    await toSummary(page, 'Lidora Max');
    // Lidora Max at 39.90 and three times 29.90 for Odonto make 129.60.
    await expect(page.getByTestId('basketTotal').last()).toHaveText('R$ 129,60/mês');
    await expect(page.getByText('XXXX-XXXX-XXXX-4321 (Visa)')).toBeVisible();
    await page.getByRole('button', { name: 'Confirmar' }).dblclick();
    await onCardPage(page, 'Gravar cartão');

    await expect(page.getByText('Compra feita com sucesso!')).toBeVisible();
    await expect(page.getByText('Lidora Max e SulAmérica Odonto')).toBeVisible();
    // The order has no quantities: an offer is repeated once per person. The session counts the
    // same three as one item with a quantity.
    const offers = ['SVOD_LIDORA_MAX', ...Array<string>(3).fill('SVA_SULAMERICA_DENTAL')];
    expect(await bodies(company, '/purchase')).toEqual([{ offers, paymentMethod: 'creditcard' }]);
    const items = [
      { amount: '39.9', description: 'Lidora Max', quantity: '1' },
      { amount: '29.9', description: 'SulAmérica Odonto', quantity: '3' },
    ];
    // The gateway's session is checked for the items alone, the other also for the total and a
    // qualifier. The match is partial, so further fields may be present.
    expect(await bodies(company, session)).toMatchObject([
      isHub ? { items } : { items, amount: 129.6, qualifier: 'SVA/SVOD' },
    ]);

    await press(page, 'Ir pra tela inicial');
    await pressInSheet(page, 'Não dessa vez');
    await page.getByRole('tab', { name: 'Produtos' }).click();
    await press(page, 'Exibir todos os produtos');
    await tile(page, /3 pessoas SulAmérica Odonto Aguardando instalação/).click();
    await expect(page.getByRole('link', { name: 'Cancelar 1 assinatura' })).toBeVisible();
  });
}

test('whatever fails around the card page, the order is sent once and paid once', async ({
  page,
  company,
}) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max');
  // The first session fails, the second is closed by the customer and the third gives the
  // unreadable answer. After that the protocol fails twice and comes at the third request, so both
  // counts below are three while the purchase stays at one.
  await company.answer([
    { method: 'POST', path: '/sessioninfo', status: 500 },
    { method: 'GET', path: '/purchaseaddon/protocol', status: 500, times: 2 },
  ]);
  await press(page, 'Confirmar');
  await pressInSheet(page, 'Tentar novamente');
  await press(page, 'Fechar navegador');
  await press(page, 'Confirmar');
  await onCardPage(page, 'Resposta ilegível');

  await page.getByRole('button', { name: 'Tentar novamente' }).waitFor();
  // Dismissing the error must not lose the payment. The next "Confirmar" goes on with the protocol
  // and opens no further card page.
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await press(page, 'Confirmar');
  await pressInSheet(page, 'Tentar novamente');
  await expect(page.getByText('Compra feita com sucesso!')).toBeVisible();
  expect(await company.requests('/purchase')).toHaveLength(1);
  expect(await company.requests('/sessioninfo')).toHaveLength(3);
  expect(await protocolRequests(company)).toHaveLength(3);
});

test('once the card has paid, the retry is there however often something fails', async ({
  page,
  company,
}) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max');
  // Two failed sessions use up the two retries before the card page, and three failed protocols
  // those of the loop below.
  await company.answer([
    { method: 'POST', path: '/sessioninfo', status: 500, times: 2 },
    { method: 'GET', path: '/purchaseaddon/protocol', status: 500, times: 3 },
  ]);
  await press(page, 'Confirmar');
  await pressInSheet(page, 'Tentar novamente');
  await pressInSheet(page, 'Tentar novamente');
  await onCardPage(page, 'Gravar cartão');
  for (let failed = 1; failed <= 3; failed += 1) {
    // Waiting for the count ties each press to a new failure and not to the sheet of the one
    // before. The press after the third failure makes the fourth request, which succeeds.
    await expect.poll(() => protocolRequests(company)).toHaveLength(failed);
    await pressInSheet(page, 'Tentar novamente');
  }
  await expect(page.getByText('Compra feita com sucesso!')).toBeVisible();
  expect(await company.requests('/purchase')).toHaveLength(1);
});

// The same loss is played twice: the customer either stays at the summary, or returns to the
// basket and confirms the same products again.
for (const [how, isLeft] of [
  ['by the retry', false],
  ['by who buys the same again', true],
] as const)
  test(`a card that has paid, but whose way back is lost, completes its order ${how}`, async ({
    page,
    company,
  }) => {
    await openShowcase(page, company);
    await toSummary(page, 'Lidora Max');
    // What may be unpaid is not completed: the page was closed, and the next one fails to come.
    await press(page, 'Confirmar');
    await press(page, 'Fechar navegador');
    await company.answer([{ method: 'POST', path: '/sessioninfo', status: 500 }]);
    await press(page, 'Confirmar');
    await pressInSheet(page, 'Tentar novamente');
    await page.frameLocator('iframe').getByText('Gravar cartão').waitFor();
    // Two card pages were opened and none has paid, so no protocol may have been asked for.
    expect(await protocolRequests(company)).toEqual([]);

    await page.evaluate(() => void (window.postMessage = () => {})); // the app hears nothing more
    // With the messages cut off, this answer is the only sign that the card page has finished. The
    // wait is set up before the click and has to end before the page is closed.
    const answer = page.waitForResponse(/\/applink\.html\?link=/);
    await onCardPage(page, 'Gravar cartão');
    await answer;
    await press(page, 'Fechar navegador');
    if (isLeft) {
      // Back to the basket, whose "Confirmar" leads to the summary again with the same products.
      await page.getByTestId('arrow-back').last().click();
      await press(page, 'Confirmar');
    }
    await press(page, 'Confirmar');
    await pressInSheet(page, 'Tentar novamente');
    await expect(page.getByText('Compra feita com sucesso!')).toBeVisible();
    // One purchase serves all the card pages opened here; a second would be a second order for the
    // same products.
    expect(await company.requests('/purchase')).toHaveLength(1);
  });

test('the way back from a paid order does not lead to its basket', async ({ page, company }) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max');
  // An answer without content counts as a failure although its status is fine, which leaves a paid
  // order waiting for its protocol.
  await company.answer([{ method: 'GET', path: '/purchaseaddon/protocol', body: {} }]);
  await press(page, 'Confirmar');
  await onCardPage(page, 'Gravar cartão');
  await page.getByRole('button', { name: 'Tentar novamente' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  // From the basket the same products could be bought again, so the way back has to skip it.
  await page.getByText('Voltar', { exact: true }).click();
  await expect(productsTitle(page)).toBeVisible();
});

test('a refused card leads to an empty basket, and from there to the tab', async ({
  page,
  company,
}) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max');
  await press(page, 'Confirmar');
  await onCardPage(page, 'Cartão recusado');
  await expect(page.getByText('Não foi possível finalizar a compra')).toBeVisible();
  await press(page, 'Tente novamente');
  // The refused purchase is dropped completely: nothing is ticked, and an empty basket cannot be
  // confirmed.
  await expect(offer(page, 'Lidora Max')).not.toBeChecked();
  await expect(page.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
  await press(page, 'Voltar');
  await expect(productsTitle(page)).toBeVisible();
  expect(await protocolRequests(company)).toEqual([]);
});

/** The phone ends the app below the card page, whose answer then starts it anew. */
async function answerAfterRestart(page: Page, choice: string) {
  await page.evaluate(() => void (window.postMessage = () => {})); // this run hears nothing more
  const answer = page.waitForResponse(/\/applink\.html\?link=/);
  await onCardPage(page, choice);
  // Only the query of the link is taken over and opened at the app's own root. This is a full page
  // load, so nothing held in the memory of the earlier run is left.
  await page.goto(`/${new URL((await answer).url()).search}`);
}

test('a card that pays while the app is gone completes its order, once', async ({
  page,
  company,
}) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max', 'Zelto Wavio');
  // The restarted app meets this failure first, so the retry has to work with what outlived the
  // restart.
  await company.answer([{ method: 'GET', path: '/purchaseaddon/protocol', status: 500 }]);
  await press(page, 'Confirmar');
  await answerAfterRestart(page, 'Gravar cartão');
  await pressInSheet(page, 'Tentar novamente');
  await expect(page.getByText('agendar a instalação da Zelto Wavio')).toBeVisible();
  await expect(page.getByText('Lidora Max e Zelto Wavio')).toBeVisible();

  // Another start must not complete the order again. The counts stay at one purchase and two
  // protocol requests, the failed one and its retry.
  await page.reload();
  await page.getByText('Contas em aberto').waitFor();
  expect(await company.requests('/purchase')).toHaveLength(1);
  expect(await protocolRequests(company)).toHaveLength(2);
});

test('a card that is refused while the app is gone says so, and leads home', async ({
  page,
  company,
}) => {
  await openShowcase(page, company);
  await toSummary(page, 'Lidora Max');
  await press(page, 'Confirmar');
  await answerAfterRestart(page, 'Cartão recusado');
  await press(page, 'Tente novamente');
  // After a restart the same button leads to the home tab, while without one it leads to the
  // emptied basket.
  await expect(page.getByRole('tab', { name: 'Início' })).toHaveAttribute('aria-selected', 'true');
  expect(await protocolRequests(company)).toEqual([]);
});

test('a billet buys at once, and a retry repeats only the step that failed', async ({
  page,
  company,
}) => {
  await openShowcase(page, company, { customer: 'carla' });
  await toSummary(page, 'Zelto Wavio');
  await expect(page.getByText('Boleto', { exact: true })).toBeVisible();
  // Each step fails once. The purchase is sent again with the same body, then the protocol alone
  // is repeated, and the failed reading of the contracts does not keep the success from being
  // shown.
  await company.answer([
    { method: 'POST', path: '/purchase', body: { code: '0000' } },
    { method: 'GET', path: '/purchaseaddon/protocol', status: 500 },
    { method: 'GET', path: '/login/initialInfo', status: 500 },
  ]);
  await press(page, 'Confirmar');
  await pressInSheet(page, 'Tentar novamente');
  // Makes sure that the next press answers the failed protocol and not the sheet of the failed
  // purchase.
  await expect.poll(() => protocolRequests(company)).toHaveLength(1);
  await pressInSheet(page, 'Tentar novamente');

  await expect.poll(() => company.requests('/login/initialInfo')).toHaveLength(1);
  // `\s` also accepts a line break or a space that does not break between the two words.
  await expect(page.getByText(/Agora, aguarde nosso\sagendamento/)).toBeVisible();
  const order = { offers: ['SVA_WAVIO'], paymentMethod: 'billet' };
  expect(await bodies(company, '/purchase')).toEqual([order, order]);
  await press(page, 'Ir pra tela inicial');
  await pressInSheet(page, 'Eu quero');
  await expect.poll(() => company.requests('/getUpgradeOffers')).toHaveLength(1);
});

test('a bank debit buys the Wi-Fi extension with another add-on', async ({ page, company }) => {
  // With this switch off, the test goes from the result straight to the tabs, with no offer of
  // more speed to answer.
  await openShowcase(page, company, { customer: 'joao', switches: { enable_up_selling: false } });
  await toSummary(page, 'Zelto Wavio', 'Globoplay');
  await expect(
    page.getByText('Banco: 001 - Banco do Brasil Agência: 1234 Conta: 56789-0'),
  ).toBeVisible();
  await press(page, 'Confirmar');
  await expect(page.getByText('agendar a instalação da Zelto Wavio')).toBeVisible();
  await expect(page.getByText('Globoplay e Zelto Wavio')).toBeVisible();
  // A bank debit needs no card page; its protocol request names the way of payment in a header.
  expect(await protocolRequests(company)).toMatchObject([{ headers: { payment: 'dacc' } }]);

  await press(page, 'Ir pra tela inicial');
  await page.getByRole('tab', { name: 'Produtos' }).click();
  await tile(page, /Zelto Wavio/).click();
  await expect(page.getByText('Instalação da Zelto Wavio')).toBeVisible();
});

test('the count takes effect with its button alone, within the limit of its product', async ({
  page,
  company,
}) => {
  await openShowcase(page, company, { customer: 'joao' });
  const [count, total] = [page.getByTestId('quantity'), page.getByTestId('basketTotal')];
  await offer(page, 'Telemedicina').click();
  // From one, four presses reach the limit of five, where the button is disabled. Five times 19.90
  // are the 99.50 below.
  for (let more = 0; more < 4; more += 1) await pressInSheet(page, 'Aumentar a quantidade');
  await expect(page.getByRole('button', { name: 'Aumentar a quantidade' })).toBeDisabled();
  await pressInSheet(page, 'Adicionar');
  await expect(total).toHaveText('R$ 99,50/mês');

  await offer(page, 'Odonto').click();
  // This product opens with three, at 29.90 each, which adds 89.70 to 99.50 and gives 189.20.
  // Reopening the first one still finds five, so each product keeps its own count.
  await expect(count).toHaveText('3');
  await pressInSheet(page, 'Adicionar');
  await press(page, 'Alterar: SulAmérica Telemedicina');
  await expect(count).toHaveText('5');
  await pressInSheet(page, 'Adicionar');
  await expect(total).toHaveText('R$ 189,20/mês');

  // Three presses take the count from three to zero in both rounds. Closing the sheet discards
  // that, so the second round starts from three again; only "Remover" takes the 89.70 out of the
  // total.
  for (const [button, left] of [
    ['Fechar', 'R$ 189,20/mês'],
    ['Remover', 'R$ 99,50/mês'],
  ] as const) {
    await press(page, 'Alterar SulAmérica Odonto no pedido');
    for (let less = 0; less < 3; less += 1) await pressInSheet(page, 'Diminuir a quantidade');
    await pressInSheet(page, button);
    // The next round presses a button of the page below, so the sheet has to be gone first.
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await expect(total).toHaveText(left);
  }
});

test('another open order, or a cancellation, says why nothing can be bought', async ({
  page,
  company,
}) => {
  await openProducts(page, company, { customer: 'carla' });
  // The code in the answer to the purchase chooses the explanation. It is scripted anew in each
  // round, before the order is sent.
  for (const [code, why] of [
    ['9999', 'alteração no método de pagamento em andamento'],
    ['9998', 'troca de plano em andamento'],
  ] as const) {
    await company.answer([{ method: 'POST', path: '/purchase', body: { code } }]);
    await tile(page, 'Eu quero').click();
    await toSummary(page, 'Globoplay');
    await press(page, 'Confirmar');
    await expect(page.getByText(why)).toBeVisible();
    await press(page, 'Ir pra tela inicial');
    await page.getByRole('tab', { name: 'Produtos' }).click();
  }
  // Neither order was accepted, so there was nothing to complete.
  expect(await protocolRequests(company)).toEqual([]);

  await productsTab(page).getByText('Outros contratos').click();
  await page.getByRole('dialog').getByText('Escritório').click();
  // For this contract the reason appears as soon as the showcase is opened, before anything can be
  // chosen.
  await tile(page, 'Eu quero').click();
  await expect(page.getByText('Porque você pediu pra cancelar Zelto Fibra.')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('an answer that is no catalogue is a failure, and an empty one says so', async ({
  page,
  company,
}) => {
  await openProducts(page, company);
  // Text in place of the catalogue is an error with a retry. The second answer is valid and says
  // that there are no offers, so it brings a message to come back later.
  await company.answer([
    { method: 'GET', path: '/getAddons', body: '<html>' },
    { method: 'GET', path: '/getAddons', body: { isOffersEmpty: true } },
  ]);
  await tile(page, 'Eu quero').click();
  await pressInSheet(page, 'Tentar novamente');
  await expect(page.getByText('Retorne aqui em alguns dias')).toBeVisible();
});
