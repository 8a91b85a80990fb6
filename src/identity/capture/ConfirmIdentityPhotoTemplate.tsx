import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { ButtonBlack, ButtonPrimary } from '@/ui/atoms/buttons';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { texts } from '@/ui/texts/texts';

import { IdentityPage } from '../page/IdentityPage';
import { Heading, Paragraph, StepLabel } from '../page/pageTexts';

type Props = {
  title: string;
  subTitle: string;
  description: string;
  titleButton: string;
  photo?: string;
  onNavigationNext: () => void;
};

/** The customer looks at the photo, all of it, and keeps it or goes back to the camera. */
export function ConfirmIdentityPhotoTemplate({ photo, onNavigationNext, ...props }: Props) {
  const navigation = useNavigation<Navigation>();
  return (
    <IdentityPage
      foot={
        <>
          <ButtonPrimary
            title={props.titleButton}
            tagId="btn_confirmar"
            onPress={() => navigation.isFocused() && onNavigationNext()}
          />
          <ButtonBlack
            title={texts.getConfirmPhotoButtonSecondaryText()}
            tagId="btn_tirar_outra_foto"
            onPress={() => goBackOrHome(navigation)}
          />
        </>
      }
    >
      <StepLabel>{props.title}</StepLabel>
      <Heading>{props.subTitle}</Heading>
      <Paragraph>{props.description}</Paragraph>
      {Boolean(photo) && (
        <Image
          source={{ uri: photo }}
          accessible
          aria-label={spokenTexts.photoTaken}
          resizeMode="contain"
          style={styles.photo}
        />
      )}
    </IdentityPage>
  );
}

const styles = StyleSheet.create({ photo: { width: '100%', height: 320 } });
