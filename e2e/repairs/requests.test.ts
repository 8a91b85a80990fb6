/*
 * Checks the list of a customer's requests, its filters, and the timeline of a repair. Most
 * expectations rest on the backend's sample customer, while broken or odd data is queued before
 * the list or the timeline that loads it is opened. Filters add up across their three sheets and
 * outlast a visit to a request's details. The last tests repeat a reading check under a small
 * screen and under two time zones.
 */
import { barriers, collisions, enlargeTexts } from '../accessibility.ts';
import { button, expect, heading, press, test } from '../app.ts';
import { enter, openHistory, repairs } from './steps.ts';

const timeline = '/customerRequests/repairHistory';

test('the three filters narrow the list together, until they are cleared', async ({
  page,
  company,
}) => {
  await enter(page, company);
  await openHistory(page);
  const rows = page.getByTestId('requestItem');
  await button(page, 'Status').click();
  // With no box ticked the button counts nothing and cannot be pressed.
  await expect(button(page, 'Nenhum resultado')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Concluídos' }).click();
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Ver 12 resultados');

  await button(page, 'Assunto').click();
  await page.getByRole('checkbox', { name: 'Reparo' }).click();
  await expect(button(page, 'Ver 2 resultados')).toBeEnabled(); // an automatic one too
  // The second click on "Reparo" takes it out again, so the two results at the end are other rows
  // than the two counted before.
  await page.getByRole('checkbox', { name: 'Contas e pagamentos' }).click();
  await page.getByRole('checkbox', { name: 'Contestação' }).click();
  await page.getByRole('checkbox', { name: 'Reparo' }).click();
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Ver 2 resultados');

  // Periods replace each other, unlike the ticked subjects. Of the two rows left by status and
  // subject, 90 days keep none and 180 days keep one.
  await button(page, 'Período').click();
  await page.getByRole('radio', { name: '90 dias' }).click();
  await expect(button(page, 'Nenhum resultado')).toBeDisabled();
  await page.getByRole('radio', { name: '180 dias' }).click();
  expect(await barriers(page)).toEqual([]);
  await button(page, 'Ver 1 resultado').click();
  await expect(rows).toHaveText([/^Contestação/]);

  await rows.click();
  await expect(heading(page, 'Detalhamento do pedido')).toBeVisible();
  await press(page, 'Voltar');
  await expect(page.getByText('1 resultado')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Limpar filtros');
  // The words touch because the row's text joins its elements without a space. A repair that is
  // open, not concluded, shows that the filters are gone.
  await expect(rows.first()).toHaveText(/^ReparoAberto/);
  await press(page, 'Voltar');
  await expect(page.getByRole('tab', { name: 'Mais', selected: true })).toBeVisible();
});

test('a timeline that cannot be shown truthfully can be asked for again', async ({
  page,
  company,
}) => {
  await enter(page, company);
  // Both answers arrive properly but cannot be told as a history: one has no steps, the other has
  // a date that is none. Each must lead to a retry, not to a blank or half-right timeline.
  await company.answer([
    { method: 'POST', path: timeline, body: { repairHistory: [] } },
    { method: 'POST', path: timeline, body: { repairHistory: [{ statusChangedDate: 'ontem' }] } },
  ]);
  await openHistory(page);
  await press(page, `Reparo Em andamento ${repairs.booked}`);
  await press(page, 'Tentar novamente');
  // Waits for the second request, since the retry button looks the same before and after it.
  await expect.poll(() => company.requests(timeline)).toHaveLength(2);
  await press(page, 'Tentar novamente');
  await expect(page.getByText('18/10/2026, de 08:00 às 12:00')).toBeVisible();
  await press(page, 'Voltar');

  await press(page, /^Reparo Concluído/);
  await press(page, 'Ver histórico do reparo');
  await expect(page.getByTestId('doneStep')).toHaveCount(3);
  await press(page, 'Voltar');
  await expect(heading(page, 'Detalhamento do pedido')).toBeVisible();
});

test('a request with missing fields is listed, filtered and opened', async ({ page, company }) => {
  await enter(page, company);
  // The null entry is dropped while the empty object stays as a row without text, so three entries
  // make two rows.
  const customerRequests = [{ reason: 'Reparo', status: null }, null, {}];
  await company.answer([
    { method: 'POST', path: '/customerRequests/history', merge: { customerRequests } },
  ]);
  await openHistory(page);
  const rows = page.getByTestId('requestItem');
  await expect(rows).toHaveText(['Reparo', '']);
  // Each locator from all() points to a position, so it finds its row again after the list has
  // been left and reopened.
  for (const row of await rows.all()) {
    await row.click();
    await expect(heading(page, 'Detalhamento do pedido')).toBeVisible();
    await expect(page.getByText(/undefined|NaN|null/)).toHaveCount(0);
    await press(page, 'Voltar');
  }
  await button(page, 'Status').click();
  await page.getByRole('checkbox', { name: 'Em andamento' }).click();
  await press(page, 'Fechar');
  // Neither row has the chosen status, so a missing one matches no filter. The choice counts even
  // though the sheet was closed with "Fechar".
  await expect(rows).toHaveCount(0);
  await expect(button(page, 'Limpar filtros')).toBeVisible();
});

test('whoever has asked for nothing is told so', async ({ page, company }) => {
  await enter(page, company, { customer: 'ana' });
  await openHistory(page);
  await expect(heading(page, 'Você ainda não possui solicitações!')).toBeVisible();
  await press(page, 'Ok, entendi');
  await expect(page.getByRole('tab', { name: 'Mais', selected: true })).toBeVisible();
});

test.describe('in the largest type on the smallest phone', () => {
  // Applies to this group alone and is set before its page is created.
  test.use({ viewport: { width: 320, height: 568 }, isMobile: true });
  test('a full list and its filters can be read', async ({ page, company }) => {
    await enlargeTexts(page);
    await enter(page, company);
    await openHistory(page);
    await expect(heading(page, /^Solicitações/)).toBeVisible();
    expect(await collisions(page)).toEqual([]);
    for (const filter of ['Período', 'Assunto', 'Status']) {
      await button(page, filter).click();
      await expect.poll(() => collisions(page)).toEqual([]);
      await press(page, 'Fechar');
    }
  });
});

// The pair differs only in how a true instant reads: 01:30 UTC on 6 March is 22:30 on the 5th in
// São Paulo, at UTC-3, and 10:30 on the 6th in Tokyo, at UTC+9.
for (const [timezoneId, ofInstant] of [
  ['America/Sao_Paulo', '05/03/2024 às 22:30'],
  ['Asia/Tokyo', '06/03/2024 às 10:30'],
] as const) {
  test.describe(`on a phone in ${timezoneId}`, () => {
    test.use({ timezoneId });
    test('a day goes with the hour that is shown beside it', async ({ page, company }) => {
      // Keys are sent, values expected. A time without a zone is shown as written, and so is one
      // ending in .000Z; a Z without milliseconds is converted to the phone's zone. A bare date
      // must keep its day, whatever follows it. The keys keep their order, which lets the two
      // lists match by position.
      const shown = {
        '2024-03-05 22:30:00': '05/03/2024 às 22:30',
        '2024-03-05 02:30:00': '05/03/2024 às 02:30',
        '2024-03-05T01:30:00.000Z': '05/03/2024 às 01:30',
        '2024-03-06T01:30:00Z': ofInstant,
        '2024-03-05': /^05\/03\/2024/,
      };
      await enter(page, company);
      const repairHistory = Object.keys(shown).map((statusChangedDate) => ({ statusChangedDate }));
      await company.answer([{ method: 'POST', path: timeline, body: { repairHistory } }]);
      await openHistory(page);
      await press(page, `Reparo Em andamento ${repairs.booked}`);
      await expect(page.getByRole('listitem')).toHaveText(Object.values(shown));
    });
  });
}
