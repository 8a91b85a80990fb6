/*
 * Follows the cancellation of a health service that is paid per person, from its product tile
 * through the reasons to the result. The helpers split the way in two, `openReasons` up to the
 * list of reasons and `confirm` from there to the sent request, so that a test can tick reasons in
 * between. The results are checked on the page and in the requests the company received.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from '../app.ts';
import { openProducts, pressInSheet, productsTitle, tile } from './steps.ts';

const reason = (page: Page, name: string) => page.getByRole('checkbox', { name });

/**
 * Starts from the list of products, so a test that calls it twice has to return there first.
 */
async function openReasons(page: Page) {
  await tile(page, /SulAmérica/).click();
  await page.getByRole('link', { name: 'Cancelar 1 assinatura' }).click();
  await pressInSheet(page, 'Cancelar 1 assinatura');
}

async function confirm(page: Page) {
  await press(page, 'Cancelar serviço');
  await pressInSheet(page, 'Confirmar');
}

test('one of three lives is cancelled, and no second one meanwhile', async ({ page, company }) => {
  await openProducts(page, company);
  await openReasons(page);
  await expect(page.getByRole('button', { name: 'Cancelar serviço' })).toBeDisabled();
  // Ticked in the opposite order to the one expected in the request, which shows that the reasons
  // are not sent in the order of the clicks. One is ticked by its box, the other by its text.
  await reason(page, 'Uso pouco').click();
  await page.getByText('Está caro pra mim').click();
  await press(page, 'Cancelar serviço');
  await page.getByRole('button', { name: 'Confirmar' }).dblclick();

  await expect(page.getByText('o cancelamento de 1 assinatura está em andamento')).toBeVisible();
  await expect(page.getByText('1 vida SulAmérica Telemedicina')).toBeVisible();
  await expect(page.getByText(/^\d{14}$/)).toBeVisible();
  const sent = await company.requests('/cancelSulAmerica');
  // The array must have this length even in a partial match, so the double click has sent one
  // cancellation.
  expect(sent.map(({ body }) => body)).toMatchObject([
    {
      productCode: 'SULAMERICA_TELEMEDICINA',
      reasons: ['Está caro pra mim', 'Uso pouco o serviço'],
    },
  ]);
  await press(page, 'Voltar pros meus produtos');

  await openReasons(page);
  await reason(page, 'Nenhum dos motivos').click();
  // The second cancellation does reach the company, which is why two requests are counted below;
  // its result is another message.
  await confirm(page);
  await page.getByText('será desativado no vencimento').waitFor();
  // The first reading of the history fails and the retry makes the second request.
  await company.answer([{ method: 'POST', path: '/customerRequests/history', status: 500 }]);
  await pressInSheet(page, 'Ver meu histórico de pedidos');
  await pressInSheet(page, 'Tentar novamente');
  await expect.poll(() => company.requests('/customerRequests/history')).toHaveLength(2);
  expect(await company.requests('/cancelSulAmerica')).toHaveLength(2);

  await company.happen('ordersAreDone');
  await page.reload();
  await page.getByRole('tab', { name: 'Produtos' }).click();
  // Two people at R$ 19,90 make R$ 39,80: of the three lives just one is gone.
  await expect(tile(page, 'R$ 39,80/mês - 2 pessoas')).toBeVisible();
});

test('a failure is told as one, and the last life ends the service', async ({ page, company }) => {
  await openProducts(page, company);
  // The reasons fail first, then the cancellation by its code. The last answer reports "0", on
  // which the page speaks of the whole service and no longer of one life.
  await company.answer([
    { method: 'GET', path: '/cancelingreasons', body: { detail: 'ERROR' } },
    { method: 'POST', path: '/cancelSulAmerica', body: { code: '9999' } },
    { method: 'POST', path: '/cancelSulAmerica', merge: { detail: '0' } },
  ]);
  await openReasons(page);
  await pressInSheet(page, 'Tentar novamente');
  await reason(page, 'Uso pouco').click();
  await confirm(page);
  await expect(page.getByText('Não foi possível confirmar o cancelamento')).toBeVisible();
  await pressInSheet(page, 'Tentar novamente');
  await expect(page.getByText('o cancelamento do seu serviço está em andamento')).toBeVisible();
  await expect(page.getByText(/1 vida|outras assinaturas/)).toHaveCount(0);
  await page.goBack();
  await expect(productsTitle(page)).toBeVisible();
});

test('whoever gives up is back at the terms', async ({ page, company }) => {
  await openProducts(page, company);
  await openReasons(page);
  await reason(page, 'Uso pouco').click();
  await press(page, 'Cancelar serviço');
  await pressInSheet(page, 'Desistir');
  // Three people at R$ 19,90 still make R$ 59,70, so nothing has changed.
  for (const value of ['R$ 19,90 por pessoa', '3 pessoas', 'R$ 59,70/mês']) {
    await expect(page.getByText(value)).toBeVisible();
  }
  expect(await company.requests('/cancelSulAmerica')).toEqual([]);
});
