/*
 * Drives the cancellation of a fibre plan up to the points where the customer can still turn back:
 * an offer, a verification that is left, a move to another address, a chat. The helpers of
 * steps.ts bring each test to its screen; from there it checks what is shown and what the
 * simulated company was asked. Where the plan must survive, the test also demands that no cancel
 * request was recorded.
 */
import { expect, expectTab, expectText, holdBack, press, test, visible } from '../app.ts';
import { pressInSheet } from '../products/steps.ts';
import { beginWithFibre, cancelRequest, chooseReason, giveContacts, goToReasons } from './steps.ts';

/**
 * Shared by the held, the failing and the counted request, so that all three concern the same
 * call.
 */
const offers = { method: 'GET', path: '/getCancellationOffers' } as const;

test('an offer that is taken changes the plan and cancels nothing', async ({ page, company }) => {
  await beginWithFibre(page, company);
  await giveContacts(page);
  await press(page, 'Conferir oferta');
  await expect(page.getByTestId('speedText')).toHaveText(['200 MEGA', '300 MEGA']);
  // Each offer has its own button with this name. The first belongs to 200 MEGA, hence FIBRA_200
  // in the confirmation below.
  await page.getByRole('button', { name: 'Eu quero' }).first().click();
  await press(page, 'Confirmar');
  await expectText(page, 'Lembramos que não haverá nova cobrança de taxa de habilitação');
  // The array has to match in length too, so a second confirmation would fail here, while further
  // fields in the body are allowed.
  expect(await company.requests('/upDownSellingConfirmation')).toMatchObject([
    { body: { offerCode: 'FIBRA_200', offerFilter: 'downSelling' } },
  ]);
  expect(await company.requests(cancelRequest)).toEqual([]);
  await page.goBack();
  await expectTab(page, 'Início');
});

test('with an overdue billet the offer has to wait', async ({ page, company }) => {
  await beginWithFibre(page, company, { customer: 'maria' });
  await giveContacts(page);
  await press(page, 'Conferir oferta');
  await page.getByRole('button', { name: 'Eu quero' }).first().click();
  await expectText(page, 'antes você precisa pagar sua conta');
});

test('a verification that was left does not act; one that failed is repeated', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company);
  // Has to be in place before giveContacts, whose last press starts the verification. The offers
  // are let through only after 'Sair', when their arrival must no longer open anything.
  const letOffersCome = await holdBack(page, offers.path);
  await giveContacts(page);
  await expectText(page, 'Estamos fazendo a verificação...');
  await press(page, 'Sair');
  await letOffersCome();
  await expect(visible(page, 'Antes de cancelar')).toBeHidden();

  // One failure for each of the next two presses of 'Continuar o cancelamento'. The retry in the
  // sheet is then the third request and gets the ordinary answer, with the offer.
  await company.answer([{ ...offers, status: 500, times: 2 }]);
  await press(page, 'Continuar o cancelamento');
  await page.getByRole('button', { name: 'Tentar novamente' }).waitFor();
  await page.goBack(); // with the sheet goes the wait that nothing would end
  await press(page, 'Continuar o cancelamento');
  await pressInSheet(page, 'Tentar novamente');
  await press(page, 'Conferir oferta');
  await press(page, 'Continuar o cancelamento');
  await expectText(page, 'Por que você não quer mais');
  // One step back from the reasons leads out to the plan, not through the offer or the contact
  // data again.
  await page.goBack();
  await expectText(page, 'Solicitar cancelamento');
});

test('without the offers switched on none is asked for; a move can begin in place of the end', async ({
  page,
  company,
}) => {
  await beginWithFibre(page, company, { switches: { enable_cancellation_rtd: false } });
  await goToReasons(page);
  expect(await company.requests(offers.path)).toEqual([]);
  await chooseReason(page, 'Mudança de endereço');
  await page.getByRole('radio', { name: 'Vou mudar de bairro' }).click();
  await press(page, 'Confirmar cancelamento');
  await press(page, 'Consultar disponibilidade');
  // Polled, because the press can return before the request has reached the company.
  await expect.poll(() => company.requests('/checkAddressChangeEligibility')).toHaveLength(1);
});

test('the last question can still end in a chat', async ({ page, company }) => {
  await beginWithFibre(page, company, { customer: 'nina' });
  await expectText(page, 'Você pode pagar até R$ 120,00');
  await goToReasons(page);
  await chooseReason(page, 'Problema de venda');
  await press(page, 'Confirmar cancelamento');
  await press(page, 'Continuar cancelamento');
  await pressInSheet(page, 'Falar com a Zelto');
  await page.getByRole('dialog').getByText('Chat com atendente').click();
  await expect
    .poll(() => company.requests('/generateCancellingSession'))
    .toMatchObject([{ body: { userFlow: 'Operador_de_Call_Center_Retencao' } }]);
  // Read only after the chat session was requested, when the whole path has been walked.
  expect(await company.requests(cancelRequest)).toEqual([]);
});
