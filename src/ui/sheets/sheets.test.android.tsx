/*
 * Renders sheets, dialogs and the loading overlay inside a screen and checks what they show, what
 * they report and who answers the back button. Opening and closing go through the sheet's ref
 * inside act, and a wait follows wherever an animation or a delay has to pass before the next
 * check. The name of the current route tells whether a back press was taken by a sheet or went on
 * to the navigation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useRef, useState } from 'react';
import { Text } from 'react-native';

import { container } from '@/core/navigation/navigation';
import { pressBack } from '@/test/customer';
import { renderScreen, wait } from '@/test/renderScreen';

import { BottomSheetDialog } from './BottomSheetDialog';
import { DefaultDialogOrganism } from './DefaultDialogOrganism';
import { LoadingOverlay } from './LoadingOverlay';
import { Sheet, type SheetRef } from './Sheet';

// The clock is replaced before anything is rendered, so that the timers which the components start
// belong to the fake one.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Stays 'CallSpecialist' while a sheet or an overlay takes the back press, and turns to 'AppStack'
 * once the press reaches the navigation.
 */
const screenName = () => container.getCurrentRoute()?.name;

/** A sheet that writes down what it reports. */
async function openReporting(props: Partial<Parameters<typeof Sheet>[0]> = {}) {
  const sheet = createRef<SheetRef>();
  // The caller gets this same array, so reports made after the return show up in it too.
  const reports: string[] = [];
  await renderScreen(
    <>
      <Text>Tela</Text>
      <Sheet
        {...props}
        ref={sheet}
        onOpen={() => reports.push('opened')}
        onClose={(reason) => reports.push(`closed: ${reason}`)}
      >
        <Text>Folha</Text>
      </Sheet>
    </>,
  );
  // The ref is filled only by the render above. Every list of reports therefore begins with
  // 'opened', which comes from this call.
  await act(async () => sheet.current!.open());
  return { sheet: sheet.current!, reports };
}

test('an open sheet keeps the screen out of reach until it has gone', async () => {
  const { sheet } = await openReporting();
  expect(screen.getByText('Folha')).toBeOnTheScreen();
  // Queries pass over elements hidden from accessibility, so null means out of reach here, not
  // necessarily unmounted.
  expect(screen.queryByText('Tela')).toBeNull();

  await act(async () => sheet.close());
  // Closing takes time: the content is still there right after the call and has gone 300 ms later.
  expect(screen.getByText('Folha')).toBeOnTheScreen();
  await wait(300);
  expect(screen.queryByText('Folha')).toBeNull();
  expect(screen.getByText('Tela')).toBeOnTheScreen();
});

describe('what is asked of a sheet in a hurry is reported in pairs', () => {
  // Each case holds a title, the calls made on a sheet that is already open, and the complete list
  // of reports, including the first 'opened'.
  const cases: [string, (sheet: SheetRef) => void, string[]][] = [
    ['opened twice', (sheet) => sheet.open(), ['opened']],
    [
      'closed while opening, and once more',
      (sheet) => {
        // The first reason wins; a second close during the same closing adds no report.
        sheet.close('first');
        sheet.close('second');
      },
      ['opened', 'closed: first'],
    ],
    [
      'opened again while closing',
      (sheet) => {
        // Opening during a closing must not swallow the close report, or the host would see two
        // openings in a row.
        sheet.close('first');
        sheet.open();
      },
      ['opened', 'closed: first', 'opened'],
    ],
    [
      'closed, opened and closed at once',
      (sheet) => {
        sheet.close('first');
        sheet.open();
        sheet.close('second');
      },
      ['opened', 'closed: first', 'opened', 'closed: second'],
    ],
  ];
  test.each(cases)('%s', async (_, hurry, expected) => {
    const { sheet, reports } = await openReporting();
    // All calls of a case run within one act, one straight after the other, so the sheet cannot
    // settle between them.
    await act(async () => hurry(sheet));
    await wait(500);
    expect(reports).toEqual(expected);
    // The last report must agree with the screen: a list ending in 'opened' needs the content
    // present, one ending in 'closed: first' needs it gone.
    expect(screen.queryByText('Folha') !== null).toBe(expected.at(-1) === 'opened');
  });
});

test('a dismissal reports how it came about, and one that is not allowed changes nothing', async () => {
  const { sheet, reports } = await openReporting();
  await pressBack();
  await wait(300);
  await act(async () => sheet.open());
  // The mask is looked up anew for each press, hidden elements included, since the default query
  // would pass over it.
  const pressMask = () =>
    fireEvent.press(screen.getByTestId('sheetMask', { includeHiddenElements: true }));
  await pressMask(); // the second press on what has opened the sheet
  await wait(500);
  // The mask press straight after the opening has left no trace; the same press after the wait
  // closes the sheet.
  expect(reports).toEqual(['opened', 'closed: back', 'opened']);
  await pressMask();
  await wait(300);
  expect(reports).toEqual(['opened', 'closed: back', 'opened', 'closed: mask']);

  const firm = await openReporting({ closeOnPressBack: false, closeOnPressMask: false });
  // Without this wait the mask press could be ignored merely for coming too soon, and the test
  // would not prove that closeOnPressMask matters.
  await wait(500);
  await pressBack();
  await pressMask();
  await wait(300);
  expect(firm.reports).toEqual(['opened']);
  // The refused back press is still used up by the sheet: the screen below has not been left.
  expect(screenName()).toBe('CallSpecialist');
});

