import type { Page } from '@playwright/test';

import { everythingOpen } from '../simulator/switches.ts';
import type { RouteName } from '../src/core/navigation/navigation.tsx';
import type { Contract } from '../src/core/store/records.ts';
import {
  barriers,
  collisions,
  enlargeTexts,
  underSystemBars,
  withSystemBars,
} from './accessibility.ts';
import { type Company, expect, openPayments, signIn, test } from './app.ts';
import { screenParameters, waitingFor } from './screenParameters.ts';
import { shell } from './shell/screenParameters.ts';

type State = { routeNames: string[]; routes: { name: string; state?: State }[]; index?: number };
/** The names from the root down to a screen or a navigator. */
type Path = string[];
type Look = (page: Page) => Promise<string[]>;

/** These are gone through side by side; the turn of "AppStack" takes all that it holds besides. */
const stacks = [
  'TabNavigationStack',
  'ChangePaymentMethodStack',
  'FixoraOptions',
  'UpDownSellingStack',
  'CancelProduct',
  'ChangeAddressStack',
  'ConfirmIdentityStack',
];
const starts = [['AppStack'], ...stacks.map((name) => ['AppStack', name]), ['LegacyStack']];

/** `ONLY=Invoice npx playwright test everyScreen` looks at the screens whose path matches. */
const only = new RegExp(process.env.ONLY ?? '');

/** Ends whatever was open at a screen. Answers the names of those that it holds; nothing when it fails. */
const open = (page: Page, path: Path, parameters?: object) =>
  page.evaluate(
    async ([names, last]) => {
      const { container } = window as never as {
        container: {
          reset: (state: object) => void;
          isReady: () => boolean;
          getRootState: () => State;
        };
      };
      const params = names
        .slice(1)
        .reduceRight<object | undefined>((inner, screen) => ({ screen, params: inner }), last);
      container.reset({ index: 0, routes: [{ name: names[0], params }] });
      const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
      await pause(100);
      while (document.querySelector('[data-testid=codeOnItsWay]')) await pause(50);
      await pause(200); // it slides in
      await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 }));
      if (!container.isReady()) return undefined;
      let state: State | undefined = container.getRootState();
      for (const name of names) state = state?.routes.find((route) => route.name === name)?.state;
      return state?.routeNames ?? [];
    },
    [path, parameters] as const,
  );

/** Signs in somebody who has the stack, and answers what its screens are opened with. */
async function enter(page: Page, company: Company, [root]: Path, at: string) {
  if (root === 'LegacyStack') {
    await company.reset({ customer: 'sofia', switches: everythingOpen });
    await signIn(page, { at });
    await expect(page.getByText('Você quer gerenciar que produto?')).toBeVisible();
    return shell.parameters([]);
  }
  const answer = page.waitForResponse(/login\/paymentInfo/);
  await company.reset({ switches: everythingOpen });
  await openPayments(page, { at });
  const { contracts } = (await (await answer).json()) as { contracts: Contract[] };
  return screenParameters(contracts);
}

/** Goes through all screens below `start` and writes down what each is found to lack. */
async function visitAll(page: Page, company: Company, start: Path, look: Look, at = '/') {
  test.setTimeout(300_000);
  const parameters = await enter(page, company, start, at);
  const found: Record<string, string[]> = {};
  const paths = [start];
  for (const path of paths) {
    const name = path.at(-1) as RouteName;
    const isWanted = only.test(path.join('/'));
    const request = waitingFor[name];
    if (request) await company.answer([{ ...request, delayMs: 5000, drop: true }]);
    const inside = await open(page, path, parameters[name]);
    if (!inside) {
      if (isWanted) found[name] = ['It cannot be drawn. Has it its screenParameters?'];
      await page.getByRole('button', { name: 'Tentar novamente' }).click();
      await expect(page.getByText('Algo não deu certo')).toBeHidden();
      continue;
    }
    const mine = inside.filter((screen) => name !== 'AppStack' || !stacks.includes(screen));
    paths.push(...mine.map((screen) => [...path, screen]));
    if (inside.length > 0 || !isWanted || (await look(page)).length === 0) continue;
    await page.waitForTimeout(700); // a sheet may have been on its way
    const lacks = await look(page);
    if (lacks.length > 0) found[name] = lacks;
  }
  expect(paths.length, 'routes found in the stack').toBeGreaterThan(4);
  return found;
}

const outOfReach: Look = async (page) => [
  ...(await barriers(page)),
  ...(await underSystemBars(page)),
];

for (const start of starts) {
  test.describe(start.at(-1)!, () => {
    for (const darkMode of ['false', 'true']) {
      test(`every screen can be read and reached, dark: ${darkMode}`, async ({ page, company }) => {
        await page.addInitScript((dark) => localStorage.setItem('darkMode', dark), darkMode);
        expect(await visitAll(page, company, start, outOfReach, withSystemBars)).toEqual({});
      });
    }

    test.describe('in the largest type on the smallest phone', () => {
      test.use({ viewport: { width: 320, height: 568 }, isMobile: true });
      test('no text is cut off or covered', async ({ page, company }) => {
        await enlargeTexts(page);
        expect(await visitAll(page, company, start, collisions)).toEqual({});
      });
    });
  });
}
