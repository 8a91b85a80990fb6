import { act, renderHook } from '@testing-library/react-native';

import { client } from '@/core/http/client';

import { ConfirmIdentity, PhotoType, useConfirmIdentity } from './ConfirmIdentity';
import { confirmIdentityCheckCpf } from './identityServices';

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

const render = async () =>
  (await renderHook(useConfirmIdentity, { wrapper: ConfirmIdentity })).result;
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
  await act(() => state.current.onVerifyConditionStatus('529.982.247-25', { navigate }));
  expect(requests[0]?.headers.get('userId')).toBe('52998224725');
  expect(navigate.mock.calls).toEqual([['ConfirmIdentityStack', { screen }]]);
  expect(state.current).toMatchObject({ document: '52998224725', dateStatus: '09/08 | 07:05' });
});

test('without an answer the customer sends his photos anew, and no CPF counts as known', async () => {
  answer(500, {});
  const state = await render();
  const navigate = jest.fn();
  await act(() => state.current.onVerifyConditionStatus('52998224725', { navigate }));
  const screen = 'ConfirmIdentityInstructionsInitial';
  expect(navigate.mock.calls).toEqual([['ConfirmIdentityStack', { screen }]]);
  expect(await confirmIdentityCheckCpf('529.982.247-25')).toEqual({ valid: false });
});

test('a new photo keeps the others until all are cleared', async () => {
  const state = await render();
  const { setPhoto, clearPhotos } = state.current;
  await act(() => setPhoto(PhotoType.DOCUMENT_FRONT, 'front.jpg'));
  await act(() => setPhoto(PhotoType.SELFIE, 'me.jpg'));
  const photos = { photoDocumentFront: 'front.jpg', photoDocumentVerse: '', photoSelfie: 'me.jpg' };
  expect(state.current.photos).toEqual(photos);
  await act(clearPhotos);
  expect(Object.values(state.current.photos)).toEqual(['', '', '']);
});
