/*
 * Opens the whole app on the result screens and checks what a customer can do there and what is
 * reported. The tests go through the route params and the visible texts, so they cover the tables,
 * the actions and the screen together. Calls are caught at `openExternal`, requests through
 * `sentTo` and analytics at `logEvent`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as links from '@/core/platform/links';
import { analytics } from '@/core/platform/telemetry';
import { openStep } from '@/test/addressChange';
import { openApp, sentTo } from '@/test/openApp';
import { findFaultyResults } from '@/test/resultVisits';

import * as result from '../changeAddressResultTypes';

// The spies sit on shared modules, so without this their calls would leak into the next test.
afterEach(() => jest.restoreAllMocks());

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test('every result, also an unknown one, says something whole and leads on', async () => {
  await openApp();
  await openStep('ChangeAddressConsult');
  await screen.findByText('Endereço ou CEP');
  // Takes the values from the module itself, so a newly exported result type is visited without a
  // change here.
  const types = [...Object.values(result), 'HAS_OPEN_MUDEND'];
  const faults = await findFaultyResults([
    ...types.map((type) => ({
      path: ['ChangeAddressStack', 'ChangeAddressFeedback'],
      params: { type },
    })),
    { path: ['ChangeAddressStack', 'ChangeAddressFeedbackV2'] },
  ]);
  expect(faults).toEqual({});
}, 60_000);

// The second column is what the server should be told. The fibre row confirms with
// `callWithContext`, which sends the context; the cancel row confirms with `dial`, so the empty
// list demands that nothing is sent.
test.each([
  [result.CHANGE_ADDRESS_FIBER_UNAVAILABLE, [{ context: 'changeAddress' }]],
  [result.CHANGE_ADDRESS_CANCEL_SCHEDULE_ERROR, []],
])('the call from %s asks first, and tells the company %j', async (type, contexts) => {
  const dial = jest.spyOn(links, 'openExternal').mockResolvedValue(true);
  const world = await openApp();
  await openStep('ChangeAddressFeedback', { type });
  await press('Ligar pra Zelto');
  // The first press may only open the question. Dialling here would mean that the row skips
  // `callSheet`.
  expect(dial).not.toHaveBeenCalled();
  await press('Prosseguir pra ligação');
  await waitFor(() => expect(dial).toHaveBeenCalledWith(expect.stringMatching(/^tel:/)));
  await waitFor(() =>
    expect(sentTo(world, '/inputcontext').map(({ body }) => body)).toMatchObject(contexts),
  );
});

test('a chat that is the main way on starts with the chat switched off, under the number of the protocol', async () => {
  // The switch is off on purpose: the top button of this row runs `chat` directly and must still
  // open a session.
  const world = await openApp({ switches: { enable_chat: false } });
  await openStep('ChangeAddressFeedback', {
    type: result.NOT_FOUND_COMPLEMENT,
    existingProtocol: { number: '123', date: '26/12/2026' },
  });
  await press('Falar pelo chat');
  await waitFor(() =>
    expect(sentTo(world, '/generateSession')[0]?.body).toMatchObject({
      userFlow: 'ADDRESS_CHANGE',
      existingProtocol: '123',
    }),
  );
});

test("what is done on a result is reported under that result's name, not the route's", async () => {
  await openApp();
  // Set after the app has opened, so events from the start are not recorded.
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const reported = (value: string) =>
    waitFor(() =>
      expect(logEvent).toHaveBeenCalledWith(
        'ja_tem_instalacao_insucesso',
        expect.objectContaining({ value }),
      ),
    );
  // This row spreads the one for installed fibre, so it shares that `screenName`. Its `viewName`
  // shows up in the value of the view event.
  await openStep('ChangeAddressFeedback', {
    type: result.CHANGE_ADDRESS_HAS_FIBER_LEGACY_INSTALLED,
  });
  await reported('visualizou_ja_tem_instalacao_legado');
  await press('Sair');
  await reported('clicou_btn_sair');
});

// The middle column is the `customerOption`, which selects the branch in `byOption`. It stays
// undefined for rows that report the same way for a first booking and a rebooking.
test.each([
  [result.CHANGE_ADDRESS_SPEED_DOWNGRADE, undefined, 'mudanca_endereco_alterar_ligue_1'],
  [result.CHANGE_ADDRESS_PRICE_UPGRADE, undefined, 'mudanca_endereco_alterar_ligue_2'],
  [result.CHANGE_ADDRESS_CANCEL_SCHEDULE_ERROR, undefined, 'cancelar_visita_erro'],
  [
    result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_TRY_AGAIN,
    'agendamento',
    'mudanca_endereco_agendar_erro_1',
  ],
  [
    result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_TRY_AGAIN,
    'reagendamento',
    'reagendar_visita_erro_1',
  ],
  [
    result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_CALL_SPECIALIST,
    'reagendamento',
    'reagendar_visita_erro_2',
  ],
] as const)(
  '%s (%s) reports its view and its exit once, as %s',
  async (type, customerOption, end) => {
    await openApp();
    const logEvent = jest.spyOn(analytics, 'logEvent');
    await openStep('ChangeAddressFeedback', { type, context: { customerOption } });
    await press('Sair');
    const name = `app_ptv_${end}`;
    // Filters on the serialised call, so the name is found as the event and inside the parameters.
    // Comparing the whole list makes a second view or a second exit fail the test.
    expect(logEvent.mock.calls.filter((call) => JSON.stringify(call).includes(name))).toEqual([
      ['screenView', { screen_name: name }],
      [name, { category: name, action: 'btn_sair', label: 'clicou' }],
    ]);
  },
);
