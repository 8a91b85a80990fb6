/*
 * Walks through the internet diagnosis from its start to each of its ends: solved, handed to a
 * specialist or technician, stopped by an outage, or left. Company events and prepared answers
 * decide which branch the app takes, and walk presses the buttons along it. The tests then compare
 * the screens with the recorded requests, whose bodies and headers tell which step the app
 * believed it was in.
 */
import type { Page } from '@playwright/test';

import { type Company, expect, expectTab, opened, press, test } from '../app.ts';
import { openSupport, see, walk } from './support.ts';

/**
 * Gives one value per recorded request, in the order of arrival, and undefined where the body
 * lacks the field. Comparing the whole list therefore also checks how often the app asked.
 */
const field = async (company: Company, path: string, name: string) =>
  (await company.requests(path)).map(({ body }) => (body as Record<string, unknown>)[name]);
const polls = (company: Company) => field(company, '/fixorastatus', 'stepName');
const tracks = (company: Company) => field(company, '/fixora/track', 'action');
const pressId = (page: Page, testID: string) => page.getByTestId(testID).click();

test('slow internet, solved by the reboot', async ({ page, company }) => {
  // Waits of four seconds outlast the pause of 2.5 seconds further down; the default of one second
  // would not.
  await openSupport(page, company, 4);
  await press(page, 'Internet lenta');
  await see(page, 'verificação prévia');
  await company.answer([
    { method: 'POST', path: '/fixorastatus', times: 2, body: { vt_status: 1000 } },
    { method: 'POST', path: '/wifiOptimization', body: { start_wifi_optm_status: '0001' } },
  ]);
  await walk(page, 'Verificar rede', 'Melhorar sinal');
  // \s also accepts a line break or a non-breaking space between the two words.
  await see(page, /Atenção ao\spróximo passo!/);
  await press(page, 'Continuar');

  await see(page, 'A internet voltou a funcionar?');
  await page.waitForTimeout(2500); // the second poll would be due
  // Neither a click elsewhere nor Escape may dismiss the question; 'Voltou' still has to be there
  // to press.
  await page.mouse.click(195, 150);
  await page.keyboard.press('Escape');
  await press(page, 'Voltou');
  await see(page, 'Resolvido');
  for (const row of [/Protocolo/, /Data/, /Hora/]) await see(page, row);
  await press(page, 'Ir pra tela inicial');
  await expectTab(page, 'Suporte');

  // Keeps the calls of the diagnosis and drops those of the sign-in and the rest of the app.
  const requests = (await company.requests()).filter(({ path }) => path.includes('/fixora/'));
  // Checks order and number together with the last step each call reports. The first two calls
  // precede any step, hence undefined. RebootAutomatico is polled just once, since 'Voltou' ended
  // the wait before another poll.
  expect(
    requests.map(({ path, headers }) => `${path.split('/').at(-1)} ${headers.fixoralaststep}`),
  ).toEqual([
    'hasopenserviceorder undefined',
    'regionfail undefined',
    'fixorastatus DiagnosticarVulto',
    'netdiagnosis DiagnosticarVulto',
    'fixorastatus VerificarRede',
    'fixorastatus VerificarRede',
    'wifiOptimization VerificarRede',
    'modemreboot VerificarRede',
    'fixorastatus RebootAutomatico',
    'track RebootAutomatico',
  ]);
  const traces = new Set(
    requests.map(({ headers }) => `${headers.fixoraorigin} ${headers.fixoratraceid}`),
  );
  // A single entry means that all ten calls carried the same origin and the same trace, so they
  // can be recognised as one diagnosis.
  expect([...traces]).toEqual([expect.stringMatching(/^slowNetwork [0-9a-f]{128}$/)]);
  expect(await tracks(company)).toEqual(['CLICK_PROBLEM_SOLVED']);
});

