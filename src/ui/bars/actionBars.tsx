/*
 * Builds the app's bars as presets of one `ActionBarBase`, each choosing icons and flags and
 * handing on the caller's props. Their place around the spread decides who wins: what stands
 * before it is a default, what stands after it cannot be overridden. `ActionBarWithIcon` and
 * `ActionBarArrow` go back or home when the caller gives no handler of its own.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useHardwareBack } from '@/core/navigation/back';
import { goBackOrHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';

import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { ActionBarBase, type ActionBarProps, noIcon } from './ActionBarBase';

type Exit = { onPressExit: () => void; testID?: string; tagId?: string };
export const ActionBarExit = (props: Exit) => <ActionBarBase {...props} hasExit />;

/** Tags its left control alone; the system's back button does the same without a tag. */
export function ActionBarWithIcon({
  icon = texts.getArrowBackIconText(),
  tagId = 'btn_voltar',
  ...props
}: ActionBarProps & { icon?: string }) {
  const navigation = useNavigation<Navigation>();
  const { tagClick } = useAnalytics();
  // The arrow and the system's back button share this function, so both lead to the same place.
  const goBack = props.onPressLeft ?? (() => goBackOrHome(navigation));
  useHardwareBack(goBack);
  // The empty `tagId` comes after the spread to keep the base from tagging; otherwise the left
  // press would be reported twice and the right one as well.
  return (
    <ActionBarBase
      leftIcon={icon}
      rightIcon={props.onPressRight && texts.getShareIconText()}
      {...props}
      tagId=""
      onPressLeft={() => {
        if (tagId) tagClick(tagId);
        goBack();
      }}
    />
  );
}

/**
 * The share icon appears only when there is a handler for it; a `rightIcon` from the caller
 * replaces it.
 */
export const ActionBarWithImage = (props: ActionBarProps) => (
  <ActionBarBase image rightIcon={props.onPressRight && texts.getShareIconText()} {...props} />
);

export const ActionBarProfile = (props: ActionBarProps) => (
  <ActionBarBase
    image
    profile
    rightIcon={props.onPressRight && texts.getAccountCircleOutlineIconText()}
    {...props}
  />
);

export const ActionBarFixora = (props: {
  testID?: string;
  onPressExit: () => void;
  tagExit?: () => void;
  hasArrowBack?: boolean;
  onPressArrowBack?: () => void;
}) => (
  <ActionBarBase
    testID={props.testID}
    hasExit
    leftIcon={props.hasArrowBack ? texts.getArrowBackIconText() : noIcon}
    onPressLeft={props.onPressArrowBack}
    onPressExit={() => {
      props.tagExit?.();
      props.onPressExit();
    }}
  />
);

/**
 * `onPress` is the handler that counts here: an `onPressLeft` among the props is overridden.
 */
export function ActionBarArrow({
  icon = texts.getArrowBackIconText(),
  onPress,
  ...props
}: ActionBarProps & { icon?: string; onPress?: () => void }) {
  const navigation = useNavigation<Navigation>();
  return (
    <ActionBarBase
      titleFontFamily={fontFamily.simplonMedium}
      {...props}
      leftIcon={icon}
      onPressLeft={onPress ?? (() => goBackOrHome(navigation))}
    />
  );
}

export const ActionBarChat = (props: { onPressExitChat: () => void; testID?: string }) => (
  <ActionBarBase {...props} hasExitChat />
);
