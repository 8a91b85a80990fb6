import type { Page } from '@playwright/test';

import { expect, opened, press, test } from '../app.ts';
import { askForHouse, chooseVisit, promiseAdult, seen } from './moving.ts';

const booking = '/scheduling/scheduleTimeSlot';
const slots = '/scheduling/getTimeSlots';
const success = 'Recebemos seu pedido de mudança de endereço com sucesso';

async function reachReview(page: Page) {
  await askForHouse(page, '120');
  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  await press(page, 'Continuar');
  await expect(page.getByRole('button', { name: 'Agendar visita' })).toBeDisabled();
  await promiseAdult(page);
  await chooseVisit(page);
}

test('a booking that is refused twice leads to a call', async ({ page, company }) => {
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
  expect(await company.requests(slots)).toHaveLength(1);
  await press(page, 'Confirmar visita');
  await expect(page.getByText('Erro no agendamento')).toBeVisible();
  await press(page, 'Ligar pra Zelto');
  await press(page, 'Prosseguir pra ligação');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
});

test('a visit is booked once, and the order refuses a second change', async ({ page, company }) => {
  await reachReview(page);
  const day = await seen(page, /, \d+ de /).innerText();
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
  expect(await company.requests(booking)).toHaveLength(1);
});

test('an offer that runs out during the review is fetched anew', async ({ page, company }) => {
  await reachReview(page);
  await page.clock.fastForward(600_000);
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar visita' }).click();
  await expect(page.getByRole('button', { name: 'Confirmar Data' })).toBeDisabled();
  await expect(page.getByText('Revise os dados')).toBeHidden();
  const [first, second] = await company.requests(slots);
  expect(second?.body).toEqual(first?.body);

  await company.happen('technicianLeaves');
  await page.clock.fastForward(600_000);
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar visita' }).click();
  await expect(page.getByText('Nosso técnico já está a caminho')).toBeVisible();
  await press(page, 'Entendi');
  await expect(page.getByText('Mudar o endereço')).toBeVisible();
});
