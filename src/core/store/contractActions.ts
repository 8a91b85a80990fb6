import { get } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import {
  RESET_STORE,
  SET_CONTRACTS,
  SET_PAYMENT_METHOD,
  SET_SELECTED_CONTRACT,
  SET_VERSION_UPDATE_REQUESTED,
  UPDATE_CONTRACTS,
  UPDATE_INVOICE,
  UPDATE_PAYMENT_METHOD,
} from './actionTypes';
import { isSameGpon } from './contractSlice';
import type { Contract, Gpon, Invoice, PaymentMethodRecord, VersionInfo } from './records';
import type { Thunk } from './store';

type PaymentMethods = Record<Gpon, PaymentMethodRecord>;
type PaymentManagement = { contracts: Contract[]; versionInfo?: VersionInfo };

/** Selects a contract of the customer's: the record, or its gpon. */
export const setContract = (contract: Contract | Gpon) =>
  ({ type: SET_SELECTED_CONTRACT, contract }) as const;

export const setInitialInfoRedux = (
  { contracts, versionInfo }: PaymentManagement,
  selectedContract?: Contract,
) => ({ type: SET_CONTRACTS, contracts, versionInfo, selectedContract }) as const;

export const setPaymentData = (
  { contracts, versionInfo }: PaymentManagement,
  selectedContract?: Contract,
) => ({ type: UPDATE_CONTRACTS, contracts, versionInfo, selectedContract }) as const;

export const setPaymentMethod = (paymentMethod: PaymentMethods) =>
  ({ type: SET_PAYMENT_METHOD, paymentMethod }) as const;

export const updatePaymentMethod = (paymentMethod: PaymentMethodRecord, gpon: Gpon) =>
  ({ type: UPDATE_PAYMENT_METHOD, paymentMethod, gpon }) as const;

export const updateInvoice = (newInvoice: Invoice, oldInvoice: Pick<Invoice, 'period'>) =>
  ({ type: UPDATE_INVOICE, newInvoice, oldInvoice }) as const;

export const setVersionUpdateRequested = () => ({ type: SET_VERSION_UPDATE_REQUESTED }) as const;

/** Empties the whole store. */
export const resetRedux = () => ({ type: RESET_STORE }) as const;

export type ContractAction = ReturnType<
  | typeof setContract
  | typeof setInitialInfoRedux
  | typeof setPaymentData
  | typeof setPaymentMethod
  | typeof updatePaymentMethod
  | typeof updateInvoice
  | typeof setVersionUpdateRequested
>;

/**
 * For a gpon that comes from outside (a link, an alert, a notice): selects the contract
 * when the customer holds it, and says whether he does.
 */
export const switchContract =
  (gpon: Gpon | number): Thunk<boolean> =>
  (dispatch, getState) => {
    const held = getState().contract.contracts.find((contract) => isSameGpon(contract.gpon, gpon));
    if (held) dispatch(setContract(held));
    return held !== undefined;
  };

const getPaymentInfo = () => get<PaymentMethods>(ENV_CONSTANTS.URL.PAYMENT_INFO);

export const getPaymentManagement = () =>
  get<PaymentManagement>(ENV_CONSTANTS.URL.PAYMENT_MANAGEMENT);

export const requestPaymentMethod = (): Thunk<Promise<PaymentMethods>> => async (dispatch) => {
  const paymentMethods = await getPaymentInfo();
  dispatch(setPaymentMethod(paymentMethods));
  return paymentMethods;
};
