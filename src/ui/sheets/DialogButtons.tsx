import type { ReactNode, RefObject } from 'react';

import { onBack } from '@/core/navigation/back';

import { ButtonHyperLink, ButtonPrimary, ButtonSecondary } from '../atoms/buttons';
import { holdTouches } from './doublePress';
import type { SheetRef } from './Sheet';

type ButtonName = 'primary' | 'outlined' | 'secondary' | 'tertiary';
/** A button is drawn only when it has a text. Its action runs when the sheet has gone. */
export type DialogButtonsProps = {
  [Key in `${ButtonName}Button${'Text' | 'TagId' | 'TestID'}`]?: string;
} & { [Key in `onPress${Capitalize<ButtonName>}`]?: () => void } & {
  refRBSheet: RefObject<SheetRef | null>;
  /** Icon inside the primary button. */
  iconCopy?: ReactNode;
};

const buttons = [
  { name: 'primary', Name: 'Primary', Button: ButtonPrimary },
  { name: 'outlined', Name: 'Outlined', Button: ButtonSecondary },
  { name: 'secondary', Name: 'Secondary', Button: ButtonHyperLink },
  { name: 'tertiary', Name: 'Tertiary', Button: ButtonHyperLink },
] as const;

/**
 * A sheet is gone after 200 ms; what lay below it takes no press before the action has run. The action
 * outlives a host that goes with the sheet; a second press before the first is seen does nothing.
 */
export function closeThenAct(refRBSheet: RefObject<SheetRef | null>, act?: () => void) {
  if (!refRBSheet.current?.close() || !act) return;
  const releases = [holdTouches(), onBack(() => true)];
  setTimeout(() => {
    releases.forEach((release) => release());
    act();
  }, 250);
}

/** The buttons of a dialog, from the strongest to the weakest. */
export const DialogButtons = (props: DialogButtonsProps) =>
  buttons.map(({ name, Name, Button }) => {
    const title = props[`${name}ButtonText`];
    return (
      title && (
        <Button
          key={name}
          title={title}
          icon={name === 'primary' && props.iconCopy}
          tagId={props[`${name}ButtonTagId`]}
          testID={props[`${name}ButtonTestID`] ?? `bottomSheetDialog${Name}`}
          onPress={() => closeThenAct(props.refRBSheet, props[`onPress${Name}`])}
        />
      )
    );
  });
