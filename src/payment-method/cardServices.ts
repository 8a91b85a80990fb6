import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type {
  CardItem,
  CardScope,
  CardSession,
  CardUser,
  Contract,
  Protocol,
  ResultCode,
} from '@/core/store/records';

import type { OrderNumber } from './orders/changeOrderModels';

const { URL } = ENV_CONSTANTS;

/** What the add-on purchase gives to the card page. */
export type AddonCardPaymentRequest = {
  contractId: string;
  amount: number;
  orderNumber: OrderNumber;
  items: CardItem[];
  user: CardUser;
  externalId?: string;
  qualifier: 'SVA' | 'SVOD' | 'SVA/SVOD';
  addressId?: string;
};

export type HubBody = { user: CardUser; orderNumber?: OrderNumber; items?: CardItem[] };

export const getSessionInfoHub = (operationType: CardScope, body: HubBody) =>
  post<object>(URL.CREDIT_CARD_SESSION_HUB, { body: { ...body, operationType } });

export async function getSessionId(scope: CardScope, params: object = {}) {
  const { sessionToken } = await (scope === 'payment'
    ? post<CardSession>(URL.PURCHASE_ADDON_SESSION_ID, { body: params })
    : get<CardSession>(`${URL.CREDIT_CARD_SESSION_ID}/${scope}`));
  if (!sessionToken) throw new Error('The card page has no session');
  return sessionToken;
}

/** Registers how a change of the card on file ended. */
export const createCreditCardChangeProtocol = (isSuccess: boolean) =>
  get<{ protocol?: Protocol; code?: ResultCode }>(
    `${URL.CREDIT_CARD_CHANGE_PROTOCOL}/${isSuccess}`,
  );

/** Completes an add-on order. */
export async function purchaseAddonProtocol(
  _isSuccess: boolean,
  { orderNumber, gpon, paymentMean }: Partial<Contract> & { orderNumber?: OrderNumber },
) {
  const protocol = await get<Protocol>(`${URL.PURCHASE_ADDON_CC_PROTOCOL}/${orderNumber}`, {
    headers: { contract: gpon, payment: paymentMean },
  });
  return { protocol };
}
