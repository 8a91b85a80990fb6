/*
 * Renders the heading of a step, a bold title with a regular message below it.
 */
import { StyleSheet, View } from 'react-native';

import { MessageText, TitleText } from '@/ui/atoms/texts';
import { fontFamily } from '@/ui/theme/fonts';

/**
 * testID goes to the title text, not to the surrounding view, so a test that finds it finds the
 * title.
 */
type Props = { title: string; message?: string; testID?: string };

export const StepTitle = ({ title, message, testID }: Props) => (
  <View style={styles.column}>
    <TitleText
      textContent={title}
      textTestID={testID}
      fontSize={24}
      lineHeight={28}
      fontFamily={fontFamily.simplonBold}
    />
    <MessageText textContent={message} fontFamily={fontFamily.simplonRegular} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 12 } });
