/*
 * Lets a tester move the phone between its own network and a foreign one, and tells which
 * customers show which case of a cancellation. The events write a mark into the world, and
 * `isInOwnNetwork` reads it.
 */
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

/**
 * The key of the mark. Only its presence counts; the value stored with it is not looked at.
 */
const FOREIGN = 'the phone is in a foreign network';

export const isInOwnNetwork = (world: World) => !world.issued.has(FOREIGN);

export const cancellation = {
  title: 'Cancellation',
  events: {
    phoneJoinsForeignNetwork: (world) => void world.issued.set(FOREIGN, true),
    phoneJoinsOwnNetwork: (world) => void world.issued.delete(FOREIGN),
  },
  notes: (world) => [
    `The phone is in ${isInOwnNetwork(world) ? 'its own' : 'a foreign'} network; that counts only with "enable_cancel_product_only_on_zelto_connection".`,
    'A fine: ana at "Casa", nina (trial), maria and paulo (both overdue). No offer: ana at "Praia", nina. The "Escritório" of carla is being cancelled already.',
    'What is cancelled stays until "ordersAreDone".',
  ],
} satisfies Topic;
