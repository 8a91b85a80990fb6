/*
 * Books repairs at the simulated company and checks what becomes of an offer and its periods.
 * `offer` has to come before `book`, since a booking is judged against the offer that is open at
 * that moment. The customer's history shows whether a repair was really opened.
 */
import { signIn } from './testClient.ts';
import { World } from './world.ts';

async function customer() {
  // A fixed clock keeps the test independent of the day on which it runs.
  const world = new World({ now: '2026-10-15T12:00:00' });
  const { ask } = await signIn(world);
  const send = async (path: string, body = {}) =>
    (await ask(`POST /customer-care/${path}`, { body: { cdContrato: 'GP0000000001', ...body } }))
      .body;
  const offer = () => send('fixora/repairtimeslot', { isRepairHistoryFlow: false });
  const book = ({ initialIsoDate, finalIsoDate }: Record<string, string>) =>
    send('fixora/repairconfirmschedule', {
      initialIsoDate,
      finalIsoDate,
      phoneOne: '11987654321',
      phoneTwo: '11987654321',
    });
  return { world, send, offer, book };
}

test('a repair is opened by its booking, whose period is offered no more', async () => {
  const { send, offer, book } = await customer();
  const first = await offer();
  const [taken, free] = first.repairSlots[0].timeSlots;
  expect((await send('customerRequests/history')).customerRequests).toEqual([]);
  expect((await book(taken)).protocol.number).toBe(first.repairProtocol.protocol.numero);
  expect((await book(free)).status).toBe('0001'); // the offer is used up
  expect((await send('customerRequests/history')).customerRequests).toMatchObject([
    { reason: 'Reparo', status: 'Em andamento' },
  ]);
  // The new offer lacks the booked period. Booking it now fails because of the period itself, not
  // for want of an open offer.
  expect((await offer()).repairSlots[0].timeSlots).toEqual([free]);
  expect((await book(taken)).status).toBe('0001');
});

test('an offer lapses after its time', async () => {
  const { world, offer, book } = await customer();
  const { repairSlots, expirationTime } = await offer();
  // `pass` counts in days and the offer in seconds, hence the division: 600 seconds would be 600 /
  // 86,400, about 0.007 of a day.
  world.pass(expirationTime / 86_400);
  expect((await book(repairSlots[0].timeSlots[0])).status).toBe('0001');
});
