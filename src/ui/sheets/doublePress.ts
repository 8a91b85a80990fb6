import type { GestureResponderEvent, ViewProps } from 'react-native';

import { DOUBLE_PRESS } from './SheetMachine';

/** So far apart the two touches of a double press may land. */
const FINGERTIP = 24;

type Part = GestureResponderEvent['target'];
const isWithin = (part: Part, whole: Part) =>
  part === whole || (part instanceof Object && whole instanceof Object && whole.contains(part));

let isHeld = false;
let last: { target: Part; x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout>;

function forgetSoon() {
  clearTimeout(timer);
  timer = setTimeout(() => (last = undefined), DOUBLE_PRESS);
}

/**
 * For the view around the whole app. What has come to lie under the finger since it last pressed (a new
 * screen, new content, what a sheet has uncovered) takes no touch there for a moment: the second of two
 * quick presses was not meant for it.
 */
export const pressGuard: ViewProps = {
  onStartShouldSetResponderCapture({ target, nativeEvent: { pageX: x, pageY: y } }) {
    const isNear = last !== undefined && Math.hypot(x - last.x, y - last.y) < FINGERTIP;
    const isStray = isNear && !isWithin(target, last?.target) && !isWithin(last?.target, target);
    if (!isStray) last = { target, x, y };
    forgetSoon();
    return isStray || isHeld;
  },
  /** Asked when nothing else wants the touch: it was no press. */
  onStartShouldSetResponder() {
    last = undefined;
    return false;
  },
  onTouchEnd: forgetSoon,
};

/** Lets no touch through until called off. */
export function holdTouches() {
  isHeld = true;
  return () => void (isHeld = false);
}
