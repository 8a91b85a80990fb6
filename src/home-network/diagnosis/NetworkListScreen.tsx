/*
 * Shows the networks of the selected contract with their devices, and lets the customer pick one
 * for a new password or refuse. Picking opens the password screen for that network; refusing ends
 * the diagnosis as unsolved. The confirmation step can lead back here, and networks already
 * changed then carry a mark in their header.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import type { WifiNetwork } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { exitToUnsolved } from '@/diagnostics/diagnosisExits';
import { FixoraPage } from '@/diagnostics/FixoraActionBarTemplate';
import { ButtonHyperLink, ButtonSecondary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ResultBody } from '@/ui/results/ResultBody';
import { texts } from '@/ui/texts/texts';

import { deviceCountOf, referenceTo, selectNetworks } from '../common/networkList';
import { ConnectedDevices, NetworkRows } from '../common/NetworkRows';
import {
  tagClickFixoraNetworkList,
  tagExitNetworkListScreen,
  tagScreenFixoraNetworkList,
  tagViewedFixoraNoDevicesConnected,
} from './passwordTags';

/**
 * One constant is both the button's title and the text that is reported, so the two cannot drift
 * apart.
 */
const changeText = texts.getChangePasswordForThisNetworkText();
const refuseText = texts.getRefuseToChangePasswordText();

/** Strangers on a network may be what slows it down: a diagnosis shows who is connected, and offers a new password. */
export function NetworkListScreen({ navigation }: ScreenProps<'NetworkList'>) {
  // The selector returns the stored array itself or null, never a new array, so unrelated changes
  // in the store cause no render here.
  const networks = useSelector(selectNetworks);
  useWhenShown(tagScreenFixoraNetworkList);

  function handleChangeNetworkPass(network: WifiNetwork) {
    tagClickFixoraNetworkList(changeText);
    // `referenceTo` keeps only `ssid`, `mode`, `frequencyBand` and `wifiIndex`: the device list
    // stays out of the route, and the request gets the fields it needs.
    navigateAndClearStack(navigation, 'FixoraSetPasswordScreen', { network: referenceTo(network) });
  }
  function handleNoChangePassword() {
    tagClickFixoraNetworkList(refuseText);
    exitToUnsolved(navigation);
  }

  return (
    <FixoraPage tagObject={{ tagExit: tagExitNetworkListScreen }}>
      <ResultBody buttons={<ButtonHyperLink title={refuseText} onPress={handleNoChangePassword} />}>
        <TitleText textContent={texts.getNetworkConnectedDevicesText()} fontSize={26} />
        <MessageText
          textContent={texts.getChangePasswordToImproveConnectionText()}
          style={styles.message}
        />
        <NetworkRows
          networks={networks}
          marksChanged
          body={(network) => (
            <BodyListNetwork
              network={network}
              onPressChange={() => handleChangeNetworkPass(network)}
            />
          )}
        />
      </ResultBody>
    </FixoraPage>
  );
}

/**
 * Content of an opened row. The press takes no argument, because the parent has already bound the
 * network to it.
 */
function BodyListNetwork({
  network,
  onPressChange,
}: {
  network: WifiNetwork;
  onPressChange: () => void;
}) {
  const isUnused = deviceCountOf(network) === 0;
  // Reports when the body mounts for a network with a count of 0, and again only if the count
  // returns to 0 later; a change from 2 to 3 devices leaves `isUnused` false and runs nothing.
  useEffect(() => {
    if (isUnused) tagViewedFixoraNoDevicesConnected();
  }, [isUnused]);
  const button = (
    <View style={styles.button}>
      <ButtonSecondary title={changeText} onPress={onPressChange} />
    </View>
  );
  return (
    <>
      <ConnectedDevices devices={network.devices} />
      {(network.devices ?? []).length === 0 && button}
      {!isUnused && button}
    </>
  );
}

const styles = StyleSheet.create({ message: { marginBottom: 8 }, button: { marginVertical: 16 } });
