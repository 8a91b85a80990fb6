import type { ReactNode } from 'react';

import { WaitingPage } from '@/ui/frames/WaitingPage';
import { texts } from '@/ui/texts/texts';

/** The page that waits for what can be done with a plan. */
export const UpDownSellingLoadingTemplate = ({ header }: { header?: ReactNode }) => (
  <WaitingPage
    testID="UpDownSellingLoadingTemplate"
    bar={header}
    message={texts.getWeAreLoadingManagementOptionsText()}
  />
);
