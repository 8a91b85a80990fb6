import { act, screen } from '@testing-library/react-native';

import { setTimers } from '@/core/store/fixoraSlice';
import { networkDevicesSuccess } from '@/core/store/networkDevicesSlice';
import { store } from '@/core/store/store';
import { wait } from '@/test/renderScreen';
import {
  answerPolls,
  bodiesSent,
  openWithNetworks,
  pass,
  press,
  route,
  show,
  type,
  watchTags,
} from '@/test/wifiScreens';

import { setPreviousChangeNetInfoAsyncStorage } from './previousChange';

const button = (name: string) => screen.getByRole('button', { name });
const ticked = (role: string) =>
  screen.queryAllByRole(role, { checked: true }).map(({ props }) => props.testID);

async function consult(tile: RegExp) {
  await show(['ChangeNetwork', 'ChangeNetworkMain']);
  await press(tile);
  await press('Continuar');
}

describe('the check of the network', () => {
  test.each([
    ['the list of this contract', 3, undefined, true],
    ['an empty list', 0, undefined, false],
    ['the list of another contract', 3, 'GP0000000099', false],
  ])('just after a new password, with %s', async (_, count, other, skipDiagnosis) => {
    const { world, networks } = await openWithNetworks();
    const { gpon } = store.getState().contract.contract!;
    await act(() => store.dispatch(networkDevicesSuccess(networks.slice(0, count), other ?? gpon)));
    await setPreviousChangeNetInfoAsyncStorage(true);
    await consult(/nome/);
    expect(bodiesSent(world, '/verifyNetworkInfo')).toEqual([
      { cdContrato: gpon, skipDiagnosis, context: 'changeName' },
    ]);
    expect(route().name).toBe(skipDiagnosis ? 'ChangeNetworkList' : 'ChangeNetworkDiag');
  });

  test('offers a retry for as long as it is answered without a time to wait', async () => {
    const { world } = await openWithNetworks();
    const answers = [{ body: {} }, { body: { timers: [] } }, { status: 500 }];
    world.scripted.add(
      answers.map((answer) => ({ method: 'POST', path: '/verifyNetworkInfo', ...answer })),
    );
    await consult(/senha/);
    for (const _ of answers) {
      await wait(500);
      await press('Tentar novamente');
    }
    expect(screen.getByText(/Estamos verificando sua Zelto Fibra/)).toBeOnTheScreen();
  });
});

describe('the list', () => {
  test('hands networks on in its own order; "all" follows its own box alone', async () => {
    await openWithNetworks();
    await show(['ChangeNetwork', 'ChangeNetworkList'], { context: 'changePass' });
    await press('Selecionar todas', 'checkbox');
    await press('ZELTO-4F2A 5GHz', 'checkbox');
    expect(ticked('checkbox')).toEqual(['checkbox_select_all', 'checkbox_1', 'checkbox_3']);
    await press('Limpar seleção', 'checkbox');
    expect(button('Continuar')).toBeDisabled();

    await press('Visitas 2.4GHz', 'checkbox');
    await press('ZELTO-4F2A 2.4GHz', 'checkbox');
    await press('Continuar');
    expect(route().params).toMatchObject({ networks: [{ wifiIndex: '1' }, { wifiIndex: '3' }] });
  });

  test('takes one network for a name, and reports the devices of each only once', async () => {
    await openWithNetworks();
    const tags = watchTags();
    await show(['ChangeNetwork', 'ChangeNetworkList']);
    await show(['ChangeNetwork', 'ChangeNetworkList']);
    expect(tags().filter((tag) => String(tag).endsWith('dispositivos'))).toEqual(
      [2, 1, 0].map((count) => `visualizou_${count}_dispositivos`),
    );

    await press('Visitas 2.4GHz', 'radio');
    await press('ZELTO-4F2A 5GHz', 'radio');
    expect(ticked('radio')).toEqual(['radio_button_2']);
    await press('ZELTO-4F2A 5GHz', 'radio');
    expect(button('Continuar')).toBeDisabled();
  });
});

