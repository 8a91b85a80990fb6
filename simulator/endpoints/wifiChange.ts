/*
 * Changes the passwords and names of a contract's Wi-Fi networks. Each request describes the
 * network as the app last saw it, and networkNamed compares that with the present one, so a
 * request based on old data ends in outdated instead of changing a network.
 */
import { z } from 'zod';

import type { WifiNetwork } from '../../src/core/store/records.ts';
import { WAIT_SECONDS } from '../company/line.ts';
import type { Account } from '../company/model.ts';
import { changeName, changePasswords, checkNetwork } from '../company/wifi.ts';
import { type Endpoints, forCustomer, gpon, outdated, text } from '../endpoint.ts';
import { accountNamed } from './diagnostics.ts';

/**
 * At least eight characters without spaces, with one capital, two letters in all and one character
 * that is neither an ASCII letter nor a digit. 'Ab#45678' passes; 'A#345678' fails because it has
 * one letter.
 */
const password = z
  .string()
  .regex(/^(?=.*[A-Z])(?=.*[A-Za-z].*[A-Za-z])(?=.*[^A-Za-z0-9])\S{8,}$/, 'against the rules');
const withPassword = z.strictObject({
  ssid: text,
  mode: text,
  frequencyBand: text,
  wifiIndex: text,
  password,
});
const forOne = withPassword.extend({ cdContrato: gpon });
const forSeveral = z
  .strictObject({
    bulk: z.literal(true),
    cdContrato: gpon,
    password,
    wifidata: z.array(withPassword).min(2),
  })
  .refine(
    (body) => body.wifidata.every((entry) => entry.password === body.password),
    'one password for all',
  );

/**
 * Only these fields identify a network, and those absent from the request are skipped. The
 * password is left out, so a new one does not prevent a match.
 */
const names = ['wifiIndex', 'frequencyBand', 'ssid', 'mode'] as const;

/** The network that agrees with everything a request says of it. */
const networkNamed = (account: Account, named: Partial<WifiNetwork>) =>
  account.networks.find((network) =>
    names.every((name) => !(name in named) || named[name] === network[name]),
  ) ?? outdated(account, 'body: no network of the contract');

const passwordChange = (schema: z.ZodType<z.infer<typeof forOne | typeof forSeveral>>) =>
  forCustomer({
    body: schema,
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      // Both forms become a list, so a single change follows the same path as several.
      const named = 'bulk' in body ? body.wifidata : [body];
      // The whole list is matched before changePasswords is called.
      changePasswords(
        world,
        account,
        named.map((network) => networkNamed(account, network)),
      );
      return { status: '0000' };
    },
  });

export const wifiChange = {
  'POST /customer-care/fixora/verifyNetworkInfo': forCustomer({
    body: z.strictObject({
      cdContrato: gpon,
      skipDiagnosis: z.boolean(),
      context: z.enum(['changePass', 'changeName']),
    }),
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      // Only the check is skipped on request; the protocol and the waiting time are sent either
      // way.
      if (!body.skipDiagnosis) checkNetwork(world, account);
      return { protocol: world.protocol(), timers: [{ timer: WAIT_SECONDS }] };
    },
  }),

  'POST /customer-care/fixora/changewifipassword': passwordChange(forOne),
  'POST /customer-care/fixora/changebulkwifipassword': passwordChange(
    z.union([forOne, forSeveral]),
  ),

  'POST /customer-care/fixora/changenetworkname': forCustomer({
    body: z.strictObject({
      cdContrato: gpon,
      ssid: z.string().min(3).max(64),
      frequencyBand: text,
      wifiIndex: text,
    }),
    // Here ssid is the new name, so it is separated from the fields that identify the network.
    // Left among them, it would be compared with the present name and a real change would find no
    // network.
    answer({ world, customer, body: { ssid, ...named } }) {
      const account = accountNamed(customer, named);
      changeName(world, account, networkNamed(account, named), ssid);
      return { status: '0000' };
    },
  }),
} satisfies Endpoints;
