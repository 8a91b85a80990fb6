/*
 * Starts the theme provider with different stored flags and checks the first frame, the final look
 * and the flag left in the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { keyValueStore } from '@/core/platform/keyValueStore';

import { CustomTheme, useTheme } from './theme';

const seen: boolean[] = [];
function Probe() {
  const { isDark } = useTheme();
  // Recorded on every render, so the first entry is the first frame, even if the look changes
  // later.
  seen.push(isDark);
  return <Text>{isDark ? 'dark' : 'light'}</Text>;
}

// Only the exact text 'true' means dark; 'True' ends light and is rewritten as 'false'.
test.each([
  ['true', 'dark', 'true'],
  ['True', 'light', 'false'],
  [null, 'light', 'false'],
])('a start with the flag %s ends %s, after a light first frame', async (kept, look, left) => {
  await keyValueStore.clear();
  if (kept !== null) await keyValueStore.set('darkMode', kept);
  seen.length = 0;
  await render(
    <CustomTheme>
      <Probe />
    </CustomTheme>,
  );
  await act(async () => {
    await keyValueStore.keys();
  });
  expect(seen[0]).toBe(false);
  expect(screen.getByText(look)).toBeOnTheScreen();
  expect(await keyValueStore.get('darkMode')).toBe(left);
});
