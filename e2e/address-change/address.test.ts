/*
 * Drives the change of address in a browser, from the typed street to the verdict on the new home,
 * and then compares what the simulated company was asked. The steps shared with other tests lead
 * up to the search or the number, and `choose` fills the complements after that. Prepared answers
 * and held-back ones have to be in place before the step that sends the request. Some tests run in
 * real time, others on the page's installed clock, where the pause in typing has to be skipped by
 * hand.
 */
import type { Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import { expect, holdBack, press, signIn, test, visible } from '../app.ts';
import { askForHouse, findStreet, openSearch } from './moving.ts';

const check = '/checkAddressChangeAvailability';

/**
 * Levels count from 1. The option is sought inside the dialog, so equal words on the page behind
 * it do not interfere.
 */
async function choose(page: Page, level: number, option: string) {
  await page.getByTestId(`changeAddressDropDown${level}`).click();
  await page.getByRole('dialog').getByRole('button', { name: option }).click();
  // Without this wait, the next call could find the sheet that is still closing and look for its
  // option there.
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a flat in a building whose complements are known can have fibre', async ({
  page,
  company,
}) => {
  const field = await openSearch(page);
  await field.pressSequentially('Rua das Flore', { delay: 20 });
  // Taken before the key press, so the measured span can come out too long but never too short.
  // Taken afterwards, it would miss the time of the press itself and could fall below 2000
  // although the pause was kept. No clock is installed here: real time passes.
  const beforeLastLetter = Date.now();
  await field.press('s');
  await press(page, 'Rua das Flores');
  const searches = await company.requests('/getPartialAddresses');
  // A search for the unfinished "Rua das Flore" would stand here as a further entry, so this also
  // shows that typing on puts the search off.
  expect(searches.map(({ headers }) => headers.address)).toEqual(['Rua das Flores']);
  expect(Date.parse(searches[0]!.at) - beforeLastLetter).toBeGreaterThanOrEqual(2000);

  await expect(page.getByLabel('Número do endereço')).toHaveValue('120');
  await press(page, 'Buscar com número');
  const confirm = page.getByRole('button', { name: 'Confirmar', exact: true });
  await choose(page, 1, 'Bloco A');
  await choose(page, 2, 'Apto 101');
  await expect(confirm).toBeEnabled();
  // Another block makes the chosen flat meaningless: the second level falls back to "Selecione"
  // and the way on closes until a flat is chosen again.
  await choose(page, 1, 'Bloco B');
  await expect(page.getByTestId('changeAddressDropDown2')).toHaveText('Selecione');
  await expect(confirm).toBeDisabled();
  await choose(page, 2, 'Apto 201');
  await confirm.click();
  await expect(page.getByRole('dialog').getByText('Bloco B | Apto 201')).toBeVisible();
  await press(page, 'Confirmar endereço');

  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  // The whole list is compared, so the check went out once, with the second choice (B, 201) and
  // nothing left of A and 101. The complements stand in the order of their levels.
  expect((await company.requests(check)).map(({ body }) => body)).toEqual([
    {
      addressId: 'ADDR-R1-120',
      complements: [
        { type: 'BL', value: 'B' },
        { type: 'AP', value: '201' },
      ],
      number: '120',
    },
  ]);
  await press(page, 'Voltar'); // nothing lies below
  await expect(page.getByText('Mudar o endereço')).toBeVisible();
});

test('a flat that the company does not know is typed', async ({ page, company }) => {
  await findStreet(page, 'Rua das Flores');
  await press(page, 'Buscar com número');
  await choose(page, 1, 'Bloco A');
  await choose(page, 2, 'Não encontrei meu complemento');
  // Saying that the flat is not listed is no answer yet; the text below has to be filled in first.
  await expect(page.getByTestId('confirmComplementsButton')).toBeDisabled();
  await page.getByLabel('Informações adicionais').fill('Cobertura');
  // The scan sees just what is on the page at this moment, so it has to run while the form is
  // still open.
  expect(await barriers(page)).toEqual([]);
  await page.getByTestId('confirmComplementsButton').click();
  await expect(page.getByText('Bloco A | Cobertura')).toBeVisible();
  await press(page, 'Confirmar endereço');
  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  // The typed text takes the place of the flat and keeps its type, AP.
  expect((await company.requests(check))[0]?.body).toMatchObject({
    complements: [
      { type: 'BL', value: 'A' },
      { type: 'AP', value: 'Cobertura' },
    ],
  });
});

