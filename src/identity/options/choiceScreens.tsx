import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';

import { useCamera } from '../capture/useCamera';
import { DocumentSendType, TypeDocument, useConfirmIdentity } from '../ConfirmIdentity';
import { IdentityPage } from '../page/IdentityPage';
import { Attention, documentStep, Heading, Paragraph, StepLabel } from '../page/pageTexts';
import { type Option, RadioButtonGroup } from './RadioButtonGroup';

const optionsDocuments: Option<TypeDocument>[] = [
  {
    value: TypeDocument.RG,
    label: 'Carteira de identidade (RG / CIN)',
    tagId: 'select_carteira_identidade',
  },
  {
    value: TypeDocument.CNH,
    label: 'Carteira de habilitação (CNH)',
    tagId: 'select_carteira_habilitacao',
  },
  {
    value: TypeDocument.OTHERS,
    label: 'Outro documento',
    description:
      'Carteira de órgão profissional (OAB, CRM etc), passaporte ou registro de estrangeiro (RNE).',
    tagId: 'select_outro_documento',
  },
];

const optionsSendDocuments: Option<keyof typeof DocumentSendType>[] = [
  { value: DocumentSendType.TAKE_PHOTO, label: 'Tirar foto agora', tagId: 'select_tirar_foto' },
  {
    value: DocumentSendType.ATTACH_EXISTING_PHOTO,
    label: 'Anexar foto já existente',
    tagId: 'select_anexar_foto',
  },
];

function ConfirmIdentityOptionsDocumentsTemplate<Value extends string>(props: {
  options: Option<Value>[];
  titleAlert?: string;
  onNavigation: (value: Value) => void;
}) {
  const { options, titleAlert, onNavigation } = props;
  const [value, setValue] = useState<Value>();
  return (
    <IdentityPage
      foot={
        <ButtonPrimary
          title={texts.getContinueText()}
          tagId="btn_confirmar"
          disabled={value === undefined}
          onPress={() => value !== undefined && onNavigation(value)}
        />
      }
    >
      <StepLabel>{documentStep}</StepLabel>
      <Heading>Qual documento você vai enviar?</Heading>
      <Paragraph>Escolha uma das opções abaixo.</Paragraph>
      <RadioButtonGroup options={options} value={value} setSelectedValue={setValue} />
      {titleAlert !== undefined && <Attention>{titleAlert}</Attention>}
    </IdentityPage>
  );
}

export function ConfirmIdentityOptionsDocuments({
  navigation,
}: ScreenProps<'ConfirmIdentityOptionsDocuments'>) {
  const { setDocumentType } = useConfirmIdentity();
  return (
    <ConfirmIdentityOptionsDocumentsTemplate
      options={optionsDocuments}
      titleAlert="Dê preferência a um documento que já tenha o seu CPF, assim você não terá que enviar foto dele também."
      onNavigation={(kind) => {
        setDocumentType(kind);
        navigation.navigate('ConfirmIdentityOptionsSendDocuments');
      }}
    />
  );
}

/** Both ways need the camera: a selfie follows each. */
export function ConfirmIdentityOptionsSendDocuments({
  navigation,
}: ScreenProps<'ConfirmIdentityOptionsSendDocuments'>) {
  const { permission } = useCamera({ isFetch: true });
  return (
    <ConfirmIdentityOptionsDocumentsTemplate
      options={optionsSendDocuments}
      onNavigation={(way) => {
        if (permission !== 'granted') navigation.navigate('CameraEnabledPermissions');
        else if (way === DocumentSendType.TAKE_PHOTO)
          navigation.navigate('ConfirmIdentityDocumentOrientation');
        else navigation.navigate('ConfirmIdentityAttachDocument');
      }}
    />
  );
}
