import { act } from '@testing-library/react-native';

import { container, type Inside } from '@/core/navigation/navigation';
import { setTimers } from '@/core/store/fixoraSlice';
import type { FixoraTimers } from '@/core/store/records';
import { store } from '@/core/store/store';

import { wait } from './renderScreen';

/** Each tick is armed by the drawing of the one before. */
export async function pass(seconds: number) {
  for (let half = 0; half < seconds * 2; half++) {
    await wait(500);
    await act(() => new Promise((resolve) => setImmediate(resolve)));
  }
}
export const settle = () => pass(0.5);
const short = { regionFail: 4, networkDiagnostic: 4, signalOptm: 4, autoReboot: 4 };

/** Opens a screen of the diagnosis above the tabs. */
export async function open(params: Inside, timers: FixoraTimers = short) {
  store.dispatch(setTimers(timers));
  const diagnosis = { name: 'FixoraOptions', params: { screen: 'FixoraHomeSub', params } };
  const state = { routes: [{ name: 'TabNavigationStack' }, diagnosis] };
  await act(async () => container.reset({ routes: [{ name: 'AppStack', state }] }));
  await wait(0);
}
