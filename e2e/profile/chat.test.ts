/*
 * Plays support chats against the simulated company: one that the agent ends, one that the
 * customer ends and one lost to silence. `startChat` resets the company, sets the timing of the
 * session and walks through the help screen to the chat. From there the tests move the other side
 * with `happen` and `answer`, and compare the page with the requests that the company has
 * received.
 */
import type { Page } from '@playwright/test';

import { collisions } from '../accessibility.ts';
import { button, type Company, expect, opened, press, test } from '../app.ts';
import { field, openMore } from './ways.ts';

const input = (page: Page) => field(page, 'Digite sua mensagem...');

async function startChat(page: Page, company: Company, timing: object = {}) {
  await company.reset({ switches: { enable_chat: true, enable_chat_tela_ajuda: true } });
  // Given values are added to the default or replace it: `{ idlenessTime: 1200 }` becomes `{
  // pullTime: 1, idlenessTime: 1200 }`.
  const availabilityResponse = { pullTime: 1, ...timing };
  await company.answer([
    { method: 'POST', path: '/generateSession', merge: { availabilityResponse } },
  ]);
  await openMore(page);
  await press(page, 'Precisa de ajuda?');
  await press(page, 'Chat com atendente');
}

async function write(page: Page, text: string) {
  await input(page).fill(text);
  // The double click stands for an impatient customer; the list of sent bodies in the first test
  // shows that it sends one message.
  await button(page, 'Enviar mensagem').dblclick();
}

test('a conversation goes from the line to the agent’s last words', async ({ page, company }) => {
  await startChat(page, company);
  // The place in the line may move on before it is looked at, so first and second both pass.
  await expect(page.getByText(/^[12]º$/)).toBeVisible();
  await expect(page.getByText('Oi, Ana! Como posso ajudar?')).toBeVisible();

  // The tags must show up as plain text, and 600 letters without a space try to stretch the list
  // sideways.
  const odd = `<b>oi</b> ${'a'.repeat(600)}`;
  // A message of blanks must not be sent, and `sent` below has no entry for it.
  await write(page, '   ');
  await write(page, odd);
  // The agent's reply quotes the message, so without `exact` it would be counted too.
  await expect(page.getByText(odd, { exact: true })).toHaveCount(1);
  await expect(page.getByText(`Entendi: "${odd}"`)).toBeInViewport();
  expect(await page.getByRole('log').evaluate((list) => list.scrollWidth - list.clientWidth)).toBe(
    0,
  );
  expect(await collisions(page)).toEqual([]);

  // Whoever reads further up is left there.
  const beginning = page.getByText('Atendimento iniciado.');
  await beginning.scrollIntoViewIfNeeded();
  await company.happen('agentTypes');
  await expect(page.getByText('Atendente digitando...')).toBeVisible();
  // A check made at once could pass before a late scroll to the end has happened.
  await page.waitForTimeout(500);
  await expect(beginning).toBeInViewport();
  await company.answer([{ method: 'POST', path: '/sendMessage', status: 500 }]);
  await write(page, 'Sem internet');
  await press(page, 'Reenviar');
  await expect(page.getByText('Entendi: "Sem internet"')).toBeVisible();
  await expect(page.getByText('Mensagem não enviada.')).toBeHidden();
  const sent = (await company.requests('/sendMessage')).map(({ body }) => body);
  // 'Sem internet' appears twice, for the attempt that got the 500 and for the resend.
  expect(sent).toEqual([odd, 'Sem internet', 'Sem internet'].map((message) => ({ message })));

  await company.happen('agentEndsChat');
  await expect(page.getByRole('log')).toContainText(
    /Até logo!.*Atendimento encerrado\.Seu protocolo é: \d+\./,
  );
  await expect(input(page)).not.toBeEditable();
  await press(page, 'Ir para o início');
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});

test('the customer is asked before he ends it, also by the system’s back', async ({
  page,
  company,
}) => {
  await startChat(page, company);
  await expect(input(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Voltar pra conversa');
  await expect(page.getByRole('dialog')).toBeHidden();
  // The delay keeps the overlay up long enough to be seen, and the failure shows that the customer
  // gets home even so.
  await company.answer([{ method: 'POST', path: '/endSession', status: 500, delayMs: 500 }]);
  await press(page, 'Encerrar conversa');
  await button(page, 'Encerrar').dblclick();
  await expect(page.getByTestId('loadingOverlay')).toBeVisible();
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
  expect(await company.requests('/endSession')).toHaveLength(1);
});

test('a silent customer loses the conversation, and can take it up again', async ({
  page,
  company,
}) => {
  await startChat(page, company, { idlenessTime: 1200 });
  // Only the digits are kept, to be compared with `existingProtocol` when the conversation is
  // resumed.
  const protocol = (await page.getByText('Seu protocolo é').innerText()).replace(/\D/g, '');
  await expect(page.getByText('A conversa foi encerrada por')).toBeVisible();
  expect(await company.requests('/idleTimeoutWarningEvent')).toHaveLength(1);

  await company.happen('noAgentIsFree');
  await press(page, 'Recomeçar a conversa');
  await page.getByRole('dialog').getByRole('button', { name: 'Ligar pra Zelto' }).click();
  await expect.poll(() => opened(page)).toHaveLength(1);
  await button(page, 'Fechar').click();

  await company.happen('chatOpens');
  await press(page, 'Recomeçar a conversa');
  await expect(page.getByText('Em breve, vamos atender você...')).toBeVisible();
  // Earlier starts have asked for a session too, so only the last request tells how the
  // conversation was resumed.
  expect((await company.requests('/generateSession')).at(-1)?.body).toMatchObject({
    userFlow: 'GENERIC_SERVICE',
    existingProtocol: protocol,
  });
});
