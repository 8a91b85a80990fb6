import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';
import type axe from 'axe-core';

const source = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');

/** What keeps people from reading or reaching things on the open page: nothing, if all is well. */
export async function barriers(page: Page) {
  await page.evaluate(source);
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run(),
  );
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

/** The phone's owner has set the largest texts that Android offers. Needs `isMobile`. */
export async function enlargeTexts(page: Page) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setEmulatedOSTextScale', { scale: 2 });
}

/** Texts on the open page that lie on each other, or of which a part cannot be brought into sight. */
export const collisions = (page: Page) =>
  page.evaluate(() => {
    type Box = { left: number; top: number; right: number; bottom: number };
    const meet = (one: Box, other: Box) => ({
      left: Math.max(one.left, other.left),
      top: Math.max(one.top, other.top),
      right: Math.min(one.right, other.right),
      bottom: Math.min(one.bottom, other.bottom),
    });
    const found = new Set<string>();
    const look = (element: Element) => getComputedStyle(element);

    /** The part of a text that shows. What is cut off is lost, unless somebody can scroll to it. */
    function inSight(element: Element, text: Box) {
      let seen = text;
      let isFree = look(element).position === 'absolute';
      let canScroll = false;
      for (let frame = element.parentElement; frame; frame = frame.parentElement) {
        const { overflowX, position } = look(frame);
        const holds = !isFree || position !== 'static';
        isFree = position === 'absolute' || (isFree && !holds);
        if (!holds || overflowX === 'visible') continue;
        const box = frame.getBoundingClientRect();
        seen = meet(seen, box);
        canScroll ||= overflowX !== 'hidden' || look(frame).overflowY !== 'hidden';
        const lost = Math.max(
          box.left - text.left,
          box.top - text.top,
          text.right - box.right,
          text.bottom - box.bottom,
        );
        if (lost > 3 && !canScroll) found.add(`cut off: ${element.textContent}`);
      }
      return seen;
    }

    const texts = [...document.querySelectorAll('#root *')].flatMap((element) => {
      const hasWords = [...element.childNodes].some(
        (node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim() !== '',
      );
      // A part of a paragraph is seen to with the paragraph.
      const isPart = look(element).display === 'inline';
      const isShown = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      if (!hasWords || isPart || !isShown || element.closest('[inert]')) return [];
      const range = document.createRange();
      range.selectNodeContents(element);
      const isShortened = look(element).textOverflow === 'ellipsis';
      const box = (isShortened ? element : range).getBoundingClientRect();
      return { element, seen: inSight(element, box) };
    });
    texts.forEach(({ element, seen }, place) => {
      for (const other of texts.slice(place + 1)) {
        const { left, right, top, bottom } = meet(seen, other.seen);
        if (right - left > 3 && bottom - top > 3)
          found.add(`${element.textContent} lies on ${other.element.textContent}`);
      }
    });
    return [...found];
  });

/** As the simulated phone is told of its system bars, in the address. */
export const withSystemBars = '/?insets=47,48';

/** Controls on the open page that lie under a system bar, however far one scrolls. */
export const underSystemBars = (page: Page) =>
  page.evaluate(() => {
    const { top, bottom } = (window as any).phone.insets as { top: number; bottom: number };
    const controls =
      'input,textarea,[role=button],[role=tab],[role=link],[role=checkbox],[role=radio],[role=switch]';
    return [...document.querySelectorAll(controls)].flatMap((control) => {
      const isShown = control.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      if (!isShown || control.closest('[inert]')) return [];
      let { top: start, bottom: end } = control.getBoundingClientRect();
      if (end - start < 1) return [];
      for (let area = control.parentElement; area; area = area.parentElement) {
        const { overflowY } = getComputedStyle(area);
        if (overflowY === 'visible') continue;
        const box = area.getBoundingClientRect();
        const canScroll = overflowY !== 'hidden';
        const rest = canScroll ? area.scrollHeight - area.clientHeight - area.scrollTop : 0;
        start = Math.max(start + area.scrollTop, box.top);
        end = Math.min(end - rest, box.bottom);
      }
      const isUnder = start < top - 2 || end > innerHeight - bottom + 2;
      const name = control.getAttribute('aria-label') ?? control.textContent;
      return isUnder ? `under a system bar: ${name}` : [];
    });
  });
