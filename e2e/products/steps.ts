import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import type { WorldOptions } from '../../simulator/world.ts';
import { type Company, signIn, skipSignInTip } from '../app.ts';

/** Signs in, with all features open unless told otherwise, and opens the Products tab. */
export async function openProducts(page: Page, company: Company, options: WorldOptions = {}) {
  await company.reset({ ...options, switches: { ...everythingOpen, ...options.switches } });
  await skipSignInTip(page);
  await signIn(page, { business: options.customer === 'padaria' });
  await page.getByRole('tab', { name: 'Produtos' }).click();
  await productsTitle(page).waitFor();
}

export const productsTitle = (page: Page) => page.getByRole('heading', { name: 'Meus Produtos' });

/** The home below has tiles and offers of the same names. */
export const productsTab = (page: Page) => page.getByTestId(/^Meus\sProdutos$/);

export const tile = (page: Page, name: string | RegExp) =>
  productsTab(page).getByRole('button', { name });

export const pressInSheet = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name }).click();
