import { useIsFocused } from '@react-navigation/native';
import type { RefObject } from 'react';
import { Button, StyleSheet, View } from 'react-native';

import { type CameraHandle, CameraPreview } from '@/core/platform/camera';
import { texts } from '@/ui/texts/texts';

import { Paragraph } from '../page/pageTexts';
import type { useCamera } from './useCamera';

type Props = ReturnType<typeof useCamera> & { cameraRef: RefObject<CameraHandle | null> };

/** The live picture, or why there is none. The camera runs only while its screen is in front. */
export function CameraView({ permission, device, cameraRef, ...camera }: Props) {
  const isFocused = useIsFocused();
  if (permission !== 'granted') {
    return (
      <View style={styles.message}>
        <Paragraph textAlign="center">Permissão de câmera não concedida.</Paragraph>
        <Button title={texts.getTryAgainText()} onPress={camera.requestCameraPermission} />
      </View>
    );
  }
  if (!device) {
    return (
      <View style={styles.message}>
        <Paragraph textAlign="center">Dispositivo de câmera não encontrado.</Paragraph>
      </View>
    );
  }
  return (
    isFocused && (
      <CameraPreview
        position={device}
        cameraRef={cameraRef}
        onUnavailable={camera.onUnavailable}
        style={styles.preview}
      />
    )
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  preview: { flex: 1 },
});
