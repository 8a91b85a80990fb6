import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MAX_REASONS, ReasonChecklist } from '@/cancellation/ReasonChecklist';
import { exitToProducts, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { AddonCancelReason } from '@/core/store/records';
import { useAnalytics } from '@/hooks';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { TitledPage } from '@/ui/frames/TitledPage';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { ChoiceSheet } from '../products/ChoiceSheet';
import { useHealthCancellation } from './useHealthCancellation';

const CONFIRM = 'modal_confirmar_cancelamento_sulamerica';
const IN_PROGRESS = 'modal_cancelar_sulamerica_telemedicina';
const FAILED = 'modal_algo_deu_errado';

/** Asks why, asks once more, and cancels. */
export function SulAmericaCancel({ navigation, route }: ScreenProps<'SulAmericaCancel'>) {
  const { reasons, productDetail, multipleLifes } = route.params;
  const { tagClick } = useAnalytics();
  const [chosen, setChosen] = useState<readonly AddonCancelReason[]>([]);
  const confirmSheet = useRef<SheetRef>(null);
  const { inProgressSheet, errorSheet, ...cancellation } = useHealthCancellation(
    productDetail,
    chosen.map(({ nome }) => nome),
  );
  const product = { sva: productDetail.name };

  function choose(next: typeof chosen) {
    const added = next.find((reason) => !chosen.includes(reason));
    if (added) tagClick(`select_${added.nome}`);
    setChosen(next);
  }

  return (
    <TitledPage title={texts.getServiceCancellationText()}>
      <View style={styles.texts}>
        <TitleText
          fontSize={24}
          textContent={
            multipleLifes
              ? texts.getWantToCancelMultipleLifesTitleText(product)
              : texts.getWantToCancelTitleText(product)
          }
        />
        <MessageText textContent={texts.getSulAmericaConfirmYourCancellationMessageText()} />
      </View>
      <View>
        <TitleText textContent={texts.getSulAmericaTellUsWhyTitleText()} fontSize={18} />
        <MessageText
          textContent={texts.getSulAmericaChooseReasonsText({ minReasons: MAX_REASONS })}
          style={styles.hint}
        />
        <ReasonChecklist reasons={reasons} chosen={chosen} onChange={choose} />
      </View>
      <View style={styles.toBottom}>
        <ButtonPrimaryV2
          title={texts.getCancelServiceText()}
          tagId="btn_cancelar_servico"
          disabled={chosen.length === 0}
          onPress={() => confirmSheet.current?.open()}
        />
      </View>

      <ChoiceSheet
        refRBSheet={confirmSheet}
        height={250}
        tagId={CONFIRM}
        title={texts.getConfirmCancelText()}
        message={texts.getYouCanContinueUsingUntilSignatureDueDateText(product)}
        isSideBySide
        primary={{
          title: texts.getConfirmText(),
          tagId: `${CONFIRM}_btn_confirmar`,
          onPress: cancellation.cancel,
        }}
        link={{
          title: texts.getGiveUpText(),
          tagId: `${CONFIRM}_btn_desistir`,
          onPress: () => goBackOrHome(navigation),
        }}
      />
      <ChoiceSheet
        refRBSheet={inProgressSheet}
        height={380}
        tagId={IN_PROGRESS}
        title={texts.getCancelationInProgressText()}
        message={texts.getServiceWillBeDeactivatedOnSignatureDueDatevText()}
        primary={{
          title: texts.getBackToMyProductsText(),
          tagId: `${IN_PROGRESS}_btn_voltar_pros_meus_produtos`,
          onPress: () => exitToProducts(navigation),
        }}
        link={{
          title: texts.getSeeHistoryOfOrderText(),
          tagId: `${IN_PROGRESS}_btn_ver_meu_historico_de_pedidos`,
          onPress: cancellation.showHistory,
        }}
      />
      <ChoiceSheet
        refRBSheet={errorSheet}
        height={250}
        tagId={FAILED}
        iconType="error"
        title={texts.getSomethingWentWrongMessage2Text()}
        message={texts.getWasNotPossibleToCancelServiceText()}
        primary={{
          title: texts.getTryAgainText(),
          tagId: `${FAILED}_btn_tentar_novamente`,
          onPress: cancellation.retry,
        }}
      />
      <LoadingOverlay isVisible={cancellation.loading} />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12 },
  hint: { marginVertical: 8 },
  toBottom: { marginTop: 'auto' },
});
