import { StyleSheet, View } from 'react-native';

import type { Drawing } from '@/ui/icons/Icon';

import { PaymentMean } from '../paymentMeans';
import { PaymentMethodCard } from './PaymentMethodCard';

export type PaymentMethodTile = {
  title: string;
  SvgIcon: Drawing;
  selectionID: PaymentMean;
  tagName: string;
  isAvailable: boolean;
};

type Props = {
  tiles: readonly PaymentMethodTile[];
  /** How the customer pays now; this one is not offered. */
  paymentMean?: PaymentMean;
  canShowCreditCard: boolean;
  handlePaymetMethodClick: (mean: PaymentMean) => void;
};

export const PaymentMethodList = (props: Props) => (
  <View style={styles.list}>
    {props.tiles
      .filter(({ selectionID }) => selectionID !== props.paymentMean)
      .filter(
        ({ selectionID }) => props.canShowCreditCard || selectionID !== PaymentMean.CREDIT_CARD,
      )
      .map(({ title, SvgIcon, selectionID, tagName, isAvailable }) => (
        <PaymentMethodCard
          key={selectionID}
          text={title}
          icon={SvgIcon}
          isAvailable={isAvailable}
          tagId={tagName}
          onPress={() => props.handlePaymetMethodClick(selectionID)}
        />
      ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
