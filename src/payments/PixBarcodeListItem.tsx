import { StyleSheet, View } from 'react-native';

import { configNames, useRemoteConfig } from '@/hooks';
import { texts } from '@/ui/texts/texts';

import { OptionRow } from './OptionRow';
import { PixItemTile } from './PixItemTile';

type Props = { pixCode?: string; copyPixCode: (code: string) => void; openBsBarCode: () => void };

/** How a billet that has just been made can be paid. */
export function PixBarcodeListItem({ pixCode, copyPixCode, openBsBarCode }: Props) {
  const isPixOn = useRemoteConfig().getConfigAsBoolean(configNames.COPY_PIX);
  return (
    <View style={styles.column}>
      {isPixOn && pixCode && (
        <PixItemTile
          icon="pix"
          title="Pagar com Pix"
          pixValue={pixCode}
          tagId="btn_copiar_codigo_pix"
          onPress={() => copyPixCode(pixCode)}
        />
      )}
      <OptionRow
        iconName="barcode"
        title={texts.getBarcodeText({ colon: '' })}
        subtitle={texts.getConfirmationWithinTwoDaysText()}
        tagId="btn_pagar_codigo_de_barras"
        onPress={openBsBarCode}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
