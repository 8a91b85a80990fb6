/*
 * Follows a visit from its booking to the history, with refusals, lapsed offers, a change of plan
 * and a technician who has already left. `reachReview` brings most tests to the last step before
 * the booking, and the simulated company is then made to answer or act differently. Counting the
 * requests for slots and bookings shows when the app may reuse what it has and when it must ask
 * again.
 */
import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import { expect, opened, press, test, visible } from '../app.ts';
import { enter, expectHome, openHistory } from '../repairs/steps.ts';
import { askForHouse, chooseVisit, promiseAdult } from './moving.ts';

const booking = '/scheduling/scheduleTimeSlot';
const slots = '/scheduling/getTimeSlots';
const success = 'Recebemos seu pedido de mudança de endereço com sucesso';

/**
 * Ends on the review with nothing booked yet. On the way `findStreet` installs the page's clock,
 * which is why later steps can skip time. House 120 ends in 0, which here stands for an address
 * that can be served.
 */
async function reachReview(page: Page) {
  await askForHouse(page, '120');
  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  await press(page, 'Continuar');
  await expect(page.getByRole('button', { name: 'Agendar visita' })).toBeDisabled();
  await promiseAdult(page);
  await chooseVisit(page);
}

test('a booking that is refused twice leads to a call', async ({ page, company }) => {
  // Two refusals cover the first attempt and the repeated one; with a single one the second
  // booking would go through.
  await company.answer([{ method: 'POST', path: booking, body: { status: '0001' }, times: 2 }]);
  await reachReview(page);
  await press(page, 'Confirmar visita');
  await expect(page.getByText('Não foi possível confirmar a visita de instalação')).toBeVisible();
  expect((await company.requests(booking))[0]?.body).toEqual({
    activityType: 'addressChangeScheduling',
    initialIsoDate: expect.any(String),
    finalIsoDate: expect.any(String),
    phoneOne: '11987654321',
    phoneTwo: '21998765432',
    addressId: 'ADDR-R5-120',
  });

  await press(page, 'Tentar novamente');
  await chooseVisit(page);
  // Trying again leads back to the calendar, which shows the periods fetched before instead of
  // asking for them a second time.
  expect(await company.requests(slots)).toHaveLength(1);
  await press(page, 'Confirmar visita');
  await expect(page.getByText('Erro no agendamento')).toBeVisible();
  await press(page, 'Ligar pra Zelto');
  await press(page, 'Prosseguir pra ligação');
  // The app opens the link some time after the press, so the list is polled.
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
});

test('a visit is booked once, and the order refuses a second change', async ({ page, company }) => {
  await reachReview(page);
  // Matches a date such as "Terça-feira, 29 de dezembro". It is read now because the success
  // screen replaces the review, and the day shown there is compared with it.
  const day = await visible(page, /, \d+ de /).innerText();
  // Registered before the press, since the answer could otherwise be over before anybody listens.
  const answer = page.waitForResponse(/scheduleTimeSlot/);
  await page.getByRole('button', { name: 'Confirmar visita' }).dblclick();
  await expect(page.getByText(success)).toBeVisible();
  await expect(page.getByText(day)).toBeVisible();
  await expect(page.getByText((await (await answer).json()).protocol.number)).toBeVisible();

  await page.goBack();
  await page.getByText('Mudar o endereço').click();
  await expect(
    page.getByText('Existe um pedido de mudança de endereço em andamento.'),
  ).toBeVisible();
  // Counted at the very end, so that a late second booking from the double press would be noticed
  // too.
  expect(await company.requests(booking)).toHaveLength(1);
});

test('an offer that runs out during the review is fetched anew', async ({ page, company }) => {
  await reachReview(page);
  // Ten minutes on the installed clock, after which the review asks whether the customer is still
  // there.
  await page.clock.fastForward(600_000);
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar visita' }).click();
  // The old choice is gone with the old offer, so a day has to be chosen again.
  await expect(page.getByRole('button', { name: 'Confirmar Data' })).toBeDisabled();
  await expect(page.getByText('Revise os dados')).toBeHidden();
  const [first, second] = await company.requests(slots);
  // The new question repeats the first one exactly. Had there been no second request, its body
  // would be undefined and the comparison would fail.
  expect(second?.body).toEqual(first?.body);

  // The second lapse happens on the calendar. By then the technician is on his way, so the renewed
  // question ends the change instead of bringing new periods.
  await company.happen('technicianLeaves');
  await page.clock.fastForward(600_000);
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar visita' }).click();
  await expect(page.getByText('Nosso técnico já está a caminho')).toBeVisible();
  await press(page, 'Entendi');
  await expect(page.getByText('Mudar o endereço')).toBeVisible();
});

