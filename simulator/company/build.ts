import type { PaymentMethodRecord } from '../../src/core/store/records.ts';
import { money } from './bills.ts';
import { addDays, addMonths, fullDate } from './dates.ts';
import type { Account, Bill, Customer, ServiceRequest } from './model.ts';

/** Paying by card or bank debit is so much cheaper each month. */
export const DISCOUNT = 20;

export const billet = { paymentType: 'billet' } as const;
export const card = { paymentType: 'creditcard', cardFlag: 'Visa', creditcard: '4321' } as const;
export const debit = {
  paymentType: 'dacc',
  bankName: 'Banco do Brasil',
  bankCode: '001',
  branch: '1234',
  account: '56789',
  digit: '0',
} as const;

/** A broadband whose loyalty period is running. */
export const loyalty = {
  grace: 'Fidelização Anual',
  isFreeCancellationPeriod: false,
  cancellationFine: 'R$ 120,00',
};

/** What the fields of a contract follow from; the fields themselves can be named as well. */
type Terms = Partial<Omit<Account, 'bills'>> & {
  id: number;
  method: Omit<PaymentMethodRecord, 'date'>;
  mega?: number;
  /** What the plan costs when it is paid by billet. */
  fullPrice?: number;
  /** Days since the contract began. */
  age?: number;
  /** Days from today to the due date of the newest bill; below 0 = past. */
  due?: number;
  bills?: number;
  /** How many of the newest bills are unpaid. */
  unpaid?: number;
  /** The charge of the newest bill was refused, and so were those of the months before it. */
  refused?: Bill['refused'];
  refusedMonths?: number;
  newDueDates?: boolean;
  notice?: Account['dueDates']['typeMessageFlag'];
  /** What is special about the broadband product. */
  plan?: Partial<Account['products'][number]>;
};

/** A contract in good order, but for what the terms say. */
function account(now: Date, terms: Terms): Account {
  const {
    id,
    method,
    mega = 500,
    fullPrice = 119.9,
    age = 400,
    due = -5,
    bills = 6,
    unpaid = 0,
    refused,
    refusedMonths = 1,
    newDueDates = false,
    notice = '',
    plan,
    products: addons = [],
    ...facts
  } = terms;
  const means = method.paymentType;
  const price = means === 'billet' ? fullPrice : Math.round((fullPrice - DISCOUNT) * 10) / 10;
  const products = [{ ...broadband(now, mega, price, age), ...plan }, ...addons];
  const total = products
    .filter(({ isActive, extendsOf }) => isActive && !extendsOf)
    .reduce((sum, product) => sum + product.price * (product.lifes ?? 1), 0);
  const newest = addDays(now, due);
  const billOf = (index: number): Bill => {
    const date = addMonths(newest, -index);
    const wasRefused = index < refusedMonths ? refused : undefined;
    const hasBillet = means === 'billet' || (wasRefused && index >= unpaid);
    const paidOn = due > 0 && index === 0 ? addDays(now, -1) : date;
    return {
      month: date,
      due: date,
      price: total,
      means,
      paidOn: index < unpaid ? undefined : paidOn,
      refused: wasRefused,
      billet: hasBillet ? { due: date, issue: 1 } : undefined,
    };
  };
  const number = String(id).padStart(10, '0');
  return {
    gpon: `GP${number}`,
    title: 'Casa',
    addressFull: `Rua das Palmeiras, ${id} - São Paulo - SP`,
    addressId: `ADDR-${number}`,
    paymentId: `PAY-${number}`,
    billInfo: `BA-${number}`,
    status: 'active',
    billingType: 'Pré pago',
    price,
    isProvisioning: false,
    changePlanEligibility: true,
    paymentMethod: { ...method, date: String(newest.getDate()) },
    keepsPaymentMethodBack: false,
    dueDates: {
      useNewDueDateFormat: newDueDates,
      typeMessageFlag: notice,
      next: due > 0 ? newest : addMonths(newest, 1),
    },
    bills: Array.from({ length: bills }, (_, index) => billOf(index)),
    orders: [],
    requests: [],
    networks: [network('1', 'ZELTO-4F2A', '5GHz')],
    ...facts,
    products,
  };
}

const broadband = (now: Date, mega: number, price: number, age: number) => ({
  ...addon(now, `Zelto Fibra ${mega} Mega`, 'banda larga', 'banda-larga', price, age),
  offerId: undefined,
  isStandalone: true,
  tax: 120,
  grace: 'Sem fidelização',
  isFreeCancellationPeriod: true,
  isTrialPeriod: age <= 30,
  cancellationFine: age <= 30 ? 'R$ 120,00' : undefined,
  modemReturnFine: 'R$ 250,00',
});

/** An active product; its name gives its offer's key. */
export const addon = (
  now: Date,
  name: string,
  type: Account['products'][number]['type'],
  icon: string,
  price: number,
  age = 100,
): Account['products'][number] => ({
  name,
  type,
  icon,
  offerId: name
    .toUpperCase()
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .replaceAll(' ', '_'),
  price,
  formatedPrice: `R$ ${money(price)}`,
  period: 'mês',
  isActive: true,
  adherenceDate: fullDate(addDays(now, -age)),
  frequency: 'Mensal',
});

export const network = (
  wifiIndex: string,
  ssid: string,
  frequencyBand: string,
  devices: [icon: string, deviceName: string, deviceBrand: string][] = [],
) => ({
  wifiIndex,
  ssid,
  frequencyBand,
  mode: frequencyBand === '5GHz' ? '802.11ac' : '802.11n',
  deviceCount: devices.length,
  devices: devices.map(([icon, deviceName, deviceBrand]) => ({ icon, deviceName, deviceBrand })),
});

/** A request of so many days ago; a finished one took two days. */
export const request = (
  now: Date,
  id: number,
  age: number,
  facts: Pick<ServiceRequest, 'requestTheme' | 'reason' | 'status'> & Partial<ServiceRequest>,
): ServiceRequest => {
  const opened = addDays(now, -age);
  const day = fullDate(opened).split('/').reverse().join('');
  return {
    protocol: `${day}${String(id).padStart(6, '0')}`,
    opened,
    closed: facts.status === 'Concluído' ? addDays(opened, 2) : undefined,
    ...facts,
  };
};

/** The building blocks of a customer, all dates counted from the same day. */
export const buildAt = (now: Date) => ({
  now,
  account: (terms: Terms) => account(now, terms),
  addon: (
    name: string,
    type: Account['products'][number]['type'],
    icon: string,
    price: number,
    facts: Partial<Account['products'][number]> = {},
  ) => ({ ...addon(now, name, type, icon, price), ...facts }),
  vantel: addon(now, 'Vantel', 'svod', 'vantel', 29.9),
});

/** A row of a table of customers; the line says what is special about this one. */
export type Line = { about: string; create: (build: ReturnType<typeof buildAt>) => Customer };
