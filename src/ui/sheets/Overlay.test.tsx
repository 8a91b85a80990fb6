/*
 * Checks when `LoadingOverlay`, drawn through `OverlayOutlet`, sends the screen reader its event:
 * after the pending timers have run, not with the render itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { LoadingOverlay } from './LoadingOverlay';
import { OverlayOutlet } from './Overlay';

test('the screen reader is led into an overlay once the phone has drawn it, and not after it has gone', async () => {
  jest.useFakeTimers();
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const App = ({ isLoading }: { isLoading: boolean }) => (
    <OverlayOutlet>
      <Text>Tela</Text>
      <LoadingOverlay isVisible={isLoading} />
    </OverlayOutlet>
  );
  await render(<App isLoading />);
  expect(screen.getByTestId('loadingOverlay')).toBeOnTheScreen();
  expect(lead).not.toHaveBeenCalled();
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(lead).toHaveBeenCalledTimes(1);

  // Hidden, shown and hidden again before any timer runs: the event of that short showing must be
  // dropped, so the count stays at one.
  await screen.rerender(<App isLoading={false} />);
  await screen.rerender(<App isLoading />);
  await screen.rerender(<App isLoading={false} />);
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(lead).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
