/*
 * Merges what the features supply for opening their screens into two lookups by route name: the
 * parameters, and the requests to leave unanswered. Parameters are worked out from the contracts
 * at each call, whereas the waiting requests are merged once, on load. In both, a feature further
 * down the list wins over an earlier one that names the same route.
 */
import type { Routes } from '../src/core/navigation/navigation.tsx';
import type { Contract } from '../src/core/store/records.ts';
import { addressChange } from './address-change/screenParameters.ts';
import { cancellation } from './cancellation/screenParameters.ts';
import { diagnostics } from './diagnostics/screenParameters.ts';
import { homeNetwork } from './home-network/screenParameters.ts';
import { identity } from './identity/screenParameters.ts';
import { paymentMethod } from './payment-method/screenParameters.ts';
import { payments } from './payments/screenParameters.ts';
import { plans } from './plans/screenParameters.ts';
import { products } from './products/screenParameters.ts';
import { profile } from './profile/screenParameters.ts';
import { repairs } from './repairs/screenParameters.ts';
import type { Samples } from './samples.ts';
import { shell } from './shell/screenParameters.ts';

const features: Samples[] = Object.values({
  identity,
  shell,
  profile,
  payments,
  repairs,
  products,
  plans,
  paymentMethod,
  homeNetwork,
  addressChange,
  cancellation,
  diagnostics,
});

/** What screens are opened with that cannot do without, for the look at every screen. */
export const screenParameters = (contracts: Contract[]): Partial<Routes> =>
  Object.assign({}, ...features.map(({ parameters }) => parameters(contracts)));

/**
 * A feature may leave waitingFor out: Object.assign skips undefined sources, so it adds nothing.
 */
export const waitingFor: NonNullable<Samples['waitingFor']> = Object.assign(
  {},
  ...features.map((feature) => feature.waitingFor),
);
