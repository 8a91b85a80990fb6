import { analytics as service, type Attributes } from '../platform/telemetry';
import { store } from '../store/store';

type Extra = Attributes | null;
type Flow = string | null;
type ChangeScreen = (screen: string, flow?: Flow, extra?: Extra) => void;
/** `fromRef` names the event after the screen that is only just being opened. */
type Tag = (tag: string, extra?: Extra, fromRef?: boolean) => void;

export type AnalyticsValue = {
  changeScreen: ChangeScreen;
  startFlow: ChangeScreen;
  changeFlow: (flow?: Flow) => void;
  changeFlowOnSameScreen: (flow: Flow, tag: string, extra?: Extra) => void;
  tagClick: Tag;
  tagView: Tag;
  tagFill: Tag;
  tagClose: Tag;
  /** The screen last opened, at once. */
  readonly currentScreenRef: { readonly current: string };
  /** Read these two in the handler that needs them, not while drawing: a change redraws nobody. */
  readonly currentScreen: string;
  readonly currentFlow: string;
};

export type Place = { screen: string; flow: string };
export const nowhere: Place = { screen: '', flow: '' };

/** What the session says about whoever is using the app. */
export type Visitor = { isStarting: boolean; isCompany: boolean };

const normalize = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f.:()]/g, '')
    .replace(/[\s,\\/-]/g, '_')
    .replace(/_+/g, '_')
    .toLowerCase();

function send(screen: string, parameters: Attributes) {
  const name = normalize(screen);
  const normalized = Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => [key, typeof value === 'string' ? normalize(value) : value]);
  const attributes: Attributes = Object.fromEntries(normalized);
  service.logEvent(name, attributes);
  if (String(attributes.value).split('_')[0] === 'screen') service.logScreenView(name);
}

/**
 * Remembers the screen and the flow, and names every event after them. A new place counts from the next drawing on,
 * so what is tagged while leaving a screen still belongs to it; `draw` asks for that drawing.
 */
export function createTracker(draw: (place: Place) => void) {
  let drawn = nowhere;
  let next = nowhere;
  let visitor: Visitor = { isStarting: true, isCompany: false };
  const currentScreenRef = { current: '' };

  function move(place: Partial<Place>) {
    next = { ...next, ...place };
    draw(next);
  }

  function log(screen: string, value: string, flow?: Flow, extra?: Extra) {
    if (visitor.isStarting || !screen) return;
    send(screen, {
      flow: flow || drawn.flow,
      value,
      client_type: visitor.isCompany ? 'pme' : 'varejo',
      plan_type: store.getState().contract.contract?.billingType,
      ...extra,
    });
  }

  const tag =
    (kind: string): Tag =>
    (name, extra, fromRef = false) =>
      log(fromRef ? currentScreenRef.current : drawn.screen, `${kind}_${name}`, null, extra);

  const changeScreen: ChangeScreen = (screen, flow, extra) => {
    currentScreenRef.current = screen;
    move(flow ? { screen, flow } : { screen });
    log(screen, `screen_view_${screen}`, flow, extra);
  };

  const changeFlow = (flow?: Flow) => {
    if (flow && flow !== next.flow) move({ flow });
  };

  const value: AnalyticsValue = {
    changeScreen,
    startFlow: (screen, flow, extra) => {
      if (screen !== next.screen || (flow ?? '') !== next.flow) changeScreen(screen, flow, extra);
    },
    changeFlow,
    changeFlowOnSameScreen: (flow, name, extra) => {
      changeFlow(flow);
      log(drawn.screen, `visualizou_${name}`, flow, extra);
    },
    tagClick: tag('clicou'),
    tagView: tag('visualizou'),
    tagFill: tag('preencheu'),
    tagClose: tag('fechou'),
    currentScreenRef,
    get currentScreen() {
      return drawn.screen;
    },
    get currentFlow() {
      return drawn.flow;
    },
  };

  return {
    value,
    /** The app has been drawn at this place, for this visitor. */
    follow: (place: Place, current: Visitor) => {
      drawn = place;
      visitor = current;
    },
  };
}
