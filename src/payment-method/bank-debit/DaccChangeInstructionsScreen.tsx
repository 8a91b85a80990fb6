/*
 * Explains the bank debit registration before the account is entered, and makes sure that the list
 * of banks is there for the next screen. Continue uses the list from the route or asks
 * `useDaccChange` for it, then passes it on with the scope and the order number. The hook gets the
 * refs of the two sheets rendered here, one for a failed request and one for a change already
 * asked for. The arrow and the hardware back button share one handler.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { TitleText } from '@/ui/atoms/texts';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { BulletText } from './BulletText';
import { DaccChangeAlreadyAskedDialogOrganism } from './DaccChangeAlreadyAskedDialogOrganism';
import { DACC_SCOPES, useDaccChange } from './useDaccChange';

/**
 * The texts also serve as React keys, so they must differ from each other. They are read once,
 * when the module loads.
 */
const instructions = [
  texts.getListItemOneRegistrationDACCText(),
  texts.getListItemTwoRegistrationDACCText(),
];

export function DaccChangeInstructionsScreen({
  navigation,
  route,
}: ScreenProps<'DaccChangeInstructions'>) {
  // `banks` is optional: a caller that already has the list passes it and spares the request.
  const { scope, orderNumber, banks: givenBanks } = route.params;
  const retrySheet = useRef<SheetRef>(null);
  const askedSheet = useRef<SheetRef>(null);
  const { fetchBanks, daccChangeLoading } = useDaccChange({
    inelegibleBottomsheetRef: askedSheet,
    genericErrorBottomsheetRef: retrySheet,
    scope,
  });

  // Serves the Continue button and the retry of the error dialog alike, so a retry that succeeds
  // goes straight on to the next screen.
  const proceed = async () => {
    // The `??` falls through on null or undefined, so `fetchBanks` is not called when a list was
    // given.
    const banks = givenBanks ?? (await fetchBanks()).banks;
    // Without a list the customer stays here, since `ChooseBankScreen` reads its banks from the
    // params.
    if (banks) navigation.navigate('ChooseBankScreen', { banks, scope, orderNumber });
  };
  const goBack = () => {
    // A change of bank data goes back to the payments; in other scopes the customer returns to the
    // screen before, or home.
    if (scope === DACC_SCOPES.changeDacc) exitToPayments(navigation);
    else goBackOrHome(navigation);
  };
  useHardwareBack(goBack);

  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getUpdateDaccText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" onGoBack={goBack} />}
    >
      <ScrollArea contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <DefaultIcon iconType="warning" />
          <TitleText textContent={texts.getTitleRegistrationDACCText()} fontSize={20} />
          {instructions.map((instruction) => (
            <BulletText
              key={instruction}
              textContent={instruction}
              fontSize={17}
              lineHeight={24}
              fontFamily={fontFamily.simplonRegular}
            />
          ))}
        </View>
        <ButtonPrimaryV2
          title={texts.getContinueText()}
          tagId="btn_continuar"
          onPress={() => void proceed()}
        />
      </ScrollArea>
      <LoadingOverlay isVisible={daccChangeLoading} />
      <NetworkErrorDialogOrganism
        refRBSheet={retrySheet}
        tagId="modal_ops_algo_deu_errado"
        onPressPrimary={proceed}
      />
      <DaccChangeAlreadyAskedDialogOrganism refRBSheet={askedSheet} />
    </DefaultScreenWrapper>
  );
}

/**
 * `flexGrow` with `space-between` puts the button at the bottom when the texts are short, and lets
 * the content scroll when they are long.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  texts: { gap: 16 },
});
