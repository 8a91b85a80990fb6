import type { ScreenProps } from '@/core/navigation/navigation';
import { DocumentError, DocumentSuccess, LightBulb, VerifyPhone } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

import { PhotoType, TypeDocument, useConfirmIdentity } from '../ConfirmIdentity';
import { documentStep } from '../page/pageTexts';
import {
  ConfirmIdentityOrientationTemplate,
  type Instruction,
} from './ConfirmIdentityOrientationTemplate';
import { ConfirmIdentityPhotoTemplate } from './ConfirmIdentityPhotoTemplate';
import { ConfirmIdentityTakePhotoTemplate } from './ConfirmIdentityTakePhotoTemplate';

const { DOCUMENT_FRONT, DOCUMENT_VERSE } = PhotoType;

const instructions: Instruction[] = [
  { text: 'Vá pra um ambiente iluminado', img: LightBulb },
  { text: 'Use um fundo liso e\nescuro, sem estampas', img: DocumentSuccess },
  { text: 'Evite reflexos e sombras\nno documento', img: DocumentError },
  { text: 'Confira se o documento\naparece inteiro na foto', img: VerifyPhone },
];

export const ConfirmIdentityDocumentOrientation = ({
  navigation,
}: ScreenProps<'ConfirmIdentityDocumentOrientation'>) => (
  <ConfirmIdentityOrientationTemplate
    title={documentStep}
    subTitle="Siga essas orientações pra foto do seu documento"
    instructions={instructions}
    onNavigationTakePhoto={() =>
      navigation.navigate('TakePhotoDocument', { typeRoute: DOCUMENT_FRONT })
    }
  />
);

/** Each side has a camera and a review of its own on the stack, so that back undoes one step. */
export function TakePhotoDocument({ navigation, route }: ScreenProps<'TakePhotoDocument'>) {
  const { setPhoto, typeDocument } = useConfirmIdentity();
  const isFront = route.params?.typeRoute === DOCUMENT_FRONT;
  const typeRoute = isFront ? DOCUMENT_FRONT : DOCUMENT_VERSE;
  return (
    <ConfirmIdentityTakePhotoTemplate
      title={`Tire a foto ${isFront ? 'da frente' : 'do verso'} do\n seu documento`}
      align="center"
      typeCamera="back"
      onPhoto={(photo) => {
        setPhoto(typeRoute, photo);
        navigation.push('ConfirmIdentityPhotoDocument', { photo, typeRoute, typeDocument });
      }}
    />
  );
}

export function ConfirmIdentityPhotoDocument({
  navigation,
  route,
}: ScreenProps<'ConfirmIdentityPhotoDocument'>) {
  const { setPhoto } = useConfirmIdentity();
  const { photo, typeRoute, typeDocument } = route.params ?? {};

  function goOn() {
    if (typeRoute === DOCUMENT_FRONT) {
      if (typeDocument === TypeDocument.RG)
        return navigation.push('TakePhotoDocument', { typeRoute: DOCUMENT_VERSE });
      setPhoto(DOCUMENT_VERSE, ''); // one may be left from an identity card
    }
    navigation.navigate('ConfirmIdentitySelfieOrientation');
  }

  return (
    <ConfirmIdentityPhotoTemplate
      title={documentStep}
      subTitle="Confira se a foto ficou boa antes de continuar"
      description="Verifique se o documento está legível e se todas as suas informações aparecem na foto."
      titleButton={texts.getContinueText()}
      photo={photo}
      onNavigationNext={goOn}
    />
  );
}
