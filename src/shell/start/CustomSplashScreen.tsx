/*
 * Fades in a green page, plays the greeting on it and then reports the splash as finished. Two
 * ways lead to that report: the animation's own end, and a timer that runs from the first render
 * in case the end never comes. With less motion wanted, the show is not drawn and the timer alone
 * ends the splash, with no delay.
 */
import { useEffect, useRef } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';

import { useLessMotion } from '@/core/platform/lessMotion';
import { useAuthentication } from '@/core/session/Authentication';
import { splashAnimation } from '@/ui/animations/splashAnimation';
import { useGlide } from '@/ui/animations/useGlide';
import type { AnimationPlayer } from '@/ui/atoms/animationProps';
import { AnimationView } from '@/ui/atoms/AnimationView';
import { Gradient } from '@/ui/atoms/Gradient';
import { ScreenStatusBar } from '@/ui/frames/ScreenStatusBar';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

import { splashGreens } from './GreenPage';

const FADE_IN = 2000;
const ANIMATION = 4000;
/** How long an animation that cannot be played may keep the customer. */
const PATIENCE = 2000;

/** The company greets, while the app finds out who opens it. */
export function CustomSplashScreen() {
  const { setSplashFinished } = useAuthentication();
  const { theme } = useTheme();
  const wantsNoShow = useLessMotion();

  useEffect(() => {
    // Fade, animation and patience add up to 2000 + 4000 + 2000 = 8000 ms. With less motion it is
    // 0, because no animation is there to report an end.
    const longest = wantsNoShow ? 0 : FADE_IN + ANIMATION + PATIENCE;
    const timer = setTimeout(setSplashFinished, longest);
    // Leaving the splash earlier clears the timer, so it can't report the end again afterwards.
    return () => clearTimeout(timer);
  }, [wantsNoShow, setSplashFinished]);

  return (
    <View style={styles.background}>
      <ScreenStatusBar barStyle={theme.statusbar.barStyle} />
      {!wantsNoShow && <Show onEnd={setSplashFinished} />}
    </View>
  );
}

function Show({ onEnd }: { onEnd: () => void }) {
  const player = useRef<AnimationPlayer>(null);
  // The animation does not play by itself: it starts when the fade has ended, so its beginning
  // isn't lost while the page is still faint.
  const opacity = useGlide({ to: 1, duration: FADE_IN, onEnd: () => player.current?.play() });
  return (
    <Animated.View testID="animated" style={[styles.fill, { opacity }]}>
      <Gradient colors={splashGreens} style={[styles.fill, styles.centre]}>
        <AnimationView
          animationSource={splashAnimation}
          style={styles.animation}
          resizeMode="cover"
          loop={false}
          autoPlay={false}
          onFinished={onEnd}
          referece={player}
        />
        <Image source={images.poweredBy} accessible aria-label="Zelto" style={styles.mark} />
      </Gradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { flex: 1, backgroundColor: splashGreens[1], overflow: 'hidden' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  animation: { width: 360, height: 640 },
  mark: { position: 'absolute', bottom: 40, width: 120, height: 24 },
});
