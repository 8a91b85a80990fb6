import { exitToPayments, exitToProducts } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import {
  homeButton,
  type ResultContext,
  type ResultRow,
  ResultScreen,
} from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import type { CancelResultType } from '../steps/cancelParams';
import {
  screenNames,
  tagGoToInitialPageButtonClick,
  tagTryAgainButtonClick,
} from '../steps/cancelTags';
import { getCardForDOM, useDueDay } from '../steps/dueDay';
import { ProductSeen } from './ProductSeen';

const tagHome = ({ analytics }: ResultContext) =>
  analytics.tagClick('btn_ir_tela_inicial', null, true);

const cancelled = { image: images.sucesso, title: texts.getYourFiberWasCanceledText() };

const registered: ResultRow = {
  image: images.sucesso,
  title: texts.getCancellationRequestRegisteredMessageText(),
  ...homeButton(),
};

const refused: ResultRow = {
  image: images.insucesso,
  exitTagId: 'btn_sair',
  onLeaveButtonClick: ({ navigation }) => exitToProducts(navigation),
};

function config(dom?: string): Record<CancelResultType, ResultRow> {
  const postPaid = { ...registered, belowKeyValuesContent: () => getCardForDOM(dom) };
  const owing: ResultRow = {
    ...postPaid,
    topButtonTitle: texts.getViewPendingBillsMessageText(),
    onPressTopButton: ({ navigation }) => exitToPayments(navigation),
  };
  return {
    SUCCESS: { ...cancelled, ...homeButton(tagHome) },
    CANCEL_IN_SEVEN_DAYS: registered,
    COMPLIANT_GRACE_CUSTOMER: registered,
    COMPLIANT_UNGRACE_CUSTOMER: { ...registered, ...homeButton(tagHome) },
    NO_COMPLIANT_GRACE_CUSTOMER: registered,
    NO_COMPLIANT_UNGRACE_CUSTOMER: registered,
    POST_PAID_CANCEL_IN_SEVEN_DAYS: postPaid,
    POST_PAID_COMPLIANT_GRACE_CUSTOMER: postPaid,
    POST_PAID_COMPLIANT_UNGRACE_CUSTOMER: postPaid,
    POST_PAID_NO_COMPLIANT_GRACE_CUSTOMER: owing,
    POST_PAID_NO_COMPLIANT_UNGRACE_CUSTOMER: owing,
    GAVE_UP_CANCELLATION_CUSTOMER: {
      image: images.sucesso,
      title: texts.getYourGaveUpOnCancelYourFiberText(),
      subtitle: texts.getKeepEnjoyingYourInternetText(),
      onMountAction: ({ analytics }) => analytics.changeScreen(screenNames.gaveUp),
      ...homeButton(tagHome),
    },
    AN_ERROR_OCCURRED: {
      ...refused,
      title: texts.getOccurredAnErrorText(),
      subtitle: texts.getWeCouldNotFinishYourRequestText(),
      topButtonTitle: texts.getTryAgainText(),
      // The steps are gone; they begin anew at the product.
      onPressTopButton({ navigation }) {
        tagTryAgainButtonClick();
        exitToProducts(navigation);
      },
    },
    CANCELATION_IN_PROGRESS: {
      ...refused,
      title: texts.getCancelationInProgressText(),
      subtitle: texts.getCausePlanCancelProtocolAlreadyExistsText(),
      ...homeButton(tagTryAgainButtonClick),
    },
  };
}

/** Where every cancellation of the fibre ends: registered, given up, open already or failed. */
export function CancelProductFeedbackScreen(props: ScreenProps<'CancelProductFeedback'>) {
  const { type, keyValues, productInfo } = props.route.params ?? {};
  const table = config(useDueDay(productInfo));
  const row =
    type && Object.hasOwn(table, type)
      ? table[type]
      : { ...cancelled, ...homeButton(() => tagGoToInitialPageButtonClick(type)) };
  return (
    <ProductSeen keyValues={keyValues}>
      <ResultScreen {...props} row={row} />
    </ProductSeen>
  );
}
