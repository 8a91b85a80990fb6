import type { RefObject } from 'react';

import { toAmount, toLocaleBRL } from '@/core/format/money';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { getPaymentMethodDescription, type PaymentMean } from '../paymentMeans';
import { PaymentMethodDialog } from './PaymentMethodDialog';

type Price = number | string;
type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  oldPrice?: Price;
  newPrice?: Price;
  newMethod?: PaymentMean;
  onClickPrimary: (title: string) => void;
};

const discount = {
  icon: 'discount',
  title: texts.getPaymentDiscountDialogTitleText(),
  getContent: texts.getPaymentDiscountDialogText,
  button: texts.getContinueChangeText(),
  tagId: 'modal_ganhar_desconto',
  buttonTag: 'modal_ganhar_desconto_btn_continuar',
};
const noDiscount = {
  icon: 'warning',
  title: texts.getAreYouSureLoseDiscountDialogTitleText(),
  getContent: texts.getAreYouSureLoseDiscountDialogText,
  button: texts.getConfirmChangeText(),
  tagId: 'modal_perder_desconto',
  buttonTag: 'modal_perder_desconto_btn_ok',
};

/** Asks whether the customer agrees with the monthly price of the new mean. */
export function NewPriceDialogOrganism(props: Props) {
  const { refRBSheet, newMethod, onClickPrimary } = props;
  const [oldPrice, newPrice] = [toAmount(props.oldPrice), toAmount(props.newPrice)];
  const kind = newPrice < oldPrice ? discount : noDiscount;
  const { icon, title, getContent, button, tagId, buttonTag } = kind;
  return (
    <PaymentMethodDialog
      {...{ refRBSheet, icon, title, tagId }}
      height={400}
      content={getContent({
        newMethod: getPaymentMethodDescription(newMethod),
        oldPrice: toLocaleBRL(oldPrice),
        newPrice: toLocaleBRL(newPrice),
      })}
      buttonsContent={
        <>
          <ButtonPrimaryV2
            title={button}
            tagId={buttonTag}
            onPress={() => onClickPrimary(button)}
          />
          <ButtonHyperLinkV2
            title={texts.getCancelText()}
            tagId={`${tagId}_btn_cancelar`}
            onPress={() => refRBSheet.current?.close()}
          />
        </>
      }
    />
  );
}