test('a password is sent only when it is valid twice, and a retry takes what is typed by then', async () => {
  const { world, networks } = await openWithNetworks();
  await show(['ChangeNetwork', 'ChangeNetworkSetInfo'], { context: 'changePass', networks });
  await wait(500);
  await press('Continuar');
  const mismatch = () => screen.queryByText('As senhas estão diferentes. Digite de novo');
  expect(button('Alterar senha')).toBeDisabled();

  await type('Confirme a nova senha', 'zelto');
  expect(mismatch()).toBeOnTheScreen();
  await type('Nova senha', 'zelto');
  expect(mismatch()).toBeNull();
  expect(button('Alterar senha')).toBeDisabled();
  await type('Nova senha', 'Zelto@2024');
  expect(button('Alterar senha')).toBeDisabled();
  await type('Confirme a nova senha', 'Zelto@2024');

  const handle = jest.spyOn(world, 'handle');
  const passwords: string[] = [];
  handle.mockImplementation(async (request) => {
    passwords.push((await request.json()).password);
    return Response.json({ status: '9999' }, { status: passwords.length === 1 ? 500 : 200 });
  });
  const fields = ['Nova senha', 'Confirme a nova senha'].map((label) =>
    screen.getByLabelText(label),
  );
  await press('Alterar senha');
  for (const field of fields) await act(() => field.props.onChangeText('Outra@2025'));
  await press('Tentar novamente');
  expect(passwords).toEqual(['Zelto@2024', 'Outra@2025']);
  expect(route().name).toBe('ChangeNetworkDiag');
  expect(JSON.stringify([route(), store.getState()])).not.toContain('Outra@2025');
});

test('a name has 3 to 64 characters of any kind; the second failure offers a diagnosis', async () => {
  const { world, networks } = await openWithNetworks();
  await show(['ChangeNetwork', 'ChangeNetNetName'], { context: 'changeName', networks });
  for (const [name, isValid, showsError] of [
    ['ab', false, true],
    ['', false, false],
    ['a'.repeat(64), true, false],
    [`${'a'.repeat(63)}🙂`, false, true],
    ['   ', true, false],
  ] as const) {
    await type('Nome da rede', name);
    expect({
      name,
      isValid: screen.queryByRole('button', { name: 'Mudar nome', disabled: true }) === null,
      showsError: screen.queryByText('Nome de rede inválido. Digite de novo') !== null,
    }).toEqual({ name, isValid, showsError });
  }

  await act(() => store.dispatch(setTimers({ networkList: 4 })));
  answerPolls(world, ['9999', '9999']);
  await press('Mudar nome');
  await pass(2);
  expect(screen.getByText('Tente mudar o nome de novo.')).toBeOnTheScreen();
  await press('Tentar novamente');
  await press('Visitas 2.4GHz', 'radio');
  await press('Continuar');
  await type('Nome da rede', 'Sala');
  await press('Mudar nome');
  await pass(2);
  expect(screen.getByText(/reinicie a troca do nome da sua rede/)).toBeOnTheScreen();
  expect(bodiesSent(world, '/changenetworkname')).toMatchObject([
    { ssid: '   ', frequencyBand: '2.4GHz', wifiIndex: '1' },
    { ssid: 'Sala', frequencyBand: '2.4GHz', wifiIndex: '3' },
  ]);
  await press('Começar');
  expect(route().name).toBe('FixoraLoadPreDiag');
});

test('a new name that was sent, and whose end nobody awaited, has the next change look again', async () => {
  const { networks } = await openWithNetworks();
  await setPreviousChangeNetInfoAsyncStorage(true);
  await show(['ChangeNetwork', 'ChangeNetNetName'], { context: 'changeName', networks });
  await type('Nome da rede', 'Sala');
  await press('Mudar nome');
  await consult(/senha/);
  expect(route()).toMatchObject({
    name: 'ChangeNetworkDiag',
    params: { scope: 'verificarnomerede' },
  });
});
