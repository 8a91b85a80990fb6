import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useTextScale } from '@/core/platform/textScale';
import type { PlanOffer } from '@/core/store/records';
import { Carousel } from '@/ui/atoms/Carousel';
import { TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';

import {
  DataPlanUpDownSellingOption,
  type OfferCardActions,
} from './change/DataPlanUpDownSellingOption';
import { findDirection } from './change/directions';
import { SectionTitle } from './change/SectionTitle';
import { directionOf } from './planOffers';

type Props = OfferCardActions & {
  offers: PlanOffer[];
  /** The offers go in all directions: each button tells its own, from `oldDownloadSpeed`. */
  fromChangeAddress?: boolean;
  oldDownloadSpeed?: number;
  /** Told of the card in view, beginning with the first. */
  onViewNextOfferInCarousel?: (index: number) => void;
  titleText?: string;
  isTitleIconEnabled?: boolean;
};

/** The plans on offer, a card for each. */
export function AvailableDataPlansUpDownSellingOrganism({ offers, ...props }: Props) {
  const { titleText = texts.getYourNewDataPlanText().toUpperCase() } = props;
  const { isTitleIconEnabled = true, onViewNextOfferInCarousel } = props;
  const { width } = useWindowDimensions();
  // In large text the words of a card need all the width there is.
  const isWide = useTextScale() > 1.3;
  const hasDots = offers.length > 1;

  useWhenShown(() => {
    if (offers.length > 0) onViewNextOfferInCarousel?.(0);
  });

  const wordOf = ({ downloadSpeed }: PlanOffer) =>
    props.fromChangeAddress
      ? findDirection(directionOf(props.oldDownloadSpeed, downloadSpeed))?.word
      : props.changeSpeedText;

  return (
    <View testID="carouselAvailableDataPlans" style={!hasDots && styles.withoutDots}>
      <View style={styles.heading}>
        {isTitleIconEnabled ? (
          <SectionTitle title={titleText} />
        ) : (
          <TitleText textContent={titleText} fontSize={20} style={styles.title} />
        )}
      </View>
      <Carousel
        data={offers}
        itemWidth={width * (isWide ? 0.96 : 0.85)}
        inset={isWide ? 8 : 24}
        hasDots={hasDots}
        keyOf={({ code }) => code}
        onSnap={onViewNextOfferInCarousel}
        renderItem={(item) => (
          <DataPlanUpDownSellingOption
            {...props}
            {...{ item, isWide }}
            changeSpeedText={wordOf(item)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 24 },
  title: { marginVertical: 12 },
  withoutDots: { marginBottom: 70 },
});
