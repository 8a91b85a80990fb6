/*
 * The entry to changing a Wi-Fi name or password. It shows a tile for each option that remote
 * configuration allows; a tile records its `context` and then opens a warning about the connected
 * device. Continuing from there calls `consultNetwork` with that context, and the two error sheets
 * repeat the same call. The context is thus shared state: the dialog's texts, its tags and the
 * request all read it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { configNames, useAnalytics, useRemoteConfig } from '@/hooks';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { TroubleshootOptionsList } from '@/ui/atoms/TroubleshootOptionsList';
import { EditIcon } from '@/ui/icons/Icon';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { useDelay } from '../common/useDelay';
import type { ChangeContext } from '../common/wifiServices';
import { wordOf } from './changeFlow';
import { ExitPage } from './ExitPage';
import { useConsultNetwork } from './useConsultNetwork';

/**
 * `as const` keeps each `context` a literal, so it fits `ChangeContext` and a misspelt one fails
 * to compile.
 */
const options = [
  {
    context: 'changePass',
    title: texts.getChangePasswordDetachedText(),
    setting: configNames.ENABLE_DETACHED_CHANGE_WIFI_PASSWORD,
  },
  {
    context: 'changeName',
    title: texts.getChangeNetNameText(),
    setting: configNames.ENABLE_CHANGE_WIFI_NAME,
  },
] as const;

export function ChangeNetworkScreen({ navigation }: ScreenProps<'ChangeNetworkMain'>) {
  const { changeScreen } = useAnalytics();
  const { getConfigAsBoolean } = useRemoteConfig();
  // The initial value only fills the dialog before it has been opened, since each tile sets its
  // own context first.
  const [context, setContext] = useState<ChangeContext>('changePass');
  const warning = useRef<SheetRef>(null);
  const delay = useDelay(500);
  // Two refs come back because the hook has two error sheets to open. Both must stay mounted
  // below, or the one without a sheet would have nothing to show.
  const { consultNetwork, loading, checkSheet, skipSheet } = useConsultNetwork(navigation);
  useEffect(() => changeScreen('configure_suas_redes', 'configurar_redes'), [changeScreen]);

  // The settings are read on each render and work separately: with only the name setting on, a
  // single tile is left, and with both off the list is empty.
  const tiles = options
    .filter(({ setting }) => getConfigAsBoolean(setting))
    .map((option) => ({
      title: option.title,
      SvgIcon: EditIcon,
      tagId: `btn_trocar_${wordOf(option.context)}`,
      // The context is set before the sheet is asked to open. The delay leaves time for the render
      // in between, so the dialog comes up with the texts of the tapped option and not of the one
      // before.
      onPress: () => {
        setContext(option.context);
        delay.start(() => warning.current?.open());
      },
    }));
  // Made anew on each render, so it carries the context now on screen. A retry from an error sheet
  // therefore repeats the request for the same option without the customer choosing again.
  const consult = () => void consultNetwork(context);
  // Ends in the word for the chosen option, so the warnings for name and password are told apart
  // in the reports. The continue button adds its own suffix to the same base.
  const modal = `modal_dispositivo_conectado_wifi_alteracao_${wordOf(context)}`;
  return (
    <>
      <ExitPage tagId="btn_sair" onPressExit={() => exitToSupport(navigation)}>
        <ScrollArea contentContainerStyle={styles.content}>
          <TitleText textContent={texts.getConfigureYoursNetworksText()} fontSize={24} />
          <MessageText textContent={texts.getHereYouCanChangeNameAndPasswordText()} />
          <SubtitleText
            textContent={texts.getWhatDoYouWannaDoText()}
            fontSize={20}
            style={styles.question}
          />
          <TroubleshootOptionsList tiles={tiles} />
        </ScrollArea>
      </ExitPage>
      <DefaultDialogOrganism
        refRBSheet={warning}
        tagId={modal}
        titleFontSize={18}
        title={texts.getIsThisDeviceConnectedText({ context: wordOf(context) })}
        subTitle={texts.getYouWillBeAbleToChangeYourPasswordText({
          context: context === 'changePass' ? 'a senha' : 'o nome',
        })}
        outlinedButtonText={texts.getContinueText()}
        outlinedButtonTestID="consult_network_status"
        outlinedButtonTagId={`${modal}_btn_continuar`}
        onPressOutlined={consult}
      />
      <NetworkErrorDialogOrganism refRBSheet={checkSheet} onPressPrimary={consult} />
      <NetworkErrorDialogOrganism refRBSheet={skipSheet} onPressPrimary={consult} />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 24 },
  question: { marginTop: 24 },
});
