/*
 * Plays the loader animation in a square, 120 by default; width or height in `style` wins over
 * `size`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { AnimationView } from '../atoms/AnimationView';
import { loaderAnimation } from './loaderAnimation';

type Props = { size?: number; style?: StyleProp<ViewStyle> };

export const Loading = ({ size = 120, style }: Props) => (
  <AnimationView
    testID="loading"
    animationSource={loaderAnimation}
    style={[{ width: size, height: size }, style]}
  />
);
