import type { Page } from '@playwright/test';

import { barriers, collisions, enlargeTexts, underSystemBars } from '../accessibility.ts';
import { expect, test } from '../app.ts';

/** Looks at every piece of the interface and writes down what it is found to lack. */
async function lookAtAll(page: Page, look: (page: Page) => Promise<string[]>, query = '') {
  await page.goto('/?gallery');
  const names = await page.getByRole('main').getByRole('link').allTextContents();
  expect(names).toContain('buttons');
  const found: Record<string, string[]> = {};
  for (const name of names) {
    await page.goto(`/?gallery=${name}${query}`);
    await expect(page.getByRole('main').locator('svg, [dir]').first()).toBeVisible();
    await page.waitForTimeout(300); // sheets slide in
    const here = await look(page);
    if (here.length > 0) found[name] = here;
  }
  return found;
}

for (const theme of ['light', 'dark']) {
  test(`every piece of the interface can be read and reached, ${theme}`, async ({ page }) => {
    test.setTimeout(180_000);
    expect(await lookAtAll(page, barriers, `&${theme}`)).toEqual({});
  });
}

test('no sheet leaves a control under a system bar', async ({ page }) => {
  test.setTimeout(180_000);
  const inSheets = async () =>
    (await page.getByRole('dialog').count()) > 0 ? underSystemBars(page) : [];
  expect(await lookAtAll(page, inSheets, '&insets=47,48')).toEqual({});
});

test.describe('in the largest type on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 }, isMobile: true });
  test('no piece of the interface cuts off or covers its texts', async ({ page }) => {
    test.setTimeout(180_000);
    await enlargeTexts(page);
    expect(await lookAtAll(page, collisions)).toEqual({});
  });
});
