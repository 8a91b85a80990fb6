/*
 * Changes visits that are already booked: moving them, cancelling them, and being refused either.
 * The tests open the booked repair from the history, go through the shared booking steps or the
 * cancellation dialog, and check the result in the timeline or in the recorded requests. Where the
 * backend's state changes relative to opening the repair decides which screen has to notice it.
 */
import { bodies, button, expect, heading, opened, press, test } from '../app.ts';
import {
  chooseSlot,
  enter,
  expectHome,
  givePhones,
  openRepair,
  promiseAdult,
  repairs,
} from './steps.ts';

const cancellation = '/fixora/repairschedulecancellation';

test('a visit is moved, and the timeline shows its new day', async ({ page, company }) => {
  await enter(page, company);
  await openRepair(page, repairs.booked);
  await press(page, 'Reagendar visita');
  await promiseAdult(page);
  await chooseSlot(page, '20/10', '08:00 - 12:00');
  await givePhones(page);
  await press(page, 'Confirmar visita');
  await press(page, 'Ir pra tela inicial');
  // One request, carrying the protocol of the repair that was opened, shows that the existing
  // visit was moved.
  expect(await bodies(company, '/repairconfirmreschedule')).toMatchObject([
    { protocolNumber: '20261010000101' },
  ]);
  await openRepair(page, repairs.booked);
  await expect(page.getByRole('listitem').last()).toContainText(
    /Reagendamento confirmado.*20\/10\/2026, de 08:00 às 12:00/,
  );
});

test('a visit is cancelled once, and the company is not asked twice whether it may be', async ({
  page,
  company,
}) => {
  await enter(page, company);
  // Fails the first cancellation only, so that the retry can succeed; the recorded statuses are
  // therefore 500 and then 200.
  await company.answer([{ method: 'POST', path: cancellation, status: 500 }]);
  await openRepair(page, repairs.booked);
  await press(page, 'Cancelar visita');
  // Declines first, so that the question is opened a second time. The single blockconsult request
  // below shows that the answer from the first time is used again.
  await press(page, 'Continuar com a visita técnica');
  await press(page, 'Cancelar visita');
  // The double click must send one request. A second one would show up as a third status in the
  // list below.
  await button(page, 'Cancelar a visita técnica').dblclick();
  await press(page, 'Tentar novamente');
  await expect(heading(page, 'Agendamento cancelado')).toBeVisible();
  expect((await company.requests(cancellation)).map(({ status }) => status)).toEqual([500, 200]);
  expect(await company.requests('/blockconsult')).toHaveLength(1);
  await page.goBack();
  await expectHome(page);
  await openRepair(page, repairs.booked);
  await expect(page.getByRole('listitem').last()).toContainText('Agendamento desmarcado');
  await expect(button(page, 'Cancelar visita')).toBeHidden();
});

test('a visit cannot be cancelled once the technician is on the way', async ({ page, company }) => {
  await enter(page, company);
  await openRepair(page, repairs.booked);
  // Set after the repair is open, so its screen still offers the cancellation and the refusal has
  // to come on the way.
  await company.happen('technicianLeaves');
  await press(page, 'Cancelar visita');
  await press(page, 'Cancelar a visita técnica');
  await expect(heading(page, 'Não é possível cancelar a visita')).toBeVisible();
  await press(page, 'Entendi');
  await expectHome(page);
});

test('a blocked repair is changed by phone only', async ({ page, company }) => {
  await enter(page, company);
  // The block does not hide the buttons: it is told after a press, separately for moving and for
  // cancelling.
  await company.happen('repairsAreBlocked');
  await openRepair(page, repairs.booked);
  await press(page, 'Reagendar visita');
  await expect(heading(page, 'Não foi possível fazer o reagendamento.')).toBeVisible();
  await press(page, 'Ligar pra Zelto');
  await expect(page.getByText('Seguir com a ligação gratuita')).toBeVisible();
  // Nothing may be dialled yet, as the customer first has to agree to the call.
  expect(await opened(page)).toEqual([]);
  await press(page, 'Prosseguir pra ligação');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  await press(page, 'Sair');

  await openRepair(page, repairs.booked);
  await press(page, 'Cancelar visita');
  await press(page, 'Cancelar a visita técnica');
  await expect(heading(page, 'Não foi possível cancelar o agendamento.')).toBeVisible();
  // The block is noticed before anything is sent, so the cancellation request itself never goes
  // out.
  expect(await company.requests(cancellation)).toEqual([]);
});

test('with both switches off a booked visit is only shown', async ({ page, company }) => {
  await enter(page, company, {
    switches: { enable_reschedule_repair: false, enable_cancel_repair: false },
  });
  await openRepair(page, repairs.booked);
  // The word is part of both "Reagendar visita" and "Cancelar visita", so one count covers the two
  // switches.
  await expect(page.getByRole('button', { name: /visita/ })).toHaveCount(0);
});
