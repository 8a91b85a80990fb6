import { getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

import type * as Links from './links';

jest.mock('expo-linking', () => ({ getLinkingURL: jest.fn() }));

test.each([
  { run: 'begun from its icon', kept: null, first: null, launch: null },
  { run: 'begun by a link', kept: 'a', first: 'a', launch: 'a' },
  { run: 'woken by a link behind a web page', kept: 'b', first: null, launch: 'b' },
  { run: 'begun by a link and woken by another', kept: 'b', first: 'a', launch: 'b' },
  { run: 'left and opened anew by another link', kept: 'a', first: 'a', now: 'b', launch: 'b' },
])('the launch link of a run that was $run', async ({ kept, first, now = first, launch }) => {
  jest.mocked(getLinkingURL).mockReturnValue(kept);
  const initial = jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(first);
  let links!: typeof Links;
  jest.isolateModules(() => (links = require('./links')));
  initial.mockResolvedValue(now);
  expect(await links.getLaunchLink()).toBe(launch);
});
