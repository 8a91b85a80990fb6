/*
 * Draws a carousel of up to two sales tiles, one for a faster plan and one for add-ons. The caller
 * passes eligibility flags and press handlers together in one object: the flags filter the static
 * tile table, and each remaining tile names the handler it wants from that same object. Snapping
 * to a tile reports its tag as a view, and the tile's button carries the same tag.
 */
import { Image, useWindowDimensions, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { reflow } from '@/core/format/text';
import { ButtonYellow } from '@/ui/atoms/buttons';
import { Carousel } from '@/ui/atoms/Carousel';
import { SimpleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { images } from '@/ui/theme/images';
import { themed, useTheme } from '@/ui/theme/theme';

/**
 * The handlers are optional and not tied to the flags: an eligible tile is drawn even when its
 * handler is left out, and its button then gets an undefined onPress.
 */
type Offers = {
  upgradeEligibility: boolean;
  addonEligibility: boolean;
  fetchUpDownSelling?: () => void;
  navigateToOttOffers?: () => void;
};

/**
 * The const assertion keeps each action as a literal type, which lets offers[tile.action] compile
 * and makes a misspelt handler name a type error. The order here is the order in the carousel.
 */
const tiles = [
  {
    isShown: ({ upgradeEligibility }: Offers) => upgradeEligibility,
    image: images.fibra_round_green,
    text: texts.getUpgradeYourInternetSpeedText(),
    button: texts.getToUpgradeText(),
    action: 'fetchUpDownSelling',
    tagId: 'carrossel_aumente_sua_velocidade',
  },
  {
    isShown: ({ addonEligibility }: Offers) => addonEligibility,
    image: images.fibra_round_human,
    text: texts.getAddonsUpgradeText(),
    button: texts.getIWantText(),
    action: 'navigateToOttOffers',
    tagId: 'carrossel_assine_plataformas',
  },
] as const;

/** Offers a faster plan and add-ons, each to those who may have it. */
export function UpgradeProductsOrganism(offers: Offers) {
  const { tagView } = useAnalytics();
  const { width } = useWindowDimensions();
  const styles = useStyles();
  // onSnap has to look up its index in this filtered list and not in tiles: with add-ons alone on
  // offer, index 0 is the second entry of the table.
  const shown = tiles.filter(({ isShown }) => isShown(offers));
  // With nothing to offer the heading goes as well. The return must stay below the hooks, which
  // have to run in the same order on every render.
  if (shown.length === 0) return null;
  return (
    <View>
      <SimpleText
        role="heading"
        textContent={texts.getUpgradeYourExperienceText()}
        fontSize={25}
        fontWeight="700"
        fontFamily={fontFamily.simplonMedium}
        textAlign="center"
        style={styles.title}
      />
      <Carousel
        data={shown}
        itemWidth={width * 0.75}
        inset={width * 0.125}
        hasDots={false}
        keyOf={({ tagId }) => tagId}
        onSnap={(index) => tagView(shown[index]!.tagId)}
        renderItem={(tile) => <UpSellingTiles {...tile} onPress={offers[tile.action]} />}
      />
    </View>
  );
}

type Tile = Pick<(typeof tiles)[number], 'image' | 'text' | 'button' | 'tagId'>;

/**
 * At a window width of 400 the carousel gives the tile 300 with 50 free on either side. Less the
 * padding of 8 on each side that leaves 284, enough for the picture of 280 by 160.
 */
function UpSellingTiles({ image, text, button, tagId, onPress }: Tile & { onPress?: () => void }) {
  const { width } = useWindowDimensions();
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <Image source={image} style={{ width: width * 0.7, height: width * 0.4 }} />
      <SimpleText
        textContent={reflow(text)}
        fontSize={16}
        fontFamily={fontFamily.simplonLight}
        textAlign="center"
        color={colors.almost_black}
      />
      <ButtonYellow title={button} tagId={tagId} onPress={onPress} />
    </View>
  );
}

const useStyles = themed(() => ({
  title: { marginTop: 32, marginBottom: 8 },
  tile: { flex: 1, alignItems: 'center', gap: 16, paddingHorizontal: 8, paddingBottom: 32 },
}));
