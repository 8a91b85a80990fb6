import { z } from 'zod';

import { type Endpoints, page } from '../endpoint.ts';

const signals = page({ body: z.looseObject({}), answer: () => ({}) });

/** The outside services that the app uses: remote settings, and a collector of what it reports. */
export const services = {
  'GET /simulator/config': page({ answer: ({ world }) => world.switches }),
  'POST /simulator/telemetry/v1/logs': signals,
  'POST /simulator/telemetry/v1/traces': signals,
} satisfies Endpoints;
