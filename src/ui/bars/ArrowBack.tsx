import { useNavigation } from '@react-navigation/native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';

import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { IconControl } from './ActionBarBase';

type Props = {
  color?: string;
  size?: number;
  /** In place of one screen back. */
  onGoBack?: () => void;
  tagId?: string;
};

/** The way back, for bars that take their controls from the screen (`ActionBarBaseV2`). */
export function ArrowBack({ color, size, onGoBack, tagId }: Props) {
  const navigation = useNavigation<Navigation>();
  const { colors } = useTheme().theme;
  return (
    <IconControl
      name={texts.getArrowBackIconText()}
      size={size}
      color={color ?? colors.green}
      tagId={tagId}
      onPress={onGoBack ?? (() => goBackOrHome(navigation))}
    />
  );
}
