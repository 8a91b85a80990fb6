import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { clickTag } from '@/core/analytics/tagTable';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/tagConstants';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { setFixoraLastStepAsyncStorage } from '@/core/storage/storedKeys';
import { useAnalytics } from '@/hooks';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { diagnosisFlow } from '../common/fixoraOrigin';
import { exitToSolved, exitToUnsolved } from '../diagnosisExits';
import { FixoraPage } from '../FixoraActionBarTemplate';
import { diagnosisEvent } from '../loadingTags';
import { internetBackTag, NetworkFeedBackDialogOrganism } from '../NetworkFeedBackDialogOrganism';
import { StepContent } from './StepContent';
import { goToStep } from './steps';

const imageSteps = {
  manualReboot: {
    image: images.modem,
    subtitleText: texts.getTurnOffModemText(),
    // Its own lines are wider than a phone.
    messageText: texts.getUnplugYourModemAndWaitText().replace(/\n/g, ' '),
    lastStep: 'RebootManual',
    screen: 'reinicie_o_modem',
    view: undefined,
    flow: tagFlows.manualReboot,
    tagButton: clickTag(diagnosisEvent, 'app_ptv_suporte_diagnostico_de_problema_reinicie_o_modem'),
  },
  modemIsolation: {
    image: images.isolar_modem,
    subtitleText: texts.getKeepDeviceConnectedText(),
    messageText: texts.getDisconnectOtherDevicesText(),
    lastStep: 'IsolarModem',
    screen: 'conecte_modem_dispositivo',
    view: 'etapa_isolar_modem',
    flow: undefined,
    tagButton: clickTag(diagnosisEvent, 'app_ptv_suporte_diagnostico_de_problemas_isolar_modem'),
  },
};
export type ImageStepType = keyof typeof imageSteps;

/** Asks the customer to lay hands on the modem, and then whether that has helped. */
export function FixoraImageStepScreen({ navigation, route }: ScreenProps<'FixoraImageStep'>) {
  const { type, isOnRepairFlow } = route.params;
  const step = imageSteps[type];
  const { changeScreen, tagClick, tagClose, tagView } = useAnalytics();
  const sheet = useRef<SheetRef>(null);

  useWhenShown(() => {
    changeScreen(step.screen, diagnosisFlow());
    if (step.view) tagView(step.view, {}, true);
    setFixoraLastStepAsyncStorage(step.lastStep).catch(() => {}); // it only names the step in the company's logs
  });

  function tagAnswer(button: string, title: string) {
    tagClick(`${internetBackTag}_${button}`);
    tagClose(internetBackTag);
    step.tagButton(title);
  }
  function tagExit() {
    tagClick('btn_sair');
    step.tagButton(texts.getQuitText());
  }

  return (
    <FixoraPage tagObject={{ tagExit }}>
      <StepContent
        {...step}
        buttonTitle={texts.getContinueText()}
        onActionButtonClick={() => {
          tagClick('btn_continuar');
          step.tagButton(texts.getContinueText());
          sheet.current?.open();
        }}
      >
        <View style={styles.room}>
          <Image
            source={step.image}
            alt=""
            aria-hidden
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
      </StepContent>
      <NetworkFeedBackDialogOrganism
        refRBSheet={sheet}
        onOpen={() => tagView(internetBackTag)}
        onPressPrimary={() => {
          tagAnswer('btn_voltou', texts.getItReturnedText());
          exitToSolved(navigation, step.flow);
        }}
        onPressSecondary={() => {
          tagAnswer('btn_nao', texts.getNotYetText());
          if (isOnRepairFlow) goToStep(navigation, 'SuccessBlockSearch');
          else exitToUnsolved(navigation, step.flow);
        }}
      />
    </FixoraPage>
  );
}

const styles = StyleSheet.create({
  /** On a low screen the picture gives way to the instruction. */
  room: { flexGrow: 1, minHeight: 120, justifyContent: 'center' },
  picture: {
    position: 'absolute',
    right: 0,
    width: 288,
    height: 268,
    maxWidth: '100%',
    maxHeight: '100%',
  },
});
