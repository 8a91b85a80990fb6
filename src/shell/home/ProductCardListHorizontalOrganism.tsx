import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChangeAddressEntrySheets } from '@/address-change/ChangeAddressEntrySheets';
import { useChangeAddressProduct } from '@/address-change/useChangeAddressProduct';
import type { Navigation } from '@/core/navigation/navigation';
import type { Contract, ContractProduct } from '@/core/store/records';
import { openProduct } from '@/plans/shortcuts';
import { LinkWithIcon } from '@/ui/atoms/links';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { TitleText } from '@/ui/atoms/texts';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import {
  ProductCardTile,
  ProductCardTileHorizontal,
  ProductCardTileShowMore,
} from './ProductCardTile';

const AT_FIRST = 5;

/** The contract's products, and the way to another address for them. */
export function ProductCardListHorizontalOrganism(props: { currentSelectedContract: Contract }) {
  const { products = [] } = props.currentSelectedContract;
  const navigation = useNavigation<Navigation>();
  /** The list that was asked for in full; another contract brings another list. */
  const [listInFull, setListInFull] = useState<ContractProduct[]>();
  const shown = listInFull === products ? products : products.slice(0, AT_FIRST);

  const open = (product: ContractProduct) => () => openProduct(navigation, product);

  return (
    <View style={styles.block}>
      <TitleText
        textContent={
          shown.length > 1 ? texts.getYourPlanAndServicesText() : texts.getYourPlanText()
        }
        fontSize={24}
        style={styles.inset}
      />
      {shown.length > 1 ? (
        <ScrollArea
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        >
          {shown.map((product, index) => (
            <ProductCardTile
              // eslint-disable-next-line react/no-array-index-key -- two lines of a phone have one name
              key={index}
              {...product}
              tagId={`card_produto_${product.name}`}
              onPress={open(product)}
            />
          ))}
          {shown.length < products.length && (
            <ProductCardTileShowMore
              tagId="card_produto_exibir_mais_produtos"
              onPress={() => setListInFull(products)}
            />
          )}
        </ScrollArea>
      ) : (
        shown.map((product) => (
          <View key={product.name} style={styles.inset}>
            <ProductCardTileHorizontal
              {...product}
              tagId={`card_produto_${product.name}`}
              onPress={open(product)}
            />
          </View>
        ))
      )}
      <AddressLink />
    </View>
  );
}

function AddressLink() {
  const navigation = useNavigation<Navigation>();
  const { hiperlink } = useTheme().theme.text;
  const change = useChangeAddressProduct({ navigation });
  return (
    <View style={styles.inset}>
      <LinkWithIcon
        textContent={texts.getChangeTheAddressText()}
        bold
        color={hiperlink.color}
        iconName="navigate-next"
        iconSize={24}
        marginBottom={0}
        tagId="btn_mudar_endereco"
        onPress={() => void change.handleFetchBlockByOrderType()}
      />
      <LoadingOverlay isVisible={change.loading} />
      <ChangeAddressEntrySheets entry={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, paddingVertical: 24 },
  inset: { marginHorizontal: 24 },
  tiles: { gap: 12, paddingHorizontal: 24 },
});
