/*
 * Listens to the log requests of the page and checks which tags the product journeys report.
 * `watchTags` has to run before the app is opened, because it hears only requests sent after it.
 * Each test walks its whole journey, polls for one event until its tags are complete, and then
 * reads the other events once, without waiting.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from '../app.ts';
import { openProducts, pressInSheet, productsTitle, tile } from './steps.ts';

type Logged = { eventName: string; attributes: { key: string; value: { stringValue?: string } }[] };

/** The clicks and views that the app has reported under an event's name. */
function watchTags(page: Page) {
  // The listener fills this list and the returned function reads it afresh at each call, which is
  // what makes polling work. Nothing is removed, so tags keep the order in which they were sent.
  const logged: Logged[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/v1/logs'))
      logged.push(...request.postDataJSON().resourceLogs[0].scopeLogs[0].logRecords);
  });
  // A record whose `value` is 'screen_view_x' and whose `action` is 'clicou_btn_voltar' gives only
  // the second tag. An attribute without a `stringValue` becomes an empty tag and stays in the
  // list, so an exact comparison would show it.
  return (name: string) =>
    logged
      .filter(({ eventName }) => eventName === name)
      .flatMap(({ attributes }) => attributes.filter(({ key }) => /^(value|action)$/.test(key)))
      .map(({ value }) => value.stringValue ?? '')
      .filter((tag) => !/^(screen_view|fechou)_/.test(tag));
}

test('the details report what is seen and pressed on them, and nothing once covered', async ({
  page,
  company,
}) => {
  const tagsOf = watchTags(page);
  await openProducts(page, company);
  await tile(page, /Zelto Fibra 500 Mega/).click();
  // Hovering scrolls the button into view without pressing it, so no click on it is expected
  // below.
  await page.getByRole('button', { name: 'Gerenciar plano' }).hover();
  await page.goBack();
  await tile(page, /SulAmérica/).click();
  await page.getByRole('link', { name: 'Cancelar 1 assinatura' }).click();
  await pressInSheet(page, 'Cancelar 1 assinatura');
  await page.getByRole('checkbox', { name: 'Uso pouco' }).click();
  await press(page, 'Cancelar serviço');
  await pressInSheet(page, 'Confirmar');
  await press(page, 'Voltar pros meus produtos');
  await productsTitle(page).waitFor();

  await expect
    .poll(() => tagsOf('sulamerica_cancelado_sucesso'))
    .toEqual([
      'visualizou_alerta_outras_assinaturas_ativas',
      'clicou_btn_voltar_pros_meus_produtos',
    ]);
  expect(tagsOf('home_meus_produtos')).toContain('clicou_btn_produto_zelto_fibra_500_mega_99_90');
  // Sorting makes the order of these reports irrelevant, but a tag reported twice would still fail
  // the comparison.
  expect(tagsOf('resumo_de_contratacao').sort()).toEqual([
    'clicou_btn_voltar',
    'visualizou_alerta_ativo',
    'visualizou_produto_zelto_fibra_500_mega',
  ]);
  expect(tagsOf('cancelar_sulamerica_telemedicina')).toEqual([
    'clicou_select_uso_pouco_o_servico',
    'clicou_btn_cancelar_servico',
    'visualizou_modal_confirmar_cancelamento_sulamerica',
    'clicou_modal_confirmar_cancelamento_sulamerica_btn_confirmar',
  ]);
});

test('a basket reports how it is filled, and each way back from its summary', async ({
  page,
  company,
}) => {
  const tagsOf = watchTags(page);
  await openProducts(page, company);
  await tile(page, 'Eu quero').click();
  await page.getByRole('checkbox', { name: 'Odonto' }).click();
  // One up and one down leave the quantity as it was, yet each press must be reported.
  await pressInSheet(page, 'Aumentar a quantidade');
  await pressInSheet(page, 'Diminuir a quantidade');
  await pressInSheet(page, 'Adicionar');
  await page.getByRole('checkbox', { name: 'Lidora Max' }).click();
  await press(page, 'Remover Lidora Max do pedido');
  // A locator is resolved when it is used, so this one can be made before the summary with its two
  // buttons is open.
  const back = page.getByRole('button', { name: 'Voltar' });
  for (const leave of [
    () => back.first().click(),
    () => back.last().click(),
    () => page.goBack(),
  ]) {
    await press(page, 'Confirmar');
    await page.getByText('Confira o valor').waitFor();
    await leave();
    // The next round presses 'Confirmar' again, which has to wait until the summary is gone.
    await page.getByText('Confira o valor').waitFor({ state: 'hidden' });
  }
  await press(page, 'Ir pra tela inicial');

  await expect
    .poll(() => tagsOf('adicionar_conteudos_servicos'))
    .toEqual([
      'clicou_carrossel_sulamerica_odonto_btn_adicionar',
      'clicou_carrossel_lidora_max_btn_adicionar',
      'clicou_lidora_max_btn_remover',
      ...Array<string>(3).fill('clicou_btn_confirmar'),
      'clicou_btn_ir_tela_inicial',
    ]);
  expect(tagsOf('app_ptv_sva_sulamerica')).toEqual(['btn_mais', 'btn_menos']);
  expect(tagsOf('app_ptv_add_conteudo_e_servicos')).toEqual(['btn_adicionar_sulamerica_odonto']);
  // Twice for the arrow, once for the button, never for the system's back.
  expect(tagsOf('adicionar_conteudos_servicos_pagamento')).toEqual(
    Array<string>(3).fill('clicou_btn_voltar'),
  );
});
