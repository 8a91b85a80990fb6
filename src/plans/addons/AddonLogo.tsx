import { useState } from 'react';
import { Image } from 'react-native';

import { images } from '@/ui/theme/images';

/** A partner's logo, or the common one when there is none to be had. */
export function AddonLogo({ uri, size }: { uri?: string; size: number }) {
  const [failed, setFailed] = useState<string>();
  return (
    <Image
      aria-hidden
      source={uri && uri !== failed ? { uri } : images.defaultLogo}
      onError={() => setFailed(uri)}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  );
}
