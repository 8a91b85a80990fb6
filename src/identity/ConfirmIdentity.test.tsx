/*
 * Tests the identity context through its hook: looking up an analysis, opening the matching
 * screen, and keeping or deleting photos. Requests run through the real client with a replaced
 * `fetch`, and `deleteCopy` is mocked so that deletions can be read from its calls. Navigation is
 * a mock too, which shows the chosen screen.
 */
import { act, renderHook } from '@testing-library/react-native';

import { client } from '@/core/http/client';
import { deleteCopy } from '@/core/platform/files';

import { ConfirmIdentity, PhotoType, useConfirmIdentity } from './ConfirmIdentity';
import { confirmIdentityCheckCpf } from './services/identityServices';

jest.mock('@/core/platform/files');
beforeEach(() => jest.mocked(deleteCopy).mockClear());
// Undoes the fake clock of the date test, even when that test fails.
afterEach(() => jest.useRealTimers());
/**
 * Flattens the argument lists of the calls into one list of paths, in order of deletion.
 */
const deleted = () => jest.mocked(deleteCopy).mock.calls.flat();
const isFocused = () => true;

/**
 * Answers each request with the same status and body until it is called again. The returned array
 * is empty at first and fills as requests go out.
 */
function answer(status: number, body: object | null) {
  const requests: Request[] = [];
  client.defaults.adapter = 'fetch';
  client.defaults.env = {
    fetch: async (input, init) => {
      requests.push(new Request(input, init));
      return Response.json(body, { status });
    },
  };
  return requests;
}

/**
 * Gives the live `result`, so `current` has to be read again after each change.
 */
const render = async () =>
  (await renderHook(useConfirmIdentity, { wrapper: ConfirmIdentity })).result;
/**
 * Built from local time, with months counted from 0, so it reads as 9 August, 07:05 in whatever
 * time zone the tests run.
 */
const receivedDate = new Date(2026, 7, 9, 7, 5).toISOString();

test.each([
  ['APPROVED', 'ConfirmIdentityAnalysisSuccess'],
  ['IN_PROGRESS', 'ConfirmIdentityAnalysisInProgress'],
  ['REJECTED_OTHER', 'ConfirmIdentityAnalysisRejectOthers'],
  ['REJECTED_FRAUD', 'ConfirmIdentityAnalysisRejectFraud'],
  ['EXPIRED', 'ConfirmIdentityInstructionsInitial'],
])('an analysis that is %s opens %s', async (analysisResult, screen) => {
  const requests = answer(200, { analysisResult, receivedDate });
  const state = await render();
  const navigate = jest.fn();
  await act(() => state.current.onVerifyConditionStatus('529.982.247-25', { navigate, isFocused }));
  expect(requests[0]?.headers.get('userId')).toBe('52998224725');
  expect(navigate.mock.calls).toEqual([['ConfirmIdentityStack', { screen }]]);
  expect(state.current).toMatchObject({ document: '52998224725', dateStatus: '09/08 | 07:05' });
});

// The 500 answer stays in place for both calls, the status look-up and the CPF check.
test('without an answer the customer sends his photos anew, and no CPF counts as known', async () => {
  answer(500, {});
  const state = await render();
  const navigate = jest.fn();
  await act(() => state.current.onVerifyConditionStatus('52998224725', { navigate, isFocused }));
  const screen = 'ConfirmIdentityInstructionsInitial';
  expect(navigate.mock.calls).toEqual([['ConfirmIdentityStack', { screen }]]);
  expect(await confirmIdentityCheckCpf('529.982.247-25')).toEqual({ valid: false });
});

test('a new photo keeps the others until all are cleared', async () => {
  const state = await render();
  // Both functions come from the first render and are used after later ones. The second photo
  // still keeps the first because each update builds on the current state.
  const { setPhoto, clearPhotos } = state.current;
  await act(() => setPhoto(PhotoType.DOCUMENT_FRONT, 'front.jpg'));
  await act(() => setPhoto(PhotoType.SELFIE, 'me.jpg'));
  const photos = { photoDocumentFront: 'front.jpg', photoDocumentVerse: '', photoSelfie: 'me.jpg' };
  expect(state.current.photos).toEqual(photos);
  await act(clearPhotos);
  expect(Object.values(state.current.photos)).toEqual(['', '', '']);
  // The side that was never photographed holds an empty path, which is not passed to `deleteCopy`.
  expect(deleted()).toEqual(['front.jpg', 'me.jpg']);
});

test('a photo is deleted when another takes its place, and all are when another CPF is looked up', async () => {
  answer(200, {});
  const state = await render();
  const lookUp = (cpf: string) =>
    act(() => state.current.onVerifyConditionStatus(cpf, { navigate: jest.fn(), isFocused }));
  await lookUp('52998224725');
  // Setting "sharp.jpg" a second time must not delete it, as the path is still in use.
  for (const photo of ['blurred.jpg', 'sharp.jpg', 'sharp.jpg'])
    await act(() => state.current.setPhoto(PhotoType.DOCUMENT_VERSE, photo));
  // The same CPF with punctuation comes down to the same digits, so the photos stay.
  await lookUp('529.982.247-25');
  expect(deleted()).toEqual(['blurred.jpg']);

  await lookUp('11144477735');
  expect(state.current.photos.photoDocumentVerse).toBe('');
  expect(deleted()).toEqual(['blurred.jpg', 'sharp.jpg']);
});

test.each([null, '', 'ontem'])('a date %p counts as now', async (date) => {
  // `advanceTimers` lets the fake clock run on with real time, so that the awaited request is not
  // held up by stopped timers.
  jest.useFakeTimers({ now: new Date(2026, 11, 24, 18, 30), advanceTimers: true });
  answer(200, { analysisResult: 'IN_PROGRESS', receivedDate: date });
  const state = await render();
  const navigation = { navigate: jest.fn(), isFocused };
  await act(() => state.current.onVerifyConditionStatus('52998224725', navigation));
  expect(state.current.dateStatus).toBe('24/12 | 18:30');
});

test('a look-up does nothing once a newer one has begun or its screen is no longer in front', async () => {
  answer(200, {});
  const state = await render();
  const [older, newer, left] = [jest.fn(), jest.fn(), jest.fn()];
  const lookUp = state.current.onVerifyConditionStatus;
  await act(async () => {
    // The second call begins before the first has its answer, which makes the first one outdated.
    await Promise.all([
      lookUp('11144477735', { navigate: older, isFocused }),
      lookUp('52998224725', { navigate: newer, isFocused }),
    ]);
    // This look-up is the newest, so it is the lost focus alone that stops it, and the document
    // stays that of the second call.
    await lookUp('11144477735', { navigate: left, isFocused: () => false });
  });
  expect([older, newer, left].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 0]);
  expect(state.current.document).toBe('52998224725');
});
