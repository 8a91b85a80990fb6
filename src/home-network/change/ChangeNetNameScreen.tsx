/*
 * Lets the customer type a new name for one Wi-Fi network and sends it. The typed text is held in
 * `netName`, from which the validity, the button and the rule list are derived on each render.
 * Pressing the button tags the click and calls `handleNameReset`, which builds the renamed network
 * and passes it to `run` of `useChangeRequest`. That hook also supplies the overlay state and the
 * ref of the error sheet, whose main button calls the same handler again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ValidateTextInput } from '@/ui/inputs/ValidateTextInput';
import { ResultBody } from '@/ui/results/ResultBody';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';

import { Rules } from '../common/Rules';
import { resetNetworkName } from '../common/wifiServices';
import { CHANGE_NETWORK_SCOPES, nameFlow } from './changeFlow';
import { ExitPage } from './ExitPage';
import { tagWifiNameChangeButtonClick, tagWifiNameChangeScreen } from './nameChangeTags';
import { useChangeRequest } from './useChangeRequest';

/**
 * Shared by the button and its tag, so the reported text is the one on screen.
 */
const buttonText = 'Mudar nome';

/** Any characters will do, blanks too; the name is sent as typed. */
const isName = (text: string) => text.length >= 3 && text.length <= 64;

export function ChangeNetNameScreen({ navigation, route }: ScreenProps<'ChangeNetNetName'>) {
  // Only the first network counts, as a name goes to one. Opened without params the screen still
  // shows, but `handleNameReset` then sends nothing.
  const network = route.params?.networks[0];
  const { changeScreen, tagView, tagClick } = useAnalytics();
  const [netName, setNetName] = useState<string>();
  // Three states: null before anything is typed, so the rule is neither met nor broken, then false
  // or true. "ab" has 2 characters and gives false, "abc" gives true. Clearing the field gives
  // false, not null again.
  const isValidName = netName === undefined ? null : isName(netName);
  const { run, loading, refRBSheet } = useChangeRequest(navigation, route.params);
  useEffect(() => {
    changeScreen('mudar_nome_de_rede_wifi', nameFlow);
    tagWifiNameChangeScreen();
  }, [changeScreen]);

  function handleNetChange(text: string) {
    setNetName(text);
    // Tests `text` itself, because `isValidName` still belongs to the previous input until the
    // next render. Each change that leaves the name invalid is reported, so typing "abc" from
    // empty sends the tag twice, for "a" and "ab".
    if (!isName(text)) tagView('erro_nome_de_rede_invalido', null, true);
  }
  function handleNameReset() {
    // The disabled button already prevents most of this, but the error sheet calls the handler
    // too. The test of `netName` also narrows its type for the lines below.
    if (!network || !netName || !isValidName) return;
    // A copy, so the network held in the route params keeps its old name. The same object goes to
    // the request and to `run`, which keeps the name sent and the name handed on alike.
    const renamed = { ...network, ssid: netName };
    void run({
      scope: CHANGE_NETWORK_SCOPES.resetNetName,
      networks: [renamed],
      send: (gpon) => resetNetworkName(gpon, renamed),
    });
  }

  const button = (
    <ButtonPrimary
      title={buttonText}
      disabled={!isValidName}
      onPress={() => {
        // The tags go out before the request, so the press is counted whatever becomes of it.
        tagClick('btn_mudar_nome', null, true);
        tagWifiNameChangeButtonClick(buttonText);
        handleNameReset();
      }}
    />
  );
  return (
    <>
      <ExitPage onPressExit={() => exitToSupport(navigation)}>
        <ResultBody buttons={button}>
          <View style={styles.heading}>
            <TitleText textContent="Mudar nome de rede Wi-fi" fontSize={24} />
            <MessageText
              textContent="Escolha um nome fácil de lembrar. Depois que mudar o nome da rede, reconecte seus dispositivos."
              fontSize={14}
            />
          </View>
          <ValidateTextInput
            title="Nome da rede"
            inputTestID="input_reset_net_name"
            tagId="campo_nome_da_rede"
            autoCorrect={false}
            canValidate={() => true}
            validateFunction={isName}
            errorMessage="Nome de rede inválido. Digite de novo"
            onChangeText={handleNetChange}
          />
          <Rules
            heading="O nome da rede Wi-Fi deve ter"
            rules={[{ text: 'Entre 3 e 64 caracteres', isValid: isValidName }]}
          />
        </ResultBody>
      </ExitPage>
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        outlinedButtonTestID="bsButtonPrimary"
        onPressPrimary={handleNameReset}
      />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}

const styles = StyleSheet.create({ heading: { gap: 16, marginBottom: 24 } });
