import { screen } from '@testing-library/react-native';

import type { BankDebitStatus, Contract, DueDateInfo, PaymentMean } from '@/core/store/records';
import { renderScreen } from '@/test/renderScreen';

import { isWithinFreeMonth } from './freeMonth';
import { PaymentInfoDataOrganism } from './PaymentInfoDataOrganism';

const nothing = () => {};
const renderInfo = (contract: Partial<Contract>, isFree: boolean) =>
  renderScreen(
    <PaymentInfoDataOrganism
      contract={contract}
      isWithinFreeMonth={isFree}
      onClickChangePaymentMean={nothing}
      onClickDACCKnowMore={nothing}
    />,
  );
const account = { bankName: 'Banco do Brasil', agency: '1234', account: '56789', digit: '0' };
const request = (alertType: BankDebitStatus['alertType']) => ({ alertType, ...account });
const older = (typeMessageFlag: DueDateInfo['typeMessageFlag'], dueDate?: string): DueDateInfo => ({
  useNewDueDateFormat: false,
  typeMessageFlag,
  dueDate,
});
const newer = (facts: Partial<DueDateInfo>): DueDateInfo => ({
  useNewDueDateFormat: true,
  typeMessageFlag: '',
  ...facts,
});

type Case = [PaymentMean, Partial<Contract>, shown: RegExp[], hidden: RegExp[], isFree?: boolean];
test.each<Case>([
  ['billet', { dueDateInfo: older('oldWarning', '10/02') }, [/R\$ 20,00/, /Todo dia 10/], []],
  [
    'billet',
    { dueDateInfo: older('oldWarning') },
    [/30 dias grátis/],
    [/R\$ 20,00/, /Dia de/],
    true,
  ],
  [
    'creditcard',
    { dueDateInfo: older('oldWarning', '5') },
    [/lançamento no cartão/],
    [/R\$ 20,00/],
  ],
  [
    'dacc',
    { dueDateInfo: newer({ typeMessageFlag: 'isFree', nextOffDate: '05/03/2027' }) },
    [/1ª cobrança.*débito em conta/, /05 de março/],
    [],
  ],
  [
    'creditcard',
    {
      dueDateInfo: newer({
        typeMessageFlag: 'warning',
        nextOffDate: '05/03/2027',
        invoiceError: true,
      }),
    },
    [/será cobrada em breve/],
    [/março/],
  ],
  [
    'dacc',
    {
      statusDACC: request('inProgressWithAuthorize'),
      paymentMethod: { paymentType: 'dacc', bankName: 'Caixa', account: '56789' },
    },
    [/habilitar no app/, /Saiba mais/, /^Caixa Conta 56789$/],
    [],
  ],
  ['billet', { statusDACC: request('errorRefused') }, [/recusado.*pague sua conta com boleto/], []],
  [
    'creditcard',
    { statusDACC: request('requestedEmptyStatus'), dueDateInfo: older('oldWarning') },
    [/aguardar a resposta/],
    [/Saiba mais/],
  ],
])('what %s contracts are told: %j', async (paymentMean, facts, shown, hidden, isFree = false) => {
  await renderInfo({ paymentMean, ...facts }, isFree);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of [...hidden, /undefined/]) expect(screen.queryByText(text)).toBeNull();
});

test('the first thirty days are free for who pays by billet or debit', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 26, 12) });
  const joined = (adherenceDate?: string) =>
    [{ type: 'sva' }, { type: 'banda larga', adherenceDate }] as Contract['products'];
  const isFree = (paymentMean: PaymentMean, facts: Partial<Contract>) =>
    isWithinFreeMonth({ paymentMean, ...facts });
  expect(isFree('billet', { products: joined('26/11/2026') })).toBe(true);
  expect(isFree('billet', { products: joined('25/11/2026') })).toBe(false);
  expect(isFree('billet', { products: joined() })).toBe(false);
  expect(isFree('billet', {})).toBe(false);
  expect(isFree('creditcard', { products: joined('26/12/2026') })).toBe(false);
  expect(isFree('dacc', { dueDateInfo: newer({ typeMessageFlag: 'isFree' }) })).toBe(true);
  const settled = { dueDateInfo: newer({}), products: joined('26/12/2026') };
  expect(isFree('dacc', settled)).toBe(false);
});
