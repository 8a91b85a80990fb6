import { type ReactNode, useEffect, useState } from 'react';

type Props<Item> = {
  items: readonly Item[];
  drawItem: (item: Item) => ReactNode;
};

/** What a phone shows of a list below other things. */
const BATCH = 4;

/**
 * Rows within a page that scrolls as a whole. The first are there at once, the others follow batch
 * by batch, so that a long list keeps nobody waiting.
 */
export function GrowingList<Item>({ items, drawItem }: Props<Item>) {
  const [count, setCount] = useState(BATCH);
  const isWhole = count >= items.length;
  useEffect(() => {
    if (isWhole) return;
    const timer = setTimeout(() => setCount(count + BATCH), 16);
    return () => clearTimeout(timer);
  }, [count, isWhole]);
  return items.slice(0, count).map(drawItem);
}
