import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { deviceInfo } from '@/core/platform/deviceInfo';
import type { Invoice } from '@/core/store/records';
import { Separator } from '@/ui/atoms/Separator';
import { TitleText } from '@/ui/atoms/texts';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { CopyBarCodeDialogOrganism } from '../billet/CopyBarCodeDialogOrganism';
import { copyCode } from '../billet/copyCode';
import { OptionRow } from '../billet/OptionRow';
import { PixItemTile } from '../billet/PixItemTile';
import * as tags from './detailTags';

type Props = {
  invoice: Invoice;
  bill: tags.TaggedBill;
  payWithBankApp: () => Promise<boolean>;
};

/** PIX, barcode and bank app, as far as they are switched on. */
export function WaysToPay({ invoice: { pix, barCode }, bill, payWithBankApp }: Props) {
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const barCodeSheet = useRef<SheetRef>(null);
  const bankTitle = texts.getPayWithBankAppsText();

  async function copyPix() {
    tags.tagclickCopyPix(bill);
    const isCopied = await copyCode('pix', pix);
    (isCopied ? tags.tagVisualizeAlertCopiedPix : tags.tagVisualizeErrorAlertCopiedPix)(bill);
  }
  async function copyBarCode() {
    tags.tagClickCopyInvoiceDetail(bill);
    const isCopied = await copyCode('barcode', barCode);
    (isCopied ? tags.tagVisualizeAlertCopiedCode : tags.tagVisualizeErrorAlertCode)(bill);
  }
  async function openBank() {
    tags.tagPayWithBankApps(bankTitle, bill);
    if (!(await payWithBankApp())) tags.tagVisualizeModalBankNotInstalled(bill);
  }

  return (
    <>
      <TitleText textContent={texts.getHowWannaPayText()} fontSize={24} />
      {isOn(configNames.COPY_PIX) && Boolean(pix) && (
        <View style={styles.pix}>
          <PixItemTile
            icon="pix"
            title="Pagar com Pix"
            pixValue={pix}
            onPress={() => void copyPix()}
          />
          <Separator />
          <TitleText textContent={texts.getMoreOptionsText()} fontSize={22} />
        </View>
      )}
      {isOn(configNames.COPY_BARCODE) && (
        <OptionRow
          iconName="barcode"
          title={texts.getBarcodeText({ colon: '' })}
          subtitle={texts.getConfirmationWithinTwoDaysText()}
          onPress={() => barCodeSheet.current?.open()}
        />
      )}
      {deviceInfo.platform === 'android' && isOn(configNames.PAY_WITH_BANK_APPS) && (
        <OptionRow
          iconName="bank"
          title={bankTitle}
          subtitle={texts.getUseAppOfPaymentText()}
          onPress={() => void openBank()}
        />
      )}
      <CopyBarCodeDialogOrganism
        refRBSheet={barCodeSheet}
        barCode={barCode}
        onPressPrimary={() => void copyBarCode()}
        onOpen={() => tags.tagVisualizeModalCopyBarCode(bill)}
        onClose={() => tags.tagClickCopyBarCodeModalInvoiceDetail(bill)}
      />
    </>
  );
}

const styles = StyleSheet.create({ pix: { gap: 24, marginTop: 16, marginBottom: 8 } });
