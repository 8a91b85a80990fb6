/*
 * Changes names and passwords of a customer's networks and checks when a change takes effect,
 * fails or is refused. A change is only asked for by the first request; its outcome comes with a
 * later `poll` for the matching step. The condition set by an event decides that outcome, so it is
 * fired before the change.
 */
import { happen } from './events.ts';
import { signIn } from './testClient.ts';
import { World } from './world.ts';

async function atHome() {
  const world = new World();
  const { answer, ask } = await signIn(world);
  const cdContrato = answer.initialInfo.contracts[0].gpon;
  const post = (path: string, body: object) =>
    ask(`POST /customer-care/fixora/${path}`, { body: { cdContrato, ...body } });
  // The step has to fit the change: one name for a renaming, another for a password.
  const poll = async (stepName: string) =>
    (await post('fixorastatus', { stepName, checkNetworkProtocol: true, context: 'changePass' }))
      .body;
  const networks = async () =>
    (await post('wificonnecteddevices', { verificarNomeRede: false, context: '' })).body.networks;
  return { world, post, poll, networks };
}

const password = 'Zelto@2024';
/**
 * Takes from a listed network the fields by which a change names it, and adds the new password.
 */
const named = ({ ssid, mode, frequencyBand, wifiIndex }: Record<string, string>) => ({
  ssid,
  mode,
  frequencyBand,
  wifiIndex,
  password,
});

test.each([
  ['wifiChangesWork', 'Sala'],
  ['everyWifiChangeFails', 'Visitas'],
] as const)('%s: after its poll, a renamed network is called %s', async (event, ssid) => {
  const { world, post, poll, networks } = await atHome();
  happen(world, event);
  await post('changenetworkname', { ssid: 'Sala', frequencyBand: '2.4GHz', wifiIndex: '3' });
  // Index "3" is the third network, at place 2 of the list. Before the poll it still has its old
  // name.
  expect((await networks())[2].ssid).toBe('Visitas');
  await poll('trocarnomerede');
  expect((await networks())[2].ssid).toBe(ssid);
});

test('of several networks the last can fail, and is named; alone it is changed', async () => {
  const { world, post, poll, networks } = await atHome();
  happen(world, 'lastOfSeveralNetworksFails');
  const [first, second] = (await networks()).map(named);
  // Two networks go in one request. The condition strikes the last of them, so the poll names 2.
  await post('changebulkwifipassword', { bulk: true, password, wifidata: [first, second] });
  expect(await poll('AlterarSenha')).toEqual({ vt_status: '9998', vt_detail: 'Falha na troca: 2' });
  // The same network under the same condition, but alone in its request, and now it works.
  await post('changebulkwifipassword', second);
  expect(await poll('AlterarSenha')).toEqual({ vt_status: '0000' });
});

// Each row spoils one field of an otherwise correct change.
test.each([{ wifiIndex: '9' }, { ssid: 'Vizinho' }, { password: 'Fraca2024' }])(
  'a change with %j is refused, and no password is kept',
  async (wrong) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    const { world, post, networks } = await atHome();
    const [network] = (await networks()).map(named);
    expect((await post('changewifipassword', { ...network, ...wrong })).status).toBe(400);
    // Looks through the recorded requests and the warnings for both passwords, since a refusal
    // could easily repeat what it was sent.
    expect(JSON.stringify([world.received, warn.mock.calls])).not.toMatch(/Zelto@2024|Fraca2024/);
  },
);

test('a name that a network never had is refused; the one it had until lately is only a conflict', async () => {
  const { world, post, poll, networks } = await atHome();
  // Keeps the present name for use after the renaming.
  const before = named((await networks())[2]);
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  // The network has never been called "Sala" so far, which makes this a refusal with a reason.
  await post('changewifipassword', { ...before, ssid: 'Sala' });
  expect(world.received.at(-1)).toMatchObject({ status: 400, refused: expect.any(String) });

  await post('changenetworkname', { ssid: 'Sala', frequencyBand: '2.4GHz', wifiIndex: '3' });
  await poll('trocarnomerede');
  // The old name was right until the poll, so the answer is 409, and the request is not recorded
  // as refused.
  expect((await post('changewifipassword', before)).status).toBe(409);
  expect(world.received.at(-1)?.refused).toBeUndefined();
});
