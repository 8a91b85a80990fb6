import { files } from '@/core/platform/files';
import type { Invoice } from '@/core/store/records';

type Key = Pick<Invoice, 'gpon' | 'period'>;
const fileName = ({ gpon, period }: Key) => `${gpon}${period}.pdf`;

/** A bill with a new billet has a new file; the kept one shows the old billet. */
export const forgetBillPdf = (bill: Key) => void files.remove(fileName(bill)).catch(() => {});
