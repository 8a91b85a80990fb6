/*
 * Checks how the app starts, at three levels. The splash is rendered alone with a controlled
 * clock, the introduction and the maintenance notice run through the whole app, and the update
 * rule is tried as a plain function on a table of values. The spies live for one test only, so
 * each test sets up what it needs.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { deviceInfo } from '@/core/platform/deviceInfo';
import * as lessMotion from '@/core/platform/lessMotion';
import * as phoneNumbers from '@/core/platform/phoneNumbers';
import { analytics } from '@/core/platform/telemetry';
import * as authentication from '@/core/session/Authentication';
import { storage } from '@/core/storage/storage';
import { openApp } from '@/test/openApp';
import { wait } from '@/test/renderScreen';
import * as animation from '@/ui/atoms/AnimationView';

import { checkNeedUpdate } from '../update/checkNeedUpdate';
import { CustomSplashScreen } from './CustomSplashScreen';

// Also puts back the build number that the last table replaces.
afterEach(() => jest.restoreAllMocks());

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

describe('the splash', () => {
  // The fake clock has to be in place before the splash renders, or its timers would run in real
  // time.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  async function showSplash() {
    const setSplashFinished = jest.fn();
    // The splash takes nothing but `setSplashFinished` from the context; `as never` lets so small
    // an object pass the type check.
    jest.spyOn(authentication, 'useAuthentication').mockReturnValue({ setSplashFinished } as never);
    jest.spyOn(lessMotion, 'useLessMotion').mockReturnValue(false); // in the whole app, tests want less
    await render(<CustomSplashScreen />);
    return setSplashFinished;
  }

  test('ends with its animation', async () => {
    const finish = await showSplash();
    // Just past the fade of 2000 ms and far from the 8000 ms limit, so the call can only come from
    // the animation's end.
    await wait(2100);
    expect(finish).toHaveBeenCalledTimes(1);
  });

  test('lets the customer in although the animation cannot be played', async () => {
    // With nothing drawn in its place, no player exists and no end is reported, which leaves only
    // the timer. The waits of 7900 and then 200 ms enclose its 8000 ms.
    jest.spyOn(animation, 'AnimationView').mockReturnValue(<></>);
    const finish = await showSplash();
    await wait(7900);
    expect(finish).not.toHaveBeenCalled();
    await wait(200);
    expect(finish).toHaveBeenCalledTimes(1);
  });
});

/** Everything that the introduction reports, as name and value. */
function reports() {
  const { calls } = jest.mocked(analytics.logEvent).mock;
  // Some events carry a `value`, others only an `action`; the default covers those sent without
  // parameters.
  return calls.flatMap(([name, { value, action } = {}]) =>
    /onboarding|splash|zelto_fibra|precisou|tem_mais/.test(name)
      ? [`${name} ${value ?? action}`]
      : [],
  );
}

async function openIntroduction() {
  // The spies come before the app opens, because the first slide reports itself as soon as it is
  // shown. Clearing the storage makes the customer a new one.
  jest.spyOn(analytics, 'logEvent');
  const views = jest.spyOn(analytics, 'logScreenView');
  const ask = jest.spyOn(phoneNumbers, 'requestPhonePermission').mockResolvedValue(true);
  await openApp({ isSignedIn: false, before: () => storage.clearAll() });
  return { views, ask };
}

test('the introduction leads over three slides to the choice of a profile', async () => {
  const { views, ask } = await openIntroduction();
  await press('Avançar');
  await screen.findByText(/^Precisou\?/);
  await press('Avançar');
  await screen.findByText(/^Tem mais/);
  expect(screen.queryByText('Pular')).toBeNull();
  await press('Entrar');
  await screen.findByText('Pra você');

  expect(await storage.getBoolean('hasAlreadyOnboarding')).toBe(true);
  expect(ask).toHaveBeenCalledTimes(1);
  // Other screens are logged too, so only the introduction's names are compared, in their order.
  const slides = views.mock.calls.map(([name]) => name).filter((name) => /onboarding/.test(name));
  expect(slides).toEqual([1, 2, 3].map((slide) => `app_ptv_onboarding_${slide}`));
  // The press on "Entrar" appears twice: under the slide's screen name and, from `tagEnterButton`,
  // under the numbered name.
  expect(reports()).toEqual([
    'zelto_fibra_muda_tudo screen_view_zelto_fibra_muda_tudo',
    'zelto_fibra_muda_tudo clicou_btn_avancar',
    'precisou_resolva_pelo_app_portavo screen_view_precisou_resolva_pelo_app_portavo',
    'precisou_resolva_pelo_app_portavo clicou_btn_avancar',
    'tem_mais_pra_ficar_conectado screen_view_tem_mais_pra_ficar_conectado',
    'tem_mais_pra_ficar_conectado clicou_btn_entrar',
    'app_ptv_onboarding_3 btn_entrar',
  ]);
});

test('"Pular" ends the introduction at once', async () => {
  await openIntroduction();
  await press('Pular');
  // Looks without waiting, since skipping must not go through the delay between slides.
  expect(screen.getByText('Pra você')).toBeOnTheScreen();
  expect(reports().at(-1)).toBe('app_ptv_onboarding_1 btn_pular');
});

test('maintenance keeps everybody from signing in', async () => {
  const world = await openApp({
    isSignedIn: false,
    switches: { is_maintenance_active: true, enable_pme_login: false },
  });
  expect(screen.queryByText('Pro seu negócio')).toBeNull();
  await press('Pra você');
  expect(screen.getByText('Nosso aplicativo está em manutenção')).toBeOnTheScreen();
  // Gives a late request 50 ms to show itself; checked at once, its absence would prove little.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(world.received.some(({ path }) => path === '/login')).toBe(false);
});

// Only a greater number asks for an update: 1013020 itself doesn't, 1013020.5 does. Blanks around
// the digits are ignored, while hexadecimal and infinite values are refused although they would be
// greater as numbers.
test.each([
  ['1013019', false],
  ['1013020', false],
  [' 1013021 ', true],
  ['1013020.5', true],
  ['', false],
  ['nova', false],
  ['0xFFFFFFFF', false],
  ['Infinity', false],
])('build 1013020 and the wanted build "%s": update %s', (wanted, isDue) => {
  jest.replaceProperty(deviceInfo, 'build', '1013020');
  expect(checkNeedUpdate(wanted)).toBe(isDue);
});
