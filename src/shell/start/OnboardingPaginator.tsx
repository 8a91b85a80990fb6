/*
 * Draws the bottom row of the introduction: a dot for each slide and the button that moves on. It
 * holds no position of its own; the parent passes the current index, blocks the button during a
 * change and acts on the press. The row stays mounted from slide to slide, so its entrance runs
 * once and not again with each slide.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { useWhenShown } from '@/core/navigation/useWhenShown';
import { requestPhonePermission } from '@/core/platform/phoneNumbers';
import { useGlide } from '@/ui/animations/useGlide';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { colors } from '@/ui/theme/palette';

import { slides } from './onboardingSlides';

type Props = { current: number; isBlocked: boolean; onPressNext: () => void };

/** Where the customer is, and the way on, which on the last slide leads into the app. */
export function OnboardingPaginator({ current, isBlocked, onPressNext }: Props) {
  // The dots come in from 300 points to the left, after a wait of 900 ms.
  const translateX = useGlide({ from: -300, to: 0, delay: 900, duration: 1500 });
  // The arrow is fully visible only after 2500 + 1100 = 3600 ms, which leaves time to read the
  // first slide.
  const arrow = useGlide({ to: 1, delay: 2500, duration: 1100 });
  // The index counts from 0: with three slides the last is 2, while the spoken step adds one and
  // says 3.
  const isLast = current === slides.length - 1;
  // Passes the function itself, which is the same one at every render. The phone permission is
  // asked for once, however many slides follow.
  useWhenShown(requestPhonePermission);
  // On the last slide the arrow's opacity is dropped from the style. Two changes of 1500 ms can
  // bring that slide before the 3600 ms are over, and its text button must not be half faded then.
  return (
    <View testID="paginatorContainer" style={styles.row}>
      <Animated.View
        accessible
        role="img"
        aria-label={spokenTexts.step(current + 1, slides.length)}
        style={[styles.dots, { transform: [{ translateX }] }]}
      >
        {slides.map(({ screen }, index) => (
          <View key={screen} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </Animated.View>
      <Animated.View style={!isLast && { opacity: arrow }}>
        <Touchable
          testID={isLast ? 'btnNextStepLogin' : 'btnNextStep'}
          aria-label={isLast ? texts.getOnBoardingLoginText() : spokenTexts.next}
          tagId={isLast ? 'btn_entrar' : 'btn_avancar'}
          disabled={isBlocked}
          onPress={onPressNext}
          style={[styles.next, isBlocked && styles.blocked]}
        >
          {isLast ? (
            <SimpleText
              textContent={texts.getOnBoardingLoginText()}
              color={colors.white}
              fontSize={16}
              fontFamily={fontFamily.openSansSemiBold}
            />
          ) : (
            <Icon testID="arrowIcon" name="arrow-forward" style={styles.arrow} />
          )}
        </Touchable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    paddingLeft: 18,
    paddingRight: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dots: { flexDirection: 'row' },
  dot: {
    width: 10,
    height: 10,
    marginHorizontal: 6,
    borderRadius: 5,
    backgroundColor: colors.white,
    opacity: 0.4,
  },
  currentDot: { opacity: 1 },
  next: {
    minWidth: 64,
    minHeight: 56,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  blocked: { opacity: 0.5 },
  arrow: { color: colors.white },
});
