/*
 * Runs `useChat` in a mounted screen with `post` replaced, and judges it by where the navigation
 * ends, what the sheet says and which routes were posted to. `openChat` mounts the host and
 * answers a box that holds the hook's result. Fake timers drive the slow answers and the half
 * second before the sheet opens.
 */
import { act, screen } from '@testing-library/react-native';
import { useRef } from 'react';

import * as http from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import { container } from '@/core/navigation/navigation';
import * as authentication from '@/core/session/Authentication';
import { renderScreen, wait } from '@/test/renderScreen';

import { ChatNotAvailableDialogOrganism } from '../sheets/ChatNotAvailableDialogOrganism';
import type { SheetRef } from '../sheets/Sheet';
import { useChat } from './useChat';

const { URL } = ENV_CONSTANTS;
const post = jest.spyOn(http, 'post');
const userInfo = { nome: 'Ana Souza Lima', isCompany: false };

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset();
  jest.spyOn(authentication, 'useAuthentication').mockReturnValue({ userInfo } as never);
});
afterEach(() => jest.useRealTimers());

/** A screen with a chat; answers what its `useChat` gives at the moment. */
async function openChat() {
  // A box and not the result itself, because the hook gives new functions and state with each
  // render.
  const latest: { chat?: ReturnType<typeof useChat> } = {};
  function Host() {
    const sheet = useRef<SheetRef>(null);
    const chat = useChat(sheet);
    return (
      <ChatNotAvailableDialogOrganism
        refRBSheet={sheet}
        titleMessage={chat.notAvailabilityMessageTitle}
        message={chat.notAvalabilityMessage}
        onClickCallSpecialist={() => {}}
        onBsStateChange={() => {
          // The tests rely on this having run by the time `openChat` returns, as its `Required`
          // cast claims.
          latest.chat = chat;
        }}
      />
    );
  }
  await renderScreen(<Host />);
  return latest as Required<typeof latest>;
}

const available = { isChatAvailable: true, pullTime: 3, idlenessTime: 60_000 };
/**
 * Without `eventsResponse` the hook opens no conversation, even if an agent is available.
 */
const answer = (availability: object, eventsResponse?: object) => ({
  availabilityResponse: availability,
  eventsResponse,
  protocol: '2024001',
});

// Zero and a missing value fare alike, since neither is greater than 0: the pause becomes 5
// seconds and the silence is not watched.
test.each([
  [available, { pullTime: 3, idlenessTime: 60_000 }],
  [{ isChatAvailable: true }, { pullTime: 5, idlenessTime: undefined }],
  [
    { ...available, pullTime: 0, idlenessTime: 0 },
    { pullTime: 5, idlenessTime: undefined },
  ],
])(
  'a conversation opens alone, and is never polled without a pause: %j',
  async (times, expected) => {
    const latest = await openChat();
    post.mockResolvedValue(answer(times, { queuePosition: 2 }));
    await act(() => latest.chat.fetchInitialQueuePosition({ userFlow: 'UPGRADE' }));
    // No other route may remain, so that going back from the chat does not lead to the screen that
    // started it.
    const [route, ...others] = container.getRootState()!.routes;
    expect(others).toEqual([]);
    expect(route).toMatchObject({
      name: 'AppStack',
      params: {
        screen: 'Chat',
        params: {
          screen: 'ChatMessagesScreen',
          params: {
            initialPosition: 2,
            initialMessages: [],
            protocolNumber: '2024001',
            userFlow: 'UPGRADE',
            ...expected,
          },
        },
      },
    });
  },
);

const cannotStart = ['Ops... Algo deu errado', /não conseguimos te/];
const comeBack = 'Volte aqui depois pra falar com a gente por mensagem';
const refusal = (reason: string, message?: string) =>
  answer({ isChatAvailable: false, reason, message });
// The backend's own message is shown only for `OFFICE_HOURS`. `HOLIDAY` is a reason `refusalOf`
// does not know, so the hook leaves its refusal as it was.
test.each([
  ['a failure', new Error(), cannotStart],
  ['nothing', undefined, cannotStart],
  ['no first events', answer(available), cannotStart],
  ['no agent', refusal('AGENT'), cannotStart],
  ['closed', refusal('OFFICE_HOURS', 'Das 8h\nàs 20h'), [comeBack, 'Das 8h\nàs 20h']],
  ['an unknown reason', refusal('HOLIDAY'), [comeBack]],
])('why no conversation starts, half a second after %s', async (_, result, expected) => {
  const latest = await openChat();
  post.mockImplementation(async () => {
    if (result instanceof Error) throw result;
    return result;
  });
  await act(() => latest.chat.fetchInitialQueuePosition({ userFlow: 'UPGRADE' }));
  // The sheet opens 500 ms after the answer: at 450 its button must still be missing, at 550 it
  // must be there.
  await wait(450);
  expect(screen.queryByRole('button')).toBeNull();
  await wait(100);
  for (const text of expected) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ligar pra Zelto' })).toBeOnTheScreen();
});

