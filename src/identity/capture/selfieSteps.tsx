import type { ScreenProps } from '@/core/navigation/navigation';
import { LightBulb, NotUseGlasses, TakePhotoFront, VerifyPhotoSend } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

import { PhotoType, useConfirmIdentity } from '../ConfirmIdentity';
import {
  ConfirmIdentityOrientationTemplate,
  type Instruction,
} from './ConfirmIdentityOrientationTemplate';
import { ConfirmIdentityPhotoTemplate } from './ConfirmIdentityPhotoTemplate';
import { ConfirmIdentityTakePhotoTemplate } from './ConfirmIdentityTakePhotoTemplate';

const instructions: Instruction[] = [
  { text: 'Vá pra um ambiente iluminado', img: LightBulb },
  { text: 'Tire a foto de frente,\nna altura dos olhos', img: TakePhotoFront },
  { text: 'Não use óculos ou\noutros acessórios', img: NotUseGlasses },
  { text: 'Confira se a foto ficou\nboa antes de enviar', img: VerifyPhotoSend },
];

export const ConfirmIdentitySelfieOrientation = ({
  navigation,
}: ScreenProps<'ConfirmIdentitySelfieOrientation'>) => (
  <ConfirmIdentityOrientationTemplate
    title={texts.getConfirmIdentitySelfieStepTwoSubTitleText()}
    subTitle={texts.getConfirmIdentitySelfieStepTwoContentText()}
    instructions={instructions}
    onNavigationTakePhoto={() => navigation.navigate('TakePhotoSelfie')}
  />
);

export function TakePhotoSelfie({ navigation }: ScreenProps<'TakePhotoSelfie'>) {
  const { setPhoto } = useConfirmIdentity();
  return (
    <ConfirmIdentityTakePhotoTemplate
      title={texts.getTakePhotoSelfieTitleText()}
      typeCamera="front"
      onPhoto={(photo) => {
        setPhoto(PhotoType.SELFIE, photo);
        navigation.navigate('ConfirmIdentityPhotoSelfie', { photo });
      }}
    />
  );
}

export const ConfirmIdentityPhotoSelfie = ({
  navigation,
  route,
}: ScreenProps<'ConfirmIdentityPhotoSelfie'>) => (
  <ConfirmIdentityPhotoTemplate
    title={texts.getConfirmPhotoSelfieTitleHeaderText()}
    subTitle={texts.getConfirmPhotoSelfieTitleText()}
    description={texts.getConfirmPhotoSelfieDescriptionText()}
    titleButton={texts.getConfirmPhotoButtonPrimaryText()}
    photo={route.params?.photo}
    onNavigationNext={() => navigation.navigate('ConfirmIdentityLoading')}
  />
);
