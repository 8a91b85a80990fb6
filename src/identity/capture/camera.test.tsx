import { act, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Alert, Linking } from 'react-native';

import { container } from '@/core/navigation/navigation';
import { requestCameraPermission, takePhoto } from '@/core/platform/camera';
import { deleteCopy } from '@/core/platform/files';
import { renderScreen } from '@/test/renderScreen';

import { CameraView } from './CameraView';
import { ConfirmIdentityTakePhotoTemplate } from './ConfirmIdentityTakePhotoTemplate';
import { useCamera } from './useCamera';

jest.mock('@/core/platform/files');
jest.mock('@/core/platform/camera', () => ({
  requestCameraPermission: jest.fn(),
  hasCameraPermission: async () => false,
  takePhoto: jest.fn(),
  CameraPreview: () => null,
}));

test('the shutter recovers from a failure, takes one photo at a time, and deletes one that comes too late', async () => {
  const late = Promise.withResolvers<string>();
  jest.mocked(requestCameraPermission).mockResolvedValue('granted');
  jest.mocked(takePhoto).mockRejectedValueOnce(new Error('busy')).mockReturnValue(late.promise);
  const onPhoto = jest.fn();
  await renderScreen(
    <ConfirmIdentityTakePhotoTemplate title="Selfie" typeCamera="front" onPhoto={onPhoto} />,
  );
  for (let presses = 0; presses < 3; presses++)
    await userEvent.press(screen.getByText('Tirar foto'));
  expect(takePhoto).toHaveBeenCalledTimes(2);

  await act(() => container.goBack());
  await act(async () => late.resolve('late.jpg'));
  expect(onPhoto).not.toHaveBeenCalled();
  expect(jest.mocked(deleteCopy).mock.calls).toEqual([['late.jpg']]);
});

test('after a refusal, trying again leads to the settings of the system', async () => {
  jest.mocked(requestCameraPermission).mockResolvedValue('denied');
  const alert = jest.spyOn(Alert, 'alert');
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const Camera = () => <CameraView {...useCamera({ isFetch: true })} cameraRef={createRef()} />;
  await renderScreen(<Camera />);
  await userEvent.press(screen.getByText('Tentar novamente'));
  const buttons = alert.mock.lastCall?.[2];
  expect(openSettings).not.toHaveBeenCalled();
  await act(async () => buttons?.find(({ text }) => text === 'Abrir Configurações')?.onPress?.());
  expect(openSettings).toHaveBeenCalledTimes(1);
});
