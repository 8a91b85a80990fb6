/*
 * Asks the customer whether the new password has solved the problem, in the wording and with the
 * tags of the step named by `type`. A yes opens the feedback sheet; a no is handed to the step
 * itself. The secondary button of the sheet marks the network as tried and leads back to the list,
 * or out of the diagnosis when no network is left.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToSupport } from '@/core/navigation/exits';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { setResetedPassword } from '@/core/store/networkDevicesSlice';
import { store } from '@/core/store/store';
import { exitToUnsolved } from '@/diagnostics/diagnosisExits';
import { NetworkFeedBackDialogOrganism } from '@/diagnostics/NetworkFeedBackDialogOrganism';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { ResultBody } from '@/ui/results/ResultBody';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { selectNetworks } from '../common/networkList';
import { confirmationSteps } from './confirmationSteps';

/**
 * Reads the store at each call instead of subscribing, so that a call right after a dispatch
 * already sees the change.
 */
const listed = () => selectNetworks(store.getState()) ?? [];

/** After a new password: the customer tries it out, and says whether it has helped. */
export function FixoraConfirmationStep({
  navigation,
  route,
}: ScreenProps<'FixoraConfirmationStep'>) {
  const { type, ssid } = route.params;
  const step = confirmationSteps[type];
  const analytics = useAnalytics();
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { colors } = useTheme().theme;
  const sheet = useRef<SheetRef>(null);
  // The arrow returns what `onMount` returns, and React takes that as the cleanup: it has to be
  // nothing or a function.
  useEffect(() => step.onMount(analytics), [step, analytics]);

  /** The next network is tried as long as there is one. Bands that share a name count as one. */
  function handleNegativeFeedback() {
    // With one network or none there is no other to try, so nothing is marked.
    if (listed().length <= 1) return exitToUnsolved(navigation);
    store.dispatch(setResetedPassword(ssid));
    // This second read must follow the dispatch, or the network just tried would still count as
    // open. With A and B listed, a no for A leaves B unmarked and returns to the list; a no for B
    // then finds both marked and ends as unsolved.
    if (listed().every(({ isReseted }) => isReseted)) exitToUnsolved(navigation);
    else navigateAndClearStack(navigation, 'NetworkList');
  }

  const buttons = (
    <View style={styles.buttons}>
      <ButtonPrimary
        title={texts.getWorkedOutText()}
        tagId={step.positiveTagId}
        onPress={() => {
          step.tagButton(texts.getWorkedOutText());
          // The sheet opens over this screen, which stays mounted: its secondary button still
          // needs `ssid` and the navigation from here.
          sheet.current?.open();
        }}
      />
      <ButtonHyperLink
        title={texts.getDidNotMakeItText()}
        tagId={step.negativeTagId}
        onPress={() => {
          step.tagButton(texts.getDidNotMakeItText());
          step.onNegativeButtonClick(navigation, ssid);
        }}
      />
    </View>
  );
  return (
    <Page>
      <ActionBarWithIcon
        rounded
        icon={texts.getNoIconText()}
        onPressLeft={() => exitToSupport(navigation)}
      />
      <ResultBody buttons={buttons}>
        <TitleText textContent={step.titleText} />
        <View style={styles.advice}>
          <SubtitleText textContent={step.subtitleText} />
          <MessageText textContent={step.messageText} color={colors.light_black_text} />
        </View>
      </ResultBody>
      <NetworkFeedBackDialogOrganism
        refRBSheet={sheet}
        tagBs={step.onTagBs?.(analytics, isCompany)}
        onPressSecondary={handleNegativeFeedback}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ advice: { marginTop: 48, gap: 16 }, buttons: { gap: 8 } });
