import type { ReactNode } from 'react';

import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

/** The frame around a bar and a `ResultBody`, which keeps its own distance from the lower edge. */
export const Page = ({ children }: { children: ReactNode }) => (
  <TemplateOrganism>
    <RoundedCornerTemplateOrganism padding={[0, 0, 24, 24]}>
      {children}
    </RoundedCornerTemplateOrganism>
  </TemplateOrganism>
);
