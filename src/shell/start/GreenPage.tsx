import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Gradient } from '@/ui/atoms/Gradient';
import { SafeArea } from '@/ui/frames/SafeArea';
import { ScreenStatusBar } from '@/ui/frames/ScreenStatusBar';

export const splashGreens = ['#136C30', '#5EB030'] as const;
/** White texts are hard to read on the light end: it lies below the screen. */
const greens = [splashGreens[0], `${splashGreens[1]} 240%`];

/** The company's green over the whole screen, the same in both themes. */
export const GreenPage = ({
  colors = greens,
  edges,
  children,
}: {
  colors?: readonly string[];
  edges?: ComponentProps<typeof SafeArea>['edges'];
  children: ReactNode;
}) => (
  <Gradient colors={colors} style={styles.fill}>
    <ScreenStatusBar barStyle="light-content" />
    <SafeArea edges={edges} style={styles.fill}>
      {children}
    </SafeArea>
  </Gradient>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
