/*
 * Checks what a customer sees after asking how the identity analysis stands: the four verdicts,
 * the way back and into a new submission, and the CPF field when answers arrive late. The steps
 * come from steps.ts; the late answers are made by holding a reply back and letting it go after
 * the field has changed.
 */
import { expect, heading, holdBack, press, test } from '../app.ts';
import {
  button,
  cpfField,
  cpfs,
  lookUp,
  openSignedIn,
  openSignedOut,
  watchReports,
} from './steps.ts';

const rejected = 'Não foi possível confirmar a sua identidade';
/**
 * Customer, heading, ending of the analytics value, number of dates shown, and the texts of all
 * buttons in their order. An empty text is the arrow, which the confirmed customer does not get.
 */
const analyses = [
  ['joao', 'Sua identidade foi confirmada', 'aprovada', 2, ['Ok, entendi']],
  ['tiago', 'Estamos analisando as suas fotos', 'em_andamento', 1, ['', 'Ok, entendi']],
  ['maria', rejected, 'reprovada', 2, ['', 'Tentar novamente', 'Sair']],
  ['padaria', rejected, 'reprovada_fraude', 2, ['', 'Sair']],
] as const;

for (const [name, title, tag, dates, buttons] of analyses) {
  test(`${name} sees how the analysis stands: ${tag}`, async ({ page }) => {
    const reported = watchReports(page);
    await openSignedOut(page);
    await lookUp(page, cpfs[name]);
    await expect(heading(page, title)).toBeVisible();
    // Going back must leave the verdict on the screen, as its dates and buttons are looked at only
    // afterwards.
    await page.goBack();
    await expect(page.getByText(/^\d\d\/\d\d \| \d\d:\d\d$/)).toHaveCount(dates);
    await expect(page.getByRole('button')).toHaveText([...buttons]); // the arrow has no text
    await page.getByRole('button').last().click();
    await expect(button(page, 'Pra você')).toBeVisible();
    // Whoever comes next does not meet this verdict by going back.
    expect(await page.evaluate('container.canGoBack()')).toBe(false);
    const value = `"visualizou_identidade_${tag}"`;
    // Cutting at each "eventName" makes a piece start with its event's own name, so the value can
    // be tied to the event that carried it.
    const events = (await reported(value)).split('"eventName":');
    expect(events.find((event) => event.includes(value))).toMatch(/^"analisando_suas_fotos"/);
  });
}

test('back works in a new submission above a rejection, and "Sair" leads home', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'maria' });
  await openSignedIn(page);
  await press(page, 'Tentar novamente');
  await expect(heading(page, 'Tenha em mãos')).toBeVisible();
  await page.goBack();
  await expect(heading(page, rejected)).toBeVisible();
  await press(page, 'Sair');
  await expect(page.getByText('Zelto, Maria!')).toBeVisible();
});

test('answers count only for the CPF that is still in the field', async ({ page, company }) => {
  await openSignedOut(page);
  // The reply has to be held before the field is filled, as the eleventh digit sets off the check.
  // By the time it is let go a digit is gone, and the late approval must not enable the button.
  const answerCheck = await holdBack(page, '/document/validate');
  await cpfField(page).fill(cpfs.ana);
  await cpfField(page).press('Backspace');
  await answerCheck();
  await expect(button(page, 'Começar')).toBeDisabled();

  await cpfField(page).fill('12345678909'); // a good CPF, but no customer's
  await expect(page.getByText('Cliente não encontrado')).toBeVisible();
  await cpfField(page).clear();
  // The letters and signs are dropped and the eleven digits formatted anew. The 7 would be a
  // twelfth digit and is refused.
  await page.keyboard.insertText('CPF: 529 982 247/25');
  await cpfField(page).press('7');
  await expect(cpfField(page)).toHaveValue('529.982.247-25');
  await expect(page.getByText('11/11')).toBeVisible();

  const answerLookUp = await holdBack(page, '/document/analysisStatus');
  await press(page, 'Começar');
  // Ana's look-up is still waiting when João's number replaces hers, so her answer must not open a
  // screen. The second press asks for João.
  await cpfField(page).fill(cpfs.joao);
  await answerLookUp();
  await press(page, 'Começar');
  await expect(heading(page, 'Sua identidade foi confirmada')).toBeVisible();
  const asked = await company.requests('/analysisStatus');
  expect(asked.map(({ headers }) => headers.userid)).toEqual([cpfs.ana, cpfs.joao]);
});
