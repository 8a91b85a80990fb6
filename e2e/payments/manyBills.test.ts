import type { Page } from '@playwright/test';

import type { Contract } from '../../src/core/store/records.ts';
import { expect, signIn, test } from '../app.ts';

/** The customer has as many bills as `count` says at the moment; the oldest is not paid. */
const haveBills = (page: Page, count: () => number) =>
  page.route('**/login/paymentInfo', async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { contracts: Contract[] };
    const bills = answer.contracts[0]?.paymentInfo?.slice(0, count()) ?? [];
    Object.assign(bills.at(-1) ?? {}, { paymentStatus: 'open' });
    Object.assign(answer.contracts[0] ?? {}, { paymentInfo: bills });
    await route.fulfill({ response, json: answer });
  });

async function slowDown(page: Page, rate: number) {
  const oldPhone = await page.context().newCDPSession(page);
  await oldPhone.send('Emulation.setCPUThrottlingRate', { rate });
}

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
    while (isShown()) await frame();
    const start = performance.now();
    press('Pagamentos');
    while (!isShown()) await frame();
    await frame();
    return performance.now() - start;
  });

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1] ?? NaN;

test('a contract with 60 bills, the oldest unpaid, opens as fast as one with 3', async ({
  page,
  company,
}) => {
  test.setTimeout(90_000);
  await company.reset({ customer: 'carla' });
  let count = 60;
  await haveBills(page, () => count);
  await signIn(page);
  await expect(page.getByText('Zelto, Carla!')).toBeVisible();
  await slowDown(page, 6);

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
    expect(median(many)).toBeLessThan(1.25 * median(few));
  }).toPass({ timeout: 60_000 });
  await expect(page.getByRole('button', { name: /^Casa/ })).toHaveCount(60);
});

test('60 bills scroll without holding a frame for 50 ms', async ({ page, company }) => {
  test.setTimeout(90_000);
  await company.reset({ customer: 'carla' });
  await haveBills(page, () => 60);
  await signIn(page);
  await page.getByRole('tab', { name: 'Pagamentos' }).click();
  await expect(page.getByRole('button', { name: /^Casa/ })).toHaveCount(60);
  await slowDown(page, 4);
  await page.mouse.move(200, 500);

  /** What kept the page from drawing during the next seconds. The browser names all that took over 50 ms. */
  const watchFrames = () =>
    page.evaluate(async () => {
      const held: number[] = [];
      const observer = new PerformanceObserver((list) =>
        held.push(...list.getEntries().map(({ duration }) => duration)),
      );
      observer.observe({ type: 'longtask' });
      await new Promise((resolve) => setTimeout(resolve, 3000));
      observer.disconnect();
      return held;
    });
  const lastBill = page.getByRole('button', { name: /^Casa/ }).last();
  // Another program may hold a frame now and then; a slow list holds some on every way through it.
  await expect(async () => {
    await page.getByRole('heading', { name: 'Contas em aberto' }).scrollIntoViewIfNeeded();
    await expect(lastBill).not.toBeInViewport();
    const held = watchFrames();
    for (let turn = 0; turn < 40; turn += 1) await page.mouse.wheel(0, 250);
    expect(await held).toEqual([]);
    await expect(lastBill).toBeInViewport();
  }).toPass({ timeout: 60_000 });
});
