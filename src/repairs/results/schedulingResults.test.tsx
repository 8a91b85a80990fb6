/*
 * Opens the result screens of scheduling in the running app and presses their buttons. The tests
 * check that each type in `config` gives a complete screen, that calls and chats carry the right
 * subject, that trying again finds the right calendar, and that each view and click is reported
 * under its expected name. Calls to the company are replaced by a spy where a button could start
 * one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as company from '@/core/contact/callCompany';
import { container, type Inside, navigateAndClearStack } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { openApp } from '@/test/openApp';
import { findFaultyResults } from '@/test/resultVisits';
import { watchTags } from '@/test/watchTags';

import { config } from './schedulingResults';

// Takes the spies off again, so that calls counted in one test do not show up in the next.
afterEach(() => jest.restoreAllMocks());

const open = (name: string, params: object) =>
  act(async () => navigateAndClearStack(container, 'AppStack', { screen: name, params } as Inside));
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Without an argument `customerOption` is undefined, as with a caller that names only the scope.
 */
const ofAddress = (customerOption?: string) => ({ scope: 'changeAddress', customerOption });

test('every type says something whole and leads on, whatever its caller leaves out', async () => {
  await openApp();
  jest.spyOn(company, 'callSpecialist').mockResolvedValue();
  // Takes the types from `config` itself, so a new one is covered without a change here. Each is
  // opened with nothing but its type, and `UNKNOWN` tries one that is not listed.
  const visits = [...Object.keys(config), 'UNKNOWN'].map((type) => ({
    path: ['SchedulingFeedback'],
    params: { type },
  }));
  // An empty object means that no visit was found faulty.
  expect(await findFaultyResults(visits)).toEqual({});
});

test('the company is told what a call is about', async () => {
  await openApp();
  const call = jest.spyOn(company, 'callSpecialist').mockResolvedValue();
  // Each row holds the screen, its parameters and the subject expected in the call. The same
  // address context gives `changeAddress` on the screen for missing adults, but `repair` when the
  // type `REPAIR_NO_ADULTS` is opened through `SchedulingFeedback`. Without any context the
  // subject is `repair`.
  const calls = [
    ['SchedulingNoAdultsFbScreen', { context: { scope: 'repairHistory' } }, 'repair'],
    ['SchedulingNoAdultsFbScreen', { context: ofAddress() }, 'changeAddress'],
    ['SchedulingFeedback', { type: 'REPAIR_NO_ADULTS', context: ofAddress() }, 'repair'],
    ['SchedulingSlotsEmptyListFbScreen', { context: { scope: 'fixora' } }, 'fixora'],
    ['SchedulingFeedback', { type: 'REPAIR_EMPTY_LIST', context: ofAddress() }, 'repair'],
    ['SchedulingErrorMaxAttemptsFbScreen', { context: ofAddress() }, 'changeAddress'],
    ['SchedulingRepairNoElegibleFbScreen', {}, 'repair'],
  ] as const;
  // The screens are opened one after another in the same app, so the single spy collects the calls
  // in the order of the rows.
  for (const [name, params] of calls) {
    await open(name, params);
    await press('Ligar pra Zelto');
  }
  // Compares the whole list at once, which also catches a call too many or too few.
  expect(call.mock.calls).toEqual(calls.map(([, , subject]) => ['GP0000000001', subject]));
});

test('"Tentar de novo" finds the calendar of its scope from the root stack', async () => {
  await openApp();
  // The scope in the context decides which calendar is looked for; `fixora` has one of its own.
  await open('SchedulingFeedback', {
    type: 'FAILED_REPAIR_TRY_AGAIN',
    context: { scope: 'fixora' },
  });
  await press('Tentar de novo');
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('FixoraScheduleCalendar'));
});

