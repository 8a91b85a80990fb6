import { View } from 'react-native';

import { toLocaleBRL } from '@/core/format/money';
import type { ContractProduct } from '@/core/store/records';
import { StatusTag } from '@/plans/StatusTag';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { getProductIcon } from '@/ui/icons/getProductIcon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';
import { themed } from '@/ui/theme/theme';

type Props = ContractProduct & { tagId?: string; onPress: () => void };

const priceOf = ({ price, lifes = 1, formatedPrice }: ContractProduct) =>
  lifes > 1 && price > 0 ? `${toLocaleBRL(price * lifes)}/mês` : formatedPrice;

/** A product among several. */
export function ProductCardTile({ tagId, onPress, ...product }: Props) {
  const { text } = useTheme().theme;
  const styles = useStyles();
  const { name, icon, extendsOf, isActive, isInactive, needsActivate, isProvisioning } = product;
  const isDisabled = !isActive || isInactive === true || needsActivate === true;
  return (
    <Touchable
      tagId={tagId}
      onPress={onPress}
      disabled={isDisabled}
      style={[styles.card, styles.tile]}
    >
      <View style={styles.icon}>{getProductIcon(icon, { width: 36, height: 36 })}</View>
      <SimpleText
        textContent={name}
        fontSize={20}
        fontFamily={fontFamily.simplonBold}
        textAlign="center"
        numberOfLines={2}
        color={isDisabled ? text.inactiveTitle.color : text.title.color}
      />
      {!extendsOf && <SimpleText textContent={priceOf(product)} color={text.title.color} />}
      {(!isActive || isProvisioning) && <StatusTag {...product} />}
    </Touchable>
  );
}

/** The only product. */
export function ProductCardTileHorizontal({ tagId, onPress, ...product }: Props) {
  const { text } = useTheme().theme;
  const styles = useStyles();
  const { name, icon, formatedPrice, isActive, isInactive, isSuspended, isProvisioning } = product;
  const hasDetail = isActive || isSuspended || isProvisioning;
  return (
    <Touchable
      tagId={tagId}
      onPress={onPress}
      disabled={isInactive === true || !hasDetail}
      style={[styles.card, styles.wide]}
    >
      <View style={styles.icon}>{getProductIcon(icon, { width: 30, height: 30 })}</View>
      <View style={styles.beside}>
        <SimpleText
          textContent={name}
          fontSize={text.sizes.medium}
          fontFamily={fontFamily.simplonBold}
          numberOfLines={2}
          color={isInactive ? text.inactiveTitle.color : text.title.color}
        />
        <SimpleText textContent={formatedPrice} color={text.title.color} />
        {(!isActive || isProvisioning) && <StatusTag {...product} />}
      </View>
    </Touchable>
  );
}

/** Brings the products that are not shown yet. */
export function ProductCardTileShowMore({ tagId, onPress }: Pick<Props, 'tagId' | 'onPress'>) {
  const styles = useStyles();
  return (
    <Touchable tagId={tagId} onPress={onPress} style={[styles.card, styles.tile]}>
      {getProductIcon('more', { width: 40, height: 40 })}
      <SimpleText
        textContent={texts.getShowMoreProductsText()}
        fontSize={22}
        fontFamily={fontFamily.simplonBold}
        textAlign="center"
        numberOfLines={2}
      />
    </Touchable>
  );
}

const useStyles = themed(({ colors }) => ({
  card: {
    padding: 16,
    gap: 12,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.light_gray,
  },
  tile: { width: 216, minHeight: 252, justifyContent: 'center' },
  wide: { minHeight: 136, flexDirection: 'row', gap: 16 },
  icon: { padding: 14, borderWidth: 1, borderRadius: 40, borderColor: colors.light_gray },
  beside: { flex: 1, gap: 4 },
}));
