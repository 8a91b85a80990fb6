/*
 * Holds the stretches of a cancellation that several tests share. beginWithFibre ends on the first
 * screen, where both giveContacts and goToReasons start. As goToReasons gives the contacts itself,
 * a test calls one or the other from there, and chooseReason only once the reasons are shown.
 */
import type { Page } from '@playwright/test';

import type { WorldOptions } from '../../simulator/world.ts';
import { type Company, expect, expectText, press } from '../app.ts';
import { openProducts, pressInSheet, tile } from '../products/steps.ts';

export const cancelRequest = '/fiberCancel/cancelRequest';

/** From the Products tab to the first screen of the product's cancellation. */
export async function askToCancel(page: Page, product: string | RegExp = /Zelto Fibra \d+ Mega/) {
  // The default pattern accepts a fibre tile of whatever speed, so the step does not depend on the
  // customer's plan.
  await tile(page, product).click();
  await press(page, 'Gerenciar plano');
  await press(page, 'Solicitar cancelamento');
}

export async function beginWithFibre(page: Page, company: Company, options?: WorldOptions) {
  await openProducts(page, company, options);
  await askToCancel(page);
  await expectText(page, 'Confira essas informações importantes');
}

/**
 * Another way in, through the help under 'Mais'; it ends at the proposal of an offer, not at the
 * first screen that giveContacts expects.
 */
export async function openCancellationHelp(page: Page) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await press(page, 'Precisa de ajuda?');
  await press(page, 'Inicie o cancelamento do seu plano');
  await expectText(page, 'Queremos te propor uma oferta melhor!');
}

/** From the first screen, through the contact data. */
export async function giveContacts(page: Page) {
  // The same label is pressed twice: here to leave the first screen, and below to submit the
  // filled form.
  await press(page, 'Continuar o cancelamento');
  await page.getByTestId('secondPhoneContactInput').fill('21987654321');
  await page.getByTestId('emailContactInput').fill('outro@exemplo.com');
  await press(page, 'Continuar o cancelamento');
}

export async function chooseReason(page: Page, reason: string) {
  await page.getByTestId('dropDownHeader').click();
  await pressInSheet(page, reason);
  // The sheet has to be gone before the caller presses the next button on the page beneath it.
  await expect(page.getByRole('dialog')).toBeHidden();
}

/** From the first screen to the reasons, past whatever is offered. */
export async function goToReasons(page: Page) {
  await giveContacts(page);
  // Without the 'o' this is a different label from the one pressed in giveContacts.
  await press(page, 'Continuar cancelamento');
  await expectText(page, 'Por que você não quer mais assinar Zelto Fibra?');
}
