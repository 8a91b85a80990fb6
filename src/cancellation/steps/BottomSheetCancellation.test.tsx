/*
 * Checks that the last question ignores a confirmation pressed too soon after it opens, and
 * accepts a later one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { renderScreen, wait } from '@/test/renderScreen';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { BottomSheetCancellation } from './BottomSheetCancellation';

// The waits below run on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second half of a double press cancels nothing', async () => {
  const sheet = createRef<SheetRef>();
  const cancel = jest.fn();
  await renderScreen(
    <BottomSheetCancellation
      refRBSheet={sheet}
      onPressSpeakWithZelto={jest.fn()}
      onPressGiveUpCancellation={jest.fn()}
      onPressConfirmCancellation={cancel}
    />,
  );
  await act(async () => sheet.current?.open());
  await wait(250);
  // The first press comes 250 ms after opening and must not count; the second comes a further
  // second later and must cancel exactly once.
  for (const calls of [0, 1]) {
    await fireEvent.press(screen.getByText('Continuar o cancelamento'));
    await wait(1000);
    expect(cancel).toHaveBeenCalledTimes(calls);
  }
});
