import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { LeadingDocumentIcon } from '@/ui/icons/Icon';

import { IdentityPage } from '../page/IdentityPage';
import { Heading, Paragraph } from '../page/pageTexts';
import { CPF_LENGTH } from './cpf';
import { TextInputRedesign } from './TextInputRedesign';
import { useConfirmIdentityCpf } from './useConfirmIdentityCpf';

/** Whoever is not signed in says whose identity this is about. */
export function ConfirmIdentityCpf({ navigation }: ScreenProps<'ConfirmIdentityCpf'>) {
  const { cpf, error, disabledButton, handleCpfChange, handleOnPressSubmit } =
    useConfirmIdentityCpf({ navigation });
  return (
    <IdentityPage
      foot={
        <ButtonPrimary
          title="Começar"
          tagId="btn_comecar"
          disabled={disabledButton}
          onPress={handleOnPressSubmit}
        />
      }
    >
      <Heading fontSize={24} lineHeight={30}>
        Informe o seu CPF pra começar
      </Heading>
      <Paragraph>
        Caso você seja um cliente empresarial, informe o CPF do representante legal da empresa.
      </Paragraph>
      <TextInputRedesign
        label="CPF"
        icon={<LeadingDocumentIcon />}
        keyboardType="numeric"
        value={cpf}
        onChange={handleCpfChange}
        maxLength={CPF_LENGTH}
        maxLengthFake={11}
        maxLengthFakeText={3}
        error={error}
        errorMessage="Cliente não encontrado. Confira o CPF e tente novamente."
      />
    </IdentityPage>
  );
}
