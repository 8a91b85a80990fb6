import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Contract, PaymentMeanCode, Protocol, ResultCode } from '@/core/store/records';

import type { CustomerStanding, OrderNumber } from './changeOrderModels';

const { URL } = ENV_CONSTANTS;

/** The mean that a confirmed change order moves the contract to. */
export type PayMethod =
  /** `cardInfo`: the result of the hosted card page as it came. */
  | { tpMethod: '1'; cardInfo?: string }
  | { tpMethod: '2' }
  | {
      tpMethod: '3';
      bankAccount: string;
      bankDigit: string;
      bankAgency: string;
      bankCode: string;
      bankName: string;
    };

export type PriceRequest = {
  orderNumber?: OrderNumber;
  oldMethod?: PaymentMeanCode;
  oldPrice?: Contract['price'];
  payMethod: { tpMethod?: PaymentMeanCode };
};
export type PriceAnswer = {
  code?: ResultCode;
  isSamePrice?: boolean;
  newPrice?: number | string;
};

export type Confirmation = {
  code?: ResultCode;
  protocol?: Protocol;
  /** Bank debit only: whether the account was accepted. */
  daccInfoValid?: boolean;
};

export const openChangeOrder = () =>
  post<{ code?: ResultCode; orderNumber?: OrderNumber } | undefined>(
    URL.CHANGE_PAYMENT_METHOD_V2_OPEN_ORDER,
  );

export const getPaymentMeanPrice = (body: PriceRequest) =>
  post<PriceAnswer>(URL.CHANGE_PAYMENT_METHOD_V2_GET_PRICE, { body });

export const confirmChangePaymentMean = (
  orderNumber: OrderNumber | undefined,
  payMethod: PayMethod,
) =>
  post<Confirmation>(URL.CHANGE_PAYMENT_METHOD_V2_CONFIRMATION, {
    body: { orderNumber, payMethod },
  });

export const cancelOrder = ({
  orderNumber,
  status,
}: {
  orderNumber?: OrderNumber;
  status?: string;
}) => post(URL.CHANGE_PAYMENT_METHOD_V2_CANCEL_ORDER, { body: { orderNumber, status } });

/** How the customer stands for a change of the payment mean at all. */
export const checkEligibleForPaymentChange = () =>
  get<CustomerStanding | undefined>(URL.CHANGE_PAYMENT_ELEGIBILITY);

/** Whether the customer may switch to this one mean. */
export const checkCanSwitchPaymentMethod = ({ tpMethod }: { tpMethod?: PaymentMeanCode }) =>
  post<{ eligible?: boolean; reason?: string; newDom?: string } | undefined>(
    URL.CHANGE_PAYMENT_ELEGIBILITY,
    { body: { tpMethod } },
  );
