/*
 * Draws one add-on as a card with two press areas: the offer itself, which acts as a checkbox, and
 * a labelled button below it. Whether the offer is selected and whether it is the insurer's decide
 * what each area does. Nothing is kept here: a press calls one of the two basket actions from the
 * props, and the new state comes back through the product. Selected cards get a green border and a
 * badge in the corner.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Separator } from '@/ui/atoms/Separator';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { AddonLogo } from './AddonLogo';
import { type BasketActions, type BasketOffer, sulAmericaProduct } from './basket';

/**
 * The two actions arrive as separate props and are gathered again by the rest pattern, so memo
 * compares each function by itself; a new function from the parent redraws the card.
 */
type Props = BasketActions & { product: BasketOffer };

/** A press puts the offer into the basket or takes it out; the insurer's first asks for how many people. */
export const AddonItem = memo(function AddonItem({ product, ...actions }: Props) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  const { name, type, isSelectedProduct: isSelected } = product;
  // For the insurer both press areas open the detail, selected or not, because its basket entry
  // needs a count that is chosen there.
  const isInsurer = sulAmericaProduct(product);
  // Shared by both press areas and built from the state before the press: a selected offer named X
  // gives carrossel_X_btn_remover, an unselected one carrossel_X_btn_adicionar.
  const tagId = `carrossel_${name}_btn_${isSelected ? 'remover' : 'adicionar'}`;
  // The offer is identified by its name, not by its code, and no quantity is sent, unlike the
  // calls that set a count or remove a line.
  const toggle = () => actions.handleBasketProduct({ name });
  const showDetail = () => actions.onModalDetail(product);
  const selectedLabel = isInsurer ? texts.getChangeInfoText() : 'Remover';
  // Label and action of the lower button must change together: unselected gives "Saiba Mais" and
  // the detail, a selected ordinary offer "Remover" and the toggle, the selected insurer's the
  // change text and the detail.
  const label = isSelected ? selectedLabel : 'Saiba Mais';

  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        tagId={tagId}
        onPress={isInsurer ? showDetail : toggle}
        style={styles.offer}
      >
        {(type === 'SVOD' || type === 'SVOD_PREMIUM' || isInsurer) && (
          <AddonLogo uri={product.logoUrl} size={56} />
        )}
        <SimpleText
          textContent={name}
          fontSize={16}
          fontFamily={fontFamily.simplonMedium}
          textAlign="center"
        />
        <SimpleText textContent={`${product.formatedPrice}/mês`} fontSize={14} textAlign="center" />
      </Touchable>
      <Separator />
      <Touchable
        aria-label={`${label}: ${name}`}
        tagId={tagId}
        onPress={isSelected && !isInsurer ? toggle : showDetail}
        style={styles.button}
      >
        <SimpleText
          textContent={label}
          fontSize={16}
          fontFamily={fontFamily.simplonMedium}
          textAlign="center"
          color={isSelected ? colors.black : colors.green}
        />
      </Touchable>
      {isSelected && <ActiveCircle text={product.selectedQuantity} />}
    </View>
  );
});

/**
 * Tests for undefined and not for a falsy value, so a count of 0 would be shown as a number;
 * offers without a count get the check mark.
 */
function ActiveCircle({ text }: { text?: number }) {
  const { white: color } = useTheme().theme.colors;
  return (
    <View style={useStyles().circle}>
      {text === undefined ? (
        <Icon name="check" width={18} style={{ color }} />
      ) : (
        <SimpleText textContent={text} color={color} fontFamily={fontFamily.simplonBold} />
      )}
    </View>
  );
}

/**
 * The badge hangs 8 over the card's top and right edges, which the card's margins of 8 and 12
 * leave room for. It takes no pointer events, so a press on it reaches what lies beneath. The
 * border is 2 wide in both states, so selecting a card does not shift its content.
 */
const useStyles = themed(({ colors }) => ({
  card: {
    flex: 1,
    marginTop: 8,
    marginEnd: 12,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.light_gray,
  },
  selected: { borderColor: colors.green },
  offer: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 8,
  },
  button: { minHeight: 48, justifyContent: 'center', padding: 4 },
  circle: {
    position: 'absolute',
    top: -8,
    right: -8,
    minWidth: 26,
    minHeight: 26,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
    pointerEvents: 'none',
  },
}));
