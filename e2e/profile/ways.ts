/*
 * Signs a customer in and walks to the "Mais" tab or on to the profile, which has to be visible
 * before openProfile returns.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, skipSignInTip } from '../app.ts';

export async function openMore(page: Page, options?: Parameters<typeof signIn>[1]) {
  await skipSignInTip(page);
  await signIn(page, options);
  await page.getByRole('tab', { name: 'Mais' }).click();
}

export async function openProfile(page: Page, options?: Parameters<typeof signIn>[1]) {
  await openMore(page, options);
  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await expect(page.getByText('Perfil e ajustes')).toBeVisible();
}

/**
 * Without exact, a name would also match longer labels that contain it.
 */
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
