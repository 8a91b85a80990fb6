import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE } from '@/address-change/changeAddressResultTypes';
import {
  BlockByOrderTypeParameter,
  useBlockByOrderType,
} from '@/address-change/useBlockByOrderType';
import type { Navigation } from '@/core/navigation/navigation';
import { goToAddressFeedbackByStack } from '@/core/navigation/shortcuts';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { useSelector } from '@/core/store/store';
import { exitToUpSelling } from '@/plans/shortcuts';
import { useOffersCarousel } from '@/plans/useOffersCarousel';
import type { SheetRef } from '@/ui/sheets/Sheet';

/** The ways from the home to a faster plan and to add-ons. */
export function useHomeOffers() {
  const navigation = useNavigation<Navigation>();
  const gpon = useSelector(({ contract }) => contract.contract?.gpon) ?? '';
  const errorSheet = useRef<SheetRef>(null);
  const { fetchAddonOffers, loadingAddonConsult, setIsVisible, ...offers } =
    useOffersCarousel(errorSheet);
  const { fetchGetBlockByOrderType } = useBlockByOrderType();
  const [isGuarding, setIsGuarding] = useState(false);

  return {
    ...offers,
    errorSheet,
    loading: isGuarding || loadingAddonConsult,
    hideNotice: () => setIsVisible(false),

    fetchUpDownSelling: () => exitToUpSelling(navigation, 'HomeStack'),

    navigateToOttOffers: () => {
      if (deviceInfo.platform === 'ios') {
        setIsVisible(true);
        return;
      }
      void fetchGetBlockByOrderType(gpon, BlockByOrderTypeParameter.ADDONS, {
        onLoading: setIsGuarding,
        onError: () => errorSheet.current?.open(),
        onBlock: () =>
          goToAddressFeedbackByStack(
            navigation,
            CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE,
            'bloqueio_nao_e_possivel_prosseguir',
          ),
        onSuccess: () => void fetchAddonOffers('HomeStack'),
      });
    },
  };
}
