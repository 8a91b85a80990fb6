/*
 * Shows a label over its value and, if `enableCopy` is set, a button that puts the value on the
 * clipboard. A toast confirms the copy. The key and the button's icon share one theme colour.
 */
import { StyleSheet, View } from 'react-native';

import { copyText } from '@/core/platform/clipboard';

import { Icon } from '../icons/Icon';
import { showToast } from '../sheets/Toast';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { SimpleText } from './texts';
import { Touchable } from './Touchable';

type Props = {
  keyName?: string;
  value?: string;
  /** Space under the row. */
  spacing?: number;
  enableCopy?: boolean;
};

/** A small label above its value, which can be copied. */
export function KeyValueItemV3({ keyName = '', value = '', spacing, enableCopy }: Props) {
  const { keyColor, valueColor } = useTheme().theme.text.keyValueItemV3;
  // Only the value is copied, not its label. The toast waits for `copyText`, so it does not appear
  // if that rejects.
  const copy = async () => {
    await copyText(value);
    showToast(texts.getProtocolCopiedText());
  };
  return (
    <View style={[styles.row, { marginBottom: spacing }]}>
      <View style={styles.texts}>
        <SimpleText
          textContent={keyName}
          fontFamily={fontFamily.simplonMedium}
          fontSize={11}
          color={keyColor}
        />
        <SimpleText
          textContent={value}
          fontFamily={fontFamily.simplonRegular}
          fontSize={15}
          color={valueColor}
        />
      </View>
      {enableCopy && (
        <Touchable
          aria-label={`${texts.getCopyText()} ${keyName}`}
          onPress={() => void copy()}
          style={styles.copy}
        >
          <Icon name="content-copy" width={20} style={{ color: keyColor }} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The negative margins of `copy` cancel its padding: the button is 44 high but adds only 20 to the
 * height of the row. `flexShrink` lets a long value wrap instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1, gap: 4 },
  /** 44 points to touch, with the drawing at the edge of the row. */
  copy: { padding: 12, marginVertical: -12, marginRight: -12 },
});
