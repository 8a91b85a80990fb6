/*
 * Opens the help page by its link and follows each option to where it leads: a phone call, the
 * chat, another tab, the history or the card's page. Options that leave the page are followed by a
 * fresh openHelp, since the next one can only be pressed from there. The company's answers are
 * altered just before the press that needs them, to show a closed chat or a failing history.
 */
import type { Page } from '@playwright/test';

import { barriers } from '../accessibility.ts';
import { expect, opened, press, receiveLink, signIn, test } from '../app.ts';

/**
 * Finds a tab only while it is selected, so seeing it proves that the app has moved there.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true });

async function openHelp(page: Page) {
  await receiveLink(page, 'portavo://ajuda');
  await expect(page.getByText('Conte com a gente!')).toBeVisible();
}

test('help leads to people: by phone, and by chat while somebody is there', async ({
  page,
  company,
}) => {
  await company.reset({ switches: { enable_chat: true, enable_chat_tela_ajuda: true } });
  // The number given in the address is the one expected as phoneOne in the request that follows
  // the call.
  await signIn(page, { at: '/?sim=11987654321' });
  await openHelp(page);
  expect(await barriers(page)).toEqual([]);
  await press(page, 'Ligar pra Zelto');
  await expect.poll(() => opened(page)).toEqual(['tel:0800 555 1515,+']);
  // Looks through the bodies of all requests, and polls because the report of the call may go out
  // after the dialler has opened.
  await expect
    .poll(async () => (await company.requests()).map(({ body }) => body))
    .toContainEqual(expect.objectContaining({ context: 'home', phoneOne: '11987654321' }));

  const closed = { isChatAvailable: false, reason: 'OFFICE_HOURS', message: 'Das 8h às 20h.' };
  const path = '/chat/generateSession';
  // Only the availability is changed in the answer. It is meant for the next press alone: the one
  // after Escape gets through to the chat.
  await company.answer([{ method: 'POST', path, merge: { availabilityResponse: closed } }]);
  await press(page, 'Chat com atendente');
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Das 8h às 20h.')).toBeVisible();
  await sheet.getByRole('button', { name: 'Ligar pra Zelto' }).click();
  // The list of opened addresses still holds the first call, so the one from the sheet makes two.
  await expect.poll(() => opened(page)).toHaveLength(2);
  await page.keyboard.press('Escape');

  await press(page, 'Chat com atendente');
  await expect(page.getByText('Conte com a gente!')).toBeHidden();
  // Skips the first session request, which was turned away as closed, and looks at the one that
  // opened the chat.
  const [, chat] = await company.requests(path);
  expect(chat?.body).toMatchObject({ userFlow: 'GENERIC_SERVICE' });
});

test('help leads to what customers can do by themselves', async ({ page, company }) => {
  await signIn(page);
  await openHelp(page);
  await press(page, 'Ajuda com a minha conta');
  await expect(tab(page, 'Pagamentos')).toBeVisible();

  await openHelp(page);
  await press(page, 'Ajuda com suporte técnico');
  await expect(tab(page, 'Suporte')).toBeVisible();

  await openHelp(page);
  const history = '/customerRequests/history';
  // The first request for the history fails, so the retry is offered; pressing it has to lead on
  // from the help page.
  await company.answer([{ method: 'POST', path: history, status: 500 }]);
  await press(page, 'Acompanhe suas solicitações');
  await press(page, 'Tentar novamente');
  await expect(page.getByText('Conte com a gente!')).toBeHidden();

  // The card's page opens after a word about what stays on the card.
  await openHelp(page);
  await press(page, 'Alterar dados do cartão');
  await press(page, 'Ok, entendi');
  await press(page, 'Fechar navegador');
  // Closing the browser returns to a page of the app, and one step back from there is the "Mais"
  // tab.
  await press(page, 'Voltar');
  await expect(tab(page, 'Mais')).toBeVisible();
});

test('whoever waits for the installation is told to wait, not sent around', async ({
  page,
  company,
}) => {
  await company.reset({ customer: 'bruno' });
  await signIn(page);
  await openHelp(page);
  for (const [option, notice] of [
    ['Alterar dados do cartão', 'aguarde a finalização da sua compra'],
    ['Ajuda com suporte técnico', 'Por enquanto, não é possível pedir suporte técnico'],
  ] as const) {
    await press(page, option);
    await expect(page.getByRole('dialog').getByText(notice)).toBeVisible();
    await press(page, 'Entendi');
    // The dialog has to be gone before the next round, or it would cover the options and could be
    // taken for the next notice.
    await expect(page.getByRole('dialog')).toBeHidden();
  }
});
