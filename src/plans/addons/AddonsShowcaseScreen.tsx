/*
 * Lets the customer fill a basket of add-ons and take it to the order summary. A reducer holds the
 * products, and a selected flag on each makes up the basket, so cards, summary and sheet all work
 * on the same list. Cards and summary lines share two actions: one changes the basket, the other
 * opens the detail sheet. The sheet's count lives here as well, apart from the basket, and reaches
 * it when the sheet's button is pressed.
 */
import { useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToHome, exitToTab } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { configNames, useRemoteConfig } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { Separator } from '@/ui/atoms/Separator';
import { TitleText } from '@/ui/atoms/texts';
import { TitledPage } from '@/ui/frames/TitledPage';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { AddonOrderSummaryListOrganism } from './AddonOrderSummaryListOrganism';
import { AvailableAddonsOrganism } from './AvailableAddonsOrganism';
import {
  addonReducer,
  type BasketOffer,
  globoplayProduct,
  receiveAddons,
  sulAmericaProduct,
} from './basket';
import { BottomSheetAddonDetail } from './BottomSheetAddonDetail';

/**
 * Derived from the hook, so the rules below follow its signature without naming it again.
 */
type Switches = ReturnType<typeof useRemoteConfig>['getConfigAsBoolean'];

/**
 * The order here is the order on the screen, and the icon also serves as the React key, so it must
 * be unique. An offer that no rule holds is not shown as a card, yet it stays among the products
 * and would still appear in the basket if selected.
 */
const lists = [
  {
    icon: 'vantel',
    title: texts.getFilmSeriesNewsAndLotMoreText(),
    // Globoplay needs two switches, the one for the whole kind and its own; the other offers of
    // this kind need just the first.
    holds: (offer: BasketOffer, isOn: Switches) =>
      offer.list === 'SVOD' &&
      isOn(configNames.ENABLE_PURCHASE_ADDON_SVOD) &&
      (!globoplayProduct(offer) || isOn(configNames.ENABLE_PURCHASE_ADDON_SVOD_GLOBOPLAY)),
  },
  {
    icon: 'quorvo',
    title: texts.getCountExpertsHelpDevicesText(),
    subtitle: texts.getAskQuestionsComputersAndWifiNetworksText(),
    // Leaves the insurer's offer out, because the next list shows it under a heading of its own.
    holds: (offer: BasketOffer, isOn: Switches) =>
      offer.list === 'SVA' &&
      isOn(configNames.ENABLE_PURCHASE_ADDON_SVA) &&
      !sulAmericaProduct(offer),
  },
  {
    icon: 'outros-produtos',
    title: texts.getAddMoreServicesText(),
    // The complement of the rule above: the same kind and the same switch, but the insurer's offer
    // alone, which needs a second switch as well.
    holds: (offer: BasketOffer, isOn: Switches) =>
      offer.list === 'SVA' &&
      isOn(configNames.ENABLE_PURCHASE_ADDON_SVA) &&
      sulAmericaProduct(offer) &&
      isOn(configNames.ENABLE_PURCHASE_ADDON_SVA_SULAMERICA),
  },
];

/** The add-ons on offer, and below them the basket. */
export function AddonsShowcaseScreen({ navigation, route }: ScreenProps<'AddonsShowcaseScreen'>) {
  const { infoData, prevScreen } = route.params;
  const { getConfigAsBoolean } = useRemoteConfig();
  // receiveAddons turns infoData into the first state once, on mounting. Later changes to the
  // route's params do not reset the basket.
  const [products, handleBasketProduct] = useReducer(addonReducer, infoData, receiveAddons);
  // Undefined until a detail is first opened. It is not cleared when the sheet closes, so the last
  // product stays in it.
  const [shown, setShown] = useState<BasketOffer>();
  // Outlives the closing of the sheet, which is how the last chosen count can be proposed again.
  const [count, setCount] = useState(1);
  const sheet = useRef<SheetRef>(null);
  // Derived on each render and not stored, so it cannot drift from the products.
  const basket = products.filter(({ isSelectedProduct }) => isSelectedProduct);

  /** The count is the product's own when it has one, else the last one chosen. */
  function onModalDetail(product: BasketOffer) {
    // Without a limit Infinity stands in, which makes the Math.min below leave the count as it is.
    const { selectedQuantity, purchaseLimit = Infinity } = product;
    if (sulAmericaProduct(product)) {
      // With a limit of 5, a product already in the basket for 3 opens at 3. One without a count
      // opens at the last count: 0 is raised to 1, so that the sheet does not start on its remove
      // button, and 7 is cut to 5.
      setCount((last) => Math.min(selectedQuantity ?? Math.max(1, last), purchaseLimit));
    }
    setShown(product);
    sheet.current?.open();
  }
  const actions = { handleBasketProduct, onModalDetail };

  return (
    <TitledPage
      title={texts.getAddContentAndServicesText()}
      onBack={() => exitToTab(navigation, prevScreen)}
    >
      {lists.map(({ holds, ...list }) => {
        // The switches are asked again on each render, so a changed value shows or hides a list
        // without touching the basket.
        const offers = products.filter((offer) => holds(offer, getConfigAsBoolean));
        // A list without offers gives false, which React does not draw, so no heading is left
        // standing alone.
        return (
          offers.length > 0 && (
            <AvailableAddonsOrganism key={list.icon} products={offers} {...list} {...actions} />
          )
        );
      })}
      {basket.length > 0 && (
        <>
          <TitleText textContent={texts.getOrderSummaryText()} fontSize={20} />
          <AddonOrderSummaryListOrganism basket={basket} actions={actions} />
        </>
      )}
      <Separator style={styles.toBottom} />
      <View style={styles.buttons}>
        <ButtonPrimary
          title={texts.getConfirmText()}
          tagId="btn_confirmar"
          disabled={basket.length === 0}
          onPress={() => navigation.navigate('AddonOrderSummary', { basket, infoData, prevScreen })}
        />
        <ButtonHyperLink
          title={texts.getGoHomeText()}
          tagId="btn_ir_tela_inicial"
          onPress={() => exitToHome(navigation)}
        />
      </View>
      <BottomSheetAddonDetail
        refRBSheet={sheet}
        product={shown}
        count={count}
        onCount={setCount}
        handleBasketProduct={handleBasketProduct}
      />
    </TitledPage>
  );
}

/**
 * The automatic margin pushes the buttons to the bottom of a page that its content does not fill.
 */
const styles = StyleSheet.create({ toBottom: { marginTop: 'auto' }, buttons: { gap: 8 } });
