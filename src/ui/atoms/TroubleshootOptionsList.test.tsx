/*
 * Presses the tiles of a rendered row and checks which are selected and whom the press reaches.
 * One test follows a selectable row, the other a plain, disabled one.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/test/renderScreen';

import { TroubleshootOptionsList } from './TroubleshootOptionsList';

/**
 * The list gives each tile its title as testID, so the selection 'a' is read back here as 'A'.
 */
const selected = () =>
  screen.queryAllByRole('radio', { checked: true }).map((tile) => tile.props.testID);

test('a selectable row keeps one tile selected, and tells of it after the tile has acted', async () => {
  // Both callbacks write into one array, so that their order can be checked as well as their
  // arguments.
  const calls: string[] = [];
  const tiles = ['a', 'b'].map((id) => ({
    title: id.toUpperCase(),
    selectionID: id,
    onPress: () => void calls.push(`press ${id}`),
  }));
  await renderScreen(
    <TroubleshootOptionsList
      isSelectable
      tiles={tiles}
      initialSelected="a"
      onChangeSelect={(id, title) => calls.push(`select ${id} ${title}`)}
    />,
  );
  expect(selected()).toEqual(['A']);
  await fireEvent.press(screen.getByText('B'));
  expect([selected(), calls]).toEqual([['B'], ['press b', 'select b B']]);
});

test("a tile's own word wins over the row's, and a plain row selects nothing", async () => {
  const [onPress, onChangeSelect] = [jest.fn(), jest.fn()];
  const tiles = [
    { title: 'A', selectionID: 'a', onPress: () => onPress('a') },
    { title: 'B', selectionID: 'b', onPress: () => onPress('b'), disabled: false },
  ];
  // B's `disabled: false` is spread after the row's `disabled`, so B acts and A does not.
  await renderScreen(<TroubleshootOptionsList disabled {...{ tiles, onChangeSelect }} />);
  for (const title of ['A', 'B']) await fireEvent.press(screen.getByText(title));
  expect([onPress.mock.calls, onChangeSelect.mock.calls, selected()]).toEqual([[['b']], [], []]);
});
