/*
 * Covers the ways in which a running session stops: the customer signs out, another phone takes
 * over, or maintenance begins. The last two are brought about by a special status for the first
 * information the app loads, followed by a reload. Each test then checks the screen, and the first
 * two also which sign-in requests were or were not sent.
 */
import { expect, signIn, signOut, test } from '../app.ts';

/**
 * Playwright normalises white space when it matches text, so the line break need not be met
 * exactly.
 */
const question = 'Com que perfil você\nquer se logar?';

test('whoever signs out can sign in again, and nothing of him is kept', async ({
  page,
  company,
}) => {
  await signIn(page);
  await signOut(page);
  await expect(page.getByText(question)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await company.requests('/logout')).toHaveLength(1);
  // Signing out is one call to /logout; the revoke path stays unused.
  expect(await company.requests('/login/revoke')).toHaveLength(0);
  const kept = await page.evaluate(() => Object.keys(localStorage));
  expect(kept).toEqual(expect.not.arrayContaining(['selected_contract', 'session_id']));
  // Not everything is wiped: this mark has to outlast the sign-out.
  expect(kept).toContain('hasAlreadyOnboarding');

  // A fresh start shows that the sign-out was stored and did not just change the page in memory.
  await page.reload();
  await expect(page.getByText(question)).toBeVisible();
  await page.getByText('Pra você').click();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});

test('a sign-in on another phone ends the session on this one', async ({ page, company }) => {
  await signIn(page);
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  await company.answer([{ method: 'GET', path: '/login/initialInfo', status: 460 }]);
  await page.reload();
  await expect(page.getByText(question)).toBeVisible();
  await expect.poll(() => company.requests('/logout')).toHaveLength(1);
  // Status 460 ends the session at once, unlike a 401, which session.test.ts shows being answered
  // with a refresh.
  expect(await company.requests('/login/refresh')).toHaveLength(0);
});

test('during maintenance the app says so, and only so, until it is started again', async ({
  page,
  company,
}) => {
  await signIn(page);
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  // Serves a single request, so the reload at the end of the test finds the service working again.
  await company.answer([{ method: 'GET', path: '/login/initialInfo', status: 530 }]);
  await page.reload();
  await expect(page.getByText('Nosso aplicativo está em manutenção')).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);

  // The phone shows something else, and then the app again.
  await page.evaluate(() => {
    // The own property hides the getter that document inherits. It must be configurable, or the
    // second round could not redefine it.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  // Leaves time for a wrong recovery to show itself; checked at once, the old text would pass in
  // any case.
  await page.waitForTimeout(500);
  await expect(page.getByText('Nosso aplicativo está em manutenção')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});
