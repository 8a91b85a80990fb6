/*
 * Cancels add-ons from the products tab and checks both what the customer reads and what the
 * company is sent. `cancelAddon` goes through to the final confirmation, so a prepared answer has
 * to be in place before it is called.
 */
import type { Page } from '@playwright/test';

import { expect, expectTab, expectText, opened, press, test } from '../app.ts';
import { openProducts, pressInSheet, tile } from '../products/steps.ts';
import { askToCancel } from './steps.ts';

const cancel = { method: 'POST', path: '/svasvod/cancel' } as const;
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

/**
 * The button stays disabled until a reason is ticked. The reasons are ticked in the opposite order
 * to the one in which the request lists them.
 */
async function cancelAddon(page: Page, product: RegExp) {
  await askToCancel(page, product);
  await expect(page.getByRole('button', { name: /^Cancelar/ })).toBeDisabled();
  await tick(page, 'Uso pouco o serviço');
  await tick(page, 'Está caro pra mim');
  await press(page, /^Cancelar/);
  await pressInSheet(page, 'Confirmar cancelamento');
}

test('an add-on is cancelled once, and stays until the order is done', async ({
  page,
  company,
}) => {
  await openProducts(page, company);
  // Without `times` this failure serves one request, so the repeated attempt gets the simulator's
  // own answer.
  await company.answer([{ ...cancel, status: 500 }]);
  await cancelAddon(page, /Zelto Segurança/);
  await pressInSheet(page, 'Tentar novamente');
  await expectText(page, 'Tudo certo, seu serviço foi cancelado');
  await expectText(
    page,
    /^Produto: Zelto SegurançaProtocolo: \d{14}Data de cancelamento: [\d/]{10}$/,
  );
  const sent = {
    headers: { productcode: 'ZELTO_SEGURANCA' },
    body: { reasons: ['Está caro pra mim', 'Uso pouco o serviço'] },
  };
  // Two entries, the failed attempt and its repetition, and both carry the same reasons.
  expect(await company.requests(cancel.path)).toMatchObject([sent, sent]);
  await page.goBack();
  await expectTab(page, 'Início');

  await page.getByRole('tab', { name: 'Produtos' }).click();
  await cancelAddon(page, /Zelto Segurança/);
  // While the order is open the add-on is still listed, but a second cancellation is turned away.
  await expectText(page, 'Você já pediu o cancelamento desse adicional');
  await press(page, 'Ver meu histórico de pedidos');
  await expect(page.getByRole('button', { name: /^Cancelamento Em andamento/ })).toHaveCount(1);

  await company.happen('ordersAreDone');
  await page.reload();
  await page.getByRole('tab', { name: 'Produtos' }).click();
  // The other add-on shows that the list has loaded; before that, a missing tile would mean
  // nothing.
  await expect(tile(page, /Vantel/)).toBeVisible();
  await expect(tile(page, /Zelto Segurança/)).toBeHidden();
});

// An undefined body leaves the simulator's answer as it is, while an empty one holds no
// confirmation and sends the customer to the attendants.
for (const [body, title] of [
  [undefined, 'Tudo certo, seu pacote adicional foi cancelado'],
  [{}, 'Entre em contato com a gente pra finalizar o cancelamento'],
] as const) {
  test(`a streaming package ends in "${title}"`, async ({ page, company }) => {
    await openProducts(page, company);
    await company.answer([{ ...cancel, body }]);
    await cancelAddon(page, /Vantel/);
    await expectText(page, title);
  });
}

test('one reason that needs an attendant cancels nothing', async ({ page, company }) => {
  await openProducts(page, company);
  await askToCancel(page, /Vantel/);
  await expectText(page, 'Não quer mais curtir os conteúdos Vantel?');
  await tick(page, 'Está caro pra mim');
  // The first reason alone would allow the cancellation; adding this one is enough to lead to a
  // call instead.
  await tick(page, 'Não reconheço esta assinatura');
  await press(page, 'Cancelar adicional');
  await expectText(page, 'Nesse momento não conseguimos te ajudar');
  await press(page, 'Ligar pro atendente');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  expect(await company.requests(cancel.path)).toEqual([]);
});
