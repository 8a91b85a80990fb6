import { act, screen } from '@testing-library/react-native';

import { setTimers } from '@/core/store/fixoraSlice';
import { store } from '@/core/store/store';
import {
  answerPolls,
  bodiesSent,
  openWithNetworks,
  pass,
  press,
  route,
  show,
} from '@/test/wifiScreens';

import {
  getPreviousChangeNetInfoAsyncStorage,
  setPreviousChangeNetInfoAsyncStorage,
} from './previousChange';

const scopes = {
  check: { scope: 'verificarnomerede', context: 'changePass' },
  password: { scope: 'AlterarSenha', context: 'changePass' },
  name: { scope: 'trocarnomerede', context: 'changeName' },
};

/** A wait of four seconds, shortly after a password has been changed. */
async function openWait(kind: keyof typeof scopes, params = {}) {
  const { world, networks } = await openWithNetworks();
  await setPreviousChangeNetInfoAsyncStorage(true);
  await act(() => store.dispatch(setTimers({ networkList: 4 })));
  await show(['ChangeNetwork', 'ChangeNetworkDiag'], {
    ...scopes[kind],
    networks: networks.slice(0, kind === 'name' ? 1 : 3),
    ...params,
  });
  return world;
}

const outcome = () => (route().params as { type?: string } | undefined)?.type ?? route().name;

test.each([
  ['check', ['0000'], 'ChangeNetworkList', true],
  ['check', ['1000', '1000'], 'ChangeNetworkList', true],
  ['check', ['9999'], 'CHECK_NETWORK_NAME_FAIL', false],
  ['check', ['0003', 'fails'], 'CHECK_NETWORK_NAME_FAIL', false],
  ['password', ['fails', '1000'], 'CHANGE_NETWORK_PASS_SUCCESS', true],
  ['password', ['0001'], 'CHANGE_NETWORK_TOTAL_FAIL', false],
  ['password', ['9998 Falha na troca: 1,2,3'], 'CHANGE_NETWORK_TOTAL_FAIL', false],
  ['password', ['9998 Falha na troca: 7'], 'CHANGE_NETWORK_TOTAL_FAIL', false],
  ['password', ['9998 2,3'], 'CHANGE_NETWORK_TOTAL_FAIL', false],
  ['name', ['1000', '1000'], 'CHANGE_NETWORK_NAME_SUCCESS', false],
  ['name', ['9998 Falha: 1', '0003'], 'CHANGE_NETWORK_TOTAL_FAIL', false],
  // The phone itself was on the Wi-Fi that has changed.
  ['password', ['1000', 'unanswered'], 'CHANGE_NETWORK_UNCONFIRMED', false],
  ['name', ['unanswered', 'unanswered'], 'CHANGE_NETWORK_UNCONFIRMED', false],
] as const)('%s, answered %j, ends in %s', async (kind, polls, expected, sparesNextCheck) => {
  const world = await openWait(kind);
  answerPolls(world, [...polls]);
  await pass(6);
  expect(outcome()).toBe(expected);
  expect(bodiesSent(world, '/fixorastatus')).toHaveLength(polls.length);
  expect(await getPreviousChangeNetInfoAsyncStorage()).toBe(sparesNextCheck);
});

test('blanks between the failed indexes do not make a network count as changed', async () => {
  answerPolls(await openWait('password'), ['9998 Falha na troca: 2, 3 : ONT']);
  await pass(3);
  expect(route().params).toMatchObject({
    networks: { success: 'ZELTO-4F2A 2.4GHz', error: 'ZELTO-4F2A 5GHz, Visitas 2.4GHz' },
  });
  expect(await getPreviousChangeNetInfoAsyncStorage()).toBe(false);
});

test.each([{ status: 500 }, { merge: { networks: [] } }])(
  'a check whose networks are answered %j has failed',
  async (answer) => {
    const world = await openWait('check');
    answerPolls(world, ['0000']);
    world.scripted.add([{ method: 'POST', path: '/wificonnecteddevices', ...answer }]);
    await pass(3);
    expect(outcome()).toBe('CHECK_NETWORK_NAME_FAIL');
  },
);

test('a late failure does not take the place of a success', async () => {
  const world = await openWait('password');
  answerPolls(world, ['9999'], 4000);
  answerPolls(world, ['0000']);
  await pass(8);
  expect(screen.getByText('Nome das redes:')).toBeOnTheScreen();
  expect(await getPreviousChangeNetInfoAsyncStorage()).toBe(true);
});

test('after leaving, an answer does nothing and no poll follows', async () => {
  const world = await openWait('password');
  answerPolls(world, ['9999'], 4000);
  await pass(2);
  await press('Sair');
  await press('Sair');
  await pass(6);
  expect(route().name).toMatch(/^Fixora(Stack|HomeScreen)$/);
  expect(bodiesSent(world, '/fixorastatus')).toHaveLength(1);
});
