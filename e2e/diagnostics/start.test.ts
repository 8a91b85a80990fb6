/*
 * Covers what happens between pressing a tile in Support and the first step of a diagnosis, and
 * above all what prevents that step: a missing installation, a block, an open request, no network
 * or a remote switch. The customer chosen in company.reset usually brings the obstacle with it, so
 * the reset comes before openSupport signs in. Prepared failures are mostly added after that, just
 * before the press that meets them.
 */
import { expect, expectTab, opened, press, setNetwork, test } from '../app.ts';
import { openSupport, see, walk } from './support.ts';

/**
 * Needed wherever a test presses 'Meus conteúdos', a tile that the last test finds absent without
 * it.
 */
const switches = { enable_my_contents: true };

test('two tiles pressed at once start one diagnosis', async ({ page, company }) => {
  await openSupport(page, company);
  await page
    .getByTestId('fixoraTileScroll')
    .first()
    .evaluate((row) => {
      // All the tiles are clicked within one script, with nothing awaited in between. Separate
      // Playwright clicks would give the app time to react to the first.
      for (const tile of row.querySelectorAll<HTMLElement>('[role=button]')) tile.click();
    });
  await see(page, 'verificação prévia');
  const starts = await company.requests('/hasopenserviceorder');
  // One entry means one start, and its origin shows that the first tile won.
  expect(starts.map(({ headers }) => headers.fixoraorigin)).toEqual(['slowNetwork']);
});

test('a failed start is retried with its origin and a new trace', async ({ page, company }) => {
  // Drops the second call of a start, after /hasopenserviceorder has already been recorded. The
  // retry begins from the first call again, which is why two starts are expected below.
  await company.answer([{ method: 'POST', path: '/regionfail', drop: true }]);
  await openSupport(page, company);
  await walk(page, 'Internet caindo', 'Tentar novamente');
  await see(page, 'verificação prévia');
  const starts = (await company.requests('/hasopenserviceorder')).map(({ headers }) => headers);
  expect(starts.map((headers) => headers.fixoraorigin)).toEqual([
    'freqDisconnections',
    'freqDisconnections',
  ]);
  // Both attempts keep the origin of the pressed tile, but each has a trace of its own.
  expect(starts[0]?.fixoratraceid).not.toBe(starts[1]?.fixoratraceid);
});

