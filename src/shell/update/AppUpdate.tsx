/*
 * Opens a dialog that leads to the store, when an update is due and none was offered before. The
 * store's `alreadyAskForUpdate` flag links all places that render this, so the first to open the
 * dialog silences the others.
 */
import { useEffect, useRef } from 'react';

import { setVersionUpdateRequested } from '@/core/store/contractActions';
import { useDispatch, useSelector } from '@/core/store/store';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { openStore } from './openStore';

/** Offers a newer version, once in a run of the app, whichever screen finds out first. */
export const AppUpdate = ({ isDue }: { isDue: boolean }) => isDue && <Offer />;

function Offer() {
  const dispatch = useDispatch();
  // Kept in the store and not in the component, so the answer outlives a remount.
  const wasOffered = useSelector(({ contract }) => contract.versionInfo.alreadyAskForUpdate);
  const sheet = useRef<SheetRef>(null);
  useEffect(() => {
    if (wasOffered) return;
    sheet.current?.open();
    // Setting the flag runs this effect again, which then returns at once; the open dialog stays,
    // as nothing here closes it.
    dispatch(setVersionUpdateRequested());
  }, [wasOffered, dispatch]);
  return (
    <DefaultDialogOrganism
      refRBSheet={sheet}
      height={340}
      closeOnDragDown
      closeOnPressMask
      title={texts.getUpdateYourAppText()}
      subTitle={texts.getHaveNewAppVersionUpdateNowAndEnjoyText()}
      primaryButtonText={texts.getUpdateText()}
      onPressPrimary={() => void openStore()}
      primaryButtonTagId="modal_atualize_seu_app_btn_atualizar"
      outlinedButtonText={texts.getLaterText()}
      outlinedButtonTagId="modal_atualize_seu_app_btn_depois"
      tagId="modal_atualize_seu_app"
    />
  );
}
