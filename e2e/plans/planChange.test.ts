/*
 * Drives a change of plan in the browser, from the products tab through the offers and the
 * confirmation to the result, against a simulated company. The helpers chain: `openProducts` or
 * `managePlan` reaches a starting screen, `choose` picks an offer card, and `orderOneGiga` goes
 * from the tab up to the confirmation. What was ordered, or that nothing was, is read from the
 * requests the company received. Scripted or delayed answers have to be in place before the press
 * that causes their request.
 */
import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import {
  type Company,
  expect,
  expectTab,
  expectText,
  holdBack,
  opened,
  press,
  signIn,
  skipSignInTip,
  test,
} from '../app.ts';

/**
 * Serves both to script failing orders and to count the orders that were sent.
 */
const confirmation = '/upDownSellingConfirmation';

async function openProducts(page: Page) {
  await skipSignInTip(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Produtos' }).click();
}

/**
 * The anchors keep this from matching longer names such as "Aumentar velocidade", a button of the
 * screen that `managePlan` opens.
 */
const askForMoreSpeed = (page: Page) => press(page, /^Aumentar$/);

/**
 * Goes through the product's detail to the choice between more, less or the same speed, while
 * `askForMoreSpeed` leads from the tab straight to the faster offers. It needs a customer who has
 * the 500 Mega plan.
 */
async function managePlan(page: Page) {
  await openProducts(page);
  await press(page, /Zelto Fibra 500 Mega/);
  await press(page, 'Gerenciar plano');
}

/**
 * The card is found by a part of its text, in any case of letters. That text must fit one card
 * only, since a click on several matches throws.
 */
const choose = (page: Page, speed: string) =>
  page.getByTestId('carouselOfferCard').filter({ hasText: speed }).getByRole('button').click();

/**
 * Ends with the press on "Confirmar" and does not wait for a result, because that differs by
 * customer and is checked by the caller.
 */
async function orderOneGiga(page: Page) {
  await askForMoreSpeed(page);
  await choose(page, '1 GIGA');
  await press(page, 'Confirmar');
}

/** What the app has asked the company, each request by the end of its path. */
const lastWords = async (company: Company) =>
  (await company.requests())
    .filter(({ path }) => path.startsWith('/up-cross-down'))
    .map(({ path }) => path.split('/').at(-1));

// Both runs expect the same success: once the order is accepted, a failure to read the contracts
// again must not turn it into an error.
for (const rereadFails of [false, true]) {
  test(`a faster plan, reading the contracts again fails: ${rereadFails}`, async ({
    page,
    company,
  }) => {
    // While the offers are held back, the loading text can be seen and the payment status is shown
    // not to be asked for yet. After their release the two requests must appear in exactly this
    // order.
    const letOffersCome = await holdBack(page, '/getUpgradeOffers');
    await openProducts(page);
    await askForMoreSpeed(page);
    await expectText(page, 'Estamos carregando as opções de gerenciamento...');
    expect(await lastWords(company)).not.toContain('getCompliantPaymentStatus');
    await letOffersCome();
    await expectText(page, 'R$ 99,90 /mês');
    expect((await lastWords(company)).slice(-2)).toEqual([
      'getUpgradeOffers',
      'getCompliantPaymentStatus',
    ]);

    await choose(page, '1 GIGA');
    await expectText(page, 'XXXX-XXXX-XXXX-4321 (Visa)');
    if (rereadFails) await company.answer([{ method: 'GET', path: '/initialInfo', status: 500 }]);
    const letContractsCome = await holdBack(page, '/initialInfo');
    // The wait begins before the click, or a quick request could be missed. The held answer keeps
    // the overlay up long enough to be checked.
    const reread = page.waitForRequest(/initialInfo/);
    await page.getByRole('button', { name: 'Confirmar' }).dblclick();
    await reread;
    await expect(page.getByTestId('loadingOverlay')).toBeVisible();
    await letContractsCome();

    await expectText(page, 'Pedido feito com sucesso');
    // The last row is matched by its form, 14 digits and nothing else, because its value is not
    // known beforehand.
    for (const row of ['1000 Mega', 'R$ 149,90', 'Data de vencimento', /^\d{14}$/])
      await expectText(page, row);
    expect((await lastWords(company)).at(-1)).toBe('initialInfo');
    // One body in the list also proves that the double click sent one order.
    expect((await company.requests(confirmation)).map(({ body }) => body)).toEqual([
      {
        adherenceFee: 89.9,
        offerCode: 'FIBRA_1000',
        offerFilter: 'upSelling',
        blockType: '',
        isMudend: false,
      },
    ]);
    await press(page, 'Ir pra tela inicial');
    await expectTab(page, 'Início');
  });
}

test('a second order has to wait for the first, which then brings the new plan', async ({
  page,
  company,
}) => {
  await openProducts(page);
  await orderOneGiga(page);
  await press(page, 'Ir pra tela inicial');
  // The same steps as before lead to another end while the first order is open.
  await orderOneGiga(page);
  await expectText(page, 'Você já pediu pra alterar seu plano Zelto Fibra');
  await press(page, 'Ok, entendi');

  // The order has to be done before the reload, which makes the app start with the new plan. From
  // 1000 Mega there is no faster offer left, so asking again ends in a message.
  await company.happen('ordersAreDone');
  await page.reload();
  await expectText(page, 'Zelto Fibra 1000 Mega');
  await askForMoreSpeed(page);
  await expectText(page, 'Por enquanto, não há outros planos disponíveis pra você');
  await press(page, 'Voltar');
  await expectTab(page, 'Início');
});

test('an overdue billet stops the change', async ({ page, company }) => {
  await company.reset({ customer: 'maria' });
  await managePlan(page);
  // A list of texts has to match in number and order. The pattern would also catch "Manter
  // velocidade" or a cancellation, so these two buttons are proved to be the only such choices.
  await expect(page.getByRole('button', { name: /velocidade|cancelamento/ })).toHaveText([
    'Aumentar velocidade',
    'Diminuir velocidade',
  ]);
  await press(page, 'Diminuir velocidade');
  await choose(page, '300 MEGA');
  await expectText(page, 'Pra mudar seu plano, antes você precisa pagar sua conta');
  await press(page, 'Já paguei');
  await expectText(page, 'Ainda não recebemos seu pagamento.');
  await press(page, 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);

  // Back at the offers, a slower plan is tried once more to take the other answer to the same
  // question. Neither way may send an order.
  await page.goBack();
  await choose(page, '200 MEGA');
  await press(page, 'Ainda não paguei');
  await expectText(page, 'Contas em aberto');
  expect(await company.requests(confirmation)).toEqual([]);
});

test('a plan of the same speed can be ordered before the billet is paid', async ({
  page,
  company,
}) => {
  // Without this switch the same customer is not offered "Manter velocidade", as the test above
  // shows.
  await company.reset({ customer: 'maria', switches: { enable_side_selling: true } });
  await managePlan(page);
  await press(page, 'Manter velocidade');
  await choose(page, '500 MEGA');
  await press(page, 'Ainda não paguei');
  await press(page, 'Confirmar');
  await expectText(page, 'Em até 24 horas, vamos alterar o seu plano');
  await press(page, 'Pagar agora');
  await expectTab(page, 'Pagamentos');
});

// The same order is placed for each customer and only the result differs: a change of address
// under way, an unpaid bill, or a change that takes up to 24 hours.
for (const [customer, result] of [
  ['tiago', 'Porque você tem um pedido de mudança de endereço em andamento.'],
  ['lucas', 'Pra aumentar sua velocidade, antes você precisa pagar a sua conta'],
  ['joao', 'Em até 24 horas, a velocidade da sua internet Zelto Fibra vai aumentar.'],
] as const) {
  test(`the order of ${customer} ends in "${result}"`, async ({ page, company }) => {
    await company.reset({ customer });
    await openProducts(page);
    await orderOneGiga(page);
    await expectText(page, result);
    // Going back from a result must reach the home tab and not the confirmation, where the order
    // could be sent again.
    await page.goBack();
    await expectTab(page, 'Início');
  });
}

test('a post-paid customer with an overdue bill gets no more speed, and no choice while that is closed', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'paulo' });
  await openProducts(page);
  await askForMoreSpeed(page);
  // The offers can be looked at in spite of the overdue bill; the refusal comes with the choice of
  // one.
  await choose(page, '700 MEGA');
  await expectText(page, 'Pra aumentar sua velocidade, suas contas devem estar em dia');
  await press(page, 'Voltar');
  await expectText(page, 'SEU PLANO ATUAL');
  await page.goBack();

  await press(page, /Zelto Fibra 500 Mega/);
  await press(page, 'Gerenciar plano');
  await press(page, 'Diminuir velocidade');
  await expectText(page, 'Por enquanto, este serviço não está disponível');
});

