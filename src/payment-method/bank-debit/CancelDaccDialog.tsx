/*
 * Asks for confirmation before the registration of a bank debit is given up, naming the payment
 * method that stays in force. The sheet holds no state and is opened by its owner through the ref.
 */
import type { RefObject } from 'react';

import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { PaymentMethodDialog } from '../choice/PaymentMethodDialog';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  /** How the contract goes on being paid. */
  currentPaymentMethod: string;
  /**
   * Runs on the primary button, which does not close the sheet by itself; the caller closes it and
   * leaves. The Back button closes it without calling this.
   */
  onCancel: () => void;
};

const modal = 'modal_cancelar_cadastro_dacc';

export const CancelDaccDialog = ({ refRBSheet, currentPaymentMethod, onCancel }: Props) => (
  <PaymentMethodDialog
    refRBSheet={refRBSheet}
    height={400}
    tagId={modal}
    icon="warning"
    title={texts.getCancelPaymentMethodAlterationTitleText()}
    content={texts.getCancelPaymentMethodAlterationText({ currentPaymentMethod })}
    buttonsContent={
      <>
        <ButtonPrimaryV2
          title={texts.getCancelText()}
          tagId={`${modal}_btn_cancelar`}
          onPress={onCancel}
        />
        <ButtonHyperLinkV2
          title={texts.getBackText()}
          tagId={`${modal}_btn_voltar`}
          onPress={() => refRBSheet.current?.close()}
        />
      </>
    }
  />
);
