import { buildAt } from './build.ts';
import type { Customer } from './model.ts';
import { otherCustomers } from './otherCustomers.ts';
import { payingCustomers } from './payingCustomers.ts';

/** Everybody who can sign in. */
export const customers = { ...payingCustomers, ...otherCustomers };

export type CustomerName = keyof typeof customers;
export const customerNames = Object.keys(customers) as [CustomerName, ...CustomerName[]];

export const createCustomer = (name: CustomerName, now: Date): Customer =>
  customers[name].create(buildAt(now));
