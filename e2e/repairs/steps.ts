/*
 * Drives the repair screens as a customer would, from sign-in through the history to a booked
 * visit. A booking runs promiseAdult, chooseSlot and givePhones in that order, as each ends with
 * the press that brings up the screen the next one works on. Only enter resets the simulated
 * company, so it has to come before the rest.
 */
import type { Page } from '@playwright/test';

import type { WorldOptions } from '../../simulator/world.ts';
import { type Company, expect, press, signIn, skipSignInTip } from '../app.ts';

export const expectHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Início', selected: true })).toBeVisible();

/** It is Thursday, the 15th of October. */
export async function enter(page: Page, company: Company, options: WorldOptions = {}) {
  // The options are spread last, so a test can replace the customer or the date: with { customer:
  // 'maria' } the day stays the 15th.
  await company.reset({ customer: 'tiago', now: '2026-10-15T12:00:00-03:00', ...options });
  await skipSignInTip(page);
  await signIn(page);
  await expectHome(page);
}

export async function openHistory(page: Page) {
  await page.getByRole('tab', { name: 'Mais' }).click();
  await press(page, 'Histórico de solicitações');
}

/** Tiago's repairs, by how they stand: the day on which each was opened. */
export const repairs = { booked: '10/10/2026', cancelled: '07/10/2026' };

export async function openRepair(page: Page, day: string) {
  await openHistory(page);
  // The state is part of the name looked for, as in "Reparo Em andamento 10/10/2026", so this
  // opens only repairs still under way.
  await press(page, `Reparo Em andamento ${day}`);
  await expect(page.getByText('Abertura da solicitação')).toBeVisible();
}

/** Stands where a diagnosis that has found a fault leaves the customer. */
export const endDiagnosis = (page: Page) =>
  page.evaluate(() => {
    const params = { screen: 'FixoraHomeSub', params: { screen: 'RepairConfirmationStep' } };
    (window as any).container.navigate('FixoraOptions', params);
  });

export async function promiseAdult(page: Page) {
  await page.getByRole('checkbox', { name: /maior de 18 anos/ }).click();
  // Matches both "agendamento" and "reagendamento", so the step serves a first booking and a later
  // move.
  await press(page, /^Seguir com (re)?agendamento/);
}

export async function chooseSlot(page: Page, day = '16/10', period = '13:00 - 18:00') {
  await page.getByRole('radio', { name: day }).click();
  await page.getByRole('radio', { name: period }).click();
  await press(page, 'Confirmar Data');
}

export async function givePhones(page: Page) {
  await page.getByTestId('phoneOneInput').fill('11987654321');
  await page.getByTestId('phoneTwoInput').fill('21.99876.5432'); // pasted
  await press(page, 'Confirmar telefone');
}
