import { z } from 'zod';

import { customerNames } from '../company/customers.ts';
import { type Endpoints, forAnyone } from '../endpoint.ts';
import type { World } from '../world.ts';

const holderOf = (world: World, document: string) =>
  customerNames
    .map((name) => world.customer(name))
    .find(({ user }) => [user.cpf, user.formattedCpf].includes(document));

/** Both are asked before sign-in too, so the document names the customer. */
export const identity = {
  'GET /up-cross-down/document/validate': forAnyone({
    headers: z.looseObject({ userid: z.string().regex(/^(\d{3}\.){2}\d{3}-\d{2}$/, 'a CPF') }),
    answer: ({ world, headers }) => ({ valid: holderOf(world, headers.userid) !== undefined }),
  }),

  'GET /up-cross-down/document/analysisStatus': forAnyone({
    headers: z.looseObject({ userid: z.string().regex(/^\d{11}$/, '11 digits') }),
    answer: ({ world, headers }) =>
      holderOf(world, headers.userid)?.analysis ?? { analysisResult: 'NO_ANALYSIS_FOUND' },
  }),
} satisfies Endpoints;
