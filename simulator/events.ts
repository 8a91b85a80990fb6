/*
 * Merges the events of all topics into one table, from which come both the schema that checks an
 * event's name and the function that runs it on a world.
 */
import { z } from 'zod';

import type { Topic } from './topic.ts';
import { addressChange } from './topics/addressChange.ts';
import { cancellation } from './topics/cancellation.ts';
import { identity } from './topics/identity.ts';
import { line } from './topics/line.ts';
import { payments } from './topics/payments.ts';
import { profile } from './topics/profile.ts';
import { time } from './topics/time.ts';
import { visits } from './topics/visits.ts';
import { wifi } from './topics/wifi.ts';
import type { World } from './world.ts';

const byName = {
  time,
  payments,
  identity,
  profile,
  visits,
  addressChange,
  cancellation,
  line,
  wifi,
};
export const topics: Topic[] = Object.values(byName);

type Topics = typeof byName;
export type CompanyEvent = { [Name in keyof Topics]: keyof Topics[Name]['events'] }[keyof Topics];

/**
 * The table is flat, so event names must be unique across topics: a later topic would replace an
 * earlier one's event of the same name.
 */
const events: Topic['events'] = Object.assign({}, ...topics.map((topic) => topic.events));
export const companyEvent = z.strictObject({
  event: z.enum(Object.keys(events) as CompanyEvent[]),
});

export const happen = (world: World, event: CompanyEvent) => events[event]?.(world);
