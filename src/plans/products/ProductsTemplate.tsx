import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuthentication } from '@/core/session/Authentication';
import { useSelector } from '@/core/store/store';
import { Separator } from '@/ui/atoms/Separator';
import { Bone, Skeleton } from '@/ui/atoms/Skeleton';
import { ContractChoice } from '@/ui/contracts/ContractChoice';
import { HeaderMenuTemplateOrganism } from '@/ui/frames/HeaderMenuTemplateOrganism';
import { texts } from '@/ui/texts/texts';

import { UpgradeProductsOrganism } from '../UpgradeProductsOrganism';
import type { ProductActions } from './ProductItemTile';
import { ProductsVerticalListOrganism } from './ProductsVerticalListOrganism';

type Props = ProductActions & { offers: ComponentProps<typeof UpgradeProductsOrganism> };

export function ProductsTemplate(props: Props) {
  const { isLoading, isCancelled, error } = useAuthentication();
  const [toTop, setToTop] = useState(false);
  return (
    <HeaderMenuTemplateOrganism
      title={texts.getMyProductsText()}
      hasScrollToTop={toTop}
      scrollTo={0}
    >
      {isLoading || isCancelled || error ? (
        <ProductsSkeletonLoadingOrganism />
      ) : (
        <ProductsOrganism {...props} invoqueScroll={() => setToTop(!toTop)} />
      )}
    </HeaderMenuTemplateOrganism>
  );
}

function ProductsOrganism({ offers, ...list }: Props & { invoqueScroll: () => void }) {
  const { contract } = useSelector((state) => state.contract);
  return (
    <>
      <ContractChoice />
      <ProductsVerticalListOrganism products={contract?.products} {...list} />
      <UpgradeProductsOrganism {...offers} />
      {(offers.upgradeEligibility || offers.addonEligibility) && <Separator />}
    </>
  );
}

const ProductsSkeletonLoadingOrganism = () => (
  <Skeleton>
    <View style={styles.skeleton}>
      <Bone height={60} marginBottom={50} />
      {[1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.row}>
          <Bone width={70} height={70} borderRadius={35} />
          <Bone width={270} height={70} flexShrink={1} />
        </View>
      ))}
    </View>
  </Skeleton>
);

const styles = StyleSheet.create({
  skeleton: { padding: 24, gap: 20 },
  row: { flexDirection: 'row', gap: 16 },
});
