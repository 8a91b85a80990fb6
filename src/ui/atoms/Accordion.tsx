import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/theme';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** For a header that does not speak for itself. */
  label?: (item: Item) => string;
  header: (item: Item, isOpen: boolean) => ReactNode;
  body: (item: Item) => ReactNode;
  /** Stands before the header and is pressed by itself, as a check box is. */
  control?: (item: Item) => ReactNode;
  onPressHeader?: (item: Item) => void;
};

/** Rows that open and close on their own; several can be open at once. */
export function Accordion<Item>({ items, keyOf, label, header, body, ...props }: Props<Item>) {
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = (key: string) =>
    setOpen(open.includes(key) ? open.filter((other) => other !== key) : [...open, key]);
  return items.map((item) => {
    const key = keyOf(item);
    const isOpen = open.includes(key);
    return (
      <View key={key}>
        <View style={styles.row}>
          {props.control?.(item)}
          <Pressable
            role="button"
            aria-expanded={isOpen}
            aria-label={label?.(item)}
            onPress={() => {
              props.onPressHeader?.(item);
              toggle(key);
            }}
            style={styles.header}
          >
            {header(item, isOpen)}
          </Pressable>
        </View>
        {isOpen && body(item)}
      </View>
    );
  });
}

/** Points down, and turns up when its row opens. */
export function TurningArrow({ up }: { up: boolean }) {
  const { colors } = useTheme().theme;
  const [turn] = useState(() => new Animated.Value(up ? 0 : 1));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: up ? 0 : 1,
      duration: 300,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [up, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="chevron-up" style={{ color: colors.green }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { flex: 1 },
});
