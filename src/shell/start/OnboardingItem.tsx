import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { announce } from '@/core/platform/announce';
import { useGlide } from '@/ui/animations/useGlide';
import { SubtitleText, TitleText } from '@/ui/atoms/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { colors } from '@/ui/theme/palette';

import { useLineBreaks } from './useLineBreaks';

type Props = { title: string; description: string; isFirst: boolean; isLeaving: boolean };

/** The texts of one slide: they fade in when it comes and out when the customer moves on. */
export function OnboardingItem({ title, description, isFirst, isLeaving }: Props) {
  const coming = isFirst ? { delay: 900, duration: 1500 } : { duration: 2000 };
  const withLineBreaks = useLineBreaks();
  const opacity = useGlide(isLeaving ? { to: 0, duration: 1900 } : { to: 1, ...coming });
  useEffect(() => {
    // The first slide is read as any screen is.
    if (!isFirst) announce(`${title}. ${description}`);
  }, [title, description, isFirst]);
  return (
    <Animated.View style={[styles.item, { opacity }]}>
      <TitleText textContent={withLineBreaks(title)} color={colors.white} />
      <SubtitleText
        textContent={withLineBreaks(description)}
        color={colors.white}
        fontFamily={fontFamily.openSansRegular}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ item: { gap: 15 } });
