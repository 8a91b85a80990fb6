/*
 * Holds the steps that the identity tests share: opening the flow signed in or signed out,
 * choosing options, taking photos, and reading what reached the company or analytics. The steps
 * continue from the screen where the one before ended, so their order matters. watchReports hears
 * only requests made after it is called and so comes before the app is opened.
 */
import type { Page } from '@playwright/test';

import { type Company, expect, heading, press, signIn, skipSignInTip } from '../app.ts';
import { shoot } from './phone.ts';

/**
 * Bare digits, as the app sends them; the field adds the dots and the dash.
 */
export const cpfs = {
  ana: '52998224725',
  maria: '11144477735',
  joao: '22255588846',
  tiago: '23423423498',
  padaria: '44477711107',
};

export const button = (page: Page, name: string) => page.getByRole('button', { name });
export const cpfField = (page: Page) => page.getByRole('textbox', { name: 'CPF' });

export async function openSignedOut(page: Page) {
  await page.addInitScript(() => localStorage.setItem('hasAlreadyOnboarding', 'true'));
  await page.goto('/');
  await press(page, 'Confirmação de identidade');
}

export async function openSignedIn(page: Page) {
  await skipSignInTip(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Mais' }).click();
  await press(page, 'Confirmação de identidade');
}

export async function lookUp(page: Page, cpf: string) {
  await cpfField(page).fill(cpf);
  await press(page, 'Começar');
}

/**
 * Each option is a screen of its own, so two options pass two screens. Part of a label is enough:
 * "RG / CIN" finds "Carteira de identidade (RG / CIN)".
 */
export async function choose(page: Page, ...options: string[]) {
  for (const name of options) {
    await page.getByRole('radio', { name }).click();
    await press(page, 'Continuar');
  }
}

export async function takeSelfie(page: Page) {
  await expect(heading(page, 'tirar a sua selfie')).toBeVisible();
  await press(page, 'Entendi, vamos lá');
  // Blue sets the selfie apart from the documents in the upload.
  await shoot(page, 'blue');
}

/** From the first instructions to the review of the selfie. */
export async function photographCnh(page: Page) {
  await press(page, 'Continuar');
  await choose(page, 'CNH', 'Tirar foto agora');
  await press(page, 'Entendi, vamos lá');
  await shoot(page, 'red');
  await press(page, 'Continuar');
  await takeSelfie(page);
}

/** The parts of each upload: a file by its name, a field with its value. */
export async function uploads(company: Company) {
  type Part = { name: string; fileName?: string; value?: string };
  return (await company.requests('/sendAnalysis')).map(({ body }) =>
    (body as Part[]).map(({ name, fileName, value }) => fileName ?? `${name}=${value}`),
  );
}

/** Collects all that the app reports to analytics and the crash reporter, as one text. */
export function watchReports(page: Page) {
  let reports = '';
  page.on('request', (request) => {
    if (request.url().includes('/telemetry/')) reports += request.postData() ?? '';
  });
  // Reports may go out late, so this waits for the awaited text and then returns everything
  // gathered up to that moment.
  return async (awaited: string) => {
    await expect.poll(() => reports).toContain(awaited);
    return reports;
  };
}
