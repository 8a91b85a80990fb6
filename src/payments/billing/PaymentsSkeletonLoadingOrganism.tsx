import { StyleSheet, View } from 'react-native';

import { Bone, Skeleton } from '@/ui/atoms/Skeleton';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

const rows = [0, 1, 2, 3];

/** The payments while they are on their way. */
export const PaymentsSkeletonLoadingOrganism = () => (
  <TemplateOrganism>
    <Skeleton>
      <Bone height={250} marginTop={20} />
      <View style={styles.rows}>
        {rows.map((row) => (
          <View key={row} style={styles.row}>
            <Bone width={70} height={70} borderRadius={35} />
            <Bone flex={1} height={70} />
          </View>
        ))}
      </View>
    </Skeleton>
  </TemplateOrganism>
);

const styles = StyleSheet.create({
  rows: { marginTop: 40, marginHorizontal: 24, gap: 20 },
  row: { flexDirection: 'row', gap: 16 },
});
