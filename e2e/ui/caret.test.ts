import type { Locator } from '@playwright/test';

import { expect, test } from '../app.ts';
import { cpfField, openSignedOut } from '../identity/steps.ts';

async function type(field: Locator, ...keys: string[]) {
  for (const key of keys) await field.press(key);
}
const times = (count: number, key: string) => Array<string>(count).fill(key);

test('who mends a number in its middle goes on there, wherever its mask moves the signs', async ({
  page,
}) => {
  await page.goto('/?gallery=inputs');
  const phone = page.getByLabel('Telefone/Whatsapp').first();
  await phone.pressSequentially('11987654321');
  await type(phone, ...times(5, 'ArrowLeft'), ...times(2, 'Backspace'), '1', '2');
  await expect(phone).toHaveValue('(11) 98712-4321');
  await type(phone, ...times(2, 'ArrowRight'), '9', '8'); // what is too long loses its end
  await expect(phone).toHaveValue('(11) 98712-4983');
  await phone.fill('');
  await phone.pressSequentially('559298765421');
  await type(phone, ...times(2, 'ArrowLeft'), '3', '2', '1'); // with the "3" the country falls away
  await expect(phone).toHaveValue('(92) 98765-4321');

  await openSignedOut(page);
  const cpf = cpfField(page);
  await cpf.pressSequentially('529247');
  await type(cpf, ...times(3, 'ArrowLeft'), '9', '8', '2');
  await expect(cpf).toHaveValue('529.982.247');
  await type(cpf, ...times(4, 'Backspace'));
  await expect(cpf).toHaveValue('522.47');
});
