/*
 * Takes customers through the cancellation of their fibre contract, from the warnings about money
 * through contacts and reasons to the last question, and along the ways out of it. The steps
 * shared with other tests bring the page to a certain screen, after which the simulated company or
 * phone is altered. The recorded requests then show whether a cancellation was sent, for which
 * contract and with which reason. Several tests insist that nothing is sent before the last
 * question has been answered.
 */
import { expect, expectTab, expectText, opened, press, test } from '../app.ts';
import { openProducts, pressInSheet, productsTab, tile } from '../products/steps.ts';
import {
  beginWithFibre,
  cancelRequest,
  chooseReason,
  giveContacts,
  goToReasons,
  openCancellationHelp,
} from './steps.ts';

/**
 * The dates in the texts follow from this day. The 10th of March has passed, so the contract is
 * paid until 10/04/2027, and the cancellation bears the date 15/03/2027.
 */
const now = '2027-03-15T10:00:00';

test('with a fee and without an offer, to the registered cancellation', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company, { now });
  // `merge` empties the list of offers and keeps the rest of the answer. The delay keeps the
  // cancellation under way while the second half of the double press arrives.
  await company.answer([
    { method: 'GET', path: '/getCancellationOffers', merge: { resource: { offers: [] } } },
    { method: 'POST', path: cancelRequest, delayMs: 500 },
  ]);
  await expectText(page, 'Sua conta já está paga até o próximo dia 10.');
  await expectText(page, 'Será preciso pagar R$ 250,00');
  await expectText(page, 'Você pode pagar até R$ 120,00');
  await page.getByRole('link', { name: /Acesse as instruções aqui/ }).click();
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^https:/)]);

  await giveContacts(page);
  await expectText(page, 'Antes de cancelar, que tal falar com a Zelto?');
  await press(page, 'Continuar cancelamento');
  await chooseReason(page, 'Mudança de endereço');
  // This reason has more precise ones below it, and one of those has to be chosen as well.
  await expect(page.getByRole('button', { name: 'Confirmar cancelamento' })).toBeDisabled();
  await page.getByRole('radio', { name: 'Vou mudar de cidade' }).click();
  await press(page, 'Confirmar cancelamento');
  await expectText(page, 'está disponível no seu novo endereço?');
  await press(page, 'Continuar cancelamento');
  await expectText(page, 'Seu serviço ficará ativo até o dia 10.');
  // The last question is on the screen, and up to here nothing may have been sent.
  expect(await company.requests(cancelRequest)).toEqual([]);

  await page
    .getByRole('dialog')
    .getByRole('button', { name: 'Continuar o cancelamento' })
    .dblclick();
  await expectText(page, 'Sua solicitação de cancelamento foi registrada');
  // Labels and values follow each other without a gap in the element's text. The anchors at both
  // ends make sure that no further line stands among them.
  await expectText(
    page,
    /^Produto: CasaProtocolo: \d{14}Data de cancelamento: 15\/03\/2027Produto pago até: 10\/04\/2027Taxa de habilitação proporcional: R\$ 120,00$/,
  );
  // One entry in spite of the double press.
  expect(await company.requests(cancelRequest)).toMatchObject([
    {
      headers: { contract: 'GP0000000001' },
      body: {
        reason: 'Mudança de endereço',
        subreason: 'Vou mudar de cidade',
        phone: expect.stringMatching(/\d{4}$/),
        secondPhone: '21987654321',
        EmailSecundario: 'outro@exemplo.com',
        hasMulct: true,
      },
    },
  ]);
  await page.goBack();
  await expectTab(page, 'Início');

  // Once it has ended, nothing of the contract is in use or waits to be activated.
  await expectText(page, 'Lidora já é seu');
  await company.happen('ordersAreDone');
  await page.reload();
  // The reload starts the app afresh, so the tab has to be chosen again.
  await page.getByRole('tab', { name: 'Produtos' }).click();
  await expect(productsTab(page)).toContainText(/Zelto Fibra \d+ Mega\s*Inativo/);
  await expect(page.getByText('Lidora já é seu')).toHaveCount(0);
});

