/*
 * Leafs through the tips for better Wi-Fi on one screen, with the position and an optional
 * explanation as its state. An explanation covers its tip without moving the position, so closing
 * it returns to the same tip. Going back from the first tip leaves the screen, and concluding the
 * last opens a sheet that asks whether the tips were useful; either answer closes it and leaves.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useTheme } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { Scene } from '@/ui/icons/Scene';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import {
  ButtonPair,
  GuidePage,
  GuideSheet,
  GuideTitle,
  LinkRow,
  NoAndYes,
  Paragraph,
} from './guidePieces';
import { type Extra, improveWifiTutorialStepsList as tips } from './wifiTips';

/**
 * Stem of the tags for the button, its sheet and the sheet's own button, which keeps the three in
 * step.
 */
const twoNetworks = 'nao_achou_as_duas_redes';

export function ImproveWifiTutorialScreen({
  navigation,
}: ScreenProps<'ImproveWifiTutorialScreen'>) {
  const { tagClick, tagView, tagClose, changeScreen } = useAnalytics();
  const { colors } = useTheme().theme;
  const [currentStep, setCurrentStep] = useState(0);
  const [extra, setExtra] = useState<Extra>();
  const twoNetworksSheet = useRef<SheetRef>(null);
  const usefulnessSheet = useRef<SheetRef>(null);
  // The index stays in range because handlePrevious only steps down above 0 and handleNext only
  // steps up before the last tip. With ten tips it runs from 0 to 9.
  const tip = tips[currentStep]!;
  const isLast = currentStep === tips.length - 1;
  // An explanation wins over the tip. Both have the title, imageStep and paragraphs that the page
  // draws, so the markup needs no second version.
  const slide = extra ?? tip;

  // Reads the tag by index, since tip still belongs to the old position until the next render.
  function turnTo(index: number) {
    setCurrentStep(index);
    tagView(tips[index]!.tagScreen);
  }
  function onPressExit() {
    tagClick('btn_sair');
    goBackOrHome(navigation);
  }
  // Undoes one layer at a time: first the explanation, then a tip, then the screen. "Entendi" on
  // an explanation comes here too and so reports "btn_voltar_tela". On the first tip "btn_sair"
  // follows as a second click.
  function handlePrevious() {
    tagClick('btn_voltar_tela');
    if (extra) setExtra(undefined);
    else if (currentStep > 0) turnTo(currentStep - 1);
    else onPressExit();
  }
  // On the last tip the position stays put, so a reader who closes the sheet is still there and
  // can conclude again, which reports the tip's view once more.
  function handleNext() {
    tagClick('btn_proxima_tela');
    if (!isLast) return turnTo(currentStep + 1);
    tagView(tip.tagScreen);
    usefulnessSheet.current?.open();
  }
  // Reported as a change of screen, although the route stays the same and only the content is
  // swapped.
  function explain(chosen: Extra) {
    tagClick(chosen.tagLink);
    changeScreen(chosen.tagScreen);
    setExtra(chosen);
  }
  function rate(answer: 'sim' | 'nao') {
    // The reports know these two events with "clicou_" twice in front.
    tagClick(`clicou_consumir_capacidade_internet_btn_${answer}`);
    // Leaves only if close() returns something truthy; an answer that finds no sheet behind the
    // ref stays on the screen.
    if (usefulnessSheet.current?.close()) goBackOrHome(navigation);
  }

  const tipButtons = (
    <View style={styles.buttons}>
      <ButtonPair
        outlined={{ title: texts.getBackText(), onPress: handlePrevious }}
        primary={{ title: isLast ? texts.getConcludeText() : 'Próxima', onPress: handleNext }}
      />
      {tip.downLink && (
        <ButtonHyperLink
          title={tip.downLink}
          tagId={`btn_${twoNetworks}`}
          onPress={() => {
            // The click is reported through tagId, and this handler adds the view of the sheet.
            twoNetworksSheet.current?.open();
            tagView(`modal_${twoNetworks}`);
          }}
        />
      )}
    </View>
  );
  return (
    <>
      <GuidePage
        title={texts.getHowToImproveYourWifiText()}
        pageKey={slide.imageStep}
        onPressBack={handlePrevious}
        onPressExit={onPressExit}
        buttons={
          extra ? (
            <ButtonPrimary title={texts.getUnderstoodText()} onPress={handlePrevious} />
          ) : (
            tipButtons
          )
        }
      >
        <SimpleText
          textContent={!extra && `Dica ${currentStep + 1} de ${tips.length}`}
          fontSize={14}
          fontFamily={fontFamily.simplonMedium}
          color={colors.green1}
          textAlign="center"
        />
        <GuideTitle text={slide.title} isCentred />
        <View style={styles.drawing}>
          <Scene name={slide.imageStep} />
        </View>
        {slide.paragraphs.map((text) => (
          <Paragraph key={text} text={text} />
        ))}
        {!extra && tip.extras && (
          <View>
            {tip.extras.map((each) => (
              <LinkRow key={each.link} title={each.link} onPress={() => explain(each)} />
            ))}
          </View>
        )}
      </GuidePage>
      <GuideSheet
        refRBSheet={twoNetworksSheet}
        height={420}
        title={texts.getNotFoundYourNetworkTitleText()}
        paragraphs={[
          texts.getNotFoundYourNetworkFistContentText(),
          texts.getNotFoundYourNetworkSecondContentText(),
        ]}
        buttons={
          <ButtonPrimary
            title={texts.getUnderstoodText()}
            tagId={`modal_${twoNetworks}_btn_entendi`}
            onPress={() => {
              // One press gives two tags: the click from tagId, then the closing from here.
              twoNetworksSheet.current?.close();
              tagClose(`modal_${twoNetworks}`);
            }}
          />
        }
      />
      <GuideSheet
        refRBSheet={usefulnessSheet}
        height={200}
        title="Essas dicas foram úteis?"
        buttons={<NoAndYes onNo={() => rate('nao')} onYes={() => rate('sim')} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  drawing: { alignItems: 'center', marginVertical: 8 },
  buttons: { gap: 8 },
});
