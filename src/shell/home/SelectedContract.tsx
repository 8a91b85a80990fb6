import { StyleSheet, View, type ViewProps } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { useSelector } from '@/core/store/store';
import { AlertInfoChangeCNPJ } from '@/payments/AlertInfoChangeCNPJ';
import { Separator } from '@/ui/atoms/Separator';
import { ContractChoice } from '@/ui/contracts/ContractChoice';

import { ProductCardListHorizontalOrganism } from './ProductCardListHorizontalOrganism';

/** Below what the home has to say: the choice of a contract, when there are several, and its products. */
export function SelectedContract({
  onProductsLayout,
}: {
  onProductsLayout?: ViewProps['onLayout'];
}) {
  const { contract, contracts } = useSelector((state) => state.contract);
  return (
    <>
      {contracts.length > 1 ? <ContractChoice /> : <Separator />}
      {contract && (
        <View onLayout={onProductsLayout}>
          <ProductCardListHorizontalOrganism currentSelectedContract={contract} />
        </View>
      )}
    </>
  );
}

/** The company's new legal name, while it has to be told. */
export function RegulatoryNotice() {
  const { getConfigAsBoolean } = useRemoteConfig();
  return (
    getConfigAsBoolean(configNames.ENABLE_CONSULT_REGULATION_ALTERATION_CNPJ_URL_F52415) && (
      <View style={styles.notice}>
        <AlertInfoChangeCNPJ />
      </View>
    )
  );
}

const styles = StyleSheet.create({ notice: { marginHorizontal: 24, marginBottom: 24 } });
