import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import * as http from '@/core/http/client';
import { container } from '@/core/navigation/navigation';
import * as authentication from '@/core/session/Authentication';
import type { ChatEventsResponse } from '@/core/store/records';
import { renderScreen, wait } from '@/test/renderScreen';
import type { ChatStart } from '@/ui/contact/useChat';

import { ChatMessageScreen } from './ChatMessageScreen';

const get = jest.spyOn(http, 'get');
const post = jest.spyOn(http, 'post');
const MINUTE = 60_000;
const agent = (text: string) => ({ sender: 'agent', text });
const after = <Value,>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, ms, value));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 26, 7, 9) });
  get.mockReset().mockResolvedValue({});
  post.mockReset().mockResolvedValue({});
  jest.spyOn(authentication, 'useAuthentication').mockReturnValue({ userInfo: {} } as never);
});
afterEach(() => jest.useRealTimers());

async function open(start: Partial<ChatStart> = {}) {
  const params = {
    initialMessages: [agent('Oi')],
    protocolNumber: '42',
    pullTime: 3,
    idlenessTime: MINUTE,
    userFlow: 'UPGRADE',
    ...start,
  };
  await renderScreen(
    <ChatMessageScreen navigation={container as never} route={{ params } as never} />,
  );
}
const posted = (name: string) =>
  post.mock.calls.filter(([url]) => url.endsWith(`/${name}`)).map(([, options]) => options?.body);
const answerPost = (name: string, answer: () => Promise<unknown>) =>
  post.mockImplementation((url) => (url.endsWith(`/${name}`) ? answer() : Promise.resolve({})));
const input = () => screen.getByLabelText('Digite sua mensagem...');
const canType = () => input().props.editable;
const lines = () => screen.getAllByTestId('text').map(({ children }) => children[0]);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const leave = () => act(() => container.navigate('AppStack'));

async function write(text: string) {
  await fireEvent.changeText(input(), text);
  await press('Enviar mensagem');
}
async function poll(events: ChatEventsResponse) {
  get.mockResolvedValueOnce(events);
  await wait(3000);
}

describe('polls', () => {
  test('each comes a pause after the last answer, however slow that was', async () => {
    get.mockImplementationOnce(() => after(10_000, {}));
    await open();
    for (const [pause, count] of [
      [2999, 0],
      [1, 1],
      [12_999, 1],
      [1, 2],
      [3000, 3],
    ] as const) {
      await wait(pause);
      expect(get).toHaveBeenCalledTimes(count);
    }
  });

  test('the line counts down with the input shut, and keeps its messages back', async () => {
    await open({ initialMessages: [], initialPosition: 2 });
    expect([lines().at(-1), canType()]).toEqual(['2º', false]);
    await poll({ queuePosition: 1, newMessages: [agent('Cedo')] });
    expect([lines().at(-1), canType()]).toEqual(['1º', false]);
    get.mockRejectedValueOnce(new Error('no network'));
    await wait(3000);
    expect([lines(), canType()]).toEqual([['Em breve, vamos atender você...'], true]);
    await poll({ newMessages: [agent('Oi')], lastStatus: 'AgentTyping' });
    expect(lines().slice(2)).toEqual(['Oi', '07:09', 'Atendente digitando...']);
  });

  test('the place in line and the answers are read out, each once, but not what the customer writes', async () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
    await open({ initialMessages: [], initialPosition: 2 });
    await poll({ newMessages: [agent('Oi'), agent('Tudo bem?')] });
    await write('Sem sinal');
    await poll({ newMessages: [agent('Oi')] });
    const [place, ...answers] = announce.mock.calls.flat();
    expect(place).toMatch(/Seu lugar na fila.*2º/s);
    expect(answers).toEqual(['Oi Tudo bem?', 'Oi']);
  });

  test.each([[[]], [[agent('Tchau')]]])(
    'the end shows, even in the line, under %j, and stops everything',
    async (newMessages) => {
      await open({ initialMessages: [], initialPosition: 2 });
      await poll({ lastStatus: 'ChatEnded', newMessages });
      expect(lines().slice(2, 3 + newMessages.length * 2)).toEqual([
        ...newMessages.flatMap(({ text }) => [text, '07:09']),
        'Atendimento encerrado.',
      ]);
      await wait(5 * MINUTE);
      expect(get).toHaveBeenCalledTimes(1);
      await press('Encerrar conversa');
      expect(screen.getByText('Início')).toBeOnTheScreen();
      expect(posted('endSession')).toHaveLength(0);
    },
  );

  test.each([
    ['between two polls', 1000],
    ['with a poll under way', 4000],
  ])('nothing is sent after the screen has gone %s', async (_, stay) => {
    get.mockImplementation(() => after(2000, { newMessages: [agent('Ainda aí?')] }));
    await open();
    await wait(stay);
    await leave();
    get.mockClear();
    post.mockClear();
    await wait(5 * MINUTE);
    expect([get.mock.calls, post.mock.calls]).toEqual([[], []]);
  });
});