test('nothing helps, not even the plug: a specialist is called', async ({ page, company }) => {
  await company.happen('lineNeedsAManualReboot');
  await openSupport(page, company);
  await walk(page, 'Sem conexão', 'Verificar rede', 'Melhorar sinal');
  // Three screens in a row, each left by its own button: the automatic reboot, the manual one and
  // the step that follows it.
  for (const step of ['autoreboot', 'manualreboot', 'StepButton']) await pressId(page, step);
  await press(page, 'Ainda não');
  await see(page, 'Nosso especialista pode ajudar');
  await press(page, 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  await expect.poll(() => field(company, '/inputcontext', 'context')).toEqual(['fixora']);
  await expect.poll(() => tracks(company)).toEqual(['PROBLEM_NOT_SOLVED', 'CLICK_CALL_REQUEST']);
  // The report has to name the manual reboot, the later of the two that were tried.
  expect((await company.requests('/fixora/track'))[0]?.headers.fixoralaststep).toBe('RebootManual');
  await press(page, 'Sair');
  await expectTab(page, 'Início');
});

test('a modem that does not answer is unplugged, checked anew and handed to a technician', async ({
  page,
  company,
}) => {
  await company.happen('modemDoesNotAnswer');
  await openSupport(page, company);
  await walk(page, 'Internet caindo', 'Verificar rede');
  await see(page, 'Reinicie o modem');
  // Changed between the two checks: the first finds a silent modem, and the second, after the plug
  // was pulled, finds a line that needs a technician. It has to happen before the second
  // 'Verificar rede' is pressed.
  await company.happen('lineNeedsATechnician');
  await walk(page, 'Continuar', 'Ainda não', 'Verificar rede');
  // Asks the app's navigation for the current route, so the check does not depend on the wording
  // of the screen.
  const route = () => page.evaluate(() => (window as any).container.getCurrentRoute().name);
  await expect.poll(route).toBe('RepairConfirmationStep');
  // The repeated check polls VerificarRede again, but does not go back to DiagnosticarVulto.
  expect(await polls(company)).toEqual(['DiagnosticarVulto', 'VerificarRede', 'VerificarRede']);
});

test.describe('still slow after the reboot', () => {
  // Brings a test to the choice of connection. The customer answers 'Ainda não' after the reboot,
  // which is what opens this branch, whatever the line itself reports.
  async function toMenu(page: Page, company: Company) {
    await company.happen('rebootCuresTheLine');
    await openSupport(page, company);
    await walk(
      page,
      'Internet lenta',
      'Verificar rede',
      'Melhorar sinal',
      'Continuar',
      'Ainda não',
    );
    await see(page, 'Qual a sua conexão?');
  }

  test('on a cable, the modem is isolated', async ({ page, company }) => {
    await toMenu(page, company);
    await press(page, 'Cabo de rede');
    await see(page, 'Conecte ao modem apenas');
    await walk(page, 'Continuar', 'Voltou');
    await see(page, 'Resolvido');
    // Solved here, the problem is not reported as it is after the automatic reboot in the first
    // test.
    expect(await tracks(company)).toEqual([]);
    // On a cable the list of networks is of no use and is not fetched.
    expect(await company.requests('/wificonnecteddevices')).toEqual([]);
  });

  test('on Wi-Fi, the networks are listed after a retry', async ({ page, company }) => {
    await toMenu(page, company);
    // Only the first request is dropped; the retry gets the ordinary list, in which 'Visitas'
    // stands.
    await company.answer([{ method: 'POST', path: '/wificonnecteddevices', drop: true }]);
    await walk(page, 'Wifi', 'Tentar novamente');
    await see(page, 'Visitas');
  });

  test('a modem without networks needs a specialist', async ({ page, company }) => {
    // Has to come before toMenu, which signs the customer in.
    await company.reset({ customer: 'joao' });
    await toMenu(page, company);
    await press(page, 'Wifi');
    await see(page, 'Não foi encontrada nenhuma rede');
    await press(page, 'Sair');
    await expectTab(page, 'Suporte');
  });

  test('the fourth answer that lists nothing usable ends the asking', async ({ page, company }) => {
    await toMenu(page, company);
    const fetch = { method: 'POST', path: '/wificonnecteddevices' } as const;
    // Four kinds of useless answer, used up in this order: a server error, a body without
    // networks, a different status and something that is not JSON. Each of them has to count as a
    // failed attempt.
    await company.answer([
      { ...fetch, status: 500 },
      { ...fetch, body: { status: '0000' } },
      { ...fetch, merge: { status: '9999' } },
      { ...fetch, body: '<html>' },
    ]);
    // 'Wifi' sends the first request and the three retries the others, 1 + 3 = 4. After the fourth
    // the app gives its final message.
    await walk(page, 'Wifi', ...Array<string>(3).fill('Tentar novamente'));
    await see(page, 'Não foi encontrada nenhuma rede');
    expect(await company.requests(fetch.path)).toHaveLength(4);
  });
});

test('a failed step is retried, and a reboot that is not begun is skipped', async ({
  page,
  company,
}) => {
  // The first answer makes the network check fail once, so that its retry succeeds; the second
  // says that no reboot was started.
  await company.answer([
    { method: 'POST', path: '/netdiagnosis', status: 500 },
    { method: 'POST', path: '/modemreboot', body: { startModemRebootStatus: 0 } },
  ]);
  await openSupport(page, company);
  await walk(
    page,
    'Sem conexão',
    'Verificar rede',
    'Tentar novamente',
    'Melhorar sinal',
    'Ainda não',
    'Continuar',
  );
  await see(page, 'Precisamos da sua ajuda');
  // With no reboot begun there is nothing to wait for, so its step must not be polled and the app
  // turns to the customer for help.
  expect(await polls(company)).not.toContain('RebootAutomatico');
});

test('an outage of the region leads back to Support', async ({ page, company }) => {
  await company.happen('regionHasAnOutage');
  await openSupport(page, company);
  await press(page, 'Sem conexão');
  await see(page, 'Sua região está com instabilidade no sinal');
  await press(page, 'Ir pra tela inicial');
  await expectTab(page, 'Suporte');
});

test('after a service that is down for everybody the diagnosis can go on', async ({
  page,
  company,
}) => {
  await company.happen('aServiceIsDown');
  await openSupport(page, company);
  await press(page, 'Internet lenta');
  await see(page, 'O serviço WhatsApp está indisponível.');
  await press(page, 'Continuar');
  await see(page, 'verificação prévia');
  await press(page, 'Sair');
  // 'Sair' does not leave a running diagnosis by itself; this second button confirms it.
  await pressId(page, 'quit_fixora_button');
  await expectTab(page, 'Suporte');
});
