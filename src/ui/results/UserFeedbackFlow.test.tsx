/*
 * Plays the rating prompt through on a rendered screen, with the HTTP client, the store prompt and
 * the analytics event replaced by spies and time run by Jest's fake clock. Each test opens the
 * screen, lets time pass until a sheet is up, presses buttons by their visible names and then
 * compares what was posted or tagged. The waits between presses matter, since one sheet has to go
 * before the next is looked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import * as events from '@/core/analytics/events';
import * as http from '@/core/http/client';
import { container } from '@/core/navigation/navigation';
import { storeReview } from '@/core/platform/storeReview';
import { renderScreen, wait } from '@/test/renderScreen';

import { Sheet, type SheetRef } from '../sheets/Sheet';
import { UserFeedbackFlow } from './UserFeedbackFlow';

const get = jest.spyOn(http, 'get');
const post = jest.spyOn(http, 'post');
const logged = jest.spyOn(events, 'genericClick');
const review = jest.spyOn(storeReview, 'request');
const reviewIsAvailable = jest.spyOn(storeReview, 'isAvailable');

// `clearAllMocks` forgets calls but keeps implementations, so the answers are set anew here;
// otherwise a rejection from one test would reach the next. With the store unavailable by default,
// `review` is not reached unless a test asks for it.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  get.mockResolvedValue({ shouldAskNewFeedback: true });
  post.mockResolvedValue(undefined);
  reviewIsAvailable.mockResolvedValue(false);
});
afterEach(() => jest.useRealTimers());

/**
 * Resolves to the list of tags that the last two tests inspect.
 */
const open = (newTag = false) =>
  renderScreen(
    <UserFeedbackFlow flow="CHANGE_CREDIT_CARD" flowTagCategory="app_cartao" newTag={newTag} />,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** What has been sent to the backend so far. */
const sent = () => post.mock.calls.map(([, options]) => options?.body);
const flow = 'CHANGE_CREDIT_CARD';
const question = 'Você está gostando do aplicativo Portavo?';

// The middle row fixes the rule for failure: when the request is rejected, the question is asked
// all the same.
test.each([
  ['wants to know', async () => ({ shouldAskNewFeedback: true }), true],
  ['cannot be asked', () => Promise.reject(new Error()), true],
  ['has asked lately', async () => ({ shouldAskNewFeedback: false }), false],
])('the question comes when the backend %s', async (_, answer, isAsked) => {
  get.mockImplementation(answer as never);
  await open();
  await wait(350);
  // Absent after 350 ms and present after 450, the question must come up between the two; the
  // early check catches one that appears at once.
  expect(screen.queryByText(question)).toBeNull();
  await wait(100);
  expect(screen.queryByText(question) !== null).toBe(isAsked);
  expect(post).not.toHaveBeenCalled();
});

// The screen is left after 100 ms, before the question is due. On return another 100 ms are
// enough, though a fresh screen still shows nothing at 350.
test('the question does not come up over the next screen, but on the way back', async () => {
  await open();
  await wait(100);
  await act(() => container.navigate('ProductDetail', { startAddressChange: true }));
  await wait(1000);
  expect(screen.queryByText(question)).toBeNull();
  await act(() => container.goBack());
  await wait(100);
  expect(screen.getByText(question)).toBeOnTheScreen();
});

// A foreign sheet opened before the question is due must not hold it back.
test('the question waits for no other sheet', async () => {
  const notice = createRef<SheetRef>();
  await renderScreen(
    <>
      <UserFeedbackFlow flow="CHANGE_CREDIT_CARD" />
      <Sheet ref={notice} />
    </>,
  );
  await act(async () => notice.current?.open());
  await wait(500);
  expect(screen.getByText(question)).toBeOnTheScreen();
});

test('whoever likes the app is thanked, whatever fails', async () => {
  // Without this the store would not be asked at all and the rejection on the next line would go
  // untested.
  reviewIsAvailable.mockResolvedValue(true);
  review.mockRejectedValue(new Error());
  post.mockRejectedValue(new Error());
  await open();
  await wait(500);
  await press('Sim');
  await wait(700);
  expect(review).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual([{ feeling: 'positive', flow }]);
  expect(screen.getByText(/Agradecemos pela/)).toBeOnTheScreen();
});

test('a complaint has 50 characters, is sent again after a failure, and may be given up', async () => {
  await open();
  await wait(500);
  await press('Não muito');
  await wait(500);
  const field = screen.getByLabelText(/Explique resumidamente/);
  const comment = 'a'.repeat(50);
  // `slice(1)` leaves 49 characters, one short of the minimum: the hint stays and pressing the
  // button posts nothing. The full 50 pass.
  await fireEvent.changeText(field, comment.slice(1));
  expect(screen.getByText('49/700')).toBeOnTheScreen();
  expect(screen.getByText('Digite no mínimo 50 caracteres.')).toBeOnTheScreen();
  await press('Enviar');
  expect(post).not.toHaveBeenCalled();

  await fireEvent.changeText(field, comment);
  expect(screen.queryByText(/Digite no mínimo/)).toBeNull();
  post.mockRejectedValue(new Error());
  await press('Enviar');
  await wait(700);
  await press('Tentar novamente');
  await wait(700);
  await press('Fechar');
  await wait(300);
  // Both attempts carry the same text. Closing the error sheet then posts a third entry with an
  // empty message, not the comment.
  const negative = { feeling: 'negative', flow, message: comment };
  expect(sent()).toEqual([
    negative,
    negative,
    { feeling: 'incompleteNegative', flow, message: '' },
  ]);
});

test('closing the question counts as no answer', async () => {
  const tags = await open();
  await wait(500);
  await press('Fechar');
  await wait(300);
  expect(sent()).toEqual([{ feeling: 'ignored', flow }]);
  // The first event comes from the sheet opening, the second from its closing.
  expect(logged.mock.calls).toEqual([
    ['app_cartao', 'modal_voce_esta_gostando', 'app_cartao', 'visualizou'],
    ['app_cartao', 'btn_fechar', 'app_cartao', 'clicou'],
  ]);
  expect(tags).toEqual([
    'view modal_userfeedback_voce_esta_gostando',
    'close modal_userfeedback_voce_esta_gostando',
  ]);
});

// The click on the button is still tagged; only the events under the category are gone.
test('with new tags the category of the screen stays silent', async () => {
  const tags = await open(true);
  await wait(500);
  await act(async () => press('Sim'));
  await wait(700);
  expect(logged).not.toHaveBeenCalled();
  expect(tags).toContain('click modal_userfeedback_voce_esta_gostando_btn_sim');
});
