import { StyleSheet, View } from 'react-native';

import { dotsLoaderAnimation } from '../animations/dotsLoaderAnimation';
import { AnimationView } from '../atoms/AnimationView';
import { MainTitleText, SimpleText } from '../atoms/texts';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';

type Props = { title?: string; message?: string };

/** A page that waits by itself, in the middle of the frame around it. */
export function LoadingTemplate({
  title = texts.getWaitAFewMomentsText(),
  message = texts.getProcessingChangeOrderText(),
}: Props) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.page} aria-busy accessibilityLiveRegion="polite">
      <AnimationView animationSource={dotsLoaderAnimation} style={styles.animation} />
      <MainTitleText textContent={title} fontSize={28} fontFamily={fontFamily.simplonMedium} />
      <SimpleText textContent={message} fontSize={16} color={colors.almost_black} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 8 },
  animation: { width: 35, height: 35, marginBottom: 22 },
});
