import { Icon } from '@/ui/icons/Icon';
import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

/** Shows the beginning of a barcode; its button copies all of it. Any property of the dialog can be changed. */
export const CopyBarCodeDialogOrganism = (props: DefaultDialogOrganismProps) => (
  <DefaultDialogOrganism
    height={250}
    closeOnPressMask
    closeOnDragDown={false}
    title={texts.getBarcodeText({ colon: '' })}
    iconBarCode={<Icon name="barcode" />}
    primaryButtonText={texts.getCopyBarcodeText()}
    iconCopy={<Icon name="content-copy" width={20} />}
    {...props}
  />
);
