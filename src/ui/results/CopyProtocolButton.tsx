import { Dimensions, Pressable, StyleSheet } from 'react-native';

import { copyText } from '@/core/platform/clipboard';

import { Icon } from '../icons/Icon';
import { showToast } from '../sheets/Toast';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import type { KeyValueRow } from './feedbackConfig';

type Props = { row: KeyValueRow; size: number };

/** Copies a protocol number; rows of anything else have no such button. */
export function CopyProtocolButton({ row: { keyName, value = '', copyProtocol }, size }: Props) {
  const color = useTheme().theme.colors.gray_text;
  if (keyName !== texts.getProtocolText() || copyProtocol === false) return null;
  const copy = async () => {
    await copyText(value);
    // 650 from the top, but never below the edge of a small screen.
    const position = Math.min(650, Dimensions.get('window').height - 120);
    showToast(texts.getProtocolCopiedText(), { position });
  };
  return (
    <Pressable
      role="button"
      aria-label={`${texts.getCopyText()} ${keyName}`}
      style={styles.target}
      onPress={copy}
    >
      <Icon name="content-copy" width={size} style={{ color }} />
    </Pressable>
  );
}

/** 44 points to touch, while the row keeps the height of its text. */
const styles = StyleSheet.create({
  target: {
    width: 44,
    height: 44,
    marginVertical: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
