/*
 * Tells a fibre customer what leaving means and offers the choice between staying and going on.
 * The texts come from the customer's status, the due day and the fines, gathered in one object
 * that is also handed to the later steps. Going on leads straight to the contact page or, when
 * remote configuration asks for it, through a check of the phone's network that does the
 * navigating itself. Each button reports its press before it acts.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { openExternal } from '@/core/platform/links';
import { useSelector } from '@/core/store/store';
import { configNames, useAnalytics, useRemoteConfig, useTheme } from '@/hooks';
import { useDom } from '@/payments/useDom';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { Touchable } from '@/ui/atoms/Touchable';
import { TitledPage } from '@/ui/frames/TitledPage';
import { RoundCheck } from '@/ui/icons/Icon';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';

import type { CustomerStatus } from '../customerStatus';
import { giveUp } from '../steps/cancelExits';
import type { CancelConfirmationParams } from '../steps/cancelParams';
import {
  screenNames,
  tagContinueCancelButtonClick,
  tagGiveUpButtonClick,
} from '../steps/cancelTags';
import { StayOffer } from '../steps/StayOffer';
import { StepTitle } from '../steps/StepTitle';
import { fibreTextsOf, isInstructionText, type Warning } from './confirmationTexts';
import { useOwnNetworkCheck } from './useOwnNetworkCheck';
import { WarningCard } from './WarningCard';

/**
 * Kept outside the component, as the values never change. The check adds them to the next screen's
 * params only when the phone is in another Wi-Fi.
 */
const otherNetworkTags = { tagName: screenNames.otherNetwork, tagFlow: tagFlows.cancelPlan };

export function FibreConfirmation(props: CancelConfirmationParams & { type: CustomerStatus }) {
  const { type, penaltyValue, productDetail, dueDateInfo } = props;
  const navigation = useNavigation<Navigation>();
  const { getConfigAsBoolean, getConfigAsString } = useRemoteConfig();
  const { tagClick } = useAnalytics();
  const name = useSelector((state) => state.contract.contract?.title);
  // Without a day from the hook, the first part of the due date is used: "10/05/2027" gives "10".
  // If both are missing, the sentences that name a day are left out.
  const dom = useDom().getDom() ?? dueDateInfo?.dueDate?.split('/')[0];
  // This object travels through the rest of the flow, so whatever a later step needs to know about
  // the contract has to be put in here.
  const infos = { name, type, dom, cancelFee: penaltyValue };
  // The modem fine goes in separately because it is only needed for the text and is not part of
  // what travels on.
  const { warnings, cardMsg } = fibreTextsOf(infos, productDetail?.modemReturnFine);
  const check = useOwnNetworkCheck(infos, otherNetworkTags);
  const tag = (id: string) => tagClick(id, null, true);

  // The address is read from remote configuration on each press, so a changed value takes effect
  // without a new render.
  function openCollectDevicesLink() {
    tag('txt_acesse_as_instrucoes_aqui');
    void openExternal(getConfigAsString(configNames.URL_COLLECT_DEVICES));
  }

  // Two reports are sent: the click itself and one that carries the customer's status. Both go out
  // before the flow is left.
  function stay() {
    tag('btn_desistir_do_cancelamento');
    tagGiveUpButtonClick(type);
    giveUp(navigation);
  }

  // The error sheet's button calls this as well, so a retry reads the setting again and repeats
  // the check only if it is still on.
  function goOn() {
    tag('btn_continuar_cancelamento');
    tagContinueCancelButtonClick(type);
    // The early return matters: the check moves on to the contact page by itself once the network
    // is right, and the line below would skip it.
    if (getConfigAsBoolean(configNames.ENABLE_CANCEL_PRODUCT_ONLY_ON_ZELTO_CONNECTION))
      return check.run();
    navigation.navigate('PhoneContactCancel', { infos });
  }

  return (
    <TitledPage>
      <StepTitle title={texts.getCheckoutThisImportantInfosTitleText()} />
      {warnings.map((warning) => (
        <InlineIconText
          key={JSON.stringify(warning)}
          text={warning}
          onPress={isInstructionText(warning) ? openCollectDevicesLink : undefined}
        />
      ))}
      {cardMsg ? <WarningCard text={cardMsg} /> : null}
      <StayOffer
        onPressSpeakWithZelto={() => tag('btn_falar_com_zelto_antes_de_cancelar')}
        onPressToGiveUp={stay}
        onPressContinueCancellation={goOn}
      />
      <LoadingOverlay isVisible={check.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={check.refRBSheet}
        attemptsRetryTimes={3}
        onPressPrimary={goOn}
      />
    </TitledPage>
  );
}

/**
 * Only a warning with a press handler becomes a link; the others are plain text. The words are
 * built once and placed in either wrapper, so both look the same.
 */
function InlineIconText({ text, onPress }: { text: Warning; onPress?: () => void }) {
  const { green: color } = useTheme().theme.colors;
  const words = <StyleTextV2 content={text} />;
  return (
    <View style={styles.row}>
      <RoundCheck style={{ color }} />
      {onPress ? (
        <Touchable role="link" onPress={onPress} style={styles.words}>
          {words}
        </Touchable>
      ) : (
        <View style={styles.words}>{words}</View>
      )}
    </View>
  );
}

/**
 * The flexible width makes long warnings wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, words: { flex: 1 } });
