import { useEffect } from 'react';

import { restartOnReturn } from '@/core/platform/restart';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { ErrorTemplate } from './ErrorTemplate';

/** Asks the customer to come back later: whoever does finds the app started anew. */
export function MaintenanceErrorScreen() {
  useEffect(restartOnReturn, []);
  return (
    <ErrorTemplate
      picture={images.maintenance}
      size={[240, 220]}
      title={texts.getOurAppOnMaintenanceText()}
      message={texts.getWeAreImprovingAppComeBackLaterText()}
    />
  );
}
