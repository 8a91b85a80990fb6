import type { GestureResponderEvent, ViewProps } from 'react-native';

import { DOUBLE_PRESS } from './SheetMachine';

/** So far apart the two touches of a double press may land. */
const FINGERTIP = 24;
/** A finger that has moved farther was scrolling. */
const STILL = 10;

type Part = GestureResponderEvent['target'];
let last: { target: Part; control?: Part; x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout>;
let isHeld = false;

const distance = (event: GestureResponderEvent) =>
  last
    ? Math.hypot(event.nativeEvent.pageX - last.x, event.nativeEvent.pageY - last.y)
    : Number.POSITIVE_INFINITY;

const isPressedAgain = (target: Part) =>
  target === last?.target ||
  (target instanceof Object && last?.control instanceof Object && last.control.contains(target));

/**
 * For the view around the whole app. What has come to lie under the finger since it last pressed (a new
 * screen, new content, what a sheet has uncovered) takes no touch there for a moment: the second of two
 * quick presses was not meant for it.
 */
export const pressGuard: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    const { target, nativeEvent } = event;
    const isStray = distance(event) < FINGERTIP && !isPressedAgain(target);
    if (!isStray) last = { target, x: nativeEvent.pageX, y: nativeEvent.pageY };
    clearTimeout(timer);
    return isStray || isHeld;
  },
  /** Asked when nothing else wants the touch: it was no press. */
  onStartShouldSetResponder() {
    last = undefined;
    return false;
  },
  onTouchEnd(event) {
    if (distance(event) > STILL) last = undefined;
    timer = setTimeout(() => (last = undefined), DOUBLE_PRESS);
  },
};

/** Every control names itself: its second press may land on another part of it. */
export function notePress({ currentTarget }: GestureResponderEvent) {
  if (last) last.control = currentTarget;
}

export const hasJustPressed = () => last !== undefined;

/** Lets no touch through until called off. */
export function holdTouches() {
  isHeld = true;
  return () => void (isHeld = false);
}
