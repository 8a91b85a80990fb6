/*
 * Lists the basket line by line with monthly prices and closes with the total. The same list
 * serves two places: with actions each line gets a control to change or remove it, without them it
 * is read-only. It holds no state, so each figure follows from the basket passed in. Lines with a
 * quantity show price times quantity, while the others show the price text that came with the
 * offer.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatBrazilianCurrency, toLocaleBRL } from '@/core/format/money';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, SubtitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { type BasketActions, type BasketOffer, totalOf } from './basket';

/**
 * The basket is readonly because changes go through the actions, and the caller then passes a new
 * list.
 */
type Props = {
  basket: readonly BasketOffer[];
  /**
   * Without it a falsy value, not a text, is handed to the message below the total.
   */
  hasDescription?: boolean;
  /** With them each line can be changed or taken out. */
  actions?: BasketActions;
};

/** What is in the basket, and what it costs a month. */
export function AddonOrderSummaryListOrganism({ basket, hasDescription, actions }: Props) {
  const { gray_text } = useTheme().theme.colors;
  return (
    <View style={styles.list}>
      <SubtitleText textContent={texts.getAdditionalServicesText()} fontSize={16} />
      {basket.map((product) => (
        <Fragment key={product.code}>
          <View style={styles.line}>
            <Amount {...product} />
            {actions && <LineControl product={product} {...actions} />}
          </View>
          <Separator />
        </Fragment>
      ))}
      <View style={styles.apart}>
        <SubtitleText textContent={texts.getTotalText()} />
        <SubtitleText
          textTestID="basketTotal"
          textContent={`${formatBrazilianCurrency(totalOf(basket))}/mês`}
        />
      </View>
      <MessageText
        textContent={hasDescription && texts.getMonthlyValueAddonsText()}
        fontSize={14}
        lineHeight={20}
        color={gray_text}
      />
    </View>
  );
}

/**
 * A line is counted when its quantity is not undefined; a quantity of 0 would still count and show
 * a zero amount.
 */
function Amount({ name, price, formatedPrice, selectedQuantity: quantity }: BasketOffer) {
  const { gray_text } = useTheme().theme.colors;
  // A price of 40 for 3 people gives 120 here, with the quantity written underneath. Without a
  // quantity the ready-made text is used, so price and formatedPrice have to agree, or the line
  // will not match a total worked out from the numbers.
  const amount = quantity === undefined ? formatedPrice : toLocaleBRL(price * quantity);
  return (
    <View style={[styles.apart, styles.fill]}>
      <MessageText textContent={name} color={gray_text} numberOfLines={10} style={styles.name} />
      <View style={styles.amount}>
        <MessageText textContent={`${amount}/mês`} />
        <MessageText
          textContent={quantity !== undefined && `${texts.getQuantityText()}: ${quantity}`}
          fontSize={14}
          color={gray_text}
        />
      </View>
    </View>
  );
}

/**
 * The actions come spread into the props next to the product, and the rest pattern collects them
 * again.
 */
function LineControl({ product, ...actions }: BasketActions & { product: BasketOffer }) {
  const { green: color } = useTheme().theme.colors;
  const { name } = product;
  // Decides label, icon and action at once. A counted line opens the detail, where the count can
  // be changed or brought down to 0 and removed. An uncounted line is removed straight away, with
  // an explicit quantity of 0 where the card's toggle sends none.
  const isCounted = product.selectedQuantity !== undefined;
  return (
    <Touchable
      aria-label={isCounted ? `Alterar ${name} no pedido` : `Remover ${name} do pedido`}
      tagId={`${name}_btn_remover`}
      onPress={() =>
        isCounted
          ? actions.onModalDetail(product)
          : actions.handleBasketProduct({ name, quantity: 0 })
      }
      style={styles.control}
    >
      <Icon name={isCounted ? 'OutlineEdit' : 'trash'} style={{ color }} />
    </Touchable>
  );
}

/**
 * The control's padding of 10 widens its press area, and the margin of -10 cancels the room this
 * would take in the line. Name and amount may wrap, so a long name pushes the amount below it and
 * does not squeeze it.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  apart: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  fill: { flex: 1 },
  name: { flexShrink: 1 },
  amount: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end' },
  control: { padding: 10, margin: -10 },
});
