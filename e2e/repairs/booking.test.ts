/*
 * Follows the booking of a repair visit from its two entrances, the request history and a finished
 * diagnosis, through warning, calendar, telephones and review to the outcome. Shared steps do the
 * walking, while the tests steer the backend and the page's clock between them. The recorded
 * request bodies show whether periods were loaded anew and whether a booking was sent once or
 * twice. Order matters: a changed backend state has to be in place before the step that asks for
 * it.
 */
import type { Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import {
  bodies,
  button,
  type Company,
  expect,
  heading,
  holdBack,
  opened,
  press,
  test,
} from '../app.ts';
import { openSupport, walk } from '../diagnostics/support.ts';
import {
  chooseSlot,
  endDiagnosis,
  enter,
  expectHome,
  givePhones,
  openHistory,
  openRepair,
  promiseAdult,
  repairs,
} from './steps.ts';

const slots = '/fixora/repairtimeslot';
const booking = '/fixora/repairconfirmschedule';
const prompt = 'Ainda precisa da visita de um especialista?';

/**
 * Stops before the promise that an adult will be at home, since the step after it asks for the
 * periods. Callers use that gap to queue answers or change the backend's state.
 */
async function reachWarning(page: Page, company: Company, switches = {}) {
  await enter(page, company, { switches });
  await openRepair(page, repairs.cancelled);
  await press(page, 'Agendar visita');
  await expect(heading(page, 'Importante')).toBeVisible();
}

/**
 * The entrance through a diagnosis. The periods have already been requested when this returns, so
 * it is too late to queue an answer for that first request.
 */
async function reachCalendarOfDiagnosis(page: Page, company: Company) {
  await enter(page, company, { customer: 'ana' });
  await endDiagnosis(page);
  await press(page, 'Agendar visita');
  await promiseAdult(page);
  await expect(heading(page, 'Escolha a data')).toBeVisible();
}

test('a visit is refused once, then booked', async ({ page, company }) => {
  await enter(page, company);
  await openRepair(page, repairs.cancelled);
  // The list checks number and order as well: one button without text comes first, then the offer
  // to book.
  await expect(page.getByRole('button')).toHaveText(['', 'Agendar visita']);
  await press(page, 'Agendar visita');
  await expect(button(page, 'Seguir com agendamento')).toBeDisabled();
  await promiseAdult(page);
  await expect(heading(page, 'Escolha a data')).toBeVisible();
  // The protocol is read from the request that was really sent, so the periods are shown to be
  // asked for the same repair that was checked for a block.
  const [consult] = await bodies(company, '/blockconsult');
  const asked = {
    isRepairHistoryFlow: true,
    actualRepairProtocol: { protocol: { numero: consult?.idprotocolo } },
  };
  // Matching against an array also compares its length, so this proves that the periods were
  // requested once so far.
  expect(await bodies(company, slots)).toMatchObject([asked]);

  await page.getByRole('radio', { name: '17/10' }).click();
  await page.getByRole('radio', { name: '08:00 - 12:00' }).click();
  expect(await barriers(page)).toEqual([]);
  // Another day drops the hour chosen under the former one: 08:00 - 12:00 was picked for 17/10,
  // and after the change to 19/10 nothing can be confirmed until an hour is picked again.
  await page.getByRole('radio', { name: '19/10' }).click();
  await expect(button(page, 'Confirmar Data')).toBeDisabled();
  await chooseSlot(page);

  // The ten-digit number is the one turned down; 11987654321 is booked as phoneOne further down.
  // One bad number is enough to block the button.
  await page.getByTestId('phoneOneInput').fill('1133334444');
  await page.getByTestId('phoneTwoInput').fill('11987654321');
  await expect(page.getByText('Opa! Telefone inválido. Digite novamente.')).toBeVisible();
  await expect(button(page, 'Confirmar telefone')).toBeDisabled();
  await givePhones(page);
  await expect(page.getByText('Sexta-feira, 16 de outubro')).toBeVisible();
  await expect(page.getByText('(11) 98765-4321 (21) 99876-5432')).toBeVisible();

  // Takes effect after the periods were loaded, so the customer confirms one that is no longer
  // accepted. Trying again must lead back to a calendar with newly requested periods.
  await company.happen('offersLapse');
  await press(page, 'Confirmar visita');
  await expect(heading(page, 'Visita não confirmada')).toBeVisible();
  await press(page, 'Tentar de novo');
  await chooseSlot(page);
  expect(await bodies(company, slots)).toMatchObject([asked, asked]);
  await givePhones(page);
  // A double click must not book twice. The two bodies expected below are the refused attempt and
  // this one.
  await button(page, 'Confirmar visita').dblclick();
  await expect(heading(page, 'Visita agendada')).toBeVisible();
  await expect(page.getByText(/^(Protocolo|Data|Hora):/)).toHaveCount(3);
  // The instants are in UTC: 16:00 to 21:00 is 13:00 to 18:00 at UTC-3, the hours that the
  // timeline shows at the end.
  const sent = {
    cdContrato: 'GP0000000014',
    initialIsoDate: '2026-10-16T16:00:00.000Z',
    finalIsoDate: '2026-10-16T21:00:00.000Z',
    phoneOne: '11987654321',
    phoneTwo: '21998765432',
    motiveId: 'REPARO-FIBRA',
  };
  expect(await bodies(company, booking)).toEqual([sent, sent]);

  await page.goBack(); // no review lies below
  await expectHome(page);
  await openRepair(page, repairs.cancelled);
  await expect(page.getByRole('listitem').last()).toContainText('16/10/2026, de 13:00 às 18:00');
});

test('a failed request is no refusal; the second refusal leads to the specialist', async ({
  page,
  company,
}) => {
  await reachWarning(page, company);
  // Used up in order: one lost connection, then two refusals. The lost one is repeated from where
  // the customer stands, whereas a refusal sends him back to the calendar. Only the second refusal
  // ends with the specialist, so the lost request has not been counted.
  await company.answer([
    { method: 'POST', path: booking, drop: true },
    { method: 'POST', path: booking, body: { status: '0001', errorType: 'CRM' }, times: 2 },
  ]);
  await promiseAdult(page);
  await chooseSlot(page);
  await givePhones(page);
  await press(page, 'Confirmar visita');
  await press(page, 'Tentar novamente');
  await press(page, 'Tentar de novo');
  await chooseSlot(page);
  await givePhones(page);
  await press(page, 'Confirmar visita');
  await expect(
    page.getByText('Nosso especialista pode ajudar por telefone Faça uma'),
  ).toBeVisible();
  await press(page, 'Sair');
  await expectHome(page);
});

test('without periods after two retries there is only the call', async ({ page, company }) => {
  // The chat is switched on, and still the final screen may offer nothing but leaving and calling.
  await reachWarning(page, company, { enable_chat: true });
  // One useless answer of each kind: an error status, an empty list and a lost connection.
  // Together they cover the first attempt and both retries.
  await company.answer([
    { method: 'POST', path: slots, status: 500 },
    { method: 'POST', path: slots, body: { repairSlots: [] } },
    { method: 'POST', path: slots, drop: true },
  ]);
  await promiseAdult(page);
  await press(page, 'Tentar novamente');
  // The retry button has the same name before and after the request. Without this wait the next
  // press could hit the old screen and the second retry would be lost.
  await expect.poll(() => company.requests(slots)).toHaveLength(2);
  await press(page, 'Tentar novamente');
  await expect(heading(page, 'Não foi possível resolver por aqui :(')).toBeVisible();
  await expect(page.getByRole('button')).toHaveText(['Sair', 'Ligar pra Zelto']);
  await press(page, 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  await expect
    .poll(() => bodies(company, '/fixora/track'))
    .toEqual([{ action: 'PROBLEM_NOT_SOLVED' }, { action: 'CLICK_CALL_REQUEST' }]);
  await press(page, 'Sair');
  await expectHome(page);
});

test('a technician on the way, and a full calendar, each end the booking', async ({
  page,
  company,
}) => {
  await reachWarning(page, company);
  // Happens once the warning is already open, so the obstacle must be noticed on the way from
  // there to the calendar.
  await company.happen('technicianLeaves');
  await promiseAdult(page);
  await expect(heading(page, 'Não é possível agendar a visita')).toBeVisible();
  await press(page, 'Fechar');
  // Puts the first obstacle away, so that the full calendar alone decides the second outcome.
  await company.happen('visitsAreAsUsual');
  await company.happen('allPeriodsAreTaken');
  // The promise is not given again: the button works at once, so the earlier tick has survived the
  // closed message.
  await press(page, 'Seguir com agendamento');
  await expect(heading(page, 'Nosso especialista pode ajudar por telefone')).toBeVisible();
});

test('an offer expires once, over the review too, and the calendar keeps its repair', async ({
  page,
  company,
}) => {
  await reachWarning(page, company);
  await promiseAdult(page);
  await chooseSlot(page);
  await givePhones(page);
  await press(page, 'Alterar data ou telefone');
  // One radio is the day and the other the hour; both survive the way back from the review.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(2);
  await press(page, 'Confirmar Data');
  await givePhones(page);
  // The clock reads minutes and seconds: nine minutes bring no prompt, and one more, ten in all,
  // brings it.
  await page.clock.fastForward('09:00');
  await expect(page.getByText(prompt)).toBeHidden();
  await page.clock.fastForward('01:00');
  await expect(page.getByText(prompt)).toBeVisible();
  await page.goBack(); // it has to be answered
  // Limited to the dialog because the review beneath it has a button with the same name, which
  // would book instead of renewing the offer.
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar visita' }).click();
  await expect.poll(() => company.requests(slots)).toHaveLength(2);
  await expect(button(page, 'Confirmar Data')).toBeDisabled();
  await expect(page.getByText('Períodos disponíveis')).toBeHidden();
  const [first, second] = await bodies(company, slots);
  // Equal bodies mean that the calendar renewed from the prompt still belongs to the same repair.
  expect(second).toEqual(first);

  await press(page, 'Voltar');
  await expect(heading(page, 'Importante')).toBeVisible();
  // Twice the lifetime of an offer passes on the warning, where no offer is open that could
  // expire.
  await page.clock.fastForward('20:00');
  await press(page, 'Sair'); // no prompt lies over it
  await expect(heading(page, 'Não foi possível agendar a visita :(')).toBeVisible();
});

test('an offer that expires during the confirmation does not get in its way', async ({
  page,
  company,
}) => {
  // The high limit keeps the held booking from being given up when the clock jumps ten minutes
  // ahead.
  await reachWarning(page, company, { api_timeout: 3_600_000 });
  const letBookingEnd = await holdBack(page, booking);
  await promiseAdult(page);
  await chooseSlot(page);
  await givePhones(page);
  await press(page, 'Confirmar visita');
  // Makes sure that the confirmation is under way before time jumps; otherwise the offer could
  // expire on the review, where the prompt is right.
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await page.clock.fastForward('10:00');
  // Counts once, without waiting, while the booking is still held. An assertion that retries would
  // also pass if the prompt appeared and went away.
  expect(await page.getByText(prompt).count()).toBe(0);
  await letBookingEnd();
  await expect(heading(page, 'Visita agendada')).toBeVisible();
});

test('a diagnosis opens a repair with its visit', async ({ page, company }) => {
  // Fixes the day on which the repair is opened, which the history entry below shows as
  // 15/10/2026.
  await company.reset({ now: '2026-10-15T12:00:00-03:00' });
  await openSupport(page, company);
  await company.happen('lineNeedsATechnician');
  await walk(page, 'Sem conexão', 'Verificar rede', 'Agendar visita');
  await promiseAdult(page);
  await expect(heading(page, 'Escolha a data')).toBeVisible();
  // A diagnosis has no earlier repair to name, so just the contract and the flag are sent. The
  // strict comparison would fail on a protocol sent along.
  expect(await bodies(company, slots)).toEqual([
    { cdContrato: 'GP0000000001', isRepairHistoryFlow: false },
  ]);
  await chooseSlot(page, '19/10', '08:00 - 12:00');
  await givePhones(page);
  await press(page, 'Confirmar visita');
  await press(page, 'Ir pra tela inicial');
  await page.getByRole('tab', { name: 'Suporte' }).click();
  await walk(page, 'Sem conexão', 'Ir pro histórico de pedidos', 'Reparo Em andamento 15/10/2026');
  await expect(page.getByText('19/10/2026, de 08:00 às 12:00')).toBeVisible();
});

test('whoever can take no day says why, undisturbed by the end of the offer', async ({
  page,
  company,
}) => {
  await reachCalendarOfDiagnosis(page, company);
  await press(page, 'Não posso agendar a visita');
  await expect(button(page, 'Confirmar')).toBeDisabled();
  // Passes the ten minutes while the customer is giving his reason. The prompt holds back until he
  // returns to the calendar.
  await page.clock.fastForward('11:00');
  await press(page, 'Voltar');
  await expect(page.getByText(prompt)).toBeVisible();
  await press(page, 'Confirmar visita');
  await expect.poll(() => company.requests(slots)).toHaveLength(2);

  await press(page, 'Não posso agendar a visita');
  await press(page, 'Selecionar motivo');
  await page.getByRole('radio', { name: 'Outro motivo' }).click();
  // This reason needs words of its own, so choosing it is not enough to go on.
  await expect(button(page, 'Confirmar')).toBeDisabled();
  await page.getByRole('textbox').fill('Estarei viajando.');
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Confirmar').click();
  // The button to press has the same name on both screens; this heading proves that the first
  // press has led on.
  await expect(heading(page, 'Podemos tentar um encaixe')).toBeVisible();
  await button(page, 'Confirmar').click();
  await expect(heading(page, 'Visita confirmada')).toBeVisible();
  expect(await bodies(company, '/fixora/repairconfirm')).toMatchObject([
    { motive: 'Outro motivo', description: 'Estarei viajando.' },
  ]);
  await press(page, 'Ir pra tela inicial');
  await openHistory(page);
  await press(page, 'Reparo Em andamento');
  await expect(page.getByText('Você optou por não agendar o seu reparo.')).toBeVisible();
});

test('the offer of a visit is left only on purpose', async ({ page, company }) => {
  await enter(page, company);
  await endDiagnosis(page);
  await expect(button(page, 'Agendar visita')).toBeVisible();
  // Going back and the screen's own "Sair" both end in a question. "Voltar" in it keeps the offer
  // open, and just the "Sair" inside the dialog leaves.
  await page.goBack();
  await press(page, 'Voltar');
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(page, 'Sair');
  await page.getByRole('dialog').getByRole('button', { name: 'Sair' }).click();
  await expect(page.getByRole('tab', { name: 'Suporte', selected: true })).toBeVisible();
});
