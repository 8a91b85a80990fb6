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
  /** Not awaited: `onLoading(false)` follows at once. */
  onSuccess: () => void;
  onError: () => void;
};

async function fetchGetBlockByOrderType(
  contractId: Gpon,
  orderType: OrderType,
  callbacks?: BlockByOrderTypeCallbacks,
) {
  try {
    callbacks?.onLoading(true);
    const isBlocked = (await getBlockByOrderType(orderType, contractId))?.blocked ?? undefined;
    if (isBlocked === undefined) throw new Error('It is not known whether an order blocks');
    if (isBlocked) callbacks?.onBlock();
    else callbacks?.onSuccess();
    callbacks?.onLoading(false);
  } catch {
    callbacks?.onLoading(false);
    callbacks?.onError();
  }
}

/** Asks, before an order is begun, whether another open order of the contract stands in its way. */
export const useBlockByOrderType = () => ({ fetchGetBlockByOrderType });