test('the second half of a double press does not answer the last question', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company, { now });
  await goToReasons(page);
  await chooseReason(page, 'Problema de venda');
  await press(page, 'Confirmar cancelamento');
  await expectText(page, 'Queremos te ajudar!');
  // Leaves the mouse over the button. The presses below go to that point of the screen, whatever
  // lies there by then, whereas a click on a locator would look for its element first.
  await page.getByRole('button', { name: 'Continuar cancelamento' }).hover();
  const pressThere = () => page.mouse.down().then(() => page.mouse.up());

  // The moment has to lie ahead of the page's clock, which began at 10:00; three minutes leave
  // room for the steps so far. From here on time passes only when told to.
  await page.clock.pauseAt('2027-03-15T10:03:00');
  await pressThere();
  // Being attached is enough here, because with time at a standstill the sheet need not have come
  // into view yet.
  await expect(page.getByRole('dialog')).toBeAttached();
  // The second press comes 300 ms after the first, as in a slow double press. Another second then
  // gives a wrongly accepted answer time to take effect.
  await page.clock.runFor(300);
  await pressThere();
  await page.clock.runFor(1000);
  await expect(page.getByRole('dialog')).toBeVisible();
  expect(await company.requests(cancelRequest)).toEqual([]);

  // The link that cancels does lie there.
  await page.clock.resume();
  // The same point now does cancel, which proves that the earlier press was ignored and did not
  // merely miss.
  await pressThere();
  await expectText(page, 'foi registrada');
});

for (const [answers, result, button] of [
  [[], 'Cancelamento em andamento', 'Sair'],
  [[{ method: 'POST', path: cancelRequest, status: 500 }], 'Ocorreu um erro', 'Tentar novamente'],
] as const) {
  test(`a contract chosen from the help screen ends in "${result}"`, async ({ page, company }) => {
    await openProducts(page, company, { customer: 'carla' });
    // Copied into a new array because `as const` makes the listed one read-only.
    await company.answer([...answers]);
    await openCancellationHelp(page);
    await press(page, 'Continuar cancelamento');
    await press(page, /^Escritório/);
    await goToReasons(page);

    await chooseReason(page, 'Problemas técnicos');
    await page.getByRole('radio', { name: 'Internet lenta' }).click();
    await expectText(page, 'Que tal pedir suporte técnico?');
    await page.goBack();
    // The support screen was opened by the choice itself, and coming back from it must not lose
    // that choice.
    await expect(page.getByRole('radio', { name: 'Internet lenta' })).toBeChecked();
    await press(page, 'Confirmar cancelamento');
    await pressInSheet(page, 'Continuar o cancelamento');
    await expectText(page, result);
    // The contract is the one picked from the list, not the customer's first. The request is
    // recorded even where it is answered with an error.
    expect(await company.requests(cancelRequest)).toMatchObject([
      { headers: { contract: 'GP0000000009' }, body: { hasMulct: false } },
    ]);
    // Trying again does not resend anything here: like leaving, it ends on the products tab.
    await press(page, button);
    await expectTab(page, 'Produtos');
  });
}

test('with one contract the help screen goes straight on, and back the same way', async ({
  page,
  company,
}) => {
  await openProducts(page, company, { customer: 'paulo' });
  await openCancellationHelp(page);
  await press(page, 'Continuar cancelamento');
  await expectText(page, 'o não pagamento das contas resultará em cobranças adicionais');
  // Going back uncovers one screen at a time, the choice of product among them although nothing
  // was pressed there. The fourth step back reaches the tab.
  for (const text of ['Selecione qual produto', 'uma oferta melhor!', 'Conte com a gente!']) {
    await page.goBack();
    await expectText(page, text);
  }
  await page.goBack();
  await expectTab(page, 'Mais');
});

test('a post-paid customer tells his own reason and is led to his bills', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company, { customer: 'paulo' });
  await expectText(page, 'Lembre-se que suas faturas pendentes');
  await goToReasons(page);
  await chooseReason(page, 'Outros');
  await page.getByPlaceholder('Descreva o seu motivo').fill('Vou viajar');
  // Switching to another reason and back again must keep the typed text, which the request below
  // carries as its subreason.
  await chooseReason(page, 'Problema de venda');
  await chooseReason(page, 'Outros');
  await press(page, 'Confirmar cancelamento');
  await press(page, 'Continuar cancelamento');
  await pressInSheet(page, 'Continuar o cancelamento');
  await press(page, 'Ver contas pendentes');
  await expectTab(page, 'Pagamentos');
  expect(await company.requests(cancelRequest)).toMatchObject([
    { body: { reason: 'Outros', subreason: 'Vou viajar', hasMulct: false } },
  ]);
});

