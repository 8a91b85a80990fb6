/*
 * Lets the customer pick the networks to change, for a new password or a new name. The route's
 * `context` decides between the two and with it the selection rule, the tags and the next screen.
 * Taps update a list of keys in `isCheck`; `chosen` is worked out from it against the networks in
 * the store and is what the continue button hands on. Back, by the arrow or the device's button,
 * leads to the entry screen.
 */
import { useEffect, useState } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import type { WifiNetwork } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { loadingScreen } from '@/diagnostics/loadingTags';
import { useAnalytics } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { ResultBody } from '@/ui/results/ResultBody';
import { texts } from '@/ui/texts/texts';

import { deviceCountOf, keyOf, labelOf, referenceTo, selectNetworks } from '../common/networkList';
import { ConnectedDevices, NetworkRows } from '../common/NetworkRows';
import { handedOn, nameFlow, passwordFlow, resetToChange } from './changeFlow';
import { tagWifiNameSelectNetworkButtonClick } from './nameChangeTags';
import { tagSelectAllNetworksButtonClick, tagSelectNetworkButtonClick } from './passwordChangeTags';
import { SelectionControl, SelectionHeading } from './selection';

const nameScreen = 'mudar_nome_de_rede_wifi';

/** Each network that the store is given reports its devices once, however often it is listed. */
const deviceCountViewed = new WeakSet<WifiNetwork>();

/** Any number of networks get a new password together; a new name goes to one. */
export function ChangeNetworkList({ navigation, route }: ScreenProps<'ChangeNetworkList'>) {
  // Any context but `changePass`, a missing one included, is treated as a change of name.
  const isPassword = route.params?.context === 'changePass';
  const analytics = useAnalytics();
  const networks = useSelector(selectNetworks);
  // Keys are kept instead of network objects, so a selection survives the store replacing its list
  // with new objects.
  const [isCheck, setIsCheck] = useState<string[]>([]);
  const [isCheckAll, setIsCheckAll] = useState(false);
  // A key whose network has left the list drops out here, so the button is disabled if nothing
  // chosen is left. The same happens while the list is null.
  const chosen = networks?.filter((network) => isCheck.includes(keyOf(network))) ?? [];

  // The password list names itself each time it is shown. The name list leaves the name alone
  // while it is still that of the loading screen.
  useWhenShown(() => {
    if (isPassword) analytics.changeScreen('selecione_suas_redes', passwordFlow);
    else if (analytics.currentScreen !== loadingScreen)
      analytics.changeScreen('troca_nome_rede', nameFlow);
  });
  useEffect(() => {
    if (analytics.currentScreen === nameScreen) return;
    for (const network of networks ?? []) {
      // The set compares objects, not keys: a fresh object for the same network is reported again,
      // while a re-run of this effect with the same objects is not. Being weak, the set doesn't
      // keep discarded networks in memory.
      if (!deviceCountViewed.has(network))
        analytics.tagView(`${deviceCountOf(network)}_dispositivos`, null, true);
      deviceCountViewed.add(network);
    }
  }, [networks, analytics]);

  function handleCheck(network: WifiNetwork) {
    const key = keyOf(network);
    if (analytics.currentScreen !== nameScreen) analytics.tagClick('btn_nome_da_rede', null, true);
    // A second tap takes a network out again. With ['a'] chosen, tapping 'b' gives ['a', 'b'] for
    // a password, but ['b'] alone for a name.
    if (isCheck.includes(key)) setIsCheck(isCheck.filter((other) => other !== key));
    else setIsCheck(isPassword ? [...isCheck, key] : [key]);
    // A change of name has a tag of its own. For a password two go out, one with the network's
    // name and one with its label.
    if (!isPassword) return tagWifiNameSelectNetworkButtonClick(network.ssid);
    tagSelectNetworkButtonClick(network.ssid);
    tagSelectNetworkButtonClick(labelOf(network));
  }
  function handleSelectAll() {
    // Setting the state doesn't change `isCheckAll` within this call, so the next line still sees
    // the value from before the tap: false selects all networks, true clears the selection.
    setIsCheckAll(!isCheckAll);
    setIsCheck(isCheckAll ? [] : (networks?.map(keyOf) ?? []));
    tagSelectAllNetworksButtonClick();
  }
  function handleChangeNetInfo() {
    // Only references travel in the route, made from the networks as they stand in the store at
    // the press.
    const params = { networks: chosen.map(referenceTo), ...handedOn(route.params) };
    resetToChange(navigation, {
      screen: isPassword ? 'ChangeNetworkSetInfo' : 'ChangeNetNetName',
      params,
    });
    tagSelectNetworkButtonClick('continuar');
    analytics.tagClick('btn_continuar');
  }
  // Shared by the arrow and the hardware button, so both ways back end at the same screen and not
  // at whichever one came before.
  const toEntry = () => navigation.navigate('ChangeNetworkMain', { tagFlow: 'configurar_redes' });
  useHardwareBack(toEntry);

  return (
    <Page>
      <ActionBarArrow title={route.params?.contextTitle} onPress={toEntry} />
      <ResultBody
        buttons={
          <ButtonPrimary
            title={texts.getContinueText()}
            testID={isPassword ? 'continueToSetPass' : 'continueToSetName'}
            disabled={chosen.length === 0}
            onPress={handleChangeNetInfo}
          />
        }
      >
        {isPassword && (
          <SelectionHeading
            hasList={networks !== null}
            isCheckAll={isCheckAll}
            onSelectAll={handleSelectAll}
          />
        )}
        <NetworkRows
          networks={networks}
          onPressHeader={() => analytics.tagView('btn_nome_da_rede')}
          control={(network) => (
            <SelectionControl
              network={network}
              isOneOfMany={isPassword}
              selected={isCheck.includes(keyOf(network))}
              onPress={() => handleCheck(network)}
            />
          )}
          body={({ devices }) => <ConnectedDevices devices={devices} defaultIcon="devices" />}
        />
      </ResultBody>
    </Page>
  );
}
