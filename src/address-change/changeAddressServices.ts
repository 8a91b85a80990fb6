import { get } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Gpon, Open, OrderType } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

/** Whether an open order of the contract forbids another one of the given type. */
export const getBlockByOrderType = (orderType: OrderType, contractId: Gpon) =>
  get<{ blocked?: boolean | null } | null>(URL.GET_BLOCK_BY_ORDER_TYPE, {
    headers: { orderType, contractId },
  });

export const checkAddressChangeEligibility = (contract: Gpon) =>
  get<{ isEligible?: boolean; reason?: Open<'HAS_VOIP' | 'HAS_FINANCIAL_BLOCK'> } | null>(
    URL.SEARCH_ADDRESS_ELIGIBILITY,
    { headers: { contract } },
  );
