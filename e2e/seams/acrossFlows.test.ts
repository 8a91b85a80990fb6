/*
 * Follows customers across several flows in one session and checks that what one flow did shows up
 * in the others: in the history, among the products, on the home page. Every test starts with
 * enter, which resets the company to a fixed day, signs in and picks the contract if one is named.
 * Changes on the company's side are set off with happen, and the app is then used on or reloaded
 * to see them. Where the contract matters, the requests sent since a remembered count are searched
 * for its number.
 */
import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import type { WorldOptions } from '../../simulator/world.ts';
import * as moving from '../address-change/moving.ts';
import { type Company, expect, expectTab, press, receiveLink, signIn, test } from '../app.ts';
import { askToCancel, giveContacts } from '../cancellation/steps.ts';
import { see, walk } from '../diagnostics/support.ts';
import { tile } from '../products/steps.ts';
import { chooseSlot, givePhones, openHistory, promiseAdult } from '../repairs/steps.ts';

/**
 * The name has to match exactly, since the tabs pressed here include contracts as well as the main
 * sections.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

type Who = { customer: WorldOptions['customer']; contract?: string };

/** It is Thursday, the 15th of October, and no wait of a diagnosis is longer than a second. */
async function enter(page: Page, company: Company, { customer, contract }: Who) {
  await company.reset({ customer, switches: everythingOpen, now: '2026-10-15T12:00:00-03:00' });
  const timers = { regionFail: 1, networkDiagnostic: 1 };
  await company.answer([
    { method: 'POST', path: '/hasopenserviceorder', times: 0, merge: { timers } },
  ]);
  // An init script runs before the page's own at each load, so it must be added before signIn, and
  // it still holds after the reload in afterOrdersAreDone.
  await page.addInitScript(() => localStorage.setItem('showIncentiveBs', 'true'));
  await signIn(page, { business: customer === 'padaria' });
  await expectTab(page, 'Início');
  if (contract) await tab(page, contract);
}

/** The customer comes back on another day. */
async function afterOrdersAreDone(page: Page, company: Company) {
  // The orders are finished before the reload, so the app starts afresh on the new state. Nobody
  // signs in again: the session has to survive the reload.
  await company.happen('ordersAreDone');
  await page.reload();
  await expectTab(page, 'Início');
}

async function askForHouse(page: Page, number: string) {
  await page.getByText('Mudar o endereço').click();
  await see(page, 'Evite ficar sem sinal');
  await press(page, 'Continuar');
  await page.getByLabel('Endereço ou CEP').fill('Travessa Azul');
  await press(page, 'Travessa Azul');
  await page.getByLabel('Número do endereço').fill(number);
  await press(page, 'Buscar com número');
}

/**
 * The second contract has to be picked by its tab; the business customer names none, so enter
 * leaves the selection as it is after sign-in.
 */
const secondContract = { customer: 'ana', contract: 'Praia', gpon: 'GP0000000002' } as const;
const business = { customer: 'padaria', gpon: 'GP0000000010' } as const;

/** Whatever was asked for since then has named this contract. */
async function expectContract(company: Company, since: number, gpon: string) {
  // The argument since is a count of requests, so the slice drops those sent before it was taken.
  const asked = (await company.requests())
    .slice(since)
    .filter(({ path }) => path.includes('/customer-care/'));
  // Header and body are turned into one string, so a contract number is found however deep in the
  // body it stands.
  const named = JSON.stringify(asked.map(({ headers, body }) => [headers.contract, body]));
  // Several mentions of one contract collapse into one, and a second contract makes the list
  // longer. If none is named, match gives null, the set is empty, and the check fails as well.
  expect([...new Set(named.match(/GP\d+/g))]).toEqual([gpon]);
}

for (const who of [secondContract, business]) {
  test(`${who.customer}: the visit of a diagnosis is found in the history and moved`, async ({
    page,
    company,
  }) => {
    await enter(page, company, who);
    // Counted after enter, so that what the app asked about other contracts while signing in is
    // not held against the flow.
    const since = (await company.requests()).length;
    // Has to be set before the walk, whose last step, "Agendar visita", depends on what the
    // diagnosis finds.
    await company.happen('lineNeedsATechnician');
    await tab(page, 'Suporte');
    await walk(page, 'Sem conexão', 'Verificar rede', 'Agendar visita');
    // Starts at the question about an adult and ends on the open repair, where "Reagendar visita"
    // can be pressed. That lets the same steps run for the first visit and for its move.
    async function book(day: string) {
      await promiseAdult(page);
      await chooseSlot(page, day, '08:00 - 12:00');
      await givePhones(page);
      await press(page, 'Confirmar visita');
      await press(page, 'Ir pra tela inicial');
      await openHistory(page);
      // This is the day the repair was opened, the 15th set by enter, so it stays the same when
      // the visit moves from the 19th to the 21st. The day of the visit is read from the last list
      // item instead, as "21/10/2026, de 08:00".
      await press(page, 'Reparo Em andamento 15/10/2026');
      await expect(page.getByRole('listitem').last()).toContainText(`${day}/2026, de 08:00`);
    }
    await book('19/10');
    await press(page, 'Reagendar visita');
    await book('21/10');
    await expectContract(company, since, who.gpon);
  });
}

