/*
 * Sets the conditions under which visits of technicians are offered, rebooked or refused, on all
 * accounts of the world at once.
 */
import type { Account } from '../company/model.ts';
import { visitsOf } from '../company/visits.ts';
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

/**
 * The change is laid over what is there, so several conditions can hold together until
 * `visitsAreAsUsual` clears its three. A key given as undefined is copied too, which is how
 * `offersLapse` wipes the end of an offer.
 */
const everywhere = (change: Account['visits']) => (world: World) =>
  world.accounts().forEach((account) => Object.assign(visitsOf(account), change));

export const visits = {
  title: 'Visits of technicians',
  events: {
    technicianLeaves: everywhere({ isTechnicianOnWay: true }),
    repairsAreBlocked: everywhere({ isBlocked: true }),
    allPeriodsAreTaken: everywhere({ areAllPeriodsTaken: true }),
    offersLapse: everywhere({ offerEnds: undefined }),
    visitsAreAsUsual: everywhere({
      isTechnicianOnWay: false,
      isBlocked: false,
      areAllPeriodsTaken: false,
    }),
  },
  notes: () => [
    'These act on whoever has signed in. "tiago" has a repair for each way that it can stand.',
    'An offer of periods holds for ten minutes; a booking after that is refused.',
  ],
} satisfies Topic;
