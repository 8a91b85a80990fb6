import { bytesToBase64 } from '@/core/platform/base64';
import { files } from '@/core/platform/files';
import { sharePdf } from '@/core/platform/sharePdf';
import type { Invoice } from '@/core/store/records';

import { downloadPdf } from '../services/invoiceServices';

type Key = Pick<Invoice, 'gpon' | 'period' | 'barCode'>;

/** The parts come from outside: whatever they hold, the file stays in its folder. */
const safe = (name: string) => name.replace(/[^\w-]/g, '_');
/** A new billet has a new barcode, wherever it was asked for, and so a file of its own. */
const keptFile = ({ gpon, period, barCode = '' }: Key) => `${safe(gpon + period + barCode)}.pdf`;

/** For a screen that still shows the bill as it was before its new billet. */
export const forgetBillPdf = (bill: Key) => void files.remove(keptFile(bill)).catch(() => {});

/** "%PDF-" in base64. The login page of a public network comes with status 200, too. */
const isPdf = (file: string) => file.startsWith('JVBERi');

/** The file in base64. The company is asked for it once; then the phone has it. */
export async function getBillPdf(bill: Invoice) {
  const kept = await files.read(keptFile(bill)).catch(() => null);
  if (kept && isPdf(kept)) return kept;
  const pdf = bytesToBase64(await downloadPdf(bill));
  if (!isPdf(pdf)) throw new Error('What came for the bill is no PDF');
  files.write(keptFile(bill), pdf).catch(() => {}); // then the next download asks again
  return pdf;
}

/** Resolves when the customer has shared or saved the file, or has thought better of it. */
export async function shareBillPdf(bill: Invoice, pdf: string) {
  const { period, paymentMethod, barCode = '', invoiceNumber = '' } = bill;
  const number = paymentMethod === 'billet' ? barCode : invoiceNumber;
  await sharePdf(pdf, safe(`${period}_${number}`));
}
