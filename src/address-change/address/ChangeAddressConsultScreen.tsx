/*
 * Lets the customer type a text, look through the addresses it finds and pick one. What is typed
 * goes to `useAddressSearch`, whose flags and results drive the icon, the hint and the list under
 * the field. A pressed row leads to the number step, which receives the item and its two formatted
 * lines as `props`. When searches keep failing, a button offers a call instead.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { callSpecialist, contextMapping, logCallRequest } from '@/core/contact/callCompany';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useTheme } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { Loading } from '@/ui/atoms/Loading';
import { TitleText } from '@/ui/atoms/texts';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { Icon } from '@/ui/icons/Icon';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { texts } from '@/ui/texts/texts';

import { AddressesListOrganism } from './AddressesListOrganism';
import { useAddressSearch } from './useAddressSearch';

/** Finds the new address by a part of it or by its postal code. */
export function ChangeAddressConsultScreen({ navigation }: ScreenProps<'ChangeAddressConsult'>) {
  const gpon = useSelector(({ contract }) => contract.contract?.gpon) ?? '';
  const { colors } = useTheme().theme;
  const { tagFill } = useAnalytics();
  const { onTyping, addressesList, attempts, loading, showErrorMessage } = useAddressSearch();
  // The title makes room for the keyboard and the list.
  const [showTitle, setShowTitle] = useState(true);

  // Neither promise is awaited, so the call does not have to wait until the request has been
  // logged.
  function callRequest() {
    void logCallRequest();
    void callSpecialist(gpon, contextMapping.changeAddress, true);
  }

  // The call button needs the hint and more than one failure: with `attempts` at 1 only the hint
  // shows, at 2 the button joins it, and both go when the hook takes the hint back. The title
  // disappears at the first focus and stays away, as nothing sets `showTitle` to true again.
  return (
    <Page>
      <ActionBarWithIcon rounded />
      {showTitle && (
        <TitleText
          textContent={texts.getConsultFiberNewAddressText()}
          fontSize={24}
          style={styles.title}
        />
      )}
      <SimpleTextInput
        title={texts.getAddressOrZipCodeText()}
        errorMessage={texts.getDidNotFindAddressText()}
        showErrorMessage={showErrorMessage}
        tintColor={showErrorMessage ? colors.error : undefined}
        rightIcon={
          loading ? (
            <Loading size={40} style={styles.spinner} />
          ) : (
            <Icon name={texts.getSearchText()} style={{ color: colors.gray_text }} />
          )
        }
        autoCorrect={false}
        returnKeyType="search"
        onChangeText={onTyping}
        onFocus={() => setShowTitle(false)}
        onBlur={() => tagFill('campo_novo_endereco_ou_cep')}
      />
      <AddressesListOrganism
        addressesList={addressesList}
        onPressItem={(props) => {
          // The keyboard is closed here because the list lets a tap through to a row without
          // closing it.
          Keyboard.dismiss();
          navigation.navigate('ChangeAddressNumberConfirmation', { props });
        }}
      />
      {showErrorMessage && attempts > 1 && (
        <View style={styles.call}>
          <ButtonPrimary title={texts.getCallExpertText()} onPress={callRequest} />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 24 },
  spinner: { marginRight: -12 },
  call: { paddingBottom: 28 },
});
