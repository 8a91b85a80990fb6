/*
 * Follows a stored session into the next start of the app: an expired access token is renewed
 * without a trace on the screen, an ended session leads back to the sign-in. A further test checks
 * that a remote switch takes effect and that logs arrive. The two expiry tests leave the app for a
 * blank page, change the company's state and then open the app again.
 */
import { expect, signIn, test } from '../app.ts';

test('an access token that expired since the last start is renewed unseen', async ({
  page,
  company,
}) => {
  await signIn(page);
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  // Takes the app off the page while the tokens expire; its storage remains for the next start.
  await page.goto('about:blank');
  await company.happen('accessTokensExpire');
  // Marks where the new start begins, so that the requests of the first sign-in are cut off below.
  const before = (await company.requests()).length;
  let preLoginShowed = false;
  // This and the script below must be registered before the page is opened. The observer reports
  // even a brief flash of the sign-in question, which a check at the end would miss.
  await page.exposeFunction('preLoginShows', () => void (preLoginShowed = true));
  await page.addInitScript(() => {
    new MutationObserver(() => {
      if (document.body?.textContent?.includes('Com que perfil')) (window as any).preLoginShows();
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  // The order is the point: the first load is refused, the token renewed, and the same load
  // repeated with success.
  await expect
    .poll(async () =>
      (await company.requests())
        .slice(before)
        .filter(({ path }) => /initialInfo|refresh/.test(path))
        .map(({ method, path, status }) => `${method} ${path.split('/').at(-1)} ${status}`),
    )
    .toEqual(['GET initialInfo 401', 'POST refresh 200', 'GET initialInfo 200']);
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  expect(preLoginShowed).toBe(false);
});

test('remote settings reach the app, and what it reports reaches the company', async ({
  page,
  company,
}) => {
  // The switch has to be set before the sign-in, whose metrics it turns on.
  await company.reset({ switches: { enable_authentication_metrics_F33404: true } });
  await signIn(page);
  await expect.poll(() => company.requests('/login/metrics')).toHaveLength(1);
  const reports = async () => JSON.stringify(await company.requests('/v1/logs'));
  await expect.poll(reports).toContain('api_call');
});

test('a session that has ended leads back to the sign-in', async ({ page, company }) => {
  await signIn(page);
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  await page.goto('about:blank');
  await company.happen('sessionsExpire');
  await page.goto('/');
  // The provider's page says good-bye and closes by itself.
  await expect.poll(() => company.requests('/logout')).toHaveLength(1);
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.getByText('Pra você').click();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});
