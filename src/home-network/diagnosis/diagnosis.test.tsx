/*
 * Tests the end of a password change on real screens and the real store: where the polls lead,
 * where each answer leads, and which tags are reported. Every test first opens the app with
 * networks, then shows one screen inside the diagnosis stack, presses buttons and reads the route,
 * the store or the tags.
 */
import { act, screen } from '@testing-library/react-native';

import type { RouteName } from '@/core/navigation/navigation';
import { setTimers } from '@/core/store/fixoraSlice';
import { networkDevicesSuccess } from '@/core/store/networkDevicesSlice';
import { store } from '@/core/store/store';
import {
  answerPolls,
  bodiesSent,
  openWithNetworks,
  pass,
  press,
  route,
  show,
  watchTags,
} from '@/test/wifiScreens';
import { paths } from '@/ui/icons/paths';

const showInDiagnosis = (name: RouteName, params?: object) =>
  show(['FixoraOptions', 'FixoraHomeSub', name], params);
const ssid = 'ZELTO-4F2A';

// The first row has to outlast "1000", a failed request and "9998" before "0000" brings success.
// "0003" and "0001" end it at the first poll, and five times "1000" uses up the timer of 5 set
// below.
test.each([
  [['1000', 'fails', '9998', '0000'], 'newPasswordSuccess'],
  [['0003'], 'newPasswordVerification'],
  [['0001'], 'newPasswordVerification'],
  [['1000', '1000', '1000', '1000', '1000'], 'newPasswordVerification'],
])('polls answered %j lead to %s', async (polls, type) => {
  const { world, networks } = await openWithNetworks();
  await act(() => store.dispatch(setTimers({ changePassword: 5 })));
  answerPolls(world, polls);
  await showInDiagnosis('FixoraPasswordLoading', { network: networks[0] });
  // Goes past the limit of 5, so that a poll too many would show up in the count below.
  await pass(7);
  expect(route().params).toEqual({ type, ssid });
  // As many requests as prepared answers: polling goes on up to the last one and then stops, after
  // one for "0003" and after four for the first row.
  expect(bodiesSent(world, '/fixorastatus')).toHaveLength(polls.length);
});

test.each([
  [
    'newPasswordSuccess',
    { name: 'FixoraConfirmationStep', params: { type: 'newPasswordAttempt', ssid } },
  ],
  ['newPasswordAttempt', { name: 'GenericErrorFbScreen', params: { context: 'fixora' } }],
  ['newPasswordVerification', { name: 'NetworkList' }],
])('"Não consegui" on %s marks nothing and leads on', async (type, next) => {
  await openWithNetworks();
  await showInDiagnosis('FixoraConfirmationStep', { type, ssid });
  await press('Não consegui');
  expect(route()).toMatchObject(next);
  // With no data the optional chain gives undefined, which is not false, so this also requires the
  // list to be there still.
  expect(store.getState().networkDevices.data?.some(({ isReseted }) => isReseted)).toBe(false);
});

// What counts is whether another network is left to try. The first two entries share one name, so
// only the third offers a different one.
test.each([
  [3, 'NetworkList'],
  [2, 'GenericErrorFbScreen'], // two bands of one name
  [0, 'GenericErrorFbScreen'],
])('with %d networks, "Ainda não" leads to %s', async (count, next) => {
  const { networks } = await openWithNetworks();
  const { gpon } = store.getState().networkDevices;
  // The gpon is read from the store and handed back, so that only the list of networks changes.
  await act(() => store.dispatch(networkDevicesSuccess(networks.slice(0, count), gpon)));
  await showInDiagnosis('FixoraConfirmationStep', { type: 'newPasswordSuccess', ssid });
  await press('Deu certo');
  await press('Ainda não');
  expect(route().name).toBe(next);
});

test('the list draws what it is told of a network, however little', async () => {
  await openWithNetworks();
  // The first network lacks its band, the second its name and devices; the cast lets these through
  // the types. The second is then listed by its band, with 0 devices.
  const sparse = [
    { wifiIndex: 1, ssid: 'Casa', devices: [{ icon: 'toaster' }] },
    { wifiIndex: 2, frequencyBand: '5GHz' },
  ];
  await act(() =>
    store.dispatch(networkDevicesSuccess(sparse as never, store.getState().networkDevices.gpon)),
  );
  await showInDiagnosis('NetworkList');
  await press(/^Casa ?1 dispositivos/);
  await press(/^5GHz ?0 dispositivos/);
  // The single device, with "toaster" as its icon, is expected to be drawn with the devices path,
  // once.
  expect(screen.container.queryAll(({ props }) => props.d === paths.devices)).toHaveLength(1);
  expect(screen.getByText(/Não há dispositivos conectados/)).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: 'Alterar senha dessa rede' })).toHaveLength(2);
});

test('after a new password, the question about the internet reports the tags of the step too', async () => {
  await openWithNetworks();
  await showInDiagnosis('FixoraConfirmationStep', { type: 'newPasswordSuccess', ssid });
  const tags = watchTags();
  await press('Deu certo');
  await press('Ainda não');
  // Drops the tags that begin with "visualizou_" or "fechou_". The view reported by the step stays
  // in, as its label carries no such prefix.
  expect(tags().filter((tag) => !/^(visualizou|fechou)_/.test(String(tag)))).toEqual([
    'btn_deu_certo',
    'screen_view_etapa_5_senha_alterada_sucesso',
    'modal_internet_voltou_a_funcionar?',
    'clicou_modal_internet_voltou_funcionar_btn_nao', // from the sheet
    'clicou_modal_internet_voltou_funcionar_btn_nao', // from the step
    'btn_ainda_nao',
  ]);
});
