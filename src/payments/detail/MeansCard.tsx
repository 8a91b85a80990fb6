import { useRef } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import type { Contract, Invoice } from '@/core/store/records';
import { findPaymentMean } from '@/payment-method/paymentMeans';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { SimpleText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { MultiLineText } from './MultiLineText';

type Props = {
  invoice: Invoice;
  isPaid?: boolean;
  /** The card and the account of the contract. */
  paymentMethod: Contract['paymentMethod'];
  /** Sent when the card is first seen. */
  tagId?: string;
};

/** How the bill was paid, or is to be. */
export function MeansCard({ invoice, isPaid = false, paymentMethod, tagId }: Props) {
  const { tagView } = useAnalytics();
  const { greyBackground, text } = useTheme().theme;
  const isTagged = useRef(false);
  const { paymentMethod: mean } = invoice;

  // The contract may be charged in another way by now.
  const { cardFlag = '', creditcard, bankName = '', account, digit = '' } = paymentMethod ?? {};
  const charged = {
    billet: undefined,
    creditcard: creditcard && `${cardFlag} | Final ${creditcard}`,
    dacc: account && `${bankName} | CC ${account}-${digit}`,
  }[mean];
  return (
    <AlertSimple
      backgroundColor={greyBackground}
      icon={<Icon name={mean === 'billet' ? 'barcode' : mean} />}
      onLayout={() => {
        if (tagId && !isTagged.current) tagView(tagId);
        isTagged.current = true;
      }}
    >
      <MultiLineText
        title={isPaid ? texts.getInvoiceWasPaidWithText() : texts.getBillPaymentMeanText()}
        content={findPaymentMean(mean)?.title ?? texts.getDaccText()}
        extra={
          <SimpleText
            textContent={!isPaid && charged}
            fontSize={12}
            fontFamily={fontFamily.simplonMedium}
            color={text.message.color}
          />
        }
      />
    </AlertSimple>
  );
}
