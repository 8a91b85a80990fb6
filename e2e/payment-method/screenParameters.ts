/*
 * Supplies the parameters with which the screens for payment methods can be opened directly,
 * without the steps that normally lead to them. They are built from the contracts passed in and
 * from the simulator's banks. The loading screen is also paired with the request that it waits
 * for.
 */
import { banks } from '../../simulator/company/bankDebit.ts';
import {
  CHANGE_CREDIT_CARD_SUCCESS,
  CHANGE_DACC_SUCCESS,
} from '../../src/payment-method/paymentResultTypes.ts';
import { keyValues, protocol, type Samples } from '../samples.ts';

const account = { bank: banks[0]!, branch: '0123', account: '123456', digit: '7' };
/**
 * Shared by the three entries that start the choice of a bank, one of which passes it on to a
 * nested screen.
 */
const chooseBank = { scope: 'troca-dacc', banks: { allBanks: banks, protocol } } as const;

export const paymentMethod: Samples = {
  // Uses the first contract only. The list must not be empty, since one entry reads its `gpon`.
  parameters: ([contract]) => ({
    CardAlreadyRegistered: { creditcard: { flag: 'Visa', lastNumbers: '4321' } },
    ChangePayMethodLoadingScreen: { typeMethod: '1', cardInfo: 'generic', orderNumber: 'ORD-1' },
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
    DaccRegistrationFeedBack: { type: 'refused', contractId: contract!.gpon },
    DaccRequestHistoryDetails: {
      type: 'dacc_errorRefused',
      bank: 'Caixa',
      ag: '0123',
      cc: '123456-7',
    },
  }),
  waitingFor: { ChangePayMethodLoadingScreen: { method: 'POST', path: '/changePaymentMean' } },
};
