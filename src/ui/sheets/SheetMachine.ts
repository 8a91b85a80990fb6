import { Animated, PanResponder, Platform } from 'react-native';

/**
 * `close` hands its reason to `onClose`; "back", "mask" and "drag" are the sheet's own reasons.
 * It answers false when the sheet was not open, or is closing already.
 */
export type SheetRef = { open: () => void; close: (reason?: string) => boolean };

export type SheetBehaviour = {
  closeOnPressBack?: boolean;
  closeOnPressMask?: boolean;
  closeOnDragDown?: boolean;
  onOpen?: () => void;
  onClose?: (reason?: string) => void;
};

/** `opening` counts the openings; 0 while the sheet is away. */
type Shown = { opening: number; isClosing: boolean };

function move(value: Animated.Value, toValue: number, done?: () => void) {
  const useNativeDriver = Platform.OS !== 'web';
  Animated.timing(value, { toValue, duration: 200, useNativeDriver }).start(done);
}

/** The second of two quick presses was meant for what has opened the sheet, not for its mask or its buttons. */
export const DOUBLE_PRESS = 400;

/** What a sheet does over time. It stands outside React, so that a press acts at once. */
export class SheetMachine implements SheetRef {
  readonly progress = new Animated.Value(0);
  readonly drag = new Animated.Value(0);
  private props: SheetBehaviour = {};
  private state: 'closed' | 'open' | 'closing' = 'closed';
  private reason?: string;
  private openings = 0;
  private openedAt = 0;
  private reportedOpenings = 0;
  private readonly show: (shown: Shown) => void;

  constructor(show: (shown: Shown) => void) {
    this.show = show;
  }

  update(props: SheetBehaviour) {
    this.props = props;
  }

  open = () => {
    if (this.state === 'open') return;
    this.finish(); // opened again while closing: that closing is reported first
    this.state = 'open';
    this.openings += 1;
    this.openedAt = Date.now();
    this.drag.setValue(0);
    this.show({ opening: this.openings, isClosing: false });
    move(this.progress, 1);
  };

  /** Comes with the drawing, when `onOpen` knows what the screen has set together with `open()`. */
  reportOpening() {
    if (this.reportedOpenings === this.openings) return;
    this.reportedOpenings = this.openings;
    this.props.onOpen?.();
  }

  close = (reason?: string) => {
    if (this.state !== 'open') return false;
    this.state = 'closing';
    this.reason = reason;
    this.show({ opening: this.openings, isClosing: true });
    move(this.progress, 0, this.finish);
    return true;
  };

  dismiss(how: 'back' | 'mask' | 'drag') {
    const {
      closeOnPressBack = true,
      closeOnPressMask = true,
      closeOnDragDown = false,
    } = this.props;
    const isAllowed = { back: closeOnPressBack, mask: closeOnPressMask, drag: closeOnDragDown };
    const isDoublePress = how === 'mask' && Date.now() - this.openedAt < DOUBLE_PRESS;
    if (isAllowed[how] && !isDoublePress) this.close(how);
  }

  readonly panHandlers = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      this.props.closeOnDragDown === true && dy > 8 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => this.drag.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > 80 || vy > 0.5) this.dismiss('drag');
      else move(this.drag, 0);
    },
    onPanResponderTerminate: () => move(this.drag, 0),
  }).panHandlers;

  private finish = () => {
    if (this.state !== 'closing') return;
    this.reportOpening();
    this.state = 'closed';
    this.show({ opening: 0, isClosing: false });
    this.props.onClose?.(this.reason);
  };
}