test('whoever changes address can chat about that request', async () => {
  const world = await openApp({ switches: { enable_chat: true } });
  const path = '/chat/generateSession';
  // Reports that no agent is available, so the attempt ends in the error dialog, which the test
  // can wait for without a real chat.
  const availabilityResponse = { isChatAvailable: false, reason: 'AGENT' };
  world.scripted.add([{ method: 'POST', path, body: { availabilityResponse } }]);
  const log = jest.spyOn(analytics, 'logEvent');
  await open('SchedulingSlotsEmptyListFbScreen', {
    context: ofAddress('reagendamento'),
    existingProtocol: { number: '20261226000123' },
  });
  await press('Chat com atendente');
  const event = 'app_ptv_reagendar_visita_falha_contato_1';
  // Other events are logged as well, so this keeps the actions of the one event in question, in
  // the order they were sent.
  const actions = () =>
    log.mock.calls.filter(([name]) => name === event).map(([, tag]) => tag?.action);
  // The second action follows only after the server's answer, hence the wait, with more time than
  // the default.
  await waitFor(
    () => expect(actions()).toEqual(['btn_chat_com_atendente', 'modal_algo_deu_errado']),
    { timeout: 5000 },
  );
  // The scope `changeAddress` arrives as the flow `ADDRESS_CHANGE`, and from the protocol object
  // only the number is sent.
  expect(world.received.find((request) => request.path.endsWith(path))?.body).toMatchObject({
    userFlow: 'ADDRESS_CHANGE',
    existingProtocol: '20261226000123',
  });
});

// The customer is a business, yet only some names carry `pme`; the rows pin down which ones do.
test('each result reports itself and its button, to a business too', async () => {
  await openApp({ customer: 'padaria' });
  jest.spyOn(company, 'callSpecialist').mockResolvedValue();
  const sent = watchTags();
  const [call, home] = ['Ligar pra Zelto', 'Ir pra tela inicial'];
  const support = 'ev_ptv_suporte_agendamento';
  // These are pieces of names. The view and the click of one screen can differ, as in the first
  // row, where one ends in `_ligar_especialista` and the other in `_agendamento`, so each row
  // spells out both.
  const failed = 'suporte_agendar_visita_tecnica_erro';
  const cancelled = 'app_ptv_suporte_agendamento_visita_tecnica_cancelado';
  const unsolved = 'app_ptv_suporte_nao_foi_possivel_resolver_por_aqui';
  const moved = 'app_ptv_pme_reparoauto_reagend_sucesso';
  const address = 'app_ptv_reagendar_visita_falha_contato_2';
  // Passed as a parameter of its own, while other rows describe their situation through `context`.
  const flow = 'rescheduling';
  // prettier-ignore
  const results = [
    ['SchedulingFailedRepairSpecialistFbScreen', { flow }, call, `app_ptv_${failed}_ligar_especialista`, `${support} app_ptv_${failed}_agendamento clicou btn_ligar_pra_zelto`],
    ['SchedulingNoAdultsFbScreen', { flow }, 'Sair', `app_ptv_pme_${failed}_ligar_especialista`, `${support} app_ptv_${failed}_ligar_especialista clicou btn_sair`],
    ['SchedulingFaleidRepairTryAgainFbScreen', {}, 'Sair', `app_ptv_${failed}_data`, `${support} app_ptv_${failed}_data clicou btn_sair`],
    ['SchedulingErrorMaxAttemptsFbScreen', { context: { scope: 'fixora' } }, call, unsolved, `sv_ptv_suporte_diagnostico ${unsolved} clicou btn_ligar_pra_zelto`],
    ['SchedulingErrorMaxAttemptsFbScreen', { context: ofAddress() }, 'Sair', address, `${address} ${address} clicou btn_sair`],
    ['CancelScheduleSuccessFbScreen', {}, home, `${cancelled}_sucesso`, `${support} ${cancelled}_sucesso clicou btn_ir_pra_tela_inicial`],
    ['SuccessRepairScheduleFbScreen', { context: { customerOption: 'reagendamento' } }, home, moved, `${support} ${moved} clicou btn_ir_pra_tela_inicial`],
    ['SchedulingScopeFailFbScreen', {}, call, `${cancelled}_erro`, `${support} ${cancelled}_erro clicou btn_ligar_pra_zelto`],
  ] as const;
  for (const [name, params, button, view, click] of results) {
    // `sent` keeps growing over the rows, so the length before opening marks where this row's tags
    // begin.
    const before = sent().length;
    await open(name, params);
    await press(button);
    // Takes exactly two tags, the view and then the click; whatever the next screen sends after
    // them is left out. The screen's name is compared along with them only so that a failure shows
    // which row it was.
    expect([name, ...sent().slice(before, before + 2)]).toEqual([name, view, click]);
  }
});
