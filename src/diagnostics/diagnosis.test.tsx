import { act, fireEvent, screen } from '@testing-library/react-native';

import { container, type Inside } from '@/core/navigation/navigation';
import { keyValueStore } from '@/core/platform/keyValueStore';
import { open, pass, settle } from '@/test/diagnosis';
import { openApp } from '@/test/openApp';

import type { World } from '../../simulator/world.ts';
import { mapResult } from './fixoraStatus';
import { type ResultType, resultTypes } from './results/resultTypes';

jest.setTimeout(60_000);

let world: World;
beforeEach(async () => {
  // The way on from an unavailable service is a function among the route's parameters.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...said) => {
    if (!String(said[0]).includes('params.verifyOpenOs')) warn(...said);
  });
  world = await openApp();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const polls = () => world.received.filter(({ path }) => path.endsWith('/fixorastatus')).length;
const poll = { method: 'POST', path: '/fixorastatus' } as const;

/** The route in front, or its type where it has one; "asked" under the question about the internet. */
function place() {
  if (screen.queryByText('A internet voltou a funcionar?')) return 'asked';
  const { name, params } = container.getCurrentRoute()!;
  return (params as { type?: string } | undefined)?.type ?? name;
}

describe('a wait', () => {
  const codes = [
    '0000',
    '9999',
    '0002',
    '0003',
    '0004',
    '0005',
    '0006',
    '0007',
    '9998',
    '1000',
    'failed',
  ];
  const remedy = (next: string) => ({
    early: { '0000': 'asked', '9999': next, '0003': next },
    last: next,
  });
  const waits: Record<string, { early: Record<string, string>; last: string }> = {
    FixoraLoadPreDiag: {
      early: {
        '0000': 'SuccessBlockSearch',
        '9999': 'SuccessBlockSearch',
        '0002': 'MassiveFailureFbScreen',
        '0007': 'ServiceUnavailableFbScreen',
      },
      last: 'SuccessBlockSearch',
    },
    FixoraLoadVerifyNetwork: {
      early: {
        '0000': 'SignalOptimization',
        '9999': 'SignalOptimization',
        '0003': 'GenericErrorFbScreen',
        '9998': 'GenericErrorFbScreen',
        '0004': 'manualReboot',
        '0005': 'SchedulingRepairNoElegibleFbScreen',
        '0006': 'RepairConfirmationStep',
      },
      last: 'SignalOptimization',
    },
    FixoraOptmization: remedy('rebootModem'),
    FixoraAutoReboot: remedy('manualRebootModem'),
  };

  test.each(Object.entries(waits))(
    '%s: each answer leads to its place',
    async (name, { early, last }) => {
      for (const code of codes) {
        const body = { vt_status: code, eligibleForRepair: code === '0006' };
        const answer = { ...poll, body, status: code === 'failed' ? 500 : 200 };
        world.scripted.add([{ ...answer, times: early[code] ? 1 : 2 }]);
        world.received.length = 0;
        await open({ screen: name } as Inside);
        await pass(3);
        expect([code, place(), polls()]).toEqual([code, early[code] ?? name, 1]);
        await pass(3);
        expect([code, place(), polls()]).toEqual([code, early[code] ?? last, early[code] ? 1 : 2]);
        expect(screen.queryByTestId('loadingOverlay')).toBeNull();
      }
    },
  );

  test('an answer that could have come early counts at the last poll too', async () => {
    world.scripted.add([
      { ...poll, drop: true },
      { ...poll, body: { vt_status: '0002' } },
    ]);
    await open({ screen: 'FixoraLoadPreDiag' });
    await pass(5);
    expect(place()).toBe('MassiveFailureFbScreen');
  });

  test('a slow early answer ends it, and the last one then does nothing', async () => {
    world.scripted.add([
      { ...poll, delayMs: 3000, body: { vt_status: '0000' } },
      { ...poll, delayMs: 3000, body: { vt_status: '0003' } },
    ]);
    await open({ screen: 'FixoraOptmization' });
    await pass(4.5);
    expect(screen.getByTestId('loadingOverlay')).toBeTruthy();
    await pass(4);
    expect(place()).toBe('asked');
    expect(screen.queryByTestId('loadingOverlay')).toBeNull();
  });

  test.each([
    ['give_up_exit_fixora', 'SchedulingRepairNoElegibleFbScreen'],
    ['quit_fixora_button', 'HomeScreen'],
  ])('an answer waits for the question about leaving: %s', async (button, end) => {
    world.scripted.add([{ ...poll, body: { vt_status: '0005' } }]);
    await open({ screen: 'FixoraLoadVerifyNetwork' });
    await press('exitButton');
    await pass(3);
    await press(button);
    await pass(3);
    expect([place(), polls()]).toEqual([end, 1]);
  });

  test('after back, nothing is polled and no answer acts', async () => {
    world.scripted.add([{ ...poll, delayMs: 1500, body: { vt_status: '0005' } }]);
    await open({ screen: 'FixoraLoadVerifyNetwork' });
    await pass(2.5);
    await act(async () => container.goBack());
    await pass(4);
    expect([place(), polls()]).toEqual(['HomeScreen', 1]);
  });

  test('lasts its default without a usable timer', async () => {
    for (const [name, timers, time] of [
      ['FixoraLoadPreDiag', { regionFail: 0 }, '02:30'],
      ['FixoraLoadVerifyNetwork', { networkList: 7 }, '02:30'],
      ['FixoraOptmization', { signalOptm: -3 }, '01:00'],
      ['FixoraAutoReboot', {}, '01:20'],
      ['FixoraAutoReboot', { autoReboot: 3661 }, '01:01'],
    ] as const) {
      await open({ screen: name }, timers);
      expect(screen.getByText(time)).toBeTruthy();
    }
  });

  test('a code outside the table is an error', () => {
    for (const code of [0, 4, ' 0000', '0001', 'constructor', '', undefined])
      expect(mapResult(code)).toBe('GENERIC_ERROR');
    expect([1000, '1000', 9998].map(mapResult)).toEqual(['ONGOING', 'ONGOING', 'GPONESPECIALIST']);
  });
});

