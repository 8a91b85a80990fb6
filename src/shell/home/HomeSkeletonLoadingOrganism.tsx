import { StyleSheet, View } from 'react-native';

import { Bone, Skeleton } from '@/ui/atoms/Skeleton';
import { useTheme } from '@/ui/theme/theme';

/** In the place of the home while the customer's data is loaded. */
export function HomeSkeletonLoadingOrganism() {
  const { disable_container: backgroundColor } = useTheme().theme.colors;
  return (
    <View style={styles.screen}>
      <Skeleton>
        <View style={styles.column}>
          <Bone backgroundColor={backgroundColor} height={25} />
          <Bone backgroundColor={backgroundColor} height={25} />
          <View style={styles.row}>
            <Bone backgroundColor={backgroundColor} width={232} height={180} />
            <Bone backgroundColor={backgroundColor} width={232} height={180} />
          </View>
          <Bone backgroundColor={backgroundColor} height={25} />
          <View style={styles.row}>
            <Bone backgroundColor={backgroundColor} width={232} height={600} />
            <Bone backgroundColor={backgroundColor} width={232} height={600} />
          </View>
        </View>
      </Skeleton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  column: { gap: 24, padding: 24 },
  row: { flexDirection: 'row', gap: 12 },
});
