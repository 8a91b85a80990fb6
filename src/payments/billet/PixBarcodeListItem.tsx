import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { exitToPayments } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { CopyBarCodeDialogOrganism } from './CopyBarCodeDialogOrganism';
import { copyCode } from './copyCode';
import { OptionRow } from './OptionRow';
import { PixItemTile } from './PixItemTile';

type Props = {
  pix?: string;
  barCode?: string;
  /** Gets the analytics id of each thing pressed or seen. */
  report: (id: CodeReport) => void;
};
export type CodeReport =
  | 'btn_copiar_codigo_pix'
  | 'alerta_codigo_pix_copiado'
  | 'alerta_erro_copiar_codigo_pix'
  | 'btn_pagar_com_codigo_de_barras'
  | 'modal_pagar_com_codigo_de_barras'
  | 'btn_copiar_codigo_de_barras'
  | 'alerta_codigo_de_barras_copiado'
  | 'alerta_erro_copiar_codigo_de_barras'
  | 'btn_fechar';

/** The codes of a billet that has just been made. Whoever has copied one is back at the payments. */
export function PixBarcodeListItem({ pix, barCode, report }: Props) {
  const navigation = useNavigation<Navigation>();
  const isPixOn = useRemoteConfig().getConfigAsBoolean(configNames.COPY_PIX);
  const barCodeSheet = useRef<SheetRef>(null);

  async function copyPix() {
    report('btn_copiar_codigo_pix');
    const isCopied = await copyCode('pix', pix);
    report(isCopied ? 'alerta_codigo_pix_copiado' : 'alerta_erro_copiar_codigo_pix');
    if (isCopied) exitToPayments(navigation);
  }
  function openBarCode() {
    report('btn_pagar_com_codigo_de_barras');
    report('modal_pagar_com_codigo_de_barras');
    barCodeSheet.current?.open();
  }
  async function copyBarCode() {
    report('btn_copiar_codigo_de_barras');
    const isCopied = await copyCode('barcode', barCode);
    report(isCopied ? 'alerta_codigo_de_barras_copiado' : 'alerta_erro_copiar_codigo_de_barras');
    if (isCopied) exitToPayments(navigation);
  }

  return (
    <View style={styles.column}>
      {isPixOn && Boolean(pix) && (
        <PixItemTile
          icon="pix"
          title="Pagar com Pix"
          pixValue={pix}
          tagId="btn_copiar_codigo_pix"
          onPress={() => void copyPix()}
        />
      )}
      <OptionRow
        iconName="barcode"
        title={texts.getBarcodeText({ colon: '' })}
        subtitle={texts.getConfirmationWithinTwoDaysText()}
        tagId="btn_pagar_codigo_de_barras"
        onPress={openBarCode}
      />
      <CopyBarCodeDialogOrganism
        refRBSheet={barCodeSheet}
        barCode={barCode}
        onPressPrimary={() => void copyBarCode()}
        onClose={() => report('btn_fechar')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16, marginTop: 24 } });
