/*
 * Searches the full record of the chosen address, with the typed number or with `NO_NUMBER`, and
 * picks the next screen from the answer. Both buttons go through `search`, which notes the kind of
 * search and starts `run`; the answer then arrives in `goOn` with the number that was sought. The
 * network error dialog calls `search` again with the noted kind, so a retry repeats what the
 * customer asked for.
 */
import { useState } from 'react';

import { isNotEmpty } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics } from '@/hooks';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { AddressCard } from '@/ui/contracts/AddressCard';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { CHANGE_ADDRESS_WITHOUT_ADDRESSID } from '../changeAddressResultTypes';
import { showComplementNotFound, showResult } from '../results/showResult';
import { StepTemplate } from '../steps/StepTemplate';
import { type FullAddressAnswer, searchFullAddress } from './addressServices';

/** "Sem número". */
const NO_NUMBER = 'SN';

/** Asks for the house number, and leads on by what the company knows of that house. */
export function ChangeAddressNumberConfirmationScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressNumberConfirmation'>) {
  const chosen = route.params.props;
  const analytics = useAnalytics();
  // Starts with the number that came with the found address, if there was one. An empty field
  // disables the search by number, but not the one without.
  const [number, setNumber] = useState(chosen.item.number ?? '');
  const [hasNumber, setHasNumber] = useState(true);

  // `sought` is the number the request was made with. It is passed along because the field may
  // hold something else, as in a search without a number.
  function goOn(answer: FullAddressAnswer | undefined, sought: string) {
    const address = answer?.address;
    if (!address) throw new Error('The answer holds no address');
    const { addressId } = address;
    // Without an id the flow ends on a result screen, which gets the number of the protocol if the
    // answer brought one.
    if (!addressId) {
      const existingProtocol = answer.protocol?.number;
      return showResult(navigation, { type: CHANGE_ADDRESS_WITHOUT_ADDRESSID, existingProtocol });
    }
    // The id is put back in after the check, so that its type is a plain string for the screens
    // that need it.
    const result = { address: { ...address, addressId } };
    const hasTree = isNotEmpty(address.complements);
    // The order matters: a house without a number and without a tree stops here even if it has
    // manual complements. With number "10", no tree and one manual kind the customer types the
    // complements. All else goes to the selection, including a house with neither, which that
    // screen passes straight on to loading.
    if (!hasTree && sought === NO_NUMBER) showComplementNotFound(navigation, analytics);
    else if (!hasTree && isNotEmpty(address.manualComplements))
      navigation.navigate('ChangeAddressCreateComplements', { result });
    else navigation.navigate('ChangeAddressSelectComplements', { result });
  }

  const { run, loading, refRBSheet } = useRetryableRequest(
    async (sought: string) => searchFullAddress(chosen.item.description ?? '', sought),
    { onAnswer: goOn },
  );

  // A retry reads the number from the field again, and only the choice between with and without is
  // remembered.
  function search(withNumber: boolean) {
    setHasNumber(withNumber);
    analytics.tagClick(withNumber ? 'btn_buscar_com_numero' : 'btn_buscar_sem_numero');
    return run(withNumber ? number : NO_NUMBER);
  }

  return (
    <>
      <StepTemplate
        title={texts.getDigitTheNumberText()}
        titleFontSize={20}
        buttons={
          <>
            <ButtonPrimary
              title={texts.getSearchByNumberText()}
              testID="searchByNumberButton"
              disabled={number === ''}
              onPress={() => void search(true)}
            />
            <ButtonHyperLink
              title={texts.getAddressWithoutNumberText()}
              testID="addressWithoutNumberButton"
              onPress={() => void search(false)}
            />
          </>
        }
      >
        <AddressCard {...chosen} marginBottom={0} paddingHorizontal={0} />
        <SimpleTextInput
          title={texts.getAddressNumberText()}
          inputTestID="numberConfirmationInput"
          inputValue={number}
          onChangeText={setNumber}
          onBlur={() => analytics.tagFill('campo_numero_endereco')}
        />
      </StepTemplate>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        outlinedButtonTestID={
          hasNumber ? 'networkErrorNumberConfirmation' : 'networkErrorAddressWithoutNumber'
        }
        onPressPrimary={() => search(hasNumber)}
      />
    </>
  );
}
