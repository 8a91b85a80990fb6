/*
 * Collects two phone numbers and an e-mail address, then hands them with the cancellation data to
 * the loading step. Each field reports its value and validity to local state, and the continue
 * button gets its handler only when all of them will do. Filled fields, the back button and both
 * choices are reported to analytics along the way. Nothing is sent from here; the next step
 * receives it all as route params.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useOnceNamed } from '@/core/analytics/useOnceNamed';
import { useHardwareBack } from '@/core/navigation/back';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useAuthentication } from '@/hooks';
import { TitledPage } from '@/ui/frames/TitledPage';
import { EmailInsertOrganism, validateEmail } from '@/ui/inputs/EmailInsertOrganism';
import { PhoneInsertOrganism } from '@/ui/inputs/PhoneInsertOrganism';
import { texts } from '@/ui/texts/texts';

import { giveUp } from '../steps/cancelExits';
import { screenNames } from '../steps/cancelTags';
import { StayOffer } from '../steps/StayOffer';
import { StepTitle } from '../steps/StepTitle';

/**
 * Shared by the two places that report the first phone, so that both use the same name.
 */
const FIRST_PHONE_TAG = 'campo_telefone_contato';

/** Asks how the customer can be reached for the collection of the modem. */
export function PhoneContactCancelScreen({ navigation, route }: ScreenProps<'PhoneContactCancel'>) {
  const analytics = useAnalytics();
  const { tagClick, tagFill } = analytics;
  const userPhone = useAuthentication().userInfo?.phone || undefined;
  // What the account holds is taken as it is, until the customer changes it.
  const [first, setFirst] = useState({ phone: userPhone, isValid: true });
  // Starts out valid although it is empty, so validity alone does not show that a number was
  // entered.
  const [second, setSecond] = useState({ phone: '', isValid: true });
  const [email, setEmail] = useState('');
  // A ref and not state, because changing it should not draw the page again.
  const isEmailTagged = useRef(false);
  // The second phone is also tested for being empty, on account of its starting value. Without
  // that, a valid e-mail address would be enough to go on with the account's phone.
  const isComplete = first.isValid && second.isValid && second.phone !== '' && validateEmail(email);

  // A number from the account needs no typing, so it is reported from here as well as when the
  // field loses focus.
  useOnceNamed(() => {
    if (first.isValid) tagFill(FIRST_PHONE_TAG);
  }, first.phone);

  // Replaces the phone's own back action, so that the press is reported before the page is left.
  useHardwareBack(() => {
    tagClick('btn_voltar');
    goBackOrHome(navigation);
  });

  // Typing three letters updates the address three times but reports the field once, at the first
  // change.
  function changeEmail(text: string) {
    if (!isEmailTagged.current) tagFill('campo_email');
    isEmailTagged.current = true;
    setEmail(text);
  }

  function stay() {
    tagClick('btn_desistir_cancelamento');
    giveUp(navigation);
  }

  // Only reachable with complete fields, since the button has no handler otherwise; no check is
  // repeated here.
  function goOn() {
    Keyboard.dismiss();
    // The option tells the loading step which way to take, and the tag name and flow are those
    // under which the following screen is reported.
    navigation.navigate('CancelVerificationLoading', {
      option: 'RETENTION',
      infos: route.params?.infos,
      phone: first.phone,
      secondPhone: second.phone,
      email,
      tagName: screenNames.reasons,
      tagFlow: analytics.currentFlow,
    });
    tagClick('btn_continuar_cancelamento');
  }

  // The account's phone is passed to the first field alone; the second has to be filled in by the
  // customer.
  return (
    <TitledPage>
      <StepTitle
        testID="headerLetsGo"
        title={texts.getLetsGoTitleText()}
        message={texts.getConfirmPhoneAndAddSecondText()}
      />
      <View style={styles.fields}>
        <PhoneInsertOrganism
          inputTestID="phoneContactInput"
          title={texts.getPhoneNumberText()}
          hint={texts.getNumberWithPrefixPlaceholderText()}
          phone={userPhone}
          onChangeText={(_, phone, isValid) => setFirst({ phone, isValid })}
          onBlur={() => first.isValid && tagFill(FIRST_PHONE_TAG)}
        />
        <PhoneInsertOrganism
          inputTestID="secondPhoneContactInput"
          title={texts.getSecondPhoneNumberText()}
          hint={texts.getNumberWithPrefixPlaceholderText()}
          onChangeText={(_, phone, isValid) => setSecond({ phone, isValid })}
          onBlur={() => second.isValid && tagFill('campo_2_telefone_contato')}
        />
        <EmailInsertOrganism inputTestID="emailContactInput" onChangeText={changeEmail} />
      </View>
      <StayOffer
        onPressToGiveUp={stay}
        onPressContinueCancellation={isComplete ? goOn : undefined}
      />
    </TitledPage>
  );
}

/**
 * Spaces the three inputs evenly, so they need no margins of their own.
 */
const styles = StyleSheet.create({ fields: { gap: 8 } });
