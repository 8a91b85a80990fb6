/*
 * Draws a heading with an icon and, below it, a carousel of cards for one kind of offer. It
 * filters nothing and keeps no state: the caller decides which products belong here, and the
 * basket actions are handed through to each card.
 */
import { useWindowDimensions, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import { Carousel } from '@/ui/atoms/Carousel';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { getProductIcon } from '@/ui/icons/getProductIcon';
import { themed } from '@/ui/theme/theme';

import { AddonItem } from './AddonItem';
import type { BasketActions, BasketOffer } from './basket';

type Props = BasketActions & {
  products: BasketOffer[];
  title: string;
  subtitle?: string;
  icon: string;
};

/** The offers of one kind, side by side. */
export function AvailableAddonsOrganism({ products, title, subtitle, icon, ...actions }: Props) {
  // At a width of 400 a card is 160 wide with normal text, 240 at a text scale of 1.5 and at most
  // 320 from a scale of 2 on; smaller text does not narrow it. The 12 added to itemWidth is the
  // end margin that AddonItem sets on its card.
  const { width } = useWindowDimensions();
  const styles = useStyles();
  // The cards grow with their texts, so that no name is broken.
  const cardWidth = width * 0.4 * Math.min(2, Math.max(1, useTextScale()));
  return (
    <View style={[styles.list, products.length < 3 && styles.short]}>
      <View style={styles.heading}>
        <View style={styles.disc}>{getProductIcon(icon, { width: 24, height: 24 })}</View>
        <TitleText textContent={title} fontSize={18} style={styles.title} />
      </View>
      <MessageText textContent={subtitle} fontSize={14} lineHeight={20} />
      <View style={styles.toTheEdges}>
        <Carousel
          data={products}
          itemWidth={cardWidth + 12}
          inset={24}
          keyOf={({ code }) => code}
          renderItem={(product) => <AddonItem product={product} {...actions} />}
        />
      </View>
    </View>
  );
}

/**
 * The side margins of -24 let the carousel run past the block's edges, and its inset of 24 brings
 * the first card back in line with the heading.
 */
const useStyles = themed(({ colors }) => ({
  list: { gap: 12 },
  short: { marginBottom: 70 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { padding: 10, borderRadius: 22, backgroundColor: colors.green4 },
  title: { flex: 1 },
  toTheEdges: { marginHorizontal: -24 },
}));
