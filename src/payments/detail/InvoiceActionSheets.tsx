import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';

import type { useInvoiceActions } from './useInvoiceActions';

type Props = Omit<ReturnType<typeof useInvoiceActions>, 'payWithBankApp'> & {
  /** Reports the sheets to the analytics. */
  hasTags?: boolean;
};

/** The waiting and the failures of `useInvoiceActions`. */
export function InvoiceActionSheets({ send, download, noBankAppSheet, hasTags = false }: Props) {
  const tag = (id: string) => (hasTags ? id : undefined);
  return (
    <>
      <LoadingOverlay isVisible={send.loading || download.loading} />
      <NetworkErrorDialogOrganism refRBSheet={send.refRBSheet} onPressPrimary={send.retry} />
      <DefaultDialogOrganism
        refRBSheet={download.refRBSheet}
        tagId={tag('modal_ocorreu_um_erro')}
        title={texts.getErrorHasOccurredText({ additional: '' })}
        subTitle={texts.getTryOneMoreText()}
        outlinedButtonText={texts.getTryAgainText()}
        outlinedButtonTagId={tag('modal_ocorreu_um_erro_btn_tentar_novamente')}
        onPressOutlined={() => void download.retry()}
      />
      <DefaultDialogOrganism
        refRBSheet={noBankAppSheet}
        tagId={tag('modal_app_de_banco_nao_identificado')}
        title={texts.getNoBankAppsInstalledText()}
        titleFontSize={20}
        subTitle={texts.getNoBankAppsInstalledTipText()}
        subFooter={texts.getBanksOnFooterText()}
      />
    </>
  );
}
