import { act, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

/** Presses a button once it is there. */
export const press = async (name: string | RegExp) =>
  userEvent.press(await screen.findByRole('button', { name }));

/** The back button of an Android phone. */
export const pressBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));

/** Lets real time pass. */
export const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
