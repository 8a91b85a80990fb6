/*
 * Walks through the Wi-Fi part of Support in a browser: changing passwords and names, a failed
 * check, leaving during a wait, a phone without internet and a TV that does not connect. The tests
 * prepare the company's answers, go through the screens by their visible texts, and then often
 * read back the requests that the company received. Answers have to be set before the step that
 * asks for them. Where time matters, the page's clock is installed before the app is opened.
 */
import type { Page } from '@playwright/test';

import { barriers, collisions, enlargeTexts } from '../accessibility.ts';
import {
  bodies,
  type Company,
  expect,
  expectTab,
  opened,
  press,
  setNetwork,
  test,
} from '../app.ts';
import { openSupport, see, walk } from '../diagnostics/support.ts';

const PASSWORD = 'Zelto@2024';

test.describe.configure({ timeout: 120_000 });

const check = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

/**
 * The timer is merged into the answer that starts the check, so it has to be set before the walk
 * begins. The test that leaves during the wait passes 60, which keeps the wait open long enough to
 * go back from it.
 */
async function openWifi(page: Page, company: Company, timer = 1) {
  await company.answer([
    { method: 'POST', path: '/verifyNetworkInfo', times: 0, merge: { timers: [{ timer }] } },
  ]);
  await openSupport(page, company);
}
const begin = (page: Page, tile: 'Trocar a senha' | 'Trocar o nome') =>
  walk(page, 'Configure suas redes', tile, 'Continuar');

/**
 * Starts at the advice to write the password down and ends with both fields filled, leaving the
 * press on the button to the caller.
 */
async function typePassword(page: Page) {
  await see(page, 'Anote a nova senha');
  await press(page, 'Continuar');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('PasswordField').fill(PASSWORD);
  await page.keyboard.press('Enter');
  // The locator matches an enabled button alone, so this holds when the button is disabled or
  // absent: one filled field must not be enough.
  await expect(page.getByRole('button', { name: 'Alterar senha', disabled: false })).toBeHidden();
  // These keys go to whatever has the focus, not to a named field. The confirmation gets filled
  // only if Enter has moved the focus there.
  await page.keyboard.type(PASSWORD);
}

test('nothing helps: a new password for every network, and then the call', async ({
  page,
  company,
}) => {
  await company.happen('rebootCuresTheLine');
  await openSupport(page, company, 4);
  await walk(
    page,
    'Internet lenta',
    'Verificar rede',
    'Melhorar sinal',
    'Continuar',
    'Ainda não',
    'Wifi',
  );
  await press(page, 'ZELTO-4F2A 2.4GHz');
  await see(page, 'Celular da Ana');
  await press(page, 'Alterar senha dessa rede');
  await see(page, 'Crie sua senha a partir das regras:');
  // Without exact, the text would also match "Alterar senha dessa rede", as getByText looks for
  // parts of a text by default.
  await expect(page.getByText('Alterar senha', { exact: true })).toBeHidden();
  await typePassword(page);
  // A double click must send one request. The list of bodies near the end proves it: it holds one
  // entry for network 1 and one for network 3, and a repeated request would make it longer.
  await page.getByRole('button', { name: 'Alterar senha' }).dblclick();
  await see(page, 'Senha alterada com sucesso');
  await walk(page, 'Deu certo', 'Ainda não');
  await expect(page.getByText('Alterada', { exact: true })).toHaveCount(2);
  expect(await barriers(page)).toEqual([]);

  // The request itself succeeds here, but the status in its body makes the app say that the change
  // could not be confirmed.
  await company.answer([{ method: 'POST', path: '/changewifipassword', body: { status: '1000' } }]);
  await walk(page, 'Visitas', 'Alterar senha dessa rede');
  await typePassword(page);
  await press(page, 'Alterar senha');
  await see(page, 'Não foi possível confirmar se a senha foi alterada');
  await walk(page, 'Deu certo', 'Ainda não');
  await see(page, 'Não foi possível resolver por aqui :(');
  await expect
    .poll(() => bodies(company, '/fixora/track'))
    .toEqual([{ action: 'PROBLEM_NOT_SOLVED' }]);
  await press(page, 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);

  expect(await bodies(company, '/changewifipassword')).toMatchObject([
    { wifiIndex: '1' },
    { wifiIndex: '3' },
  ]);
  // Two passwords were sent, yet a single status request for this step is expected. toMatchObject
  // also compares the length of an array, so a second one would fail.
  const polls = await bodies(company, '/fixorastatus');
  expect(polls.filter(({ stepName }) => stepName === 'AlterarSenha')).toMatchObject([
    { checkNetworkProtocol: false },
  ]);
});

