/*
 * Offers one event for each condition that a diagnosis can find. An event replaces the condition
 * of the world's lines, so just one holds at a time.
 */
import { type Condition, conditions, linesOf, WAIT_SECONDS } from '../company/line.ts';
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

/**
 * Built from the keys of `conditions`, so a new one there gets its event here. The cast restores
 * the key names that `fromEntries` loses.
 */
const events = Object.fromEntries(
  (Object.keys(conditions) as Condition[]).map((condition) => [
    condition,
    (world: World) => void (linesOf(world).condition = condition),
  ]),
) as Record<Condition, (world: World) => void>;

export const line = {
  title: 'What a diagnosis finds',
  events,
  notes: (world) => [
    `Now: ${linesOf(world).condition}. Each wait lasts ${WAIT_SECONDS} seconds at most.`,
    'An overdue bill blocks the line (maria, helena, lucas); an open repair ends the diagnosis (tiago).',
  ],
} satisfies Topic;
