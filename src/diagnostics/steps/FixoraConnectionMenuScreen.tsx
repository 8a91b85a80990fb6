/*
 * Asks whether the trouble lies with the Wi-Fi or the cable and routes accordingly. The cable
 * leads straight to the step that isolates the modem. The Wi-Fi first fetches the networks through
 * the store, and the answer decides between the list, another try from the error sheet and the
 * result without networks. Each way out clears the stack, so the menu is not left behind it.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { bySegment, clickTag, screenTag } from '@/core/analytics/tagTable';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useDispatch, useSelector } from '@/core/store/store';
import { networkFetch } from '@/home-network/networkFetch';
import { useAnalytics, useAuthentication } from '@/hooks';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { TitleText } from '@/ui/atoms/texts';
import { TroubleshootOptionsList } from '@/ui/atoms/TroubleshootOptionsList';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { FixoraPage } from '../FixoraActionBarTemplate';
import { diagnosisEvent } from '../loadingTags';

const category = bySegment('app_ptv_suporte_diagnostico_de_problemas_qual_sua_conexao?');
const tagClickFixoraWhatIsYourConnection = clickTag(diagnosisEvent, category);
const tagScreenFixoraWhatIsYourConnection = screenTag(category);

/** So often the networks are asked for again before the customer is sent to a specialist. */
const RETRIES = 3;

/** A slow connection that no reboot has cured: is it the Wi-Fi or the cable? */
export function FixoraConnectionMenuScreen({ navigation }: ScreenProps<'FixoraConnectionMenu'>) {
  const dispatch = useDispatch();
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagView } = useAnalytics();
  const tagButton = (title: string) => tagClickFixoraWhatIsYourConnection(title, isCompany);
  // A ref, because counting must survive renders without causing one. It is not reset while the
  // screen is mounted, so tries from the tile and from the error sheet add up.
  const attempts = useRef(0);

  const { run, loading, refRBSheet } = useRetryableRequest(() => dispatch(networkFetch(gpon)), {
    // The default turns an undefined answer into one without status or networks, which then counts
    // as unknown.
    onAnswer({ status, networks } = {}) {
      // True only for a list that is present and empty. A missing list gives false, so "no
      // networks" and "not known" stay apart.
      const hasNone = networks?.length === 0;
      // Under any other status the store has kept nothing for the list to show.
      if (status === '0000' && !hasNone) return navigateAndClearStack(navigation, 'NetworkList');
      // Counts answers without a usable list. Unknown answers 1, 2 and 3 throw, as 3 <= RETRIES;
      // the fourth goes on to the result. An empty list is a definite answer and goes there at
      // once, even on the first try.
      attempts.current += 1;
      // Throwing makes an answer that did arrive count as a failed request.
      if (!hasNone && attempts.current <= RETRIES) throw new Error('The networks are unknown');
      navigateAndClearStack(navigation, 'EmptyNetworkListFbScreen');
    },
  });

  useWhenShown(() => {
    changeScreen('qual_sua_conexao');
    tagView('etapa_troubleshooting', {}, true);
    tagView('etapa_troubleshooting'); // once more, under the name of the screen before
    tagScreenFixoraWhatIsYourConnection(isCompany);
  });

  // Also the retry of the error sheet, so each retry is tagged as another press on Wi-Fi.
  function onPressWifi() {
    tagButton(texts.getWifiText());
    void run();
  }
  // Needs no networks, so it leaves without a request.
  function onPressNetworkCable() {
    tagButton(texts.getNetworkCableText());
    navigateAndClearStack(navigation, 'FixoraImageStep', { type: 'modemIsolation' });
  }
  const tiles = [
    {
      title: texts.getWifiText(),
      icon: texts.getWifiIconText(),
      tagId: 'btn_wifi',
      onPress: onPressWifi,
    },
    {
      title: texts.getNetworkCableText(),
      icon: texts.getDeviceHubIconText(),
      tagId: 'btn_cabo_rede',
      onPress: onPressNetworkCable,
    },
  ];

  return (
    <FixoraPage tagObject={{ tagExit: () => tagButton(texts.getQuitText()) }}>
      <ScrollArea style={styles.edgeToEdge} contentContainerStyle={styles.content}>
        <TitleText textContent={texts.getWhatIsYourConnectionText()} style={styles.title} />
        <TroubleshootOptionsList tiles={tiles} inset={24} />
      </ScrollArea>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={onPressWifi} />
    </FixoraPage>
  );
}

/**
 * The scroll area reaches 24 beyond its parent's content on each side; the title's margin of 24
 * brings it back to 0, and the tiles get the same 24 as their inset.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -24 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 24, paddingBottom: 28 },
  title: { marginTop: 80, marginHorizontal: 24 },
});
