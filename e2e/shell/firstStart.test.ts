/*
 * Walks through what happens before and during sign-in: splash, permissions, introduction, choice
 * of profile, the provider's page and the offer of an update. Each test loads the page itself
 * instead of using the signIn helper, because these screens are the subject. What is kept in the
 * browser decides which of them appear, so a reload or a value set in advance stands for a phone
 * that has been used before.
 */
import { barriers } from '../accessibility.ts';
import { button, expect, signOut, test } from '../app.ts';

const profiles = 'Com que perfil você\nquer se logar?';

test('a first start leads from the splash to a living home, a second one straight there', async ({
  page,
  company,
}) => {
  test.slow(); // with every animation, and two splashes
  await company.reset({ customer: 'maria' });
  // Animations are switched on for this test, so the splash and the screens after it are seen in
  // motion.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const splash = page.getByTestId('animated');
  await page.goto('/');
  await expect(splash).toBeVisible();

  await expect(page.getByText('Permissões do app Portavo')).toBeVisible();
  for (const permission of ['registro de ligações', 'de chamadas', 'Sobreposição de tela'])
    await expect(page.getByText(permission)).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Continuar').click();

  await expect(page.getByText('Zelto Fibra\nmuda tudo')).toBeVisible();
  await expect(button(page, 'Pular')).toBeVisible();
  await button(page, 'Avançar').click();
  await expect(page.getByText('Precisou? Resolva\npelo app Portavo')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Avançar').click();
  await expect(page.getByText('Tem mais pra você\nficar conectado')).toBeVisible();
  // The last page of the introduction has nothing left to skip, so the button shown on the first
  // must be gone.
  await expect(button(page, 'Pular')).toBeHidden();
  await button(page, 'Entrar').click();

  await expect(page.getByText(profiles)).toBeVisible();
  await expect(button(page, 'Pro seu negócio')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  // A detour to the identity check and back has to leave the choice of profile usable.
  await button(page, 'Confirmação de identidade').click();
  await button(page, 'Voltar').click();
  await button(page, 'Pra você').click();
  const welcome = page.getByText('Zelto, Maria!');
  // The text is found as written in the page but compared as rendered, so capitals that come from
  // styling count.
  await expect(welcome).toHaveText('ZELTO, MARIA!', { useInnerText: true });
  await expect(page.getByText('Seu plano')).toBeVisible();

  const calls = await company.requests();
  // Filtering keeps the order of sending, so this also checks that the log entry goes out before
  // the token is asked for.
  const [log, token] = calls.filter(({ path }) => /authLogger|login\/token/.test(path));
  expect(log).toMatchObject({ method: 'POST', body: { statusCode: 200 } });
  expect(token).toMatchObject({
    body: { code_verifier: expect.any(String) },
    headers: { 'initial-info-version': 'V2' },
  });
  // Nobody is signed in yet when the token is requested, so no authorization may go with it.
  expect(token?.headers).not.toHaveProperty('authorization');

  await page.reload();
  await expect(splash).toBeVisible();
  // Nothing is pressed from here on: if the permissions, the introduction or the profiles came up
  // again, the greeting would never appear.
  await expect(splash).toBeHidden();
  await expect(welcome).toBeVisible();
});

test('whoever does not get through the sign-in can always try again', async ({ page, company }) => {
  await company.reset({ customer: null }); // the provider's page asks who it is
  await page.goto('/');
  await button(page, 'Continuar').click();
  await button(page, 'Pular').click();
  await button(page, 'Pra você').click();
  await button(page, 'Fechar navegador').click();

  // The frame is looked up at each use, so this can be set up before the provider's page opens and
  // serves every new attempt.
  const provider = page.frameLocator('iframe');
  await button(page, 'Pra você').click();
  // Three refusals each offer another try. The fourth, after the loop, brings back the choice of
  // profile instead.
  for (const _ of [1, 2, 3]) {
    await provider.getByText('Recusar').click();
    await expect(page.getByText('Algo não deu certo')).toBeVisible();
    await button(page, 'Tentar novamente').click();
  }
  // After the fourth time it is for the customer to begin anew.
  await provider.getByText('Recusar').click();
  await button(page, 'Pra você').click();
  await provider.getByRole('link', { name: /^ana / }).click();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});

test('a newer version is offered once, and can wait', async ({ page, company }) => {
  await company.reset({ switches: { update_control_last_version: '99999999' } });
  // Marks the introduction as seen, and must be added before the page loads, so that the offer of
  // an update is met directly.
  await page.addInitScript(() => localStorage.setItem('hasAlreadyOnboarding', 'true'));
  await page.goto('/');
  await expect(page.getByText('Atualize seu aplicativo')).toBeVisible();
  await button(page, 'Depois').click();
  await button(page, 'Pra você').click();
  await signOut(page);
  await expect(page.getByText(profiles)).toBeVisible();
  // A check for something hidden passes at once, so the offer is first given half a second in
  // which it could wrongly return.
  await page.waitForTimeout(500);
  await expect(page.getByText('Atualize seu aplicativo')).toBeHidden();
});
