import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { StyleTextV2 } from '@/ui/results/StyleTextV2';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { type OpenBillNotice, openBillNotices } from '../openBill';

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
    <DefaultDialogOrganismV2
      refRBSheet={sheet}
      label={texts.getHaveOpenBillsText()}
      height={240}
      tagId={tag}
      bodyContent={
        <TextIconBody
          headerContent={
            <SimpleText
              role="heading"
              textContent={texts.getHaveOpenBillsText()}
              fontFamily={fontFamily.simplonBold}
              fontSize={20}
            />
          }
          bodyContent={<StyleTextV2 content={text} />}
        />
      }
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