for (const who of [{ customer: 'ana' }, business] as const) {
  test(`${who.customer}: an offer to stay becomes the plan among the products`, async ({
    page,
    company,
  }) => {
    await enter(page, company, who);
    await tab(page, 'Produtos');
    await askToCancel(page, /mês Zelto Fibra 500/);
    await giveContacts(page);
    await press(page, 'Conferir oferta');
    await page.getByRole('button', { name: 'Eu quero' }).first().click();
    await press(page, 'Alterar pedido');
    await page.getByRole('button', { name: 'Diminuir velocidade' }).last().click();
    await press(page, 'Confirmar');
    await see(page, 'Protocolo');
    await page.goBack();
    await openHistory(page);
    // A list of one pattern also demands exactly one button, so a second request under way would
    // fail here.
    await expect(page.getByRole('button', { name: /Em andamento/ })).toHaveText([
      /Planos e ofertas/,
    ]);

    await afterOrdersAreDone(page, company);
    await tab(page, 'Produtos');
    // The product was Fibra 500 when the customer asked to leave; after the offer and one step
    // down in speed it is Fibra 300.
    await expect(tile(page, /mês Zelto Fibra 300/)).toBeVisible();
    await openHistory(page);
    await expect(page.getByRole('button', { name: /Planos e ofertas Concluído/ })).toBeVisible();
  });
}

test('a move of the second contract brings its address and its plan, and leaves the first alone', async ({
  page,
  company,
}) => {
  await enter(page, company, secondContract);
  const since = (await company.requests()).length;
  await askForHouse(page, '12');
  await press(page, 'Diminuir velocidade');
  await walk(page, 'Confirmar', 'Continuar');
  // The flow of moving house has a promiseAdult of its own, hence the namespace: the one imported
  // by name belongs to repairs.
  await moving.promiseAdult(page);
  await moving.chooseVisit(page);
  await press(page, 'Confirmar visita');
  await press(page, 'Acompanhar pedido');
  await press(page, /Mudança de Endereço/);
  await see(page, 'Chegaremos ao seu endereço');
  await expectContract(company, since, secondContract.gpon);

  await afterOrdersAreDone(page, company);
  await see(page, /Travessa Azul, 12/);
  await tab(page, 'Produtos');
  await expect(tile(page, 'Zelto Fibra 200 Mega')).toBeVisible();
  await openHistory(page);
  await expect(page.getByRole('button', { name: /Concluído/ })).toHaveCount(2);
  // The link names the first contract, while the second is still the one selected. Its history has
  // to be empty, which shows that the move was not filed there.
  await receiveLink(page, 'portavo://histprotocols/GP0000000001');
  await see(page, 'Você ainda não possui');
});

test('a blocked line gets its billet, and once that is paid its diagnosis', async ({
  page,
  company,
}) => {
  await enter(page, company, { customer: 'maria' });
  await see(page, 'Sua conta venceu');
  await tab(page, 'Suporte');
  await press(page, 'Sem conexão');
  // While the bill is overdue, "Sem conexão" offers a billet; after billsArePaid the same press
  // has to offer "Verificar rede".
  await press(page, 'Gerar boleto');
  await see(page, 'Tudo certo!');
  await press(page, 'Sair');
  // The bill has the new billet: no other is asked for.
  await press(page, /Venceu em/);
  await see(page, 'Copiar código Pix');

  await company.happen('billsArePaid');
  await press(page, 'Voltar');
  await tab(page, 'Início');
  await see(page, 'Zelto, Maria!');
  // The greeting is awaited first, because a check for something hidden also passes on a page that
  // has not been drawn yet. "Contas em aberto" does the same for the list of bills below.
  await expect(page.getByText('Sua conta venceu')).toBeHidden();
  await tab(page, 'Pagamentos');
  await see(page, 'Contas em aberto');
  await expect(page.getByRole('button', { name: /Venceu em/ })).toBeHidden();
  await tab(page, 'Suporte');
  await press(page, 'Sem conexão');
  await expect(page.getByRole('button', { name: 'Verificar rede' })).toBeVisible();
});

test('a chat from a result ends at home, and stands in the history', async ({ page, company }) => {
  await enter(page, company, secondContract);
  await askForHouse(page, '14'); // has fibre already
  await press(page, 'Chat com atendente');
  await see(page, 'Como posso ajudar?');
  // The array has to match in length too, so exactly one session was asked for, and it carries the
  // flow the chat was opened from.
  expect(await company.requests('/generateSession')).toMatchObject([
    { body: { userFlow: 'ADDRESS_CHANGE' } },
  ]);
  await press(page, 'Encerrar conversa');
  // Without exact, the name would also match "Encerrar conversa".
  await page.getByRole('button', { name: 'Encerrar', exact: true }).click();
  await expectTab(page, 'Início');
  await openHistory(page);
  await expect(page.getByRole('button', { name: /Atendimento/ })).toBeVisible();
});
