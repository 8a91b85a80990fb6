/*
 * Holds the customer's contracts, the selected one and the version info. The selection is an
 * object of its own beside the list, so changes to payment methods and invoices are written to
 * both places. Helpers return new contracts and leave their input untouched, and where an action
 * finds nothing to work on, the reducer hands back the same state object.
 */
import {
  SET_CONTRACTS,
  SET_PAYMENT_METHOD,
  SET_SELECTED_CONTRACT,
  SET_VERSION_UPDATE_REQUESTED,
  UPDATE_CONTRACTS,
  UPDATE_INVOICE,
  UPDATE_PAYMENT_METHOD,
} from './actionTypes';
import type { ContractAction } from './contractActions';
import type { Contract, Gpon, Invoice, PaymentMethodRecord, VersionInfo } from './records';

export type ContractState = {
  /** The selected one, with which every feature works. */
  contract?: Contract;
  contracts: Contract[];
  versionInfo: VersionInfo;
};

/**
 * Compares as text, so the number 12 and the string '12' are the same contract.
 */
export const isSameGpon = (one: Gpon | number, other: Gpon | number) =>
  String(one) === String(other);

/** An empty record: the company was asked, and knows of none. */
const withPaymentMethod = (contract: Contract, added?: PaymentMethodRecord): Contract => ({
  ...contract,
  paymentMethod: { ...contract.paymentMethod, ...added } as PaymentMethodRecord,
  paymentMean: contract.paymentMean ?? added?.paymentType,
});

/** The means may be told only by what is on file for the contract. */
function withMean(contract: Contract): Contract {
  const { paymentMean, paymentMethod } = contract;
  const filed = paymentMethod?.paymentType;
  // An empty mean counts as missing. With nothing to fill in, the same object comes back, which
  // keeps its identity for whoever compares by reference.
  return paymentMean || !filed ? contract : { ...contract, paymentMean: filed };
}

function withInvoice(contract: Contract, oldInvoice: Pick<Invoice, 'period'>, newInvoice: Invoice) {
  // Matches by period alone. Without a match the bills stay as they are, and a contract without
  // bills keeps undefined.
  const paymentInfo = contract.paymentInfo?.map((invoice) =>
    invoice.period === oldInvoice.period ? newInvoice : invoice,
  );
  return { ...contract, paymentInfo };
}

const atStart: ContractState = { contracts: [], versionInfo: { alreadyAskForUpdate: false } };

export function contractReducer(state = atStart, action: ContractAction): ContractState {
  const { contract: selected, contracts } = state;
  switch (action.type) {
    case SET_SELECTED_CONTRACT: {
      const { contract } = action;
      // A whole contract is taken as it is, without a search of the list; only a bare gpon has to
      // be found there.
      if (typeof contract === 'object') return { ...state, contract };
      // A link or a notice may name a contract that the customer does not hold: the selection stays.
      const held = contracts.find(({ gpon }) => isSameGpon(gpon, contract));
      return held ? { ...state, contract: held } : state;
    }
    case SET_CONTRACTS:
    case UPDATE_CONTRACTS: {
      // No request could name a contract that comes without its gpon.
      const list = action.contracts.filter(({ gpon }) => gpon).map(withMean);
      const only = list.length === 1 ? list[0] : undefined;
      // First the contract named by the action, then the only one, then the one held so far, then
      // the first. With GP1 held, [GP3] gives GP3, but [GP1, GP2] stays with GP1. An empty list
      // with nothing held gives undefined.
      const chosen = action.selectedContract ?? only ?? selected ?? list[0];
      return {
        contracts: list,
        contract: chosen && withMean(chosen),
        versionInfo: {
          alreadyAskForUpdate: state.versionInfo.alreadyAskForUpdate,
          ...action.versionInfo,
        },
      };
    }
    case SET_PAYMENT_METHOD: {
      // A contract without an entry in the action still gets a record, empty if it had none. List
      // and selection are merged apart and so become separate objects.
      const merge = (contract: Contract) =>
        withPaymentMethod(contract, action.paymentMethod[contract.gpon]);
      return { ...state, contracts: contracts.map(merge), contract: selected && merge(selected) };
    }
    case UPDATE_PAYMENT_METHOD: {
      const held = contracts.find(({ gpon }) => isSameGpon(gpon, action.gpon));
      if (!held) return state;
      // Built from the list's entry, and the same object becomes the selection, so both agree
      // whichever contract was selected before.
      const merged = withPaymentMethod(held, action.paymentMethod);
      return {
        ...state,
        contracts: contracts.map((contract) => (contract === held ? merged : contract)),
        contract: merged,
      };
    }
    case UPDATE_INVOICE: {
      if (!selected) return state;
      // Starts from the selected contract, which then replaces the whole list entry of the same
      // gpon.
      const updated = withInvoice(selected, action.oldInvoice, action.newInvoice);
      return {
        ...state,
        contracts: contracts.map((contract) =>
          contract.gpon === updated.gpon ? updated : contract,
        ),
        contract: updated,
      };
    }
    case SET_VERSION_UPDATE_REQUESTED:
      return { ...state, versionInfo: { ...state.versionInfo, alreadyAskForUpdate: true } };
    default:
      return state;
  }
}
