import { expect, type Page, test } from '@playwright/test';

/** Pulls the sheet down by its upper edge. */
async function drag(page: Page, distance: number) {
  const box = (await page.getByRole('dialog').boundingBox())!;
  await page.mouse.move(box.x + box.width / 2, box.y + 15);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width / 2, box.y + 15 + distance / 2, { steps: 5 });
  await page.mouse.move(box.x + box.width / 2, box.y + 15 + distance, { steps: 5 });
  await page.waitForTimeout(200); // pulled, not thrown
  await page.mouse.up();
}

test('the keyboard stays in an open sheet, and goes back to where it came from', async ({
  page,
}) => {
  await page.goto('/?gallery=defaultDialog');
  const sheet = page.getByRole('dialog');
  const opener = page.getByRole('button', { name: 'Abrir' });
  await expect(sheet).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);

  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(sheet).toBeFocused();
  for (const name of ['Fechar', 'Enviar agora', 'Mudar e-mail', 'Agora não']) {
    await page.keyboard.press('Tab');
    await expect(sheet.getByRole('button', { name })).toBeFocused();
  }
  await expect(opener).toHaveCount(0); // out of reach

  await sheet.getByRole('button', { name: 'Agora não' }).press('Enter');
  await expect(sheet).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('a sheet follows the finger, and closes when pulled far enough', async ({ page }) => {
  await page.goto('/?gallery=customerService');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await page.waitForTimeout(300); // it slides up
  const before = await sheet.boundingBox();
  await drag(page, 40);
  await page.waitForTimeout(300);
  expect(await sheet.boundingBox()).toEqual(before);

  await drag(page, 140);
  await expect(sheet).toHaveCount(0);
});

test('a screen that the keyboard leaves low still shows every button', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 300 });
  await page.goto('/?gallery=networkErrorUsedUp');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await page.waitForTimeout(300);
  expect((await sheet.boundingBox())!.y).toBeGreaterThanOrEqual(16);
  for (const button of await sheet.getByRole('button').all()) {
    await button.scrollIntoViewIfNeeded();
    await expect(button).toBeInViewport({ ratio: 1 });
  }
  // While the content scrolls, only the edge above it moves the sheet.
  await page.setViewportSize({ width: 320, height: 640 });
  await page.waitForTimeout(300);
  const { y, height } = (await sheet.boundingBox())!;
  expect(y + height).toBe(640);
});

test('the bank chosen from the list opens, and the list goes', async ({ page }) => {
  await page.goto('/?gallery=appChooser');
  await page.getByRole('button', { name: 'Nubank' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await page.evaluate('phone.opened')).toEqual(['app:com.nu.production']);
});
