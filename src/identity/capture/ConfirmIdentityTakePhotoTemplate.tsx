import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type CameraHandle, type CameraPosition, takePhoto } from '@/core/platform/camera';
import { deleteCopy } from '@/core/platform/files';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { colors } from '@/ui/theme/palette';

import { CameraView } from './CameraView';
import { useCamera } from './useCamera';

type Props = {
  title: string;
  align?: 'center';
  typeCamera: CameraPosition;
  /** Receives the address of the photo, and with it the duty to have it deleted. */
  onPhoto: (photo: string) => void;
};

/** The camera with its shutter; dark in both themes. */
export function ConfirmIdentityTakePhotoTemplate({ title, align, typeCamera, onPhoto }: Props) {
  const navigation = useNavigation();
  const camera = useCamera({ typeCamera, isFetch: true });
  const cameraRef = useRef<CameraHandle>(null);
  const isTaking = useRef(false);

  async function takePicture() {
    if (isTaking.current) return;
    isTaking.current = true;
    // After a failure the customer simply presses again.
    const photo = await takePhoto(cameraRef.current).catch(() => undefined);
    isTaking.current = false;
    if (!photo) return;
    if (navigation.isFocused()) onPhoto(photo);
    else deleteCopy(photo);
  }

  return (
    <TemplateOrganism
      background={colors.header_black}
      statusBarTheme={{ barStyle: 'light-content' }}
    >
      <View style={styles.page}>
        <ActionBarArrow
          title={title}
          titleFontSize={20}
          titleColor={colors.white}
          colorIcon={colors.white}
          textAlign={align}
          width="100%"
        />
        <View style={styles.middle}>
          {camera.permission === 'granted' && camera.device !== undefined && (
            <CameraView {...camera} cameraRef={cameraRef} />
          )}
        </View>
        <ButtonPrimary
          title={texts.getTakePhotoSelfieButtonText()}
          customTitleStyle={styles.shutter}
          onPress={takePicture}
        />
      </View>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24, paddingBottom: 24 },
  middle: { flex: 1, marginVertical: '11%', borderRadius: 16, overflow: 'hidden' },
  shutter: { fontFamily: fontFamily.simplonBold, lineHeight: 24 },
});
