import { StyleSheet, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import type { ContractProduct } from '@/core/store/records';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { getProductIcon } from '@/ui/icons/getProductIcon';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { StatusTag } from '../StatusTag';
import { captionOf, tagOf } from './productTexts';

export type ProductActions = {
  onNavigateProductDetail: (product: ContractProduct) => void;
  addonActivation: (product: ContractProduct) => void;
};

export function ProductItemTile(props: ProductActions & { productDetail: ContractProduct }) {
  const { productDetail: product, onNavigateProductDetail, addonActivation } = props;
  const { colors, text } = useTheme().theme;
  const hasLargeTexts = useTextScale() > 1; // one line would hold half a word
  const { isActive, isInactive, isSuspended, isProvisioning, needsActivate } = product;
  const hasDetail = (isActive && !isInactive && !needsActivate) || isSuspended || isProvisioning;
  const isFaded = isInactive && !isActive && needsActivate;

  const content = (
    <>
      <View style={styles.icon}>{getProductIcon(product.icon, { width: 32, height: 32 })}</View>
      <View style={styles.column}>
        <SimpleText
          textContent={captionOf(product)}
          fontSize={14}
          fontFamily={fontFamily.simplonBold}
          color={colors.gray_text}
        />
        <SimpleText
          textContent={product.name}
          fontSize={20}
          fontFamily={fontFamily.simplonBold}
          numberOfLines={hasLargeTexts ? undefined : 1}
          color={isFaded ? text.inactiveTitle.color : text.title.color}
        />
        {needsActivate && (
          <LinkWithIconV2
            title={texts.getClickToActiveText()}
            onPress={() => addonActivation(product)}
            containerStyle={styles.link}
          />
        )}
        <StatusTag {...product} style={styles.status} />
      </View>
      <Icon name="chevron-right" style={{ color: hasDetail ? colors.green : colors.light_gray }} />
    </>
  );
  // Not a disabled button: that would take the link inside it out of a screen reader's reach.
  if (!hasDetail) return <View style={styles.tile}>{content}</View>;
  return (
    <Touchable
      tagId={tagOf(product)}
      onPress={() => onNavigateProductDetail(product)}
      style={styles.tile}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 20 },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, gap: 4 },
  link: { minHeight: 32 },
  status: { marginTop: 4, paddingVertical: 4, paddingHorizontal: 12 },
});
