import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { type Drawing, Icon } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';

type Props = {
  backgroundColor: string;
  tintColor: string;
  title: string;
  message: string;
  icon: Drawing;
  buttonTitle?: string;
  onPress?: () => void;
  /** Sent when the card is first seen, and as a click each time it opens or closes. */
  tagId?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A coloured card that shows its title; a press opens its message and its button. */
export function AlertInfoExpandable(props: Props) {
  const { tintColor, title, message, icon: Sign, buttonTitle, tagId } = props;
  const { tagView } = useAnalytics();
  const [isOpen, setIsOpen] = useState(false);
  const isSeen = useRef(false);

  function reportOnce() {
    if (tagId && !isSeen.current) tagView(tagId);
    isSeen.current = true;
  }

  return (
    <View
      onLayout={reportOnce}
      style={[styles.card, { backgroundColor: props.backgroundColor }, props.containerStyle]}
    >
      <Touchable
        tagId={tagId}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Sign style={{ color: tintColor }} />
        <View style={styles.texts}>
          <SimpleText
            textContent={title}
            fontSize={16}
            lineHeight={22}
            fontFamily={fontFamily.simplonMedium}
            color={tintColor}
          />
          <SimpleText
            textContent={isOpen && message}
            fontSize={16}
            lineHeight={22}
            fontFamily={fontFamily.simplonRegular}
            color={tintColor}
          />
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} style={{ color: tintColor }} />
      </Touchable>
      {isOpen && buttonTitle && (
        <Touchable onPress={props.onPress} style={styles.button}>
          <SimpleText
            textContent={buttonTitle}
            fontSize={16}
            fontFamily={fontFamily.simplonBold}
            color={tintColor}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  header: { flexDirection: 'row', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 22 },
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    marginBottom: 8,
  },
});
