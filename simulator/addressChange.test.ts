import { happen } from './events.ts';
import { signIn } from './testClient.ts';
import { World } from './world.ts';

const up = '/up-cross-down/addressChange';
const scheduling = 'POST /customer-care/scheduling';

test.each([
  ['as Latin-1', 'São Bento'],
  ['as UTF-8', Buffer.from('São Bento').toString('latin1')],
  ['percent-encoded', 'S%C3%A3o%20Bento'],
  ['by its postal code', '13076300'],
])('a street is found %s', async (_, address) => {
  const { ask } = await signIn(new World());
  const { body } = await ask(`GET ${up}/getPartialAddresses`, { headers: { address } });
  expect(body.addresses).toMatchObject([{ streetName: 'Avenida São Bento' }]);
});

test('a booking opens the one order that, once done, has moved the contract', async () => {
  const world = new World();
  const { ask } = await signIn(world);
  const visit = { activityType: 'addressChangeScheduling', addressId: 'ADDR-R1-120' };
  async function book() {
    const { slots } = (await ask(`${scheduling}/getTimeSlots`, { body: visit })).body;
    const { initialIsoDate, finalIsoDate } = slots[0].timeSlots[0];
    const phones = { phoneOne: '11987654321', phoneTwo: '11987654321' };
    const body = { ...visit, ...phones, initialIsoDate, finalIsoDate };
    return (await ask(`${scheduling}/scheduleTimeSlot`, { body })).body;
  }

  const { protocol } = await book();
  expect(await book()).toMatchObject({ status: '0001', errorType: 'CRM' });
  happen(world, 'ordersAreDone');

  const history = await ask('GET /customer-care/customerRequests/addressChangeHistory', {
    headers: { protocol: protocol.number },
  });
  expect(history.body.addressChangeHistory).toMatchObject(
    ['draft', 'in_progress', 'finished'].map((repairStatus) => ({ repairStatus })),
  );
  const { contracts } = (await signIn(world)).answer.initialInfo;
  expect(contracts[0].addressFull).toBe('Rua das Flores, 120 - Campinas - SP');
});
