import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { texts } from '@/ui/texts/texts';

type Props = { keyValues?: readonly KeyValueRow[]; prefix?: string; children: ReactNode };

/** Reports the product that the rows of a result name, if they name one. */
export function ProductSeen({ keyValues, prefix = '', children }: Props) {
  const product = keyValues?.find(({ keyName }) => keyName === texts.getProductText())?.value;
  const onLayout = useViewTag(product && prefix + product);
  return (
    <View style={styles.fill} onLayout={onLayout}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