test('of two sheets the upper one answers, then the lower one, then the screen', async () => {
  // The upper sheet comes first in the tree but is opened last, so the test shows that the order
  // of opening decides, not the place in the tree.
  const lower = createRef<SheetRef>();
  const upper = createRef<SheetRef>();
  await renderScreen(
    <>
      <Sheet ref={upper}>
        <Text>Em cima</Text>
      </Sheet>
      <Sheet ref={lower}>
        <Text>Embaixo</Text>
      </Sheet>
    </>,
  );
  await act(async () => lower.current?.open());
  await act(async () => upper.current?.open());
  expect(screen.getByText('Em cima')).toBeOnTheScreen();
  expect(screen.queryByText('Embaixo')).toBeNull();

  await pressBack();
  await wait(300);
  expect(screen.getByText('Embaixo')).toBeOnTheScreen();
  await pressBack();
  await wait(300);
  expect(screen.queryByText('Embaixo')).toBeNull();
  expect(screenName()).toBe('CallSpecialist');
  // With both sheets gone, the third press is the first to reach the navigation.
  await pressBack();
  expect(screenName()).toBe('AppStack');
});

test('a covered screen can open a sheet; it goes when its screen goes', async () => {
  const { sheet } = await openReporting();
  await act(async () => sheet.close());
  await wait(300);
  // The sheet belongs to the screen that is now covered, yet opening it must show it above the new
  // one.
  await act(async () => container.navigate('ProductDetail', { startAddressChange: true }));
  await act(async () => sheet.open());
  expect(screen.getByText('Folha')).toBeOnTheScreen();

  await act(async () => container.reset({ index: 0, routes: [{ name: 'AppStack' }] }));
  // No wait comes before this check: a sheet whose screen is removed goes at once, without a
  // closing animation.
  expect(screen.queryByText('Folha')).toBeNull();
  expect(screen.getByText('Início')).toBeOnTheScreen();
  await pressBack(); // nobody is left who would answer
});

test('a button of a dialog acts once, and after the sheet has gone', async () => {
  const sheet = createRef<SheetRef>();
  const send = jest.fn();
  const onClose = jest.fn();
  const tags = await renderScreen(
    <DefaultDialogOrganism
      refRBSheet={sheet}
      title="Enviar?"
      tagId="modal_enviar"
      primaryButtonText="enviar"
      primaryButtonTagId="btn_enviar"
      onPressPrimary={send}
      onPressOutlined={send}
      onClose={onClose}
    />,
  );
  await act(async () => sheet.current?.open());
  // The outlined handler is passed without a text for its button, and no button appears for it.
  expect(screen.getAllByRole('button').map(({ props }) => props.testID)).toEqual([
    'bottomsheetClose',
    'bottomSheetDialogPrimary',
  ]);
  const button = screen.getByRole('button', { name: 'Enviar' });
  // The handler is called directly, twice in one act, so that the second call meets the same
  // rendered button as the first.
  await act(async () => {
    button.props.onClick();
    button.props.onClick(); // before anything is drawn anew
  });
  // At 240 ms the sheet has gone but the action is still due; the back press below falls into this
  // gap and must not leave the screen.
  await wait(240);
  expect(screen.queryByText('Enviar?')).toBeNull();
  expect(send).not.toHaveBeenCalled();
  await pressBack(); // the screen below waits for the action, too
  expect(screenName()).toBe('CallSpecialist');
  await wait(300);
  expect(send).toHaveBeenCalledTimes(1);
  // A closing through a button carries no reason, unlike 'back', 'mask' or 'closeIcon'.
  expect(onClose.mock.calls).toEqual([[undefined]]);
  const click = 'click btn_enviar';
  // Both presses are counted as clicks, although the action runs once.
  expect(tags).toEqual(['view modal_enviar', click, click, 'close modal_enviar']);
});

test('the close icon says so, and the host knows whether the sheet is open', async () => {
  const states: boolean[] = [];
  const onClose = jest.fn();
  function Host() {
    const sheet = useRef<SheetRef>(null);
    return (
      <>
        <Text onPress={() => sheet.current?.open()}>Abrir</Text>
        <BottomSheetDialog
          refRBSheet={sheet}
          height={360}
          onClose={onClose}
          onBsStateChange={({ bsState }) => states.push(bsState)}
        />
      </>
    );
  }
  const tags = await renderScreen(<Host />);
  await fireEvent.press(screen.getByText('Abrir'));
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await wait(300);
  expect(onClose.mock.calls).toEqual([['closeIcon']]);
  // The first false is the report on mount, before anything was opened.
  expect(states).toEqual([false, true, false]);
  // No tagId is given, so nothing goes to the analytics.
  expect(tags).toEqual([]);
});

test('while something loads, the back button does nothing', async () => {
  function Host() {
    const [isLoading, setIsLoading] = useState(false);
    return (
      <>
        <Text onPress={() => setIsLoading(true)}>Carregar</Text>
        <LoadingOverlay isVisible={isLoading} />
      </>
    );
  }
  // The overlay starts out hidden and appears through a state change, as it would on a real
  // screen.
  await renderScreen(<Host />);
  await fireEvent.press(screen.getByText('Carregar'));
  await pressBack();
  expect(screenName()).toBe('CallSpecialist');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});
