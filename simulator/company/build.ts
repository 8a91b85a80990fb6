import type { PaymentMethodRecord } from '../../src/core/store/records.ts';
import { money } from './bills.ts';
import { addDays, addMonths, fullDate } from './dates.ts';
import type { Account, Bill, Customer, ServiceRequest } from './model.ts';

/** Paying by card or bank debit is so much cheaper each month. */
export const DISCOUNT = 20;

const checkDigit = (digits: string, heaviest = 99) => {
  const sum = Array.from(digits, Number)
    .reverse()
    .reduce((total, digit, index) => total + digit * (2 + (index % (heaviest - 1))), 0);
  return sum % 11 < 2 ? '0' : String(11 - (sum % 11));
};
const withCheckDigits = (digits: string, heaviest?: number) => {
  const first = digits + checkDigit(digits, heaviest);
  return first + checkDigit(first, heaviest);
};
const cpfOf = (digits: string) => withCheckDigits(digits);
const cnpjOf = (digits: string) => withCheckDigits(digits, 9);

/** Writes digits into a pattern: "###.###" */
const fill = (pattern: string, digits: string) => {
  let next = 0;
  return pattern.replace(/#/g, () => digits[next++] ?? '');
};

type Person = {
  name: string;
  /** The nine digits before the check digits. */
  cpf: string;
  /** The twelve digits before the check digits: a company, and the name is its procurator's. */
  company?: { name: string; cnpj: string };
  hasSocialId?: boolean;
  prefWhatsapp?: boolean;
};

export function customer(
  { name, cpf, company, hasSocialId = true, prefWhatsapp = true }: Person,
  facts: Partial<Customer> = {},
): Customer {
  const [firstName = ''] = name.split(' ');
  const digits = cpfOf(cpf);
  return {
    user: {
      isCompany: company !== undefined,
      nome: name,
      firstName,
      corporateName: company?.name,
      cpf: digits,
      formattedCpf: fill('###.###.###-##', digits),
      formattedCnpj: company && fill('##.###.###/####-##', cnpjOf(company.cnpj)),
      procurator: company && name,
      email: `${firstName.toLowerCase().normalize('NFD').replace(/\W/g, '')}@example.com`,
      phone: fill('(11) 9####-####', cpf),
      birthday: '14/03/1988',
      sub: `u-${cpf.slice(0, 4)}`,
      prefEmail: true,
      prefWhatsapp,
      hasSocialId,
    },
    accounts: [],
    otherProducts: [],
    hasLegacy: false,
    hasFibre: true,
    mailReturned: false,
    pushTokens: new Set(),
    ...facts,
  };
}

type Terms = {
  id: number;
  title: string;
  address: string;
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

/** A contract in good order; `facts` lays over it what is special. */
export function account(now: Date, terms: Terms, facts: Partial<Account> = {}): Account {
  const { id, mega = 500, fullPrice = 119.9, age = 400, due = -5, bills = 6, unpaid = 0 } = terms;
  const means = terms.method.paymentType;
  const price = means === 'billet' ? fullPrice : Math.round((fullPrice - DISCOUNT) * 10) / 10;
  const newest = addDays(now, due);
  const number = String(id).padStart(10, '0');
  const products = [
    { ...broadband(now, mega, price, age), ...terms.plan },
    ...(facts.products ?? []),
  ];
  const total = products
    .filter(({ isActive, extendsOf }) => isActive && !extendsOf)
    .reduce((sum, product) => sum + product.price * (product.lifes ?? 1), 0);
  return {
    gpon: `GP${number}`,
    title: terms.title,
    addressFull: terms.address,
    addressId: `ADDR-${number}`,
    paymentId: `PAY-${number}`,
    billInfo: `BA-${number}`,
    status: 'active',
    billingType: 'Pré pago',
    price,
    isProvisioning: false,
    changePlanEligibility: true,
    paymentMethod: { ...terms.method, date: String(newest.getDate()) },
    keepsPaymentMethodBack: false,
    dueDates: {
      useNewDueDateFormat: terms.newDueDates ?? false,
      typeMessageFlag: terms.notice ?? '',
      next: due > 0 ? newest : addMonths(newest, 1),
    },
    bills: Array.from({ length: bills }, (_, index): Bill => {
      const date = addMonths(newest, -index);
      const paidOn = means === 'billet' ? addDays(date, -2) : date;
      const refused = index < (terms.refusedMonths ?? 1) ? terms.refused : undefined;
      const hasBillet = means === 'billet' || (refused && index >= unpaid);
      return {
        month: date,
        due: date,
        price: total,
        means,
        paidOn: index < unpaid ? undefined : paidOn < now ? paidOn : addDays(now, -1),
        refused,
        billet: hasBillet ? { due: date, issue: 1 } : undefined,
      };
    }),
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
  tax: 120,
  grace: 'Sem fidelização',
  isFreeCancellationPeriod: true,
  isTrialPeriod: age <= 30,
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
