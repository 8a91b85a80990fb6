/*
 * Drives the tracker without React: `place` holds what the tracker last asked to have drawn, and
 * `draw` hands it back through `follow`. A test thus decides when a move takes effect, and then
 * reads what reached the telemetry spies.
 */
import { analytics } from '../platform/telemetry';
import { createTracker, nowhere, type Place } from './tracker';

/** A tracker whose new places are drawn when the test says so. */
function track(isStarting = false) {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockReset();
  const logScreenView = jest.spyOn(analytics, 'logScreenView').mockReset();
  let place: Place = nowhere;
  const { value, follow } = createTracker((next) => (place = next));
  const draw = () => follow(place, { isStarting, isCompany: false });
  // Replaces the tracker's initial visitor, who counts as starting; without this first call `log`
  // would drop every event.
  draw();
  const events = () =>
    logEvent.mock.calls.map(([name, params]) => `${name}: ${params?.value}, ${params?.flow}`);
  return { ...value, draw, events, logEvent, logScreenView };
}

test('a new screen is reported under its normalised name, as an event and as a view', () => {
  const { changeScreen, logEvent, logScreenView } = track();
  // The colon and brackets vanish, " - " shrinks to a single underscore, and "ª" stays because NFD
  // does not decompose it. `plan` is left out because it is null.
  changeScreen('Início: Pagamentos - (2ª via)', 'tela_inicial', { plan: null, count: 2 });
  expect(logEvent.mock.calls).toEqual([
    [
      'inicio_pagamentos_2ª_via',
      {
        flow: 'tela_inicial',
        value: 'screen_view_inicio_pagamentos_2ª_via',
        client_type: 'varejo',
        count: 2,
      },
    ],
  ]);
  expect(logScreenView.mock.calls).toEqual([['inicio_pagamentos_2ª_via']]);
});

test('a screen entered again in the same flow is not reported again', () => {
  const { startFlow, draw, events } = track();
  startFlow('plano', 'alterar_plano');
  // Needs no drawing in between: the repeat is compared with the place last asked for, not with
  // the one drawn.
  startFlow('plano', 'alterar_plano');
  draw();
  startFlow('plano', 'alterar_plano');
  startFlow('plano', 'gerenciar_plano');
  expect(events()).toEqual([
    'plano: screen_view_plano, alterar_plano',
    'plano: screen_view_plano, gerenciar_plano',
  ]);
});

test('what is pressed to leave a screen belongs to that screen, unless the new one is asked for', () => {
  const { changeScreen, tagClick, tagView, draw, events, logScreenView } = track();
  changeScreen('contas', 'tela_inicial');
  draw();
  changeScreen('conta', 'conta');
  tagClick('btn_pagar');
  // The third argument takes the screen from `currentScreenRef`, already "conta", and the flow in
  // the extras overrides the drawn one.
  tagView('aviso', { flow: 'outro' }, true);
  draw();
  tagClick('btn_voltar');
  // Skips the two screen views that `changeScreen` sent.
  expect(events().slice(2)).toEqual([
    'contas: clicou_btn_pagar, tela_inicial',
    'conta: visualizou_aviso, outro',
    'conta: clicou_btn_voltar, conta',
  ]);
  expect(logScreenView).toHaveBeenCalledTimes(2);
});

test('nothing is reported while the app is starting', () => {
  const { changeScreen, events } = track(true);
  changeScreen('contas', 'tela_inicial');
  expect(events()).toEqual([]);
});
