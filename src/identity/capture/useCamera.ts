import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import * as camera from '@/core/platform/camera';
import { openAppSettings } from '@/core/platform/links';
import { systemAlert } from '@/core/platform/systemAlert';

/** Where the system cannot open them, the screen stays as it is. */
export const openSettings = () => void openAppSettings().catch(() => {});

/** The camera on one side of the phone, and the permission to use it; with `isFetch` the screen asks for that. */
export function useCamera({
  typeCamera = 'back',
  isFetch = false,
}: {
  typeCamera?: camera.CameraPosition;
  isFetch?: boolean;
}) {
  const navigation = useNavigation();
  const [permission, setPermission] = useState<'granted' | 'denied'>();
  // A phone tells that it has no such camera only when the preview fails.
  const [isMissing, setIsMissing] = useState(false);

  useEffect(() => {
    if (!isFetch) return;
    // A question that fails leaves the permission unknown, which counts as not granted.
    camera.requestCameraPermission().then(setPermission, () => {});
    const lookAgain = async () => {
      if (await camera.hasCameraPermission().catch(() => false)) setPermission('granted');
    };
    const stop = navigation.addListener('focus', () => void lookAgain());
    const app = AppState.addEventListener('change', (state) => {
      if (state === 'active') void lookAgain();
    });
    return () => {
      stop();
      app.remove();
    };
  }, [isFetch, navigation]);

  /** The system does not ask twice: after a refusal the way leads through its settings. */
  async function requestCameraPermission() {
    if (permission !== 'denied') return;
    const wantsSettings = await systemAlert(
      'Permissão Negada',
      'Para usar a câmera, é necessário permitir o acesso nas configurações do seu dispositivo.',
      'Cancelar',
      'Abrir Configurações',
    );
    if (wantsSettings) openSettings();
  }

  return {
    permission,
    device: isMissing ? undefined : typeCamera,
    onUnavailable: () => setIsMissing(true),
    requestCameraPermission,
  };
}
