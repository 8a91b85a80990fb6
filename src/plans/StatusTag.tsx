import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import type { ContractProduct } from '@/core/store/records';
import { Tag } from '@/ui/atoms/Tag';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';
import type { Theme } from '@/ui/theme/themes';

type Status = Pick<
  ContractProduct,
  'name' | 'isActive' | 'isInactive' | 'isSuspended' | 'isProvisioning' | 'needsActivate'
>;

function look(product: Status, { svaCardItem, colors }: Theme) {
  const { isActive, isInactive, isSuspended, isProvisioning, needsActivate } = product;
  if (isProvisioning) {
    return { label: texts.getProvisioningSubProductsText(), fill: svaCardItem.provisionedTag };
  }
  if (isActive && !isInactive && !needsActivate) {
    const fill = svaCardItem.activeTagNew;
    return { label: texts.getProductStatusActiveText(), fill, color: colors.green1 };
  }
  return isSuspended
    ? { label: texts.getProductStatusSuspendedText(), fill: svaCardItem.suspendedTag }
    : { label: texts.getProductStatusInactiveText(), fill: svaCardItem.inactiveTag };
}

/** Says whether a product of the customer's is in use. */
export function StatusTag({ style, ...product }: Status & { style?: StyleProp<TextStyle> }) {
  const { theme } = useTheme();
  const { label, fill, color = theme.colors.black } = look(product, theme);
  const onLayout = useViewTag(`alerta_${label}`);
  return (
    <View onLayout={onLayout}>
      <Tag
        containerID={`detail_tag_${product.name}`}
        text={label}
        color={fill}
        style={[{ color }, style]}
      />
    </View>
  );
}
