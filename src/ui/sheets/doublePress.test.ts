import { holdTouches, pressGuard } from './doublePress';

/** A view of the phone, as its touches name it. */
class Part {
  readonly inside: Part[];
  constructor(...inside: Part[]) {
    this.inside = inside;
  }
  contains = (other: unknown): boolean =>
    other === this || this.inside.some((part) => part.contains(other));
}
const [title, icon] = [new Part(), new Part()];
const button = new Part(title, icon);
const next = new Part();

/** Whether the guard takes the touch away from what lies there. */
function touch(target: Part, pageX = 100, isPress = true) {
  const event = { target, nativeEvent: { pageX, pageY: 700 } } as never;
  const isTaken = pressGuard.onStartShouldSetResponderCapture!(event);
  if (!isTaken && !isPress) pressGuard.onStartShouldSetResponder!(event);
  pressGuard.onTouchEnd!(event);
  return isTaken;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.advanceTimersByTime(1000);
  jest.useRealTimers();
});

test('a quick touch reaches only what the last one has pressed in that place', () => {
  expect(touch(title)).toBe(false);
  expect([touch(title), touch(button), touch(icon, 110)]).toEqual([false, false, false]);
  jest.advanceTimersByTime(390);
  expect(touch(next)).toBe(true);
  jest.advanceTimersByTime(390);
  expect(touch(next)).toBe(true); // a third press belongs to the same hurry
  expect(touch(next, 160)).toBe(false); // another place
  jest.advanceTimersByTime(410);
  expect(touch(button, 160)).toBe(false);
});

test('after a touch beside all controls, the next one reaches its own', () => {
  expect(touch(next, 100, false)).toBe(false);
  expect(touch(button)).toBe(false);
});

test('while touches are held, none gets through', () => {
  const release = holdTouches();
  expect(touch(button)).toBe(true);
  release();
  expect(touch(button)).toBe(false);
});