test('a line that is not installed yet gets no diagnosis', async ({ page, company }) => {
  await company.reset({ customer: 'bruno' });
  await openSupport(page, company);
  for (const button of ['Sem conexão', 'Configure suas redes']) {
    await press(page, button);
    await see(page, 'Aguarde a instalação da sua Zelto Fibra.');
    await press(page, 'Entendi');
    // The sheet has to be closed before the next round presses a button on the page behind it.
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  expect(await company.requests('/hasopenserviceorder')).toEqual([]);
});

// Each row gives the customer, the tile to press, the text that explains the obstacle, the button
// offered and the tab it leads to. For example, paulo presses 'Meus conteúdos', learns that he has
// no such product and ends in 'Produtos'.
for (const [customer, tile, says, button, tab] of [
  ['helena', 'Sem conexão', 'Sua internet está bloqueada', 'Alterar dados do cartão', 'Pagamentos'],
  [
    'lucas',
    'Meus conteúdos',
    'O seu serviço está suspenso',
    'Ir para meus pagamentos',
    'Pagamentos',
  ],
  [
    'paulo',
    'Meus conteúdos',
    'Você não tem esse produto contratado',
    'Ir para produtos',
    'Produtos',
  ],
  ['tiago', 'Meus conteúdos', 'Você já possui uma solicitação aberta', 'Sair', 'Início'],
] as const) {
  test(`${customer}: "${says}" leads to ${tab}`, async ({ page, company }) => {
    await company.reset({ customer, switches });
    await openSupport(page, company);
    await press(page, tile);
    await see(page, says);
    await press(page, button);
    await expectTab(page, tab);
  });
}

// The same customer's billet is requested with different identifiers depending on the tile: 12
// digits to validate and 48 to generate from 'Internet lenta', but six for both from 'Meus
// conteúdos'.
for (const [tile, button, ids] of [
  ['Internet lenta', 'Gerar boleto', [/validate\/\d{12}$/, /generate\/\d{48}$/]],
  ['Meus conteúdos', '2ª via de boleto', [/validate\/\d{6}$/, /generate\/\d{6}$/]],
] as const) {
  test(`an overdue billet is made anew by "${button}"`, async ({ page, company }) => {
    await company.reset({ customer: 'maria', switches });
    await openSupport(page, company);
    // Only the first generation fails; the validation before it succeeds.
    await company.answer([{ method: 'POST', path: '/invoice/generate', status: 500 }]);
    await walk(page, tile, button, 'Tentar novamente');
    await see(page, 'Tudo certo!');
    await see(page, 'Protocolo');
    const paths = (await company.requests())
      .map(({ path }) => path)
      .filter((path) => path.includes('/invoice/'));
    // The retry repeats both calls and not just the failed one, so the expected order is validate,
    // generate, validate, generate.
    expect(paths).toEqual([...ids, ...ids].map((id) => expect.stringMatching(id)));
    await press(page, 'Sair');
    await expectTab(page, 'Pagamentos');
  });
}

test('without a billet to make, the customer is offered a call after one retry', async ({
  page,
  company,
}) => {
  await openSupport(page, company);
  // Adds a block to the start of a customer without a billet to renew. It is set after
  // openSupport, which has prepared an answer of its own for the same path.
  await company.answer([
    { method: 'POST', path: '/hasopenserviceorder', merge: { financialBlock: 'slip' } },
  ]);
  await walk(page, 'Sem conexão', 'Gerar boleto', 'Tentar novamente');
  await see(page, 'Ok, vou tentar mais tarde');
  // Without a billet neither attempt may reach the invoice service.
  expect((await company.requests()).filter(({ path }) => path.includes('/invoice/'))).toEqual([]);
});

test('a refused card is changed on its page', async ({ page, company }) => {
  await company.reset({ customer: 'helena', switches });
  await openSupport(page, company);
  await press(page, 'Meus conteúdos');
  await press(page, 'Alterar dados do cartão');
  // The card page is embedded in an iframe, which locators of the outer page do not look into.
  await page.frameLocator('iframe[title="Página"]').getByText('Gravar cartão').click();
  await see(page, 'Protocolo');
});

test('a block by bank debit offers the call, and ends with the payment', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'lucas' });
  await openSupport(page, company);
  await walk(page, 'Sem conexão', 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:/)]);
  // A call made from a block is not tracked, unlike the one at the end of a diagnosis.
  expect(await company.requests('/fixora/track')).toEqual([]);
  // The bills are paid while the block is still on the screen. Leaving it and pressing the tile
  // again has to ask the company anew instead of showing the old block.
  await company.happen('billsArePaid');
  await walk(page, 'Sair', 'Sem conexão');
  await see(page, 'verificação prévia');
});

test('a booked visit leads to the requests, also after a failure', async ({ page, company }) => {
  await company.reset({ customer: 'tiago' });
  await openSupport(page, company);
  // Fails once, so the history appears on the retry.
  await company.answer([{ method: 'POST', path: '/customerRequests/history', status: 500 }]);
  await walk(page, 'Sem conexão', 'Ir pro histórico de pedidos', 'Tentar novamente');
  await expect(page.getByRole('button', { name: /^Reparo Aberto/ })).toBeVisible();
});

test('the settings of the Wi-Fi need a phone that is online', async ({ page, company }) => {
  await openSupport(page, company);
  // Switched off only after the sign-in, which needs the network itself.
  await setNetwork(page, 'offline');
  await press(page, 'Configure suas redes');
  await see(page, 'Você está sem internet');
  await setNetwork(page, 'wifi');
  await press(page, 'Tente novamente');
  await see(page, 'O que você quer fazer?');
});

test('remote settings close the diagnosis and the settings of the Wi-Fi', async ({
  page,
  company,
}) => {
  await company.reset({
    switches: {
      enable_fixora: false,
      enable_change_wifi_name: false,
      enable_detached_change_wifi_password: false,
    },
  });
  await openSupport(page, company);
  // The diagnosis stays visible but disabled, while the tips beside it still work.
  await expect(page.getByRole('button', { name: 'Internet lenta' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Como melhorar' })).toBeEnabled();
  // These entries are missing altogether, not just disabled. With the s flag the dot also matches
  // a line break inside the tile's label.
  await expect(page.getByText(/Meus.conteúdos|Configure suas redes/s)).toHaveCount(0);
});