test('three passwords, two fail; the next change within five minutes needs no check', async ({
  page,
  company,
}) => {
  // Collects console lines and requests from before the app is opened, to search them for the
  // password at the end.
  const told: string[] = [];
  page.on('console', (message) => told.push(message.text()));
  page.on('request', (request) => told.push(`${request.url()} ${request.postData()}`));
  // The clock has to be in place before the page loads, so that the jump of five minutes further
  // down reaches the app's own timers and dates.
  await page.clock.install();
  await openWifi(page, company, 4);
  await begin(page, 'Trocar a senha');
  await see(page, 'Estamos verificando sua Zelto Fibra');
  await check(page, 'Selecionar todas');
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Continuar');
  await typePassword(page);
  // Showing the first field must leave the confirmation masked.
  await press(page, 'Mostrar: Nova senha');
  await expect(page.getByTestId('PasswordField')).not.toHaveAttribute('type', 'password');
  await expect(page.getByTestId('InputPassword')).toHaveAttribute('type', 'password');
  // Set only now because the check before the form asks for the status too and would have taken
  // this answer. The detail names networks 2 and 3 as failed, so of the three chosen one
  // succeeded, and the next screen lists the 5GHz network and "Visitas".
  await company.answer([
    {
      method: 'POST',
      path: '/fixorastatus',
      body: { vt_status: 9998, vt_detail: 'Falha na troca: 2,3' },
    },
  ]);
  await page.getByRole('button', { name: 'Alterar senha' }).dblclick();

  await see(page, 'Você trocou a senha de uma das suas redes, mas...');
  await see(page, 'ZELTO-4F2A 5GHz, Visitas 2.4GHz');
  // Kept to compare with the final screen: the second attempt must still show the protocol of the
  // first.
  const protocol = await page.getByText(/^\d{14}$/).innerText();
  await press(page, 'Tentar novamente');
  await check(page, 'Visitas');
  await press(page, 'Continuar');
  await typePassword(page);
  await press(page, 'Alterar senha');
  await see(page, 'Lembre-se de reconectar seus dispositivos usando a nova senha.');
  await see(page, protocol);

  // The first body carries all three networks in a list. The retry has one network and sends its
  // fields flat, without the list. Nothing may be left in "more", so the double click counted
  // once.
  const [bulk, flat, ...more] = await bodies(company, '/changebulkwifipassword');
  expect(bulk).toMatchObject({
    bulk: true,
    wifidata: ['1', '2', '3'].map((wifiIndex) => ({ wifiIndex })),
  });
  // Object.keys keeps the order of insertion, so this pins the order of the fields as well as
  // their names.
  expect(Object.keys(flat!)).toEqual([
    'cdContrato',
    'ssid',
    'mode',
    'frequencyBand',
    'password',
    'wifiIndex',
  ]);
  expect(more).toEqual([]);

  await press(page, 'Ir pra tela inicial');
  await begin(page, 'Trocar a senha');
  await see(page, 'Selecione suas redes');
  // One status request for the check and one for each of the two changes make three; the new start
  // within five minutes adds none.
  expect(await bodies(company, '/fixorastatus')).toHaveLength(3);
  await walk(page, 'Voltar', 'Sair');
  // One second past the five minutes, so the next start has to check again.
  await page.clock.fastForward('05:01');
  await begin(page, 'Trocar a senha');
  await see(page, 'Estamos verificando sua Zelto Fibra');
  // The first start runs the diagnosis, the second comes within five minutes and skips it, the
  // third comes after the jump and runs it again.
  const skips = (await bodies(company, '/verifyNetworkInfo')).map((body) => body.skipDiagnosis);
  expect(skips).toEqual([false, true, false]);

  // The analytics of the form have gone out by now.
  expect(told.join()).toContain('campo_confirme_nova_senha');
  // Storage and cookies join the collected texts, so the search below covers what was kept as well
  // as what was sent.
  told.push(
    await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, document.cookie])),
  );
  // The password may appear in the two change requests and nowhere else. The pattern also finds it
  // with the @ encoded as %40, as it would stand in an address.
  expect(told.filter((text) => /Zelto(@|%40)2024/i.test(text))).toEqual([
    expect.stringContaining('/changebulkwifipassword'),
    expect.stringContaining('/changebulkwifipassword'),
  ]);
});