test('Support starts the diagnosis of no connection each time it is asked to', async () => {
  for (const starts of [1, 2]) {
    await act(async () =>
      container.navigate('TabNavigationStack', {
        screen: 'FixoraStack',
        params: { screen: 'FixoraHomeScreen', params: { fixoraFlowNoNetwork: 'noNetwork' } },
      }),
    );
    await pass(2);
    expect(place()).toBe('FixoraLoadPreDiag');
    expect(world.received.filter(({ path }) => path.endsWith('/regionfail'))).toHaveLength(starts);
    await act(async () => container.goBack());
  }

  for (const tab of ['Mais', 'Suporte', 'Suporte']) {
    await fireEvent.press(screen.getByLabelText(new RegExp(`^${tab}`)));
    await pass(1);
  }
  expect(place()).toBe('FixoraHomeScreen');
});

test('a diagnosis starts on a phone without room, too, and is retried with its origin', async () => {
  jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('The disk is full'));
  world.scripted.add([{ method: 'POST', path: '/hasopenserviceorder', drop: true }]);
  await act(async () => container.navigate('TabNavigationStack', { screen: 'FixoraStack' }));
  await settle();
  const origins = () =>
    world.received
      .filter(({ path }) => path.endsWith('/hasopenserviceorder'))
      .map(({ headers }) => headers.fixoraorigin);
  await press('Internet\ncaindo');
  await pass(1);
  expect([origins(), screen.queryByTestId('loadingOverlay')]).toEqual([
    ['freqDisconnections'],
    null,
  ]);
  await press('retryFixoraLoad');
  await pass(2);
  expect([place(), origins()]).toEqual(['FixoraLoadPreDiag', Array(2).fill('freqDisconnections')]);
  await pass(10);
  expect(polls()).toBeGreaterThan(0);
});

test('every typed result has a way out, and an unknown one leads home', async () => {
  const tabs = ['HomeScreen', 'FixoraHomeScreen'];
  for (const type of [...Object.keys(resultTypes), 'constructor'] as ResultType[]) {
    await open({ screen: 'FeedbackFixora', params: { type, forcedTitle: 'Cancelado' } });
    expect([type, screen.queryByText('Cancelado') !== null]).toEqual([
      type,
      type.endsWith('_SUCESS'),
    ]);
    await fireEvent.press(screen.queryByText('Sair') ?? screen.getByText('Ir pra tela inicial'));
    await settle();
    expect([type, tabs.includes(place())]).toEqual([type, true]);
  }
});
