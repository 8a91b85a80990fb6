import { randomInt, randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { Customer } from '../company/model.ts';
import { type Endpoints, forCustomer, page, refuse, text } from '../endpoint.ts';
import { choice, html, redirect, toApp } from '../pages.ts';
import type { World } from '../world.ts';

/** What a token of the password page stands for; once the page is open, also where it ends. */
type PasswordPage = { customer: Customer; link?: string };

function issue(world: World, grant: PasswordPage) {
  const token = randomUUID();
  world.issued.set(token, grant);
  return token;
}

function redeem(world: World, token: string) {
  const grant = world.issued.get(token) as PasswordPage | undefined;
  world.issued.delete(token);
  return grant ?? refuse('the token is unknown, or was used before');
}

export const profile = {
  'POST /up-cross-down/userInfo/channel': forCustomer({
    body: z
      .strictObject({ email: z.boolean(), whatsapp: z.boolean() })
      .refine(({ email, whatsapp }) => email || whatsapp, 'one channel stays on'),
    answer({ customer: { user }, body }) {
      user.prefEmail = body.email;
      user.prefWhatsapp = body.whatsapp;
      return {};
    },
  }),

  'POST /up-cross-down/userInfo/phone': forCustomer({
    body: z.strictObject({ phone: z.string().regex(/^[1-9]{2}[6-9]\d{8}$/, 'a mobile number') }),
    answer({ world, customer, body }) {
      customer.user.phone = body.phone.replace(/(..)(.{5})/, '($1) $2-');
      return { protocol: world.protocol() };
    },
  }),

  'POST /up-cross-down/userInfo/email/token': forCustomer({
    body: z.strictObject({ email: text }),
    answer({ world, customer, body: { email } }) {
      if (!z.email().safeParse(email).success) return { isValidationError: true };
      if (email.toLowerCase() === customer.user.email?.toLowerCase())
        return { isEqualEmailError: true };
      const code = String(randomInt(100_000, 1_000_000));
      customer.emailChange = { email, code };
      // No mail is sent: the code stands in the log.
      const entry = world.received.findLast(({ path }) => path.endsWith('/email/token'));
      if (entry) entry.code = code;
      return {};
    },
  }),

  'POST /up-cross-down/userInfo/email/change': forCustomer({
    body: z.strictObject({ token: z.string().min(3) }),
    answer({ world, customer, body }) {
      const change = customer.emailChange;
      if (change?.code !== body.token) return { code: '0001' };
      customer.user.email = change.email;
      customer.mailReturned = false;
      customer.emailChange = undefined;
      return { code: '0000', protocol: world.protocol() };
    },
  }),

  'GET /up-cross-down/userInfo/password/token': forCustomer({
    answer({ world, customer }) {
      customer.passwordProtocol = undefined;
      return { token: issue(world, { customer }) };
    },
  }),

  'GET /changepassword/{token}': page({
    answer({ world, param, headers }) {
      const link = toApp(headers, 'portavo://changePassword');
      const token = issue(world, { ...redeem(world, param), link });
      return html('Alterar a senha', choice(`/savepassword/${token}`, 'Salvar'));
    },
  }),

  'GET /savepassword/{token}': page({
    answer({ world, param }) {
      const { customer, link = refuse('the page was not opened') } = redeem(world, param);
      customer.passwordProtocol = world.protocol();
      return redirect(link);
    },
  }),

  'GET /up-cross-down/userInfo/password/protocol': forCustomer({
    answer: ({ customer }) => customer.passwordProtocol ?? Response.json({}, { status: 404 }),
  }),
} satisfies Endpoints;
