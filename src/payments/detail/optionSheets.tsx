import type { RefObject } from 'react';

import { SimpleText } from '@/ui/atoms/texts';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { copyCode } from '../billet/copyCode';
import { OptionRow } from '../billet/OptionRow';
import { CopyCodePanel } from './CopyCodePanel';

type Sheet = { refRBSheet: RefObject<SheetRef | null> };

const Heading = ({ text }: { text: string }) => (
  <SimpleText
    role="heading"
    textContent={text}
    fontSize={20}
    fontFamily={fontFamily.simplonMedium}
  />
);

/** Stays open until the code has been copied. */
export function BarCodeSheet({ refRBSheet, barCode }: Sheet & { barCode?: string }) {
  const title = texts.getBarcodeText({ colon: '' });
  async function copy() {
    if (await copyCode('barcode', barCode)) refRBSheet.current?.close();
  }
  return (
    <DefaultDialogOrganismV2
      refRBSheet={refRBSheet}
      label={title}
      height={320}
      tagId="modal_pagar_codigo_de_barras"
      bodyContent={<TextIconBody headerContent={<Heading text={title} />} />}
      buttonsContent={
        <CopyCodePanel
          iconName="barcode"
          code={barCode}
          buttonTitle={texts.getCopyBarcodeText()}
          tagId="modal_pagar_codigo_de_barras_btn_copiar_codigo"
          onPress={() => void copy()}
        />
      }
    />
  );
}

type DocumentSheetProps = Sheet & {
  sendsEmail: boolean;
  downloads: boolean;
  send: (way: 'email' | 'download') => void;
};

/** Asks how the customer wants the document of a bill. */
export function DocumentSheet({ refRBSheet, sendsEmail, downloads, send }: DocumentSheetProps) {
  const tagId = 'modal_o_que_quer_fazer';
  return (
    <DefaultDialogOrganismV2
      refRBSheet={refRBSheet}
      label={texts.getWhatDoYouWannaDoText()}
      height={248}
      tagId={tagId}
      bodyContent={
        <TextIconBody headerContent={<Heading text={texts.getWhatDoYouWannaDoText()} />} />
      }
      buttonsContent={
        <>
          {sendsEmail && (
            <OptionRow
              iconName="share-invoice"
              title={texts.getSendInvoiceByEmailText()}
              tagId={`${tagId}_btn_enviar_fatura_por_email`}
              onPress={() => {
                refRBSheet.current?.close();
                setTimeout(() => send('email'), 100);
              }}
            />
          )}
          {downloads && (
            <OptionRow
              iconName="download"
              title={texts.getDownloadInvoiceText()}
              tagId={`${tagId}_btn_baixar_fatura`}
              onPress={() => {
                refRBSheet.current?.close();
                send('download');
              }}
            />
          )}
        </>
      }
    />
  );
}
