/*
 * Covers the history screen and the cancelling of the visit in the running app: which buttons a
 * status offers, what a retry repeats and how a cancellation ends. `openMove` starts the app for a
 * customer with a visit under way and returns that request; the tests then open a screen with
 * params of their own, so titles and reasons can vary. Failures are scripted by path, before the
 * button is pressed.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { openStep } from '@/test/addressChange';
import { openApp, sentTo } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const [reschedule, cancel] = ['Reagendar visita', 'Cancelar solicitação'];

/** One of the changes of address that "tiago" has a visit for. */
async function openMove(isSwitchedOn = true) {
  const world = await openApp({
    customer: 'tiago',
    switches: {
      enable_change_address_cancel: isSwitchedOn,
      enable_change_address_rescheduling: isSwitchedOn,
    },
  });
  // This is the backend's own record and not a copy, so a test can read the changed steps from it
  // after the cancelling.
  const move = world
    .accounts()
    .flatMap(({ requests }) => requests)
    .find(({ steps }) => steps?.at(-1)?.status === 'in_progress')!;
  return { world, move, protocolNumber: move.protocol };
}

const openTimeline = (protocolNumber: string, title = 'Solicitação confirmada') =>
  openStep('ChangeAddressStatusHistory', {
    protocolNumber,
    addressChangeTimelineData: [
      { title, movementDate: '', description: '', circleStyle: 'filled' },
    ],
  });

test.each([
  ['Pendência Cliente', true, [reschedule, cancel]],
  ['Pendência Cliente', false, []],
  ['Pendência Técnica', true, [cancel]],
  ['Solicitação concluída', true, []],
  ['Solicitação cancelada', true, []],
])('"%s", switched on: %s, offers %j', async (title, isSwitchedOn, buttons) => {
  await openTimeline((await openMove(isSwitchedOn)).protocolNumber, title);
  await screen.findByText(title);
  // Filtering keeps the order of the pair, so the expected lists have to name rescheduling before
  // cancelling.
  expect([reschedule, cancel].filter((button) => screen.queryByText(button))).toEqual(buttons);
});

test.each([
  [reschedule, '/getWorkOrderStatus', /Instruções pro agendamento/],
  [cancel, '/cancelRescheduling', /pode ser feita por telefone/],
])('"%s" that has failed is what the retry repeats', async (button, path, next) => {
  const { world, protocolNumber } = await openMove();
  // Used up by the first request, so the repeated one gets a normal answer. Both must go to the
  // same path, which shows that the retry picked the action that had failed.
  world.scripted.add([{ method: 'POST', path, status: 500 }]);
  await openTimeline(protocolNumber);
  await press(button);
  await press('Tentar novamente');
  await screen.findByText(next);
  expect(sentTo(world, path).map(({ status }) => status)).toEqual([500, 200]);
});

describe('the cancelling of the visit', () => {
  async function cancelVisit(status?: number) {
    const { world, move, protocolNumber } = await openMove();
    // Without a `status` the request succeeds.
    world.scripted.add([{ method: 'POST', path: '/cancelSchedule', status }]);
    await openStep('ChangeAddressCancelScheduleScreen', {
      protocolNumber,
      cancellationReasons: [{}, { valor: 'A mudança foi adiada' }],
    });
    // No reason has been chosen yet.
    expect(await screen.findByRole('button', { name: 'Confirmar cancelamento' })).toBeDisabled();
    await press('Selecione o motivo');
    await press('A mudança foi adiada');
    await press('Confirmar cancelamento');
    // The page's own button has the same title, so the one in the sheet is found by its test id.
    await fireEvent.press(await screen.findByTestId('bottomSheetDialogPrimary'));
    return move;
  }

  test('sends the reason and ends the timeline', async () => {
    const move = await cancelVisit();
    await screen.findByText('Recebemos seu pedido de cancelamento');
    expect(screen.getByText(/^Protocolo/)).toBeOnTheScreen();
    expect(move.steps?.at(-1)?.status).toBe('canceled');
  });

  test('that fails says so, and keeps the protocol for a chat', async () => {
    const move = await cancelVisit(500);
    await screen.findByText(/cancelar o agendamento/);
    // This is the protocol of the move itself, since a failed request brings no new one.
    expect(container.getCurrentRoute()?.params).toMatchObject({ existingProtocol: move.protocol });
  });
});