test('up to three complements are filled in by hand', async ({ page, company }) => {
  await findStreet(page, 'Rua dos Ipês');
  await page.getByLabel('Número do endereço').fill('30');
  await press(page, 'Buscar com número');
  const confirm = page.getByTestId('confirmComplementsButton');
  const none = page.getByRole('checkbox', { name: 'Endereço sem complementos' });
  const add = page.getByRole('link', { name: 'Adicionar complemento' });
  await none.click();
  await expect(confirm).toBeEnabled();
  // Taken back, so that the loop starts without the waiver that had already opened the way on.
  await none.click();

  // The first row is there from the start, so a row is added from the second on. The details count
  // up from 7: Bloco 7, Casa 8, Sala 9. A kind without its detail keeps the button disabled in
  // each round.
  for (const [index, kind] of ['Bloco', 'Casa', 'Sala'].entries()) {
    if (index > 0) await add.click();
    await choose(page, index + 1, kind);
    await expect(confirm).toBeDisabled();
    await page.getByLabel(`Detalhes do complemento ${index + 1}`).fill(`${index + 7}`);
  }
  await expect(add).toBeHidden();
  await expect(none).toBeHidden();
  await confirm.click();
  await expect(page.getByText('BLOCO 7 | CASA 8 | SALA 9')).toBeVisible();
  await press(page, 'Confirmar endereço');
  await expect(page.getByText('Olha só que boa notícia')).toBeVisible();
  expect((await company.requests(check))[0]?.body).toEqual({
    addressId: 'ADDR-R4-30',
    complements: [
      { type: 'BLOCO', value: '7' },
      { type: 'CASA', value: '8' },
      { type: 'SALA', value: '9' },
    ],
  });
});

test('whoever goes back from the check is at the number again, and stays there', async ({
  page,
}) => {
  // Has to be set up before the number is sent, or the verdict could arrive before anybody goes
  // back.
  const letVerdictCome = await holdBack(page, check);
  await askForHouse(page, '10');
  await expect(page.getByText('Aguarde alguns instantes')).toBeVisible();
  await page.goBack();
  await letVerdictCome();
  // A late verdict that still moved the screen would take this field away. House 11 also ends
  // differently from house 10, so the text below belongs to the new question.
  await page.getByLabel('Número do endereço').fill('11');
  await press(page, 'Buscar com número');
  await expect(page.getByText('Ainda não tem Zelto Fibra')).toBeVisible();
});

test('whoever dismisses a failed check is not left waiting', async ({ page, company }) => {
  await company.answer([{ method: 'POST', path: check, body: { availabilityType: 99 } }]);
  await askForHouse(page, '10');
  await expect(page.getByRole('button', { name: 'Tentar novamente' })).toBeVisible();
  // Going back has to pass over the waiting screen as well, for nothing would ever end that wait.
  await page.goBack();
  await expect(page.getByLabel('Número do endereço')).toBeVisible();
});

test('blanks, accents, emoji and line breaks break no request', async ({ page, company }) => {
  // Installed before the app opens, so that its timers run on this clock and 2000 ms can be
  // skipped.
  await page.clock.install();
  const field = await openSearch(page);
  for (const text of ['   ', '🏠']) {
    await field.fill(text);
    await page.clock.fastForward(2000);
    await expect(visible(page, 'Tente buscar por parte do endereço ou pelo CEP')).toBeVisible();
  }
  await expect(page.getByRole('button', { name: 'Ligar pra Zelto' })).toBeVisible();
  await field.fill('são\nbento 🏠');
  await page.clock.fastForward(2000);
  await press(page, 'Avenida São Bento');
  for (const number of [' ', 'nº 1\n0 🏠']) {
    await page.getByLabel('Número do endereço').fill(number);
    await press(page, 'Buscar com número');
    await expect(page.getByText('Selecione os complementos')).toBeVisible();
    await page.goBack();
  }
  const asked = (await company.requests()).filter(({ path }) => /get\w+Address/.test(path));
  // Three texts and two numbers were entered, and five answers are expected. One refused, missing
  // or additional request would change the list.
  expect(asked.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200]);
});

test('whoever has left before he is told that he may move is not taken there', async ({ page }) => {
  const letAnswerCome = await holdBack(page, '/checkAddressChangeEligibility');
  await signIn(page);
  await expect(page.getByText('Mudar o endereço')).toBeVisible();
  // Listening starts before the navigation; started later, it could miss the request and wait in
  // vain.
  const asked = page.waitForRequest(/Eligibility/);
  await page.evaluate(() =>
    (window as any).container.navigate('ProductDetail', { startAddressChange: true }),
  );
  // Going back counts as leaving early only once the question is on its way.
  await asked;
  await page.goBack();
  await letAnswerCome();
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await expect(page.getByText('Contas em aberto')).toBeVisible();
});
