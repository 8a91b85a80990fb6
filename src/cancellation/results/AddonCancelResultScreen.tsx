import { createRef, useState } from 'react';

import { callSpecialist, contextMapping, logCallRequest } from '@/core/contact/callCompany';
import { exitToHome, exitToProducts } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useRequestHistory } from '@/hooks';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { type ResultContext, type ResultRow, ResultScreen } from '@/ui/results/resultScreen';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { ProductSeen } from './ProductSeen';

type Row = ResultRow<ResultContext & { showHistory: () => void }>;

const goHome = ({ navigation }: ResultContext) => exitToHome(navigation);
const call = ({ gpon }: ResultContext) => void callSpecialist(gpon, contextMapping.fixora);

const cancelled: Row = {
  image: images.sucesso,
  subtitle: texts.getIsAlreadyUpToDateMessageText(),
  topButtonTitle: texts.getGoHomeText(),
  onPressTopButtonTagId: 'btn_ir_tela_inicial',
  onPressTopButton: goHome,
};

const failed: Row = {
  image: images.insucesso,
  title: texts.getContactUsCancellationTitleText(),
  subtitle: texts.getWeCantHelpMessageText(),
  topButtonTitle: texts.getCallTheAttendantText(),
  onPressTopButton: call,
  onLeaveButtonClick: goHome,
};

const needsAttendant: Row = {
  ...failed,
  exitTagId: 'btn_sair',
  topButtonType: 'secondary',
  onPressTopButtonTagId: 'btn_ligar_atendente',
  onPressTopButton(context) {
    void logCallRequest();
    call(context);
  },
};

const results = {
  CancelSVASuccessFbScreen: { ...cancelled, title: texts.getHasBeenCancelledTitleText() },
  CancelSVODSuccessFbScreen: {
    ...cancelled,
    title: texts.getHasBeenCancelledAdditionalTitleText(),
  },
  CancelSVAFbScreen: needsAttendant,
  CancelSVODFbScreen: { ...needsAttendant, subtitle: texts.getWeCantHelpMomentMessageText() },
  CancelSVASVODAlreadyExistFbScreen: {
    image: images.insucesso,
    title: texts.getAlreadyCancelSvodSvaTitleText(),
    subtitle: texts.getAlreadyCancelSvodSvaMessageText(),
    topButtonTitle: texts.getBackToMyProductsText(),
    onPressTopButtonTagId: 'btn_voltar_pros_meus_produtos',
    onPressTopButton: ({ navigation }) => exitToProducts(navigation),
    bottomButtonTitle: texts.getSeeHistoryOfOrderText(),
    onPressBottomButton: ({ showHistory }) => showHistory(),
    exitTagId: 'btn_sair',
    onLeaveButtonClick: goHome,
  },
  CancelSVASVODErrorFbScreen: failed,
} satisfies Record<string, Row>;

export type AddonCancelRoute = keyof typeof results;

type Props = {
  navigation: Navigation;
  route: { name: AddonCancelRoute; params?: { keyValues?: KeyValueRow[] } };
};

/** How the cancellation of an add-on has ended; the route's name says which. */
export function AddonCancelResultScreen(props: Props) {
  const { name, params } = props.route;
  const [errorSheet] = useState(() => createRef<SheetRef>());
  const { fetchRequestHistory, loading } = useRequestHistory(errorSheet);
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const { tagClick } = useAnalytics();

  function showHistory() {
    tagClick('btn_ver_meu_historico_de_pedidos');
    void fetchRequestHistory(gpon);
  }

  return (
    <ProductSeen keyValues={params?.keyValues} prefix="produto_">
      <ResultScreen {...props} row={results[name]} extra={{ showHistory }} />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={errorSheet} onPressPrimary={showHistory} />
    </ProductSeen>
  );
}
