import { StyleSheet, View } from 'react-native';

import { Bone, Skeleton } from '@/ui/atoms/Skeleton';

export const MoreScreenSkeleton = () => (
  <View style={styles.page}>
    <Skeleton>
      <Bone height={30} />
      <Bone height={30} marginTop={60} />
      <Bone height={60} marginTop={5} />
      <View style={styles.squares}>
        <Bone width={150} height={150} />
        <Bone width={150} height={150} />
        <Bone width={150} height={150} />
      </View>
    </Skeleton>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 24, paddingTop: 40 },
  squares: { flexDirection: 'row', gap: 16, marginTop: 50, overflow: 'hidden' },
});
