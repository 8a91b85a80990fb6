import type { Page } from '@playwright/test';

import { expect, press, signIn, skipSignInTip } from '../app.ts';

/** Signs in and goes from the home screen to the search for the new address. */
export async function openSearch(page: Page) {
  await skipSignInTip(page);
  await signIn(page);
  await page.getByText('Mudar o endereço').click();
  await expect(page.getByText('Evite ficar sem sinal')).toBeVisible();
  await press(page, 'Continuar');
  return page.getByLabel('Endereço ou CEP');
}

/** Goes on to the number of a street, without waiting for the pause in typing. */
export async function findStreet(page: Page, street: string) {
  await page.clock.install();
  await (await openSearch(page)).fill(street);
  await page.clock.fastForward(2000);
  await press(page, street);
}

/** In this street there are no complements: the number's last digit is all that counts. */
export async function askForHouse(page: Page, number: string) {
  await findStreet(page, 'Travessa Azul');
  await page.getByLabel('Número do endereço').fill(number);
  await press(page, 'Buscar com número');
}

export async function promiseAdult(page: Page, button = 'Agendar visita') {
  await page.getByRole('checkbox', { name: 'Terá uma pessoa maior de 18 anos no local' }).click();
  await press(page, button);
}

/** From the calendar to the review. */
export async function chooseVisit(page: Page) {
  await page.getByRole('radiogroup', { name: 'Data' }).getByRole('radio').nth(1).click();
  await page.getByRole('radiogroup', { name: 'Período' }).getByRole('radio').first().click();
  await press(page, 'Confirmar Data');
  await page.getByLabel('Contato 1').fill('11987654321');
  await page.getByLabel('Contato 2').fill('21998765432');
  await press(page, 'Confirmar telefone');
  await expect(page.getByText('Revise os dados para confirmar a visita')).toBeVisible();
}
