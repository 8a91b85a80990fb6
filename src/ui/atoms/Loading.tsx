/*
 * Plays the loader animation in a square, 120 by default; `style` comes last and can override that
 * size.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { loaderAnimation } from '../animations/loaderAnimation';
import { AnimationView } from './AnimationView';

type Props = { size?: number; style?: StyleProp<ViewStyle> };

export const Loading = ({ size = 120, style }: Props) => (
  <AnimationView
    testID="loading"
    animationSource={loaderAnimation}
    style={[{ width: size, height: size }, style]}
  />
);
