import type { ReactNode } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';

type Props = { onPressExit: () => void; tagId?: string; children: ReactNode };

/** A page under "Sair". The system's back does the same: mostly there is no screen below. */
export function ExitPage({ children, ...bar }: Props) {
  useHardwareBack(bar.onPressExit);
  return (
    <Page>
      <ActionBarExit testID="EXIT_ACTION_BUTTON" {...bar} />
      {children}
    </Page>
  );
}
