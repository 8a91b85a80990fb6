/*
 * Checks the styles that the text components end up with, and which contents draw nothing. The
 * first two rows of the table pin down how `style` is merged with the settings, the others the
 * defaults of each kind of text.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { MainTitleText, MessageText, SimpleText, SubtitleText, TitleText } from './texts';

// Each object names just the properties that matter to its row. In the first, `lineHeight: 28` and
// the red are lost because colour and typography are laid over `style`, while the margin stays. In
// the second, the later margin of 2 replaces 1, the padding survives, and null and false are
// skipped.
test.each<[string, draw: () => ReactElement, object]>([
  [
    'what its settings do not say, a style cannot say either',
    () => <SimpleText textContent="a" style={{ lineHeight: 28, color: 'red', marginBottom: 20 }} />,
    { lineHeight: undefined, color: 'black', marginBottom: 20, textDecorationLine: 'none' },
  ],
  [
    'styles in lists are merged in their order',
    () => (
      <SimpleText
        textContent="a"
        style={[{ margin: 1, padding: 1 }, [{ margin: 2 }, null], false]}
      />
    ),
    { margin: 2, padding: 1 },
  ],
  [
    'a title',
    () => <TitleText textContent="a" bold color="#FF0000" />,
    { fontSize: 32, fontFamily: 'SimplonBP-Medium', color: '#FF0000' },
  ],
  [
    'a subtitle',
    () => <SubtitleText textContent="a" />,
    { fontSize: 18, fontWeight: '500', color: '#121212' },
  ],
  [
    'a message',
    () => <MessageText textContent="a" fontSize={12} />,
    { fontSize: 12, lineHeight: 24, fontWeight: 'normal', color: '#121212' },
  ],
  ['a bold message', () => <MessageText textContent="a" subtitleBold />, { fontWeight: 'bold' }],
  [
    'a bold message with a weight',
    () => <MessageText textContent="a" subtitleBold fontWeight="500" />,
    { fontWeight: '500' },
  ],
  [
    'a headline',
    () => <MainTitleText textContent="a" customFontFamily="SimplonBP-Bold" />,
    { fontFamily: 'SimplonBP-Bold', letterSpacing: -1 },
  ],
])('%s', async (_, draw, style) => {
  await render(draw());
  expect(screen.getByText('a')).toHaveStyle(style);
});

// The number 0 counts as no content, just like an empty string.
test.each(['', 0, null, undefined, false] as const)('%p draws nothing', async (content) => {
  await render(<SimpleText textContent={content} />);
  expect(screen.toJSON()).toBeNull();
});