describe('silence', () => {
  test('the customer’s counts from the first message that he leaves unanswered, and ends the conversation once', async () => {
    answerPost('endSession', () => after(3 * MINUTE, {}));
    await open();
    await wait(MINUTE / 2);
    await write('Oi');
    await poll({ newMessages: [agent('Um')] });
    await wait(MINUTE / 2 - 3000);
    await poll({ newMessages: [agent('Dois')] });
    await wait(MINUTE / 2 - 1);
    expect(posted('idleTimeoutWarningEvent')).toHaveLength(0);
    await wait(1);
    expect(posted('idleTimeoutWarningEvent')).toHaveLength(1);
    await wait(MINUTE - 1);
    expect(posted('endSession')).toHaveLength(0);
    await wait(1);
    get.mockClear();
    await wait(2 * MINUTE);
    expect([posted('endSession').length, get.mock.calls]).toEqual([1, []]);
  });

  test('an agent who stays silent is replaced, once a poll has brought no news of him', async () => {
    answerPost('generateSession', () =>
      after(10_000, { protocol: '43', eventsResponse: { newMessages: [agent('Sou outra')] } }),
    );
    await open();
    await write('Alô?');
    await wait(MINUTE);
    await wait(MINUTE - 4000);
    get.mockClear().mockImplementationOnce(() => after(4000, {}));
    await wait(4000);
    await wait(12_000);
    expect([lines().at(-1), canType()]).toEqual([
      expect.stringContaining('Vamos recomeçar'),
      false,
    ]);
    expect(get).toHaveBeenCalledTimes(2);

    await wait(4000);
    expect([lines().at(1), lines().at(-1), canType()]).toEqual([
      'Seu protocolo é: 42.',
      'Sou outra',
      true,
    ]);
    await wait(5 * MINUTE);
    expect(posted('generateSession')).toMatchObject([
      { userFlow: 'UPGRADE', existingProtocol: '42' },
    ]);
    expect(posted('idleTimeoutWarningEvent')).toHaveLength(0);
  });

  test.each<[string, ChatEventsResponse, string]>([
    ['the customer in line', { queuePosition: 2 }, ''],
    ['the customer whose agent types', { lastStatus: 'AgentTyping' }, ''],
    ['the agent who types', { lastStatus: 'AgentTyping' }, 'Alô?'],
    ['the agent whom the customer awaits in line', { queuePosition: 2 }, 'Alô?'],
  ])('%s is not silent', async (_, events, message) => {
    get.mockResolvedValue(events);
    await open();
    if (message) await write(message);
    await wait(3000);
    get.mockRejectedValue(new Error('no network'));
    for (const step of [MINUTE, MINUTE]) await wait(step);
    get.mockResolvedValue(events);
    for (const step of [3000, MINUTE, MINUTE]) await wait(step);
    const sent = ['idleTimeoutWarningEvent', 'endSession', 'generateSession'].flatMap(posted);
    expect(sent).toHaveLength(0);
    get.mockResolvedValue({});
    for (const step of [3000, MINUTE, MINUTE, 3000]) await wait(step);
    expect(posted(message ? 'generateSession' : 'endSession')).toHaveLength(1);
  });

  test('nor is a customer who writes a long message', async () => {
    await open();
    for (const text of ['Há', 'Há uma', 'Há uma semana', 'Há uma semana que']) {
      await wait(MINUTE - 1000);
      await fireEvent.changeText(input(), text);
    }
    expect(posted('idleTimeoutWarningEvent')).toHaveLength(0);
  });

  test('an agent is not replaced before a poll has been answered: his words may be on the way', async () => {
    await open();
    await write('Alô?');
    get.mockRejectedValue(new Error('no network'));
    for (let minutes = 0; minutes < 3; minutes += 1) await wait(MINUTE);
    await poll({ newMessages: [agent('Estou aqui')] });
    expect(lines()).toContain('Estou aqui');
    expect(posted('generateSession')).toHaveLength(0);
  });

  test.each<[string, ChatEventsResponse, number]>([
    ['company', { lastStatus: 'ChatEnded' }, 0],
    ['customer', {}, 1],
  ])('nor once the %s has ended the conversation', async (who, events, endings) => {
    await open();
    await write('Alô?');
    await wait(MINUTE);
    await wait(MINUTE - 1000);
    get.mockImplementation(() => after(2000, events));
    answerPost('endSession', () => after(3000, {}));
    await wait(2000);
    if (who === 'customer') {
      await press('Encerrar conversa');
      await press('Encerrar');
    }
    await wait(MINUTE);
    expect([posted('endSession').length, posted('generateSession').length]).toEqual([endings, 0]);
    expect(screen.queryByTestId('loadingOverlay')).toBeNull();
  });

  test('nobody’s is watched without a period', async () => {
    await open({ idlenessTime: undefined });
    await wait(5 * MINUTE);
    expect(posted('idleTimeoutWarningEvent')).toHaveLength(0);
  });
});

