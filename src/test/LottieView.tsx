import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View } from 'react-native';

type Props = {
  ref?: Ref<{ play: () => void }>;
  testID?: string;
  loop?: boolean;
  autoPlay?: boolean;
  onAnimationFinish?: (isCancelled: boolean) => void;
};

/** Stands in for the animation player of the phones: an animation that does not repeat ends at once. */
export default function LottieView({ ref, testID, loop, autoPlay, onAnimationFinish }: Props) {
  const play = () => {
    if (!loop) setTimeout(() => onAnimationFinish?.(false));
  };
  useImperativeHandle(ref, () => ({ play }));
  const start = useEffectEvent(() => {
    if (autoPlay) play();
  });
  useEffect(() => start(), []);
  return <View testID={testID} />;
}
