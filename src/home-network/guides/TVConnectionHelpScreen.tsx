/*
 * Guides the user through connecting a TV, one step at a time on a single route. The route param
 * steps is the only record of the position: show() writes the next name there, or leaves the help
 * when there is none. Going on is delayed and can be cancelled, while going back takes effect at
 * once. Some steps first open a sheet that asks whether the TV is connected; "yes" jumps to
 * success, "no" goes on as usual.
 */
import { useRef, useState } from 'react';

import { exitToHome, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { useDelay } from '../common/useDelay';
import { GuidePage, GuideSheet, NoAndYes } from './guidePieces';
import { TVConnectionButtons, TVConnectionOrganism } from './TVConnectionOrganism';
import type { TVConnectionScreenTypes } from './tvStep';
import { tvSteps } from './tvSteps';

const FIRST = 'stepsMayVaryByTv';
const modal = 'modal_clique_conectar_ou_concluido';

const branches = {
  wifi: {
    start: 'checkIfTvHasWifi',
    tag: 'conectar_via_wifi',
    view: 'verifique_opcao_conectar_wifi',
  },
  cable: {
    start: 'makeSureCableIsConnected',
    tag: 'conectar_via_cabo',
    view: 'confirme_cabo_internet_conecta',
  },
} as const;

export function TVConnectionHelpScreen({
  navigation,
  route,
}: ScreenProps<'TVConnectionHelpScreen'>) {
  const { tagClick, tagView, tagClose, changeFlowOnSameScreen } = useAnalytics();
  const asked = route.params?.steps;
  // The param may be absent or unknown, and then the help starts at FIRST. hasOwn also turns down
  // inherited names such as "toString", which a plain lookup would find.
  const key = asked && Object.hasOwn(tvSteps, asked) ? asked : FIRST;
  const step = tvSteps[key];
  const delay = useDelay(180);
  const sheet = useRef<SheetRef>(null);
  // Kept apart from the step, which changes while the sheet is still going down.
  const [question, setQuestion] = useState('');

  function show(steps?: TVConnectionScreenTypes) {
    // Drops a step still waiting in the delay. Otherwise "Avançar" followed quickly by "Sair"
    // would leave and then still move on.
    delay.cancel();
    if (steps) navigation.setParams({ steps });
    else goBackOrHome(navigation);
  }
  // Reports the view of the step being left, not of the one it returns to.
  function onPressBack() {
    tagView(step.tagScreen);
    tagClick('btn_voltar_tela');
    show(step.backScreen);
  }
  // The tags wait inside the delay together with the move, so a cancelled step reports nothing,
  // and a double press goes one step on.
  const onPressContinue = () =>
    delay.start(() => {
      if (key === FIRST) tagClick('btn_vamos_la');
      else {
        // A step with a "no" button reports just its view: "Sim" on checkIfTvHasWifi gives no
        // "btn_avancar_tela".
        if (!step.buttonTextNo) tagClick('btn_avancar_tela');
        tagView(step.tagScreen);
      }
      show(step.nextScreen);
    });
  function askIfConnected() {
    tagView(modal);
    setQuestion(step.titleBottomSheet ?? texts.getDidYourTvConnectText());
    sheet.current?.open();
  }
  // The view is reported on entry here, unlike the ordinary steps. For wifi the flow becomes
  // "configurar_internet_tv_conectar_via_wifi".
  function enter({ start, tag, view }: (typeof branches)[keyof typeof branches]) {
    tagClick(`btn_${tag}`);
    show(start);
    tagView(view);
    changeFlowOnSameScreen(`configurar_internet_tv_${tag}`, view);
  }

  return (
    <>
      <GuidePage
        title={texts.getHowToInstallInternetOnTVText()}
        pageKey={key}
        testID="TVConnectionScroll"
        onPressBack={onPressBack}
        onPressExit={() => {
          // No target means leaving, by the same path as a step without a backScreen, including
          // the cancelling of the delay.
          tagClick('btn_sair');
          show(undefined);
        }}
        buttons={
          <TVConnectionButtons
            step={step}
            onPressOn={step.showConfirmationModal ? askIfConnected : onPressContinue}
            onPressBack={onPressBack}
            onPressChangeCable={() => show('changeNetworkCable')}
            onPressBackToHome={() => {
              tagClick('btn_voltar');
              exitToHome(navigation);
            }}
          />
        }
      >
        <TVConnectionOrganism
          step={step}
          onPressLink={{
            wifi: () => enter(branches.wifi),
            cable: () => enter(branches.cable),
            checkNetwork: () =>
              navigation.navigate('FixoraHomeScreen', { fixoraFlowNoNetwork: 'noNetwork' }),
          }}
        />
      </GuidePage>
      <GuideSheet
        refRBSheet={sheet}
        title={question}
        paragraphs={[texts.getTryToAccessText()]}
        onPressClose={() => tagClose(modal)}
        buttons={
          <NoAndYes
            onNo={() => {
              sheet.current?.close();
              tagClick(`${modal}_btn_nao`);
              // Runs the usual delayed move while the sheet goes down, so the tags of going on
              // follow that of "não".
              onPressContinue();
            }}
            onYes={() => {
              tagClick(`${modal}_btn_sim`);
              sheet.current?.close();
              // Skips the step's nextScreen, which is meant for the case without a connection.
              show('tvConnectSuccess');
              tagView(tvSteps.tvConnectSuccess.tagScreen);
            }}
          />
        }
      />
    </>
  );
}
