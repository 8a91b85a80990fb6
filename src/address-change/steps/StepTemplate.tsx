import type { ReactNode } from 'react';

import { VisitPage } from '@/repairs/VisitPage';
import { TitleText } from '@/ui/atoms/texts';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';

type Props = { title: string; titleFontSize?: number; children: ReactNode; buttons: ReactNode };

/** One step of the change of address. Its buttons scroll along, so that a keyboard never pushes them over a field. */
export const StepTemplate = ({ title, titleFontSize = 24, children, buttons }: Props) => (
  <VisitPage bar={<ActionBarWithIcon rounded />} buttons={buttons}>
    <TitleText textContent={title} fontSize={titleFontSize} />
    {children}
  </VisitPage>
);
