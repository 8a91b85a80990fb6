import { isInBackArrow } from './backArrows';
import { DOUBLE_PRESS } from './SheetMachine';

const FINGERTIP = 24;

const createCover = (style: string) => {
  const cover = document.createElement('div');
  cover.style.cssText = `position: fixed; ${style}`;
  return cover;
};

/** What a press on this element reaches. */
const controlOf = (element: Element | null) => element?.closest('[tabindex="0"]') ?? element;

const isBackArrow = (control: Element | null) => isInBackArrow(control as never);

const cover = createCover(`width: ${2 * FINGERTIP}px; height: ${2 * FINGERTIP}px`);
type Press = { control: Element | null; isBackArrow: boolean; x: number; y: number; at: number };
let last: Press | undefined;
/** Runs for a moment after each press; only meanwhile can the cover come up. */
let timer: ReturnType<typeof setTimeout> | undefined;

/** Whether something else lies by now where the last press was. */
function isReplaced() {
  if (!last) return false;
  const control = controlOf(document.elementFromPoint(last.x, last.y));
  return control !== last.control && !(last.isBackArrow && isBackArrow(control));
}

/** Covers that place at once: nothing there looks pressed, and a test waits as a person does. */
function heed() {
  if (timer !== undefined && !cover.isConnected && isReplaced()) document.body.append(cover);
}
const changes = new MutationObserver(heed);
function uncover() {
  clearTimeout(timer);
  timer = undefined;
  changes.disconnect();
  cover.remove();
}

/** The cover may be late or gone while the page is busy; the time of the press itself decides. */
const isStray = ({ timeStamp, clientX, clientY }: MouseEvent) =>
  last !== undefined &&
  timeStamp - last.at < DOUBLE_PRESS &&
  Math.hypot(clientX - last.x, clientY - last.y) < FINGERTIP &&
  isReplaced();

addEventListener('scroll', heed, true);
// Whoever goes on to scroll reaches what lies below.
for (const type of ['pointerdown', 'wheel'])
  cover.addEventListener(type, () => (cover.style.pointerEvents = 'none'), { passive: true });
// No field takes the focus, and none loses it.
addEventListener('mousedown', (event) => isStray(event) && event.preventDefault(), true);
addEventListener(
  'click',
  (event) => {
    const { target, detail, clientX: x, clientY: y, timeStamp: at } = event;
    if (detail === 0) return; // by keyboard or screen reader
    if (last && isStray(event)) {
      event.preventDefault();
      event.stopImmediatePropagation();
      last.at = at;
    } else {
      const control = controlOf(target as Element);
      last = { control, isBackArrow: isBackArrow(control), x, y, at };
    }
    uncover();
    cover.style.pointerEvents = '';
    cover.style.left = `${last.x - FINGERTIP}px`;
    cover.style.top = `${last.y - FINGERTIP}px`;
    changes.observe(document.body, { subtree: true, childList: true, attributes: true });
    timer = setTimeout(uncover, DOUBLE_PRESS);
    heed();
  },
  true,
);

/** The phones guard their presses by what the view around the whole app hears. */
export const pressGuard = {};
export const notePress = undefined;

export const hasJustPressed = () => timer !== undefined;

export function holdTouches() {
  const veil = createCover('inset: 0');
  document.body.append(veil);
  return () => veil.remove();
}
