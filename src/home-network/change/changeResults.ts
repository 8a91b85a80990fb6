import { exitToTab } from '@/core/navigation/exits';
import type { Protocol } from '@/core/store/records';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import type { FeedbackTable, ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { type ChangeParams, flowOf, listParams, nameFlow, resetToChange } from './changeFlow';
import { tagWifiNameSuccessScreenButtonClick } from './nameChangeTags';
import {
  tagNetworkSuccessFeedbackScreen,
  tagNoNetworkTryAgainButtonClick,
  tagSuccessScreenButtonClick,
} from './passwordChangeTags';

type Context = ResultContext<Pick<ChangeParams, 'context'> & { type?: string }>;
type Handler = (context: Context) => void;

/** The names of the networks, or with `isPassword` false the new name of one, above the protocol. */
export function getProtocolAndNetworksNavigationParams(
  protocol: Protocol | undefined,
  labels: string[],
  isPassword = true,
) {
  const ofPassword = labels.length > 1 ? 'Nome das redes' : 'Nome da rede';
  const names = {
    keyName: isPassword ? ofPassword : 'Nome atual da rede',
    value: labels.join(', '),
    style: { container: { marginVertical: 20 } },
  };
  return { keyValues: [names, ...getProtocolNavigationParams(protocol).keyValues] };
}

/** There `fixoraFlow` starts the diagnosis of slow internet, and `retryNetStatus` tries to open this flow again. */
const exitToSupport = (
  { navigation }: Context,
  { fixoraFlow = false, retryNetStatus = false } = {},
) =>
  exitToTab(navigation, 'FixoraStack', {
    screen: 'FixoraHomeScreen',
    params: { fixoraFlow, retryNetStatus },
  });

/** Every top button reports this click before its own, whatever it says. */
const onTop =
  (act: Handler): Handler =>
  (context) => {
    context.analytics.tagClick('btn_tente_novamente');
    act(context);
  };

const isPassword = ({ params }: Context) => params.context === 'changePass';

const failure = ({ params }: Context, { tagsExitTwice = false } = {}): ResultRow<Context> => ({
  image: images.insucesso,
  topButtonType: 'secondary',
  exitTestID: `${params.type}_EXIT_BUTTON`,
  exitTagId: tagsExitTwice ? 'btn_sair' : undefined,
  onLeaveButtonClick(context) {
    exitToSupport(context);
    context.analytics.tagClick('btn_sair');
  },
});

const tryAgain: ResultRow<Context> = {
  topButtonTitle: texts.getTryAgainText(),
  onPressTopButton: onTop(({ analytics, navigation, params }) => {
    analytics.tagClick('btn_tentar_novamente');
    resetToChange(navigation, {
      screen: 'ChangeNetworkList',
      params: listParams({ context: params.context, secondTry: true }),
    });
  }),
};

const offerOfDiagnosis = (context: Context): ResultRow<Context> => ({
  isFinal: true,
  title: texts.getFailureDetectedOnYourZeltoFibraText(),
  subtitle: isPassword(context)
    ? texts.getDontWorryWeWillDiagnoseText()
    : `${texts.getDontWorryWeWillDiagnoseText()} ${texts.getAfterDiagFinishRestartText()}`,
  topButtonTitle: texts.getStartText(),
  onPressTopButton: onTop(({ analytics }) => {
    analytics.tagClick('btn_comecar');
    exitToSupport(context, { fixoraFlow: true });
  }),
  onMountAction: ({ analytics }) => analytics.startFlow(nameFlow),
});

// "Ir pra tela inicial" leads to Support, where the change began.
const success: ResultRow<Context> = {
  image: images.sucesso,
  topContainer: { marginTop: 44 },
  topButtonTitle: texts.getGoHomeText(),
};

export const changeResults = {
  NO_NETWORK_IN_DEVICE: (context) => ({
    ...failure(context, { tagsExitTwice: true }),
    title: texts.getNoInternetText(),
    subtitle: texts.getDeviceHasNoInternetText(),
    topButtonTitle: texts.getTryAgain2Text(),
    onPressTopButton: onTop(({ analytics }) => {
      analytics.tagClick('btn_tente_novamente');
      exitToSupport(context, { retryNetStatus: true });
      tagNoNetworkTryAgainButtonClick();
    }),
    onMountAction: ({ analytics }) => analytics.startFlow('configurar_redes'),
  }),

  CHECK_NETWORK_NAME_FAIL: (context) => ({
    ...failure(context, { tagsExitTwice: true }),
    ...offerOfDiagnosis(context),
  }),

  CHANGE_NETWORK_PASS_SUCCESS: {
    ...success,
    title: texts.getPasswordChangedSuccessfullyText({ punctuation: '' }),
    subtitle: texts.getRememberToReconnectDevicesWithNewPasswordText(),
    onPressTopButton: onTop((context) => {
      exitToSupport(context);
      tagSuccessScreenButtonClick();
    }),
    onMountAction: () => tagNetworkSuccessFeedbackScreen(),
  },

  CHANGE_NETWORK_NAME_SUCCESS: {
    ...success,
    title: texts.getChangeDoneWithSuccessText(),
    subtitle: texts.getRememberToReconnectDevicesText(),
    onPressTopButton: onTop((context) => {
      context.analytics.tagClick('btn_ir_tela_inicial');
      exitToSupport(context);
      tagWifiNameSuccessScreenButtonClick();
    }),
  },

  CHANGE_NETWORK_TOTAL_FAIL: (context) => ({
    ...failure(context),
    title: isPassword(context)
      ? texts.getCouldNotChangeWifiPasswordText()
      : texts.getCouldNotChangeWifiNameText(),
    subtitle: isPassword(context)
      ? texts.getTryChangeWifiPasswordAgainText()
      : texts.getTryChangeWifiNameAgainText(),
    ...tryAgain,
    onMountAction: ({ analytics, params }) =>
      analytics.changeScreen(
        isPassword(context) ? 'alterar_senha_insucesso' : 'alterar_nome_de_rede_insucesso',
        flowOf(params.context),
      ),
  }),

  CHANGE_NETWORK_TOTAL_FAIL_TWICE: (context) => ({
    ...failure(context),
    ...offerOfDiagnosis(context),
  }),

  CHANGE_NETWORK_UNCONFIRMED: (context) => ({
    ...failure(context),
    ...tryAgain,
    title: isPassword(context)
      ? texts.getProcessInterruptedWithoutConfirmationText()
      : 'Não foi possível\nconfirmar\nse o nome foi\nalterado',
    subtitle: isPassword(context)
      ? texts.getEnterNewPasswordText()
      : 'Procure o novo nome\nentre as redes Wi-Fi',
  }),
} satisfies FeedbackTable<Context>;
