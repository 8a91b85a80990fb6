import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useHardwareBack } from '@/core/navigation/back';
import { goBackOrHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { ActionBarFixora } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { type ActionBarTagObject, loadingScreen } from './loadingTags';

export type FixoraActionBarProps = {
  /** In place of going back. */
  onPressExit?: () => void;
  confirmToExit?: boolean;
  /** Asks in the words of a Wi-Fi change. */
  netChangeCtx?: boolean;
  tagObject?: ActionBarTagObject;
  /** The customer is being asked; `answered` settles after the choice has taken effect. */
  onAskToExit?: (answered: Promise<void>) => void;
  testID?: string;
  children?: ReactNode;
};

const sheetTag = 'modal_tem_certeza_deseja_sair';

/** The bar whose "Sair" asks first, since what is left half done cannot be taken up again. */
function FixoraActionBarTemplate(props: FixoraActionBarProps) {
  const { confirmToExit = true, netChangeCtx = false, tagObject = {} } = props;
  const navigation = useNavigation<Navigation>();
  const analytics = useAnalytics();
  const sheet = useRef<SheetRef>(null);
  const settle = useRef(() => {});
  const exit = props.onPressExit ?? (() => goBackOrHome(navigation));

  function onPressExit() {
    analytics.tagClick('btn_sair');
    if (!confirmToExit) return exit();
    settle.current();
    props.onAskToExit?.(new Promise((resolve) => (settle.current = resolve)));
    sheet.current?.open();
  }

  // Nothing lies below the wait for a Wi-Fi change: the system's back would close the app.
  useHardwareBack(netChangeCtx ? onPressExit : undefined);

  const ofWifiChange = {
    subTitle: texts.getRequestCompletionNotPossibleMessageText(),
    primaryButtonTestID: 'quit_change_network_button',
    secondaryButtonTestID: 'give_up_exit_network',
    onOpen: () => tagObject.tagBsViewed?.(),
    onPressPrimary: exit,
  };
  const ofDiagnosis = {
    tagId: sheetTag,
    subTitle: texts.getTestAndRepairNotCompletedText(),
    primaryButtonTestID: 'quit_fixora_button',
    secondaryButtonTestID: 'give_up_exit_fixora',
    onOpen() {
      if (analytics.currentScreen === loadingScreen) analytics.tagView('etapa_pre_diagnostico');
    },
    onPressPrimary() {
      analytics.tagClick(`${sheetTag}_btn_sair`);
      tagObject.tagBsExit?.();
      exit();
    },
    onPressSecondary() {
      analytics.tagClick(`${sheetTag}_btn_voltar`);
      tagObject.tagBsComeBack?.();
    },
  };

  return (
    <>
      <ActionBarFixora
        testID={props.testID}
        tagExit={tagObject.tagExit}
        onPressExit={onPressExit}
      />
      {props.children}
      <DefaultDialogOrganism
        refRBSheet={sheet}
        hasCloseIcon={false}
        title={texts.getExitWarningTitleText()}
        primaryButtonText={texts.getQuitText()}
        secondaryButtonText={texts.getBackText()}
        // A button acts a moment after its sheet has gone.
        onClose={() => setTimeout(settle.current, 100)}
        {...(netChangeCtx ? ofWifiChange : ofDiagnosis)}
      />
    </>
  );
}

/** A whole screen under that bar. */
export const FixoraPage = ({
  pageTestID,
  ...bar
}: FixoraActionBarProps & { pageTestID?: string }) => (
  <Page testID={pageTestID}>
    <FixoraActionBarTemplate {...bar} />
  </Page>
);
