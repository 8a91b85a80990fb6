/*
 * Leads through the slides with two pieces of state: `current`, the slide on show, and `isMoving`,
 * set while a change is under way. A press on the way on only sets `isMoving`; an effect then
 * waits for the old texts to fade, plays the joining part of the animation and shows the next
 * slide. From the last slide, or by skipping, `setHasAlreadyOnboarding` ends the introduction.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useLessMotion } from '@/core/platform/lessMotion';
import { useTextScale } from '@/core/platform/textScale';
import { useAuthentication } from '@/core/session/Authentication';
import { onboardingAnimation } from '@/ui/animations/onboardingAnimation';
import { useGlide } from '@/ui/animations/useGlide';
import type { AnimationPlayer } from '@/ui/atoms/animationProps';
import { AnimationView } from '@/ui/atoms/AnimationView';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { colors } from '@/ui/theme/palette';

import { GreenPage } from './GreenPage';
import { OnboardingItem } from './OnboardingItem';
import { OnboardingPaginator } from './OnboardingPaginator';
import { slides } from './onboardingSlides';
import { tagEnterButton, tagOnboardingScreen, tagSkipButton } from './onboardingTags';

/** Three slides for whoever opens the app for the first time. */
export function OnboardingScreen() {
  const { setHasAlreadyOnboarding } = useAuthentication();
  const { changeScreen } = useAnalytics();
  const wantsNoShow = useLessMotion();
  const hasLargeTexts = useTextScale() > 1.3;
  const player = useRef<AnimationPlayer>(null);
  const skipOpacity = useGlide({ to: 1, delay: 900, duration: 1200 });
  const [current, setCurrent] = useState(0);
  const [isMoving, setIsMoving] = useState(false);
  // The index stays within 0 to 2, since the last slide ends the introduction instead of counting
  // on. The `!` relies on that.
  const slide = slides[current]!;
  const isLast = current === slides.length - 1;

  // Frames 0 to 24 open the first slide. The animation then rests until the slide is left, when
  // its own `frames` go on from 25.
  useEffect(() => player.current?.play(0, 24), []);
  useEffect(() => {
    // Reports count slides from 1, so index 0 is sent as slide 1. Both calls run again whenever a
    // dependency changes, so `changeScreen` has to keep its identity between renders or a slide is
    // reported twice.
    tagOnboardingScreen(current + 1);
    changeScreen(slide.screen, 'splash_screen');
  }, [current, slide, changeScreen]);

  // The old texts are nearly gone when the animation leads over to the new ones.
  useEffect(() => {
    if (!isMoving) return;
    const move = () => {
      if (isLast) return setHasAlreadyOnboarding();
      // These are the frames of the slide being left: going from index 0 to 1 plays 25 to 63.
      player.current?.play(...slide.frames);
      setCurrent(current + 1);
      // `current` is a dependency of this effect. Were `isMoving` still true, the effect would run
      // again for the new slide and carry the customer on without a press.
      setIsMoving(false);
    };
    // The texts take 1900 ms to fade, so after 1500 ms about a fifth of the fade is left.
    const timer = setTimeout(move, wantsNoShow ? 0 : 1500);
    // Skipping stays possible during a change. If the screen goes away then, the waiting move is
    // dropped.
    return () => clearTimeout(timer);
  }, [isMoving, isLast, slide, current, wantsNoShow, setHasAlreadyOnboarding]);

  const moveOn = () => {
    setIsMoving(true);
    if (!isLast) return;
    // On the last slide no new texts follow, so the animation starts with the press and the timer
    // only delays the end. `isMoving` stays true, which keeps the button blocked against a second
    // press.
    player.current?.play(...slide.frames);
    tagEnterButton();
  };
  const skip = () => {
    tagSkipButton(current + 1);
    setHasAlreadyOnboarding();
  };

  // The item's key changes with the slide, so its texts are mounted anew and fade in from the
  // start.
  return (
    <GreenPage>
      <View style={[styles.animation, hasLargeTexts && styles.faint]}>
        <AnimationView
          animationSource={onboardingAnimation}
          style={styles.fill}
          resizeMode="cover"
          loop={false}
          autoPlay={false}
          referece={player}
        />
      </View>
      <View style={styles.top}>
        {!isLast && (
          <Animated.View style={{ opacity: skipOpacity }}>
            <Touchable testID="skipButton" tagId="btn_pular" onPress={skip} style={styles.skip}>
              <SimpleText
                textContent={texts.getOnBoardingSkipText()}
                color={colors.white}
                fontSize={16}
                fontFamily={fontFamily.openSansSemiBold}
              />
            </Touchable>
          </Animated.View>
        )}
      </View>
      <ScrollArea
        testID="scrolableSlider"
        aria-live="polite"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.slide}
      >
        <OnboardingItem
          key={slide.screen}
          title={slide.title}
          description={slide.description}
          isFirst={current === 0}
          isLeaving={isMoving && !isLast}
        />
      </ScrollArea>
      <OnboardingPaginator current={current} isBlocked={isMoving} onPressNext={moveOn} />
    </GreenPage>
  );
}

/**
 * `bottom: 64` must come after the spread to replace its 0; it keeps the drawing clear of the
 * paginator, whose row is at least 64 high.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  animation: { ...StyleSheet.absoluteFill, bottom: 64, pointerEvents: 'none' },
  /** Large texts reach up to where the drawing is. */
  faint: { opacity: 0.2 },
  top: { minHeight: 56, alignItems: 'flex-end', paddingHorizontal: 8 },
  skip: { minHeight: 56, minWidth: 64, paddingHorizontal: 16, justifyContent: 'center' },
  slide: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 24, paddingVertical: 16 },
});
