import type { Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import { expect, opened, signIn, test } from '../app.ts';

const profiles = 'Com que perfil você\nquer se logar?';
const options = 'O que você quer fazer?';
const installation = 'Vamos conversar?';
const products = 'Você quer gerenciar que produto?';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a company with older products alone has two options, and leaves by the arrow', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'oficina' });
  await signIn(page, { business: true });
  await expect(page.getByText(options)).toBeVisible();
  await expect(page.getByRole('button')).toHaveText([
    '',
    'Pagar uma conta',
    'Pedir suporte técnico',
  ]);
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Pagar uma conta').click();
  await expect.poll(() => opened(page)).toEqual(['https://empresas.zelto.example/contas/login']);
  await button(page, 'Voltar').click();
  await expect(page.getByText(profiles)).toBeVisible();
  expect(await company.requests('/logout')).toHaveLength(1);
});

test('older products are managed in the other apps, or on their sites', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'rita' });
  await signIn(page, { at: '/?apps=br.zelto.tessivo' });
  await button(page, 'Gerenciar meu plano').click();
  await button(page, 'Abrir Tessivo').click();
  await button(page, 'Voltar').click();
  await button(page, 'Pedir suporte técnico').click();
  await expect(page.getByText('Use o site Fixora')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Ir pro Fixora').click();
  await button(page, 'Falar com a Ixela').click();
  await expect
    .poll(() => opened(page))
    .toEqual([
      'app:br.zelto.tessivo',
      'https://fixora.zelto.example',
      expect.stringContaining('https://wa.me/'),
    ]);
});

test('until the only product is installed there is a number to call', async ({ page, company }) => {
  await company.reset({ customer: 'davi' });
  await signIn(page);
  await expect(page.getByText(installation)).toBeVisible();
  await page.waitForTimeout(1500); // requests without a session must not lead away
  await button(page, 'Ligar pra Zelto').click();
  await expect.poll(() => opened(page)).toEqual(['tel:0800 555 1515,+']);
  // The next start asks anew who it is, and so learns of the installation.
  await page.reload();
  await expect(page.getByText(profiles)).toBeVisible();
});

test('who looks at a product still to be installed can go on to another, and to what a link has named', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'sofia' });
  await signIn(page, { at: `/?link=${encodeURIComponent('portavo://pagamentos')}` });
  await expect(page.getByText(products)).toBeVisible();
  await button(page, 'Outro produto').click();
  await expect(page.getByText(options)).toBeVisible();
  await button(page, 'Voltar').last().click();
  await button(page, /300 Mega/).click();
  await expect(page.getByText(installation)).toBeVisible();
  await page.getByRole('link', { name: 'Voltar' }).click();
  await button(page, /500 Mega/).click();
  await expect(page.getByText('Histórico de pagamentos')).toBeVisible();
});