test('the order is followed in the history, and its visit moved until the technician leaves', async ({
  page,
  company,
}) => {
  await company.reset({ switches: everythingOpen });
  // A locator is looked up anew at each use, so this one serves both before and after the visit is
  // moved. Comparing it with a list also checks how many entries there are.
  const planned = visible(page, 'Chegaremos ao seu endereço');
  // Starts from the success screen, where the button to follow the order is.
  async function openTimeline() {
    await press(page, 'Acompanhar pedido');
    await press(page, /Mudança de Endereço/);
    await expect(page.getByText('Você pediu a mudança de endereço.')).toBeVisible();
  }
  await reachReview(page);
  await press(page, 'Confirmar visita');
  await openTimeline();
  await expect(planned).toHaveText([/entre 08:00 e 12:00/]);
  await press(page, 'Voltar');
  await press(page, /Mudança de Endereço/); // the list lies below, not the success

  await press(page, 'Reagendar visita');
  await promiseAdult(page, 'Continuar');
  await chooseVisit(page); // the morning of that day is taken now
  await press(page, 'Confirmar visita');
  await openTimeline();
  // Moving the visit adds an entry and keeps the old one. `chooseVisit` takes the first period
  // again, which is now 13:00 to 18:00.
  await expect(planned).toHaveText([/entre 08:00 e 12:00/, /entre 13:00 e 18:00/]);

  await company.happen('technicianLeaves');
  await press(page, 'Reagendar visita');
  await expect(page.getByText('Não é possível reagendar a visita')).toBeVisible();
  await press(page, 'Entendi');
  await expect(page.getByText('Mudar o endereço')).toBeVisible();
});

test('the timeline of a change that is over opens from its detail, and leads back there', async ({
  page,
  company,
}) => {
  await enter(page, company, { switches: everythingOpen });
  await openHistory(page);
  await page.getByRole('button', { name: 'Mudança de Endereço Concluído' }).first().click();
  await press(page, 'Ver histórico');
  await expect(page.getByText(/^Solicitação (concluída|cancelada)$/)).toBeVisible();
  // Checked after the title has appeared; on a screen still loading, a count of zero would prove
  // nothing.
  await expect(page.getByRole('button', { name: /Reagendar|Cancelar/ })).toHaveCount(0);
  await press(page, 'Voltar');
  // Finding this button again shows that going back led to the detail and not to the list.
  await press(page, 'Ver histórico');
  await expect(page.getByText('Você pediu a mudança de endereço.')).toBeVisible();
});

test('without a free period the customer is asked to call about the change of address', async ({
  page,
  company,
}) => {
  // The request itself succeeds; it is the empty list that leads to the call.
  await company.answer([{ method: 'POST', path: slots, body: { status: '0000', slots: [] } }]);
  await askForHouse(page, '120');
  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  await press(page, 'Continuar');
  await promiseAdult(page);
  await press(page, 'Ligar pra Zelto');
  // The list has to hold exactly one entry, so the reason for the call is reported once. Polling
  // allows for its arriving after the press.
  await expect
    .poll(() => company.requests('/inputcontext'))
    .toMatchObject([{ body: { context: 'changeAddress' } }]);
  await page.goBack();
  await expectHome(page);
});

test('where the speed cannot be kept, another plan is chosen before the visit', async ({
  page,
  company,
}) => {
  await askForHouse(page, '12');
  const offer = page.getByTestId('carouselOfferCard').first().getByRole('button');
  await expect(offer).toBeVisible();
  // Back to the number and on again: the offers have to come up a second time for the same
  // address.
  await press(page, 'Voltar');
  await press(page, 'Buscar com número');
  await offer.click();
  await press(page, 'Confirmar');
  await press(page, 'Continuar');
  await promiseAdult(page);
  await chooseVisit(page);
  await press(page, 'Alterar dados');
  // Changing the data keeps the chosen day, so the button is enabled at once, unlike after an
  // offer that has lapsed.
  await expect(page.getByRole('button', { name: 'Confirmar Data' })).toBeEnabled();
  await chooseVisit(page);
  await press(page, 'Confirmar visita');
  await expect(
    page.getByText('será instalada no novo endereço com a nova velocidade'),
  ).toBeVisible();
  // Two rounds through the calendar, but one request: the periods depend on the address and the
  // chosen plan, and neither has changed.
  expect((await company.requests(slots)).map(({ body }) => body)).toMatchObject([
    {
      addressId: 'ADDR-R5-12',
      offerType: 'downSelling',
      offerCode: 'FIBRA_200',
      protocolNumber: expect.any(String),
    },
  ]);
});
