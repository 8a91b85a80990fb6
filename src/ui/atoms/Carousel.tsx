/*
 * Shows cards in a horizontal list that snaps to one card at a time, with a row of dots that
 * follows it. Scroll events are turned into a card index, and once they pause the index is stored
 * and `onSnap` is told. A pressed dot only scrolls the list; the index then changes by the same
 * path as after a swipe. The position therefore belongs to the list, and `index` merely trails it.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  type ScrollView,
  View,
} from 'react-native';

import { spokenTexts } from '../texts/spokenTexts';
import { themed } from '../theme/theme';
import { ScrollArea } from './ScrollArea';

type Props<Item> = {
  data: readonly Item[];
  /**
   * Both the width of a card and the distance between two resting places, so a gap between cards
   * has to be drawn inside `renderItem`.
   */
  itemWidth: number;
  /**
   * Has to be unique within `data`, as it keys the cards and the dots.
   */
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** Called when another card has come to rest, so not for the first one. */
  onSnap?: (index: number) => void;
  inset?: number;
  /** One for each card, below them. */
  hasDots?: boolean;
};

/** React Native snaps by properties of the list, the browser by styles of its own. */
const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as never) : null);

export function Carousel<Item>(props: Props<Item>) {
  const { data, itemWidth, keyOf, renderItem, onSnap } = props;
  const { inset = 0, hasDots = true } = props;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [index, setIndex] = useState(0);
  const styles = useStyles();
  // Drops a waiting timer on unmount, so that `onSnap` is not called for a carousel that is gone.
  useEffect(() => () => clearTimeout(settled.current), []);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { x } = contentOffset;
    // The last card may not reach the start.
    const isAtEnd = x > 0 && x + layoutMeasurement.width >= contentSize.width - 1;
    // With four cards of 300, no inset and a view of 600, the offset ends at 600, which would
    // round to index 2; the end test gives 3. Its `x > 0` keeps the first card current when all
    // cards fit without scrolling.
    const next = isAtEnd ? data.length - 1 : Math.round(x / itemWidth);
    // Each event restarts the wait, so only the last one of a movement counts, 100 ms after it.
    clearTimeout(settled.current);
    settled.current = setTimeout(() => {
      if (next === index) return;
      setIndex(next);
      onSnap?.(next);
    }, 100);
  }

  return (
    <View>
      <ScrollArea
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: inset }}
        decelerationRate="fast"
        snapToInterval={itemWidth}
        style={inBrowser({ scrollSnapType: 'x mandatory', scrollPaddingInline: inset })}
      >
        {data.map((item) => (
          <View
            key={keyOf(item)}
            style={[{ width: itemWidth }, inBrowser({ scrollSnapAlign: 'start' })]}
          >
            {renderItem(item)}
          </View>
        ))}
      </ScrollArea>
      {hasDots && (
        <View role="tablist" style={styles.dots}>
          {data.map((item, place) => (
            <Pressable
              key={keyOf(item)}
              role="tab"
              aria-label={spokenTexts.goToItem(place + 1, data.length)}
              aria-selected={place === index}
              hitSlop={8}
              onPress={() => list.current?.scrollTo({ x: place * itemWidth, animated: true })}
              style={[styles.dot, place === index && styles.current]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 12 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.light_gray },
  current: { backgroundColor: colors.green },
}));
