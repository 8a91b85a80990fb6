import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { ChangeAddressEntrySheets } from '@/address-change/ChangeAddressEntrySheets';
import { useChangeAddressProduct } from '@/address-change/useChangeAddressProduct';
import { isCancellable } from '@/cancellation/customerStatus';
import { useViewTag } from '@/core/analytics/useViewTag';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToProducts, goBackOrHome } from '@/core/navigation/exits';
import {
  type Navigation,
  navigateAndClearStack,
  type ScreenProps,
} from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { configNames, useAnalytics, useRemoteConfig } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';

import { UpDownSellingLoadingTemplate } from '../change/UpDownSellingLoadingTemplate';
import { ProductDetailOrganism } from './ProductDetailOrganism';
import { kindOf } from './productTerms';

export function ProductDetailScreen({ route: { params } }: ScreenProps<'ProductDetail'>) {
  const onLayout = useViewTag(`produto_${params.productDetail?.name ?? ''}`);
  return (
    <View style={{ flex: 1 }} onLayout={onLayout}>
      {params.startAddressChange ? (
        <AddressChangeStart />
      ) : (
        <ProductDetail productDetail={params.productDetail} />
      )}
    </View>
  );
}

const planChanges = [
  configNames.ENABLE_UP_SELLING,
  configNames.ENABLE_DOWN_SELLING,
  configNames.ENABLE_SIDE_SELLING,
];
const addressChanges = [
  configNames.ENABLE_CHANGE_ADDRESS,
  configNames.ENABLE_CHANGE_ADDRESS_MUDEND,
];

function ProductDetail({ productDetail }: { productDetail: ContractProduct }) {
  const navigation = useNavigation<Navigation>();
  const contract = useSelector((state) => state.contract.contract);
  const { tagClick } = useAnalytics();
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const entry = useChangeAddressProduct({ navigation });
  const { isBroadband } = kindOf(productDetail);
  const isEligible = contract?.changePlanEligibility === true && !contract.isProvisioning;
  const canMove = isBroadband && addressChanges.some((key) => isOn(key));

  const managePlan = () =>
    navigateAndClearStack(navigation, 'UpDownSellingStack', {
      screen: 'UpDownSellingLoading',
      params: {
        isUpgrade: false,
        prevScreen: 'SelectBroadBandScreen',
        productDetail,
        goBackToProductDetailsEnabled: true,
        isCancelationEnabled:
          isCancellable(productDetail) && isOn(configNames.ENABLE_CANCEL_BUTTON_MANAGE_PLAN_F59096),
        isEnableChangePlan: isBroadband && isEligible && planChanges.some((key) => isOn(key)),
      },
    });

  return (
    <>
      <ProductDetailOrganism
        product={productDetail}
        onSystemBack={() => {
          tagClick('btn_voltar');
          exitToProducts(navigation);
        }}
        onManagePlan={managePlan}
        onChangeAddress={canMove ? () => void entry.handleFetchBlockByOrderType() : undefined}
      />
      <LoadingOverlay isVisible={entry.loading} />
      <ChangeAddressEntrySheets entry={entry} />
    </>
  );
}

/** Begins a change of address. Whoever gives up, or comes back here, has nothing to wait for and goes on back. */
function AddressChangeStart() {
  const navigation = useNavigation<Navigation>();
  const entry = useChangeAddressProduct({ navigation });
  const leave = () => goBackOrHome(navigation);
  useHardwareBack(leave);

  const isFocused = useIsFocused();
  const hasBegun = useRef(false);
  const arrive = useEffectEvent(() => {
    if (hasBegun.current) leave();
    else void entry.handleFetchBlockByOrderType();
    hasBegun.current = true;
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  return (
    <>
      <UpDownSellingLoadingTemplate />
      <ChangeAddressEntrySheets entry={entry} onClose={leave} />
    </>
  );
}
