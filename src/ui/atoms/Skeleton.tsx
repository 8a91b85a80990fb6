import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { spokenTexts } from '../texts/spokenTexts';
import { themed } from '../theme/theme';

/** Grey shapes under a light that comes and goes, for as long as the content is awaited. */
export function Skeleton({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 600, useNativeDriver: Platform.OS !== 'web' });
    const light = Animated.loop(Animated.sequence([fade(0.6), fade(0)]));
    light.start();
    return () => light.stop();
  }, [opacity]);
  return (
    <View role="progressbar" aria-busy aria-label={spokenTexts.loading}>
      {children}
      <Animated.View style={[StyleSheet.absoluteFill, styles.light, { opacity }]} />
    </View>
  );
}

/** One of the shapes, of the size that its style gives. */
export const Bone = (style: ViewStyle) => <View style={[useStyles().bone, style]} />;

/** Stands in for a title, a text and a row of square tiles. */
export function TilesSkeleton({ top, testID }: { top: number; testID?: string }) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.page, { paddingTop: top }]}>
      <Skeleton>
        <Bone height={30} />
        <Bone height={30} marginTop={60} />
        <Bone height={60} marginTop={5} />
        <View style={styles.tiles}>
          <Bone width={150} height={150} />
          <Bone width={150} height={150} />
          <Bone width={150} height={150} />
        </View>
      </Skeleton>
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  bone: { backgroundColor: colors.light_gray, borderRadius: 4 },
  light: { backgroundColor: colors.white, pointerEvents: 'none' },
  page: { padding: 24 },
  tiles: { flexDirection: 'row', gap: 16, marginTop: 50, overflow: 'hidden' },
}));
