import { client } from '@/core/http/client';
import type { Invoice } from '@/core/store/records';

import {
  billetGenerate,
  checkBilletDetached,
  generateBilletDetached,
  validatePdf,
} from './invoiceServices';

test.each<[string, () => Promise<unknown>]>([
  ['its check', () => validatePdf('')],
  ['a new billet', () => billetGenerate('')],
  ['the question for a detached billet', () => checkBilletDetached({} as Invoice)],
  ['a detached billet', () => generateBilletDetached({} as Invoice)],
])('for a bill without its key, %s fails without a request', async (_, ask) => {
  const sent = jest.fn().mockResolvedValue({ status: 200, data: '{}' });
  client.defaults.adapter = sent;
  await expect(ask()).rejects.toThrow('cannot be named');
  expect(sent).not.toHaveBeenCalled();
});
