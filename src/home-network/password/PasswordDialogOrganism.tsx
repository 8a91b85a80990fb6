import { useEffect, useRef } from 'react';

import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { openUnasked } from '@/ui/sheets/openUnasked';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

/** Comes up by itself, half a second after its screen: the app keeps no password, so it is to be written down. */
export function PasswordDialogOrganism(props: Omit<DefaultDialogOrganismProps, 'refRBSheet'>) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => {
    const timer = openUnasked(sheet, 500);
    return () => clearTimeout(timer);
  }, []);
  return (
    <DefaultDialogOrganism
      refRBSheet={sheet}
      title={texts.getWriteDownNewPasswordText()}
      outlinedButtonText={texts.getContinueText()}
      {...props}
    />
  );
}
