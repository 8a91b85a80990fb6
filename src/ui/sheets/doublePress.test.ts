/*
 * Drives the phone's `pressGuard` with invented touches and checks which ones it takes away.
 * `touch` calls the guard's handlers in the order a phone would and advances the fake clock by the
 * length of the press. The guard remembers its last press between calls, so the order of touches
 * and the pauses between them decide each result.
 */
import { joinBackArrows } from './backArrows';
import { hasJustPressed, holdTouches, notePress, pressGuard } from './doublePress';

/** A view of the phone, as its touches name it. */
class Part {
  /**
   * Has just what the guard asks of a view: `contains` to look inside a control, `parentNode` to
   * climb to a back arrow.
   */
  readonly inside: Part[];
  parentNode?: Part;
  constructor(...inside: Part[]) {
    this.inside = inside;
    for (const part of inside) part.parentNode = this;
  }
  contains = (other: unknown): boolean =>
    other === this || this.inside.some((part) => part.contains(other));
}
const [title, icon] = [new Part(), new Part()];
const button = new Part(title, icon);
const next = new Part();

type Touch = {
  x?: number;
  y?: number;
  endsAt?: number;
  control?: Part;
  lasts?: number;
  end?: 'onTouchEnd' | 'onTouchCancel' | 'none';
};

/** Whether the guard takes the touch away from what lies there. */
function touch(target: Part, { x = 100, y = 700, endsAt = y, ...more }: Touch = {}) {
  // `endsAt` differs from `y` only for a finger that moved.
  const { control, lasts = 50, end = 'onTouchEnd' } = more;
  const event = (pageY: number) => ({ target, nativeEvent: { pageX: x, pageY } }) as never;
  const isTaken = pressGuard.onStartShouldSetResponderCapture!(event(y));
  // A touch that gets through either reaches a control, which names itself, or nothing wants it
  // and the guard is asked last.
  if (!isTaken && control) notePress({ currentTarget: control } as never);
  if (!isTaken && !control) pressGuard.onStartShouldSetResponder!(event(y));
  jest.advanceTimersByTime(lasts);
  // Only a refused touch belongs to the guard, so only then does it hear the release.
  if (isTaken) pressGuard.onResponderRelease!(event(endsAt));
  if (end !== 'none') pressGuard[end]!(event(endsAt));
  return isTaken;
}
const pressed = { control: button };

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The last press lives in the guard's module, so its 400 ms must run out on the fake clock or it
  // would reach into the next test.
  jest.advanceTimersByTime(1000);
  jest.useRealTimers();
});

test('a quick touch reaches only the control that the last one has pressed in that place', () => {
  // Three different targets, but all lie within `button`, the control noted at the first touch.
  for (const part of [title, icon, button]) expect(touch(part, pressed)).toBe(false);
  jest.advanceTimersByTime(300);
  expect(touch(next)).toBe(true);
  jest.advanceTimersByTime(300);
  expect(touch(next)).toBe(true); // a third press belongs to the same hurry
  // 130 is 30 away from 100, beyond the 24 within which two touches count as one place.
  expect(touch(next, { x: 130, control: next })).toBe(false); // another place
  jest.advanceTimersByTime(400);
  expect(hasJustPressed()).toBe(false);
  expect(touch(button, { x: 130, ...pressed })).toBe(false);
});

test('the time counts from the end of a press, however long it was', () => {
  // 900 is longer than the 400 ms of a double press, so counting from the start of the touch would
  // let the next one through.
  touch(title, { ...pressed, lasts: 900 });
  for (const lasts of [900, 50]) {
    jest.advanceTimersByTime(300);
    expect(touch(next, { lasts })).toBe(true);
  }
});

test.each<[string, Touch]>([
  ['beside all controls', {}],
  ['that was the beginning of a scroll', { ...pressed, endsAt: 500 }],
  ['that a list has taken over', { ...pressed, end: 'onTouchCancel' }],
  ['whose view went before its end', { ...pressed, end: 'none', lasts: 3000 }],
])('after a touch %s the next one reaches whatever it finds', (_, first) => {
  // The second touch follows without a pause in the same place, so it gets through only if the
  // first was forgotten: at once in the first three rows, after 2000 of the 3000 ms in the last.
  touch(title, first);
  expect(touch(next)).toBe(false);
});

test('a refused touch closes its place for a moment, also when its view goes before its end', () => {
  touch(title, pressed);
  // With no touch end told, the release alone shortens the wait from 2000 to 400 ms.
  expect(touch(next, { end: 'none' })).toBe(true);
  jest.advanceTimersByTime(400);
  expect(touch(next)).toBe(false);
});

test('all back arrows count as one control', () => {
  const icons = [new Part(), new Part()];
  const arrows = icons.map((image) => new Part(image));
  arrows.forEach(joinBackArrows as never);
  // The second image lies in another arrow than the one pressed, so `contains` fails and only the
  // shared set of arrows lets it through.
  for (const [index, image] of icons.entries())
    expect(touch(image, { control: arrows[index] })).toBe(false);
  expect(touch(next)).toBe(true);
});

test('while touches are held, none gets through', () => {
  const release = holdTouches();
  // No press came before, so only the hold can refuse this touch.
  expect(touch(button)).toBe(true);
  release();
  expect(touch(button)).toBe(false);
});
