import { DOUBLE_PRESS } from './SheetMachine';

const FINGERTIP = 24;

const createCover = (style: string) => {
  const cover = document.createElement('div');
  cover.style.cssText = `position: fixed; ${style}`;
  return cover;
};

/** What a press on this element reaches. */
const controlOf = (element: Element | null) => element?.closest('[tabindex="0"]') ?? element;

const cover = createCover(`width: ${2 * FINGERTIP}px; height: ${2 * FINGERTIP}px`);
let last: { control: Element | null; x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout>;

/** Covers the place of the last press as soon as something else has come to lie there. */
function heed() {
  if (!last || cover.isConnected) return;
  const { control, x, y } = last;
  if (controlOf(document.elementFromPoint(x, y)) !== control) document.body.append(cover);
}
const changes = new MutationObserver(heed);
addEventListener('scroll', heed, true);

function forget() {
  last = undefined;
  changes.disconnect();
  cover.remove();
}

addEventListener(
  'click',
  ({ target, detail, clientX: x, clientY: y }) => {
    if (detail === 0) return; // by keyboard or screen reader
    clearTimeout(timer);
    timer = setTimeout(forget, DOUBLE_PRESS);
    if (target === cover) return;
    forget();
    last = { control: controlOf(target as Element), x, y };
    Object.assign(cover.style, { left: `${x - FINGERTIP}px`, top: `${y - FINGERTIP}px` });
    changes.observe(document.body, { subtree: true, childList: true, attributes: true });
  },
  true,
);

/** The phones guard their presses by what the view around the whole app hears. */
export const pressGuard = {};

export function holdTouches() {
  const veil = createCover('inset: 0');
  document.body.append(veil);
  return () => veil.remove();
}
