/*
 * Offers one event for each way in which a change of the Wi-Fi can turn out, taken from the list
 * of conditions.
 */
import {
  setWifiCondition,
  type WifiCondition,
  wifiConditionOf,
  wifiConditions,
} from '../company/wifi.ts';
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

export const wifi = {
  title: 'Changes of the Wi-Fi',
  events: Object.fromEntries(
    wifiConditions.map((condition) => [
      condition,
      (world: World) => setWifiCondition(world, condition),
    ]),
  ) as Record<WifiCondition, (world: World) => void>,
  // Worked out on each call, so "Now" names the condition that holds at that moment.
  notes: (world) => [
    `Now: ${wifiConditionOf(world)}.`,
    'ana has three networks at "Casa" and one at "Praia"; joao has none.',
  ],
} satisfies Topic;
