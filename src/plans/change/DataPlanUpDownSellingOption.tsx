import { useWindowDimensions, View } from 'react-native';

import { moneyText, toSpeedText } from '@/core/format/money';
import type { PlanOffer } from '@/core/store/records';
import { ButtonYellow } from '@/ui/atoms/buttons';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { OfferDetailsLink } from './OfferDetailsLink';
import { monthlyText } from './offerTexts';

export type OfferCardActions = {
  /** "Aumentar", "Diminuir" or "Manter"; or the whole title "Eu quero". */
  changeSpeedText?: string;
  isUpDownOfferDetailsEnabled?: boolean;
  onChooseOffer: (offer: PlanOffer, speedText: string) => void;
  onClickOfferDetail?: (linkText: string, offer: PlanOffer, speedText: string) => void;
};

function buttonTitle(speedOption: string = texts.getIWantText()) {
  const isWhole = speedOption.toLowerCase() === texts.getIWantText().toLowerCase();
  return isWhole ? speedOption : texts.getChangeSpeedText({ speedOption });
}

/** The card of one offer. */
export function DataPlanUpDownSellingOption(
  props: OfferCardActions & { item: PlanOffer; isWide: boolean },
) {
  const { item } = props;
  const styles = useStyles();
  // On a narrow phone the edges give way, so that the speed stays in one line.
  const edges = useWindowDimensions().width < 390 && styles.slimEdges;
  const speedText = item.downloadSpeed > 0 ? toSpeedText(item.downloadSpeed) : '';
  return (
    <View style={styles.item}>
      <View
        testID="carouselOfferCard"
        style={[styles.card, edges, props.isWide && styles.narrowEdges]}
      >
        <TitleText
          textContent={speedText || item.name}
          textTestID="speedText"
          fontSize={48}
          {...bold}
        />
        <SimpleText textContent={item.targetAudience} fontSize={16} />
        <SimpleText textContent={item.description} fontSize={18} {...regular} />
        <View style={styles.bottom}>
          <Price value={item.showcasePrice} />
          {item.isLoyalty && (
            <SimpleText textContent={texts.getPlusAdherenceFeeText()} fontSize={16} {...regular} />
          )}
        </View>
        <ButtonYellow
          title={buttonTitle(props.changeSpeedText)}
          testID="chooseOffer"
          onPress={() => props.onChooseOffer(item, speedText)}
        />
      </View>
      {props.isUpDownOfferDetailsEnabled && (
        <OfferDetailsLink onPress={(text) => props.onClickOfferDetail?.(text, item, speedText)} />
      )}
    </View>
  );
}

/** Drawn in pieces, read out as a whole. */
function Price({ value }: { value?: number }) {
  const styles = useStyles();
  const type = { ...bold, color: useTheme().theme.updown.offerCardPriceColor };
  const [currency, reais, cents] = moneyText(value)?.split(/[ ,]/) ?? [];
  if (!reais) return null;
  return (
    <View accessible role="img" aria-label={monthlyText(value)} style={styles.price}>
      <SimpleText textContent={currency} fontSize={36} {...type} />
      <SimpleText textContent={reais} textTestID="formattedPriceReal" fontSize={62} {...type} />
      <View>
        <SimpleText
          textContent={`,${cents}`}
          textTestID="formattedPriceCentavos"
          fontSize={28}
          {...type}
        />
        <SimpleText textContent="/MÊS" fontSize={18} {...type} />
      </View>
    </View>
  );
}

const bold = { fontFamily: fontFamily.simplonBold };
const regular = { fontFamily: fontFamily.simplonRegular };
const useStyles = themed(({ updown }) => ({
  item: { flex: 1, width: '95%' },
  card: {
    flexGrow: 1,
    gap: 8,
    padding: 28,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: updown.offerCardBorderColor,
  },
  slimEdges: { paddingHorizontal: 16 },
  narrowEdges: { paddingHorizontal: 8 },
  bottom: { marginTop: 'auto', paddingVertical: 8 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
}));
