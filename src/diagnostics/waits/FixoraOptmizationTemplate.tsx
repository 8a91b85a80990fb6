/*
 * Shows a waiting page in which a ring turns around the remaining time.
 * `FixoraOptmizationTemplate` hands its props to both the page and `CountDownOrganism`, and the
 * latter gives back the formatted time and whether it has run out. Either that flag or a
 * `finished` prop of exactly `true` puts `SpinnerLoading` into its end state, where the ring stops
 * and a check mark takes the place of the time.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, Platform, StyleSheet, View } from 'react-native';

import { environment } from '@/core/config/environment';
import { useLessMotion } from '@/core/platform/lessMotion';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { images } from '@/ui/theme/images';

import { type FixoraActionBarProps, FixoraPage } from '../FixoraActionBarTemplate';
import { CountDownOrganism, type CountDownProps } from './CountDownOrganism';

/**
 * The two texts are taken out for the words under the ring. Everything else goes on as it came, to
 * the page and to the countdown alike.
 */
type Props = CountDownProps &
  Pick<FixoraActionBarProps, 'tagObject' | 'onAskToExit'> & {
    titleText?: string;
    subTitleText?: string;
  };

/** A waiting screen whose time stands in a turning ring. */
export const FixoraOptmizationTemplate = ({ titleText, subTitleText, ...props }: Props) => (
  <FixoraPage {...props}>
    <CountDownOrganism {...props}>
      {({ fancyTimer, isFinished }) => (
        <>
          <SpinnerLoading
            textContent={fancyTimer}
            isFinished={isFinished || props.finished === true}
          />
          <View style={styles.words}>
            <TitleText textContent={titleText} fontSize={20} textAlign="center" />
            <MessageText textContent={subTitleText} textAlign="center" />
          </View>
        </>
      )}
    </CountDownOrganism>
  </FixoraPage>
);

function SpinnerLoading({ textContent, isFinished }: { textContent: string; isFinished: boolean }) {
  const [turn] = useState(() => new Animated.Value(0));
  // `useLessMotion` stands first because it is a hook: behind the other conditions, `||` would
  // skip it on some renders and break the order of hooks.
  const standsStill = useLessMotion() || isFinished || environment.name === 'e2e';
  useEffect(() => {
    if (standsStill) return;
    // The cleanup stops the loop when `standsStill` turns true or the screen goes away, so no two
    // loops drive the same value.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        // Constant speed. The default easing slows down at both ends, which would show as a hitch
        // at each full turn.
        easing: (share) => share,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [standsStill, turn]);

  // One run of `turn` from 0 to 1 is a full circle: after 250 of the 1000 ms it stands at 0.25,
  // which gives 90deg. As 360deg looks the same as 0deg, the jump back to the start can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View testID="spinnerLoad" style={styles.spinner}>
      <Animated.Image
        source={images.ellipse}
        alt=""
        aria-hidden
        style={[styles.ring, { transform: [{ rotate }] }]}
      />
      {isFinished ? (
        <Image testID="imageSource" source={images.check} alt="" aria-hidden style={styles.check} />
      ) : (
        <TitleText textContent={textContent} fontSize={36} />
      )}
    </View>
  );
}

const size = { width: 200, height: 200 };
const styles = StyleSheet.create({
  words: { gap: 8 },
  /** The corners of the turning picture are not to make the page scroll. */
  spinner: { ...size, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  ring: { ...size, position: 'absolute' },
  check: { width: 64, height: 64 },
});
