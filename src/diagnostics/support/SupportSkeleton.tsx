import { StyleSheet, View } from 'react-native';

import { Bone, Skeleton } from '@/ui/atoms/Skeleton';

export const SupportSkeleton = () => (
  <View testID="ProductsSkeletonLoadingOrganism" style={styles.page}>
    <Skeleton>
      <Bone height={30} marginTop={20} />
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

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  tiles: { flexDirection: 'row', gap: 16, marginTop: 50, overflow: 'hidden' },
});
