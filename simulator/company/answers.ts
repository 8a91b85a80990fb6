import type {
  Contract,
  CustomerRequest,
  InitialInfo,
  ProductInventory,
  UserInfo,
} from '../../src/core/store/records.ts';
import { alertsOf } from './alerts.ts';
import { isCompliant, paymentInfoOf, TRUST_DAYS, unpaidFlagOf } from './bills.ts';
import { dayMonth, daysBetween, fullDate } from './dates.ts';
import type { Account, Customer, ServiceRequest } from './model.ts';

/** An unlock on trust holds for four days. */
export const isUnlocked = ({ unlockedAt }: Account, now: Date) =>
  unlockedAt !== undefined && daysBetween(unlockedAt, now) < TRUST_DAYS;

/** A contract as the app gets it. */
function contractOf(account: Account, user: Customer['user'], now: Date): Contract {
  const { products, paymentMethod, dueDates } = account;
  const blockType = isUnlocked(account, now) ? undefined : account.blockType;
  const { useNewDueDateFormat, typeMessageFlag, next } = dueDates;
  return {
    gpon: account.gpon,
    title: account.title,
    addressFull: account.addressFull,
    addressId: account.addressId,
    paymentId: account.paymentId,
    billInfo: account.billInfo,
    status: account.status,
    billingType: account.billingType,
    price: account.price,
    isCompany: user.isCompany,
    isProvisioning: account.isProvisioning,
    changePlanEligibility: account.changePlanEligibility,
    compliantPayment: isCompliant(account, now),
    blockType,
    paymentMean: paymentMethod.paymentType,
    paymentMethod: account.keepsPaymentMethodBack ? undefined : paymentMethod,
    paymentInfo: paymentInfoOf(account, now),
    products: products.map((product) =>
      product.type === 'banda larga' && blockType === 'TOTAL_BLOCK'
        ? { ...product, blockType }
        : product,
    ),
    dueDateInfo: {
      useNewDueDateFormat,
      typeMessageFlag,
      dueDate: dayMonth(next),
      nextOffDate: useNewDueDateFormat ? fullDate(next) : undefined,
    },
    statusDACC: account.statusDACC,
    unpaidPaymentFlag: unpaidFlagOf(account, now),
  };
}

export const contractsOf = ({ accounts, user }: Customer, now: Date) =>
  accounts.map((account) => contractOf(account, user, now));

const userInfoOf = ({ user, accounts }: Customer, now: Date): UserInfo => ({
  ...user,
  unpaidPaymentFlag: accounts.map((account) => unpaidFlagOf(account, now)).find(Boolean),
});

export function inventoryOf(customer: Customer): ProductInventory {
  const products = [
    ...customer.accounts.map(({ gpon, billingType, products: [plan], addressFull }) => ({
      gpon,
      billingType,
      description: plan?.name ?? '',
      addressFull,
      knownStatus: true,
    })),
    ...customer.otherProducts,
  ];
  const unknown = products.filter(({ knownStatus }) => !knownStatus).length;
  return {
    fibraPORTAVO: customer.hasFibre,
    hasOnlyUnknownStatus: unknown > 0 && unknown === products.length,
    hasLegacy: customer.hasLegacy,
    hasUnknownStatus: unknown > 0,
    products,
  };
}

export const initialInfoOf = (customer: Customer, now: Date): InitialInfo => ({
  userInfo: userInfoOf(customer, now),
  contracts: contractsOf(customer, now),
  versionInfo: { needUpgrade: false },
  provisioning: customer.accounts.some(({ isProvisioning }) => isProvisioning),
  blockMessages: alertsOf(customer, now),
});

export function requestOf(request: ServiceRequest, now: Date): CustomerRequest {
  const { protocol, opened, closed, steps: _, ...facts } = request;
  const age = daysBetween(opened, now);
  return {
    ...facts,
    protocolNumber: protocol,
    startDate: fullDate(opened),
    endDate: closed && fullDate(closed),
    displayDate: fullDate(closed ?? opened),
    is15DaysOldOrLess: age <= 15,
    is30DaysOldOrLess: age <= 30,
    is45DaysOldOrLess: age <= 45,
    is60DaysOldOrLess: age <= 60,
    is90DaysOldOrLess: age <= 90,
    is180DaysOldOrLess: age <= 180,
  };
}
