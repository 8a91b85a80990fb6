/*
 * Draws a full-width link with its title at one end and an arrow at the other, framed by
 * separators. Title and arrow share one colour, and the press and tags go to `Touchable`
 * untouched.
 */
import { StyleSheet, View } from 'react-native';

import { Separator } from '@/ui/atoms/Separator';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable, type TouchableProps } from '@/ui/atoms/Touchable';
import { FullArrow } from '@/ui/icons/Icon';

/**
 * `style` is taken out of the spread so that it can follow the link's own style and win where both
 * set a value.
 */
type Props = Pick<TouchableProps, 'testID' | 'tagId' | 'onPress' | 'style'> & {
  title: string;
  fontFamily: string;
  color: string;
};

/** A link as wide as the page, between two lines. */
export const LineLink = ({ title, fontFamily, color, style, ...touchable }: Props) => (
  <View>
    <Separator />
    <Touchable {...touchable} style={[styles.link, style]}>
      <SimpleText
        textContent={title}
        fontSize={16}
        fontFamily={fontFamily}
        color={color}
        style={styles.title}
      />
      <FullArrow style={{ color }} />
    </Touchable>
    <Separator />
  </View>
);

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
  },
  title: { flexShrink: 1 },
});
