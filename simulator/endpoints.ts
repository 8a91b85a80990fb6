import type { Endpoint, Endpoints } from './endpoint.ts';
import { addonCancellation } from './endpoints/addonCancellation.ts';
import { addressChange } from './endpoints/addressChange.ts';
import { addressVisit } from './endpoints/addressVisit.ts';
import { bankDebit } from './endpoints/bankDebit.ts';
import { cancellation } from './endpoints/cancellation.ts';
import { cardPages } from './endpoints/cardPages.ts';
import { chat } from './endpoints/chat.ts';
import { diagnostics } from './endpoints/diagnostics.ts';
import { identity } from './endpoints/identity.ts';
import { identityProvider } from './endpoints/identityProvider.ts';
import { kit } from './endpoints/kit.ts';
import { paymentMethod } from './endpoints/paymentMethod.ts';
import { payments } from './endpoints/payments.ts';
import { planChange } from './endpoints/planChange.ts';
import { plans } from './endpoints/plans.ts';
import { profile } from './endpoints/profile.ts';
import { repairs } from './endpoints/repairs.ts';
import { services } from './endpoints/services.ts';
import { session } from './endpoints/session.ts';
import { shell } from './endpoints/shell.ts';
import { tracking } from './endpoints/tracking.ts';
import { wifiChange } from './endpoints/wifiChange.ts';

/** Each file of endpoints adds its table here. */
const tables: Endpoints[] = [
  addonCancellation,
  addressChange,
  addressVisit,
  bankDebit,
  cancellation,
  cardPages,
  chat,
  diagnostics,
  identity,
  identityProvider,
  kit,
  paymentMethod,
  payments,
  planChange,
  plans,
  profile,
  repairs,
  services,
  session,
  shell,
  tracking,
  wifiChange,
];

type Found = { endpoint: Endpoint; path: string; param: string };

const exact = new Map<string, Endpoint>();
/** Those whose path ends in a name in braces: all that follows is the parameter. */
const open: { start: string; endpoint: Endpoint }[] = [];
for (const [key, endpoint] of tables.flatMap(Object.entries<Endpoint>)) {
  const [start = '', name] = key.split('{');
  if (name === undefined) exact.set(key, endpoint);
  else open.push({ start, endpoint });
}

/** The endpoint for a request, its path without the parameter, and the parameter. */
export function findEndpoint(method: string, path: string): Found | undefined {
  const key = `${method} ${path}`;
  const endpoint = exact.get(key);
  if (endpoint) return { endpoint, path, param: '' };
  const found = open.find(({ start }) => key.startsWith(start));
  if (!found) return undefined;
  const fixed = found.start.slice(method.length + 1, -1);
  return {
    endpoint: found.endpoint,
    path: fixed,
    param: decodeURIComponent(path.slice(fixed.length + 1)),
  };
}
