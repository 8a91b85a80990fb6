/*
 * Lets the customer attach files of the document instead of taking photos. The document type
 * chosen earlier, read from the context, selects the wording and decides whether a second side is
 * asked for. Each side has its own attachment, and the button hands them on before it opens the
 * selfie step.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';

import { PhotoType, TypeDocument, useConfirmIdentity } from '../ConfirmIdentity';
import { IdentityPage } from '../page/IdentityPage';
import { documentStep, Heading, StepLabel } from '../page/pageTexts';
import { UploadDocumentOrganism } from './UploadDocumentOrganism';
import { useAttachment } from './useAttachment';

/**
 * Keyed by the document type, so a new type fails the type check until it has its wording here.
 */
const kinds: Record<TypeDocument, { subTitle: string; titleFront: string; viewTag: string }> = {
  RG: {
    subTitle: 'Anexe uma foto da frente e outra do verso da sua carteira de identidade (RG / CIN)',
    titleFront: 'Frente',
    viewTag: 'anexar_carteira_identidade',
  },
  CNH: {
    subTitle: 'Anexe uma foto da sua carteira de habilitação (CNH) aberta ou só da parte da frente',
    titleFront: 'Aberta / Frente',
    viewTag: 'anexar_carteira_habilitacao',
  },
  OTHERS: {
    subTitle: 'Anexe uma foto da frente do seu documento',
    titleFront: 'Frente',
    viewTag: 'anexar_outro_arquivo',
  },
};

export function ConfirmIdentityAttachDocument({
  navigation,
}: ScreenProps<'ConfirmIdentityAttachDocument'>) {
  const { typeDocument } = useConfirmIdentity();
  const { subTitle, titleFront, viewTag } = kinds[typeDocument];
  // With an RG the button waits for both files; with a CNH or another document the front is
  // enough.
  const hasVerse = typeDocument === TypeDocument.RG;
  const front = useAttachment(PhotoType.DOCUMENT_FRONT);
  // Called for each document type, because hooks must run in the same order at each render.
  const verse = useAttachment(PhotoType.DOCUMENT_VERSE);

  // `handOn` runs for the verse too when its box is not shown.
  function onNavigationSendDocument() {
    front.handOn();
    verse.handOn();
    navigation.navigate('ConfirmIdentitySelfieOrientation');
  }

  return (
    <IdentityPage
      viewTag={viewTag}
      foot={
        <ButtonPrimary
          title={texts.getContinueText()}
          tagId="btn_continuar"
          disabled={!front.isLoaded || (hasVerse && !verse.isLoaded)}
          onPress={onNavigationSendDocument}
        />
      }
    >
      <StepLabel>{documentStep}</StepLabel>
      <Heading>{subTitle}</Heading>
      <UploadDocumentOrganism title={titleFront} attachment={front} />
      {hasVerse && <UploadDocumentOrganism title="Verso" attachment={verse} />}
    </IdentityPage>
  );
}
