import type { ReactNode } from 'react';

import { RoundedCornerTemplateOrganism } from './RoundedCornerTemplateOrganism';
import { TemplateOrganism } from './TemplateOrganism';

/** A screen with the usual margins at its sides; its bar and body keep their own above and below. */
export const Page = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <TemplateOrganism testID={testID}>
    <RoundedCornerTemplateOrganism padding={[0, 0, 24, 24]}>
      {children}
    </RoundedCornerTemplateOrganism>
  </TemplateOrganism>
);
