/*
 * Shows one offer in detail in a bottom sheet and lets the customer put it into the basket. The
 * insurer's offer also gets a selector for the number of people, whose count is owned by the
 * parent and changed through onCount. Until the main button is pressed the basket stays untouched.
 * That press closes the sheet first, then changes the basket and then sends the tag.
 */
import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import { useAuthentication } from '@/core/session/Authentication';
import { ButtonPrimary, ButtonRed } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { BottomSheetDialogV2 } from '@/ui/sheets/BottomSheetDialogV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { AddonLogo } from './AddonLogo';
import * as tags from './addonTags';
import { type BasketActions, type BasketOffer, sulAmericaProduct } from './basket';
import { QuantitySelector } from './QuantitySelector';

/**
 * The parent holds the ref because it opens the sheet, while the code here uses it for closing.
 */
type Props = Pick<BasketActions, 'handleBasketProduct'> & {
  refRBSheet: RefObject<SheetRef | null>;
  product?: BasketOffer;
  /** For how many people; it reaches the basket with the sheet's button alone. */
  count: number;
  /**
   * Receives the new count itself, not the difference.
   */
  onCount: (count: number) => void;
};

/**
 * The sheet is drawn even without a product, so that the ref exists before the first offer is
 * opened; description and choice follow once there is one.
 */
export function BottomSheetAddonDetail({ product, ...props }: Props) {
  // A window 800 high gives 696, cut to 550; one 600 high gives 506. The content gets the same
  // figure as its minimum height, which lets the choice sit at the bottom under a short
  // description.
  const height = Math.min(550, 0.95 * useWindowDimensions().height - 64);
  return (
    <BottomSheetDialogV2 refRBSheet={props.refRBSheet} height={height} label={product?.name}>
      <View style={[styles.sheet, { minHeight: height }]}>
        <Touchable
          aria-label={texts.getCloseText()}
          onPress={() => props.refRBSheet.current?.close()}
          style={styles.close}
        >
          <Icon name="chevron-down" />
        </Touchable>
        {product && <Description {...product} />}
        {product && <Choice product={product} {...props} />}
      </View>
    </BottomSheetDialogV2>
  );
}

/**
 * How to get access is shown for the type SVOD alone; for other types false is handed on,
 * SVOD_PREMIUM included. The logo is left out when there is no address for it, so the common logo
 * appears here just for one that fails to load.
 */
function Description({ logoUrl, name, formatedPrice, description, type, accessWay }: BasketOffer) {
  const { green } = useTheme().theme.colors;
  return (
    <>
      {Boolean(logoUrl) && <AddonLogo uri={logoUrl} size={72} />}
      <TitleText textContent={name} fontSize={24} fontFamily={fontFamily.openSansSemiBold} />
      <SubtitleText textContent={`${formatedPrice} /mês`} color={green} />
      <MessageText textContent={description} />
      <MessageText textContent={type === 'SVOD' && accessWay} />
    </>
  );
}

function Choice({ product, count, onCount, ...props }: Props & { product: BasketOffer }) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const isInsurer = sulAmericaProduct(product);
  const { name } = product;
  // The basis is 120 at normal text size and 240 at twice that; the row wraps once selector and
  // button no longer fit side by side.
  const flexBasis = 120 * useTextScale(); // enlarged texts put the button below the count

  // Returns the press handler for one sign. It does not check the range itself: QuantitySelector
  // disables the signs at 0 and at the purchase limit, so a new caller would have to keep to these
  // bounds.
  const step = (by: number, tag: (isCompany?: boolean) => void) => () => {
    tag(isCompany);
    onCount(count + by);
  };
  // Serves adding and removing alike; which of the two happens depends on the count, and the
  // caller supplies the matching tag.
  const choose = (tag: typeof tags.tagClickAddonsAddOffer) => () => {
    // A falsy result from close ends the handler here, so neither the basket nor the tag sees that
    // press.
    if (!props.refRBSheet.current?.close()) return; // a second press would take it out again
    // The insurer's count is sent as it is, and 0 is what the red button sends to remove the
    // offer. Other offers send undefined, the same as the card's toggle; their cards open this
    // sheet while they are unselected, so the toggle adds them.
    props.handleBasketProduct({ name, quantity: isInsurer ? count : undefined });
    tag(isCompany, name);
  };

  return (
    <View style={styles.choice}>
      {isInsurer && (
        <QuantitySelector
          increment={count}
          listItem={product.purchaseLimit}
          onDecrementPress={step(-1, tags.tagClickAddonSulAmericaMinus)}
          onIncrementPress={step(1, tags.tagClickAddonSulAmericaPlus)}
        />
      )}
      <View style={{ flexGrow: 1, flexBasis }}>
        {isInsurer && count === 0 ? (
          <ButtonRed title="Remover" onPress={choose(tags.tagClickAddonSulAmericaRemoveOffer)} />
        ) : (
          <ButtonPrimary title="Adicionar" onPress={choose(tags.tagClickAddonsAddOffer)} />
        )}
      </View>
    </View>
  );
}

/**
 * The close icon's padding enlarges its press area, and the negative end margin moves the icon
 * back to the sheet's content edge.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 24, paddingTop: 12 },
  close: { alignSelf: 'flex-end', padding: 10, marginEnd: -10 },
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 'auto', paddingTop: 12 },
});
