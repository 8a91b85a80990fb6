import { useState } from 'react';

import { digitsOf } from '@/core/format/text';
import { useAnalytics } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { TitleText } from '@/ui/atoms/texts';
import { PhoneInsertOrganism, validatePhone } from '@/ui/inputs/PhoneInsertOrganism';
import { texts } from '@/ui/texts/texts';

import { Form } from './UpdateUserInfoTemplate';

/** Hands on the digits of a mobile number that has been typed twice. */
export function UpdateUserPhoneOrganism({
  onUpdatePhone,
}: {
  onUpdatePhone: (phone: string) => void;
}) {
  const { tagFill, tagView } = useAnalytics();
  const [phone, setPhone] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const isPhoneValid = validatePhone(phone);
  const isConfirmed = confirmation === phone;

  return (
    <Form
      buttons={
        <ButtonPrimary
          title={texts.getChangePhoneText()}
          tagId="btn_alterar_telefone"
          disabled={!isPhoneValid || !isConfirmed}
          onPress={() => onUpdatePhone(phone)}
        />
      }
    >
      <TitleText textContent={texts.getTypePhoneText()} fontSize={22} />
      <PhoneInsertOrganism
        enabledPositiveFeedback={false}
        onChangeText={(text) => setPhone(digitsOf(text))}
        onBlur={() =>
          isPhoneValid ? tagFill('campo_telefone') : tagView('erro_telefone_invalido')
        }
      />
      <PhoneInsertOrganism
        title={texts.getConfirmPhoneWhatsappText()}
        errorMessage={texts.getDifferentPhonesErrorText()}
        // Its only error is to differ from a good number; by itself it just marks a whole one.
        forceError={isPhoneValid && confirmation !== '' && !isConfirmed}
        canValidate={validatePhone}
        onChangeText={(text) => setConfirmation(digitsOf(text))}
        onBlur={() =>
          validatePhone(confirmation)
            ? tagFill('confirme_campo_telefone')
            : tagView('erro_telefone_diferente')
        }
      />
    </Form>
  );
}
