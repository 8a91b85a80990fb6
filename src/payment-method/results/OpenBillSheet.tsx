import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { type OpenBillNotice, openBillNotices } from '../openBill';
import { PaymentMethodDialog } from '../PaymentMethodDialog';

const DELAY = 400;
const tag = 'modal_voce_tem_contas_em_aberto';

/** Comes up by itself, once the result below it has been seen. */
export function OpenBillSheet({ notice }: { notice: OpenBillNotice }) {
  const navigation = useNavigation<Navigation>();
  const sheet = useRef<SheetRef>(null);
  useEffect(() => {
    const timer = setTimeout(() => sheet.current?.open(), DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { text, button, leave } = openBillNotices[notice];
  return (
    <PaymentMethodDialog
      refRBSheet={sheet}
      height={240}
      tagId={tag}
      title={texts.getHaveOpenBillsText()}
      content={text}
      buttonsContent={
        <ButtonPrimaryV2
          title={button}
          tagId={`${tag}_btn_seguir`}
          onPress={() => leave(navigation)}
        />
      }
    />
  );
}
