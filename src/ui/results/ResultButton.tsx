/*
 * Picks the button component for a type and draws it with a margin above; without a handler
 * neither button nor margin is there.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { ButtonHyperLink, ButtonPrimary, ButtonSecondary } from '../atoms/buttons';
import type { ResultButtonType } from './feedbackConfig';

/**
 * Lookup by any string may give undefined, so a type unknown at run time draws no button, while
 * `satisfies` still demands all three known ones.
 */
const buttons: Record<string, typeof ButtonPrimary | typeof ButtonHyperLink | undefined> = {
  primary: ButtonPrimary,
  secondary: ButtonSecondary,
  hyperlink: ButtonHyperLink,
} satisfies Record<ResultButtonType, unknown>;

type Props = {
  onPress?: () => void;
  title?: string;
  type?: ResultButtonType;
  icon?: ReactElement;
  tagId?: string;
  gap?: number;
};

/** A button of a result, there only when it does something. */
export function ResultButton({ onPress, type = 'primary', gap = 0, ...button }: Props) {
  if (!onPress) return null;
  const Button = buttons[type];
  return (
    <View style={{ marginTop: gap }}>{Button && <Button {...button} onPress={onPress} />}</View>
  );
}
