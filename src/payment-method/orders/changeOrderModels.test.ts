import { BillingTypeModel } from '../billingType';
import {
  PaymentOpenChangeOrderModel,
  toCustomerPaymentMethodStatusModel,
} from './changeOrderModels';

test.each([
  ['Pré pago', true, 'PRE_PAGO_ADIMPLENTE'],
  ['Pré pago', undefined, 'PRE_PAGO_INADIMPLENTE'],
  ['Novo Pré Pago', true, 'POS_PAGO_ADIMPLENTE'],
  ['Novo Pré Pago', false, 'POS_PAGO_INADIMPLENTE'],
  ['novo pré pago', true, 'Desconhecido'],
  [undefined, true, 'Desconhecido'],
])('billing type %s, bills paid: %s', (billingType, isCompliant, status) => {
  expect(toCustomerPaymentMethodStatusModel({ billingType, isCompliant }).type).toBe(status);
});

test.each([
  [true, false],
  [false, true],
  [null, true],
  [undefined, false],
])("this month's bill paid: %s, to be paid before a card: %s", (isMonthlyBillPaid, isPending) => {
  const standing = { billingType: 'Novo Pré Pago', isCompliant: true, isMonthlyBillPaid };
  const status = toCustomerPaymentMethodStatusModel(standing);
  expect(status.isPostPaidCompliantWithPendingInvoice()).toBe(isPending);
});

test('values that nobody knows are told apart from the known ones', () => {
  expect(new BillingTypeModel('Pós pago').isUnknown()).toBe(true);
  expect(new PaymentOpenChangeOrderModel('9998', '123')).toEqual({
    code: 'Unknown',
    orderNumber: '123',
  });
});
