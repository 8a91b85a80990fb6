import type { Page } from '@playwright/test';

import type { Contract } from '../src/core/store/records.ts';
import { barriers, collisions, enlargeTexts } from './accessibility.ts';
import { expect, openPayments, test } from './app.ts';
import { screenParameters } from './screenParameters.ts';

type State = { routeNames: string[]; routes: { name: string; state?: State }[]; index?: number };
type Visit = string[];

/** Ends whatever was open at a screen. Answers the names of those that it holds; nothing when it fails. */
const open = (page: Page, path: Visit, parameters?: object) =>
  page.evaluate(
    async ([names, last]) => {
      const { container } = window as never as {
        container: {
          reset: (state: object) => void;
          isReady: () => boolean;
          getRootState: () => State;
        };
      };
      const inside = names.reduceRight<object | undefined>(
        (params, screen) => ({ screen, params }),
        last,
      );
      container.reset({ index: 0, routes: [{ name: 'AppStack', params: inside }] });
      await new Promise((resolve) => setTimeout(resolve, 400)); // it slides in
      await new Promise((resolve) => requestIdleCallback(resolve));
      if (!container.isReady()) return undefined;
      let state = container.getRootState().routes[0]?.state;
      for (const name of names) state = state?.routes.find((route) => route.name === name)?.state;
      return state?.routeNames ?? [];
    },
    [path, parameters] as const,
  );

/** Goes through all screens of the signed-in app and writes down what each is found to lack. */
async function visitAll(page: Page, look: (page: Page) => Promise<string[]>) {
  const answer = page.waitForResponse(/login\/paymentInfo/);
  await openPayments(page);
  const { contracts } = (await (await answer).json()) as { contracts: Contract[] };
  const parameters: Record<string, object | undefined> = screenParameters(contracts);

  const found: Record<string, string[]> = {};
  const seen = new Set<string>();
  const visits: Visit[] = [[]];
  for (const path of visits) {
    const name = path.at(-1) ?? '';
    const inside = await open(page, path, parameters[name]);
    if (!inside) {
      found[name] = ['It cannot be drawn. Has it what it needs in screenParameters.ts?'];
      await page.getByRole('button', { name: 'Tentar novamente' }).click();
      await expect(page.getByRole('tab').first()).toBeVisible();
      continue;
    }
    const fresh = inside.filter((screen) => !seen.has(screen));
    for (const screen of fresh) seen.add(screen);
    visits.push(...fresh.map((screen) => [...path, screen]));
    if (inside.length > 0) continue;
    if ((await look(page)).length === 0) continue;
    await page.waitForTimeout(700); // a sheet may have been on its way
    const lacks = await look(page);
    if (lacks.length > 0) found[name] = lacks;
  }
  expect(seen.size).toBeGreaterThan(80);
  return found;
}

for (const darkMode of ['false', 'true']) {
  test(`every screen can be read and reached, dark: ${darkMode}`, async ({ page, company }) => {
    test.setTimeout(300_000);
    company.expectsRefusals();
    await page.addInitScript((dark) => localStorage.setItem('darkMode', dark), darkMode);
    expect(await visitAll(page, barriers)).toEqual({});
  });
}

test.describe('in the largest type on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 }, isMobile: true });
  test('no text is cut off or covered', async ({ page, company }) => {
    test.setTimeout(300_000);
    company.expectsRefusals();
    await enlargeTexts(page);
    expect(await visitAll(page, collisions)).toEqual({});
  });
});
