import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { onBack } from '@/core/navigation/back';
import { useAnalytics } from '@/hooks';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon, Vantel } from '@/ui/icons/Icon';
import { StyleText } from '@/ui/results/StyleText';
import { Overlay } from '@/ui/sheets/Overlay';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

type Props = {
  isVisible?: boolean;
  /** The customer wants it closed. */
  handleVisibility: () => void;
  tagId?: string;
};

/** On iOS, in place of the add-ons: the streaming product is bought in the browser. */
export function AlertAppleUser({ isVisible, ...props }: Props) {
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <DefaultModal {...props}>
      <View style={styles.icon}>
        <Vantel width={48} height={48} style={styles.drawing} />
      </View>
      <SimpleText
        role="heading"
        textContent={texts.getDoYouWantText()}
        fontSize={20}
        fontFamily={fontFamily.simplonBold}
      />
      <StyleText
        content={[
          texts.getAccessText(),
          { text: texts.getVantelTvText(), bold: true },
          texts.getInYourBrowserText(),
        ]}
      />
    </DefaultModal>
  );
}

type ModalProps = Omit<Props, 'isVisible'> & { children: ReactNode };

/** A box in the middle of the screen, closed by its icon, by back or by a press beside it. */
function DefaultModal({ handleVisibility, tagId, children }: ModalProps) {
  const { tagView, tagClose } = useAnalytics();
  const styles = useStyles();
  const close = useEffectEvent(handleVisibility);
  useEffect(() => {
    if (tagId) tagView(tagId);
    const stopListening = onBack(() => {
      close();
      return true;
    });
    return () => {
      stopListening();
      if (tagId) tagClose(tagId);
    };
  }, [tagId, tagView, tagClose]);

  return (
    <Overlay>
      <View style={styles.screen}>
        <Pressable
          style={StyleSheet.absoluteFill}
          accessible={false}
          tabIndex={-1}
          onPress={handleVisibility}
        />
        <View role="dialog" aria-modal style={styles.box}>
          <Touchable
            aria-label={texts.getCloseText()}
            onPress={handleVisibility}
            style={styles.close}
          >
            <Icon name="close" />
          </Touchable>
          {children}
        </View>
      </View>
    </Overlay>
  );
}

const useStyles = themed(({ colors, modalBackground }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: modalBackground,
  },
  box: {
    width: 302,
    maxWidth: '100%',
    gap: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: colors.surface,
  },
  close: { alignSelf: 'flex-end', padding: 10, margin: -10 },
  icon: { alignItems: 'center' },
  drawing: { color: colors.green },
}));
