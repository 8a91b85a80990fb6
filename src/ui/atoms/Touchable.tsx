import type { ComponentProps } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';

import { notePress } from '../sheets/doublePress';

export type TouchableProps = Omit<PressableProps, 'onPress' | 'style'> & {
  ref?: ComponentProps<typeof Pressable>['ref'];
  /** Reported as a click before `onPress` runs. */
  tagId?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Whatever can be pressed is one of these: it tags the press, then acts. */
export function Touchable({ tagId, onPress, style, ...props }: TouchableProps) {
  const { tagClick } = useAnalytics();
  return (
    <Pressable
      role="button"
      onPressIn={notePress}
      {...props}
      onPress={() => {
        if (tagId) tagClick(tagId);
        onPress?.();
      }}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );
}
