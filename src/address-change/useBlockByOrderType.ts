import { useNavigation } from '@react-navigation/native';

import { inFront, useNewest } from '@/core/navigation/useNewest';
import type { Gpon, OrderType } from '@/core/store/records';

import { getBlockByOrderType } from './changeAddressServices';

/** What a customer is about to order. */
export const BlockByOrderTypeParameter = {
  CHANGE_ADDRESS_TRIM: 'mudancaendereco',
  ADDONS: 'inclusaoaddon',
  UNLOCK_IN_TRUST: 'desbloqueio',
  CHANGE_PAYMENT: 'altpagamento',
  CHANGE_UP_DOWN: 'migracao',
} as const satisfies Record<string, OrderType>;

type BlockByOrderTypeCallbacks = {
  onLoading: (isLoading: boolean) => void;
  onBlock: () => void;
  onSuccess: () => void;
  onError: () => void;
};

/**
 * Asks, before an order is begun, whether another open order of the contract stands in its way.
 * An answer that no longer counts calls nothing but `onLoading`.
 */
export function useBlockByOrderType() {
  const navigation = useNavigation();
  const begin = useNewest();

  async function fetchGetBlockByOrderType(
    contractId: Gpon,
    orderType: OrderType,
    callbacks?: BlockByOrderTypeCallbacks,
  ) {
    const isCurrent = begin();
    callbacks?.onLoading(true);
    const answer = await getBlockByOrderType(orderType, contractId).catch(() => undefined);
    callbacks?.onLoading(false);
    await inFront(navigation);
    if (!isCurrent()) return;
    if (answer?.blocked === undefined) callbacks?.onError();
    else if (answer.blocked) callbacks?.onBlock();
    else callbacks?.onSuccess();
  }

  return { fetchGetBlockByOrderType };
}
