import { z } from 'zod';

import { customerNames, customers } from './company/customers.ts';
import { check } from './endpoint.ts';
import { scriptedAnswer } from './scripted.ts';
import { type World, type WorldOptions, worldOptions } from './world.ts';

type Control = { world: World; body: unknown; reset: (options: WorldOptions) => void };

/** What a tester asks of a world; kept out of its log. */
export const control: Record<string, (call: Control) => Response> = {
  'POST /simulator/reset'({ body, reset }) {
    reset(check(worldOptions, body ?? {}, 'body'));
    return Response.json({});
  },

  'POST /simulator/answers'({ world, body }) {
    world.scripted.add(check(z.array(scriptedAnswer), body, 'body'));
    return Response.json({});
  },

  'GET /simulator/requests': ({ world }) => Response.json(world.received),

  'GET /simulator/customers': () =>
    Response.json(customerNames.map((name) => ({ name, about: customers[name].about }))),
};
