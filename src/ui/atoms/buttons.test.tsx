/*
 * Renders the buttons and links one by one, presses them and reads what happened from one shared
 * log. The mocked analytics writes the tag into it and `onPress` writes 'pressed', so a single
 * comparison proves both the calls and their order. The log is emptied before each test.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import {
  ButtonBlack,
  ButtonHyperLink,
  ButtonHyperLinkV2,
  ButtonOutlineV2,
  ButtonPrimary,
  ButtonPrimaryV2,
  ButtonRed,
  ButtonSecondary,
  ButtonWithDivider,
  ButtonWithIconV2,
  ButtonYellow,
} from './buttons';
import { HyperlinkText, Link, LinkWithIcon, LinkWithIconV2 } from './links';

const calls: string[] = [];
// The factory touches `calls` only when a tag is sent, long after the modules have loaded.
jest.mock('@/core/analytics/Analytics', () => ({
  useAnalytics: () => ({ tagClick: (tag: string) => calls.push(tag) }),
}));
const onPress = () => calls.push('pressed');
// Empties the array in place, because the mock and `onPress` keep hold of this very array.
beforeEach(() => calls.splice(0));

const own = { title: 'pagar conta', tagId: 'btn_pagar', onPress };
/**
 * Controls built on `ButtonBase` are expected under a name with a capital first letter; the others
 * keep the title as given.
 */
const capital = 'Pagar conta';
const tagged = ['btn_pagar'];
// Each row gives a label, the control, its accessible name and the tags expected before 'pressed'.
// An empty list means that the press sends no tag, as with `tagId=""`.
test.each<[string, draw: () => ReactElement, name: string, tags: string[]]>([
  ['Primary', () => <ButtonPrimary {...own} />, capital, tagged],
  ['Primary with an empty tag', () => <ButtonPrimary {...own} tagId="" />, capital, []],
  ['Secondary', () => <ButtonSecondary {...own} />, capital, tagged],
  ['HyperLink', () => <ButtonHyperLink {...own} />, capital, tagged],
  ['Yellow', () => <ButtonYellow {...own} />, capital, tagged],
  ['Black', () => <ButtonBlack {...own} />, capital, tagged],
  ['Red', () => <ButtonRed title={own.title} onPress={onPress} />, capital, []],
  ['PrimaryV2', () => <ButtonPrimaryV2 {...own} />, own.title, tagged],
  ['HyperLinkV2', () => <ButtonHyperLinkV2 {...own} />, own.title, tagged],
  ['OutlineV2', () => <ButtonOutlineV2 {...own} />, own.title, tagged],
  ['WithIconV2', () => <ButtonWithIconV2 {...own} />, own.title, tagged],
  [
    'WithDivider',
    () => <ButtonWithDivider item={own} handleClick={onPress} />,
    own.title,
    ['btn_pagar conta'],
  ],
  ['HyperlinkText', () => <HyperlinkText onPress={onPress} />, 'Meu Perfil', []],
  ['Link', () => <Link {...own} />, own.title, tagged],
  ['LinkWithIcon', () => <LinkWithIcon {...own} textContent={own.title} />, own.title, tagged],
  ['LinkWithIconV2', () => <LinkWithIconV2 {...own} />, own.title, tagged],
])(
  '%s can be found by its name, and tags its press before it acts',
  async (_, draw, name, tags) => {
    await render(draw());
    // `queryByRole` gives null where there is no such button, so the search goes on to links;
    // `getByRole` then fails the test if neither is found.
    const control = screen.queryByRole('button', { name }) ?? screen.getByRole('link', { name });
    await userEvent.press(control);
    expect(calls).toEqual([...tags, 'pressed']);
  },
);

test('a disabled button neither tags nor acts', async () => {
  await render(<ButtonPrimary {...own} disabled />);
  await userEvent.press(screen.getByRole('button', { disabled: true }));
  expect(calls).toEqual([]);
});

test('the caption under a round button acts without a tag', async () => {
  await render(<ButtonWithIconV2 {...own} />);
  // The caption is hidden from accessibility, so the query has to ask for hidden elements.
  await fireEvent.press(screen.getByText(own.title, { includeHiddenElements: true }));
  expect(calls).toEqual(['pressed']);
});
