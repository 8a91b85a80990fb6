import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { Navigation } from '@/core/navigation/navigation';
import { switchContract } from '@/core/store/contractActions';
import type { AlertBlockMessage } from '@/core/store/records';
import { useDispatch } from '@/core/store/store';
import { MessageLinkWithIconOrganism } from '@/ui/atoms/MessageLinkWithIconOrganism';
import { BottomSheetDialog } from '@/ui/sheets/BottomSheetDialog';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { textTable } from '@/ui/texts/texts';

import { AlertBlockMessageConstants } from '../alertBlockMessages';
import { AlertCard } from './AlertCard';
import { useAlertDispatcher } from './useAlertDispatcher';

type Props = {
  blockMessages: AlertBlockMessage[];
  userName: string;
  addonActivation: (alert: AlertBlockMessage) => void;
};

const { changeEmail, changeWhatsapp } = AlertBlockMessageConstants;

/** The backend names the texts of a sheet; this version may not know the name. */
const sheetText = (kind: 'Title' | 'Text', name?: string) => {
  const text = (textTable as Record<string, unknown>)[`bsAlert${kind}${name}`];
  return typeof text === 'string' ? text : '';
};

export function HomeWithAlertsOrganism({ blockMessages, userName, addonActivation }: Props) {
  const navigation = useNavigation<Navigation>();
  const dispatchToStore = useDispatch();
  const dialog = useRef<SheetRef>(null);
  const linkSheet = useRef<SheetRef>(null);
  const { dispatch } = useAlertDispatcher(dialog, linkSheet);
  /** The alert whose texts the sheets show. */
  const [explained, setExplained] = useState<AlertBlockMessage>({});

  function onAction(alert: AlertBlockMessage) {
    const { primaryAction, gpon, invoiceDetail } = alert;
    if (primaryAction === 'CALL_TOKEN_PRODUCT') {
      addonActivation(alert);
    } else if (primaryAction === changeEmail || primaryAction === changeWhatsapp) {
      navigation.navigate('AppStack', {
        screen: 'UserProfileStack',
        params: { screen: 'UserProfile' },
      });
    } else {
      if (gpon) dispatchToStore(switchContract(gpon));
      setExplained(alert);
      dispatch(primaryAction, invoiceDetail);
    }
  }

  const title = sheetText('Title', explained.cardTitle) || (explained.alertTitle ?? '');
  const text = sheetText('Text', explained.cardMessage);
  const { bottomSheetFirstButton: first, bottomSheetSecondButton: second } = explained;
  const tagId = `modal_${title}`;
  const act = (code: AlertBlockMessage['bsPrimaryAction']) =>
    dispatch(code, explained.invoiceDetail);
  const followLink = (code: AlertBlockMessage['bsPrimaryAction']) => {
    linkSheet.current?.close();
    act(code);
  };
  return (
    <>
      <AlertCard blockMessages={blockMessages} userName={userName} onAction={onAction} />
      <DefaultDialogOrganism
        refRBSheet={dialog}
        title={title}
        titleFontSize={18}
        subTitle={text}
        subTextFontSize={second ? 14 : 16}
        primaryButtonText={first}
        onPressPrimary={() => act(explained.bsPrimaryAction)}
        primaryButtonTagId={`${tagId}_btn_${first}`}
        secondaryButtonText={second}
        onPressSecondary={() => act(explained.bsSecondaryAction)}
        secondaryButtonTagId={`${tagId}_btn_${second}`}
        tagId={tagId}
      />
      <BottomSheetDialog
        refRBSheet={linkSheet}
        height={360}
        label={title}
        closeOnDragDown
        closeOnPressMask
        tagId={tagId}
      >
        <MessageLinkWithIconOrganism
          title={title}
          message={text}
          firstOptionText={first}
          firstOptionOnPress={() => followLink(explained.bsPrimaryAction)}
          firstOptionTagId={`${tagId}_btn_${first}`}
          secondOptionText={second}
          secondOptionOnPress={() => followLink(explained.bsSecondaryAction)}
          secondOptionTagId={`${tagId}_btn_${second}`}
        />
      </BottomSheetDialog>
    </>
  );
}
