/*
 * Checks through presses on two rows that opening one leaves the other open, and that closing one
 * leaves the other alone.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Accordion } from './Accordion';

test('the rows of an accordion open and close on their own', async () => {
  await render(
    <Accordion
      items={['Modem', 'Cabo']}
      keyOf={(item) => item}
      label={(item) => item}
      header={(item) => <Text>{item}</Text>}
      body={(item) => <Text>{`Sobre ${item}`}</Text>}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Modem' }));
  await userEvent.press(screen.getByRole('button', { name: 'Cabo' }));
  // Asking for `expanded: true` is a check in itself: the query throws if opening the second row
  // had closed the first.
  await userEvent.press(screen.getByRole('button', { name: 'Modem', expanded: true }));
  // `queryByText` answers null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Sobre Modem')).toBeNull();
  expect(screen.getByText('Sobre Cabo')).toBeOnTheScreen();
});
