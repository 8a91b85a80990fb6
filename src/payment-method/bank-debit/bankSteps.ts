/*
 * Describes the three entry steps as a chain that can be walked both ways. A missing previous or
 * next marks an end of the chain, so a new step must be linked from both of its neighbours.
 */
import { texts } from '@/ui/texts/texts';

type Row = {
  previous?: BankStep;
  next?: BankStep;
  /** The name under which a visit is reported. */
  screenName: string;
  title: string;
};
export type BankStep = 'bank' | 'agency' | 'account';

export const bankSteps: Record<BankStep, Row> = {
  bank: {
    next: 'agency',
    screenName: 'selecione_o_seu_banco',
    title: texts.getSelectBankTitleText(),
  },
  agency: {
    previous: 'bank',
    next: 'account',
    screenName: 'informe_sua_agencia',
    title: texts.getFillAgencyInfoText(),
  },
  account: {
    previous: 'agency',
    screenName: 'informe_sua_conta',
    title: texts.getFillAccontInfoText(),
  },
};