test('a failure marks its own message, which moves to the end when it is sent again', async () => {
  await open({ protocolNumber: undefined });
  post.mockImplementation(async (_, options) => {
    if ((options?.body as { message?: string } | undefined)?.message === ' um ')
      await after(4000, 0).then(() => Promise.reject(new Error('lost')));
  });
  await write(' um ');
  await write('dois');
  await poll({ newMessages: [agent('três')] });
  await wait(MINUTE - 3000);
  const words = () => lines().filter((line) => line !== '07:09');
  expect(words()).toEqual(['Oi', ' um ', 'Mensagem não enviada.', 'Reenviar', 'dois', 'três']);
  await press('Reenviar');
  expect(words()).toEqual(['Oi', 'dois', 'três', ' um ', '07:10']);
  await wait(4000);
  expect(words().slice(3)).toEqual([' um ', '07:10', 'Mensagem não enviada.', 'Reenviar']);
});

test('one signal opens a burst of typing, and one follows five seconds after its last change', async () => {
  const signals = () => [posted('userTyping').length, posted('userNotTyping').length];
  await open();
  await wait(5000);
  expect(signals()).toEqual([1, 1]);
  for (const text of ['a', 'ab', 'abc']) {
    await fireEvent.changeText(input(), text);
    await wait(4999);
  }
  expect(signals()).toEqual([2, 1]);
  await wait(1);
  expect(signals()).toEqual([2, 2]);
});

test('an ending that is answered after the screen has gone leads nowhere', async () => {
  answerPost('endSession', () => after(5000, {}));
  await open();
  await press('Encerrar conversa');
  await wait(300);
  await press('Encerrar');
  await act(() => container.reset({ routes: [{ name: 'ProductDetail' }] }));
  await wait(5000);
  expect(container.getCurrentRoute()?.name).toBe('ProductDetail');
});
