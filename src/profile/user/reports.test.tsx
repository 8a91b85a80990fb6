/*
 * Drives the whole app through a change of e-mail, a password page that fails and a chat, and
 * checks what reaches the vendor's `send`. Each test starts from `openAt`, acts through `press`
 * and `type`, and then reads the recorded calls in two ways: `reported` gives the order of events,
 * and `everything` is searched for private text. The planted secrets are recognisable words such
 * as "segredo", so that a simple search finds them in whatever field they turn up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container, type Inside } from '@/core/navigation/navigation';
import * as browser from '@/core/platform/browser';
import * as vendor from '@/core/platform/vendor';
import { openApp } from '@/test/openApp';

const send = jest.spyOn(vendor, 'send');
const patience = { timeout: 10_000 };
jest.setTimeout(60_000);

/** The business "padaria" opens the app at a screen. */
async function openAt(place: Inside) {
  const world = await openApp({ customer: 'padaria' });
  await screen.findByText('Mais', {}, patience);
  // Drops what the start of the app has sent, so that the lists begin with the screen under test.
  // It has to come after "Mais" is shown and before the reset.
  send.mockClear();
  await act(() => container.reset({ routes: [{ name: 'AppStack', params: place }] }));
  return world;
}
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name }, patience));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label, {}, patience), text);

const everything = () => JSON.stringify(send.mock.calls);
/** The events that go by a category, and the screens that do. */
const reported = () =>
  send.mock.calls.flatMap(([{ name, attributes }]) => {
    if (name === 'screenView') return [attributes.screen_name];
    return attributes.category === undefined
      ? []
      : [`${name} ${attributes.category} ${attributes.action}`];
  });

test('a change of e-mail address is reported step by step, without address and code', async () => {
  const world = await openAt({ screen: 'UserProfileStack' });
  await press('Alterar e-mail');
  await type('E-mail', 'segredo@example.com');
  await type('Confirme seu e-mail', 'segredo@example.com');
  await press('Alterar meu e-mail');
  await screen.findByText('Confirmação de segurança', {}, patience);
  // Has to wait for the code screen, since the pending change is there only once the address was
  // submitted. The search below ignores case because actions are reported in lower case, as
  // `campo_token` shows.
  world.customer('padaria').emailChange!.code = 'XKCODE';
  await type('Digitar código', 'XKCODE');
  await press('Confirmar');
  await screen.findByText('E-mail alterado com sucesso', {}, patience);

  expect(reported()).toEqual([
    'app_ptv_pme_meu_perfil',
    'app_ptv_meu_perfil_alterar_email',
    'app_ptv_meu_perfil_alterar_email_token',
    'ev_ptv_meu_perfil app_ptv_meu_perfil_alterar_email_token campo_token',
    'ev_ptv_meu_perfil app_ptv_meu_perfil_alterar_email_token btn_confirmar',
    'app_ptv_pme_meu_perfil_alterar_email_sucesso',
  ]);
  expect(everything()).not.toMatch(/segredo|xkcode/i);
});

test('a password page that does not open is a failure, of which no report holds the token', async () => {
  // The error carries the whole URL, token included, so a report that copied the failure's message
  // would be caught below.
  const open = jest
    .spyOn(browser, 'openBrowser')
    .mockImplementation((url) => Promise.reject(new Error(url)));
  const world = await openAt({ screen: 'UserProfileStack' });
  world.scripted.add([{ method: 'GET', path: '/password/token', body: { token: 'segredo' } }]);
  await press('Alterar senha');
  await screen.findByText('Ops! Algo deu errado', {}, patience);

  // Shows that the token did reach the browser; without this, not finding it in the reports would
  // prove little.
  expect(open.mock.calls).toEqual([[expect.stringMatching(/segredo$/)]]);
  // The lengths must match too, so a second tracking request would fail the test.
  expect(world.received.filter(({ path }) => path.endsWith('/track'))).toMatchObject([
    { body: { success: false } },
  ]);
  expect(everything()).toContain('clicou_btn_alterar_senha');
  expect(everything()).not.toMatch(/segredo/i);
});

test('a chat is reported without what is said in it', async () => {
  const initialMessages = [{ sender: 'agent', text: 'Qual é o segredo?' }];
  const world = await openAt({
    screen: 'Chat',
    params: { screen: 'ChatMessagesScreen', params: { initialMessages, pullTime: 600 } },
  });
  // Makes the sending fail, so that there is a message to press "Reenviar" on.
  world.scripted.add([{ method: 'POST', path: '/sendMessage', status: 500 }]);
  await type('Digite sua mensagem...', 'Meu segredo');
  await press('Enviar mensagem');
  await press('Reenviar');
  await press('Encerrar conversa');
  await press('Encerrar');
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('HomeScreen'), patience);

  const clicks = ['enviar_mensagem', 'reenviar', 'encerrar_conversa', 'encerrar'];
  // One screen and four clicks make five entries; whatever is reported after the chat has closed
  // is cut off.
  expect(reported().slice(0, 5)).toEqual([
    'app_ptv_pme_chat',
    ...clicks.map((id) => `app_ptv_pme_chat app_ptv_pme_chat btn_${id}`),
  ]);
  expect(everything()).not.toMatch(/segredo/i);
});
