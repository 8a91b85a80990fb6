/*
 * Checks how booking and fetching periods behave when the server refuses, fails or leaves
 * something out. Each test scripts the answers first and then opens the step directly, so that the
 * earlier screens need not be walked through.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { openStep } from '@/test/addressChange';
import { openApp, sentTo } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const path = '/scheduleTimeSlot';
/**
 * The local hours are three behind the ISO times: 08:00 is 11:00 UTC.
 */
const slot = {
  initialHour: '08:00',
  finalHour: '12:00',
  initialIsoDate: '2027-03-05T11:00:00.000Z',
  finalIsoDate: '2027-03-05T15:00:00.000Z',
};
const date = {
  weekDay: 'Sex',
  date: '05/03',
  dateFull: 'Sexta-feira, 5 de março',
  timeSlots: [slot],
};
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * Answers are used in the order given, one for each booking sent. Phones and period are filled in
 * beforehand, as the screen takes them from its route.
 */
async function confirm(...answers: object[]) {
  const world = await openApp();
  world.scripted.add(answers.map((answer) => ({ method: 'POST', path, ...answer })));
  await openStep('ChangeAddressScheduleConfirmation', {
    customerOption: 'agendamento',
    addressId: 'ADDR-R5-10',
    data: { date, slot, phoneOne: '11987654321', phoneTwo: '11987654321' },
    infoList: [],
  });
  await press('Confirmar visita');
  return world;
}

test('a booking without a protocol is a success all the same', async () => {
  await confirm({ body: { status: '0000' } });
  await screen.findByText('Sexta-feira, 5 de março');
  expect(screen.queryByText(/Protocolo/)).toBeNull();
});

test("a fault of the company's system allows no second try", async () => {
  // The same status without `CRM` would allow another try, as no refusal came before.
  await confirm({ body: { status: '0001', errorType: 'CRM' } });
  expect(await screen.findByText('Erro no agendamento')).toBeOnTheScreen();
});

test('a request that fails is sent again as it was, and does not count as a refusal', async () => {
  const world = await confirm({ status: 500 }, { body: { status: '0001' } });
  await press('Tentar novamente');
  // This text belongs to the result that still allows a try. Had the failure with status 500
  // counted as a refusal, the `0001` after it would have led to the specialist.
  await screen.findByText('Não foi possível confirmar a visita de instalação');
  const [first, second] = sentTo(world, path);
  expect(second?.body).toEqual(first?.body);
});

test('periods that cannot be fetched three times lead to people who can help', async () => {
  const world = await openApp();
  // Three failures cover the first request and the two retries below.
  world.scripted.add([{ method: 'POST', path: '/getTimeSlots', status: 500, times: 3 }]);
  await openStep('ChangeAddressAgeWarning', {
    customerOption: 'agendamento',
    addressId: 'ADDR-R5-10',
  });
  // The button stays disabled until the box is ticked.
  await fireEvent.press(await screen.findByRole('checkbox'));
  await press('Agendar visita');
  for (const sent of [2, 3]) {
    await press('Tentar novamente');
    // Waiting for the count keeps the next press from coming before the retry has been sent.
    await waitFor(() => expect(sentTo(world, '/getTimeSlots')).toHaveLength(sent));
  }
  await waitFor(() =>
    expect(container.getCurrentRoute()).toMatchObject({
      name: 'SchedulingErrorMaxAttemptsFbScreen',
      params: { context: { scope: 'changeAddress', error: true } },
    }),
  );
}, 20_000);
