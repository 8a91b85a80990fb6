/*
 * Draws a centred box over a mask while `isVisible` is true. The outer component only mounts and
 * unmounts the inner one, so the effects inside start and end with each showing. Mask, close
 * button, screen reader escape and the back action all lead to `handleVisibility`. No visibility
 * is kept here: the notice stays until the owner changes `isVisible`.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { onBack } from '@/core/navigation/back';

import { Touchable } from '../atoms/Touchable';
import { Icon } from '../icons/Icon';
import { texts } from '../texts/texts';
import { themed } from '../theme/theme';
import { Overlay, takeFocus } from './Overlay';

type Props = {
  isVisible?: boolean;
  /** Asks the owner to hide the notice. */
  handleVisibility?: () => void;
  /**
   * The box never gets wider than 92% of the mask: the default 302 becomes 294.4 on a mask 320
   * wide.
   */
  width?: number;
  /** Analytics name: a view event each time it shows, a close event each time it goes. */
  tagId?: string;
  /** Name of the notice for screen readers. */
  label?: string;
  children?: ReactNode;
};

/** A notice in the middle of the screen, above everything else. */
export const DefaultModal = ({ isVisible = false, ...props }: Props) =>
  isVisible && <Notice {...props} />;

function Notice({ handleVisibility, width = 302, tagId, label, children }: Props) {
  const { tagView, tagClose } = useAnalytics();
  const styles = useStyles();
  // Reads the newest `tagId` without being a dependency, so a changed tag does not send a close
  // and a view while the notice stays up.
  const report = useEffectEvent((tag: typeof tagView) => {
    if (tagId) tag(tagId);
  });
  const dismiss = useEffectEvent(() => handleVisibility?.());
  useEffect(() => {
    report(tagView);
    return () => report(tagClose);
  }, [tagView, tagClose]);
  // Registered once per mount, and the function from `onBack` is the cleanup. `dismiss` finds the
  // current `handleVisibility`, so the empty list keeps no old one.
  useEffect(
    () =>
      onBack(() => {
        dismiss();
        return true;
      }),
    [],
  );

  return (
    <Overlay>
      <View style={styles.mask}>
        <Pressable
          testID="modalMask"
          style={StyleSheet.absoluteFill}
          accessible={false}
          tabIndex={-1}
          onPress={handleVisibility}
        />
        <View
          ref={takeFocus}
          tabIndex={-1}
          role="dialog"
          aria-modal
          aria-label={label}
          onAccessibilityEscape={handleVisibility}
          style={[styles.box, { width }]}
        >
          <Touchable
            aria-label={texts.getCloseText()}
            testID="modalClose"
            onPress={handleVisibility}
            style={styles.close}
          >
            <Icon name={texts.getCloseIconText()} />
          </Touchable>
          {children}
        </View>
      </View>
    </Overlay>
  );
}

const useStyles = themed((theme) => ({
  mask: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.modalBackground,
  },
  box: {
    maxWidth: '92%',
    maxHeight: '92%',
    padding: 24,
    paddingTop: 56,
    borderRadius: 16,
    backgroundColor: theme.colors.surface,
  },
  close: { position: 'absolute', top: 8, right: 8, padding: 10 },
}));
