import { randomUUID } from 'node:crypto';

import { type Endpoints, forCustomer, page, refuse } from '../endpoint.ts';
import { choice, html, toApp } from '../pages.ts';

export const profile = {
  'GET /up-cross-down/userInfo/password/token': forCustomer({
    answer({ world }) {
      const token = randomUUID();
      world.issued.set(token, 'password');
      return { token };
    },
  }),

  'GET /changepassword/{token}': page({
    answer({ world, param, headers }) {
      if (!world.issued.delete(param)) refuse('the token is unknown, or was used before');
      return html('Alterar a senha', choice(toApp(headers, 'portavo://changePassword'), 'Salvar'));
    },
  }),

  'GET /up-cross-down/userInfo/password/protocol': forCustomer({
    answer: ({ world }) => world.protocol(),
  }),
} satisfies Endpoints;
