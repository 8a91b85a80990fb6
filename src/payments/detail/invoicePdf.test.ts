import { files } from '@/core/platform/files';
import * as share from '@/core/platform/sharePdf';
import type { Invoice } from '@/core/store/records';

import * as services from '../services/invoiceServices';
import { forgetBillPdf, getBillPdf, shareBillPdf } from './invoicePdf';

const bill = {
  gpon: 'GP1',
  period: '202612',
  paymentMethod: 'billet',
  barCode: '8467',
  invoiceNumber: '9000',
} as Invoice;

const download = async (of: Invoice) => shareBillPdf(of, await getBillPdf(of));
const bytesOf = (text: string) => new TextEncoder().encode(text).buffer;

let disk: Map<string, string>;
let downloadPdf: jest.SpyInstance;
let sharePdf: jest.SpyInstance;
beforeEach(() => {
  jest.restoreAllMocks();
  disk = new Map();
  jest.spyOn(files, 'read').mockImplementation(async (name) => disk.get(name) ?? null);
  jest.spyOn(files, 'write').mockImplementation(async (name, text) => (disk.set(name, text), name));
  jest.spyOn(files, 'remove').mockImplementation(async (name) => void disk.delete(name));
  downloadPdf = jest
    .spyOn(services, 'downloadPdf')
    .mockImplementation(async () => bytesOf(`%PDF-1.${downloadPdf.mock.calls.length}`));
  sharePdf = jest.spyOn(share, 'sharePdf').mockResolvedValue();
});

test('the file is asked for once, until there is a new billet', async () => {
  await download(bill);
  await download(bill);
  expect(downloadPdf).toHaveBeenCalledTimes(1);
  await download({ ...bill, gpon: 'GP2' });
  expect(downloadPdf).toHaveBeenCalledTimes(2);

  forgetBillPdf(bill);
  await download(bill);
  await download({ ...bill, barCode: '8468' }); // asked for elsewhere
  expect(sharePdf.mock.calls.map(([pdf]) => atob(pdf).at(-1))).toEqual(['1', '1', '2', '3', '4']);
});

test.each(['', '<html>Entre na rede'])(
  '"%s" counts as no file, kept or sent; a full disk hinders nobody',
  async (text) => {
    disk.set('GP12026128467.pdf', btoa(text));
    jest.spyOn(files, 'write').mockRejectedValue(new Error('disk full'));
    await download(bill);
    expect(downloadPdf).toHaveBeenCalledTimes(1);

    downloadPdf.mockResolvedValue(bytesOf(text));
    await expect(download(bill)).rejects.toThrow('no PDF');
    expect(sharePdf).toHaveBeenCalledTimes(1);
  },
);

test.each([
  [bill, '202612_8467'],
  [{ ...bill, paymentMethod: 'dacc' as const }, '202612_9000'],
  [{ ...bill, period: '../12/2026', barCode: '84.67 0' }, '___12_2026_84_67_0'],
])(
  '%#: the shared file is called by period and number, and stays in its folder',
  async (of, name) => {
    await download(of);
    expect(sharePdf).toHaveBeenCalledWith(expect.anything(), name);
    expect([...disk.keys()].join()).not.toMatch(/[/\\]|\.\./);
  },
);
