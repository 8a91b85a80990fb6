/*
 * Shows the last page before an add-on is cancelled, collects the reasons and sends the request.
 * The continue button looks at the chosen reasons first: one that needs a person leads to the
 * attendant screen, otherwise a sheet asks for confirmation. Only confirming in that sheet starts
 * the request, and the code in its answer picks the result screen. The wording and the screens
 * depend on the kind of add-on, while the steps are the same for both.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { contextMapping } from '@/core/contact/callCompany';
import { getFormatedDate } from '@/core/format/date';
import { exitToProducts } from '@/core/navigation/exits';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { AddonCancelReason } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText } from '@/ui/atoms/texts';
import { TitledPage } from '@/ui/frames/TitledPage';
import { getProtocolNavigationParamsToCancelSvaSvod } from '@/ui/results/protocolRows';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { fetchSvaSvodCancel } from '../addonCancelServices';
import type { AddonKind } from '../customerStatus';
import { ReasonChecklist } from '../ReasonChecklist';
import type { AddonCancelRoute } from '../results/AddonCancelResultScreen';
import type { CancelConfirmationParams } from '../steps/cancelParams';
import { StepTitle } from '../steps/StepTitle';
import { addonTextsOf } from './confirmationTexts';
import { WarningCard } from './WarningCard';

/**
 * The two outcomes that have a screen for each kind of add-on. The error and already-asked screens
 * are shared, so they are named where they are used.
 */
const routes = {
  sva: { attendant: 'CancelSVAFbScreen', success: 'CancelSVASuccessFbScreen' },
  svod: { attendant: 'CancelSVODFbScreen', success: 'CancelSVODSuccessFbScreen' },
} as const;

/** An add-on is cancelled from here at once, unless a reason calls for an attendant. */
export function AddonConfirmation(props: CancelConfirmationParams & { type: AddonKind }) {
  // Missing reasons become an empty list, which leaves out both the checklist and the continue
  // button.
  const { type, productName = '', productDetail, isListReasons: reasons = [] } = props;
  const navigation = useNavigation<Navigation>();
  // The empty object keeps the destructuring from throwing while no contract is in the store.
  const { gpon = '', billInfo } = useSelector((state) => state.contract.contract) ?? {};
  const [chosen, setChosen] = useState<readonly AddonCancelReason[]>([]);
  const question = useRef<SheetRef>(null);
  const words = addonTextsOf(type, productName);
  // This tag also serves as the prefix for the tags of the sheet's two buttons.
  const tagId = `modal_tem_certeza_de_que_quer_cancelar_${productName}`;

  // The result screens sit inside a nested navigator, so the target and its params go two levels
  // down. The rows are spread last and may be absent, in which case only the context is passed.
  const show = (screen: AddonCancelRoute, rows?: object) =>
    navigateAndClearStack(navigation, 'FixoraOptions', {
      screen: 'FixoraHomeSub',
      params: { screen, params: { context: contextMapping.fixora, ...rows } },
    });

  // The names reach the request as an argument of run, taken from the choice when the customer
  // confirms. A missing offerId falls back to the default product code of fetchSvaSvodCancel.
  const { run, retry, loading, refRBSheet } = useRetryableRequest(
    (names: string[]) =>
      fetchSvaSvodCancel(gpon, { billInfo, reasons: names }, productDetail?.offerId),
    {
      onAnswer(answer) {
        // This test must come before the next one, which treats every code but "0000" as a failure
        // and would show an earlier request as an error.
        if (answer?.code === '0001') return show('CancelSVASVODAlreadyExistFbScreen');
        // An answer without a body or without a code ends here too.
        if (answer?.code !== '0000') return show('CancelSVASVODErrorFbScreen');
        // The date is read when the answer arrives, so the protocol shows the day of the answer
        // and not that of the first press.
        const facts = { product: productName, number: answer.idProtocolo, date: getFormatedDate() };
        show(routes[type].success, getProtocolNavigationParamsToCancelSvaSvod(facts));
      },
    },
  );

  // The button is disabled while nothing is chosen, so there is at least one reason here.
  function goOn() {
    // One such reason is enough: if one of two chosen reasons is flagged, the attendant screen
    // opens and no cancellation is sent.
    if (chosen.some(({ atendimentoHumano }) => atendimentoHumano)) show(routes[type].attendant);
    else question.current?.open();
  }

  return (
    <TitledPage>
      <StepTitle title={words.pageTitle} message={texts.getConfirmYourCancellationMessageText()} />
      <WarningCard text={words.cardMsg} />
      {reasons.length > 0 && (
        <>
          <View>
            <SubtitleText role="heading" textContent={texts.getTellUsWhyTitleText()} />
            <MessageText textContent={texts.getSelectUpTo3ReasonsText()} style={styles.hint} />
            <ReasonChecklist
              reasons={reasons}
              chosen={chosen}
              onChange={setChosen}
              boxTagOf={({ nome }) => `select_${nome}`}
            />
          </View>
          <View style={styles.foot}>
            <ButtonPrimary
              title={words.continueCancelButton}
              tagId="btn_cancelar_servico"
              disabled={chosen.length === 0}
              onPress={goOn}
            />
          </View>
        </>
      )}
      <DefaultDialogOrganism
        refRBSheet={question}
        tagId={tagId}
        title={words.titleBottomSheet}
        titleFontSize={20}
        subTitle={words.subTitleBottomSheet}
        subTextFontSize={14}
        primaryButtonText={texts.getConfirmCancellationText()}
        primaryButtonTagId={`${tagId}_btn_confirmar_cancelamento`}
        onPressPrimary={() => void run(chosen.map(({ nome }) => nome))}
        secondaryButtonText={texts.getGiveUpCancellationText()}
        secondaryButtonTagId={`${tagId}_btn_desistir_do_cancelamento`}
        onPressSecondary={() => exitToProducts(navigation)}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        attemptsRetryTimes={3}
        onPressPrimary={retry}
      />
    </TitledPage>
  );
}

/**
 * The automatic top margin takes up the free height and pushes the button to the foot of the page.
 */
const styles = StyleSheet.create({ hint: { marginVertical: 8 }, foot: { marginTop: 'auto' } });
