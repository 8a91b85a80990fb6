import type { Page } from '@playwright/test';

import { type Company, expect, press, signIn, skipSignInTip } from '../app.ts';

export const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/** Signs in and opens the Support tab; every wait of a diagnosis will last so many seconds. */
export async function openSupport(page: Page, company: Company, seconds = 1) {
  const names = ['regionFail', 'networkDiagnostic', 'signalOptm', 'autoReboot', 'changePassword'];
  const timers = Object.fromEntries(names.map((name) => [name, seconds]));
  await company.answer([
    { method: 'POST', path: '/hasopenserviceorder', times: 0, merge: { timers } },
  ]);
  await skipSignInTip(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Suporte' }).click();
  await see(page, 'Dicas e mais conteúdos');
}

/** Presses each button as soon as it is there. */
export async function walk(page: Page, ...buttons: (string | RegExp)[]) {
  for (const button of buttons) await press(page, button);
}
