import type { GestureResponderEvent, ViewProps } from 'react-native';

import { isInBackArrow } from './backArrows';
import { DOUBLE_PRESS } from './SheetMachine';

/** So far apart the two touches of a double press may land. */
const FINGERTIP = 24;
/** A finger that has moved farther was scrolling. */
const STILL = 10;
/** No press lasts longer. The end of a touch is not told once its view has gone. */
const LONGEST_PRESS = 2000;

type Part = GestureResponderEvent['target'];
type Place = { pageX: number; pageY: number };
let last: { target: Part; control?: Part; isBackArrow?: boolean; place: Place } | undefined;
let start: Place = { pageX: 0, pageY: 0 };
let timer: ReturnType<typeof setTimeout>;
let isHeld = false;

const distance = (one: Place, other: Place) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

const forget = () => void (last = undefined);
function forgetIn(milliseconds: number) {
  clearTimeout(timer);
  timer = setTimeout(forget, milliseconds);
}

const isPressedAgain = (target: Part) =>
  target === last?.target ||
  (target instanceof Object &&
    ((last?.control instanceof Object && last.control.contains(target)) ||
      (last?.isBackArrow === true && isInBackArrow(target))));

/**
 * For the view around the whole app. What has come to lie under the finger since it last pressed (a new
 * screen, new content, what a sheet has uncovered) takes no touch there for a moment: the second of two
 * quick presses was not meant for it.
 */
export const pressGuard: ViewProps = {
  onStartShouldSetResponderCapture({ target, nativeEvent: { pageX, pageY } }) {
    start = { pageX, pageY };
    const isNear = last !== undefined && distance(start, last.place) < FINGERTIP;
    const isStray = isNear && !isPressedAgain(target);
    if (!isStray) last = { target, place: start };
    forgetIn(LONGEST_PRESS);
    return isStray || isHeld;
  },
  /** A refused touch belongs to this view, which hears its end also once the view that was touched has gone. */
  onResponderRelease: () => forgetIn(DOUBLE_PRESS),
  /** Asked when nothing else wants the touch: it was no press. */
  onStartShouldSetResponder() {
    forget();
    return false;
  },
  onTouchEnd({ nativeEvent }) {
    if (distance(nativeEvent, start) > STILL) forget();
    forgetIn(DOUBLE_PRESS);
  },
  /** A list has taken the touch over, to scroll. */
  onTouchCancel: forget,
};

/** Every control names itself: its second press may land on another part of it. */
export function notePress({ currentTarget }: GestureResponderEvent) {
  if (!last) return;
  last.control = currentTarget;
  last.isBackArrow = currentTarget instanceof Object && isInBackArrow(currentTarget);
}

export const hasJustPressed = () => last !== undefined;

/** Lets no touch through until called off. */
export function holdTouches() {
  isHeld = true;
  return () => void (isHeld = false);
}
