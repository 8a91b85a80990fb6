import { act, cleanup, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { renderScreen } from '@/test/renderScreen';

import { type CameraHandle, CameraPreview, takePhoto } from './camera';

jest.mock('expo-camera', () => {
  const { Component, createElement } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    CameraView: class extends Component {
      takePictureAsync = async () => ({ uri: 'photo.jpg' });
      override render = () => createElement(View, { ...this.props, testID: 'camera' });
    },
  };
});

test('a camera takes photos from its start to its end, and is asked for none before and after', async () => {
  const cameraRef = createRef<CameraHandle>();
  await renderScreen(<CameraPreview position="front" cameraRef={cameraRef} />);
  expect(await takePhoto(cameraRef.current)).toBeUndefined();
  await act(async () => screen.getByTestId('camera').props.onCameraReady());
  expect(await takePhoto(cameraRef.current)).toBe('photo.jpg');
  await cleanup();
  expect(await takePhoto(cameraRef.current)).toBeUndefined();
});
