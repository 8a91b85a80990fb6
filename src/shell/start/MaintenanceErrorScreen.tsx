import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { ErrorTemplate } from './ErrorTemplate';

/** Asks the customer to come back later; it stays until the app is started again. */
export function MaintenanceErrorScreen() {
  return (
    <ErrorTemplate
      picture={images.maintenance}
      size={[240, 220]}
      title={texts.getOurAppOnMaintenanceText()}
      message={texts.getWeAreImprovingAppComeBackLaterText()}
    />
  );
}
