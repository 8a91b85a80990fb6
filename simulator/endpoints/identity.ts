import { z } from 'zod';

import { customerNames } from '../company/customers.ts';
import { check, type Endpoints, forAnyone, gpon, refuse } from '../endpoint.ts';
import type { World } from '../world.ts';

const holderOf = (world: World, document: string) =>
  customerNames
    .map((name) => world.customer(name))
    .find(({ user }) => [user.cpf, user.formattedCpf].includes(document));

const cpf = z.string().regex(/^\d{11}$/, '11 digits');

/** Whatever it holds: a digital document is a PDF. */
const file = (fileName: string) =>
  z.object({
    name: z.literal('files'),
    fileName: z.literal(fileName),
    type: z.literal('image/jpeg'),
  });
const field = (name: string, value: z.ZodType<string>) =>
  z.object({ name: z.literal(name), value });

const front = file('photoDocumentFront.jpg');
const back = file('photoDocumentBack.jpg');
const selfie = file('photoSelfie.jpg').extend({
  isJpeg: z.literal(true, 'the content is no JPEG'),
});
const fields = (...documentTypes: string[]) =>
  [
    field('contract', gpon.or(z.literal(''))),
    field('documentType', z.enum(documentTypes)),
    field('document', cpf),
  ] as const;

const oneSide = z.tuple([front, selfie, ...fields('CNH,SELFIE', 'Outros,SELFIE')]);
const bothSides = z.tuple([front, back, selfie, ...fields('RG,RG,SELFIE')]);

/** The number of parts chooses the form to compare with, so that a refusal names the part at fault. */
const submission = z.array(z.unknown()).transform((parts) => {
  if (parts.length === 6) {
    const [, , , contract, , document] = check(bothSides, parts, 'body');
    return { contract: contract.value, document: document.value };
  }
  const [, , contract, , document] = check(oneSide, parts, 'body');
  return { contract: contract.value, document: document.value };
});

/** All are asked before sign-in too, so the document names the customer. */
export const identity = {
  'GET /up-cross-down/document/validate': forAnyone({
    headers: z.looseObject({ userid: z.string().regex(/^(\d{3}\.){2}\d{3}-\d{2}$/, 'a CPF') }),
    answer: ({ world, headers }) => ({ valid: holderOf(world, headers.userid) !== undefined }),
  }),

  'GET /up-cross-down/document/analysisStatus': forAnyone({
    headers: z.looseObject({ userid: cpf }),
    answer: ({ world, headers }) =>
      holderOf(world, headers.userid)?.analysis ?? { analysisResult: 'NO_ANALYSIS_FOUND' },
  }),

  'POST /up-cross-down/document/sendAnalysis': forAnyone({
    body: submission,
    answer({ world, headers, body: { contract, document } }) {
      const holder = holderOf(world, document) ?? refuse('document: the CPF of no customer');
      if (contract !== (headers.contract ?? '')) refuse('contract: not the selected one');
      holder.analysis = { analysisResult: 'IN_PROGRESS', receivedDate: world.now().toISOString() };
      return { received: true };
    },
  }),
} satisfies Endpoints;
