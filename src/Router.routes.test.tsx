import { container } from './core/navigation/navigation';
import { routesNames } from './core/navigation/routesNames';
import { crashReporter } from './core/platform/telemetry';
import { groups } from './Router';
import { openApp } from './test/openApp';

/** Notes the table of every stack whose code is loaded. */
jest.mock('./core/navigation/navigation', () => {
  const actual = jest.requireActual('./core/navigation/navigation');
  const tables: object[] = [];
  const noting = (make: (table: object) => unknown) => (table: object) => {
    tables.push(table);
    return make(table);
  };
  return {
    ...actual,
    tables,
    stackOf: noting(actual.stackOf),
    screensOf: noting(actual.screensOf),
  };
});

/** Notes every screen and stack whose code comes late. */
jest.mock('./ui/frames/lazyScreen', () => {
  const actual = jest.requireActual('./ui/frames/lazyScreen');
  const late: unknown[] = [];
  const lazyScreen = (...given: unknown[]) => {
    late.push(actual.lazyScreen(...given));
    return late.at(-1);
  };
  return { ...actual, late, lazyScreen };
});

afterEach(() => jest.restoreAllMocks());

test('every route of the table has a screen', async () => {
  // What is loaded may name more of them, so the list grows on the way.
  for (const screen of jest.requireMock('./ui/frames/lazyScreen').late) await screen.prepare();
  await openApp();
  const tabs = container.getRootState()?.routes[0]?.state?.routes[0]?.state?.routeNames ?? [];
  const tables: object[] = jest.requireMock('./core/navigation/navigation').tables;
  const stacks = [...groups.map(({ screens }) => screens()), ...tables];
  const registered = new Set([...tabs, ...stacks.flatMap((table) => Object.keys(table))]);

  const names = Object.values(routesNames).map((entry) =>
    typeof entry === 'string' ? entry : entry.name,
  );
  expect(names.filter((name) => !registered.has(name))).toEqual([]);
}, 180_000);

test('a navigation that leads nowhere is reported, without its parameters', async () => {
  await openApp();
  const recordError = jest.spyOn(crashReporter, 'recordError');
  container.navigate('ValidationEmailToken', { newEmail: 'ana@exemplo.com' });
  expect(recordError.mock.calls).toEqual([
    [new Error('Unhandled navigation from HomeScreen: NAVIGATE ValidationEmailToken')],
  ]);
});
