import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '../theme/theme';

type Props = {
  children?: ReactNode;
  /** [top, bottom, right, left]; sides that are missing have no space. */
  padding: readonly number[];
  background?: string;
};

/** Fills its parent and keeps its content off the edges. */
export function RoundedCornerTemplateOrganism({ children, padding, background }: Props) {
  const { theme } = useTheme();
  const [paddingTop, paddingBottom, paddingRight, paddingLeft] = padding;
  return (
    <View
      style={[
        styles.fill,
        { backgroundColor: background ?? theme.defaultBackground },
        { paddingTop, paddingBottom, paddingRight, paddingLeft },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
