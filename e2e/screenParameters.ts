import { banks } from '../simulator/company/bankDebit.ts';
import type { Routes } from '../src/core/navigation/navigation.tsx';
import type { Contract } from '../src/core/store/records.ts';
import {
  CHANGE_CREDIT_CARD_SUCCESS,
  CHANGE_DACC_SUCCESS,
} from '../src/payment-method/paymentResultTypes.ts';

const protocol = { number: '20261226000123', date: '26/12/2026', time: '10:42' };
const keyValues = [
  { keyName: 'Protocolo', value: protocol.number },
  { keyName: 'Data', value: protocol.date },
];

/** What screens are opened with that cannot do without, for the look at every screen. */
export function screenParameters(contracts: Contract[]): Partial<Routes> {
  const contract = contracts[0]!;
  const invoiceDetail = contracts
    .flatMap(({ paymentInfo }) => paymentInfo ?? [])
    .find(({ paymentStatus }) => paymentStatus !== 'paid')!;
  const bill = { invoiceDetail, payedBill: false };
  const { barCode = '', pix = '' } = invoiceDetail;
  const account = { bank: banks[0]!, branch: '0123', account: '123456', digit: '7' };
  const chooseBank = { scope: 'troca-dacc', banks: { allBanks: banks, protocol } } as const;
  return {
    InvoiceDetail: bill,
    InvoiceDetailV2: bill,
    InvoiceDetailFeedback: { type: 'REQUESTED_BILLET', extraObject: { invoiceDetail }, keyValues },
    InvoiceEmail: invoiceDetail,
    UnblockServicesFeedback: { option: 'SUCCESS', keyValues },
    UnblockServicesScreen: { type: 'ORDER_PENDENT', unpaidInvoices: [invoiceDetail], keyValues },
    AdditionalBilletScreen: {
      type: 'creditcard',
      extraObject: { barcode: barCode, pix, invoiceDetail },
      keyValues,
    },
    AdditionalBilletFeedbackScreen: { params: { bill: invoiceDetail } },
    CardAlreadyRegistered: { creditcard: { flag: 'Visa', lastNumbers: '4321' } },
    ChangePayMethodLoadingScreen: { typeMethod: '1' },
    ChangeDaccInfoStack: { screen: 'ChooseBankScreen', params: chooseBank },
    DaccChangeInstructions: chooseBank,
    ChooseBankScreen: chooseBank,
    DaccChangeConfirmation: {
      scope: 'troca-dacc',
      info: { ...account, shouldContinue: true },
      protocol,
    },
    FeedbackChangePaymentDacc: { type: CHANGE_DACC_SUCCESS, protocol, keyValues },
    FeedbackChangePaymentMethod: { type: CHANGE_CREDIT_CARD_SUCCESS, userInfo: contract },
    DaccRegistrationFeedBack: { type: 'refused', contractId: contract.gpon },
    DaccRequestHistoryDetails: {
      type: 'dacc_errorRefused',
      bank: 'Caixa',
      ag: '0123',
      cc: '123456-7',
    },
  };
}
