import { act, fireEvent, screen } from '@testing-library/react-native';

import { container, navigateAndClearStack, type RouteName } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { store } from '@/core/store/store';
import { networkFetch } from '@/home-network/networkFetch';

import type { World } from '../../simulator/world';
import { openApp, sentTo } from './openApp';
import { wait } from './renderScreen';

/** Opens the app with the networks of the selected contract read, and puts it under a false clock. */
export async function openWithNetworks() {
  jest.useRealTimers();
  const world = await openApp();
  await act(() => store.dispatch(networkFetch(store.getState().contract.contract!.gpon)));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  return { world, networks: store.getState().networkDevices.data! };
}

/** Leaves the last screen of the path as the only one. */
export async function show(path: RouteName[], params?: object) {
  const inside = path.reduceRight((inner, name) => ({ screen: name, params: inner }), params);
  await act(async () => navigateAndClearStack(container, 'AppStack', inside as never));
  await wait(50);
}

/** Second by second, since a countdown goes on only once it has been drawn. */
export async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) await wait(1000);
  await wait(50);
}

/** Presses, and waits out what follows: a sheet that comes or goes, a request. */
export async function press(name: string | RegExp, role = 'button') {
  await fireEvent.press(screen.getByRole(role, { name }));
  await wait(520);
}

export const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

export const route = () => container.getCurrentRoute()!;

export const bodiesSent = (world: World, path: string) =>
  sentTo(world, path).map(({ body }) => body);

const failures: Record<string, object> = { fails: { status: 500 }, unanswered: { drop: true } };

/** A code, with its detail if it has one; or how a request fails. */
export const answerPolls = (world: World, polls: string[], delayMs = 0) =>
  world.scripted.add(
    polls.map((poll) => ({
      method: 'POST',
      path: '/fixorastatus',
      delayMs,
      ...(failures[poll] ?? { body: { vt_status: poll.slice(0, 4), vt_detail: poll.slice(5) } }),
    })),
  );

/** Each call answers the tags since the last one. */
export function watchTags() {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  return () => {
    const tags = logEvent.mock.calls.flatMap(([, event]) => event?.value ?? event?.action ?? []);
    logEvent.mockClear();
    return tags;
  };
}
