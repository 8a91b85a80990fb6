import { StyleSheet, View } from 'react-native';

import { Bone, Skeleton } from '@/ui/atoms/Skeleton';

/** In the place of the home while the customer's data is loaded. */
export const HomeSkeletonLoadingOrganism = () => (
  <View style={styles.screen}>
    <Skeleton>
      <View style={styles.column}>
        <Bone height={25} />
        <Bone height={25} />
        <View style={styles.row}>
          <Bone width={232} height={180} />
          <Bone width={232} height={180} />
        </View>
        <Bone height={25} />
        <View style={styles.row}>
          <Bone width={232} height={600} />
          <Bone width={232} height={600} />
        </View>
      </View>
    </Skeleton>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  column: { gap: 24, padding: 24 },
  row: { flexDirection: 'row', gap: 12 },
});
