import { remoteDefaults } from '@/core/config/remoteDefaults';
import { remoteConfig } from '@/core/platform/remoteConfig';
import type { Invoice } from '@/core/store/records';

import { invoiceDetailRoute } from './invoiceRecord';

const billet = { paymentMethod: 'billet', paymentStatus: 'delayed', isBilletValid: true } as const;
const charge = { paymentMethod: 'dacc', paymentStatus: 'open', isBilletValid: true } as const;
const refused = {
  paymentMethod: 'creditcard',
  paymentStatus: 'payment_error',
  isBilletValid: false,
  isDaccOrCreditCardAndNonRecoverableError: true,
} as const;

test.each([
  ['a valid billet', billet, '', 'InvoiceDetail'],
  ['an expired billet', { ...billet, isBilletValid: false }, '', 'PaymentScreen'],
  [
    'an expired billet',
    { ...billet, isBilletValid: false },
    'enable_billet_generation',
    'InvoiceDetail',
  ],
  ['a charge to come', charge, '', 'InvoiceDetail'],
  ['a refused charge', refused, '', 'PaymentScreen'],
  ['a refused charge', refused, 'enable_detached_billet_generation', 'InvoiceDetail'],
])('a link to %s (%j), without "%s", opens "%s"', (_, bill, switchedOff, screen) => {
  remoteConfig.setDefaults({ ...remoteDefaults, [switchedOff]: 'false' });
  expect(invoiceDetailRoute(bill as Partial<Invoice> as Invoice).screen).toBe(screen);
});
