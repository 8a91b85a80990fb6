/*
 * Measures, in one signed-in page, how long the payments tab takes to show its bills, once with 3
 * of them and once with 60. A route handler shortens the company's answer to `count` bills and
 * reads that variable at each request, so the test sets it before every opening. The times go into
 * two lists, and the medians of these are compared.
 */
import type { Page } from '@playwright/test';

import type { Contract } from '../src/core/store/records.ts';
import { expect, signIn, test } from './app.ts';

/** From the press on the tab until the bills are drawn, in milliseconds. */
const openPayments = (page: Page) =>
  page.evaluate(async () => {
    const frame = () => new Promise(requestAnimationFrame);
    const press = (name: string) =>
      [...document.querySelectorAll<HTMLElement>('[role=tab]')]
        .find(({ textContent }) => textContent === name)
        ?.click();
    const isShown = () => document.querySelector('[data-testid=billingList]') !== null;
    press('Início');
    // The old list has to be gone before the clock starts, or the second loop would end at once
    // and measure nothing.
    while (isShown()) await frame();
    const start = performance.now();
    press('Pagamentos');
    while (!isShown()) await frame();
    // One more frame, so that the time includes drawing the list and not just its arrival in the
    // document.
    await frame();
    return performance.now() - start;
  });

/**
 * Seven times give index 7 >> 1 = 3, the fourth smallest. An even number gives the upper of the
 * two in the middle, and an empty list NaN.
 */
const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1] ?? NaN;

test('a contract with 60 bills, the oldest unpaid, opens as fast as one with 3', async ({
  page,
  company,
}) => {
  test.setTimeout(90_000);
  await company.reset({ customer: 'carla' });
  let count = 60;
  await page.route('**/login/paymentInfo', async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { contracts: Contract[] };
    const bills = answer.contracts[0]?.paymentInfo?.slice(0, count) ?? [];
    // The open bill ends the shortened list at either length, at index 2 of 3 or index 59 of 60.
    Object.assign(bills.at(-1) ?? {}, { paymentStatus: 'open' });
    Object.assign(answer.contracts[0] ?? {}, { paymentInfo: bills });
    await route.fulfill({ response, json: answer });
  });
  await signIn(page);
  await expect(page.getByText('Zelto, Carla!')).toBeVisible();

  const oldPhone = await page.context().newCDPSession(page);
  await oldPhone.send('Emulation.setCPUThrottlingRate', { rate: 6 });

  // A busy machine blurs a few rounds. More of them are added to the same, so that a slow list stays one.
  const few: number[] = [];
  const many: number[] = [];
  await expect(async () => {
    for (let round = 0; round < 7; round += 1) {
      count = 3;
      few.push(await openPayments(page));
      count = 60;
      many.push(await openPayments(page));
    }
    // If 3 bills take 200 ms, 60 must take less than 250 ms.
    expect(median(many)).toBeLessThan(1.25 * median(few));
  }).toPass({ timeout: 60_000 });
  // `count` stayed at 60 after the last round, so this proves that the long list was really drawn
  // in full.
  await expect(page.getByRole('button', { name: /^Casa/ })).toHaveCount(60);
});
