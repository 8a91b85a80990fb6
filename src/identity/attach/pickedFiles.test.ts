import { pickDocument } from '@/core/platform/documentPicker';

import { pickFile } from './pickedFiles';

jest.mock('@/core/platform/documentPicker');

test.each([
  ['rg.frente.png', 1023, 'rg.frente.jpg', '1023 Bytes'],
  ['document.pdf', 1024, 'document.jpg', '1.00 KB'],
  ['foto', 1_048_576, 'foto', '1.00 MB'],
  ['cnh.jpeg', undefined, 'cnh.jpg', '0 Bytes'],
])('%s of %p bytes is shown as %s, %s', async (picked, size, name, sizeLabel) => {
  jest.mocked(pickDocument).mockResolvedValue({ uri: 'file:///cache/1', name: picked, size });
  expect(await pickFile()).toEqual({ uri: 'file:///cache/1', name, sizeLabel });
});
