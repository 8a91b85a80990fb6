import type { PaymentMeanCode } from '@/core/store/records';
import { Barcode, CreditCard, type Drawing, MoneySend } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

export const PaymentMean = {
  CREDIT_CARD: 'creditcard',
  BILLET: 'billet',
  DACC: 'dacc',
} as const;
export type PaymentMean = (typeof PaymentMean)[keyof typeof PaymentMean];

/** How the change orders name the means. */
export const TYPES = { CREDIT_CARD: '1', BILLET: '2', DACC: '3' } as const;

type Row = {
  code: PaymentMeanCode;
  title: string;
  icon: Drawing;
  /** Its name in the analytics of prices and plans. */
  tag: string;
};

export const paymentMeans: Record<PaymentMean, Row> = {
  creditcard: {
    code: TYPES.CREDIT_CARD,
    title: texts.getCreditcardText(),
    icon: CreditCard,
    tag: 'cartao_de_credito',
  },
  dacc: { code: TYPES.DACC, title: texts.getDaccText(), icon: MoneySend, tag: 'dacc' },
  billet: { code: TYPES.BILLET, title: texts.getBilletText(), icon: Barcode, tag: 'boleto' },
};

/** The row of a mean that comes from outside; none for a text that is no mean. */
export const findPaymentMean = (mean?: string | null): Row | undefined =>
  typeof mean === 'string' && Object.hasOwn(paymentMeans, mean)
    ? paymentMeans[mean as PaymentMean]
    : undefined;

/** For use within a sentence: "cartão de crédito". */
export const getPaymentMethodDescription = (mean?: string | null) =>
  findPaymentMean(mean)?.title.toLowerCase() ?? '';
