import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';
import type { InventoryProduct } from '@/core/store/records';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { LegacyListTemplate } from './LegacyListTemplate';
import { tagGenericClick } from './legacyTags';

const tagFlow = 'dupla_convivencia';

/** The customer chooses a product: one of this app, one still to be installed, or another of the company's. */
export function MultiStatusProductsScreen({ navigation }: ScreenProps<'MultiStatusProducts'>) {
  const { userInfo, products, hasLegacy, signOut, resetLegacy } = useAuthentication();
  const isCompany = userInfo?.isCompany;

  const choose = ({ description, knownStatus }: InventoryProduct) => {
    if (!knownStatus) {
      navigation.navigate('OnlyUnknownStatusProductsScreen', {
        contractName: description,
        tagFlow,
      });
      return;
    }
    tagGenericClick(description || 'outro_produto', isCompany);
    resetLegacy(); // leads to the main app
  };
  const chooseOther = () => {
    tagGenericClick('outro_produto', isCompany);
    navigation.navigate('OnlyLegacyProducts', { tagFlow });
  };
  const goBack = () => {
    tagGenericClick('voltar', isCompany);
    void signOut(true);
  };

  return (
    <LegacyListTemplate title={texts.getWhichProductText()} onGoBack={goBack}>
      {products?.map((product) => (
        <ProductRow
          key={product.gpon}
          title={product.description}
          address={product.addressFull}
          onPress={() => choose(product)}
        />
      ))}
      {hasLegacy && <ProductRow title={texts.getOtherProductsText()} onPress={chooseOther} />}
    </LegacyListTemplate>
  );
}

type RowProps = { title: string; address?: string; onPress: () => void };

function ProductRow({ title, address, onPress }: RowProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <Touchable tagId={`btn_${title}`} onPress={onPress} style={styles.row}>
      <View style={fixed.texts}>
        <SimpleText
          textContent={title}
          fontSize={16}
          fontFamily={fontFamily.openSansSemiBold}
          color={colors.green}
        />
        <SimpleText textContent={address} fontSize={12} color={colors.gray_text} />
      </View>
      <Icon name="chevron-right" style={{ color: colors.green }} />
    </Touchable>
  );
}

const fixed = StyleSheet.create({ texts: { flex: 1, gap: 4 } });
const useStyles = themed(({ dividerColor }) => ({
  row: {
    minHeight: 72,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
}));