test('what cannot be cancelled by itself does not offer to end the contract', async ({
  page,
  company,
}) => {
  await openProducts(page, company, { customer: 'padaria' });
  // Each round ends on the home screen, so the products tab is opened again for the next one.
  for (const product of [/Zelto Fixo/, /Filme alugado/]) {
    await tile(page, product).click();
    await press(page, 'Gerenciar plano');
    await expectText(page, 'não há outros planos disponíveis');
    await press(page, 'Ir pra tela inicial');
    await page.getByRole('tab', { name: 'Produtos' }).click();
  }
});

test('wrong contact data keep the way closed; talking and giving up stay open', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company);
  await press(page, 'Continuar o cancelamento');
  // The screen before has a button with the same words. The locator is looked up at each use, so
  // from here on it means the one below the contact fields.
  const goOn = page.getByRole('button', { name: 'Continuar o cancelamento' });
  // Test id, a wrong value, a right one and the message for the wrong one. Eleven digits alone do
  // not make a phone number valid: 00987654321 is refused.
  const fields = [
    ['phoneContactInput', '1133334444', '11999990000', 'Opa! Telefone inválido'],
    ['secondPhoneContactInput', '00987654321', '21987654321', 'Opa! Telefone inválido'],
    ['emailContactInput', 'ana@', 'ana@exemplo.com', 'Opa! E-mail inválido'],
  ] as const;
  // With these two filled in properly, the loop can spoil one field at a time, and the state of
  // the button depends on that field alone.
  await page.getByTestId('emailContactInput').fill('ana@exemplo.com');
  await expect(goOn).toBeDisabled();
  await page.getByTestId('secondPhoneContactInput').fill('21987654321');
  for (const [field, wrong, right, error] of fields) {
    await page.getByTestId(field).fill(wrong);
    await expectText(page, error);
    await expect(goOn).toBeDisabled();
    await page.getByTestId(field).fill(right);
    await expect(goOn).toBeEnabled();
  }

  await press(page, 'Falar com a Zelto');
  await page.getByRole('dialog').getByText('Falar pelo telefone').click();
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  await press(page, 'Desistir do cancelamento');
  await expectText(page, 'Você desistiu de cancelar sua Zelto Fibra');
  await page.goBack();
  await expectTab(page, 'Início');
  // Neither the call nor giving up may leave a cancellation behind.
  expect(await company.requests(cancelRequest)).toEqual([]);
});

test('only the own network lets the cancellation go on', async ({ page, company }) => {
  const consult = '/kovelConsult';
  // Changes the network that the simulated phone reports inside the page. `void` keeps the
  // assigned value from being returned.
  const connectBy = (kind: string) =>
    page.evaluate((network) => void ((window as any).phone.network = network), kind);
  await beginWithFibre(page, company, {
    switches: { enable_cancel_product_only_on_zelto_connection: true },
  });
  await company.happen('phoneJoinsForeignNetwork');
  // Fails once. The retry then reaches the simulator, which knows that the phone is in a foreign
  // network.
  await company.answer([{ method: 'GET', path: consult, status: 500 }]);
  await press(page, 'Continuar o cancelamento');
  await pressInSheet(page, 'Tentar novamente');
  await expectText(page, 'não está conectado ao Wi-Fi da Zelto');

  await press(page, 'Conectar');
  await expectText(page, 'Conseguiu se conectar');
  await expect.poll(() => opened(page)).toEqual(['wifi-settings:']);
  await connectBy('cellular');
  await press(page, 'Continuar o cancelamento');
  await expectText(page, 'não está conectado ao Wi-Fi da Zelto');
  await connectBy('wifi');
  // The failed question and its retry make two. On mobile data the customer is turned away without
  // a third.
  expect(await company.requests(consult)).toHaveLength(2);

  // The phone was put back on Wi-Fi just before; mobile data would be turned away whatever network
  // had been joined.
  await company.happen('phoneJoinsOwnNetwork');
  await press(page, 'Conectar');
  await goToReasons(page);
  // This reason needs no second choice, so the button can be pressed straight away.
  await chooseReason(page, 'Falecimento do titular');
  await press(page, 'Confirmar cancelamento');
  await pressInSheet(page, 'Continuar o cancelamento');
  await expectText(page, 'R$ 120,00');
});
