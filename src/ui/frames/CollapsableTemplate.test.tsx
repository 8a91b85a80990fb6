import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CollapsableTemplate } from './CollapsableTemplate';

test.each([
  { y: 90, height: 210, fontSize: 28 },
  { y: 500, height: 120, fontSize: 24 },
  { y: 500, height: 170, fontSize: 24, backFunction: () => {} },
])('scrolled to $y the header is $height high', async ({ y, height, fontSize, backFunction }) => {
  await render(<CollapsableTemplate title="Suporte" backFunction={backFunction} />);
  await fireEvent.scroll(screen.getByTestId('Suporte'), {
    nativeEvent: { contentOffset: { y } },
  });
  await act(async () => {});
  expect(screen.getByTestId('collapsableHeader')).toHaveStyle({ height });
  expect(screen.getByRole('heading', { name: 'Suporte' })).toHaveStyle({ fontSize });
});