test('offers that fail can be asked for again or given up, and so can the order', async ({
  page,
  company,
}) => {
  // Each answer spoils one step in turn. Offers without content fail the first visit, the payment
  // status fails the second, code 0001 refuses the order and a 500 ends its retry, hence two
  // orders sent at the end.
  await company.answer([
    { method: 'GET', path: '/getUpgradeOffers', body: { isAvailable: true } },
    { method: 'GET', path: '/getCompliantPaymentStatus', status: 500 },
    { method: 'POST', path: confirmation, body: { code: '0001' } },
    { method: 'POST', path: confirmation, status: 500 },
  ]);
  await openProducts(page);
  await askForMoreSpeed(page);
  await expectText(page, 'Ops! Algo deu errado');
  await page.goBack();
  await expectTab(page, 'Produtos');

  await askForMoreSpeed(page);
  await press(page, 'Tentar novamente');
  await choose(page, '700 MEGA');
  await press(page, 'Confirmar');
  await press(page, 'Tentar novamente');
  await press(page, 'Ok, vou tentar mais tarde');
  await expectTab(page, 'Início');
  expect(await company.requests(confirmation)).toHaveLength(2);
});

test('whoever leaves the wait stays with the product when the offers come', async ({
  page,
  company,
}) => {
  const letOffersCome = await holdBack(page, '/getAllOffers');
  await managePlan(page);
  await press(page, 'Sair');
  await page.getByRole('dialog').getByRole('button', { name: 'Sair' }).click();
  await expectText(page, 'Detalhes de contratação');

  // The payment status is asked for after the offers, so its answer marks the moment when the
  // abandoned wait could still have moved the app. The listener is set before the release so as
  // not to miss it.
  const lastAnswer = page.waitForResponse(/getCompliantPaymentStatus/);
  await letOffersCome();
  await lastAnswer;
  await press(page, 'Gerenciar plano');
  await expectText(page, 'O que você quer fazer?');
  // The second opening asks for the offers anew instead of using those that came too late.
  expect(await company.requests('/getAllOffers')).toHaveLength(2);
});

test("an offer's terms and documents, and add-ons after the order", async ({ page, company }) => {
  await company.reset({ switches: everythingOpen });
  await openProducts(page);
  await askForMoreSpeed(page);
  await page.getByRole('link', { name: '+ Detalhes da oferta' }).last().click();
  await expectText(page, 'Download de até 1 Giga.');
  await press(page, 'Regras da oferta');
  const document = page.frameLocator('iframe[title="Página"]');
  await expect(document.getByRole('heading')).toHaveText('Regras da oferta');
  await press(page, 'Fechar');
  await press(page, 'Voltar');

  await choose(page, '1 GIGA');
  // Leads back to the cards, so that the result below must name the second choice and not the
  // first.
  await press(page, 'Alterar pedido');
  await choose(page, '700 MEGA');
  await press(page, 'Confirmar');
  await expectText(page, /^700 Mega$/);
  await press(page, 'Ir pra tela inicial');
  // Scripted only after the plan is ordered, so that the failure meets the add-ons opened by the
  // next press.
  await company.answer([{ method: 'GET', path: '/getAddons', status: 500 }]);
  await press(page, 'Eu quero');
  await press(page, 'Tentar novamente');
  await expectText(page, 'Lidora Max');
});
