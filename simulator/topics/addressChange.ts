/*
 * Describes for a tester how to bring about each outcome of a move, by customer, street and house
 * number. It has no events of its own; the two that its notes name belong to the topics of visits
 * and time.
 */
import { streets } from '../company/addressBook.ts';
import type { Topic } from '../topic.ts';

export const addressChange = {
  title: 'Change of address',
  events: {},
  // One line comes from each street in the address book, so the list follows that book by itself.
  notes: () => [
    '"ana" can move; "maria" owes a bill, "padaria" has telephony, the "Escritório" of "carla" a blocking order, "tiago" an open change and a timeline for each status.',
    ...streets.map(({ found, about }) => `${found.streetName}: ${about}.`),
    'The last digit of the house number is the verdict: 0 fibre is available; 1 no fibre; 2 slower plans; 3 dearer plans; 4 installed already; 5 being installed; 6 an old installation; 7 an agent settles the plan; 8 and 9 as 2 and 3, without plans on offer.',
    '"technicianLeaves" ends rebooking and cancelling; "ordersAreDone" moves the contract to the new address.',
  ],
} satisfies Topic;
