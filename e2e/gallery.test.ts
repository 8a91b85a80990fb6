/*
 * Opens the gallery, reads the names of its pieces from the links, then visits one page per name
 * in the light or dark theme. Barriers are gathered by name and compared once at the end, so one
 * run reports them all.
 */
import { expect, test } from '@playwright/test';

import { barriers } from './accessibility.ts';

for (const theme of ['light', 'dark']) {
  test(`every piece of the interface can be read and reached, ${theme}`, async ({ page }) => {
    test.setTimeout(180_000);
    await page.goto('/?gallery');
    const names = await page.getByRole('main').getByRole('link').allTextContents();
    // An empty list would skip the loop and pass without a look at anything.
    expect(names).toContain('buttons');
    const found: Record<string, string[]> = {};
    for (const name of names) {
      await page.goto(`/?gallery=${name}&${theme}`);
      await expect(page.getByRole('main').locator('svg, [dir]').first()).toBeVisible();
      await page.waitForTimeout(300); // sheets slide in
      const here = await barriers(page);
      if (here.length > 0) found[name] = here;
    }
    expect(found).toEqual({});
  });
}
