import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { callSpecialist, contextMapping, logCallRequest } from '@/core/contact/callCompany';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToTab } from '@/core/navigation/exits';
import {
  type Navigation,
  navigateAndClearStack,
  type ScreenProps,
} from '@/core/navigation/navigation';
import { goToFixoraHomeScreen } from '@/core/navigation/shortcuts';
import { useSelector } from '@/core/store/store';
import {
  chatFlows,
  configNames,
  useAnalytics,
  useChangeCreditCard,
  useChat,
  useRemoteConfig,
  useRequestHistory,
} from '@/hooks';
import { CreditCardChangeDialogs } from '@/payment-method/CreditCardChangeDialogs';
import { ButtonSecondary } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { FeedbackMessage } from '@/ui/results/FeedbackMessage';
import { ChatNotAvailableDialogOrganism } from '@/ui/sheets/ChatNotAvailableDialogOrganism';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { NotYetNotice } from '@/ui/sheets/NotYetNotice';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { AppFeatureListOrganism } from './AppFeatureListOrganism';

const showBills = (navigation: Navigation) =>
  exitToTab(navigation, 'PaymentStack', {
    screen: 'PaymentScreen',
    params: { scrollToBillingList: true },
  });

const proposeToStay = (navigation: Navigation) =>
  navigateAndClearStack(navigation, 'AppStack', {
    screen: 'CancelProduct',
    params: {
      screen: 'CancelationFeedback',
      params: { option: 'OFFER_PROPOSAL', childParams: { type: 'CallSpecialistScreen' } },
    },
  });

/** Every way to get help: by oneself in the app, by phone, by chat. */
export function CallSpecialistScreen({ navigation }: ScreenProps<'CallSpecialist'>) {
  const {
    gpon = '',
    paymentMean,
    isProvisioning,
  } = useSelector(({ contract }) => contract.contract) ?? {};
  const { getConfigAsBoolean } = useRemoteConfig();
  const { tagClick, changeScreen } = useAnalytics();
  const cardNotice = useRef<SheetRef>(null);
  const purchasePending = useRef<SheetRef>(null);
  const installationPending = useRef<SheetRef>(null);
  const historyError = useRef<SheetRef>(null);
  const noChat = useRef<SheetRef>(null);
  const chat = useChat(noChat);
  const card = useChangeCreditCard();
  const history = useRequestHistory(historyError);

  const goBack = () => exitToTab(navigation, 'MoreStack');
  useHardwareBack(goBack);

  const call = () => {
    void logCallRequest();
    void callSpecialist(gpon, contextMapping.home);
  };
  const changeCard = () => {
    if (!getConfigAsBoolean(configNames.ENABLE_CREDITCARD_CHANGE)) return;
    if (isProvisioning) purchasePending.current?.open();
    else if (paymentMean === 'creditcard') cardNotice.current?.open();
    else showBills(navigation);
  };
  const askForSupport = () => {
    if (isProvisioning) installationPending.current?.open();
    else goToFixoraHomeScreen(navigation);
  };
  const showRequests = () => void history.fetchRequestHistory(gpon);
  const cancel = () => {
    changeScreen('queremos_te_ajudar');
    proposeToStay(navigation);
  };

  const isCancelOffered = getConfigAsBoolean(configNames.ENABLE_CANCEL_BUTTON_HELP_SCREEN_F59096);
  const hasChat =
    getConfigAsBoolean(configNames.ENABLE_CHAT) &&
    getConfigAsBoolean(configNames.ENABLE_CHAT_TELA_AJUDA);

  return (
    <TemplateOrganism>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <ActionBarArrow
          testID="CallSpecialistActionBar"
          onPress={() => {
            tagClick('btn_voltar'); // once more: the reports count this arrow's own tag and the screen's
            goBack();
          }}
        />
        <FeedbackMessage
          title={texts.getCountOnUsText()}
          subtitle={texts.getCallSpecialistMessageText()}
        />
        <AppFeatureListOrganism
          showBills={() => showBills(navigation)}
          showProfile={() => navigation.navigate('UserProfileStack', { screen: 'UserProfile' })}
          changeCard={changeCard}
          askForSupport={askForSupport}
          showRequests={showRequests}
          cancel={isCancelOffered ? cancel : undefined}
        />
        <View style={styles.buttons}>
          <ButtonSecondary
            testID="CallSpecialistButton"
            tagId="btn_ligar_pra_zelto"
            title={texts.getCallSpecialistText()}
            onPress={call}
          />
          {hasChat && (
            <ButtonSecondary
              testID="ChatButton"
              tagId="btn_chat_com_especialista"
              title={texts.getChatSpecialistText()}
              onPress={() =>
                void chat.fetchInitialQueuePosition({ userFlow: chatFlows.GENERIC_SERVICE })
              }
            />
          )}
        </View>
      </ScrollArea>

      <LoadingOverlay isVisible={history.loading || chat.loading} />
      <CreditCardChangeDialogs {...card} />
      <ChatNotAvailableDialogOrganism
        refRBSheet={noChat}
        tagId="modal_chat_nao_disponivel"
        titleMessage={chat.notAvailabilityMessageTitle}
        message={chat.notAvalabilityMessage}
        onClickCallSpecialist={call}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={historyError}
        outlinedButtonTestID="retryRequestHistory"
        tagId="modal_erro_conexao_acompanhe_suas_solicitacoes"
        onPressPrimary={showRequests}
      />
      <DefaultDialogOrganism
        refRBSheet={cardNotice}
        title={texts.getImportantWarningText()}
        subTitle={texts.getInstallmentInfoText()}
        tagId="modal_aviso_importante_adesao_cartao_de_credito"
        primaryButtonText={texts.getGotItText()}
        primaryButtonTestID="open_cc_browser_primary_button"
        onPressPrimary={() => card.openCreditCardBrowser()}
      />
      <NotYetNotice
        refRBSheet={purchasePending}
        height={424}
        title={texts.getWaitForYourPurchaseTitleText()}
        subTitle={texts.getWaitForYourPurchaseMessageText()}
        tagId="modal_nao_e_possivel_alterar_cartao"
        primaryButtonTagId="modal_nao_e_possivel_alterar_carta_btn_entendi"
      />
      <NotYetNotice
        refRBSheet={installationPending}
        height={340}
        title={texts.getWaitForInstallTitleText()}
        subTitle={texts.getWaitForInstallMessageText()}
        tagId="modal_nao_e_possivel_pedir_suporte_tecnico"
        primaryButtonTagId="modal_nao_e_possivel_acessar_esse_servico_btn_entendi"
      />
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24, paddingTop: 0 },
  buttons: { marginTop: 'auto', paddingTop: 24, gap: 16 },
});