test('a failed check ends its wait, and the way back leads to Support', async ({
  page,
  company,
}) => {
  await company.happen('networkCheckFails');
  await page.clock.install();
  await openWifi(page, company, 4);
  await begin(page, 'Trocar o nome');
  await see(page, 'Foi detectada uma falha na sua Zelto Fibra');
  // Gives a wait that is still running three seconds to ask again; the count of one at the end
  // shows that it did not.
  await page.clock.runFor(3000);
  await page.goBack();
  await expectTab(page, 'Suporte');
  expect(await bodies(company, '/fixorastatus')).toHaveLength(1);
});

test('the way back from the wait for a change asks first', async ({ page, company }) => {
  // A long timer, so that the check is still under way when the customer goes back.
  await openWifi(page, company, 60);
  await begin(page, 'Trocar a senha');
  await see(page, 'Estamos verificando sua Zelto Fibra');
  await page.goBack();
  await see(page, 'Não vai ser possível concluir a sua solicitação.');
  await page.getByTestId('quit_change_network_button').click();
  await expectTab(page, 'Suporte');
});

test('a phone without internet is told so, and tries again', async ({ page, company }) => {
  await openWifi(page, company);
  await setNetwork(page, 'offline');
  await press(page, 'Configure suas redes');
  await see(page, 'Você está sem internet');
  await setNetwork(page, 'cellular');
  await press(page, 'Tente novamente');
  await see(page, 'O que você quer fazer?');
});

test('a TV that does not connect leads to the diagnosis of a missing connection', async ({
  page,
  company,
}) => {
  await openSupport(page, company);
  await walk(page, 'internet na TV', 'Ok, vamos lá!', 'Avançar');
  await see(page, "Selecione a opção 'Rede'");
  await press(page, 'Avançar');
  await page.getByRole('link', { name: 'Conectar via Wi-Fi' }).click();
  await press(page, 'Não tem essa opção');
  await page.getByRole('link', { name: 'Verificar conexão de internet' }).click();
  await see(page, 'verificação prévia');
  // The header tells the company which problem the customer came from, though the walk began at
  // the TV.
  expect((await company.requests('/regionfail'))[0]?.headers.fixoraorigin).toBe('noNetwork');
});

test.describe('in the largest type on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 }, isMobile: true });

  test('a name of 64 characters is listed afterwards, and covers nothing', async ({
    page,
    company,
  }) => {
    const name = 'W'.repeat(64);
    await enlargeTexts(page);
    await openWifi(page, company);
    await begin(page, 'Trocar o nome');
    await page.getByRole('radio', { name: 'Visitas' }).click();
    await press(page, 'Continuar');
    await page.getByLabel('Nome da rede').fill(name);
    // The second click must not send a second change; the count of requests below expects one.
    await page.getByRole('button', { name: 'Mudar nome' }).dblclick();
    await see(page, 'Troca feita com sucesso');
    await see(page, name);
    expect(await collisions(page)).toEqual([]);
    expect(await bodies(company, '/changenetworkname')).toHaveLength(1);

    await press(page, 'Ir pra tela inicial');
    await begin(page, 'Trocar o nome');
    // Starting again has to list the network under its new name, and pressing it opens its
    // devices.
    await press(page, name);
    await see(page, 'Não há dispositivos conectados');
    expect(await collisions(page)).toEqual([]);
    expect(await barriers(page)).toEqual([]);
  });
});
