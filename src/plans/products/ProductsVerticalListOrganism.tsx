import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ContractProduct } from '@/core/store/records';
import { ButtonHyperLink } from '@/ui/atoms/buttons';
import { Separator } from '@/ui/atoms/Separator';
import { texts } from '@/ui/texts/texts';

import { type ProductActions, ProductItemTile } from './ProductItemTile';

const AT_FIRST = 6;

type Props = ProductActions & { products?: ContractProduct[]; invoqueScroll: () => void };

export function ProductsVerticalListOrganism({ products = [], invoqueScroll, ...actions }: Props) {
  /** The list that was asked for in full; another contract, or a new load, brings another list. */
  const [listInFull, setListInFull] = useState<ContractProduct[]>();
  if (listInFull && listInFull !== products) setListInFull(undefined);
  useFocusEffect(useCallback(() => setListInFull(undefined), []));

  function backToTop() {
    setListInFull(undefined);
    invoqueScroll();
  }

  return (
    <View style={styles.list}>
      {(listInFull ?? products.slice(0, AT_FIRST)).map((product, index) => (
        // eslint-disable-next-line react/no-array-index-key -- two lines of a phone have one name
        <Fragment key={index}>
          {index > 0 && <Separator />}
          <ProductItemTile productDetail={product} {...actions} />
        </Fragment>
      ))}
      {products.length > AT_FIRST &&
        (listInFull ? (
          <ButtonHyperLink
            title={texts.getBackToTopOfScreenText()}
            tagId="btn_voltar_ao_topo"
            onPress={backToTop}
          />
        ) : (
          <ButtonHyperLink
            title={texts.getShowAllProductsText()}
            tagId="btn_mostrar_mais_produtos"
            onPress={() => setListInFull(products)}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 24, paddingVertical: 8 } });
