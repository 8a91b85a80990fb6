/*
 * Shows a toast through `showToast` with `ToastHost` mounted, and checks both ways it can go: by
 * itself within 3000 ms on the fake clock, or at a press.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { showToast, ToastHost } from './Toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast goes after its time, or at a press', async () => {
  await render(<ToastHost />);
  await act(async () => showToast('Copiado'));
  expect(screen.getByText('Copiado')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText('Copiado')).toBeNull();

  // No time is advanced by hand here, so the press has to remove it.
  await act(async () => showToast('Copiado'));
  await userEvent.press(screen.getByText('Copiado'));
  expect(screen.queryByText('Copiado')).toBeNull();
});
