/*
 * Takes the dialog through failed and successful retries, a retry that is still pending, and the
 * call button. `openSheet` renders it and opens it through its ref, and `press` finds a button by
 * its name and lets the sheet's timers run. Fake timers are set up before each test, so the waits
 * cost no real time.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import * as callCompany from '@/core/contact/callCompany';
import { container } from '@/core/navigation/navigation';
import { renderScreen, wait } from '@/test/renderScreen';

import {
  NetworkErrorDialogOrganism,
  type NetworkErrorDialogOrganismProps,
} from './NetworkErrorDialogOrganism';
import type { SheetRef } from './Sheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Hands back `open` as well, because a press on a button closes the sheet and the next round needs
 * it open again.
 */
async function openSheet(props: Omit<NetworkErrorDialogOrganismProps, 'refRBSheet'>) {
  const sheet = createRef<SheetRef>();
  const tags = await renderScreen(<NetworkErrorDialogOrganism {...props} refRBSheet={sheet} />);
  const open = () => act(async () => sheet.current?.open());
  await open();
  return { tags, open };
}
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  // 300 outlasts the 250 ms that `closeThenAct` waits before it runs an action.
  await wait(300);
};

const retry = 'Tentar novamente';
const later = 'Ok, vou tentar mais tarde';
const call = 'Ligar pra Zelto';
const chat = 'Chat com atendente';

test.each([
  ['without a limit', {}, [retry]],
  ['none allowed', { attemptsRetryTimes: 0 }, [later, call]],
  ['two allowed', { attemptsRetryTimes: 2 }, [later, call]],
  ['two allowed, with a chat', { attemptsRetryTimes: 2, chatButton: true }, [later, chat, call]],
  ['three allowed', { attemptsRetryTimes: 3 }, [retry]],
  ['an action for the end', { maxAttemptsFunction: () => {} }, [call]],
])('what two failed retries leave: %s', async (_, settings, expected) => {
  const { open } = await openSheet({ ...settings, onPressPrimary: async () => false });
  // Stops early once the retry button is gone: with none allowed the body never runs, with two
  // allowed it runs twice.
  for (let failure = 0; failure < 2 && screen.queryByText(retry); failure += 1) {
    await press(retry);
    await open();
  }
  // The count catches a button too many, which the search by name would miss.
  expect(screen.getAllByRole('button')).toHaveLength(expected.length);
  for (const name of expected) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});

test('a retry that succeeds restores the allowance; the action for the end runs once', async () => {
  const onPressPrimary = jest.fn(async () => false);
  const maxAttemptsFunction = jest.fn();
  const { open } = await openSheet({ onPressPrimary, maxAttemptsFunction });
  // Failures in a row go 1, 0, 1, 2, so the end comes only with the fourth press. If the success
  // did not reset the count, the third press would be the second failure and the check in the
  // fourth round would fail.
  for (const isDone of [false, true, false, false]) {
    expect(maxAttemptsFunction).not.toHaveBeenCalled();
    onPressPrimary.mockResolvedValueOnce(isDone);
    await press(retry);
    await open();
  }
  expect(maxAttemptsFunction).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(retry)).toBeNull();
});

test('a sheet that is open again when its last retry fails changes in place, and only its buttons close it', async () => {
  let fail = () => {};
  // The promise stays pending until the test calls `fail`, which each press on the button points
  // at its own promise.
  const onPressPrimary = () => new Promise<boolean>((resolve) => (fail = () => resolve(false)));
  const { open } = await openSheet({ onPressPrimary, attemptsRetryTimes: 1 });
  await press(retry);
  // Opened while the retry is still pending, so the retry button is there until `fail` settles it.
  await open();
  expect(screen.getByText(retry)).toBeOnTheScreen();
  await act(async () => fail());
  expect(screen.queryByText(retry)).toBeNull();

  // The option lets the query find the mask even where it is hidden from screen readers.
  await fireEvent.press(screen.getByTestId('sheetMask', { includeHiddenElements: true }));
  await wait(300);
  await press(later);
  expect(container.getCurrentRoute()?.name).toBe('AppStack');
});

// Without a `tagId` the default prefix is used and the caller's own tag function runs; with one,
// the prefix changes and that function stays silent.
test.each([
  [undefined, 'modal_falha_de_conexao_btn_ligar_zelto', 1],
  ['modal_boleto', 'modal_boleto_btn_ligar_zelto', 0],
])('the call leads home and is tagged: %s', async (tagId, tag, ownTags) => {
  // Replaced so that no real dialer is asked for, and restored below for the next row.
  const dial = jest.spyOn(callCompany, 'openDeviceDialer').mockResolvedValue(true);
  const onPressSecondaryTag = jest.fn();
  const { tags } = await openSheet({ tagId, onPressSecondaryTag, attemptsRetryTimes: 0 });
  await press(call);
  expect(dial).toHaveBeenCalledTimes(1);
  expect(tags).toContain(`click ${tag}`);
  expect(onPressSecondaryTag).toHaveBeenCalledTimes(ownTags);
  expect(container.getCurrentRoute()?.name).toBe('AppStack');
  dial.mockRestore();
});
