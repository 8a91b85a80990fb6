import { deleteCopy } from './files';

const mockDisk = new Set<string>();
jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///app/cache/' } },
  File: jest.fn((uri: string) => ({
    delete() {
      if (!mockDisk.delete(uri)) throw new Error('no such file');
    },
  })),
}));

test("the app's copy is deleted, also twice over, and never a file of the customer", () => {
  const copy = 'file:///app/cache/Camera/1.jpg';
  const own = ['file:///storage/DCIM/rg.jpg', 'content://media/7'];
  for (const uri of [copy, ...own]) mockDisk.add(uri);
  for (const uri of [copy, copy, ...own]) deleteCopy(uri);
  expect([...mockDisk]).toEqual(own);
});