describe('an answer that takes its time', () => {
  const place = () => container.getCurrentRoute()?.name;
  // The answer takes 2000 ms and `leave` runs before it, so it arrives during the wait of 3000 ms,
  // with another screen in front.
  async function askAndLeave(result: object, leave: () => void) {
    const latest = await openChat();
    post.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 2000, result)));
    // `void` lets `act` return while the request is pending; awaiting it would put off the leaving
    // until after the answer.
    await act(async () => void latest.chat.fetchInitialQueuePosition({ userFlow: 'UPGRADE' }));
    await act(async () => leave());
    await wait(3000);
  }
  // Puts a screen on top and keeps the chat's screen mounted beneath, unlike the `reset` in the
  // first test, which removes it.
  const cover = () => container.navigate('ProductDetail' as never);

  // An empty `eventsResponse` is enough to start a conversation, so it is only the missing screen
  // that stops this one.
  test('leads nowhere once the screen has gone', async () => {
    await askAndLeave(answer(available, {}), () =>
      container.reset({ routes: [{ name: 'ProductDetail' }] }),
    );
    expect(place()).toBe('ProductDetail');
  });

  test('opens the conversation only when the covered screen is in front again', async () => {
    await askAndLeave(answer(available, {}), cover);
    expect(place()).toBe('ProductDetail');
    await act(async () => container.goBack());
    expect(container.getCurrentRoute()).toMatchObject({ params: { screen: 'Chat' } });
  });

  test('tells of a refusal only then, too', async () => {
    await askAndLeave(refusal('AGENT'), cover);
    expect(screen.queryByText('Ops... Algo deu errado')).toBeNull();
    await act(async () => container.goBack());
    // The half second starts only once the screen is in front again, hence another wait after
    // going back.
    await wait(600);
    expect(screen.getByText('Ops... Algo deu errado')).toBeOnTheScreen();
  });

  // Both calls end the session first. `fetchEndSession` begins later and so makes
  // `handleIdleAgent` outdated, which then skips its request for a new agent: two posts to the end
  // route and none to generate a session.
  test('calls no other agent for a customer who has ended the conversation', async () => {
    const latest = await openChat();
    post.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 2000)));
    void latest.chat.handleIdleAgent('UPGRADE', '1');
    await act(async () => void latest.chat.fetchEndSession());
    await wait(3000);
    expect(post.mock.calls).toEqual([[URL.CHAT_END_SESSION], [URL.CHAT_END_SESSION]]);
    expect(place()).toBe('AppStack');
  });
});

test('only a cancellation asks for those who try to keep the customer', async () => {
  const latest = await openChat();
  // With no session in the answer both requests end in a refusal, which does not matter here: only
  // the routes and bodies are compared.
  post.mockResolvedValue(undefined);
  const options = { userFlow: 'Operador_de_Call_Center_Retencao', existingProtocol: '1' } as const;
  await act(() => latest.chat.fetchInitialQueuePosition({ ...options, isCancelling: true }));
  await act(() => latest.chat.fetchInitialQueuePosition(options));
  // `isCancelling` chooses the route and is not sent, so both bodies are the same.
  const body = { visitorName: 'Ana Souza Lima', isCompany: false, ...options };
  expect(post.mock.calls).toEqual([
    [URL.CHAT_GENERATE_CANCELLING_SESSION, { body }],
    [URL.CHAT_GENERATE_SESSION, { body }],
  ]);
});

// A rejection that escaped from any of the three calls would fail the test. In `handleIdleAgent`
// the failed ending also skips the request for a new agent, so it answers undefined.
test('a conversation ends for the customer even when the backend cannot be told', async () => {
  const latest = await openChat();
  post.mockRejectedValue(new Error());
  expect(await latest.chat.handleIdleAgent('UPGRADE', '1')).toBeUndefined();
  await latest.chat.chasitorTyping();
  await act(() => latest.chat.fetchEndSession());
  expect(container.getCurrentRoute()?.name).toBe('AppStack');
});
